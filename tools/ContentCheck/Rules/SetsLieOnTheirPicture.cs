/*
 * Checks that the sprites of each set in the registry are cut from pictures of the same pack and
 * don't reach past their right or lower edge. Check first gathers the sizes of the pictures, then
 * asks Find about one set after the other. Find stops at the first fault, so a set is reported
 * once, however many of its frames are wrong.
 */
using Larkmoor.ArtKit;
using vanto.nexa.ui;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>A sprite that is cut from outside its picture, or from a picture that the pack doesn't have, shows nothing.</summary>
sealed class SetsLieOnTheirPicture : IRule
{
    public IEnumerable<Fault> Check(Content content)
    {
        // ToDictionary throws at a key that comes twice, so of rows that share pack and number the
        // first one counts.
        var sizes = content.Of("img").DistinctBy(row => (row.Pack, row.Number)).ToDictionary(row => (row.Pack, row.Number), content.SizeOf);
        foreach (var row in content.Of("seb"))
            if (Find(row) is { } fault)
                yield return content.Fault(row, fault);

        string? Find(RegistryRow row)
        {
            if (content.Pack(row.Pack).GetData(row.File) is not { } file)
                return $"{row.Pack} holds no set {row.File}";
            var set = new Seb(file);
            for (int frame = 0; frame < set.GetMaxFrame(); frame++)
                foreach (var sprite in set.Get(frame))
                    if (!sprite.IsEmpty && sprite.TexId >= 0)
                    {
                        if (!sizes.TryGetValue((row.Pack, sprite.TexId), out var size))
                            return $"frame {frame} is cut from picture {sprite.TexId}, which {row.Pack} doesn't have";
                        // A sprite may touch the edge: U 48 and W 16 make 64, which fits a picture
                        // 64 wide.
                        if (sprite.U + sprite.W > size.Width || sprite.V + sprite.H > size.Height)
                            return $"frame {frame} lies outside picture {sprite.TexId}";
                    }
            return null;
        }
    }
}
