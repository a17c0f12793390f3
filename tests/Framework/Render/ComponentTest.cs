/*
 * Follows UI components from being added to an owner until they end, by way of elements that write
 * each callback into a shared log. Take returns the log and empties it, so each check covers only
 * what happened since the one before. The tests cover the order of updating and drawing, the
 * ending of shared and kept elements, and elements that render into a picture of their own.
 */
using Larkmoor.Tests.Framework.App;
using vanto.nexa.component;
using vanto.nexa.graphics;

namespace Larkmoor.Tests.Framework.Render;

public class ComponentTest
{
    sealed class Element(string name, List<string> log) : UIComponent(name)
    {
        public override void OnUpdate() => log.Add(Name + " updates");
        public override void OnDraw(Graphics g, float x, float y, float width, float height) => log.Add(Name + " draws");
        public override void OnStaticRender(Graphics g, Offscreen offscreen) => log.Add(Name + " background");
        public override void OnDynamicRender(Graphics g, Offscreen offscreen) => log.Add(Name + " picture");
        public override void OnDispose() => log.Add(Name + " ends");
    }

    readonly List<string> log = [];

    Element Make(string name) => new(name, log) { Enable = true };

    string[] Take()
    {
        string[] taken = [.. log];
        log.Clear();
        return taken;
    }

    [Fact]
    public void Owners_draw_and_update_what_they_hold()
    {
        var form = new Probe();
        using var stage = new Stage(form);
        using var drawing = new Drawing();
        var (panel, button, own, hint) = (Make("panel"), Make("button"), Make("own"), Make("hint"));
        form.AddComponent(panel, UIComponent.DisplayModes.Form, 0);
        panel.AddComponent(button, UIComponent.DisplayModes.Form, 0);
        panel.AddComponent(own, UIComponent.DisplayModes.Manual, 0);
        panel.AddComponent(hint, UIComponent.DisplayModes.Float, 0);
        // A floating element added to the panel is listed by the form, which is why it outlives
        // the panel below.
        Assert.Equal([panel, hint], form.Components);

        // Nothing updates before it has been drawn once; the first drawing does the missing update
        // itself, just before it draws. The manual and the floating element take no part in either
        // pass.
        form.UpdateComponents();
        Assert.Empty(Take());
        form.DrawComponents(drawing.G);
        Assert.Equal(["panel updates", "panel draws", "button updates", "button draws"], Take());
        form.UpdateComponents();
        Assert.Equal(["panel updates", "button updates"], Take());

        // At an alpha of 0 the panel is skipped along with its button, updates included.
        panel.Alpha = 0;
        form.DrawComponents(drawing.G);
        Assert.Empty(Take());
        form.RemoveComponent(panel);
        // What the panel holds ends before it, the last added first.
        Assert.Equal(["own ends", "button ends", "panel ends"], Take());
        Assert.Equal([hint], form.Components);
    }

    [Fact]
    public void The_last_owner_ends_an_element_unless_it_is_kept()
    {
        var (first, second, shared, kept) = (Make("first"), Make("second"), Make("shared"), Make("kept"));
        first.AddComponent(shared);
        second.AddComponent(shared);
        // The second owner still holds the element, so it must not end yet.
        first.RemoveComponent(shared);
        Assert.Empty(Take());
        second.RemoveComponent(shared);
        Assert.Equal(["shared ends"], Take());

        // Keep lets an element survive its last owner until RemoveKeepComponents ends it.
        kept.Keep = true;
        first.AddComponent(kept);
        first.Dispose();
        Assert.Equal(["first ends"], Take());
        UIComponent.RemoveKeepComponents();
        Assert.Equal(["kept ends"], Take());
    }

    [Fact]
    public void A_picture_of_its_own_changes_when_it_is_asked_for()
    {
        var form = new Probe();
        using var stage = new Stage(form);
        using var drawing = new Drawing();
        var map = Make("map");
        map.SetPosition(0, 0, 60, 40);
        map.Offscreen.Enable = true;
        Assert.Null(map.Offscreen.Object);
        form.AddComponent(map);
        // The picture comes into being when the element gets an owner, with each side raised to a
        // power of two: 60 and 40 both become 64.
        Assert.Equal((64, 64), (map.Offscreen.Image.GetWidth(), map.Offscreen.Image.GetHeight()));
        map.Draw(drawing.G);
        Take();

        map.Refresh();
        // A refresh of the dynamic part alone must not cancel the full one still pending, so the
        // background is rendered as well.
        map.Refresh(dynamicOnly: true);
        map.Offscreen.Object.Render();
        Assert.Equal(["map background", "map picture"], Take());
        map.Refresh(dynamicOnly: true);
        map.Offscreen.Object.Render();
        Assert.Equal(["map picture"], Take());

        form.RemoveComponent(map);
        // Removal has to free the picture and take it off the static list too.
        Assert.Null(map.Offscreen.Object);
        Assert.Empty(Offscreen.offscreenList_);
    }
}
