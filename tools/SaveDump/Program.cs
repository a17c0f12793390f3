/*
 * Sets the data folder, the key and the record store, in this order, before Records lists the
 * records or shows one. The exit code is 0 on success, 1 for a damaged record or wrong name, and 2
 * after the usage text.
 */
using Larkmoor.Host;
using Larkmoor.SaveDump;
using vanto.nexa.io;
using vanto.nexa.util;

// Looks only: nothing in the folder is written.
if (args.Length > 2 || args.FirstOrDefault() is "-h" or "--help")
{
    Console.Error.WriteLine("""
        usage: SaveDump [FOLDER [RECORD]]
        Lists the records of a save folder, or shows what one of them holds.
        FOLDER is the player's folder (the default), RECORD a name from the list, such as 0001.
        """);
    return 2;
}
if (args.Length > 0)
    Machine.DataFolder = Path.GetFullPath(args[0]);
Encrypter.SetEncryptionKey(RecordKey.Make());
RecordStore.Setup();

var records = new Records(Console.Out);
return (args.Length < 2 ? records.List() : records.Show(args[1])) ? 0 : 1;
