using Vantoria.Content;
using Vantoria.Content.Hud;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Battle.Hud.Life;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Hud;

public sealed class UnitBarTests
{
    /// <summary>Effects that weaken alike share a sign.</summary>
    [Theory]
    [InlineData("Poison 0", BuffType.Poison)]
    [InlineData("Stun 0, DefenceDown 25", BuffType.DefenceDownOneTurn, BuffType.Stun)]
    [InlineData("Burn 0, AttackDown 25, DefenceDown 50", BuffType.DefenceDown, BuffType.AttackDown, BuffType.AttackDownOneTurn, BuffType.Burn)]
    [InlineData("", BuffType.Steal)]
    public void Signs_of_lasting_effects_stand_side_by_side(string signs, params BuffType[] effects)
    {
        using var units = new UnitRun();
        var bar = NewBar(units);

        bar.UpdateRightSideIcon([.. effects.Select(effect => new QorBuff2 { buffType = effect, restTurn = 2 })], null);
        Assert.Equal(signs,
            string.Join(", ",
                bar.rightSideIcons.Where(icon => icon.IsActive()).Select(icon => $"{icon.BuffType} {icon.m_IconObject!.Transform.LocalPosition.X}")));
        bar.UpdateRightSideIcon([], null);
        Assert.DoesNotContain(bar.rightSideIcons, icon => icon.IsActive());
        Assert.Empty(units.Rules.Run.Errors);
    }

    [Fact]
    public void A_sign_of_several_effects_tells_when_the_last_of_them_ends()
    {
        using var units = new UnitRun();
        var bar = NewBar(units);

        bar.UpdateRightSideIcon([new() { buffType = BuffType.DefenceDown, restTurn = 3 }, new() { buffType = BuffType.DefenceDownOneTurn, restTurn = 1 }],
            null);

        Assert.Equal(3, bar.rightSideIcons.Single(icon => icon.IsActive()).m_NumberAnimationGUI!.GetNowNumber());
    }

    [Fact]
    public void The_bonus_against_bosses_is_told_anew_when_it_grows()
    {
        using var units = new UnitRun();
        var bar = NewBar(units);

        bar.ShowGiantKillingIcon(true, 115, false);
        bar.ShowGiantKillingIcon(true, 140, false);

        Assert.Equal(140, bar.giantKilling.number!.GetNowNumber());
    }

    /// <summary>Above each other, but where the battle's own gauges begin.</summary>
    [Theory]
    [InlineData(999, 200, 232, 264)]
    [InlineData(240, 200, 232, 168)]
    [InlineData(200, 200, 168, 136)]
    public void Names_of_units_who_stand_together_can_all_be_read(float highest, float first, float second, float third)
    {
        using var run = new HeadlessRun();
        Objects.Instantiate(Author.Template("Bars", UnitBars.Build), new SceneObject("Screen").Transform);
        var template = Objects.First<QorBattleHpManagerGUI>()!.charaHpTemplate!;
        var bars = new[] { "Nell", "Peasy and Posy", "Gourd" }.Select(name =>
        {
            var bar = Objects.Instantiate(template, new SceneObject(name).Transform).Get<QorBattleHpGUI>()!;
            bar.SetName(name);
            return bar;
        }).ToArray();
        var rows = new BarRows();
        float[] heights = [];
        for (var frame = 0; frame < 60; frame++)
        {
            run.Frames(1);
            rows.Clear();
            heights = [.. bars.Select((bar, i) => 200 + rows.Lift(bar, new(i * 20, 200, 0), highest))];
        }
        Assert.Equal([first, second, third], heights);

        // Whoever stands alone has the name over the head again.
        for (var frame = 0; frame < 60; frame++)
        {
            run.Frames(1);
            rows.Clear();
            heights[2] = rows.Lift(bars[2], new(40, 200, 0), highest);
        }
        Assert.Equal(0, heights[2]);
    }

    static QorBattleHpAnimation NewBar(UnitRun units)
    {
        Objects.Instantiate(Author.Template("Bars", UnitBars.Build), new SceneObject("Screen").Transform);
        units.Rules.Run.Frames(2);
        var bar = Objects.Instantiate(units.Battle.battleHpManagerGUI!.charaHpTemplate!, new SceneObject("Bar").Transform)
            .Get<QorBattleHpGUI>()!.hpAnimation!;
        bar.Init(0, 80, AttributeType.None, null, 0, null);
        return bar;
    }
}
