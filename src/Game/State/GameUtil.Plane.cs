namespace game;

// Geometry of the ground: x and z of a place; y is its height. Angles are whole degrees. A returned vector is shared and
// lasts until the next call that fills the same one.
partial class GameUtil
{
    public static int MAX_ANGLE = 23, MAX_ANGLE2 = 28, MAX_ANGLE3 = 70;
    public static float MAX_ANGLEDATA_SIN, MAX_ANGLEDATA_SIN2, MAX_ANGLEDATA_SIN3;
    public static float MAX_ANGLEDATA_COS, MAX_ANGLEDATA_COS2, MAX_ANGLEDATA_COS3;

    /// <summary>Of 0 to 90 degrees.</summary>
    static float[] SIN;

    static readonly Vector3D rotateVec = new(), temp3 = new(), temp_pos1 = new(), chPos = new();

    /// <summary>Builds the tables. <see cref="Sin"/> and <see cref="Cos"/> need them.</summary>
    public static void Setting()
    {
        SIN = new float[91];
        for (var i = 0; i < SIN.Length; i++)
            SIN[i] = (float)Math.Sin(i * Math.PI / 180);
        (MAX_ANGLEDATA_SIN, MAX_ANGLEDATA_COS) = (Sin(MAX_ANGLE), Cos(MAX_ANGLE));
        (MAX_ANGLEDATA_SIN2, MAX_ANGLEDATA_COS2) = (Sin(MAX_ANGLE2), Cos(MAX_ANGLE2));
        (MAX_ANGLEDATA_SIN3, MAX_ANGLEDATA_COS3) = (Sin(MAX_ANGLE3), Cos(MAX_ANGLE3));
    }

    public static float Sin(int angle) => Turn(angle) switch
    {
        <= 90 and var a => SIN[a],
        <= 180 and var a => SIN[180 - a],
        <= 270 and var a => -SIN[a - 180],
        var a => -SIN[360 - a],
    };

    public static float Cos(int angle) => Turn(angle) switch
    {
        <= 90 and var a => SIN[90 - a],
        <= 180 and var a => -SIN[a - 90],
        <= 270 and var a => -SIN[270 - a],
        var a => SIN[a - 270],
    };

    /// <summary>The same direction within one turn.</summary>
    static int Turn(int angle) => (angle %= 360) < 0 ? angle + 360 : angle;

    /// <summary>Exact for the quarter turns, so that what aims along an axis stays on it.</summary>
    static (double Cos, double Sin) GetTurn(int degree) => degree % 90 != 0
        ? (Math.Cos(degree * Math.PI / 180), Math.Sin(degree * Math.PI / 180))
        : Turn(degree) switch { 0 => (1, 0), 90 => (0, 1), 180 => (-1, 0), _ => (0, -1) };

    /// <summary>Where a vector points: 90 is +z, and +x is 360. 0 without a length.</summary>
    public static int Get_degreeFromV(Vector3D v)
    {
        var length = MathF.Sqrt(v.x_ * v.x_ + v.z_ * v.z_);
        if (length == 0)
            return 0;
        var e = (int)(Math.Acos(Math.Min(Math.Abs(v.x_) / length, 1)) * 180 / Math.PI);
        return v.x_ > 0 ? v.z_ > 0 ? e : 360 - e : v.z_ > 0 ? 180 - e : 180 + e;
    }

    public static Vector3D GetRotateVec(float vx, float vy, int rotateDegree)
    {
        var (c, s) = GetTurn(rotateDegree);
        rotateVec.Set((float)(c * vx - s * vy), 0, (float)(s * vx + c * vy));
        return rotateVec;
    }

    public static Vector3D Rotate_vec_xz(Vector3D vec, int angle)
    {
        var (s, c) = Math.SinCos(angle * Math.PI / 180);
        rotateVec.Set((float)(c * vec.x_ - s * vec.z_), rotateVec.y_, (float)(c * vec.z_ + s * vec.x_));
        return rotateVec;
    }

    /// <summary>A value that swings between two others.</summary>
    /// <param name="oneLoopTime">Counts for there and back.</param>
    public static float Get_sinRateValue(float minValue, float maxValue, int oneLoopTime, int cnt) =>
        Get_sinRateValue(minValue, maxValue, oneLoopTime, cnt, false);

    public static float Get_sinRateValue(float minValue, float maxValue, int oneLoopTime, int cnt, bool proc_cos)
    {
        var degree = oneLoopTime == 0 ? 0 : Math.Max(cnt % oneLoopTime * 360 / oneLoopTime, 0);
        var (c, s) = GetTurn(degree);
        return minValue + (maxValue - minValue) * ((float)(proc_cos ? c : s) + 1) * 0.5f;
    }

    public static void Sub(Vector3D a, Vector3D b, Vector3D var_out) => var_out.Set(a.x_ - b.x_, a.y_ - b.y_, a.z_ - b.z_);

    public static float Dot(Vector3D a, Vector3D b) => a.x_ * b.x_ + a.z_ * b.z_;
    public static float Dot_xz(Vector3D a, Vector3D b) => Dot(a, b);
    public static float Cross(Vector3D a, Vector3D b) => a.x_ * b.z_ - a.z_ * b.x_;
    public static float Cross_xz(Vector3D a, Vector3D b) => Cross(a, b);

    // The same from one place to two others.
    static float Dot(Vector3D from, Vector3D a, Vector3D b) => (a.x_ - from.x_) * (b.x_ - from.x_) + (a.z_ - from.z_) * (b.z_ - from.z_);
    static float Cross(Vector3D from, Vector3D a, Vector3D b) => (a.x_ - from.x_) * (b.z_ - from.z_) - (a.z_ - from.z_) * (b.x_ - from.x_);

    public static float Get_posDis_xz(Vector3D p1, Vector3D p2)
    {
        var (x, z) = (p1.x_ - p2.x_, p1.z_ - p2.z_);
        return MathF.Sqrt(x * x + z * z);
    }

    public static float Abs(Vector3D a, Vector3D b) => Get_posDis_xz(a, b);

    /// <summary>Cosine of the corner at A; 0 when it meets another one.</summary>
    public static float Get_triangleCos(Vector3D posA, Vector3D posB, Vector3D posC)
    {
        var (a, b, c) = (Get_posDis_xz(posB, posC), Get_posDis_xz(posA, posC), Get_posDis_xz(posA, posB));
        return b == 0 || c == 0 ? 0 : (b * b + c * c - a * a) / (2 * b * c);
    }

    /// <summary>From c to the line from a to b, its ends included.</summary>
    public static float GetDistanceFromPos(Vector3D a, Vector3D b, Vector3D c)
    {
        if (Dot(a, b, c) < 0)
            return Get_posDis_xz(c, a);
        if (Dot(b, a, c) < 0)
            return Get_posDis_xz(c, b);
        return Get_posDis_xz(a, b) is var length and not 0 ? Math.Abs(Cross(a, b, c)) / length : Get_posDis_xz(c, a);
    }

    public static float GetDistanceFromPos_xz(Vector3D a, Vector3D b, Vector3D c) => GetDistanceFromPos(a, b, c);

    /// <summary>Two lines cross; to touch is not enough.</summary>
    public static bool ChCrossLine(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2) =>
        Cross(a1, a2, b1) * Cross(a1, a2, b2) < 0 && Cross(b1, b2, a1) * Cross(b1, b2, a2) < 0;

    public static bool ChCrossLine_xz(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2) => ChCrossLine(a1, a2, b1, b2);

    public static Vector3D GetCrossPoint(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2)
    {
        var (d1, d2) = (Math.Abs(Cross(b1, b2, a1)), Math.Abs(Cross(b1, b2, a2)));
        var t = d1 / (d1 + d2);
        temp3.Set(a1.x_ + t * (a2.x_ - a1.x_), 0, a1.z_ + t * (a2.z_ - a1.z_));
        return temp3;
    }

    /// <summary>The point of the line from a to b that is nearest to c.</summary>
    /// <param name="limit">Not beyond its ends.</param>
    public static Vector3D GetCrossPoint(Vector3D a, Vector3D b, Vector3D c, bool limit)
    {
        var t = Dot(a, b, c) / Dot(a, b, b);
        if (limit)
            t = AppData.Clamp(t, 0, 1);
        temp3.Set(a.x_ + t * (b.x_ - a.x_), temp3.y_, a.z_ + t * (b.z_ - a.z_));
        return temp3;
    }

    /// <param name="h">How broad the line is, along z.</param>
    public static bool ChOnLine(Vector3D p1, Vector3D p2, float h, Vector3D target_pos)
    {
        if (p1.x_ == p2.x_)
            return false;
        var z = p1.z_ + (target_pos.x_ - p1.x_) * ((p2.z_ - p1.z_) / (p2.x_ - p1.x_));
        return z - h / 2 <= target_pos.z_ && target_pos.z_ <= z + h / 2;
    }

    /// <param name="h">How broad the line is.</param>
    public static bool ChOnLine(int[] p1, int[] p2, int h, int[] target_pos)
    {
        var half = h / 2;
        var (x, y) = (target_pos[0], target_pos[1]);
        if (x < Math.Min(p1[0], p2[0]) - half || x > Math.Max(p1[0], p2[0]) + half
            || y < Math.Min(p1[1], p2[1]) - half || y > Math.Max(p1[1], p2[1]) + half)
            return false;
        var (w, d) = (p2[0] - p1[0], p2[1] - p1[1]);
        return w == 0 || (float)(Math.Abs((x - p1[0]) * d - (y - p1[1]) * w) / Math.Sqrt(w * w + d * d)) < half;
    }

    /// <summary>The two places lie on different sides of a wall through the centre.</summary>
    public static bool Is_plane_cross(Vector3D p0, Vector3D p1, Vector3D centerPos, Vector3D normalVec) =>
        p0 != null && p1 != null && centerPos != null
        && GetPlaneSide(p0, centerPos, normalVec) * GetPlaneSide(p1, centerPos, normalVec) < 0;

    public static float Get_plane_dis(Vector3D p0, Vector3D p1, Vector3D p0_normal) => Math.Abs(GetPlaneSide(p1, p0, p0_normal));

    static float GetPlaneSide(Vector3D pos, Vector3D centerPos, Vector3D normal) =>
        (pos.x_ - centerPos.x_) * normal.x_ + (pos.z_ - centerPos.z_) * normal.z_;

    /// <summary>Where the way from one place to the other meets the wall.</summary>
    public static Vector3D Get_plane_cross_pos(Vector3D p0, Vector3D p1, Vector3D centerPos, Vector3D normalVec)
    {
        var (d0, d1) = (Get_plane_dis(centerPos, p0, normalVec), Get_plane_dis(centerPos, p1, normalVec));
        var t = d0 / (d0 + d1);
        temp_pos1.Set(p0.x_ * (1 - t) + p1.x_ * t, p0.y_ * (1 - t) + p1.y_ * t, p0.z_ * (1 - t) + p1.z_ * t);
        return temp_pos1;
    }

    /// <summary>The next step reaches or passes the place, along one of the axes.</summary>
    public static bool Ch_movePointOver(Vector3D pos, Vector3D v, Vector3D chOverPos)
    {
        chPos.Set(pos.x_ + v.x_, 0, pos.z_ + v.z_);
        return IsBetween(chOverPos.x_, pos.x_, chPos.x_) || IsBetween(chOverPos.z_, pos.z_, chPos.z_);
    }

    static bool IsBetween(float value, float a, float b) => Math.Min(a, b) <= value && value <= Math.Max(a, b);

    /// <summary>Two rectangles overlap or touch.</summary>
    /// <param name="directUp">They stand on their y: heights go up.</param>
    public static bool ChRectHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2, bool directUp) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && (directUp ? y2 >= y1 - h1 && y1 >= y2 - h2 : y1 + h1 >= y2 && y2 + h2 >= y1);

    /// <inheritdoc cref="ChRectHitRect(int, int, int, int, int, int, int, int, bool)"/>
    public static bool ChRectHitRect(float x1, float y1, float w1, float h1, float x2, float y2, float w2, float h2, bool directUp) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && (directUp ? y2 >= y1 - h1 && y1 >= y2 - h2 : y1 + h1 >= y2 && y2 + h2 >= y1);

    public static bool ChRectHitParallel(int leftTopX, int leftTopY, int w, int h, int p1X, int p1Y, int p2X, int p2Y) =>
        p1X >= leftTopX && leftTopX + w >= p2X && p2Y <= leftTopY && leftTopY - h <= p1Y;
}
