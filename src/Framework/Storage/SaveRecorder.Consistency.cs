namespace vanto.nexa.ui;

// How blocks are packed beside a running game. First the whole game between two updates, or twice. Then, try by try, blocks
// that differed are packed while the frames stand still, and the others must come out as before.
partial class SaveRecorder
{
    const int TriesMax = 5;

    public struct AutoSaveLogData
    {
        /// <summary>Milliseconds for which the frames stood still: in all, and the last time.</summary>
        public long LockTotalTime, LockTime;
        public int TryCount;

        /// <summary>The blocks, those that differed most first, and how often each of them did.</summary>
        public int[] DataIds, DataMis;

        internal readonly string GetText(long packTime, long totalTime)
        {
            var mis = DataMis;
            var text = $"try : {TryCount}\npack : {packTime} ms\ntotal : {totalTime} ms";
            if (Array.Exists(mis, count => count != 0))
                text += "\nmiss : " + string.Join(',', DataIds.Where((_, i) => mis[i] != 0));
            return LockTotalTime > 0 ? $"{text}\nlock : {LockTime} / {LockTotalTime} ms" : text;
        }
    }

    enum Packing
    {
        Consistent,
        Unsure,
        Stopped,
    }

    /// <returns>Null when the auto-save was stopped.</returns>
    public Property MakeSaveData(PropertyBase src, ref AutoSaveLogData log)
    {
        var count = src.bins.Length;
        log = new AutoSaveLogData { DataIds = [.. Enumerable.Range(0, count)], DataMis = new int[count] };
        var property = src.ToProperty();
        var sets = new[] { new byte[count][], new byte[count][] };
        while (!IsBreak())
        {
            if (++log.TryCount >= TriesMax)
            {
                for (var i = 0; i < count; i++)
                    log.DataMis[i]++;
            }
            var result = log.TryCount == 1 ? PackBetweenUpdates(src, property, sets, log.DataIds) : PackAgain(src, property, sets, ref log);
            if (result == Packing.Stopped)
                return null;
            if (result == Packing.Consistent || Agree(sets, ref log))
                return SetBin(property, sets[1]);
            SortByMisses(log.DataIds, log.DataMis);
            if (log.TryCount >= TriesMax)
                throw new InvalidOperationException("serialize failure (full syncro)");
        }
        return null;
    }

    /// <summary>When a packing falls between two updates, it is in set 1 and consistent. Else both sets are full.</summary>
    Packing PackBetweenUpdates(PropertyBase src, Property property, byte[][][] sets, int[] ids)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            if (!WaitForFrame())
                return Packing.Stopped;
            var quiet = GetQuietNumber();
            asPrePackMethod_?.Invoke();
            if (IsBreak())
                return Packing.Stopped;
            CopyProperty(property, src);
            var isWhole = true;
            foreach (var id in ids)
            {
                try
                {
                    sets[pass][id] = asPackMethod_(id);
                }
                catch (Exception e) when (e is not ThreadEnd)
                {
                    // The game changed the block meanwhile. The next packing counts.
                    sets[pass][id] = null;
                    isWhole = false;
                }
                if (IsBreak())
                    return Packing.Stopped;
            }
            asPostPackMethod_?.Invoke(sets[pass]);
            if (IsBreak())
                return Packing.Stopped;
            if (isWhole && quiet != -1 && GetQuietNumber() == quiet)
            {
                sets[1] = sets[pass];
                return Packing.Consistent;
            }
        }
        return Packing.Unsure;
    }

    Packing PackAgain(PropertyBase src, Property property, byte[][][] sets, ref AutoSaveLogData log)
    {
        if (!WaitForFrame())
            return Packing.Stopped;
        var differing = log.DataMis.Count(count => count > 0);
        var forms = FormManagerBase.GetInstance();
        forms.LockUpdate();
        var isLocked = false;
        try
        {
            // An update may have begun just before.
            isLocked = Lock(true);
            if (!isLocked || IsBreak())
                return Packing.Stopped;
            asPrePackMethod_?.Invoke();
            if (IsBreak())
                return Packing.Stopped;
            CopyProperty(property, src);
            foreach (var id in log.DataIds.AsSpan(0, differing))
            {
                sets[0][id] = sets[1][id] = asPackMethod_(id);
                if (IsBreak())
                    return Packing.Stopped;
            }
        }
        finally
        {
            if (isLocked)
                Unlock(false);
            log.LockTime = forms.UnlockUpdate();
            log.LockTotalTime += log.LockTime;
        }

        foreach (var id in log.DataIds.AsSpan(differing))
        {
            sets[0][id] = sets[1][id];
            sets[1][id] = asPackMethod_(id);
            if (IsBreak())
                return Packing.Stopped;
        }
        asPostPackMethod_?.Invoke(sets[1]);
        return IsBreak() ? Packing.Stopped : Packing.Unsure;
    }

    /// <summary>Counts the blocks that differ.</summary>
    static bool Agree(byte[][][] sets, ref AutoSaveLogData log)
    {
        var agree = true;
        for (var i = 0; i < log.DataIds.Length; i++)
        {
            var (a, b) = (sets[0][log.DataIds[i]], sets[1][log.DataIds[i]]);
            if (a != null && b != null && a.AsSpan().SequenceEqual(b))
                continue;
            log.DataMis[i]++;
            agree = false;
        }
        return agree;
    }

    /// <summary>The most misses first; equal ones keep their order.</summary>
    static void SortByMisses(int[] ids, int[] misses)
    {
        for (var i = 0; i < ids.Length - 1; i++)
        {
            for (var j = ids.Length - 1; j > i; j--)
            {
                if (misses[j - 1] >= misses[j])
                    continue;
                (ids[j - 1], ids[j]) = (ids[j], ids[j - 1]);
                (misses[j - 1], misses[j]) = (misses[j], misses[j - 1]);
            }
        }
    }

    /// <summary>Waits for the end of a frame's update over one of the screens where the save was asked for.</summary>
    bool WaitForFrame()
    {
        if (!FormManagerBase.GetInstance().WaitLateUpdate())
            return false;
        WaitSaveForm();
        return !IsBreak();
    }

    public void WaitSaveForm()
    {
        while (!asCancel_ && !CheckSaveForm())
        {
            if (FormManagerBase.GetInstance().GetFormsNum() < 2)
                throw new InvalidOperationException("serialize failure (changed form)");
            JThread.Sleep(100);
        }
    }

    /// <summary>All but the blocks.</summary>
    public void CopyProperty(Property dst, PropertyBase src)
    {
        if (src == null)
            return;
        var from = src as Property ?? src.ToProperty();
        dst.SetData(from.ints);
        dst.SetData(from.lngs);
        dst.SetData(from.strs);
        for (var i = 0; i < (from.pros?.Length ?? 0); i++)
        {
            if (from.pros[i] == null)
                dst.pros[i] = null;
            else
                CopyProperty(dst.pros[i] ??= new Property(from.pros[i]), from.pros[i]);
        }
    }

    public Property SetBin(Property dst, byte[][] src)
    {
        src.CopyTo(dst.bins, 0);
        return dst;
    }
}
