/*
 * Draws the battle scene and compares whole pictures, and checks the smaller copies that
 * CardPicture makes of a picture. The scene tests set Time.Scale to 0 so that nothing moves
 * between frames; movement comes only from explicit poses. One result is held against a stored
 * picture, the other against a second drawing of the same scene with more samples.
 */
namespace Vantoria.Engine.Tests.Drawing;

public class PictureTests
{
    [Fact]
    public void A_battle_looks_like_its_stored_picture()
    {
        using var run = new DrawnRun(1136, 640);
        // The picture must not depend on the machine's pace.
        Time.Scale = 0;
        BattleScene.AddSparks();
        using var scene = new BattleScene();
        for (var t = 0.35f; t < 0.86f; t += 0.05f)
        {
            scene.Pose(t);
            run.Frame();
        }
        StoredPicture.Compare(run.Frame(), "Battle.png");
    }

    [Theory]
    [InlineData(1, 0.005)]
    [InlineData(0.5f, 0.001)]    // a camera that fills only a part of the window
    [InlineData(1.5f, 0.001)]    // and one that reaches beyond it
    public void Without_a_card_outlines_are_smooth_and_all_else_stays_sharp(float part, double least)
    {
        using var run = new DrawnRun(1136, 640);
        Time.Scale = 0;
        using var scene = new BattleScene();
        // With a part of 0.5 the camera fills the quarter that begins at (0.5, 0.5); with 1.5 it
        // begins at (-0.5, -0.5), outside the window.
        foreach (var camera in Objects.All<Camera>())
            camera.Rect = new(1 - part, 1 - part, part, part);
        var rough = run.Frame();
        Graphics.Samples = 4;
        // Nothing in the scene has changed since the rough picture, so a new one is asked for
        // explicitly.
        Window.NeedsPicture = true;

        var smooth = run.Frame();

        // At least a tenth of the hard steps must go, yet one must remain, or the whole picture
        // would be blurred.
        Assert.InRange(HardSteps(smooth), 1, HardSteps(rough) * 0.9);
        var changed = Enumerable.Range(0, rough.Width * rough.Height).Count(i => Light(rough, i) != Light(smooth, i));
        // The upper limit shrinks with the camera's area: at 0.5 it is 0.06 × 0.25, or 1.5 % of
        // the pixels.
        Assert.InRange(changed / (double)(rough.Width * rough.Height), least, 0.06 * part * part);

        static int Light(Picture picture, int pixel) => picture.Rgba[pixel * 4] + picture.Rgba[pixel * 4 + 1] + picture.Rgba[pixel * 4 + 2];

        // Pixels are compared in storage order, so the end of a row also meets the start of the
        // next, in both pictures alike.
        static int HardSteps(Picture picture) =>
            Enumerable.Range(1, picture.Width * picture.Height - 1).Count(i => Math.Abs(Light(picture, i) - Light(picture, i - 1)) > 150);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(1, 7)]
    [InlineData(5, 3)]
    [InlineData(8, 2)]
    public void SmallerCopiesOfAnySizeKeepTheColour(int width, int height)
    {
        byte[] colour = [255, 1, 128, 254];
        byte[] picture = [.. Enumerable.Repeat(colour, width * height).SelectMany(c => c)];

        var copies = CardPicture.Make(picture, width, height)!;

        // A single pixel has no smaller copy; any other size must add bytes to those of the
        // picture.
        Assert.True(copies.Length > picture.Length || width * height == 1);
        Assert.All(copies.Chunk(4), pixel => Assert.Equal(colour, pixel));
    }
}
