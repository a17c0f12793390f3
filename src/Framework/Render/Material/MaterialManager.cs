namespace vanto.nexa.graphics;

/// <summary>All materials, by picture and drawing state.</summary>
public sealed class MaterialManager
{
    static MaterialManager instance_;

    /// <summary>Stands for the picture of shapes that have none.</summary>
    static readonly Image empty_ = new();
    static readonly ShaderBuilder builder = new();

    readonly Dictionary<Image, Dictionary<MaterialKey, Material>> materlas_ = [];

    public static MaterialManager GetInstance() => instance_ ??= new MaterialManager();

    /// <summary>The material for what the context draws next.</summary>
    /// <param name="image">Null: a plain shape.</param>
    /// <param name="clipRegion">The shape is a clip.</param>
    /// <param name="opaTransOrder">1: the solid pixels of a picture with soft edges, 2: its others, -1: all.</param>
    public Material GetMaterial(Graphics g, Image image, Rgba[] colors, float alpha, bool clipRegion, int opaTransOrder)
    {
        builder.Init(g, image, colors, alpha, clipRegion, opaTransOrder, false, false, false);
        var isTinted = !clipRegion && !g.setFigureClip_ && g.blendMode_ == Graphics.BLEND_COLOR;
        var key = new MaterialKey(builder.GetNameId(), isTinted ? g.blendColor_ : default, g.renderQueue_, null);
        var materials = GetMaterials(image);
        if (!materials.TryGetValue(key, out var material))
        {
            materials[key] = material = new Material(GetShader(), image, key.Mix)
            {
                key_ = key,
                UntiColor = builder.untiColor,
                RenderQueueOffset = g.renderQueue_,
            };
        }
        material.NotAccessFrame = 0;
        return material;
    }

    public Material GetMaterial(Graphics g, Image image, float alpha, bool clipRegion, int opaTransOrder) =>
        GetMaterial(g, image, null, alpha, clipRegion, opaTransOrder);

    public Material GetMaterial(Graphics g, Image image, Rgba[] colors, bool clipRegion) =>
        GetMaterial(g, image, colors, GetAlpha(colors), clipRegion, -1);

    /// <summary>The opacity that decides how a shape is drawn: that of its first translucent corner.</summary>
    internal static float GetAlpha(ReadOnlySpan<Rgba> colors)
    {
        var alpha = 1f;
        foreach (var c in colors)
        {
            if (c.A is >= 0.01f and < 0.99f)
                return c.A;
            if (c.A < 0.01f)
                alpha = c.A;
        }
        return alpha;
    }

    /// <summary>A forced material for this picture.</summary>
    public Material GetMaterial(Material material, Image image)
    {
        var key = new MaterialKey(0, default, 0, material);
        var materials = GetMaterials(image);
        if (!materials.TryGetValue(key, out var own))
            materials[key] = own = new Material(material, image) { key_ = key };
        own.NotAccessFrame = 0;
        return own;
    }

    /// <summary>A ready-made shader for this picture.</summary>
    /// <param name="args">Names of properties, each followed by its value. A shader here has those of its tint.</param>
    public Material GetMaterial(Shader shader, Image image, params object[] args)
    {
        var (mix, strength) = (default(Rgba), 0f);
        foreach (var property in args.Chunk(2))
        {
            if (property is ["_BlendColor", Rgba color])
                mix = color;
            else if (property is ["_BlendAlpha", float alpha])
                strength = alpha;
        }
        var key = new MaterialKey(0, mix with { A = strength }, 0, shader);
        var materials = GetMaterials(image);
        if (!materials.TryGetValue(key, out var material))
        {
            var shaders = ShaderManager.GetInstance();
            if (shaders.Find(shader.name) == null)
                shaders.Regist(shader);
            materials[key] = material = new Material(shader, image, key.Mix) { key_ = key };
        }
        material.NotAccessFrame = 0;
        return material;
    }

    Dictionary<MaterialKey, Material> GetMaterials(Image image)
    {
        image ??= empty_;
        if (!materlas_.TryGetValue(image, out var materials))
            materlas_[image] = materials = [];
        return materials;
    }

    static Shader GetShader()
    {
        var shaders = ShaderManager.GetInstance();
        if (shaders.Find(builder.GetName()) is { } known)
            return known;
        var shader = builder.ToShader();
        shaders.Regist(shader);
        return shader;
    }

    /// <summary>Whoever disposes a picture calls this: its materials would hold it for ever.</summary>
    public void Remove(Image image)
    {
        if (!materlas_.Remove(image, out var materials))
            return;
        foreach (var material in materials.Values)
            material.Dispose();
    }

    /// <summary>Drops what was not used for long: one material of each picture, and all of pictures that are gone.</summary>
    public void RemoveInvalidMaterials()
    {
        foreach (var (image, materials) in materlas_)
        {
            if (image.IsDisposed)
            {
                Remove(image);
                continue;
            }
            foreach (var (key, material) in materials)
            {
                if (++material.NotAccessFrame <= (material.UntiColor ? 499 : 50))
                    continue;
                material.Dispose();
                materials.Remove(key);
                break;
            }
        }
    }

    public void Clear()
    {
        foreach (var image in materlas_.Keys)
            Remove(image);
    }
}
