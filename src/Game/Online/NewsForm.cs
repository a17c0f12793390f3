using java.net;
using vanto.nexa.io;

namespace system.form;

/// <summary>
/// The publisher's news with their banners, for a screen that shows them. It is no such screen itself. What was loaded once
/// stays on this machine, and serves while there is no network.
/// </summary>
public class NewsForm() : MyFormBase(FORMID_NEWS)
{
    public const int FORMID_NEWS = 913;
    public const string PRE_DIR = "news/", FILE_NAME = "news.bin";
    public const int IMG_NAME = 0, INTRO = 1, BNR_INTRO = 2, URL = 3;
    public const char DELIMITER = '#';

    const char NextItem = '|';

    static NewsForm news_;
    static readonly ServiceFiles files = new(PRE_DIR);

    byte[] byteDataList_;
    string[] imgNameList_ = [], introList_ = [], bnrIntroList_ = [], urlList_ = [];
    byte[][] byteImgList_ = [];
    Image[] bnrImgList_ = [];
    volatile bool active_;

    static string domein_ => VantoBase.GetInstance().GetCommonServer();
    static string imgPath_ => domein_ + "com/gm4/news/res/";

    public static NewsForm GetInstance()
    {
        if (news_ == null)
        {
            news_ = new NewsForm();
            news_.Init();
        }
        return news_;
    }

    public Image[] GetBnrImgList() => bnrImgList_;
    public string[] GetIntroList() => introList_;
    public string[] GetBnrIntroList() => bnrIntroList_;
    public string[] GetUrlList() => urlList_;

    /// <summary>All news and banners are there.</summary>
    public bool isNewsActive() => active_;

    /// <summary>Waits for the server: not for the thread that draws.</summary>
    public void GetNewsData()
    {
        var isNew = GetNewsDataFrmSrv();
        if (!isNew && !GetNewsDataFrmDevice())
        {
            Log.Info("表示できるお知らせ情報がありません。", null);
            return;
        }
        (bnrImgList_, byteImgList_) = (new Image[imgNameList_.Length], new byte[imgNameList_.Length][]);
        for (var i = 0; i < imgNameList_.Length; i++)
        {
            byteImgList_[i] = GetBanner(imgNameList_[i]);
            if (byteImgList_[i] == null)
                return;
            bnrImgList_[i] = ServiceFiles.DecodeBanner(byteImgList_[i]);
            // A damaged one must not be kept.
            if (bnrImgList_[i] == null)
                return;
        }
        if (isNew)
            SetNewsDataToDevice();
        active_ = true;
    }

    byte[] GetBanner(string name)
    {
        try
        {
            return ExistPreferences(name) ? GetPreferences(name) : GetImgDataFrmSrv(name);
        }
        catch (IOException e)
        {
            Log.Info(e);
            return null;
        }
    }

    public bool GetNewsDataFrmSrv() => SetLists(GetNewsDataListFrmSrv());

    public bool GetNewsDataFrmDevice() => SetLists(GetItems(GetPreferences(FILE_NAME)));

    bool SetLists(string[] items)
    {
        if (items == null)
            return false;
        imgNameList_ = GetDataFromList(items, IMG_NAME);
        introList_ = GetDataFromList(items, INTRO);
        bnrIntroList_ = GetDataFromList(items, BNR_INTRO);
        urlList_ = GetDataFromList(items, URL);
        return true;
    }

    public string[] GetNewsDataListFrmSrv()
    {
        try
        {
            byteDataList_ = VantoBase.Connect(domein_ + "com/cgi/getNews.php?lang=" + GetLangCodeByNews(), null, false, true)[0];
            return GetItems(byteDataList_);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("サーバ取得に失敗したため、端末からお知らせ情報を復帰します。", e);
            return null;
        }
    }

    /// <summary>Null when there are none.</summary>
    static string[] GetItems(byte[] list) =>
        StringUtil.GetString(list ?? []).TrimStart('\uFEFF').Split(NextItem).Where(item => item.Count(c => c == DELIMITER) >= URL).ToArray() is { Length: > 0 } items ? items : null;

    public static string GetLangCodeByNews() => Language.GetLanguageCode().Replace("-", "");

    public byte[] GetImgDataFrmSrv(string imgName)
    {
        try
        {
            return Http.Connect(imgPath_ + "getImgData.php?img=" + URLEncoder.Encode(imgName), null, false) is { Length: > 0 } image ? image : null;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("バナー画像の取得に失敗しました。", e);
            return null;
        }
    }

    public static string[] GetDataFromList(string[] list, int type) => Array.ConvertAll(list, item => item.Split(DELIMITER)[type]);

    /// <summary>The list comes last: when it is there, so are its banners.</summary>
    public void SetNewsDataToDevice()
    {
        for (var i = 0; i < imgNameList_.Length; i++)
            PutPreferences(imgNameList_[i], byteImgList_[i]);
        PutPreferences(FILE_NAME, byteDataList_);
    }

    public static void PutPreferences(string key, byte[] data) => files.Write(key, data);
    public static byte[] GetPreferences(string key) => files.Read(key);
    public static bool ExistPreferences(string key) => files.Exists(key);

    public override string ToString() => "NewsForm";
}
