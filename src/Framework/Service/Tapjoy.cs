namespace vanto.nexa.system;

/// <summary>A place in the game where an offer may show.</summary>
public class TJPlacement { }

public enum OfferState { None, Start, Failed, Disp }

/// <summary>
/// Offers that pay the player for trying other applications. No such service is connected: every offer fails, and only the
/// balance is kept.
/// </summary>
public class Tapjoy
{
    const string BALANCE = "_Tapjoy";

    /// <summary>The one that was made last.</summary>
    protected static Tapjoy instance_;

    protected readonly string key_, offerwallName_, movieName_, freeMovieName_;
    protected readonly bool movieOnly_, log_;
    bool initialize_;
    int balance_;
    OfferState offerState_;

    public Tapjoy(string key, string offerwallName, bool log) : this(key, offerwallName, null, null, log) { }

    public Tapjoy(string key, string offerwallName, string movieName, string freeMovieName, bool log)
    {
        instance_ = this;
        (key_, offerwallName_, movieName_, freeMovieName_, log_) = (key, offerwallName, movieName, freeMovieName, log);
        movieOnly_ = offerwallName == null && movieName != null;
        Print($"[Tapjoy] Create({offerwallName ?? "null"},{movieName ?? "null"})    movieOnly_:{movieOnly_}");
    }

    public static Tapjoy GetInstance() => instance_;

    public void Init()
    {
        if (initialize_)
            return;
        initialize_ = true;
        Print("[Tapjoy] Init");
        UiThread.Run(() => { balance_ = PreferenceStore.GetInt(BALANCE); });
        Print("[Tapjoy] Init_balance:" + balance_);
    }

    public void Quit()
    {
        if (initialize_)
            Print("[Tapjoy] Quit");
    }

    /// <summary>Asks the service how much the player has earned.</summary>
    public virtual void CallBalance() => Print("[Tapjoy] CallBalance");

    public bool ShowMovie() => Fail();
    public bool ShowFreeMovie() => Fail();
    public bool ShowOffers() => Fail();

    bool Fail()
    {
        offerState_ = OfferState.Failed;
        return false;
    }

    public OfferState GetOfferState() => offerState_;
    public int GetBalance() => balance_;

    public void AddBalance(int add) => SetBalance("AddBalance", balance_ + add);
    public void SubBalance(int sub) => SetBalance("SubBalance", Math.Max(0, balance_ - sub));

    void SetBalance(string operation, int balance)
    {
        balance_ = balance;
        Print($"[Tapjoy] {operation}:{balance}");
        UiThread.Run(() =>
        {
            PreferenceStore.SetInt(BALANCE, balance);
            PreferenceStore.Save();
        });
    }

    void Print(string s)
    {
        if (log_)
            Log.Info(s, null);
    }
}
