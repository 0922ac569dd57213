using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Hud;

public sealed class SkillSwitchTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly Chooser unit;

    public SkillSwitchTests()
    {
        unit = run.Make<Chooser>();
        unit.Enabled = false;
        unit.nowMode = CharaMode.Set;
    }

    sealed class Chooser : QorPlayerBattleController2
    {
        public readonly List<int> Choices = [];

        public override void NotifyShotRouletetResult(ShotRouletteResult result) => Choices.Add((int)result);
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Each_pull_that_is_given_up_moves_on_to_the_next_skill()
    {
        var three = run.Make<QorBattleShotSkillSwitchGUI>();
        var four = run.Make<QorBattleShotSkillSwitch2GUI>(s => s.symbolObjects = [new(), new(), new(), new()]);
        three.SetResult(ShotRouletteResult.Excellent);
        three.SetUser(unit);
        GiveUp(CharaMode.Pull);
        GiveUp(CharaMode.ShotWait);
        Assert.Equal([2, 0, 1], unit.Choices);

        three.EndUsing();
        unit.Choices.Clear();
        four.SetUser(unit);
        for (var i = 0; i < 4; i++)
            GiveUp(CharaMode.Pull);
        // The first one does not hear it any more.
        Assert.Equal([0, 1, 2, 3, 0], unit.Choices);
        unit.Pull.WasInterrupted = true;
        GiveUp(CharaMode.Pull);
        Assert.Equal(0, unit.Choices[^1]);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_choice_is_fixed_with_the_shot_and_leaves_when_it_has_faded()
    {
        var root = new SceneObject("Root");
        var fading = run.Make<AlphaTween>(t => (t.Delay, t.Duration, t.Enabled) = (0.1f, 0.3f, false));
        var choice = run.Make<QorBattleShotSkillSwitchGUI>(s => (s.rootObject, s.fixedDisableTweeners) = (root, [null, fading]));
        choice.SetUser(unit);
        Turn(CharaMode.Pull);
        Turn(CharaMode.ShotWait);
        Assert.Equal(SkillSwitch.State.Fix, choice.nowState);
        Turn(CharaMode.Shot);
        run.Seconds(0.3f);
        Assert.True(root.Active);
        run.Seconds(0.2f);
        Assert.Equal((SkillSwitch.State.None, false), (choice.nowState, root.Active));

        // A new turn begins before the old shot has faded.
        Turn(CharaMode.Set);
        Turn(CharaMode.Shot);
        Turn(CharaMode.Set);
        run.Seconds(1);
        Assert.Equal((SkillSwitch.State.Open, true), (choice.nowState, root.Active));
    }

    void GiveUp(CharaMode from)
    {
        Turn(from);
        Turn(CharaMode.Set);
    }

    void Turn(CharaMode mode)
    {
        var before = unit.nowMode;
        unit.nowMode = mode;
        unit.OnChangedCharaMode.Raise(before);
    }
}
