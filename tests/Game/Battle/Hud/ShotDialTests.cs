using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Hud;

public class ShotDialTests
{
    sealed class Shooter : QorPlayerBattleController2
    {
        public readonly List<ShotRouletteResult> Results = [];

        public override void NotifyShotRouletetResult(ShotRouletteResult result) => Results.Add(result);
    }

    static ShotDial.FieldParts[] Fields => [.. Enum.GetValues<ShotRouletteResult>().Select(result => new ShotDial.FieldParts { myResult = result })];

    [Theory]
    [InlineData(0.1f, CharaMode.Shot, ShotRouletteResult.Normal)]
    [InlineData(0, CharaMode.ShotWait, null)]    // the next beat decides
    [InlineData(0.1f, CharaMode.Set, null)]    // the pull was given up
    public void The_dial_tells_its_result_once_when_the_unit_is_let_go(float spin, CharaMode next, ShotRouletteResult? expected)
    {
        using var run = new HeadlessRun(new() { Seed = 1 });
        var dial = run.Make<QorBattleShotRouletteGUI>(d => (d.fieldPartsArray, d.limitExcellent, d.limitGood) = (Fields, -1, -1));
        var shooter = run.Make<Shooter>();
        shooter.Enabled = false;
        run.Frames(1);
        shooter.nowMode = CharaMode.Pull;
        dial.SetUser(shooter);
        run.Seconds(dial.openEndTime + 0.1f + spin);

        shooter.nowMode = next;
        run.Seconds(2);
        Assert.Equal(expected == null && next == CharaMode.Set ? [] : [ShotRouletteResult.Normal], shooter.Results);
        Assert.Equal(ShotDial.SRState.None, dial.nowState);
    }

    [Theory]
    [InlineData(300, 30, 350, true)]
    [InlineData(300, 30, 10, true)]
    [InlineData(300, 30, 40, false)]
    [InlineData(-30, 30, 340, true)]
    [InlineData(-30, 30, 20, true)]
    [InlineData(55, 160, 160, true)]
    [InlineData(0, 360, 123, true)]
    public void Fields_may_reach_over_the_top_of_the_dial(float from, float to, float arrow, bool isInside) =>
        Assert.Equal(isInside, new ShotDial.FieldParts { startAngle = from, endAngle = to }.Contains(arrow));
}
