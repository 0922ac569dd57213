using System.Text;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>The compiled programs of one shader, each made when it is first needed.</summary>
sealed class ShaderPrograms(ShaderSource source)
{
    /// <summary>Bones that a vertex may follow: none (its object's own node), 1, 2, 4.</summary>
    const int BoneForms = 4;

    ShaderProgram?[] programs = [];

    /// <param name="bare">Without a main texture: half the work where there is no graphics card.</param>
    /// <param name="whole">The mesh shows its picture as it is, neither coloured nor moved: there it saves a fifth.</param>
    public ShaderProgram Get(ShaderPass pass, int bones, bool plain, bool bare, bool whole)
    {
        var index = (pass.Index * BoneForms + (bones == 4 ? 3 : bones)) * 8 + (plain ? 4 : 0) + (whole ? 2 : 0) + (bare ? 1 : 0);
        if (index >= programs.Length)
            Array.Resize(ref programs, index + 8);
        return programs[index] is { IsThere: true } program ? program : programs[index] = new ShaderProgram(source, pass, bones, plain, bare, whole);
    }
}

/// <summary>A program on the graphics card with the places of its uniforms.</summary>
sealed unsafe class ShaderProgram
{
    const string Both = """
        uniform vec4 uEye, uSun, uRight;
        uniform float uPixel, uOutline;
        struct Vert { vec3 world; vec3 normal; vec2 uv; vec4 color; vec3 local; float scale; float pixel; };
        vec3 ToEye(vec3 world) { return uEye.w > .5 ? normalize(uEye.xyz - world) : uEye.xyz; }
        vec2 Placed(vec2 uv, vec4 place) { return uv * place.xy + place.zw; }

        """;

    const string VertexStart = """
        layout(location = 0) in vec3 aPlace;
        layout(location = 1) in vec3 aNormal;
        layout(location = 2) in vec2 aUv;
        layout(location = 3) in vec4 aColor;
        layout(location = 4) in vec4 aBones;
        layout(location = 5) in vec4 aWeights;
        uniform mat4 uView;
        out vec3 vWorld; out vec3 vNormal; out vec2 vUv; out vec4 vColor; out vec3 vLocal;

        """;

    const string VertexEnd = """

        void main() {
        #if BONES == 0
            vec4 a = uBones[0], b = uBones[1], c = uBones[2];
        #else
            vec4 a = vec4(0), b = vec4(0), c = vec4(0);
            for (int i = 0; i < BONES; i++) {
                int k = int(aBones[i] + .5) * 3;
                a += uBones[k] * aWeights[i]; b += uBones[k + 1] * aWeights[i]; c += uBones[k + 2] * aWeights[i];
            }
        #endif
            Vert v;
            vec4 p = vec4(aPlace, 1);
            v.world = vec3(dot(a, p), dot(b, p), dot(c, p));
            vec3 n = vec3(dot(a.xyz, aNormal), dot(b.xyz, aNormal), dot(c.xyz, aNormal));
            v.normal = n * inversesqrt(max(dot(n, n), 1e-20));
            v.uv = aUv; v.color = aColor; v.local = aPlace;
        #ifdef OWN_VERTEX
            v.scale = length(b.xyz);
            v.pixel = uPixel * (uView * vec4(v.world, 1)).w;
            Vertex(v);
        #endif
            vWorld = v.world; vNormal = v.normal; vUv = v.uv; vColor = v.color; vLocal = v.local;
            gl_Position = uView * vec4(v.world, 1);
        }
        """;

    const string PixelStart = """
        in vec3 vWorld; in vec3 vNormal; in vec2 vUv; in vec4 vColor; in vec3 vLocal;
        out vec4 oColor;

        """;

    // Colours leave multiplied by their alpha: added light only lacks the alpha, so one way of blending does for everything.
    const string PixelEnd = """

        void main() {
        #ifdef HIDDEN
            oColor = vec4(0);
        #else
        #ifdef WHOLE
            vec4 c = Pixel(Vert(vWorld, vNormal, vUv, vec4(1), vLocal, 1., 0.));
        #else
            vec4 c = Pixel(Vert(vWorld, vNormal, vUv, vColor, vLocal, 1., 0.));
        #endif
        #ifdef FINISH
            c = Finish(c);
        #endif
        #if defined(SOLID) && defined(EDGE)
            oColor = vec4(c.rgb, uOutline);
        #elif defined(SOLID)
            oColor = vec4(c.rgb, 1);
        #elif defined(ADDED)
            oColor = vec4(c.rgb * c.a, 0);
        #else
            oColor = vec4(c.rgb * c.a, c.a);
        #endif
        #endif
        }
        """;

    readonly uint id;
    readonly int generation = Gpu.Generation;
    readonly int[] places, textureFrames;

    public ShaderProgram(ShaderSource source, ShaderPass pass, int bones, bool plain, bool bare, bool whole)
    {
        var head = new StringBuilder("#version 330\n#define BONES ").Append(bones).Append('\n');
        foreach (var name in pass.Name.Split('+'))
            head.Append("#define ").Append(name).Append('\n');
        if (plain)
            head.Append("#define PLAIN\n");
        if (whole)
            head.Append("#define WHOLE\n");
        if (pass.Hidden)
            head.Append("#define HIDDEN\n");
        if (pass.Blend != Blend.Alpha)
            head.Append(pass.Blend == Blend.None ? "#define SOLID\n" : "#define ADDED\n");
        if (source.Body.Contains("void Vertex("))
            head.Append("#define OWN_VERTEX\n");
        if (source.Body.Contains("vec4 Finish("))
            head.Append("#define FINISH\n");
        head.Append("uniform vec4 uBones[").Append(bones == 0 ? 3 : Mesh.MaximumBones * 3).Append("];\n");
        foreach (var p in source.Properties)
            head.Append(p.Kind switch
            {
                PropertyKind.Float => $"uniform float {p.Name};\n",
                PropertyKind.Texture => $"uniform sampler2D {p.Name};\nuniform vec4 {p.Name}Place;\n",
                _ => $"uniform vec4 {p.Name};\n",
            });
        head.Append(Both);
        if (source.Properties.Exists(p => p.Name == "_MainTex"))
            head.Append(bare
                ? "vec4 Picture(vec2 uv) { return vec4(1); }\n"
                : whole ? "vec4 Picture(vec2 uv) { return texture(_MainTex, uv); }\n"
                : "vec4 Picture(vec2 uv) { return texture(_MainTex, Placed(uv, _MainTexPlace)); }\n");

        id = Compile($"{head}#define VERTEX\n{VertexStart}{source.Body}{VertexEnd}", $"{head}#define PIXEL\n{PixelStart}{source.Body}{PixelEnd}");
        if (id == 0)
            Log.Error($"The shader {source.Name} does not compile ({pass.Name})");
        View = Place("uView");
        Eye = Place("uEye");
        Sun = Place("uSun");
        Right = Place("uRight");
        Pixel = Place("uPixel");
        Outline = Place("uOutline");
        Bones = Place("uBones[0]");
        places = [.. source.Properties.Select(p => Place(p.Name))];
        textureFrames = [.. source.Properties.Select(p => p.Kind == PropertyKind.Texture ? Place(p.Name + "Place") : -1)];
    }

    /// <summary>False once the window that it was made for has closed.</summary>
    public bool IsThere => generation == Gpu.Generation;

    /// <summary>False when it doesn't compile: its objects are not drawn.</summary>
    public bool Works => id != 0;

    public int View { get; }

    public int Eye { get; }

    public int Sun { get; }

    public int Right { get; }

    public int Pixel { get; }

    public int Outline { get; }

    public int Bones { get; }

    public void Enable() => Rlgl.EnableShader(id);

    /// <summary>Hands over the material's values, in the order of the shader's properties.</summary>
    public void Set(ShaderProperty[] properties, ReadOnlySpan<Vector4> values, ReadOnlySpan<Texture?> textures)
    {
        var slot = 0;
        for (var i = 0; i < properties.Length; i++)
        {
            if (places[i] < 0)
                continue;
            var v = values[i];
            switch (properties[i].Kind)
            {
                case PropertyKind.Float:
                    Rlgl.SetUniform(places[i], &v, (int)ShaderUniformDataType.Float, 1);
                    break;
                case PropertyKind.Vector:
                    Rlgl.SetUniform(places[i], &v, (int)ShaderUniformDataType.Vec4, 1);
                    break;
                default:
                    Rlgl.ActiveTextureSlot(slot);
                    Rlgl.EnableTexture(textures[i]?.Card ?? BuiltInPicture.Card(properties[i].Picture));
                    Rlgl.SetUniform(places[i], &slot, (int)ShaderUniformDataType.Int, 1);
                    if (textureFrames[i] >= 0)
                        Rlgl.SetUniform(textureFrames[i], &v, (int)ShaderUniformDataType.Vec4, 1);
                    slot++;
                    break;
            }
        }
    }

    int Place(string name)
    {
        if (id == 0)
            return -1;
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0"))
            return Rlgl.GetLocationUniform(id, (sbyte*)text);
    }

    static uint Compile(string vertex, string pixel)
    {
        fixed (byte* v = Encoding.UTF8.GetBytes(vertex + "\0"), p = Encoding.UTF8.GetBytes(pixel + "\0"))
        {
            var id = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)p);
            return id == Rlgl.GetShaderIdDefault() ? 0 : id;
        }
    }
}
