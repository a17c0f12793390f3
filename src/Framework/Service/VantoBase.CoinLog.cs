namespace vanto.nexa.system;

// How many coins players gain and spend, summed up by days.
partial class VantoBase
{
    const int CoinsMax = 999_999_999, CoinPiece = 1_000_000_000;

    sealed class CoinRow
    {
        public long Time;
        public int Gained, Spent;

        /// <summary>Days begin at midnight in Tokyo, wherever the player is.</summary>
        public static long GetDay(long time) => (time + 9 * Hour) / (24 * Hour);

        public bool TakesUp(long time, int gained, int spent) =>
            GetDay(time) == GetDay(Time) && (long)Gained + gained <= CoinsMax && (long)Spent + spent <= CoinsMax;
    }

    /// <param name="log">Pairs of time and change. Those that were sent before are left out.</param>
    /// <param name="async">Sends it with one of the next requests.</param>
    public void SendCoinLog(long[][] log, bool async)
    {
        var rows = new List<CoinRow>();
        foreach (var entry in log.Where(entry => entry[0] > lastCoinTime_))
            AddCoins(rows, entry[0], entry[1]);
        if (rows.Count == 0)
            return;
        var body = new ByteArrayOutputStream();
        foreach (var row in rows)
        {
            StreamUtil.WriteInt(body, (int)(row.Time / 1000));
            StreamUtil.WriteInt(body, row.Gained);
            StreamUtil.WriteInt(body, row.Spent);
        }
        if (ConnectCoinLog(body.ToByteArray(), async))
            lastCoinTime_ = log.Max(entry => entry[0]);
    }

    static void AddCoins(List<CoinRow> rows, long time, long change)
    {
        while (change != 0)
        {
            var piece = (int)Math.Clamp(change, -CoinPiece, CoinPiece);
            change -= piece;
            var (gained, spent) = (Math.Max(piece, 0), Math.Max(-piece, 0));
            if (rows.Count == 0 || !rows[^1].TakesUp(time, gained, spent))
                rows.Add(new CoinRow { Time = time });
            rows[^1].Gained += gained;
            rows[^1].Spent += spent;
        }
    }

    /// <returns>False: no player is known yet, and the service would not know whose coins these are.</returns>
    public bool ConnectCoinLog(byte[] send, bool async)
    {
        if (offlineMode_)
            return true;
        if (string.IsNullOrEmpty(userId_))
            return false;
        var cgi = (IsDevelopment ? GetCommonServer() : Required(Config.COIN_PUB)) + "com/cgi/coin.php" + MakeQuery("userid", userId_)
            + MakeQuery("pkg", VantoPlugin.GetPackageName()) + MakeQuery("c", JLocale.GetDefault().GetCountry());
        if (async)
            ConnectAsync(cgi, send, -1, -1);
        else
            Connect(cgi, send);
        return true;
    }
}
