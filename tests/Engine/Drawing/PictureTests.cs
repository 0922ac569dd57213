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
        for (float t = 0.35f; t < 0.86f; t += 0.05f)
        {
            scene.Pose(t);
            run.Frame();
        }
        StoredPicture.Compare(run.Frame(), "Battle.png");
    }
}
