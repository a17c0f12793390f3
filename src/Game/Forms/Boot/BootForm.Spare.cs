namespace form;

// Other ways to load, which this game does not take.
partial class BootForm
{
    /// <summary>All packs one after the other, on the thread that calls.</summary>
    void Load_resource_ios()
    {
        foreach (var (id, _) in packs)
        {
            ref var pack = ref GetPack(id);
            pack?.Dispose();
            pack = new ResourceManager();
            if (id == AppData.RSRES_SOUND)
            {
                LoadSounds(pack);
                continue;
            }
            pack.Load(AppData.RS_RESOURCE, id, 3);
            loadCnt_++;
        }
    }

    /// <summary>Packs the pictures of each list onto a page, where they lay before if that is known.</summary>
    static void Create_imageAtlas()
    {
        var lists = Get_imageAtlas_imageListAll();
        for (var i = 0; i < lists.Length; i++)
        {
            var hint = Storage.Read(Storage.MEDIA_RESOURCE, false, $"ImageAtlas{i}.txt") is { } text ? StringUtil.GetString(text) : null;
            ImageAtlasManager.GetInstance().ImageToAtlas(i, IMAGEATLAS_SIZE, lists[i].ToArray(), hint);
        }
    }

    /// <summary>Takes over what the player has reached on another machine. Waits for the server.</summary>
    static void UpdateScoreFromNetwork()
    {
        const int LowestMoney = 5000;
        var fields = StringUtil.GetString(AppData.CgiGetScore("0,1")).Split('\n')[2].Trim().Split(',');
        var save = apdat_.sysSave_;
        var (score, money) = (Parse(0), Parse(1));
        save.lngs[AppData.SYSSAVEL_HIGHSCORE] = save.lngs[AppData.SYSSAVEL_NET_HIGHSCORE] = score;
        if (score != 0)
            save.strs[AppData.SYSSAVES_HIGHSCORE_NAME] = LT("[以前のスコア]");
        (save.lngs[AppData.SYSSAVEL_MONEY_HIGHSCORE], save.lngs[AppData.SYSSAVEL_MONEY_NET_HIGHSCORE]) = (money == 0 ? LowestMoney : money, money);
        if (money != 0)
            save.strs[AppData.SYSSAVES_MONEY_HIGHSCORE_NAME] = LT("[以前のスコア]");
        apdat_.SaveSystem();

        long Parse(int index) => index < fields.Length && long.TryParse(fields[index], out var value) ? value : 0;
    }

    /// <summary>Takes a file apart that holds several, each behind its length.</summary>
    static byte[][] DivServerData(string url)
    {
        var pieces = new List<byte[]>();
        try
        {
            var data = Storage.Read(Storage.MEDIA_RESOURCE, false, url);
            using var stream = new ByteArrayInputStream(data);
            for (var read = 0; read < data.Length; read += 4 + pieces[^1].Length)
                pieces.Add(StreamUtil.Read(stream, true));
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(url, e);
        }
        return pieces.Count == 0 ? [[]] : [.. pieces];
    }
}
