/*
 * Holds rows of texts read from a table, and finds the row that serves each purpose. Load fills a
 * row from one line, and the bits in its spProcType_ say which purposes it serves. Setting then
 * searches apdat_.courseNameData_ once per purpose and keeps the result in a static field, so the
 * table must be filled before it runs and the fields are null until then.
 */
namespace data;

/// <summary>Texts for one purpose: adjectives in the names of holes and of the club house, opinions on lessons.</summary>
public partial class CourseNameData : BaseData
{
    /// <summary>
    /// Each purpose has its own bit, so one row can serve several: 3 stands for income and view.
    /// The table stores these numbers, so a changed value here needs the same change there.
    /// </summary>
    public const int SPPROCTYPE_COURSE_INCOME = 1;
    public const int SPPROCTYPE_COURSE_VIEW = 2;
    public const int SPPROCTYPE_COURSE_DIFFICULT = 4;
    public const int SPPROCTYPE_SAME = 8;
    public const int SPPROCTYPE_CLUBHOUSE_PRICE = 16;
    public const int SPPROCTYPE_CLUBHOUSE_QUALITY = 32;
    public const int SPPROCTYPE_LESSON_PLUS_ATTRIBUTE = 64;
    public const int SPPROCTYPE_LESSON_PLUS_P_VIEW = 128;
    public const int SPPROCTYPE_LESSON_PLUS_P_DIFFICULT = 256;
    public const int SPPROCTYPE_LESSON_MINUS_P_VIEW = 512;

    /// <summary>Too easy.</summary>
    public const int SPPROCTYPE_LESSON_MINUS_P_DIFFICULT1 = 1024;

    /// <summary>Too hard.</summary>
    public const int SPPROCTYPE_LESSON_MINUS_P_DIFFICULT2 = 2048;
    public const int SPPROCTYPE_LESSON_NOTPLAY = 4096;

    // The row for each purpose. Of several the last counts.
    public static CourseNameData data_course_income, data_course_view, data_course_difficult, data_same, data_clubHouse_price, data_clubHouse_quality;
    public static CourseNameData data_lesson_plus_attribute, data_lesson_plus_p_view, data_lesson_plus_p_difficult;
    public static CourseNameData data_lesson_minus_p_view, data_lesson_minus_p_difficult1, data_lesson_minus_p_difficult2, data_lesson_notPlay;

    public string tag_, name_;
    public int spProcType_;

    /// <summary>Adjectives: the weakest first.</summary>
    public string[] comment_;

    public CourseNameData() { }
    public CourseNameData(string src) => Load(src);

    public void Load(string src)
    {
        // The cells are read in sequence, so the order of the calls below is the order of the
        // columns. A new column needs its read at the same place and a higher count.
        var cells = new TableLine(src, 6);
        id_ = cells.Int();
        tag_ = cells.Text();
        name_ = cells.Text();
        spProcType_ = cells.Int();
        comment_ = cells.Texts();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        // The fields refer to the rows themselves, not to copies. If the table is ever filled with
        // new rows, this has to run again, or the fields keep pointing to the old ones.
        data_course_income = FindLast(SPPROCTYPE_COURSE_INCOME);
        data_course_view = FindLast(SPPROCTYPE_COURSE_VIEW);
        data_course_difficult = FindLast(SPPROCTYPE_COURSE_DIFFICULT);
        data_same = FindLast(SPPROCTYPE_SAME);
        data_clubHouse_price = FindLast(SPPROCTYPE_CLUBHOUSE_PRICE);
        data_clubHouse_quality = FindLast(SPPROCTYPE_CLUBHOUSE_QUALITY);
        data_lesson_plus_attribute = FindLast(SPPROCTYPE_LESSON_PLUS_ATTRIBUTE);
        data_lesson_plus_p_view = FindLast(SPPROCTYPE_LESSON_PLUS_P_VIEW);
        data_lesson_plus_p_difficult = FindLast(SPPROCTYPE_LESSON_PLUS_P_DIFFICULT);
        data_lesson_minus_p_view = FindLast(SPPROCTYPE_LESSON_MINUS_P_VIEW);
        data_lesson_minus_p_difficult1 = FindLast(SPPROCTYPE_LESSON_MINUS_P_DIFFICULT1);
        data_lesson_minus_p_difficult2 = FindLast(SPPROCTYPE_LESSON_MINUS_P_DIFFICULT2);
        data_lesson_notPlay = FindLast(SPPROCTYPE_LESSON_NOTPLAY);
    }

    /// <summary>
    /// If rows 4 and 9 both carry the bit, row 9 is taken. Without a match the result is null, and
    /// so is the field that Setting fills.
    /// </summary>
    static CourseNameData FindLast(int bit) => Array.FindLast(apdat_.courseNameData_, row => row.IsSpProc(bit));

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    /// <summary>
    /// The counter restarts even when the state stays the same.
    /// </summary>
    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);
}
