namespace form;

partial class MyFormBase
{
    /// <summary>Pictures that only some screens need. Null where they can't be read: the screen works without them.</summary>
    protected static ResourceManager LoadPack(string file)
    {
        try
        {
            var pack = new ResourceManager().SetRecordNameBits(0);
            pack.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, file), 3);
            return pack;
        }
        catch (Exception e)
        {
            Log.Info(e);
            return null;
        }
    }
}
