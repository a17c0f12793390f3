using System.Numerics;

namespace vanto.nexa.graphics;

partial class MeshBuilder
{
    /// <summary>The triangles of one depth layer, in as many groups as it takes.</summary>
    public sealed class Layer(MeshBuilder mb, int layer)
    {
        // A shape that starts below these marks stays whole in its group.
        const int FullVertices = 59999;
        const int FullIndices = 54999;

        public readonly int layer = layer;
        public readonly List<Group> groups = [new Group(mb)];
        int currentGroup;

        public Group Current => groups[currentGroup];

        internal void Reset()
        {
            currentGroup = 0;
            foreach (var group in groups)
                group.vertexCount = group.indexCount = group.head = 0;
        }

        /// <summary>The group that the next shape goes to.</summary>
        internal Group GetRoom()
        {
            var group = groups[currentGroup];
            if (group.vertexCount > FullVertices || group.indexCount > FullIndices)
            {
                if (++currentGroup == groups.Count)
                    groups.Add(new Group(mb));
                group = groups[currentGroup];
            }
            group.change = true;
            return group;
        }

        public int GetIndexCount()
        {
            var count = 0;
            foreach (var group in groups)
                count += group.indexCount;
            return count;
        }
    }

    /// <summary>What the graphics card gets as one mesh.</summary>
    public sealed class Group(MeshBuilder builder)
    {
        public readonly IMesh mesh = Machine.Gpu.CreateMesh();
        public int vertexCount;
        public Vector3[] verticies = [];
        public Vector2[] texcoords = [];
        public Rgba[] colors = [];
        public int indexCount;
        public int[] indicies = [];

        /// <summary>First corner of the shape that is being added.</summary>
        internal int head;

        /// <summary>Triangles came or went since the end of the last paint.</summary>
        public bool change;

        /// <summary>Places in <see cref="indicies"/> that are to be taken out.</summary>
        readonly HashSet<int> removeIndicies = [];

        internal void ReserveVertices(int add)
        {
            if (vertexCount + add <= verticies.Length)
                return;
            var length = vertexCount + add + vertexCount / 2;
            Array.Resize(ref verticies, length);
            Array.Resize(ref texcoords, length);
            if (builder.vertexColor)
                Array.Resize(ref colors, length);
        }

        internal void ReserveIndices(int add)
        {
            if (indexCount + add > indicies.Length)
                Array.Resize(ref indicies, indexCount + 2 * add + indexCount / 2);
        }

        public void RemoveIndex(int index)
        {
            removeIndicies.Add(index);
            change = true;
            builder.meshMan.AlterStaticMesh = true;
        }

        /// <summary>Takes out what was marked, with its corners.</summary>
        internal void UpdateRemoveMesh(MeshManager meshMan)
        {
            if (removeIndicies.Count == 0)
                return;
            const int Removed = -1;
            var newVertex = new int[vertexCount];
            foreach (var index in removeIndicies)
                newVertex[indicies[index]] = Removed;

            var vertices = 0;
            for (var i = 0; i < vertexCount; i++)
            {
                if (newVertex[i] == Removed)
                    continue;
                newVertex[i] = vertices;
                verticies[vertices] = verticies[i];
                texcoords[vertices] = texcoords[i];
                if (builder.vertexColor)
                    colors[vertices] = colors[i];
                vertices++;
            }
            vertexCount = vertices;

            var kept = new int[indexCount + 1];
            var indices = 0;
            for (var i = 0; i < indexCount; i++)
            {
                kept[i] = indices;
                if (!removeIndicies.Contains(i))
                    indicies[indices++] = newVertex[indicies[i]];
            }
            kept[indexCount] = indices;
            meshMan.MoveTriangles(this, kept);
            indexCount = indices;
            removeIndicies.Clear();
        }
    }
}
