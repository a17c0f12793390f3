using System.Collections;
using vanto.nexa.io;

namespace system.form;

/// <summary>Does one piece of work with a server while the player sees a turning wheel, and closes when it is done.</summary>
public class HttpForm : MyFormBase, JRunnable
{
    public const int FORMID_HTTP = 909;

    const int THSTATE_NONE = 0, THSTATE_RUN = 1, THSTATE_SUCCESS = 2, THSTATE_FAILURE = 3;

    public delegate void HttpMethod(HttpForm form, ResultData data);

    /// <summary>What the work has brought, by names that both sides know.</summary>
    public class ResultData : IEnumerable<KeyValuePair<string, object>>
    {
        readonly Dictionary<string, object> values = [];

        /// <summary>What ended the work; null when all went well.</summary>
        public Exception Exception { get; internal set; }

        /// <summary>For the player.</summary>
        public string Error { get; internal set; }
        public bool Succeed { get; internal set; }

        public void Add(string key, object value) => values[key] = value;
        public object Get(string key) => values.GetValueOrDefault(key);
        public bool HasKey(string key) => values.ContainsKey(key);
        public IEnumerator<KeyValuePair<string, object>> GetEnumerator() => values.GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    HttpMethod connectMethod_, resultMethod_;
    JThread thread_;
    ResultData resultData_;

    /// <summary>Hands the result over: written last by the worker, read first by the screen.</summary>
    volatile int threadState_ = THSTATE_NONE;

    /// <summary>The screen itself tells the player what went wrong, and nobody else hears of it.</summary>
    public bool ProcessError { get; set; } = true;
    public bool IsCancelable { get; set; }

    /// <param name="connectMethod">Runs on a thread of its own, and may throw.</param>
    /// <param name="resultMethod">Runs when the screen has closed.</param>
    public HttpForm(HttpMethod connectMethod, HttpMethod resultMethod) : base(FORMID_HTTP) =>
        (connectMethod_, resultMethod_) = (connectMethod, resultMethod);

    public void SetConnectMethod(HttpMethod method) => connectMethod_ = method;
    public void SetResultMethod(HttpMethod method) => resultMethod_ = method;

    public override bool Init()
    {
        base.Init();
        resultData_ = new ResultData();
        threadState_ = THSTATE_RUN;
        thread_ = new JThread(this);
        thread_.Start();
        SetSoftLabel("", "", null, null);
        return true;
    }

    public void Run()
    {
        var state = THSTATE_SUCCESS;
        try
        {
            connectMethod_?.Invoke(this, resultData_);
            resultData_.Succeed = true;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
            (resultData_.Error, resultData_.Exception) = (Http.PopErrorText(), e);
            state = THSTATE_FAILURE;
        }
        thread_ = null;
        threadState_ = state;
    }

    public override bool Update()
    {
        base.Update();
        var state = threadState_;
        if (state is THSTATE_NONE or THSTATE_RUN)
            return true;
        threadState_ = THSTATE_NONE;
        Pop();
        if (state == THSTATE_FAILURE && ProcessError)
            Push(resultData_.Error);
        else
            resultMethod_?.Invoke(this, resultData_);
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (threadState_ == THSTATE_NONE)
            return;
        var (x, y) = (view_.GetGameWidth() / 2, view_.GetGameHeight() / 2);
        g.PushOrigin(0, 0, false);
        g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
        R.Library.Dazorovu.DrawConnectingAnim(g, x, y, true);
        g.PopMatrix();
        const string text = "Transmission";
        var left = x - SubForm.Get_strLen(g, text, 10) / 2 - 7;
        SubForm.DrawStringBold_colorAndFontSize(g, text + new string('.', update_ / 4 % 4), left, y - 42, AppData.COLOR_WHITE, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT);
        g.PopOrigin();
    }

    public override bool CheckMainWindow() => false;
    public override string ToString() => "HttpForm";
}
