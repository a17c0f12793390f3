namespace data;

// Facilities in the fields of windows. Many are larger than the field, and nobody knows a shop by half of its roof.
partial class MapchipData
{
    /// <summary>From the first picture of a facility to the sheet of small ones that show all of it. Flat ground has none.</summary>
    const int SmallPictures = 500;

    /// <summary>Rows of lists are lower, and a facility's own window is wider.</summary>
    const int CellHeight = 40, CellWidth = 70;

    /// <summary>Corners of the floor, which may be missing.</summary>
    const int Slack = 3;

    /// <param name="dx">Where a facility stands that fits.</param>
    public static void Draw_mapchip_window(Graphics g, int left, int top, int width, int height, int dx, int dy, int tenantDataId, int cnt)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var rotate = tenant.Get_defaultDispDirect();
        var box = tenant.windowBounds_ ??= MeasureFacility(tenant, rotate);
        var fits = tenant.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1 && dx + box.left >= left - Slack
            && dx + box.right <= left + width + Slack && box.Height() <= height;
        g.ClipRect(left, top, width, height, true);
        if (fits || GetSmallPictures(tenant) is not { } sheet)
            Draw_mapchip(g, dx, Math.Max(top - box.top, Math.Min(dy, top + height - box.bottom)), tenantDataId, rotate, cnt, false);
        else
        {
            const int Sizes = 3;
            var (size, w) = (height < CellHeight ? 0 : width < CellWidth ? 1 : 2, sheet.width_ / Sizes);
            // More air above than below.
            var floor = top + height - (size == 0 ? 1 : Math.Max(0, height - sheet.height_) / 3);
            g.DrawImage(sheet, left + (width - w) / 2, floor - sheet.height_, size * w, 0, w, sheet.height_);
        }
        g.PopClip();
    }

    static Image GetSmallPictures(TenantData tenant)
    {
        var (pictures, number) = (apdat_.resMapChip_.img, SmallPictures + apdat_.mapchipData_[tenant.mapchipDataId_[0]].img_);
        return number < pictures.Length ? pictures[number] : null;
    }

    /// <summary>What isn't shadow on its first tile, from the place where it is drawn.</summary>
    static Rectangle MeasureFacility(TenantData tenant, int rotate)
    {
        const int Opaque = 255;
        var piece = apdat_.mapchipData_[tenant.mapchipDataId_[0]];
        var sprite = apdat_.resMapChip_.seb[piece.seb_].GetSpriteLocal(rotate, 0);
        var box = new Rectangle(int.MaxValue, int.MaxValue, int.MinValue, int.MinValue);
        foreach (var (place, colour) in (piece.ReadPixels(sprite) ?? []).Index())
        {
            if (colour >>> 24 != Opaque)
                continue;
            var (x, y) = (sprite[Seb.SP_TRANS_X] + place % sprite[Seb.SP_W], sprite[Seb.SP_TRANS_Y] + place / sprite[Seb.SP_W]);
            box.Set(Math.Min(box.left, x), Math.Min(box.top, y), Math.Max(box.right, x + 1), Math.Max(box.bottom, y + 1));
        }
        if (box.left > box.right)
            return new Rectangle();
        if (tenant.IsSpProc(TenantData.SPPROCTYPE_GREEN))
            box.top = Math.Min(box.top, PinY + apdat_.resGolfCom_.seb[AppData.RESGOLFCOM_SEB_BUILD_PIN].GetSpriteLocal(0, 0)[Seb.SP_TRANS_Y]);
        return box;
    }
}
