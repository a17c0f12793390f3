# Installs the system packages that play and test need and this machine lacks. Sourced by ./play and ./test.
# Call: need_packages PACKAGE:PROBE ...   where PROBE is a command, or a file name pattern when it holds a "/".

need_packages() {
    local missing=() pair package probe
    for pair in "$@"; do
        package=${pair%%:*} probe=${pair#*:}
        case $probe in
        */*) compgen -G "$probe" >/dev/null || missing+=("$package") ;;
        *) command -v "$probe" >/dev/null || missing+=("$package") ;;
        esac
    done
    [ ${#missing[@]} -eq 0 ] && return 0

    local sudo=()
    [ "$(id -u)" -eq 0 ] || sudo=(sudo -n)
    if command -v apt-get >/dev/null && { [ "$(id -u)" -eq 0 ] || sudo -n true 2>/dev/null; }; then
        echo "Installing ${missing[*]} ..." >&2
        "${sudo[@]}" apt-get update -qq >/dev/null 2>&1
        DEBIAN_FRONTEND=noninteractive "${sudo[@]}" apt-get install -y -qq "${missing[@]}" >/dev/null && return 0
    fi
    echo "Please install these packages, then try again: ${missing[*]}" >&2
    return 1
}

need_sdk() {
    command -v dotnet >/dev/null && return 0
    echo "Please install the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
    return 1
}
