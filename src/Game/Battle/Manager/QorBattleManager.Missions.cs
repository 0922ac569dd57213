/*
 * Keeps the marks of a score attack in BattleRecord.ultimateInfo and tells whether the battle is
 * one. The kills of a tap skill are counted in a fixed order: Initialize opens the count,
 * Increment raises it, and a Judge method closes it. Other marks are withdrawn when a player's
 * unit is hit or a player or friend character takes a shot.
 */
namespace Vantoria.Game.Battle.Manager;

// Missions of the stage, and the marks of a score attack.
public partial class QorBattleManager
{
    const int ScoreAttackLevel = 15;

    internal void checkMissionClear(out int zuboCount, out int zuboMission, out int coinPercent) => throw new NotImplementedException();

    public float CheckDamageMissionClear() => throw new NotImplementedException();

    /// <summary>
    /// Units that are gone add 0 to the sum.
    /// </summary>
    internal float PtMaxHPGet() => playerUnits.Sum(unit => unit.Alive()?.GetMaxHp() ?? 0);

    public bool IsScoreAttackBattle() => battleMode != BattleMode.Preview && nowStageLv == ScoreAttackLevel;

    public bool IsScoreAttackActivityBattle() => IsScoreAttackBattle() && !IsExWaveBattle();

    /// <summary>
    /// The methods below write to ultimateInfo relying on this check, so a new one should ask it
    /// first.
    /// </summary>
    internal bool ScoreAttackCheckCondition() => IsScoreAttackActivityBattle() && QorDynamicStatusManager.Instance.Alive()?.BattleData?.ultimateInfo is not null;

    internal void ScoreAttackInitializeTapSkillParallelKillCount()
    {
        if (!ScoreAttackCheckCondition())
            return;
        BattleRecord.ultimateInfo.TapSkillParallelKillCount = 0;
        BattleRecord.ultimateInfo.TapSkillParallelKillCountEnabled = true;
    }

    public void ScoreAttackIncrementTapSkillParallelKillCount()
    {
        if (ScoreAttackCheckCondition() && BattleRecord.ultimateInfo.TapSkillParallelKillCountEnabled)
            BattleRecord.ultimateInfo.TapSkillParallelKillCount++;
    }

    /// <summary>Ends the count of one shot.</summary>
    internal void ScoreAttackJudgeTapSkillParallelKill()
    {
        if (!ScoreAttackCheckCondition())
            return;
        var score = BattleRecord.ultimateInfo;
        // Needs at least two kills: a count of 1 leaves the mark alone, 2 sets it. Because of |= a
        // weaker later shot can't take it back.
        score.IsTapSkillParallelKill |= score.TapSkillParallelKillCount > 1;
        score.TapSkillParallelKillCountEnabled = false;
    }

    internal void ScoreAttackJudgeTapSkillAllKill(int battleTurn)
    {
        if (!ScoreAttackCheckCondition())
            return;
        // Only the first turn earns this mark, but the count is closed in any turn.
        if (battleTurn == 1)
            BattleRecord.ultimateInfo.IsTapSkillAllKill = true;
        ScoreAttackJudgeTapSkillParallelKill();
    }

    internal void ScoreAttackJudgeNoDamageStageClear(QorBattleController2 unit)
    {
        if (unit.myUnitType == UnitType.Player && ScoreAttackCheckCondition())
            BattleRecord.ultimateInfo.IsNoDamageStageClear = false;
    }

    internal void ScoreAttackJudgeNoUsePlayerAndFriendCharacter()
    {
        // Without a present shooter there is nobody to judge, so both marks stay.
        if (nowShotPlayer.Alive() is not { } shot || !ScoreAttackCheckCondition())
            return;
        if (shot.IsPlayer())
            BattleRecord.ultimateInfo.IsNoUsePlayerCharacter = false;
        else if (shot.IsFriend())
            BattleRecord.ultimateInfo.IsNoUseFriendCharacter = false;
    }

    public bool GetdrawStageClearTimeFlag() => drawStageClearTimeFlag;

    public bool CheckItsChallengeStage(int sid) => throw new NotImplementedException();
}
