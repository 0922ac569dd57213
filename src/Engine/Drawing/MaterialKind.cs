/*
 * Turns a material into JSON and back: a shader, an optional draw queue, vectors, textures with
 * their placement, and keywords. Reading finds the shader first, because the material is built on
 * it, and then lays the stored settings over the new material. Writing leaves out a queue equal to
 * the shader's and texture slots that hold nothing special, so reading must treat each section
 * after the shader as optional. Both directions share the property names and the four-number
 * vector form, so a change to one needs the same change in the other.
 */
using System.Text.Json;

namespace Vantoria.Engine.Drawing;

sealed class MaterialKind() : AssetKind<Material>("material", ".mat.json")
{
    internal const string NeutralShader = "Unlit/Texture";

    protected override Material Read(AssetSource from)
    {
        using var file = JsonDocument.Parse(from.Data);
        var root = file.RootElement;
        // A shader file wins over the name. Writing stores the name in both cases, and the file
        // only for a shader that isn't built in.
        var shader = root.TryGetProperty("shaderFile", out var path)
            ? from.Find<Shader>(path.GetString()!)
            : Shader.Find(root.GetProperty("shader").GetString()!);
        if (shader == null)
            throw new InvalidDataException($"There is no shader {root.GetProperty("shader")}");

        var material = new Material(shader);
        if (root.TryGetProperty("queue", out var queue))
            material.Queue = queue.GetInt32();
        if (root.TryGetProperty("values", out var values))
            foreach (var value in values.EnumerateObject())
                material.SetVector(value.Name, ReadVector(value.Value));
        if (root.TryGetProperty("textures", out var textures))
            foreach (var texture in textures.EnumerateObject())
            {
                if (texture.Value.TryGetProperty("file", out var picture))
                    material.SetTexture(texture.Name, from.Find<Texture>(picture.GetString()!));
                if (!texture.Value.TryGetProperty("place", out var place))
                    continue;
                // Scale comes first, then offset: [2, 2, 0.5, 0] repeats the picture twice each
                // way and shifts it by 0.5 in X.
                var v = ReadVector(place);
                material.SetScale(texture.Name, new Vector2(v.X, v.Y));
                material.SetOffset(texture.Name, new Vector2(v.Z, v.W));
            }
        if (root.TryGetProperty("keywords", out var keywords))
            foreach (var keyword in keywords.EnumerateArray())
                material.SetKeyword(keyword.GetString()!, true);
        return material;
    }

    protected override void Write(Material asset, AssetTarget to)
    {
        using var file = new MemoryStream();
        // The writer buffers its output, so it has to be disposed before the stream's bytes are
        // taken.
        using (var json = new Utf8JsonWriter(file))
        {
            json.WriteStartObject();
            json.WriteString("shader", asset.Shader.Name);
            if (!asset.Shader.IsBuiltIn)
                json.WriteString("shaderFile", to.PathOf(asset.Shader));
            if (asset.Queue != asset.Shader.Queue)
                json.WriteNumber("queue", asset.Queue);
            json.WriteStartObject("values");
            foreach (var value in asset.Values)
                if (value.HasVector)
                    WriteVector(json, Shader.PropertyName(value.Id), value.Vector);
            json.WriteEndObject();
            json.WriteStartObject("textures");
            foreach (var value in asset.Values)
            {
                var texture = value.Texture.Alive();
                // Scale 1 and offset 0 without a texture say nothing. A slot with another
                // placement is kept even without a texture, and then has no "file".
                if (texture == null && value.Place == new Vector4(1, 1, 0, 0))
                    continue;
                json.WriteStartObject(Shader.PropertyName(value.Id));
                if (texture != null)
                    json.WriteString("file", to.PathOf(texture));
                WriteVector(json, "place", value.Place);
                json.WriteEndObject();
            }
            json.WriteEndObject();
            json.WriteStartArray("keywords");
            foreach (var keyword in asset.Keywords)
                json.WriteStringValue(keyword);
            json.WriteEndArray();
            json.WriteEndObject();
        }
        to.Data = file.ToArray();
    }

    protected override Material? Neutral() => Shader.Find(NeutralShader) is { } shader ? new Material(shader) : null;

    static Vector4 ReadVector(JsonElement numbers)
    {
        // Missing numbers stay 0 and those after the fourth are ignored: [3, 5] gives (3, 5, 0,
        // 0).
        var v = default(Vector4);
        for (var i = 0; i < Math.Min(4, numbers.GetArrayLength()); i++)
            v[i] = numbers[i].GetSingle();
        return v;
    }

    static void WriteVector(Utf8JsonWriter json, string name, Vector4 v)
    {
        json.WriteStartArray(name);
        // A NaN or infinite number makes the JSON writer throw.
        for (var i = 0; i < 4; i++)
            json.WriteNumberValue(v[i]);
        json.WriteEndArray();
    }
}
