namespace game;

/// <summary>The view onto the map, and what is selected there.</summary>
public partial class Camera
{
    /// <summary>Follows the selected guest.</summary>
    public const int STATE_CHASE = 1;

    static Camera instance;

    public int state_;

    public Character2 cursorChara_;
    public Tenant cursorTenant_;

    public static Camera GetInstance() => instance ??= new Camera();

    public void Init() { }
    public void ChangeState(int state) => state_ = state;
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    /// <summary>Selects the guest or the facility at a place in map pixels.</summary>
    public void Collision(int sx, int sy) { }
    public void Set_cursorChara(Character2 chara) => cursorChara_ = chara;
    public void Set_subTenant_(Tenant tenant) => cursorTenant_ = tenant;

    /// <summary>Map pixels, y up, to pixels of the view, y down.</summary>
    public static void ConvertScreenToCamera(int sx, int sy, int[] c) => (c[0], c[1]) = (sx, -sy);
}
