namespace data;

// Facilities in the fields of windows. Many are larger than the field, and nobody knows a shop by half of its roof.
partial class MapchipData
{
    /// <summary>From the first picture of a facility to the small one that shows all of it. What fits into every field has none.</summary>
    const int SmallPicture = 500;

    /// <summary>Rows of lists are lower than a tree. There all facilities get smaller, so that their dots are alike.</summary>
    const int LowField = 40;

    /// <summary>Corners of the floor, which may be missing.</summary>
    const int Slack = 3;

    /// <param name="dx">Where a facility stands that fits.</param>
    public static void Draw_mapchip_window(Graphics g, int left, int top, int width, int height, int dx, int dy, int tenantDataId, int cnt)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var rotate = tenant.Get_defaultDispDirect();
        var (normal, scale) = (g.GetScale(), height < LowField ? GetLowScale(g) : 1);
        var box = tenant.windowBounds_ ??= MeasureFacility(tenant, rotate);
        var fits = scale == 1 && tenant.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1 && dx + box.left >= left - Slack
            && dx + box.right <= left + width + Slack && dy + box.top >= top && dy + box.bottom <= top + height + Slack;
        g.ClipRect(left, top, width, height, true);
        g.PushOrigin(g.GetOriginFX() / scale, g.GetOriginFY() / scale, false);
        g.Scale(normal * scale);
        if (!fits && GetSmallPicture(tenant) is { } picture)
        {
            var (x, y) = Stand(picture.width_, picture.height_);
            g.DrawImage(picture, x, y);
        }
        else if (scale == 1)
            Draw_mapchip(g, dx, dy, tenantDataId, rotate, cnt, false);
        else
        {
            var (x, y) = Stand(box.Width(), box.Height());
            Draw_mapchip(g, x - box.left, y - box.top, tenantDataId, rotate, cnt, false);
        }
        g.Scale(normal);
        g.PopOrigin();
        g.PopClip();

        // In the middle, with more air above than below.
        (int X, int Y) Stand(int w, int h) =>
            ((int)((left + width / 2f) / scale) - w / 2, (int)((top + height - (height - h * scale) / 3) / scale) - h);
    }

    static Image GetSmallPicture(TenantData tenant)
    {
        var (pictures, number) = (apdat_.resMapChip_.img, SmallPicture + apdat_.mapchipData_[tenant.mapchipDataId_[0]].img_);
        return number < pictures.Length ? pictures[number] : null;
    }

    /// <summary>About two thirds, in whole pixels of the screen.</summary>
    static float GetLowScale(Graphics g)
    {
        var dot = g.GetScale() / 100;
        return Math.Max(1, MathF.Round(0.7f * dot)) / dot;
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
