namespace Vantoria.Game.Battle.Manager;

// Missions of the stage, and the marks of a score attack.
public partial class QorBattleManager
{
    internal void checkMissionClear(out int zuboCount, out int zuboMission, out int coinPercent) => throw new NotImplementedException();

    public float CheckDamageMissionClear() => throw new NotImplementedException();

    internal float PtMaxHPGet() => throw new NotImplementedException();

    public bool IsScoreAttackBattle() => throw new NotImplementedException();

    public bool IsScoreAttackActivityBattle() => throw new NotImplementedException();

    internal bool ScoreAttackCheckCondition() => throw new NotImplementedException();

    internal void ScoreAttackInitializeTapSkillParallelKillCount() => throw new NotImplementedException();

    public void ScoreAttackIncrementTapSkillParallelKillCount() => throw new NotImplementedException();

    internal void ScoreAttackJudgeTapSkillParallelKill() => throw new NotImplementedException();

    internal void ScoreAttackJudgeTapSkillAllKill(int battleTurn) => throw new NotImplementedException();

    internal void ScoreAttackJudgeNoDamageStageClear(QorBattleController2 unit) => throw new NotImplementedException();

    internal void ScoreAttackJudgeNoUsePlayerAndFriendCharacter() => throw new NotImplementedException();

    public bool GetdrawStageClearTimeFlag() => drawStageClearTimeFlag;

    public bool CheckItsChallengeStage(int sid) => throw new NotImplementedException();
}
