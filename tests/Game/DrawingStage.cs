using Larkmoor.Tests.Framework.Render;

namespace Larkmoor.Tests.Game;

/// <summary>The hub with the real pictures, and a screen that nobody sees to draw them on.</summary>
sealed class DrawingStage : IDisposable
{
    readonly HubStage stage = new();
    readonly Drawing drawing = new();

    public AppData Hub => stage.Hub;
    public Graphics G => drawing.G;
    public Drawing Drawing => drawing;

    public DrawingStage()
    {
        Hub.resGolfCom_ ??= Load(AppData.RSRES_GOLFCOM);
        Hub.resCom_ ??= Load(AppData.RSRES_COM);
        Hub.resComNumber_ ??= Load(AppData.RSRES_COMNUMBER);
        Hub.resQuillonCom_ ??= Load(AppData.RSRES_QUILLON_COM);
        Hub.resEffect_ ??= Load(AppData.RSRES_EFFECT);
    }

    static ResourceManager Load(int record)
    {
        var pack = new ResourceManager();
        pack.Load(AppData.RS_RESOURCE, record, 3);
        return pack;
    }

    /// <summary>Left, top, right and bottom of each picture and rectangle since the last time, y down.</summary>
    public List<(int Left, int Top, int Right, int Bottom)> TakeBoxes()
    {
        var boxes = new List<(int, int, int, int)>();
        foreach (var call in drawing.Take())
        {
            foreach (var corners in call.Positions.Chunk(4))
                boxes.Add((Round(corners.Min(c => c.X)), 280 - Round(corners.Max(c => c.Y)), Round(corners.Max(c => c.X)), 280 - Round(corners.Min(c => c.Y))));
        }
        return boxes;

        static int Round(float value) => (int)MathF.Round(value);
    }

    public void Dispose()
    {
        drawing.Dispose();
        stage.Dispose();
    }
}
