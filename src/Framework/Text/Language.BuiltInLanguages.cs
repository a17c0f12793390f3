using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// Texts that the framework has in more languages than Japanese and English, and the wording for controllers.
partial class Language
{
    /// <summary>
    /// Japanese, English, simplified Chinese, traditional Chinese, Korean, Thai. English stands in for what is missing. Packs
    /// cannot translate these; further languages are in the folder BuiltInPacks.
    /// </summary>
    public static readonly string[][] BUILTIN_MULTI_LANG_TABLE =
    [
        ["広告まで <0>秒", "Ad in <0> sec.", "广告播放前 <0>秒", "廣告播放前 <0>秒", "광고까지 <0>초"],
        ["アプリ情報>権限から権限を許可して頂く必要があります。", "Permission is needed by going to App info> Permissions.", "需要从应用信息>权限管理中开启权限。", "需要從應用程式咨詢>權限管理中開啟權限。", "앱 정보>권한 에서 권한을 허가해 주십시오."],
        ["有償", "Paid", "收费", "付費", "유료"],
        ["無償", "Free", "免费", "免費", "무료"],
        ["スクリーンショットを端末へ保存する為に次の画面でストレージ権限を許可してください。", "In order to save the screenshot to your device, please allow storage permission on the next screen."],
        .. ServiceTexts,
        ["ﾊｲｽｺｱ", "High Score", "纪录", "最高得分", "최고 점수", "คะแนนสูงสุด"],
        ["ロードに失敗しました<br>１つ前のデータへ戻しますか？", "Load failed. Return to previous data?"],
        ["中止", "Cancel", "取消", "取消", "취소"],
    ];

    /// <summary>A shown text, and how it reads for players with a controller.</summary>
    static readonly string[][] BUILTIN_CONSOLE_TABLE =
    [
        ["ここをタッチ", "ここでボタンを押す"],
        ["タッチでゲームスタート", "ボタンでゲームスタート"],
        ["Click here", "Press here"],
        ["Click to start", "Press to start"],
        ["Hier tippen", "Hier drücken"],
        ["Toca aquí", "Pulsa aquí"],
        ["Touchez ici", "Appuyez ici"],
        ["यहाँ छुएँ", "यहाँ दबाएँ"],
        ["Tocca qui", "Premi qui"],
        ["Toque aqui", "Aperte aqui"],
        ["Коснитесь здесь", "Нажмите здесь"],
        ["แตะที่นี่", "กดที่นี่"],
        ["Buraya dokun", "Buraya bas"],
        ["点击这里", "按这里"],
        ["點擊這裡", "按這裡"],
        ["여기를 터치", "여기를 누르기"],
    ];

    const int SIMPLIFIED_CHINESE = 2, TRADITIONAL_CHINESE = 3, KOREAN = 4, THAI = 5;

    // Names of these languages, by column, in "console_ja.txt" and in the lines of "cstext.txt".
    static readonly string[] consoleFileCodes = ["ja", "en", "zh-cn", "zh", "ko", "th"];
    static readonly string[] consoleTextCodes = ["ja", "en", "sc", "tc", "ko", "th"];

    /// <summary>Japanese text to the present language.</summary>
    static Dictionary<string, string> builtInMultiLangTable_ = [];

    /// <summary>The language that <see cref="builtInMultiLangTable_"/> was made for.</summary>
    static string builtInMultiLangCode_;

    static Dictionary<string, string> consoleTextTable_ = [];

    // The built-in texts as lookups need them, with the loaded pack's wording as third column.
    static string[][][] builtInTextTable_;

    /// <summary>Null: <see cref="BUILTIN_SOFTLABEL_TABLE"/> as it is.</summary>
    static string[][] builtInSoftLabels_;

    static string[][][] GetBuiltInTextTable() => builtInTextTable_ ??= MakeTextTable(CopyRows(BUILTIN_TRANSLATE_TABLE));

    /// <summary>Tables are normalised in place, and packs add columns: the built-in rows themselves never change.</summary>
    static string[][] CopyRows(string[][] rows) => Array.ConvertAll(rows, row => Array.ConvertAll(row, WithBreakTags));

    /// <summary>After every change of the language.</summary>
    public static void MakeBuiltInMultiLangTable()
    {
        var code = GetLanguageCode();
        var column = GetMultiLangColumn(code.ToLowerInvariant());
        var texts = new Dictionary<string, string>();
        if (column != JAPANESE)
        {
            foreach (var row in BUILTIN_MULTI_LANG_TABLE)
                texts[row[0]] = column < row.Length ? row[column] : row[ENGLISH];
            foreach (var (source, translation) in GetBuiltInLanguagePack(code, true))
                texts[source] = translation;
        }
        (builtInMultiLangTable_, builtInMultiLangCode_, consoleTextTable_) = (texts, code, MakeConsoleTextTable(column));
    }

    static int GetMultiLangColumn(string code) => code.Split('-') switch
    {
        ["ja", ..] => JAPANESE,
        ["en"] or ["en", "us"] => ENGLISH,
        ["zh", "cn" or "sg"] => SIMPLIFIED_CHINESE,
        ["zh", ..] => TRADITIONAL_CHINESE,
        ["ko", ..] => KOREAN,
        ["th", ..] => THAI,
        _ => Japanese() ? JAPANESE : ENGLISH,
    };

    static Dictionary<string, string> MakeConsoleTextTable(int column)
    {
        var table = new Dictionary<string, string>();
        if (!Config.IsConsole() && !IsJoystickEmulation())
            return table;
        foreach (var row in BUILTIN_CONSOLE_TABLE)
            table[row[0]] = row[1];
        try
        {
            if (Storage.Read(Storage.MEDIA_RESOURCE, false, $"console_{consoleFileCodes[column]}.txt") is { } file)
                AddConsoleFile(table, StringUtil.GetString(file));
            using var archive = OpenLanguageArchive();
            if (archive?.Exist("cstext.txt") == true)
                AddConsoleLines(table, StringUtil.LoadStringArray(archive, "cstext.txt"), consoleTextCodes[column]);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // The next text may ask for this table. None is worth a stop.
            Log.Info("The wording for controllers is incomplete.", e);
        }
        return table;
    }

    /// <summary>A line with the text, then a line with its wording.</summary>
    static void AddConsoleFile(Dictionary<string, string> table, string text)
    {
        string key = null;
        foreach (var full in text.Split('\n'))
        {
            var line = full.Trim();
            if (line == "" || line.StartsWith("//", StringComparison.Ordinal))
                continue;
            TakePositionTag(ref line);
            if (key != null)
                table[key] = line;
            key = key == null ? line : null;
        }
    }

    /// <summary>Lines like <c>en:"Touch here"=>"Press here"</c>. Others are comments.</summary>
    static void AddConsoleLines(Dictionary<string, string> table, string[] lines, string code)
    {
        foreach (var line in lines)
        {
            var colon = line.IndexOf(':');
            var arrow = line.LastIndexOf("=>", StringComparison.Ordinal);
            if (!line.StartsWith(code, StringComparison.Ordinal) || colon < 0 || arrow < colon)
                continue;
            var wording = Clean(line[(arrow + 2)..]);
            if (wording != "")
                table[Clean(line[(colon + 1)..arrow])] = wording;
        }

        static string Clean(string text) => PositionTags.Replace(text.Trim().Trim('"'), "");
    }

    /// <summary>Pages through the framework's texts, two columns at a time, to see what the font lacks.</summary>
    public static void DrawDisplay_BUILTIN_TRANSLATE_TABLE(Graphics g, int viewW, int viewH, int frame)
    {
        const int LineHeight = 12;
        if (!Japanese())
        {
            Log.Print("DrawDisplay_BUILTIN_TRANSLATE_TABLE    [not japanese]");
            return;
        }
        g.SetColor(255, 255, 255, 0);
        var lines = viewH / LineHeight;
        for (var i = 0; i < lines * 2; i++)
        {
            var row = BUILTIN_TRANSLATE_TABLE[(frame * lines * 2 + i) % BUILTIN_TRANSLATE_TABLE.Length];
            g.DrawString(row[0], i % 2 * (viewW / 2), i / 2 * LineHeight, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
        }
    }
}
