using form;
using game;
using Larkmoor.ArtKit;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using Larkmoor.PackBuilder;
using main;
using vanto.nexa.graphics;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>The whole map as a new game shows it, drawn by the game itself into one picture.</summary>
sealed class MapPicture(string file) : Main
{
    /// <summary>Above the far corner for trees, below the near one for the cliff.</summary>
    const int Margin = 60;

    int width, height;

    public static void Make(string file) => GameWindow.LeaveNothing(() =>
    {
        using var window = SdlWindow.Open("Larkmoor Links: map", 640, 480);
        MainLoop.Run(new MapPicture(file));
    });

    public override void OnUpdate()
    {
        base.OnUpdate();
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        if (forms.GetTopForm() != hub.frmTitle_ || !hub.frmTitle_.IsAlive())
            return;
        hub.NewGame(0, "Larkmoor", true, 0);
        width = (Map.MAPCHIP_WNUM + Map.MAPCHIP_HNUM) * Map.STEP_W / 2 + 2 * Margin;
        height = (Map.MAPCHIP_WNUM + Map.MAPCHIP_HNUM) * Map.STEP_H / 2 + 2 * Margin;
        Save();
        MainLoop.Quit();
    }

    void Save()
    {
        var offscreen = Offscreen.CreateOffscreen(DrawAll, null, GetSize, 0, 1);
        offscreen.Render();
        var pixels = new int[width * height];
        offscreen.Image.image_.Read(0, 0, width, height, pixels);
        var picture = new Pixmap(width, height);
        Buffer.BlockCopy(pixels, 0, picture.Pixels, 0, pixels.Length * sizeof(int));
        File.WriteAllBytes(file, PictureFile.Encode(picture));
        offscreen.Dispose();
    }

    void GetSize(ref int width, ref int height, ref Image.Format format, ref Image.Filter filter) =>
        (width, height, format) = (this.width, this.height, Image.Format.ARGB32);

    bool DrawAll(Graphics g, Offscreen offscreen)
    {
        var hub = AppData.GetInstance();
        (GameForm.GAME_VIEW_W, GameForm.GAME_VIEW_H) = (width, height);
        // The camera stands at the left corner of the map, which lies half-way down the picture.
        Camera.pos.Set(0, 0, 0);
        hub.camera.SetDrawCenter(0, 0, 2 * Margin, 2 * Margin + Map.MAPCHIP_HNUM * Map.STEP_H);
        hub.ClearZSortObjects();
        hub.map_.Draw_staticRender(g);
        hub.map_.Draw_dynamicRender(g);
        hub.zsort(AppData.ZLIST_TMP);
        hub.DrawZSortObjects(g, true);
        return true;
    }
}
