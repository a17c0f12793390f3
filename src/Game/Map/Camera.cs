namespace game;

/// <summary>
/// The view onto the map: where it looks, where the map's cursor is, and which guest or facility is selected. There is one.
/// Beside this file: .Convert (places in the world, on the map and in the view), .Move, .Limits, .Pick and .Draw.
/// </summary>
public partial class Camera
{
    public const int STATE_NORMAL = 0;

    /// <summary>Follows the selected guest or vehicle.</summary>
    public const int STATE_CHASE = 1;

    /// <summary>Glides to <see cref="camera_gopos"/>.</summary>
    public const int STATE_MOVE = 2;

    /// <summary>Frames after the last direction key until the map's cursor hides.</summary>
    public const int CURSOR_MAX = 80;

    /// <summary>Frames until a selected guest is dropped, where no mouse rests on it.</summary>
    public const int SUBCURSOR_MAX = 100;

    static Camera instance;

    /// <summary>The place in map pixels that the view shows in its middle, and where that was a frame ago.</summary>
    public static Vector3D pos = new(), old_pos = new();

    /// <summary>The map's cursor, in map pixels; the same without fractions; and on the ground of the world.</summary>
    public static Vector3D cursor_pos = new(), camera_gpos = new();
    public static int[] camera_spos = new int[2];

    /// <summary>Tile under the pointer.</summary>
    public static int[] camera_address = new int[2];

    /// <summary>Where <see cref="STATE_MOVE"/> leads, in map pixels.</summary>
    public static int[] camera_gopos = new int[2];

    /// <summary>A touch has placed the cursor away from the middle of the view. The next key brings it back there.</summary>
    public static bool touchCursorRevision;

    /// <summary>Where the camera was before the still layer was drawn.</summary>
    public readonly Vector3D staticRender_cameraPos = new();

    public int state_;

    /// <summary>What is selected; at most one of them.</summary>
    public Character2 cursorChara_, old_cursorPlayer_;
    public Tenant cursorTenant_, old_cursorTenant_;

    /// <summary>The player has tapped the selected facility once more.</summary>
    public bool subTenant_touchOk_;

    public int cursorCnt_ = CURSOR_MAX, subCursorCnt_;

    /// <summary>The cursor and the selection show.</summary>
    public bool flg_disp = true;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    public static Camera GetInstance() => instance ??= new Camera();

    public void Init()
    {
        (pos, old_pos, cursor_pos, camera_gpos, v) = (new(), new(), new(), new(), new());
        (camera_spos, camera_address, camera_gopos) = (new int[2], new int[2], new int[2]);
        Set_initPos();
        (cursorChara_, old_cursorPlayer_, cursorTenant_, old_cursorTenant_) = (null, null, null, null);
        cursorCnt_ = CURSOR_MAX;
    }

    /// <summary>Shows the facility that was built last; without any, the golf land.</summary>
    public void Set_initPos()
    {
        var address = new int[2];
        if (!udat_.tenantList_.IsEmpty())
            address = udat_.tenantList_.LastElement().baseAddress_;
        else if (Map.EXTENDSTART_ADDRESS.Length > 1)
        {
            var (first, last) = (Map.EXTENDSTART_ADDRESS[0][0], Map.EXTENDSTART_ADDRESS[0][1]);
            address = [(first[0] + last[0]) / 2, (first[1] + last[1]) / 2];
        }
        var spos = new int[2];
        ConvertAddressToScreen(address, spos);
        Set_initPos([spos[0] + 27, spos[1] - 69]);
    }

    public void Set_initPos(int[] spos)
    {
        cursor_pos.Set(spos[0], spos[1], cursor_pos.z_);
        pos.Set(cursor_pos);
    }

    public void SetDungeonPos(Tenant tenant)
    {
        ConvertAddressToGlobal(tenant.mapchips_[0].address_, work_pos1);
        ConvertGlobalToScreen(work_pos1, temp_s);
        Set_initPos(temp_s);
    }

    public void ChangeState(int state)
    {
        // The view moves on from where it is, not from the guest that it has followed.
        if (state_ == STATE_CHASE && state == STATE_NORMAL && !touchCursorRevision)
            cursor_pos.Set(pos);
        state_ = state;
    }

    public void Set_cursorChara(Character2 chara) => cursorChara_ = chara;
    public Character2 Get_cursorChara() => cursorChara_;
    public void Set_subTenant_(Tenant tenant) => cursorTenant_ = tenant;
    public Tenant Get_subTenant() => cursorTenant_;

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteVector3D(os, pos);
        StreamUtil.WriteVector3D(os, old_pos);
        StreamUtil.WriteVector3D(os, cursor_pos);
    }

    public void Deserialize(InputStream stream)
    {
        pos = StreamUtil.ReadVector3D(stream);
        old_pos = StreamUtil.ReadVector3D(stream);
        cursor_pos = StreamUtil.ReadVector3D(stream);
    }
}
