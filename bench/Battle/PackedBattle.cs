using Vantoria.Content.Preview;

namespace Vantoria.Bench.Battle;

/// <summary>A benchmark in battles of the packed world, with everything that a player sees in them.</summary>
abstract class PackedBattle(string what, double mark) : Benchmark(what, mark)
{
    BattleGround? ground;

    public override bool IsOneThread => true;

    protected QorBattleManager Battle { get; private set; } = null!;

    public override void End() => ground?.Dispose();

    /// <summary>Runs the battle until the first unit can be shot.</summary>
    /// <param name="party">Jobs of the party; empty for the usual ones.</param>
    protected void Open(int stage, params ReadOnlySpan<int> party)
    {
        ground?.Dispose();
        ground = new BattleGround(PackedWorld.Folder, stage);
        if (party.Length > 0)
            BattleGround.SetParty(party);
        Battle = ground.Begin(stage, BattleGround.LevelFor(stage));
        while (Battle.battleState != QorBattleManager.BattleState.Battle || Battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set })
            Host.StepFrame();
    }
}
