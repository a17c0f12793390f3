using java.native;

namespace vanto.nexa.native.util;

public static class AsyncThread
{
    /// <summary>Starts a long call of the phone's plug-in and waits for the text that it ends with.</summary>
    public static string CallStatic(JavaClassRef javaClass, string methodName, params object[] args)
    {
        if (!Config.IsAndroidApp)
            return null;
        using var call = (JavaObjectRef)UiThread.Run(() => javaClass.CallStatic(methodName, args));
        if (call == null)
            return null;
        while ((bool)UiThread.Run(() => call.Call("isRunning", [])))
            Machine.Clock.Sleep(10);
        return (string)UiThread.Run(() => call.Call("getResult", []));
    }
}
