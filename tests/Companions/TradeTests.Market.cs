/*
 * Tries four sellers whose skills leave their place, go from foe to foe or answer blows with what
 * they carry. The tests pass a callback to the timed Tap and gather in each frame what the end
 * would not show: how long the field stood still, who was aimed at, how many shells were at home.
 * Two of them end with the next turn or the next wave, because what a seller leaves behind or
 * wakes up from depends on it.
 */
using Vantoria.Game.Battle.Families.Terraces;

namespace Vantoria.Content.Tests.Companions;

// Skills of the women of the Terraces who sell things.
public sealed partial class TradeTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_field_stands_still_while_the_shade_keeper_visits_the_strongest_and_goes_on_in_any_case(bool hasSkill)
    {
        var lilac = (QorBC563GirlsPlayerBattleController)Begin("Lilac");
        var strongest = battle.enemyUnits[^1];
        // Made a boss, the last foe on the list is the one she visits, although another stands
        // nearest.
        strongest.rare = (int)QorBattleHpGUI.RareType.Boss;
        var (before, stood, longest) = (strongest.hpPower, 0f, 0f);
        // With no skill to play, her visit must still end and let the field go on.
        if (!hasSkill)
            lilac.tapSkillNames = [];
        var (home, back) = (Foe.Transform.Position - new Vector3(0, 0, 2.6f), float.MaxValue);
        Tap(lilac, 5, () =>
        {
            // Starts over while the attack runs, so passing her old place on the way does not
            // count as coming home.
            back = lilac.Attack.IsRunning ? float.MaxValue : MathF.Min(back, Vector3.Distance(home, lilac.Transform.Position));
            // Adds up one unbroken standstill and falls to 0 when time moves. Two stops of .4 and
            // .6 seconds give a longest of .6, not 1.
            stood = battle.IsSceneTimeStop() ? stood + Time.Frame : 0;
            longest = MathF.Max(longest, stood);
        });
        Assert.InRange(longest, .3f, 2.5f);
        Assert.Equal((hasSkill, false, false), (strongest.hpPower < before, battle.IsSceneTimeStop(), lilac.IsSkillInterval()));
        Assert.True(back < .5f);
    }

    [Fact]
    public void A_sprig_stays_where_the_shade_keeper_felled_somebody_until_the_next_wave()
    {
        var lilac = (QorBC563GirlsPlayerBattleController)Begin("Lilac");
        // One hit point each, so that her blow fells somebody and a sprig is left.
        foreach (var foe in battle.enemyUnits)
            foe.hpPower = 1;
        Tap(lilac, seconds: 2);
        var sprig = lilac.donutsList[0];
        Assert.True(sprig != null);
        lilac.NortifySetupNextWaveState();
        Seconds(.1f);
        Assert.True(sprig == null);
    }

    [Fact]
    public void The_rattle_seller_goes_on_to_the_next_foe_and_stops_when_nobody_is_left()
    {
        var poppy = Begin("Poppy");
        // A set keeps each target once, so more than one entry means that she went on to another
        // foe.
        var struck = new HashSet<int>();
        Tap(poppy, 5, () => struck.Add(poppy.targetId));
        Assert.True(struck.Count > 1 && !poppy.IsSkillInterval());
        Assert.NotNull(poppy.GetBuff(BuffType.ReduceDamage));

        // The remaining hits are not played without enemies.
        foreach (var foe in battle.enemyUnits)
            foe.hpPower = 1;
        // Adds just the frames in which she is busy. Of the 5 seconds less than 1.5 may be used,
        // or she would be striking at nobody.
        var busy = 0f;
        Tap(poppy, 5, () => busy += poppy.IsSkillInterval() ? Time.Frame : 0);
        Assert.True(busy < 1.5f);
    }

    [Fact]
    public void Each_bite_brings_a_moth_and_whoever_is_felled_stands_again_with_the_next_turn()
    {
        var damask = (QorBC522GirlsPlayerBattleController)Begin("Damask", "Pell");
        // Her attack power before any moth, and the place where the timed Tap will put her.
        var (calm, home) = (damask.GetAtkPower(), Foe.Transform.Position - new Vector3(0, 0, 2.6f));
        // A board leads down from there.
        var back = float.MaxValue;
        Tap(damask, seconds: 4,
            () => back = damask.Attack.IsRunning ? float.MaxValue : MathF.Min(back, Vector3.Distance(home, damask.Transform.Position)));
        Assert.True(damask.AtkDrainPower >= 2 && damask.GetAtkPower() > calm && back < .5f);

        IsUnhurtBy(damask, Foe, 1000000);
        Assert.Equal(CharaMode.Dead, damask.nowMode);
        // Told that the turn has ended, she gets up with full hit points; time alone is not what
        // the test relies on.
        damask.NotifyTurnEnd();
        Seconds(3);
        Assert.Equal((CharaMode.Standby, damask.GetMaxHp()), (damask.nowMode, damask.hpPower));
        // Not lying there any more.
        Assert.Null(damask.GetAvatar()!.GetEnabledAnimationState()?.Name);
    }

    [Fact]
    public void A_shell_shuts_over_each_heavy_blow_and_small_ones_are_away_while_they_snap()
    {
        var coral = (QorBC547GirlsPlayerBattleController)Begin("Coral");
        // Each of the three shells stops one blow of 10,000. The blow of 10 that follows gets
        // through.
        for (var shells = 0; shells < 3; shells++)
            Assert.True(IsUnhurtBy(coral, Foe, 10000));
        Assert.False(IsUnhurtBy(coral, Foe, 10));

        // The count starts full and the height at 1, so both can go down only when a frame shows
        // less.
        var (fewest, lowest) = (coral.FUNNEL_NUM, 1f);
        Tap(coral, 3, () =>
        {
            fewest = Math.Min(fewest, coral.Funnels.ofudas.Count);
            foreach (var shell in coral.Funnels.ofudas)
                lowest = MathF.Min(lowest, shell.Transform.Position.Y - coral.Transform.Position.Y);
        });
        // No shell was at home at some moment of the skill, and all were back when it ended.
        Assert.Equal((0, coral.FUNNEL_NUM), (fewest, coral.Funnels.ofudas.Count));
        Assert.True(lowest > 0, $"They turn through the ground, {lowest} below her feet.");

        // Repeats the blow as often as it takes, because shells that are back again stop some of
        // them.
        while (coral.nowMode != CharaMode.Dead)
            IsUnhurtBy(coral, Foe, 1000000);
        Seconds(3);
        Assert.False(coral.Funnels.ofudaCenterTransform!.Object.Active);
    }
}
