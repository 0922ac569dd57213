using Vantoria.Content.Preview;
using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests;

/// <summary>A battle of the packed world is broken off where it keeps itself, and taken up again.</summary>
public class TakenUpBattleTests
{
    const int Seed = 2;

    [Theory]
    [InlineData(303, State.Win)]
    [InlineData(302, State.Lose)]
    public void Everybody_is_there_again_as_he_was(int stage, State end)
    {
        var kept = Keep(stage, isLost: end == State.Lose);
        Assert.Equal([State.Enter, State.Battle, State.NextWave, end], kept.Select(one => one.State).Distinct());

        // One snapshot of each kind is enough.
        TakeUp(stage, kept.DistinctBy(one => (one.State, one.Units.Contains("Poison"), one.Units.Contains("friend fell"))));
    }

    /// <summary>Doors, lanterns and cracks too.</summary>
    [Theory]
    [InlineData(204)]
    [InlineData(303)]       // a lift
    [InlineData(307)]       // a boss whose attacks come in an order
    [InlineData(10001)]
    [InlineData(10003)]
    [InlineData(18301)]
    [InlineData(201101)]
    [InlineData(201102)]
    [InlineData(202104)]    // nets that have fallen
    public void Each_wave_goes_on_with_its_gimmicks_as_they_were(int stage)
    {
        var kept = Keep(stage, isLost: false);
        // The last moment of a wave, after all its events.
        TakeUp(stage, kept.Where(one => one.State == State.Battle).GroupBy(one => one.Units[..8]).Select(wave => wave.Last()));
    }

    [Fact]
    public void Whoever_leaves_while_a_wave_comes_in_still_meets_tired_foes_in_the_dress_for_it()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), Seed);
        var dress = Dresses.All.First(dress => dress.Main == DressEffect.TiredFoes);
        Objects.First<QorBattleTest3>()!.playerPrincessItemId = dress.Id;
        var battle = Begin(ground, 101);
        var stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!;
        TakeUp(battle, 101, stored);
        Until(() => battle.nowShotPlayer != null);
        Assert.All(battle.enemyUnits, foe => Assert.True(foe.hpPower < foe.GetMaxHp()));
    }

    [Fact]
    public void Whoever_had_taken_on_another_form_is_as_healthy_as_before()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), Seed);
        var test = Objects.First<QorBattleTest3>()!;
        // With Sorrel all have more hit points.
        (test.npcJob3, test.npcJob4) = (World.Units.Named("Mother Bobbin").Job, World.Units.Named("Sorrel").Job);
        var battle = Begin(ground, 303);
        Until(() => battle.nowShotPlayer != null);
        ((QorPlayerBattleController2)battle.playerUnits.Find(unit => unit.charaJob == test.npcJob3)!).StartTransform(false, null, 0);
        battle.ResumeSnapshot(false, false);
        TakeUp(battle, 303, QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)!);
        Until(() => battle.nowShotPlayer != null);
        var table = battle.playerUnits.Find(unit => unit.charaJob == World.Units.Named("Bobbin Upright").Job)!;
        Assert.Equal(1, table.GetHpPercent());
    }

    [Fact]
    public void Whoever_rolls_on_into_the_next_turn_is_kept_where_he_comes_to_rest()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), Seed);
        var battle = Begin(ground, 303);
        var marksman = new Marksman(Sparring.Good, Seed);
        Until(() =>
        {
            marksman.Play(battle);
            return battle.battleTurn > 1 && battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set && battle.Keeper.IsKept;
        });
        var unit = battle.playerUnits.Find(unit => unit.nowMode == CharaMode.Standby)!;
        unit.GetRigidbody()!.Velocity = new(0, 0, -3);
        Until(() => !battle.Keeper.IsKept);
        Until(() => battle.Keeper.IsKept);
        Assert.Equal(unit.Transform.Position.Z, QorBattleResume.Instance.GetFloat(unit.Name + "_pos_z"), .1f);
    }

    [Fact]
    public void A_defeat_counts_once_and_its_free_continue_remains()
    {
        const int stage = 302;
        var kept = Keep(stage, isLost: true)[^1];
        using var ground = new BattleGround(SharedBundles.Packed(), Seed);
        var battle = Begin(ground, stage);
        DefeatsInRow.Lose(stage);
        for (var i = 0; i < 3; i++)
        {
            TakeUp(battle, stage, kept.Stored);
            Until(() => battle.battleOverGUI!.isWindow);
            Assert.Equal((1, i > 0), (SlotMark.Defeats.Value, battle.Defeat.IsContinueFree));
            // The program ends when the player has asked for the free continue.
            battle.Defeat.IsContinueFree = true;
            battle.ResumeSnapshot(false, false);
            kept = kept with { Stored = QorJsonDecoder.jsonEncode(QorBattleResume.Instance.resumeHt)! };
        }
    }

    static void TakeUp(int stage, IEnumerable<Kept> moments)
    {
        foreach (var one in moments)
        {
            using var ground = new BattleGround(SharedBundles.Packed(), Seed);
            var battle = Begin(ground, stage);
            TakeUp(battle, stage, one.Stored);
            Until(() => battle.battleState is State.Enter or State.NextWave or State.Win or State.Lose);
            // What lasts for a wave only falls off in the moment after the victory is kept.
            Until(() => battle.battleState != State.Win || battle.playerUnits.TrueForAll(unit => unit.buffStatus.TrueForAll(buff => buff.IsContinueWave())));
            Assert.Equal(one.Units, Units(battle));
            // Lower ones may come down from their last hop while the player already aims.
            Assert.All(one.Heights.Zip(Heights(battle)).Where(height => height.First > .5f), height => Assert.Equal(height.First, height.Second, 0.2f));
        }
    }

    static void TakeUp(QorBattleManager battle, int stage, string stored)
    {
        battle.DestroyBattle();
        Host.StepFrame();
        QorBattleResume.Instance.resumeHt = (JsonTable)QorJsonDecoder.JsonDecode(stored)!;
        battle.StartBattle(stage, 1, 0, true);
    }

    static List<Kept> Keep(int stage, bool isLost)
    {
        List<Kept> kept = [];
        HashSet<int> struck = [];
        using var ground = new BattleGround(SharedBundles.Packed(), Seed);
        var battle = Begin(ground, stage);
        var marksman = new Marksman(Sparring.Good, Seed);
        Until(() =>
        {
            // Each gimmick is struck once.
            foreach (var gimmick in battle.gimmickUnits.Where(unit => battle.battleState == State.Battle && struck.Add(unit.GetID())))
            {
                gimmick.AddDamage(new(battle.playerUnits[0], 400, AttributeType.None, PartsType.Body, gimmick.Transform.Position, false, 1, null,
                    10000, false, false, true,
                    AttackFeature.None, false, 0));
            }
            marksman.Play(battle);
            // In the second wave the party is too weak to win.
            if (isLost && battle.nowWaveIndex == 1)
            {
                battle.playerUnits.ForEach(unit => unit.hpPower = Math.Min(unit.hpPower, 1));
                battle.enemyUnits.ForEach(unit => unit.hpPower = unit.GetMaxHp());
            }
            // A new snapshot is due, but nothing writes it here.
            if (QorBattleResume.Instance is { resumeState: QorBattleResume.ResumeState.Set } snapshot)
            {
                snapshot.resumeState = QorBattleResume.ResumeState.SaveOk;
                kept.Add(new(battle.battleState, QorJsonDecoder.jsonEncode(snapshot.resumeHt)!, Units(battle), Heights(battle)));
            }
            return battle.battleState is State.WinGUI or State.Lose;
        });
        return kept;
    }

    static QorBattleManager Begin(BattleGround ground, int stage)
    {
        var test = Objects.First<QorBattleTest3>()!;
        // A companion with poison, and one whose skill runs once in a wave.
        (test.npcJob1, test.npcJob2) =
            (Array.Find(World.Units.All, unit => unit.Pattern == SkillPattern.Poison)!.Job, World.Units.Named("Copper Fortune").Job);
        var battle = ground.Begin(stage, BattleGround.LevelFor(stage));
        Until(() => battle.battleState == State.Enter);
        return battle;
    }

    static void Until(Func<bool> reached)
    {
        for (var end = Time.Now + 600; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "The battle stands still.");
    }

    /// <summary>Some hang in the air until they are thrown again. From higher up they sink there, and may still do so when they are kept.</summary>
    static float[] Heights(QorBattleManager battle) =>
        [.. battle.playerUnits.Select(unit => unit.nowMode == CharaMode.Standby && !unit.GetRigidbody()!.UseGravity
            ? Math.Min(unit.Transform.Position.Y, 2.9f) : 0)];

    /// <summary>Hit points are kept as whole numbers. A door that was just folding up is folded afterwards.</summary>
    static string Units(QorBattleManager battle) => $"wave {battle.nowWaveIndex}, turn {battle.battleTurn}\n" + string.Join('\n',
        battle.playerUnits.Concat(battle.enemyUnits).Select(unit => unit.Name + (unit.IsRunning() ? $" {Math.Max((int)unit.hpPower, 1)}" : " fell")
            + (unit.IsDead() && unit.GetAllBelow<Collider>(inactive: true).Any(body => body.Object.Layer == (int)Layer.Enemy) ? " in the way" : "")
            + string.Concat(unit.buffStatus.Select(buff => $" {buff.buffType} {buff.restTurn}"))
            + (unit is QorExEnemyBattleController2 boss ? string.Concat(boss.exNormalSkillSets.Select(attacks => $" {attacks.State}")) : "")))
        + string.Concat(battle.gimmickUnits.Select(unit =>
            $"\n{unit.Name} {(unit.IsDead() ? "is gone" : $"{(int)unit.hpPower} {unit.Transform.Position:0.0}{(unit.Transform.LocalScale.Y < .9f ? " folded" : "")}")}"
                + (unit is QorPotGimmick lift ? $" {lift.heights.State}" : "")));

    sealed record Kept(State State, string Stored, string Units, float[] Heights);
}
