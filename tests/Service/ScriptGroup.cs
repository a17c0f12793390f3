using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service;

/// <summary>Marks a method that answers requests to the script of this name, or of this end of a path as in "com/cgi/coin.php".</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ScriptAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>
/// Scripts that belong together, and what they remember. The server finds every class derived from this one by itself; put each into
/// a file of its own under Scripts. A method marked with <see cref="ScriptAttribute"/> takes the request and returns the answer.
/// </summary>
public abstract class ScriptGroup
{
    /// <summary>To reach other groups.</summary>
    public StandInServer Server { get; internal set; } = null!;

    /// <summary>For whoever watches the server.</summary>
    protected void Say(string text) => Server.Log(text);

    protected static byte[] Ok(params byte[] body) => [.. "OK\n"u8, .. body];
    protected static byte[] Ok(string text) => Ok(Encoding.UTF8.GetBytes(text));

    /// <summary>An answer in blocks, each behind its length.</summary>
    protected static byte[] Blocks(params IEnumerable<byte[]> blocks)
    {
        var body = new MemoryStream();
        var length = new byte[4];
        foreach (var block in blocks)
        {
            BinaryPrimitives.WriteInt32BigEndian(length, block.Length);
            body.Write(length);
            body.Write(block);
        }
        return Ok(body.ToArray());
    }

    /// <param name="message">For the player, "|" between its lines.</param>
    public static byte[] Refuse(int code, string message) => Encoding.UTF8.GetBytes($"NG\n{code}\n{message}");
}
