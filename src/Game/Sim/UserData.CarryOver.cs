/*
 * Packs guest skills, facility counts, two research points and course combination states into four
 * integer blocks of sysSave_.bins, and merges them into a new game. Set_continueGameData fills the
 * blocks through StoreCarryOver; Reflect_continueGameData reads them through ReadCarryOver and
 * keeps the larger of each two values. It also sets GAMEFLAG_USE_CONTINUEDATA, without which
 * Proc_comeback_numTenantNum does nothing. Values are matched by position alone, so the order of
 * writing and reading must agree.
 */
namespace game;

// What a finished game leaves to the next one. It lies in the system save, which outlives games.
partial class UserData
{
    const int CarriedPoints = 10;

    /// <summary>The caller writes the system save.</summary>
    public void Set_continueGameData()
    {
        StoreCarryOver(AppData.SYSSAVEB_CONTINU_GUEST_PARAM, os =>
        {
            // Guests follow one another without a count. GiveSkills cuts the block into rows of
            // GOLFPARAM_MAX, so a golfParam_ of another length would shift the skills of all later
            // guests.
            foreach (var guest in apdat_.characterData_)
                SaveStream.PutInts(os, guest.golfParam_);
        });
        StoreCarryOver(AppData.SYSSAVEB_CONTINU_TENANT_HAVENUM, os =>
        {
            foreach (var kind in apdat_.tenantData_)
                StreamUtil.WriteInt(os, kind.Get_continueData_haveNum());
        });
        StoreCarryOver(AppData.SYSSAVEB_CONTINU_PARAM, os =>
        {
            StreamUtil.WriteInt(os, CarriedPoints);
            // With the count before them this makes 11 integers: 10, two points and eight zeros. A
            // zero never lowers what the new game has. On reading, the position becomes the index
            // into researchPoint_.
            SaveStream.PutInts(os, [researchPoint_[RESEARCHP_SATISFY], researchPoint_[RESEARCHP_NATURE], .. new int[CarriedPoints - 2]]);
        });
        StoreCarryOver(AppData.SYSSAVEB_CONTINU_COURSECOMBI, os =>
        {
            StreamUtil.WriteInt(os, apdat_.courseCombiData_.Length);
            foreach (var combi in apdat_.courseCombiData_)
                StreamUtil.WriteInt(os, combi.state_);
        });
    }

    static void StoreCarryOver(int block, Action<OutputStream> write)
    {
        using var os = new ByteArrayOutputStream();
        write(os);
        apdat_.sysSave_.bins[block] = os.ToByteArray();
    }

    /// <summary>As many numbers as there are: tables may have grown since then.</summary>
    static int[] ReadCarryOver(int block)
    {
        using var stream = new ByteArrayInputStream(apdat_.sysSave_.bins[block]);
        // A block of 44 bytes gives 11 values. An empty one gives an empty array, which changes
        // nothing: the list patterns do not match it and the loops end at once.
        var values = new int[stream.Available() / sizeof(int)];
        SaveStream.FillInts(stream, values);
        return values;
    }

    /// <summary>Gives a new game what the last one has left. Where that has more by itself, it keeps it.</summary>
    public void Reflect_continueGameData(bool isTitleForm)
    {
        // Leaves before the flag is set, so the later return of numbered pieces stays off as well.
        if (isTitleForm)
            return;
        On_gameFlag(GAMEFLAG_USE_CONTINUEDATA);
        GiveSkills(ReadCarryOver(AppData.SYSSAVEB_CONTINU_GUEST_PARAM));
        GiveFacilities(ReadCarryOver(AppData.SYSSAVEB_CONTINU_TENANT_HAVENUM));
        // The number of values comes first.
        if (ReadCarryOver(AppData.SYSSAVEB_CONTINU_PARAM) is [_, .. var points])
        {
            for (var i = 0; i < Math.Min(points.Length, researchPoint_.Length); i++)
                researchPoint_[i] = Math.Max(researchPoint_[i], points[i]);
        }
        if (ReadCarryOver(AppData.SYSSAVEB_CONTINU_COURSECOMBI) is [_, .. var states])
        {
            var combis = apdat_.courseCombiData_;
            for (var i = 0; i < Math.Min(states.Length, combis.Length); i++)
                combis[i].state_ = Math.Max(combis[i].state_, states[i]);
        }
    }

    static void GiveSkills(int[] skills)
    {
        const int Skills = CharacterData.GOLFPARAM_MAX;
        var guests = apdat_.characterData_;
        for (var i = 0; i < Math.Min(skills.Length / Skills, guests.Length); i++)
        {
            // Guest 2 has his skills from 2 * Skills on. An incomplete last row is dropped by the
            // division above.
            for (var skill = 0; skill < Skills; skill++)
                guests[i].Set_golfParam(skill, Math.Max(guests[i].Get_golfParam(skill), skills[i * Skills + skill]));
            guests[i].Set_golfParamRank(false);
        }
    }

    static void GiveFacilities(int[] counts)
    {
        var kinds = apdat_.tenantData_;
        for (var i = 0; i < Math.Min(counts.Length, kinds.Length); i++)
        {
            kinds[i].Set_haveNum(Math.Max(kinds[i].Get_haveNum(), counts[i]));
            // A higher count alone does not change the state; numbered kinds that were carried
            // over need this step too.
            if (counts[i] > 0 && kinds[i].IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
                kinds[i].ChangeState(TenantData.STATE_HAVE);
        }
    }

    /// <summary>Once in a game that carries on: gives back numbered pieces that are neither in stock nor on the map.</summary>
    public void Proc_comeback_numTenantNum()
    {
        if (!Check_gameFlag(GAMEFLAG_USE_CONTINUEDATA) || Check_gameFlag(GAMEFLAG_COMEBACK_NUMTENANT))
            return;
        var counts = ReadCarryOver(AppData.SYSSAVEB_CONTINU_TENANT_HAVENUM);
        var kinds = apdat_.tenantData_;
        for (var i = 0; i < Math.Min(counts.Length, kinds.Length); i++)
        {
            if (counts[i] <= 0 || !kinds[i].IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
                continue;
            // With 3 carried over and 1 still counted, 2 are missing and go into stock.
            var missing = counts[i] - kinds[i].Get_continueData_haveNum();
            if (missing <= 0)
                continue;
            kinds[i].Set_haveNum(kinds[i].Get_haveNum() + missing);
            kinds[i].ChangeState(TenantData.STATE_HAVE);
        }
        // Set even if nothing was missing, so pieces that go later are not given back.
        On_gameFlag(GAMEFLAG_COMEBACK_NUMTENANT);
    }
}
