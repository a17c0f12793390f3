using Larkmoor.Gallery;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using vanto.nexa.io;
using vanto.nexa.util;

if (args.Length > 1 || args is [['-', ..]])
{
    Console.Error.WriteLine("""
        Gallery [PACK]    shows all pictures, sprite sets and sounds by their numbers

        Up, Down          other pack              Left, Right    pictures, sprite sets, sounds
        wheel             scroll                  +, -           size
        mouse             what the registry says; a click plays a sound
        """);
    return 2;
}
AssetReader.SetSecurity(null, true);
Encrypter.SetEncryptionKey(RecordKey.Make());

using var window = SdlWindow.Open("Larkmoor Links: gallery", 1280, 800);
using var audio = Machine.Audio = SdlAudio.Open();
new Room(args.FirstOrDefault()).Run();
return 0;
