/*
 * Draws numbers together with a sign, an icon or a unit as one block. The methods share a pattern:
 * they work out the width of the whole block, move x once by GetAnchorShift, and then place the
 * parts with fixed anchors, 1 for a number that begins at x and 4 for one that ends there. Widths
 * come from GetFig times the width of a digit, so a changed gap or part has to be changed in the
 * width as well as in the places.
 */
namespace main;

// Numbers with what they count: money, signs, icons, units.
partial class AppData
{
    /// <summary>For sets whose digits are 8 pixels wide.</summary>
    public void Draw_money(Graphics g, int x, int y, long value, int seb, int anchor, int padding)
    {
        // The extra 8 in the shift is the room for the money sign behind the digits. Three digits
        // without padding take 24, so the sign stands at x + 24 in a block of 32.
        var width = GetFig(value) * (padding + 8);
        x -= GetAnchorShift(anchor, width + 8);
        DrawNumImageComma(g, seb, value, x, y, padding, 0, 1);
        DrawNumFrame(g, seb, x + width, y, NUMF_MONEY);
    }

    public void Draw_plusMoney(Graphics g, int x, int y, long value, int seb, int anchor, int padding) =>
        Draw_signMoney(g, x, y, value, seb, anchor, padding, NUMF_PLUS);

    public void Draw_minusMoney(Graphics g, int x, int y, long value, int seb, int anchor) =>
        Draw_signMoney(g, x, y, value, seb, anchor, 0, NUMF_MINUS);

    void Draw_signMoney(Graphics g, int x, int y, long value, int seb, int anchor, int padding, int signSebF)
    {
        // The 17 covers both signs. Draw_money ends at the right edge and takes 8 for its own
        // sign, which leaves 9 at the left for plus or minus when digits are 8 wide.
        var width = GetFig(value) * (padding + GetCellWidth(seb)) + 17;
        x -= GetAnchorShift(anchor, width);
        Draw_money(g, x + width, y, value, seb, 4, padding);
        DrawNumFrame(g, seb, x, y, signSebF);
    }

    /// <param name="signSebF">The minus in the set that is drawn, which for small numbers is the one with signs.</param>
    public void Draw_minusValue(Graphics g, int x, int y, long value, int sebId, int anchor, int padding, int signSebF)
    {
        // The mapped set has to be used for measuring as well as for drawing, since its digits may
        // have another width.
        var seb = SubForm.Get_spSebId(sebId);
        DrawNumImageComma(g, seb, value, DrawSign(g, x, y, value, seb, anchor, padding, signSebF), y, padding, 0, 1);
    }

    /// <inheritdoc cref="Draw_minusValue"/>
    public void Draw_plusValue(Graphics g, int x, int y, long value, int sebId, int anchor, int padding, int signSebF)
    {
        var seb = SubForm.Get_spSebId(sebId);
        x = DrawSign(g, x, y, value, seb, anchor, padding, signSebF);
        // These three sets are drawn without the comma call; place and padding stay the same.
        if (seb is RESCOMNUMBER_SEB_NUMBER15_2 or RESCOMNUMBER_SEB_NUMBER16_2 or RESCOMNUMBER_SEB_NUMBER17_2)
            DrawNumImage(g, seb, value, x, y, padding, 1);
        else
            DrawNumImageComma(g, seb, value, x, y, padding, 0, 1);
    }

    /// <returns>Where the number begins.</returns>
    int DrawSign(Graphics g, int x, int y, long value, int seb, int anchor, int padding, int signSebF)
    {
        // Shifts the block, draws the sign at its left edge and leaves the number to the caller.
        // With digits 8 wide and no padding the number begins 9 after the sign, which
        // DrawNumImage_decimal_sign counts on.
        var cell = GetCellWidth(seb);
        x -= GetAnchorShift(anchor, GetFig(value) * (padding + cell) + GetSebWidth(resComNumber_.seb[seb], signSebF) + padding + 1);
        DrawNumFrame(g, seb, x, y, signSebF);
        return x + padding + cell + 1;
    }

    public void Draw_multiValue(Graphics g, int ox, int oy, long value, int sebId, int signSebF, int padding, int anchor) =>
        Draw_signValue(g, ox, oy, value, sebId, signSebF, padding, anchor, true);

    public void Draw_signValue(Graphics g, int ox, int oy, long value, int sebId, int signSebF, int padding, int anchor, bool isSignFront)
    {
        // The number is placed from the edge opposite the sign. With a sign of 9, three digits of
        // 8 and no padding the block is 33 wide: a sign in front stands at 0 and the digits end at
        // 33; a sign behind stands at 24, after digits that begin at 0.
        var sign = GetSebWidth(resComNumber_.seb[sebId], signSebF);
        var width = padding + sign + GetCellWidth(sebId) * GetFig(value);
        var x = ox - GetAnchorShift(anchor, width);
        DrawNumFrame(g, sebId, isSignFront ? x : x + width - sign, oy, signSebF);
        DrawNumImageComma(g, sebId, value, isSignFront ? x + width : x, oy, padding, 0, isSignFront ? 4 : 1);
    }

    public void Draw_multiValue_old(Graphics g, int x, int y, long value, int seb)
    {
        // Here x is the right end of the number. The sign's place assumes digits 8 wide: for three
        // of them it is x - 33.
        DrawNumImageComma(g, seb, value, x, y, 0, 0, 4);
        DrawNumFrame(g, seb, x - 8 * GetFig(value) - 9, y, NUMF_MULTI);
    }

    /// <summary>One number of another: 3/18.</summary>
    /// <param name="ma">Gap on each side of the sign.</param>
    public void Draw_divValue_new(Graphics g, int ox, int oy, int value1, int value2, int seb1, int seb2, int ma, int anchor, int signSebF)
    {
        (seb1, seb2) = (SubForm.Get_spSebId(seb1), SubForm.Get_spSebId(seb2));
        // The sign counts as one digit. For 3/18 with digits of 8 and ma = 2 the width is 4 + 8 *
        // 4 = 36: the 3 begins at 0, the sign at 10, and the 18 ends at 36. Both numbers are
        // measured with the first set, so the second should have digits of the same width.
        var (cell, digits) = (GetCellWidth(seb1), GetFig(value1));
        var width = 2 * ma + cell * (digits + GetFig(value2) + 1);
        var x = ox - GetAnchorShift(anchor, width);
        DrawNumFrame(g, seb2, x + ma + cell * digits, oy, signSebF);
        if (cell > 7)
        {
            DrawNumImageComma(g, seb1, value1, x, oy, 0, 0, 1);
            DrawNumImageComma(g, seb2, value2, x + width, oy, 0, 0, 4);
        }
        else
        {
            DrawNumImage(g, seb1, value1, x, oy, 0, 1);
            DrawNumImage(g, seb2, value2, x + width, oy, 0, 4);
        }
    }

    public void Draw_researchPoint(Graphics g, int x, int y, int researchPointId, long value, int seb, int anchor, int padding)
    {
        // The 16 is the room for the icon at the left; the number is placed from the right edge.
        var width = padding + 8 * GetFig(value) + 16;
        x -= GetAnchorShift(anchor, width);
        SubForm.Draw_icon(g, x, y - 4, SubForm.ICON_RESEARCHP, researchPointId);
        DrawNumImageComma(g, seb, value, x + width, y, padding, 0, 4);
    }

    /// <summary>So many times.</summary>
    public void Draw_count(Graphics g, int x, int y, long value, int seb)
    {
        // The last 10 pixels before x belong to the mark behind the number.
        DrawNumImageComma(g, seb, value, x - 10, y, 0, 0, 4);
        DrawSeb(g, x - 10, y, resCom_, RESCOM_SEB_MENURT01, 2);
    }

    public void Draw_point(Graphics g, int x, int y, long value, int seb, int anchor)
    {
        // The unit is text, measured and drawn in the current font, so the caller has to set the
        // font first.
        var (width, unit) = (8 * GetFig(value), Language.LT("点"));
        x -= GetAnchorShift(anchor, width + g.StringWidth(unit));
        DrawNumImageComma(g, seb, value, x, y + 1, 0, 0, 1);
        g.DrawString(unit, x + width, y - 1, Graphics.ANCHOR_LEFT, COLOR_BLACK);
    }

    public void Draw_score(Graphics g, int x, int y, long value, int sebId, int anchor, int padding)
    {
        var (cell, unit) = (GetCellWidth(sebId), resGolfCom_.img[RESGOLFCOM_IMG_POINT01]);
        var width = GetFig(value) * (padding + cell);
        x -= GetAnchorShift(anchor, padding + unit.width_ + width);
        DrawNumImageComma(g, sebId, value, x, y, padding, 0, 1);
        g.DrawImage(unit, x + padding + width, cell < 8 ? y - 1 : y);
    }

    /// <summary>A mark, so many times.</summary>
    public void Draw_plus(Graphics g, int x, int y, int num, int sebId, int padding, int anchor, int sebF)
    {
        var seb = SubForm.Get_spSebId(sebId);
        // The last mark has no gap behind it, hence the padding taken off the total: three marks
        // of 8 with padding 2 stand at 0, 10 and 20 and take 28.
        var cell = GetSebWidth(resComNumber_.seb[seb], sebF) + padding;
        x -= GetAnchorShift(anchor, cell * num - padding);
        for (var i = 0; i < num; i++)
            DrawNumFrame(g, seb, x + i * cell, y, sebF);
    }

    public void Draw_star(Graphics g, int ox, int oy, int starNum, int starMax, int anchor, bool isMini)
    {
        var number = isMini ? RESQUILLONCOM_SEB_STAR_SMALL : RESQUILLONCOM_SEB_ICON_STAR;
        var cell = GetSebWidth(resQuillonCom_.seb[number], 0) + 1;
        var x = ox - GetAnchorShift(anchor, starMax * cell - 1);
        // Frame 1 stands for a star that is reached, frame 0 for one that is not: 3 of 5 gives 1,
        // 1, 1, 0, 0. A starNum above starMax adds no stars.
        for (var i = 0; i < starMax; i++)
            DrawSeb(g, x + i * cell, oy, resQuillonCom_, number, i < starNum ? 1 : 0);
    }

    /// <param name="value_multi10">In tenths.</param>
    /// <param name="padding">Not used.</param>
    public void DrawNumImage_decimal_sign(Graphics g, int sebId, int value_multi10, int ox, int oy, long padding, int anchor, bool isMinus)
    {
        // Division rounds towards zero, so -37 gives 3 and 7. The sign comes from isMinus, because
        // -5 has a whole part of 0 that could not carry it.
        var (whole, cell) = (Math.Abs(value_multi10 / 10), GetCellWidth(sebId));
        // The 13 is 9 for the sign and 4 for the point, between the whole digits and the tenth.
        var width = cell * (GetFig(whole) + 1) + 13;
        var x = ox - GetAnchorShift(anchor, width);
        if (isMinus)
            Draw_minusValue(g, x, oy, whole, sebId, 1, 0, NUMF_MINUS);
        else
            Draw_plusValue(g, x, oy, whole, sebId, 1, 0, NUMF_PLUS);
        DrawNumImage(g, sebId, Math.Abs(value_multi10 % 10), x + width, oy, 0, 4);
        DrawDecimalPoint(g, sebId, x + cell * GetFig(whole) + 9, oy);
    }

    /// <summary>The first line of a comma twice, where the digits end.</summary>
    void DrawDecimalPoint(Graphics g, int seb, int x, int y)
    {
        // Skips the top row of the sprite. The row below it is drawn twice, the second time one
        // pixel higher, which makes a point two pixels high.
        const int Rim = 1;
        if (resComNumber_.seb[seb].GetSpriteLocal(NUMF_COMMA, 0) is not { } sp)
            return;
        for (var i = 0; i < 2; i++)
            g.DrawImage(resComNumber_.img[sp[Seb.SP_TEX_ID]], x, y + sp[Seb.SP_TRANS_Y] - i, sp[Seb.SP_U], sp[Seb.SP_V] + Rim, sp[Seb.SP_W], 1);
    }

    /// <inheritdoc cref="DrawNumImage_decimal_sign"/>
    public void DrawNumImage_decimalMoney(Graphics g, int sebId, int value_multi10, int ox, int oy, int padding, int anchor)
    {
        // With the 13 added, this repeats the width in DrawNumImage_decimal_sign. The anchor is
        // used up here, so that method gets anchor 1.
        var width = GetCellWidth(sebId) * (GetFig(value_multi10 / 10) + 1);
        var x = ox - GetAnchorShift(anchor, width + 13);
        DrawNumImage_decimal_sign(g, sebId, value_multi10, x, oy, padding, 1, value_multi10 < 0);
        DrawNumFrame(g, sebId, x + width + 4, oy, NUMF_MONEY);
    }
}
