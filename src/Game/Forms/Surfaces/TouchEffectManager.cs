namespace surface;

/// <summary>The short pictures that a tap leaves behind. They lie over all surfaces.</summary>
public class TouchEffectManager
{
    static TouchEffectManager instance_;

    /// <summary>What shows now, in the order in which it began.</summary>
    readonly List<TouchEffect> effects = [];

    /// <summary>Every object there is. Those that don't show are used again.</summary>
    readonly List<TouchEffect> effectsBuffer_ = [];

    public static TouchEffectManager GetInstance() => instance_ ??= new TouchEffectManager();

    public TouchEffect AddEffect(SurfaceBase surface, int id, float x, float y, TouchComponent component) =>
        AddEffect(surface, id, x, y, component, null);

    /// <param name="component">The touch area that it belongs to, or null.</param>
    /// <param name="arg">What the kind needs; see <see cref="TouchEffect"/>.</param>
    public TouchEffect AddEffect(SurfaceBase surface, int id, float x, float y, TouchComponent component, object arg)
    {
        var effect = TakeFree();
        effect.Init(surface, id, x, y, component, arg);
        Add(effect);
        return effect;
    }

    TouchEffect TakeFree()
    {
        foreach (var effect in effectsBuffer_)
        {
            if (!effects.Contains(effect))
                return effect;
        }
        effectsBuffer_.Add(new TouchEffect());
        return effectsBuffer_[^1];
    }

    public void Add(TouchEffect effect) => effects.Add(effect);
    public void RemoveEffect(int index) => effects.RemoveAt(index);
    public void RemoveEffect(TouchEffect effect) => effects.Remove(effect);
    public void RemoveId(int id) => effects.RemoveAll(e => e.id_ == id);
    public void RemoveSurface(SurfaceBase surface) => effects.RemoveAll(e => e.surface_ == surface);
    public void RemoveComponentId(SurfaceBase surface, int componentId) =>
        effects.RemoveAll(e => e.surface_ == surface && TouchComponent.GetId(e.key_) == componentId);
    public void RemoveComponentKey(SurfaceBase surface, long key) => effects.RemoveAll(e => e.surface_ == surface && e.key_ == key);
    public void Clear() => effects.Clear();

    /// <summary>Moves the effects on and drops those that are over. Once for each picture.</summary>
    public void Frame()
    {
        for (var i = effects.Count - 1; i >= 0; i--)
        {
            if (effects[i].Frame())
                effects.RemoveAt(i);
        }
    }

    public void Draw(Graphics g)
    {
        foreach (var effect in effects)
        {
            g.PushRenderMode();
            try
            {
                effect.Draw(g);
            }
            catch (Exception e)
            {
                Log.Info("A touch effect could not be drawn", e);
            }
            g.PopRenderMode();
            g.Scale(100);
            g.SetOrigin(0, 0);
        }
    }
}
