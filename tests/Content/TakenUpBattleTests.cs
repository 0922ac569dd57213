/*
 * Plays a seeded battle to its end, notes each state it stores for resuming together with a
 * description of its units, and then resumes from those notes in fresh battles. Keep gathers the
 * notes, Begin brings both kinds of battle to the same start, and Units turns the wave, turn, hit
 * points and buffs into text that can be compared. Stage and Seed are shared, so both sides begin
 * alike.
 */
using Vantoria.Content.Preview;
using Vantoria.Content.World;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Tests;

/// <summary>A battle of the packed world is broken off where it keeps itself, and taken up again.</summary>
public class TakenUpBattleTests
{
    const int Stage = 303, Seed = 2;

    [Theory]
    [InlineData(State.Win)]
    [InlineData(State.Lose)]
    public void Everybody_is_there_again_as_he_was(State end)
    {
        var kept = Keep(isLost: end == State.Lose);
        // Distinct keeps the order of first appearance, so this also demands that the states were
        // stored in this order.
        Assert.Equal([State.Enter, State.Battle, State.NextWave, end], kept.Select(one => one.State).Distinct());

        // One of each kind says it all.
        foreach (var one in kept.DistinctBy(one => (one.State, one.Units.Contains("Poison"), one.Units.Contains("friend fell"))))
        {
            using var ground = new BattleGround(BoutTests.Packed(), Seed);
            var battle = Begin(ground);
            // The running battle is torn down and given a frame before the stored table is put in
            // place. The table must be there before StartBattle, which resumes from it.
            battle.DestroyBattle();
            Host.StepFrame();
            QorBattleResume.Instance.resumeHt = (JsonTable)QorJsonDecoder.JsonDecode(one.Stored)!;
            battle.StartBattle(Stage, 1, 0, true);
            Until(() => battle.battleState is State.Enter or State.NextWave or State.Win or State.Lose);
            Assert.Equal(one.Units, Units(battle));
        }
    }

    static List<Kept> Keep(bool isLost)
    {
        List<Kept> kept = [];
        using var ground = new BattleGround(BoutTests.Packed(), Seed);
        var battle = Begin(ground);
        var marksman = new Marksman(Sparring.Good, Seed);
        JsonTable? last = null;
        Until(() =>
        {
            marksman.Play(battle);
            // In the second wave the party has no chance.
            if (isLost && battle.nowWaveIndex == 1)
            {
                // Party members are held at 1 hit point or less and enemies at full strength on
                // each frame, so the marksman can't win by luck.
                battle.playerUnits.ForEach(unit => unit.hpPower = Math.Min(unit.hpPower, 1));
                battle.enemyUnits.ForEach(unit => unit.hpPower = unit.GetMaxHp());
            }
            // The same table is seen on many frames, so only a new one is noted. It is encoded at
            // once, so that later changes to it can't alter the note.
            if (QorBattleResume.Instance.resumeHt is { Count: > 0 } table && table != last)
            {
                last = table;
                kept.Add(new(battle.battleState, QorJsonDecoder.jsonEncode(table)!, Units(battle)));
            }
            // Looked at after noting, so a table stored on the frame of the defeat is still kept.
            // A victory runs on past Win to WinGUI.
            return battle.battleState is State.WinGUI or State.Lose;
        });
        return kept;
    }

    static QorBattleManager Begin(BattleGround ground)
    {
        // A helper who poisons is chosen before the battle begins, so that buffs turn up among the
        // stored states.
        Objects.First<QorBattleTest3>()!.npcJob1 = Array.Find(World.Units.All, unit => unit.Pattern == SkillPattern.Poison)!.Job;
        var battle = ground.Begin(Stage, BattleGround.LevelFor(Stage));
        Until(() => battle.battleState == State.Enter);
        return battle;
    }

    static void Until(Func<bool> reached)
    {
        // The condition is tried before each step, so nothing moves on if it already holds. The
        // limit is 600 seconds of game time.
        for (var end = Time.Now + 600; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "The battle stands still.");
    }

    /// <summary>Hit points are kept as whole numbers.</summary>
    static string Units(QorBattleManager battle) => $"wave {battle.nowWaveIndex}, turn {battle.battleTurn}\n" + string.Join('\n',
        battle.playerUnits.Concat(battle.enemyUnits).Select(unit => unit.Name + (unit.IsRunning() ? $" {Math.Max((int)unit.hpPower, 1)}" : " fell")
            + string.Concat(unit.buffStatus.Select(buff => $" {buff.buffType} {buff.restTurn}"))));

    sealed record Kept(State State, string Stored, string Units);
}
