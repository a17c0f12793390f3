/*
 * Keeps a table from shader name to shader, made on first use: Regist replaces an earlier entry,
 * Find returns null for an unknown name.
 */
namespace vanto.nexa.graphics;

/// <summary>All shaders made so far, by name.</summary>
public sealed class ShaderManager
{
    static ShaderManager instance_;
    readonly Dictionary<string, Shader> shaders_ = [];

    public static ShaderManager GetInstance() => instance_ ??= new ShaderManager();

    public Shader Find(string name) => shaders_.GetValueOrDefault(name);
    public void Regist(Shader shader) => shaders_[shader.name] = shader;
}
