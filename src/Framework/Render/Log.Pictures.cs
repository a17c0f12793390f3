/*
 * Records draw calls and drawn corners under a picture's name, so pictures that share a name, or
 * have none, can't be told apart. The overloads for pictures and materials build the label and
 * pass it on.
 */
namespace vanto.nexa.util;

// Draw calls under the names of what was drawn.
partial class Log
{
    static string GetName(Image image) => string.IsNullOrEmpty(image?.GetName()) ? "unknown" : image.GetName();

    public static void AddLogDrawCall(Image image, int count) => AddLogDrawCall(GetName(image), count);

    public static void AddLogDrawCall(Material material, int count) => AddLogDrawCall(material == null ? "null"
        : material.RenderQueue + " " + material.GetShader().name + (material.GetImage() is { } image ? " : " + GetName(image) : ""), count);

    public static void AddLogMesh(Image image, float x, float y, float z) =>
        meshLog_.Add(new MeshLog(GetName(image), x, y, z));

    /// <summary>All corners that are drawn.</summary>
    public static void AddLogMesh(in MeshManager.LayerMesh mesh)
    {
        // Triangles that share a corner repeat its index: 0, 1, 2, 2, 1, 3 gives four entries, not
        // six.
        foreach (var index in mesh.Group.indicies.Skip(mesh.First).Take(mesh.Count).Distinct())
        {
            var corner = mesh.Group.verticies[index];
            AddLogMesh(mesh.Material.GetImage(), corner.X, corner.Y, corner.Z);
        }
    }
}
