/*
 * Packs materials, meshes, textures and shaders into bundles, opens them again and compares what
 * comes back, also when the files are damaged. Other tests cover shader names, PNG and JPEG
 * pictures, and skinning by the names of bones. The assets are small enough to check by hand:
 * Painted makes the picture, Arm the skinned mesh and Skeleton the nodes it hangs on. HeadlessRun
 * gathers the errors that the tests count, and Skinned computes in plain code where each corner
 * ends up.
 */
namespace Vantoria.Engine.Tests.Drawing;

public class AssetTests
{
    const string OwnShader = """
        //@ name Test/Own
        //@ queue 2100
        //@ float _Glow 3
        //@ texture _MainTex white
        //@ pass MAIN cull none depth write
        #ifdef PIXEL
        vec4 Pixel(Vert v) { return texture(_MainTex, v.uv) * _Glow; }
        #endif
        """;

    [Fact]
    public void A_model_comes_back_from_its_bundle()
    {
        using var run = new HeadlessRun();
        var texture = Painted().ToTexture();
        (texture.Name, texture.Wrap) = ("stripes", WrapMode2D.Repeat);
        // The queue and _Glow stay unset here, so the 2100 and 3 expected below must come from the
        // header of OwnShader.
        var material = new Material(Shader.Load(OwnShader)) { Name = "skin", MainTexture = texture, Color = new Color(1, 0.5f, 0) };
        material.SetOffset("_MainTex", new Vector2(0.25f, 0));
        material.SetKeyword(Lens.Manual, true);
        var plain = new Material(Shader.Find("Toon/Figure")!) { Name = "plain", Queue = 2222 };
        var mesh = Arm();

        var writer = new BundleWriter("model");
        var library = Shader.Find("Toon/Figure")!;
        // The texture and OwnShader are not added by hand; they come back only because the
        // material that uses them brings them along.
        foreach (var asset in (EngineObject[])[material, plain, mesh, library])
            writer.Add(asset);
        var bundle = Bundle.Open(writer.ToBytes());

        var skin = bundle.Load<Material>("skin")!;
        Assert.Equal(("Test/Own", 2100, 3f), (skin.Shader.Name, skin.Queue, skin.GetFloat("_Glow")));
        Assert.Equal((new Color(1, 0.5f, 0), new Vector2(0.25f, 0)), (skin.Color, skin.GetOffset("_MainTex")));
        Assert.True(skin.GetKeyword(Lens.Manual));
        Assert.Equal((3, 2, WrapMode2D.Repeat), (skin.MainTexture!.Width, skin.MainTexture.Height, skin.MainTexture.Wrap));
        Assert.Equal(Painted().Rgba, skin.MainTexture.Pixels());
        Assert.Equal((Shader.Find("Toon/Figure"), 2222), (bundle.Load<Material>("plain")!.Shader, bundle.Load<Material>("plain")!.Queue));

        var arm = bundle.Load<Mesh>("arm")!;
        Assert.Equal(MeshKind.Write(mesh), MeshKind.Write(arm));
        Assert.Equal(mesh.Vertices, arm.Vertices);

        // Game code compares shaders, so one of the library stays the same one, also when the bundle that packed it is unloaded.
        Assert.Same(library, bundle.Load<Shader>("Toon/Figure"));
        bundle.Unload(withAssets: true);
        // skin still holds its reference here; it equals null because an EngineObject that was
        // unloaded compares as null.
        Assert.True(library != null && skin == null);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Damaged_files_are_named_and_replaced()
    {
        using var run = new HeadlessRun();
        var mesh = MeshKind.Write(Arm());
        var writer = new BundleWriter("broken");
        writer.Add("short", "mesh", mesh[..^200]);
        writer.Add("huge", "mesh", [255, 255, 0, 0, .. mesh[4..]]);
        writer.Add("noise", "texture", [1, 2, 3, 4, 5, 6, 7, 8]);
        writer.Add("lost", "material", "{\"shader\":\"No/Such\"}"u8.ToArray());
        writer.Add("hill", "material", "{\"shader\":\"Unlit/Texture\",\"textures\":{\"_MainTex\":{\"file\":\"noise\"}}}"u8.ToArray());
        var bundle = Bundle.Open(writer.ToBytes());

        // The tuple is evaluated from the left, so the load has happened before the errors are
        // counted. Loading hill loads noise in turn, and a picture of 1 by 1 takes the place of
        // the damaged one.
        Assert.Equal((1, 1), (bundle.Load<Material>("hill")!.MainTexture!.Width, run.Errors.Count(e => e.Contains("noise"))));
        foreach (var name in (string[])["short", "huge", "lost"])
        {
            _ = name == "lost" ? (EngineObject?)bundle.Load<Material>(name) : bundle.Load<Mesh>(name);
            Assert.Single(run.Errors, e => e.Contains(name));
        }
    }

    [Fact]
    public void An_older_version_of_a_library_shader_does_not_take_its_name()
    {
        var present = Shader.Find("Unlit/Texture");

        Assert.NotSame(present, Shader.Load(OwnShader.Replace("Test/Own", "Unlit/Texture")));

        Assert.Same(present, Shader.Find("Unlit/Texture"));
    }

    [Fact]
    public void Pictures_are_written_and_read()
    {
        var picture = Painted();
        Assert.Equal(picture.Rgba, PictureFile.Decode(picture.ToPng()));
        // More colours than a small file can name.
        var rich = new Picture(41, 17);
        // 37 is odd, so the bytes take all 256 values before they repeat. The second term shifts
        // each further run of 256 bytes by 11; without it the picture would repeat after 64 pixels
        // and hold only 64 colours.
        for (var i = 0; i < rich.Rgba.Length; i++)
            rich.Rgba[i] = (byte)(i * 37 + i / 256 * 11);
        Assert.Equal(rich.Rgba, PictureFile.Decode(rich.ToPng()));
        Assert.Equal(CardPicture.Make(rich.Rgba, rich.Width, rich.Height), CardPicture.Read(rich.ToPng(), rich.Width, rich.Height));

        // Larger than a block and no multiple of it.
        var sky = new Picture(37, 21);
        // The wave depends on column and channel only and stays between 40 and 200, smooth enough
        // for a lossy format. Alpha is 255 because JPEG keeps none.
        for (var i = 0; i < sky.Rgba.Length; i++)
            sky.Rgba[i] = (byte)(i % 4 == 3 ? 255 : 120 + 80 * MathF.Sin(i / 4 % 37 / 9f + i % 4));
        var read = PictureFile.Decode(sky.ToJpeg(90))!;
        Assert.True(sky.Rgba.Zip(read, (a, b) => Math.Abs(a - b)).Max() < 12);
        Assert.True(sky.ToJpeg(20).Length < sky.ToJpeg(90).Length);

        // A file that claims to be larger than any graphics card supports is not unpacked.
        var bomb = picture.ToPng();
        (bomb[16], bomb[20]) = (1, 1);
        // Bytes 16 and 20 are the highest of the PNG's width and height, so the file now claims
        // 16,777,219 by 16,777,218 pixels.
        Assert.Null(Texture.FromBytes(bomb));
        Assert.Null(Texture.FromBytes([0xFF, 0xD8, 0xFF]));
        // Cut off behind its pixels.
        Assert.Null(PictureFile.Decode(picture.ToPng()[..^12]));
    }

    [Fact]
    public void A_mesh_follows_another_skeleton_by_its_bones_names()
    {
        using var run = new HeadlessRun();
        var mesh = Arm();
        var (own, other) = (Skeleton(), Skeleton());
        other.Child("Tail").At(3, 3, 3);
        own.At(0, 0, 0);
        foreach (var o in (SceneObject[])[own, other])
            o.Transform.FindBelow("Lower")!.LocalEuler = new Vector3(0, 0, 60);

        var dress = new SceneObject("Dress").At(50, 0).With<SkinnedMeshRenderer>();
        (dress.SharedMesh, dress.Bones) = (mesh, [.. mesh.BoneNames.Select(own.Transform.FindBelow)]);
        // The bind matrix takes the hand from (0, 2, 0) to (0, 1, 0), the turn by 60 degrees takes
        // it to (-0.866, 0.5, 0), and the elbow's height adds 1: (-0.866, 1.5, 0).
        var before = Skinned(dress);
        dress.Bones = [.. dress.Bones.Select(b => other.Transform.FindBelow(b!.Name))];
        Assert.Equal(before, Skinned(dress));
        // The hand lies where the turned lower arm ends.
        Assert.True(Vector3.Distance(before[^1], new Vector3(-MathF.Sin(MathF.PI / 3), 1.5f, 0)) < 0.001f);

        // A missing bone counts as the renderer's own node.
        dress.Bones = [null, null];
        Assert.True(Skinned(dress)[0].X > 49);
    }

    /// <summary>
    /// WriteMatrices fills three rows for each bone, and each corner is multiplied by the rows of
    /// its first bone alone. That is right only for corners that hang on one bone with full weight,
    /// as those of Arm do.
    /// </summary>
    static Vector3[] Skinned(SkinnedMeshRenderer renderer)
    {
        var m = new Vector4[Mesh.MaximumBones * 3];
        renderer.WriteMatrices(renderer.SharedMesh!, m);
        return [.. renderer.SharedMesh!.Packed.ToArray().Select(v =>
        {
            var at = (int)(v.Bones & 255) * 3;
            var p = new Vector4(v.Place, 1);
            return new Vector3(Vector4.Dot(m[at], p), Vector4.Dot(m[at + 1], p), Vector4.Dot(m[at + 2], p));
        })];
    }

    static SceneObject Skeleton()
    {
        var root = new SceneObject("Root");
        root.Child("Upper").Child("Lower").At(0, 1);
        return root;
    }

    /// <summary>Three corners: shoulder, elbow, hand, one unit apart.</summary>
    static Mesh Arm()
    {
        // Names and matrices stand in the order of the bone numbers. The second matrix takes away
        // the height of 1 at which Skeleton puts Lower, so an unbent arm keeps its shape.
        var mesh = Mesh.Build(
            [new() { Weights = 255 }, new() { Place = new(0, 1, 0), Bones = 1, Weights = 255 },
                new() { Place = new(0, 2, 0), Bones = 1, Weights = 255 }],
            [[0, 1, 2]], ["Upper", "Lower"], [Matrix4x4.Identity, Matrix4x4.CreateTranslation(0, -1, 0)]);
        mesh.Name = "arm";
        return mesh;
    }

    /// <summary>
    /// Bytes wrap after 255: 7 * 37 = 259 gives 3. Alpha varies as well, so a format that lost it
    /// would be noticed.
    /// </summary>
    static Picture Painted()
    {
        var picture = new Picture(3, 2);
        for (var i = 0; i < picture.Rgba.Length; i++)
            picture.Rgba[i] = (byte)(i * 37);
        return picture;
    }
}
