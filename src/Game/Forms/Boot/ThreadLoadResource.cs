using System.Collections.Concurrent;

namespace ext.util;

public delegate ResourceManager GetResourceManager(int rsId);
public delegate void SetResourceManager(int rsId, ResourceManager res);

/// <summary>Fills the manager with all sounds.</summary>
public delegate void LoadSound(ResourceManager res);

/// <summary>Fills the manager with a pack.</summary>
public delegate void LoadImage(int rsId, ResourceManager res);

/// <summary>Loads the game's resource packs beside the frame loop, one after the other.</summary>
/// <remarks>.Atlas: pictures onto shared pages, where none come with the game.</remarks>
public static partial class ThreadLoadResource
{
    const int SmallestAtlas = 256;

    /// <summary>Record id and atlas size of each pack; a negative size: it has no say in that.</summary>
    static int[][] loadList_;
    static GetResourceManager getRes_;
    static SetResourceManager setRes_;
    static LoadSound loadSound_;
    static LoadImage loadImg_;

    /// <summary>By record id: packs that wait for their turn, with the files they came from.</summary>
    static readonly ConcurrentDictionary<int, Task<(ResourceManager, JarInflater)>> ahead_ = [];

    /// <summary>The record that holds the sounds; -1 = none.</summary>
    static int rsSndId_ = -1;

    public static void Init(int[][] list, GetResourceManager get, SetResourceManager set)
    {
        (loadList_, getRes_, setRes_) = (list, get, set);
        (rsSndId_, loadSound_, loadImg_) = (-1, null, null);
        foreach (var pack in list)
        {
            if (pack[1] < 0)
                continue;
            if (pack[1] < SmallestAtlas)
                throw new ArgumentException($"Pack {pack[0]}: an atlas has at least {SmallestAtlas} pixels, not {pack[1]}.");
            pack[1] = AdjustImgSize(pack[1]);
        }
        if (list.DistinctBy(pack => pack[0]).Count() < list.Length)
            throw new ArgumentException(Language.LT("リストの中に同じリソースIDがあります"));
    }

    public static void RegistGetFunc(GetResourceManager get) => getRes_ = get;
    public static void RegistSetFunc(SetResourceManager set) => setRes_ = set;
    public static void RegistLoadImage(LoadImage img) => loadImg_ = img;
    public static void RegistLoadSound(int rsId, LoadSound sound) => (rsSndId_, loadSound_) = (rsId, sound);

    /// <returns>The next power of two; 0 for sizes below 1.</returns>
    public static int AdjustImgSize(int size) => size < 1 ? 0 : (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)size);

    /// <summary>Loads everything. When packs fail, the others still load, and the first failure is thrown in the end.</summary>
    /// <param name="atlasDat">Where pictures lay on the pages of the last run.</param>
    /// <param name="loadCnt">Grows while it works; so does the bar on the screen.</param>
    /// <param name="notUseAtlas">Pictures stay as they are loaded.</param>
    /// <returns>Where pictures lie now, for the next run; null without pages.</returns>
    public static byte[] Load(byte[] atlasDat, ref int loadCnt, ref int loadMax, bool notUseAtlas)
    {
        if (loadList_ == null || getRes_ == null || setRes_ == null)
            throw new InvalidOperationException(Language.LT("必須情報が設定されていません"));
        ThreadPool.SetThreadMin();
        foreach (var pack in loadList_)
        {
            if (pack[0] != rsSndId_ && loadImg_ == null)
                ahead_[pack[0]] = Task.Run(() => LoadAhead(pack[0]));
            ThreadPool.QueueThread(LoadResource, pack[0]);
        }
        LoadWait(ref loadCnt, loadList_.Length);
        return notUseAtlas ? null : MakeAtlases(atlasDat, ref loadCnt, ref loadMax);
    }

    /// <summary>Waits until all work is done, and counts it.</summary>
    /// <param name="max">By how much the count grows in all.</param>
    public static void LoadWait(ref int count, int max)
    {
        var (start, left) = (count, ThreadPool.GetWorkCount());
        while (ThreadPool.IsWork())
        {
            ThreadPool.WaitForChange(left);
            var now = ThreadPool.GetWorkCount();
            count += Math.Max(left - now, 0);
            left = now;
        }
        count = start + max;
    }

    static void LoadResource(object state)
    {
        var rsId = (int)state;
        getRes_(rsId)?.Dispose();
        ResourceManager pack;
        if (ahead_.Remove(rsId, out var ahead))
        {
            (pack, var jar) = ahead.GetAwaiter().GetResult();
            using (jar)
                pack.LoadStart(jar, 3);
        }
        else
        {
            pack = new ResourceManager();
            if (rsId == rsSndId_)
                loadSound_(pack);
            else
                loadImg_(rsId, pack);
        }
        setRes_(rsId, pack);
    }

    /// <summary>Packs take turns on the thread that draws; whatever doesn't need it is done by then.</summary>
    static (ResourceManager, JarInflater) LoadAhead(int rsId)
    {
        var jar = new JarInflater(RecordStore.ReadRecord(AppData.RS_RESOURCE, rsId));
        var pack = new ResourceManager();
        pack.LoadAhead(jar);
        return (pack, jar);
    }
}
