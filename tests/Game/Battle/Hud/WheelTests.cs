using Vantoria.Game.Battle.Hud;

namespace Vantoria.Game.Tests.Battle.Hud;

public class WheelTests
{
    static QorBattleRouletteGUI Wheel(HeadlessRun run, int members)
    {
        var wheel = run.Make<QorBattleRouletteGUI>(w =>
        {
            w.roulette = w.Object.Child("Wheel");
            w.panelTween = w.Object.With<PositionTween>(t => (t.From, t.Duration, t.Enabled) = (w.startPos, 0.1f, false));
            w.iconTemplate = Author.Template("Face", o => o.With<QorBattleRouletteIcon>());
            w.nameLabel = w.Object.Child("Name").With<Label>();
        });
        for (var id = 1; id <= members; id++)
            wheel.AddIcon(id, id, 10 + id, "Member " + id, 0, false, 0, 0);
        return wheel;
    }

    static float[] Places(QorBattleRouletteGUI wheel) => [.. wheel.idlist.Select(id => wheel.members[id].Angle)];

    [Fact]
    public void Members_stand_on_both_sides_of_the_first_and_close_up()
    {
        using var run = new HeadlessRun();
        var wheel = Wheel(run, 5);
        Assert.Equal([0, 20, -20, 40, -40], Places(wheel));

        wheel.DelIcon(2);
        Assert.Equal([0, 20, -20, 40], Places(wheel));
        wheel.AllDelIcon();
        run.Frames(2);
        Assert.Equal((0, 0), (wheel.GetIconNum(), wheel.selectIconId));
    }

    [Fact]
    public void The_wheel_comes_to_rest_at_the_member_it_is_turned_to()
    {
        using var run = new HeadlessRun();
        var wheel = Wheel(run, 5);
        wheel.Open();
        run.Seconds(0.5f);
        Assert.Equal("Member 1", wheel.nameLabel!.Text);

        wheel.RotateToCharacter(5);
        run.Seconds(3);
        Assert.Equal((5, "Member 5"), (wheel.selectIconId, wheel.nameLabel.Text));
        // Faces stay upright, and the chosen one is the largest.
        var faces = wheel.idlist.Select(id => wheel.members[id].Icon!.Transform).ToArray();
        Assert.All(faces, face => Assert.Equal(1, face.Rotation.W, 0.001f));
        Assert.Equal(faces[4], faces.MaxBy(face => face.LocalScale.X));
    }

    [Theory]
    [InlineData(9, 1)]    // back to where it was
    [InlineData(11, 3)]    // on to the next
    [InlineData(49, 5)]    // never beyond the last
    public void A_wheel_that_is_let_go_between_two_members_takes_the_nearer_one(float turned, int chosen)
    {
        using var run = new HeadlessRun();
        var wheel = Wheel(run, 5);
        wheel.AdjustRouletteRotation(wheel.nowAngle + turned);
        run.Seconds(3);
        Assert.Equal(chosen, wheel.selectIconId);
    }
}
