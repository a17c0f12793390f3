/*
 * Checks a map that sorts objects into square cells and finds them by area. Thing supplies its
 * rectangle and keeps the key that the map hands it. The map does not notice a changed rectangle
 * by itself, so Update must follow each move.
 */
using vanto.nexa.bsp;

namespace Larkmoor.Tests.Framework.Base;

public class BspMapTest
{
    class Thing(float x, float y, float width, float height) : IBspObject
    {
        public RectF Rect = new(x, y, width, height);
        BspKey key;

        /// <summary>
        /// False means that the object has no place; Add then leaves it out, and it is not counted.
        /// </summary>
        public bool GetBspRect(out RectF rect)
        {
            rect = Rect;
            return !rect.IsEmpty;
        }

        public BspKey GetBspKey() => key;
        public void SetBspKey(BspKey key) => this.key = key;
    }

    [Fact]
    public void Objects_are_found_by_the_cells_they_touch()
    {
        var map = new BspMap<Thing>(16, 16);
        Thing near = new(0, 0, 17, 16), far = new(-40, -30, 5, 5), nowhere = new(0, 0, 0, 0) { Rect = RectF.Null };
        map.Add(near);
        map.Add(far);
        map.Add(nowhere);
        Assert.Equal(2, map.Count);
        Assert.Equal([near], map.GetRange(0, 0, 40, 40));
        // Cells decide, not rectangles: near ends at x 17 but reaches into the cell from 16 to 32,
        // so a search at 20 finds it. An object in two cells is still listed once.
        Assert.Equal([near], map.GetRange(20, 1, 1, 1));
        Assert.Equal([far], map.GetRange(-35, -20, 1, 1));
        Assert.Equal([far, near], map.GetRange(-100, -100, 200, 200));
        Assert.Empty(map.GetRange(500, 500, 9, 9));
    }

    [Fact]
    public void A_moved_object_leaves_its_old_cells()
    {
        var map = new BspMap<Thing>(16, 16);
        var thing = new Thing(0, 0, 16, 16);
        map.Update(thing);
        thing.Rect.X = 160;
        map.Update(thing);
        Assert.Empty(map.GetRange(0, 0, 16, 16));
        Assert.Equal([thing], map.GetRange(170, 0, 1, 1));
    }

    [Fact]
    public void A_removed_object_comes_back_whole()
    {
        var map = new BspMap<Thing>(16, 16);
        var thing = new Thing(0, 0, 32, 16);
        map.Add(thing);
        map.Remove(thing);
        // A second removal does nothing, and Update later takes the object in again as Add would.
        map.Remove(thing);
        Assert.Empty(map.GetRange(0, 0, 32, 16));
        thing.Rect.X = 16;
        map.Update(thing);
        Assert.Equal(1, map.Count);
        Assert.Equal([thing], map.GetRange(16, 0, 1, 1));
    }
}
