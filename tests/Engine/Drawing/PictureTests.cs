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
    [InlineData(1, 1)]
    [InlineData(1, 7)]
    [InlineData(5, 3)]
    [InlineData(8, 2)]
    public void SmallerCopiesOfAnySizeKeepTheColour(int width, int height)
    {
        byte[] colour = [255, 1, 128, 254];
        byte[] picture = [.. Enumerable.Repeat(colour, width * height).SelectMany(c => c)];

        var copies = CardPicture.Make(picture, width, height)!;

        Assert.True(copies.Length > picture.Length || width * height == 1);
        Assert.All(copies.Chunk(4), pixel => Assert.Equal(colour, pixel));
    }
}
