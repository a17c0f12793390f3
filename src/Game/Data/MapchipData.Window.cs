namespace data;

// Facilities in the fields of windows. Many are larger than the field, and nobody knows a shop by half of its roof.
partial class MapchipData
{
    /// <summary>Corners of the floor, which may be missing.</summary>
    const int Slack = 3;

    /// <summary>Where three pixels make a dot, two and one keep the dots even.</summary>
    static readonly float[] windowScales = [1, 2 / 3f, 1 / 2f, 1 / 3f];

    /// <summary>A small one at its place where all of it shows there; others in the middle of the field, and as small as they must be.</summary>
    public static void Draw_mapchip_window(Graphics g, int left, int top, int width, int height, int dx, int dy, int tenantDataId, int cnt)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var rotate = tenant.Get_defaultDispDirect();
        var box = tenant.windowBounds_ ??= MeasureFacility(tenant, rotate);
        g.ClipRect(left, top, width, height, true);
        if (tenant.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1 && dx + box.left >= left - Slack && dx + box.right <= left + width + Slack
            && dy + box.top >= top && dy + box.bottom <= top + height + Slack)
            Draw_mapchip(g, dx, dy, tenantDataId, rotate, cnt, false);
        else
        {
            var scale = ChooseScale(box, width, height);
            var (x, y) = (left + (width - box.Width() * scale) / 2, top + Math.Max(0, height - box.Height() * scale) / 2);
            var normal = g.GetScale();
            g.PushOrigin(g.GetOriginFX() / scale, g.GetOriginFY() / scale, false);
            g.Scale(normal * scale);
            Draw_mapchip(g, (int)(x / scale) - box.left, (int)MathF.Ceiling(y / scale) - box.top, tenantDataId, rotate, cnt, false);
            g.Scale(normal);
            g.PopOrigin();
        }
        g.PopClip();
    }

    static float ChooseScale(Rectangle box, int width, int height)
    {
        foreach (var scale in windowScales)
        {
            if (box.Width() * scale <= width + 2 * Slack && box.Height() * scale <= height + Slack)
                return scale;
        }
        return windowScales[^1];
    }

    /// <summary>What isn't shadow, from the place where it is drawn.</summary>
    static Rectangle MeasureFacility(TenantData tenant, int rotate)
    {
        const int Opaque = 255;
        var box = new Rectangle(int.MaxValue, int.MaxValue, int.MinValue, int.MinValue);
        foreach (var (i, cell) in TenantData.SETMAPCHIP_ADDRESS[tenant.mapchipPattern_][rotate].Index())
        {
            var piece = apdat_.mapchipData_[tenant.mapchipDataId_[i]];
            var sprite = apdat_.resMapChip_.seb[piece.seb_].GetSpriteLocal(rotate, 0);
            var left = AppData.STEP_X * (cell[0] + cell[1]) + sprite[Seb.SP_TRANS_X];
            var top = AppData.STEP_Y * (cell[0] - cell[1]) + sprite[Seb.SP_TRANS_Y];
            foreach (var (place, colour) in (piece.ReadPixels(sprite) ?? []).Index())
            {
                if (colour >>> 24 != Opaque)
                    continue;
                var (x, y) = (left + place % sprite[Seb.SP_W], top + place / sprite[Seb.SP_W]);
                box.Set(Math.Min(box.left, x), Math.Min(box.top, y), Math.Max(box.right, x + 1), Math.Max(box.bottom, y + 1));
            }
        }
        if (box.left > box.right)
            return new Rectangle();
        if (tenant.IsSpProc(TenantData.SPPROCTYPE_GREEN))
            box.top = Math.Min(box.top, PinY + apdat_.resGolfCom_.seb[AppData.RESGOLFCOM_SEB_BUILD_PIN].GetSpriteLocal(0, 0)[Seb.SP_TRANS_Y]);
        return box;
    }
}
