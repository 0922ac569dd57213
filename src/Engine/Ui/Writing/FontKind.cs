/*
 * Turns JSON font descriptions and raw face files into assets and back. A bundle and a plain
 * folder share one private Read, and differ only in the function that finds a face by name.
 * FontFace calls that function on first need: at once for a face without script and with rarity 0,
 * otherwise with the first character it may have.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>A font is a short description that names its faces.</summary>
sealed class FontKind() : AssetKind<Font>("font", ".font.json")
{
    /// <summary>
    /// Shared by reading and writing, so a change here also changes which stored descriptions can
    /// be read.
    /// </summary>
    static readonly JsonSerializerOptions form = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>Reads a font from a folder with the same files as a bundle.</summary>
    public static Font ReadFolder(string folder, string name)
    {
        var font = Read(File.ReadAllBytes(Path.Combine(folder, name + ".font.json")), ReadFace);
        font.Name = name;
        return font;

        Face ReadFace(string face)
        {
            // Runs lazily for most faces, so the folder must still exist then; a missing file
            // throws at that moment.
            var read = Face.Of(File.ReadAllBytes(Path.Combine(folder, face + ".ttf")));
            read.Name = face;
            return read;
        }
    }

    protected override Font Read(AssetSource from) => Read(from.Data, from.Find<Face>);

    /// <summary>
    /// Asking for Face loads each one that is still unread; those that turn out null are dropped
    /// from the description.
    /// </summary>
    protected override void Write(Font asset, AssetTarget to) => to.Data = JsonSerializer.SerializeToUtf8Bytes(new Description(
        asset.Size, asset.SpacingX, asset.SpacingY, [.. asset.Faces.Where(f => f.Face != null)
            .Select(f => new FaceDescription(to.PathOf(f.Face!), f.Script, f.Rarity))]), form);

    static Font Read(byte[] description, Func<string, Face?> find)
    {
        var read = JsonSerializer.Deserialize<Description>(description, form) ?? throw new InvalidDataException("The font is empty");
        // A description without a size ends here too, as it is read as 0.
        if (read.Size <= 0)
            throw new InvalidDataException("The font has no size");
        var faces = Array.ConvertAll(read.Faces ?? [], face => new FontFace(() => find(face.Face), face.Script, face.Rarity));
        return new() { Size = read.Size, SpacingX = read.SpacingX, SpacingY = read.SpacingY, Faces = faces };
    }

    sealed record Description(int Size, int SpacingX, int SpacingY, FaceDescription[]? Faces);

    sealed record FaceDescription(string Face, FontScript? Script = null, int Rarity = 0);
}

/// <summary>A font file as it is.</summary>
sealed class FaceKind() : AssetKind<Face>("face", ".ttf")
{
    protected override Face Read(AssetSource from) => Face.Of(from.Data);

    protected override void Write(Face asset, AssetTarget to) => to.Data = asset.Bytes;
}
