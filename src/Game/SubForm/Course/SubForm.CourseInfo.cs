namespace form;

partial class SubForm
{
    const int WORKI_COURSEINFO_CHANGABLE = 0;
    const int WORKI_COURSEINFO_CONFIRM = 1;
    const int WORKI_COURSEINFO_INITSCROLL = 2;

    /// <param name="isChangeAble">The player may turn to other holes.</param>
    /// <param name="isConfim">Asks whether the new hole is good.</param>
    /// <param name="initScroll">The page to begin with.</param>
    public void Set_courseInfo(Course course, bool isChangeAble, bool isConfim, int initScroll)
    {
        course_ = course;
        workI_ = new int[3];
        workI_[WORKI_COURSEINFO_CHANGABLE] = isChangeAble ? 1 : 0;
        workI_[WORKI_COURSEINFO_CONFIRM] = isConfim ? 1 : 0;
        workI_[WORKI_COURSEINFO_INITSCROLL] = initScroll;
    }
}
