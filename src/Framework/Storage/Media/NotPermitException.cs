/*
 * Carries the kind of permission that was refused, with one message for the log and one for
 * display, which by default puts advice for that kind before the technical text.
 */
namespace vanto.nexa.util;

/// <summary>The system refuses something that the game cannot do without.</summary>
public class NotPermitException : VantoException
{
    public enum PermissionType
    {
        Storage,
    }

    readonly PermissionType type_;

    public NotPermitException(PermissionType type, string message, string displayMessage, Exception exception)
        : base(message, displayMessage, exception) => type_ = type;

    public NotPermitException(PermissionType type, string message, Exception exception)
        : this(type, message, GetAdvice(type) + "<br>" + message, exception) { }

    public PermissionType Type => type_;

    static string GetAdvice(PermissionType type) => type == PermissionType.Storage
        ? Language.LT("セーブデータのフォルダに書き込めません。アクセス権を確認してください。") + "<br>" + Machine.DataFolder
        : "";

    /// <summary>
    /// Gives the text of the cause, with its stack trace, in place of this exception's own; the
    /// latter shows only when there is no cause.
    /// </summary>
    public override string ToString() => InnerException?.ToString() ?? base.ToString();
}
