/*
 * Puts chosen companions into a battle of the packed world and checks what their trades do when
 * they are struck. Begin sets the party, runs the battle until play starts and puts everybody on
 * standby; it must come first, since Foe and Member read the battle it leaves behind. IsUnhurtBy
 * then strikes a unit directly, without waiting for an enemy's turn.
 */
using Vantoria.Content.Preview;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests;

/// <summary>What companions do because of their trades, as a player would tell it.</summary>
public sealed class TradeTests : IDisposable
{
    const int Stage = 307, Level = 10;

    readonly BattleGround ground = new(BoutTests.Packed(), seed: 1);

    /// <summary>
    /// Null until Begin has run; Foe and Member can't be used before that.
    /// </summary>
    QorBattleManager battle = null!;

    QorBattleController2 Foe => battle.enemyUnits[0];

    public void Dispose() => ground.Dispose();

    [Theory]
    [InlineData("Tansy")]
    [InlineData("Bramble")]
    public void What_stands_around_them_takes_blows_and_is_there_again_before_the_next_shot(string name)
    {
        var unit = Begin(name);
        Assert.True(IsUnhurtBy(unit, Foe));
        Assert.False(IsUnhurtBy(unit, Foe));

        unit.SetNowMode(CharaMode.RouletteWait);
        Assert.True(IsUnhurtBy(unit, Foe));
    }

    [Fact]
    public void A_blow_on_the_raft_racer_comes_back()
    {
        // The tuple is evaluated from left to right, so the battle has begun before the foe's hit
        // points are read.
        var (otter, before) = (Begin("Otter"), Foe.hpPower);
        Assert.False(IsUnhurtBy(otter, Foe));
        Assert.True(Foe.hpPower < before);
    }

    [Fact]
    public void The_door_guard_shields_who_stands_behind_him_and_keeps_poison_out()
    {
        var gorse = Begin("Gorse", "Tam", "Pell");
        // Tam stands 2 behind Gorse and Pell 9 in front of him, so only Tam may get the guard.
        // Gorse himself is still hurt by a blow.
        var place = gorse.Transform.Position;
        (Member("Tam").Transform.Position, Member("Pell").Transform.Position) = (place - new Vector3(0, 0, 2), place + new Vector3(0, 0, 9));

        Assert.False(gorse.CheckAddBuff(BuffType.Poison));

        Assert.NotNull(Member("Tam").GetBuff(BuffType.Guard));
        Assert.Null(Member("Pell").GetBuff(BuffType.Guard));
        Assert.False(IsUnhurtBy(gorse, Foe));
    }

    /// <returns>The first of them, on the field.</returns>
    QorPlayerBattleController2 Begin(params string[] names)
    {
        BattleGround.SetParty([.. names.Select(name => World.Units.Named(name).Job)]);
        battle = ground.Begin(Stage, Level, hasHelper: false);
        // The battle state alone isn't enough: the roulette must be open too. The wait fails after
        // 60 seconds of game time.
        for (var end = Time.Now + 60; battle.battleState != State.Battle || !battle.rouletteFlag; Host.StepFrame())
            Assert.True(Time.Now < end, "The battle does not begin.");
        foreach (var unit in battle.playerUnits)
            unit.SetNowMode(CharaMode.Standby);
        Host.StepFrame();
        return Member(names[0]);
    }

    QorPlayerBattleController2 Member(string name) =>
        (QorPlayerBattleController2)battle.playerUnits.First(unit => unit.GetJob() == World.Units.Named(name).Job);

    static bool IsUnhurtBy(QorBattleController2 struck, QorBattleController2 assailant)
    {
        var before = struck.hpPower;
        // The unit's defence is added to the 100, so that it can't swallow the blow by itself.
        // Unchanged hit points then mean that something else took it.
        struck.AddDamage(new(assailant, 100 + struck.defPower, AttributeType.None, PartsType.Body, struck.GetTargetPoint(), false, 1, null,
            Game.Battle.Units.Chance.Sure, false, false, false, AttackFeature.None, false, 0));
        return struck.hpPower == before;
    }
}
