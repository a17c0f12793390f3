namespace form;

// One facility: as it stands on the map, or as it would be when new.
partial class SubForm
{
    static readonly string[] facilityValues = ["値段", "質", "品ぞろえ", "手入れ代"];

    void Update_type_tenantInfo()
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_tenantInfo(Graphics g)
    {
        DrawPage(g, tenantData_.Get_name(false));
        var (line, level) = (0, tenant_?.Get_lv() ?? 1);
        DrawFact(g, line++, LT("レベル"), $"{level} / {tenantData_.Get_maxLv()}");
        for (var i = 0; i < facilityValues.Length; i++)
        {
            if (tenantData_.Is_paramAble(i))
                DrawFact(g, line++, LT(facilityValues[i]), JInteger.ToString(tenant_?.Get_param(i, true) ?? tenantData_.Get_param(i, level)));
        }
        if (tenant_ != null && tenantData_.Check(TenantData.FLAG_TENANT_GOODS))
            DrawFact(g, line, LT("棚の残り"), $"{tenant_.Get_stock()} / {tenant_.Get_stockMax()}");
        DrawNote(g, tenantData_.explain_);
        AddConfirmTouch();
    }
}
