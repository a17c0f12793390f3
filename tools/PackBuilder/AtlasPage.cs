using System.Text;
using Larkmoor.ArtKit;
using vanto.nexa.ui;

namespace Larkmoor.PackBuilder;

/// <summary>
/// The shared page with what the map shows: with one texture for ground, buildings and guests the graphics card draws
/// them in a few runs. Its text says where each picture lies.
/// </summary>
static class AtlasPage
{
    const int Width = 4096, Height = 2048;

    static readonly string[] wholePacks = ["image", "imageElse", "chara_body", "chara_hand", "chara_head", "weapon"];

    /// <summary>From packs that mostly belong to the screens over the map.</summary>
    static readonly string[] others =
    [
        "RESGOLFCOM_IMG_TOPBAR_LEFT", "RESGOLFCOM_IMG_ICON_WEATHER01", "RESGOLFCOM_IMG_TOPBAR_MONEY", "RESGOLFCOM_IMG_TOPBAR_RP_HEART",
        "RESGOLFCOM_IMG_TOPBAR_RP_NATURE", "RESGOLFCOM_IMG_HOLL", "RESGOLFCOM_IMG_FLAG", "RESGOLFCOM_IMG_GOLF_BALL01",
        "RESQUILLONCOM_IMG_FUKIDASHI", "RESQUILLONCOM_IMG_FUKIDASHI_TAIL", "RESCOM_IMG_ICON_SEASON",
        "RESCOMNUMBER_IMG_NUMBER02", "RESCOMNUMBER_IMG_NUMBER03", "RESCOMNUMBER_IMG_NUMBER06", "RESCOMNUMBER_IMG_QUILLON1_NUMBER03", "RESCOMNUMBER_IMG_QUILLON1_NUMBER03_2",
    ];

    public static bool Holds(RegistryRow picture) =>
        wholePacks.Contains(picture.Pack) && !IsForWindows(picture) || others.Contains(picture.Constant) || picture.Constant.StartsWith("RESCOM_IMG_ROADBLOCK_", StringComparison.Ordinal);

    /// <summary>Small pictures of facilities. The map never shows them.</summary>
    static bool IsForWindows(RegistryRow picture) => picture.Pack == "image" && picture.Constant.EndsWith("_SMALL", StringComparison.Ordinal);

    public static (byte[] Picture, byte[] Places) Make(IEnumerable<(string Name, byte[] File)> pictures)
    {
        var page = ImageAtlas.CreateImageAtlas(0, Width, Height, Image.Format.ARGB32, Image.Filter.Point);
        var images = pictures.Select(picture =>
        {
            var image = Image.Load(picture.File, Image.Format.ARGB32, Image.Filter.Point);
            image.SetName(picture.Name);
            image.imageAtlasId_ = 0;
            return image;
        }).ToArray();
        foreach (var image in ImageAtlas.SortForAtlas(images))
            if (!page.ImageToAtlas(image).Valid)
                throw new InvalidDataException($"The shared page of the map is full: {image.GetName()} finds no place.");
        return (page.GetPng(), Encoding.UTF8.GetBytes(page.GetHint()));
    }
}
