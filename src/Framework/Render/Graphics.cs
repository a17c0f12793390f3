namespace vanto.nexa.ui;

/// <summary>The drawing context through which forms and surfaces draw.</summary>
public partial class Graphics
{
    public const int BLACK = unchecked((int)0xFF000000);
    public const int WHITE = -1;
    public const int ANCHOR_LEFT = 1;
    public const int ANCHOR_RIGHT = 4;
    public const int ANCHOR_BOTTOM = 64;
    public const int OP_ADD = 1;

    public class StretchArea
    {
        public int x, width, widthMax;
        public float scale;
    }

    public static Graphics current_;

    /// <summary>The context draws into the window, not into a picture.</summary>
    public bool isGUI_ = true;
    float scale_ = 100;
    readonly Font font_ = new();

    public static Graphics GetCurrent() => current_;
    public static StretchArea GetStretchArea() => null;

    public void Init(object g, Image img, object camera) { }
    public void ResetRender() => scale_ = 100;
    public void Dispose(bool keep) { }
    public bool IsRenderGUIMode() => true;
    public void SetCurrentMeshManager(int id) { }
    public void BeginGLRender(bool clipEnable) { }
    public void EndGLRender(bool force) { }

    public void Scale(float scaleRatio) => scale_ = scaleRatio;
    public float GetScale() => scale_;
    public void SetRenderRect(int x, int y, int w, int h) { }
    public void ClearRenderRect() { }
    public void SetOrigin(float x, float y) { }
    public void PushOrigin(float x, float y, bool concat) { }
    public void PopOrigin() { }
    public float GetOriginFX() => 0;
    public float GetOriginFY() => 0;
    public void PushMatrix(Matrix matrix) { }
    public void PopMatrix() { }
    public void ClearClip() { }
    public void PushRenderMode(int op, int srcRatio, int dstRatio) { }
    public void PopRenderMode() { }

    public Font GetFont(Font copy) => copy;
    public void SetFont(Font f) { }
    public void PushFont(int fontSize) { }
    public void PopFont() { }

    public void SetColor(int c) { }
    public void SetColor(int r, int g, int b) { }
    public void FillRect(float x, float y, float width, float height) { }
    public void DrawRect(float x, float y, float width, float height) { }
    public void DrawString(string str, float x, float y, int anchor) { }
    public void DrawScaledImage(Image image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight) { }
}
