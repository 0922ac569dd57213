using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantoria.Engine.Drawing;

/// <summary>The text of a shader with its head: name, properties and passes.</summary>
/// <remarks>
/// The head stands in lines that begin with <c>//@</c>:
/// <code>
/// //@ name Toon/Figure
/// //@ queue 2000
/// //@ level 600                                    falls back to its plain form below that
/// //@ tag RenderType Opaque
/// //@ color _Color 1 1 1 1                         also float, vector; texture with white, grey, black or fibres
/// //@ pass MAIN cull back depth write
/// //@ pass EDGE cull front depth write detail      detail: left out in the plain form
/// //@ include Toys                                 puts in a file of the library, Toys.glsli
/// //@ variant                                      the tags and passes below belong to another form of a replacement shader
/// </code>
/// Pass options: cull back | front | none; depth write | read | off; blend none | alpha | add; hidden (fills the depth only);
/// needs _Property (left out while that is 0). A replacement shader whose pass is called OWN draws an object with the object's own
/// shader and hands each colour through its <c>vec4 Finish(vec4 c)</c>.
/// Below it stand <c>void Vertex(inout Vert v)</c>, which may be left out, and <c>vec4 Pixel(Vert v)</c>, each seen by its own stage only.
/// <c>Picture(uv)</c> reads the main texture. The name of the pass is defined, and PLAIN in the plain form. Pixel gives a colour that is not
/// multiplied by its alpha.
/// </remarks>
sealed partial class ShaderSource
{
    static readonly Regex include = Include();

    public string Name { get; private set; } = "";

    public int Queue { get; private set; } = 2000;

    public int Level { get; private set; }

    public List<ShaderProperty> Properties { get; } = [];

    public List<ShaderVariant> Variants { get; } = [new()];

    public string Body { get; }

    int passCount;

    ShaderSource(string body) => Body = body;

    /// <summary>Throws a <see cref="FormatException"/> that names the line.</summary>
    public static ShaderSource Parse(string text)
    {
        text = include.Replace(text, m => Library(m.Groups[1].Value));
        var source = new ShaderSource(text);
        foreach (var line in text.Split('\n'))
        {
            if (!line.StartsWith("//@", StringComparison.Ordinal))
                continue;
            var words = line[3..].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 0 && !source.Take(words[0], words.AsSpan(1)))
                throw new FormatException($"Shader {source.Name}: {line.Trim()}");
        }
        if (source.Name == "")
            throw new FormatException("A shader without a name");
        if (source.Variants.Exists(v => v.Passes.Count == 0))
            throw new FormatException($"Shader {source.Name} has no pass");
        return source;
    }

    /// <summary>This shader with another's finish on its colours.</summary>
    public string FinishedBy(ShaderSource other)
    {
        var head = other.Body.Split('\n').Where(line => line.StartsWith("//@ color", StringComparison.Ordinal) ||
            line.StartsWith("//@ float", StringComparison.Ordinal) || line.StartsWith("//@ vector", StringComparison.Ordinal) ||
            line.StartsWith("//@ texture", StringComparison.Ordinal));
        var code = other.Body.Split('\n').Where(line => !line.StartsWith("//@", StringComparison.Ordinal));
        return string.Join('\n', [Body, .. head, .. code]);
    }

    static string Library(string name)
    {
        using var stream = typeof(Shader).Assembly.GetManifestResourceStream($"Shaders.{name}.glsli") ??
            throw new FormatException($"No {name} in the shader library");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    [GeneratedRegex("^//@ include (\\w+)\\s*$", RegexOptions.Multiline)]
    private static partial Regex Include();

    bool Take(string word, ReadOnlySpan<string> rest)
    {
        switch (word)
        {
            case "name":
                Name = string.Join(' ', rest);
                return Name != "";
            case "queue":
                return rest.Length == 1 && int.TryParse(rest[0], out var queue) && (Queue = queue) >= 0;
            case "level":
                return rest.Length == 1 && int.TryParse(rest[0], out var level) && (Level = level) >= 0;
            case "tag":
                return rest.Length == 2 && Variants[^1].Tags.TryAdd(rest[0], rest[1]);
            case "variant":
                Variants.Add(new ShaderVariant());
                return true;
            case "float" or "vector" or "color":
                return TakeNumbers(word, rest);
            case "texture":
                if (rest.Length != 2)
                    return false;
                Properties.Add(new ShaderProperty(rest[0], PropertyKind.Texture, default, rest[1]));
                return true;
            case "pass":
                return rest.Length > 0 && TakePass(rest);
            default:
                return false;
        }
    }

    bool TakeNumbers(string word, ReadOnlySpan<string> rest)
    {
        if (rest.Length is < 1 or > 5)
            return false;
        var value = default(Vector4);
        for (var i = 1; i < rest.Length; i++)
        {
            if (!float.TryParse(rest[i], CultureInfo.InvariantCulture, out var v))
                return false;
            value[i - 1] = v;
        }
        Properties.Add(new ShaderProperty(rest[0], word == "float" ? PropertyKind.Float : PropertyKind.Vector, value, ""));
        return true;
    }

    bool TakePass(ReadOnlySpan<string> words)
    {
        var pass = new ShaderPass { Name = words[0] };
        for (var i = 1; i < words.Length; i++)
        {
            var option = words[i];
            if (option == "needs" && i + 1 < words.Length)
            {
                pass = pass with { Needs = Shader.PropertyId(words[++i]) };
                continue;
            }
            if (option is "cull" or "depth" or "blend")
                option += i + 1 < words.Length ? " " + words[++i] : "";
            var known = true;
            pass = option switch
            {
                "cull back" => pass with { Cull = Cull.Back },
                "cull front" => pass with { Cull = Cull.Front },
                "cull none" => pass with { Cull = Cull.None },
                "depth write" => pass with { Depth = DepthUse.Write },
                "depth read" => pass with { Depth = DepthUse.Read },
                "depth off" => pass with { Depth = DepthUse.Off },
                "blend none" => pass with { Blend = Blend.None },
                "blend alpha" => pass with { Blend = Blend.Alpha },
                "blend add" => pass with { Blend = Blend.Add },
                "hidden" => pass with { Hidden = true },
                "detail" => pass with { Detail = true },
                _ => (known = false, pass).pass,
            };
            if (!known)
                return false;
        }
        Variants[^1].Add(pass with { Index = passCount++ });
        return true;
    }
}

/// <summary>A shader property that a material can set.</summary>
sealed record ShaderProperty(string Name, PropertyKind Kind, Vector4 Default, string Picture)
{
    public int Id { get; } = Shader.PropertyId(Name);
}

enum PropertyKind
{
    Float,
    Vector,
    Texture,
}

/// <summary>A form of a shader: a replacement shader has one for each value of a tag, any other shader has just one.</summary>
sealed class ShaderVariant
{
    public Dictionary<string, string> Tags { get; } = [];

    public List<ShaderPass> Passes { get; } = [];

    /// <summary>Whether a line is drawn around solid things.</summary>
    public bool HasOutline { get; private set; }

    public void Add(ShaderPass pass)
    {
        Passes.Add(pass);
        HasOutline |= pass is { Name: "EDGE", Blend: Blend.None, Hidden: false };
    }
}

/// <summary>One pass of a shader.</summary>
sealed record ShaderPass
{
    public string Name { get; init; } = "MAIN";

    public Cull Cull { get; init; }

    public DepthUse Depth { get; init; }

    public Blend Blend { get; init; }

    /// <summary>Fills the depth only.</summary>
    public bool Hidden { get; init; }

    /// <summary>Left out in the plain form.</summary>
    public bool Detail { get; init; }

    /// <summary>Left out while this property is 0; 0 when it needs none.</summary>
    public int Needs { get; init; }

    /// <summary>Among all passes of the shader.</summary>
    public int Index { get; init; }
}

enum Cull
{
    Back,
    Front,
    None,
}

enum DepthUse
{
    Write,
    Read,
    Off,
}

enum Blend
{
    None,
    Alpha,
    Add,
}
