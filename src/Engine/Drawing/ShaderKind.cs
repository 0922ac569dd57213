/*
 * Stores shaders as UTF-8 text: Read builds one from the bytes, and Write puts its Text back into
 * bytes.
 */
using System.Text;

namespace Vantoria.Engine.Drawing;

sealed class ShaderKind() : AssetKind<Shader>("shader", ".glsl")
{
    protected override Shader Read(AssetSource from) => Shader.Load(Encoding.UTF8.GetString(from.Data));

    protected override void Write(Shader asset, AssetTarget to) => to.Data = Encoding.UTF8.GetBytes(asset.Text);

    protected override Shader? Neutral() => Shader.Find(MaterialKind.NeutralShader);
}
