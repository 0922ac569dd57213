using Vantoria.Content.Preview;

namespace Vantoria.Bench.Battle;

/// <summary>
/// Battles are played one after another, at least 40 times as fast as people see them. How strong companions and enemies are and where these sit must
/// not decide what is measured: each wave falls at its third kick, and the hand that throws doesn't aim.
/// </summary>
abstract class PlayedBattle(int stage, string where) : PackedBattle($"{Seconds} seconds of a battle{where}", Seconds * 1000.0 / 40)
{
    const int Seconds = 10, FramesPerSecond = 40, KicksOfWave = 3;
    const float Endless = 1e9f;

    readonly Vector3[] corners = new Vector3[1_000_000];
    Marksman marksman = null!;
    int wave, kicksBefore;

    /// <summary>With all that begins and ends meanwhile: shots, blows, turns, waves.</summary>
    public override long GarbageMark => 2048 * Seconds * FramesPerSecond;

    public override void Prepare()
    {
        Open(stage);
        marksman = new(Sparring.Good, seed: 1) { IsCareless = true };
        (wave, kicksBefore) = (0, 0);
    }

    public override void Round()
    {
        for (var end = Time.Now + Seconds; Time.Now < end;)
        {
            Host.StepFrame();
            KeepCourse();
            marksman.Play(Battle);
        }
    }

    public override void PlainRound()
    {
        for (var i = 0; i < corners.Length; i++)
            corners[i] = new Vector3(i, i, 0) * 0.5f;
    }

    public override void TidyUp()
    {
        if (Battle.battleState is QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Lose)
            Prepare();
    }

    void KeepCourse()
    {
        if (wave != Battle.nowWaveIndex)
            (wave, kicksBefore) = (Battle.nowWaveIndex, marksman.Shots);
        foreach (var unit in Battle.playerUnits)
            Give(unit, Endless);
        foreach (var unit in Battle.enemyUnits)
            Give(unit, marksman.Shots - kicksBefore < KicksOfWave ? Endless : 1);

        static void Give(QorBattleController2 unit, float hp)
        {
            if (unit != null && unit.hpMaxPower != hp && !unit.IsDead())
                unit.hpMaxPower = unit.hpPower = hp;
        }
    }
}
