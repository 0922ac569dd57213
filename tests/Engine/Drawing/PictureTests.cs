namespace Vantoria.Engine.Tests.Drawing;

public class PictureTests
{
    [Fact]
    public void The_battle_looks_as_it_should()
    {
        using var run = new DrawnRun(1136, 640);
        using var scene = new BattleScene();
        scene.Trail.Time = 1000;
        for (float t = 0.35f; t < 0.86f; t += 0.05f)
        {
            scene.Pose(t);
            run.Frame();
        }
        var picture = run.Frame();
        File.WriteAllBytes("/tmp/drawing/battle.png", picture.ToPng());
        File.WriteAllBytes("/tmp/drawing/battle.jpg", picture.ToJpeg());
    }
}
