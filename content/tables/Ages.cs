namespace Larkmoor.Tables;

/// <summary>The six age groups. A level makes its members pay more, or brings nature points.</summary>
static class Ages
{
    public static Table Build()
    {
        var table = new Table("generationData.txt", 6);
        table.Add((Text)("男の子", "Boys"), 0, 4, 10, 0);
        table.Add((Text)("女の子", "Girls"), 0, 4, 10, 0);
        table.Add((Text)("男性", "Men"), 0, 6, 0, 0);
        table.Add((Text)("女性", "Women"), 0, 6, 0, 0);
        table.Add((Text)("紳士", "Gramps"), 0, 8, 8, 0);
        table.Add((Text)("淑女", "Grannies"), 0, 8, 8, 0);
        return table;
    }
}
