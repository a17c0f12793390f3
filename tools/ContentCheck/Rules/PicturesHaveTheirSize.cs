namespace Larkmoor.ContentCheck.Rules;

/// <summary>Code cuts rectangles out of pictures and lines things up by their sizes.</summary>
sealed class PicturesHaveTheirSize : IRule
{
    public IEnumerable<Fault> Check(Content content) =>
        from row in content.Of("img")
        let size = content.SizeOf(row)
        where size != (row.Width, row.Height)
        select content.Fault(row, size == default ? $"{row.Pack} holds no picture {row.File}" : $"the picture is {size.Width} x {size.Height}, not {row.Width} x {row.Height}");
}
