namespace form;

// The player's hand on the map: one finger pans, two zoom, a tap selects. While building, a touch that begins at the build
// cursor drags it.
partial class GameForm
{
    /// <summary>How fast the view still glides after a flick, in map pixels: x, and z down.</summary>
    public readonly Vector3D touchCameraSpeed_ = new();

    /// <summary>What the glide has not moved yet, because it was less than a pixel.</summary>
    public readonly Vector3D touchCameraDecimal_ = new();

    /// <summary>The touch drags the build cursor.</summary>
    public bool touchBuildDrag_;
    public bool isBuildTrack_;
}
