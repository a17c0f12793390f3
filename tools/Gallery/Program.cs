/*
 * Reads the command line and starts one of the gallery's tools. The options are tried in turn by
 * list patterns, and the first that fits runs its tool and ends the program. A call that fits none
 * gets the help text, unless it has no argument or a single one without a dash, which opens the
 * gallery room. The exit code is 0 after a normal run and 2 for unknown names or wrong arguments.
 */
using Larkmoor.Gallery;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using Larkmoor.Tables;
using vanto.common.cfg;
using vanto.nexa.io;
using vanto.nexa.util;

if (args is ["--sheet", var pack, var file, .. var rest])
{
    // Without a scale it is 2. The selection is read only when exactly two arguments follow the
    // file.
    ContactSheet.Make(pack, file, rest is [var scale, ..] ? int.Parse(scale) : 2, rest is [_, var which] ? which : "");
    return 0;
}
if (args is ["--kit", .. var number])
{
    Kit.Run(number is [var page] ? int.Parse(page) : 0);
    return 0;
}
if (args is ["--map", var picture])
{
    MapPicture.Make(picture);
    return 0;
}
if (args is ["--facilities", var target])
{
    FacilitySheet.Make(target);
    return 0;
}
if (args is ["--resort", var view, .. var saves])
{
    if (saves is [var folder])
        ResortPicture.Make(view, folder);
    else
        ResortPicture.PlayAndMake(view);
    return 0;
}
if (args is ["--screen", var name, .. var size])
{
    if (OneScreen.Find(name) is not { } type)
        return TellUnknown("screen", name, OneScreen.Names.Keys.Order());
    // The size counts only as a pair. A width without a height is ignored and the window stays
    // 1280 by 720.
    OverResort.Run("screen " + name, () => PlayedResort.MakeScreen(type), size is [var width, _] ? int.Parse(width) : 1280, size is [_, var height] ? int.Parse(height) : 720);
    return 0;
}
if (args is ["--facility", var facility])
{
    // TryParse ignores case but also accepts any number, so IsDefined is needed to turn down one
    // that belongs to no facility.
    if (!Enum.TryParse<Place>(facility, true, out var place) || !Enum.IsDefined(place))
        return TellUnknown("facility", facility, Enum.GetNames<Place>());
    // With isOnce the window does not open again, which leaves the map free to look at.
    OverResort.Run("facility " + place, () => PlayedResort.ShowFacility((int)place), isOnce: true);
    return 0;
}
if (args is ["--adverts", .. var area])
{
    Adverts.Run(area is [var width, _] ? int.Parse(width) : 720, area is [_, var height] ? int.Parse(height) : 780);
    return 0;
}
if (args is ["--form", var form, .. var details])
{
    var shown = details is [var page, ..] ? int.Parse(page) : 0;
    if (details is [_, var services])
        Config.ReadServices(File.ReadAllLines(services));
    OverResort.Run($"{form} {shown}", () => OneForm.Make(form, shown));
    return 0;
}
if (args is ["--screens", var sheets, .. var how])
{
    // Names start at the fourth argument after the folder, so language, width and height must be
    // given before them, as in: en 1280 720 GUEST_LIST.
    string[] wanted = how is [_, _, _, .. var names] ? names : [];
    // All names are checked before any picture is taken, so a typing error ends the run at once.
    if (wanted.FirstOrDefault(one => !ScreenSheet.Others.Contains(one) && OneScreen.Find(one) == null) is { } unknown)
        return TellUnknown("screen", unknown, [.. ScreenSheet.Others, .. OneScreen.Names.Keys.Order()]);
    // Screen names are passed on as the text of their type number, while those that Find doesn't
    // know, such as title, stay as they are.
    ScreenSheet.Make(sheets, how is [var language, ..] ? language : "en", how is [_, var w, ..] ? int.Parse(w) : 1280, how is [_, _, var h, ..] ? int.Parse(h) : 720,
        [.. wanted.Select(one => OneScreen.Find(one)?.ToString() ?? one)]);
    return 0;
}
// A known option with too few or too many arguments also ends up here, because its pattern above
// didn't match.
if (args.Length > 1 || args is [['-', ..]])
{
    Console.Error.WriteLine("""
        Gallery --sheet PACK FILE.png [SCALE [WHICH]]
                          draws pictures of a pack on one sheet; WHICH is 4,7,20-31 or a part of a name

        Gallery --kit [PAGE]
                          shows what screens are made of: windows, numbers, labels, people, notices
                          Left, Right: other page. LANGUAGE=en shows it in English

        Gallery --map FILE.png
                          draws the whole map of a new game

        Gallery --facilities FOLDER
                          draws all facilities as the build menu, prizes and the shop show them

        Gallery --resort FILE.png [SAVES]
                          waits for a good moment in the first game of a folder of saves. Without one it plays
                          for eight years, which takes half a minute. The README opens with it: docs/resort.png

        Gallery --screen NAME [WIDTH HEIGHT]
                          opens a small screen over a new game, by the name or number of its type: GUEST_LIST or 68

        Gallery --facility NAME
                          builds one in a resort and opens its window. Close it to see the facility on the map

        Gallery --form NAME [PAGE [SERVICES]]
                          opens a form that nothing in the game leads to, such as AccountDeleteForm.
                          SERVICES is a file with the addresses of a server

        Gallery --screens FOLDER [LANGUAGE [WIDTH HEIGHT [NAME...]]]
                          takes pictures of all small screens, the title, the main screen and the questions over them,
                          each in a file and all on a sheet; LANGUAGE is en, ja or de. NAME is that of --screen, or title, game ...
                          Its window needs the focus: two at a time need two displays

        Gallery --adverts [WIDTH HEIGHT]
                          plays the game with adverts on, and with a shop that sells without money

        Gallery [PACK]    shows all pictures, sprite sets and sounds by their numbers

        Up, Down          other pack              Left, Right    pictures, sprite sets, sounds
        wheel             scroll                  +, -           size
        mouse             what the registry says; a click plays a sound
        """);
    // Asking for help is a success; arriving here in any other way is an error.
    return args is ["--help"] ? 0 : 2;
}
AssetReader.SetSecurity(null, true);
Encrypter.SetEncryptionKey(RecordKey.Make());

using var window = SdlWindow.Open("Larkmoor Links: gallery", 1280, 800);
using var audio = Machine.Audio = SdlAudio.Open();
// Without an argument the room gets null instead of a pack name. The audio is closed before the
// window, in reverse order of opening.
new Room(args.FirstOrDefault()).Run();
return 0;

// Lists the valid names on the error stream and returns the exit code, so that a caller can report
// and leave in one statement.
static int TellUnknown(string kind, string name, IEnumerable<string> known)
{
    Console.Error.WriteLine($"No {kind} is called {name}. There are {string.Join(", ", known)}.");
    return 2;
}
