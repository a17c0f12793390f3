namespace vanto.nexa.ui;

/// <summary>A hook for events that concern the whole application. A game derives its own and installs it.</summary>
public class CommonControl
{
    static int makeId_;

    public static readonly Id EVT_HIDDEN = RegistId();
    public static readonly Id EVT_SLEEP = RegistId();
    public static readonly Id EVT_BROWSER = RegistId();
    public static readonly Id EVT_EXIT = RegistId();
    public static readonly Id EVT_RESUME = RegistId();

    public static Id RegistId() => new(++makeId_, typeof(CommonControl));

    public static void DoEvent(Id evtId, int value, string key1, object value1, string key2, object value2, string key3, object value3)
    {
        var param = new Dictionary<string, object>();
        if (key1 != null)
            param[key1] = value1;
        if (key2 != null)
            param[key2] = value2;
        if (key3 != null)
            param[key3] = value3;
        DoEvent(evtId, value, param);
    }

    public static void DoEvent(Id evtId, int value, Dictionary<string, object> param) =>
        IApplication.GetCurrentApp().GetCommonControl().OnEvent(evtId, value, param);

    public virtual void OnEvent(Id evtId, int value, Dictionary<string, object> param) { }
    public virtual int ToId<T>(T obj) => -1;
    public virtual T FromId<T>(int id) => default;
}
