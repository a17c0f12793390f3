namespace java.native;

/// <summary>One call into the Java runtime, made on the UI thread. The caller waits for its result or its exception.</summary>
public static class PluginBase
{
    public static void CallStatic(JavaClassRef javaClass, string methodName, object[] args) =>
        UiThread.Run(() => javaClass.CallStatic(methodName, args));

    public static void Call(JavaObjectRef javaObject, string methodName, object[] args) =>
        UiThread.Run(() => javaObject.Call(methodName, args));

    public static T CallStatic<T>(JavaClassRef javaClass, string methodName, object[] args) =>
        (T)UiThread.Run(() => javaClass.CallStatic(methodName, args));

    public static T Call<T>(JavaObjectRef javaObject, string methodName, object[] args) =>
        (T)UiThread.Run(() => javaObject.Call(methodName, args));

    public static T GetStatic<T>(JavaClassRef javaClass, string fieldName) =>
        (T)UiThread.Run(() => javaClass.GetStatic(fieldName));

    public static T Get<T>(JavaObjectRef javaObject, string fieldName) =>
        (T)UiThread.Run(() => javaObject.Get(fieldName));
}
