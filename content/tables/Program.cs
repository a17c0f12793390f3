// Writes all tables into the folder TARGET, Japanese ones beside the English ones in english.lproj: to look at, or to compare.
if (args is not [var target])
{
    Console.Error.WriteLine("usage: Tables TARGET");
    return 2;
}
Larkmoor.Tables.TableFiles.Write(target);
return 0;
