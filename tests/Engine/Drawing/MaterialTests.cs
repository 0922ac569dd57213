/*
 * Checks how materials find their values, how scene lights reach them, and when a renderer makes
 * its own copies. Each test opens a HeadlessRun and gets its materials from Made, which looks a
 * shader up by name. Global shader values, lights and objects belong to state outside the test, so
 * the run has to exist before the first material and is disposed last.
 */
namespace Vantoria.Engine.Tests.Drawing;

public class MaterialTests
{
    static Material Made(string shader) => new(Shader.Find(shader)!);

    [Fact]
    public void A_value_is_read_from_the_material_then_from_all_then_from_the_shader()
    {
        using var run = new HeadlessRun();
        // The three sources are filled from weakest to strongest: the shader's own white, then the
        // global black, then the material's red. Each step must hide the one before it.
        var material = Made("Paper/Layer Tint");
        Assert.Equal(Color.White, material.GetColor("_BgCol"));

        Shader.SetGlobalColor("_BgCol", Color.Black);
        Assert.Equal(Color.Black, material.GetColor("_BgCol"));

        material.SetColor("_BgCol", new Color(1, 0, 0));
        Assert.Equal(new Color(1, 0, 0), material.GetColor(Shader.PropertyId("_BgCol")));

        // Kept by a shader that does not know it, and there again with the next one.
        material.Shader = Shader.Find("Toon/Figure")!;
        Assert.False(material.Has("_BgCol"));
        Assert.Equal(new Color(1, 0, 0), material.GetColor("_BgCol"));
        Assert.Equal(0, material.GetFloat("_NeverSet"));
    }

    [Fact]
    public void Toys_stand_in_the_light_that_was_switched_on_last_and_in_the_one_before_when_it_goes()
    {
        using var run = new HeadlessRun();
        var toy = Made("Toon/Figure");
        var day = new SceneObject("Day").Add<PlaceLight>();
        day.Light = Color.Black;
        day.Enabled = false;
        day.Enabled = true;
        // Night is switched on after Day and its Light is left unset, so the toy reads white; with
        // Night off, Day's black counts again.
        var night = new SceneObject("Night").Add<PlaceLight>();
        Assert.Equal(Color.White, toy.GetColor("_LightCol"));
        night.Enabled = false;
        Assert.Equal(Color.Black, toy.GetColor("_LightCol"));
    }

    [Fact]
    public void A_texture_keeps_its_place_when_it_is_exchanged()
    {
        using var run = new HeadlessRun();
        var material = Made("Unlit/Texture");
        // The offset is set before there is a texture, and the scale is never set, so it must read
        // as one.
        material.SetOffset("_MainTex", new Vector2(0.5f, 0.25f));
        material.MainTexture = Texture.White;

        Assert.Equal((new Vector2(0.5f, 0.25f), Vector2.One), (material.GetOffset("_MainTex"), material.GetScale("_MainTex")));
        Objects.DestroyNow(material.MainTexture);
        Assert.True(material.MainTexture == null);
    }

    [Fact]
    public void A_renderer_copies_its_materials_when_they_are_first_read()
    {
        using var run = new HeadlessRun();
        var (shared, other) = (Made("Toon/Figure"), Made("Toon/Face"));
        var a = run.Make<MeshRenderer>(r => r.SharedMaterials = [shared, other]);
        var b = run.Make<MeshRenderer>(r => r.SharedMaterials = a.SharedMaterials);

        // Reading Material gives a its own copies, so the black does not reach b, which still
        // holds the shared one. The second slot is copied by the same reading, although only the
        // first was asked for.
        a.Material!.Color = Color.Black;
        Assert.Equal(Color.White, b.SharedMaterial!.Color);
        Assert.Same(a.Material, a.SharedMaterial);
        Assert.NotSame(other, a.SharedMaterials[1]);

        // An assigned material is used as it is, and copied by the next reading.
        var kept = a.Materials[1];
        a.Material = shared;
        Assert.Same(shared, a.SharedMaterial);
        Assert.NotSame(shared, a.Material);
        // The second slot already held a's own copy, so the new reading leaves it alone.
        Assert.Same(kept, a.Materials[1]);
        Assert.Same(shared, b.SharedMaterial);
    }
}
