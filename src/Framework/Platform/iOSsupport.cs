namespace vanto.nexa.iOSsupport;

public class DeviceUtil { }

public class RecordUtil
{
    /// <summary>The save of an older phone version. There is none here.</summary>
    public byte[] GetOldSave(string path) => null;
}
