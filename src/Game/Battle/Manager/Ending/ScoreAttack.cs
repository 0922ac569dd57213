namespace Vantoria.Game.Battle.Manager;

/// <summary>Counts the events that earn points in a score attack. The result screen adds them up.</summary>
internal sealed class ScoreAttack(QorBattleManager battle)
{
    const int Rank = 15;

    /// <summary>The battle is played for points.</summary>
    public bool IsPlayed => battle.battleMode != QorBattleManager.BattleMode.Preview && battle.nowStageLv == Rank;

    /// <summary>An extra wave earns none.</summary>
    public bool Counts => IsPlayed && !battle.IsExWaveBattle();

    /// <summary>Null when nothing is counted.</summary>
    public UltimateInfo? Marks => Counts ? QorDynamicStatusManager.Instance.Alive()?.BattleData?.ultimateInfo : null;

    /// <summary>Resets the number of enemies that the tapped skill of this shot defeats.</summary>
    public void BeginShot()
    {
        if (Marks is { } marks)
            (marks.TapSkillParallelKillCount, marks.TapSkillParallelKillCountEnabled) = (0, true);
    }

    public void CountTapSkillKill()
    {
        if (Marks is { TapSkillParallelKillCountEnabled: true } marks)
            marks.TapSkillParallelKillCount++;
    }

    public void EndShot()
    {
        if (Marks is not { } marks)
            return;
        marks.IsTapSkillParallelKill |= marks.TapSkillParallelKillCount > 1;
        marks.TapSkillParallelKillCountEnabled = false;
    }

    public void EndWave(int turn)
    {
        if (turn == 1)
            Marks?.IsTapSkillAllKill = true;
        EndShot();
    }

    public void NoteDamage(QorBattleController2 unit)
    {
        if (unit.myUnitType == UnitType.Player)
            Marks?.IsNoDamageStageClear = false;
    }

    public void NoteShotOf(QorPlayerBattleController2? unit)
    {
        if (unit.Alive() is not { } shot)
            return;
        if (shot.IsPlayer())
            Marks?.IsNoUsePlayerCharacter = false;
        else if (shot.IsFriend())
            Marks?.IsNoUseFriendCharacter = false;
    }
}
