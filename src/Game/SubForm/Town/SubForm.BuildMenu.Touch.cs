namespace form;

// Tabs of the build menu, and the soft keys that follow the chosen cell.
partial class SubForm
{
    const int BUILD_YOKO_CATEGORY_MAX = 3;

    /// <summary>Facility rows of each tab.</summary>
    Vector<int>[] buildList_;

    /// <summary>The soft keys are those of this cell when the menu opens.</summary>
    int FirstCell => value1_;

    public override bool OnTouchEvent(TouchEvent e)
    {
        if (type_ != TYPE_BUILD_YOKO)
            return true;
        var isHandled = TurnTab(e);
        if (isHandled || select_ != FirstCell)
        {
            var rows = buildList_[page_];
            UpdateSoftKeyBuildWIndow(select_ < rows.Size() ? rows.Get(select_) : -99);
        }
        return !isHandled;
    }

    /// <returns>True: the touch was for a tab.</returns>
    bool TurnTab(TouchEvent e)
    {
        var (id, value) = (e.component.id, e.component.value);
        if (id == GameView.ID_ARROW && e.type == TouchEvent.TYPE_CLICK)
        {
            var step = value == GameView.KEYID_LEFT ? -1 : 1;
            var effect = view_.AddEffect(TouchEffect.ID_BUTTON, e.component.paintX, e.component.paintY,
                step < 0 ? GameView.TEX_LEFT_ARW_L : GameView.TEX_RIGHT_ARW_L, e.component);
            effect.vx_ = 10 * step;
            OpenTab(page_ + step);
            return true;
        }
        if ((value & ValueTypes) != GameView.VALUE_BUILDCATEGORY || e.type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
            return false;
        if ((value & 0xFFFF) != page_)
            OpenTab(value & 0xFFFF);
        return true;
    }

    void OpenTab(int tab) => (select_, scrollValue_, page_) = (0, 0, (tab + BUILD_YOKO_CATEGORY_MAX) % BUILD_YOKO_CATEGORY_MAX);

    /// <param name="tenantDataId">Negative: nothing that could be explained.</param>
    void UpdateSoftKeyBuildWIndow(int tenantDataId)
    {
        var hasInfo = tenantDataId >= 0
            && apdat_.tenantData_[tenantDataId].Get_buildBaseMapchipData()?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_PUBLICROAD) != true;
        SetSoftLabel(AppData.softLabels_[hasInfo ? AppData.SOFT_INFO : AppData.SOFT_NONE], AppData.softLabels_[AppData.SOFT_MODORU], "", "");
    }
}
