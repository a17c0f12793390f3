namespace Larkmoor.Tables;

/// <summary>
/// Every picture that can lie on a map tile: first the ground and what the map is made of, then the tiles of each
/// facility in the order of its footprint. A facility that is added at the end therefore adds its tiles at the end.
/// </summary>
static class Tiles
{
    // What code looks rows up by.
    const int Crossing = 2, Sea = 8, Pier = 16, BasePlain = 32, StandPlain = 64, WildTree = 256, Road = 512, IsFairway = 1024, IsGreen = 2048,
        PublicRoad = 4096, Tee = 8192, IsBunker = 16384, Water = 32768, IsRough = 65536, SignBoard = 131072, Entrance = 262144, Floor = 524288,
        Door = 1048576, WildGround = 2097152, Fence = 4194304, FirstGuest = 8388608, Waves = 16777216;

    const int PlainState = 4;
    const int DrawnAsGround = 1;
    const int BridgeRamp = 100;

    /// <summary>A tile holds one row on each layer, things on top and grass at the bottom.</summary>
    enum Layer { Things, Paths, Play, Water, Soil }

    /// <summary>How a ball takes the ground.</summary>
    enum Bound { Fairway, Open, Green, Bunker, Rough, Water }

    enum Dot { None = -1, Plain, Fairway, Green, Bunker, Rough, Water, Road, Thing }

    /// <param name="Picture">Number of picture and sprite set in the pack of map tiles.</param>
    sealed record Row(string Name, int Bits, int Picture, Layer Layer)
    {
        public Place? Owner;
        public int Depth, State, Joint = -1, Ramp = -1, SecondPhase;
        public Bound Bound = Bound.Open;
        public int StepCost = 3, BallPlace = 400, Control = 90;
        public Dot Dot = Dot.None;
        public bool Ground = true;
    }

    static readonly List<Row> rows = [];
    static readonly Dictionary<Place, int[]> ofPlace = [];

    public const int FirstFreePicture = 140;

    /// <summary>Pictures of facilities that have numbers of their own for code to find; all others follow from the first free one on.</summary>
    static readonly Dictionary<Place, int> fixedPictures = new()
    {
        [Place.GuideSign] = 100, [Place.MeetingBench] = 101, [Place.TableForTwo] = 102, [Place.TableForFour] = 104, [Place.Sofa] = 108,
        [Place.Oak] = 109, [Place.Cherry] = 110, [Place.Palm] = 111, [Place.PocketPeak] = 112, [Place.GreatOctopus] = 116, [Place.HotSpring] = 120,
        [Place.DrivingBay] = 124, [Place.PuttingMat] = 126, [Place.CheerStand] = 128, [Place.Lookout] = 129, [Place.Rocket] = 130,
    };

    static Tiles()
    {
        MapItself();
        int next = FirstFreePicture;
        foreach (var facility in Facilities.Rows)
        {
            if (ofPlace.ContainsKey(facility.Id))
                continue;
            int size = Size(facility.Footprint);
            if (!fixedPictures.TryGetValue(facility.Id, out int picture))
                (picture, next) = (next, next + size);
            ofPlace[facility.Id] = [.. Enumerable.Range(0, size).Select(cell => Add(new($"{facility.Id} {cell + 1}", facility.Id == Place.GuideSign ? SignBoard : 0, picture + cell, Layer.Things)
            {
                Owner = facility.Id, Ground = false, StepCost = 3, BallPlace = 0, Control = 50, Dot = Dot.Thing,
            }))];
            // Came after the first maps were saved. Tiles of further facilities follow it.
            if (facility.Id == Place.TinyTheatre)
            {
                foreach (var (name, image) in new[] { ("grazing sheep", rows[ofPlace[Place.Sheep][0]].Picture), ("parked cart", 33), ("parasol", 34), ("putting corner", 35), ("second parasol", 36) })
                    Add(new(name, 0, image, Layer.Things) { Ground = false, BallPlace = 0, Control = 50, Dot = Dot.Thing });
            }
        }
    }

    static int Size(Footprint footprint) => footprint switch { Footprint.One => 1, Footprint.OneByTwo => 2, Footprint.TwoByTwo => 4, _ => 6 };

    public static int[] Of(Place place) => ofPlace[place];

    /// <summary>Row number by name, for the map.</summary>
    public static int Find(string name) => rows.FindIndex(row => row.Name == name) is >= 0 and var index ? index : throw new KeyNotFoundException($"no tile '{name}'");

    public static int LayerOf(string name) => (int)rows[Find(name)].Layer;

    /// <summary>Facility pictures with their first number and how many tiles they cover.</summary>
    public static IEnumerable<(Place Place, int Picture, int Tiles)> FacilityPictures =>
        ofPlace.Where(p => !rows[p.Value[0]].Ground).Select(p => (p.Key, rows[p.Value[0]].Picture, p.Value.Length)).OrderBy(p => p.Picture);

    static int Add(Row row)
    {
        rows.Add(row);
        return rows.Count - 1;
    }

    static void MapItself()
    {
        Add(new("grass", BasePlain, 0, Layer.Soil) { State = PlainState, Dot = Dot.Plain });
        Add(new("mown grass", StandPlain, 1, Layer.Soil));
        Add(new("wild ground", WildGround, 2, Layer.Soil));
        Add(new("floor", Floor, 3, Layer.Soil) { StepCost = 2 });

        Of(Place.Fairway, new("fairway", IsFairway, 4, Layer.Water) { Joint = 212, Bound = Bound.Fairway, StepCost = 2, BallPlace = 800, Control = 100, Dot = Dot.Fairway });
        Of(Place.Green, new("green", IsGreen, 5, Layer.Play) { Joint = 213, Bound = Bound.Green, StepCost = 2, BallPlace = 1000, Control = 100, Dot = Dot.Green });
        Of(Place.VelvetGreen, new("velvet green", IsGreen, 6, Layer.Play) { Joint = 214, Bound = Bound.Green, StepCost = 2, BallPlace = 1000, Control = 100, Dot = Dot.Green });
        Of(Place.Bunker, new("bunker", IsBunker, 7, Layer.Play) { Joint = 215, Bound = Bound.Bunker, StepCost = 6, BallPlace = 80, Control = 30, Dot = Dot.Bunker });
        Of(Place.WhiteBunker, new("white bunker", IsBunker, 25, Layer.Play) { Joint = 221, Bound = Bound.Bunker, StepCost = 6, BallPlace = 60, Control = 25, Dot = Dot.Bunker });
        Of(Place.Rough, new("rough", IsRough, 8, Layer.Play) { Joint = 216, Bound = Bound.Rough, StepCost = 4, BallPlace = 250, Control = 50, Dot = Dot.Rough });
        Of(Place.HeatherRough, new("heather", IsRough, 26, Layer.Play) { Joint = 222, Bound = Bound.Rough, StepCost = 4, BallPlace = 220, Control = 50, Dot = Dot.Rough });

        Pond(Place.Pond, "pond", 9, 217);
        Pond(Place.GlowingPond, "glowing pond", 11, 219);

        Of(Place.CartPath, new("cart path", PublicRoad | Road, 13, Layer.Paths) { Joint = 210, StepCost = 1, BallPlace = 100, Control = 80, Dot = Dot.Road });
        Of(Place.Footpath, new("footpath", Road, 14, Layer.Paths) { Joint = 211, StepCost = 1, BallPlace = 100, Control = 80, Dot = Dot.Road });
        Add(new("first guest", Road | FirstGuest, 14, Layer.Paths) { Owner = Place.Footpath, Joint = 211, StepCost = 1, BallPlace = 100, Control = 80, Dot = Dot.Road });
        Add(new("tee", Tee, 15, Layer.Paths) { Bound = Bound.Fairway, StepCost = 2, BallPlace = 800, Control = 100, Dot = Dot.Fairway });
        Add(new("entrance", Entrance, 16, Layer.Things) { Ground = false });
        Add(new("door", Door, 17, Layer.Paths) { StepCost = 1 });
        Add(new("fence", Fence, 18, Layer.Things) { Ground = false });
        // On top, as nobody walks or builds there, and just above the grass that its beach leaves free.
        Add(new("sea", Sea, 19, Layer.Things) { Depth = 1, Bound = Bound.Water, StepCost = 20, BallPlace = 0, Control = 0, Dot = Dot.Water });
        Add(new("pier", Pier, 20, Layer.Paths));
        Of(Place.Bridge, new("bridge", Crossing, 21, Layer.Things) { Ramp = BridgeRamp, Ground = false, StepCost = 1, BallPlace = 100, Control = 60, Dot = Dot.Road });
        for (int kind = 0; kind < 3; kind++)
            Add(new($"wild tree {kind + 1}", WildTree, 22 + kind, Layer.Things) { Ground = false, BallPlace = 0, Control = 50, Dot = Dot.Thing });
        foreach (var (name, bits, picture) in new[] { ("heather clump", WildTree, 27), ("wild cherry", WildTree, fixedPictures[Place.Cherry]), ("lamp", 0, 28), ("fountain", 0, 29), ("lighthouse", Sea, 30), ("sailing boat", Sea, 31), ("rocks", Sea, 32) })
            Add(new(name, bits, picture, Layer.Things) { Ground = false, BallPlace = 0, Control = 50, Dot = bits == Sea ? Dot.Water : Dot.Thing });
    }

    static void Of(Place place, Row row) => ofPlace[place] = [Add(row with { Owner = place })];

    /// <summary>Water moves between two rows; only the first one is ever laid on the map.</summary>
    static void Pond(Place place, string name, int picture, int joint)
    {
        var first = new Row(name, Water | Waves, picture, Layer.Water)
        {
            Joint = joint, Bound = Bound.Water, StepCost = 20, BallPlace = 0, Control = 0, Dot = Dot.Water, SecondPhase = rows.Count + 1,
        };
        Of(place, first);
        Add(first with { Name = name + ", second phase", Bits = 0, Picture = picture + 1, Joint = joint + 1, Owner = place, SecondPhase = rows.Count - 1 });
    }

    public static Table Build()
    {
        var table = new Table("mapchip_main.txt", 23);
        foreach (var row in rows)
        {
            table.Add(
                row.Bits, row.Picture, row.Picture, row.Depth, row.Owner is { } owner ? (int)owner : -1, row.State, 0, "", "", "",
                row.Joint, 0, row.Ramp, new int[16], row.Layer, row.Bound, row.StepCost, row.BallPlace, row.Control, row.Dot, row.SecondPhase,
                row.Ground ? DrawnAsGround : 0);
        }
        return table;
    }
}
