/*
 * Writes an atlas and a font into a bundle in memory, opens it again, and checks that sprites and
 * text measure the same as before.
 */
namespace Vantoria.Engine.Tests.Ui;

public class UiAssetTests
{
    [Fact]
    public void Atlases_and_fonts_come_back_from_a_bundle()
    {
        using var run = new HeadlessRun();
        var atlas = new Atlas { Name = "ui", PixelSize = 0.5f, Texture = new Picture(64, 32).ToTexture() };
        atlas.Texture.Name = "ui";
        atlas.SpriteList.Add(new() { Name = "paper", Outer = new(2, 4, 40, 20), Inner = new(12, 9, 20, 8) });
        var title = FontKind.ReadFolder(Path.Combine(App.ContentFolder, "Fonts"), "title");

        var writer = new BundleWriter("ui");
        writer.Add(atlas);
        writer.Add(title);
        var bundle = Bundle.Open(writer.ToBytes());

        var read = bundle.Load<Atlas>("ui")!;
        var sprite = run.Make<SlicedSprite>(s => (s.Atlas, s.SpriteName) = (read, "paper"));
        // Left 12 - 2, top 9 - 4, right 42 - 32, bottom 24 - 17, in pixels; half a unit each.
        Assert.Equal(new Vector4(10, 5, 10, 7) * 0.5f, sprite.Border);
        // Rects count from the top but texture coordinates from the bottom: 32 - 4 - 20 = 8.
        Assert.Equal(new(2 / 64f, 8 / 32f, 40 / 64f, 20 / 32f), read.ToUv(sprite.Record!.Outer));
        sprite.MakePixelPerfect();
        // 40 by 20 pixels at half a unit each.
        Assert.Equal(new(20, 10, 1), sprite.Transform.LocalScale);

        var font = bundle.Load<Font>("title")!;
        foreach (var text in (string[])["Title 題", "제목", "标题"])
            Assert.Equal(title.PrintedSize(text), font.PrintedSize(text));
        Assert.Empty(run.Errors);
    }
}
