namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Can also bring a dead unit back, ready for battle.</summary>
public class QorSkillRecoveryElement3 : QorSkillRecoveryElement2
{
    public TargetMode m_TargetMode;
    public ResurrectionMode m_ResurrectionMode;
    public DeleteBuffMode m_DeleteBuffModeOnResurrection = DeleteBuffMode.Resurrection;

    /// <summary>Seconds for which a player unit that came back keeps its direction.</summary>
    public float m_DirectionLockTimeOnResurrection;

    public enum TargetMode
    {
        None = 0,
        DeadOnly = 1,
    }

    public enum ResurrectionMode
    {
        None = 0,
        Resurrection = 1,
    }

    public enum DeleteBuffMode
    {
        None = 0,
        Resurrection = 1,
    }

    protected override bool IsRunRecovery(QorBattleController2 battleController) =>
        m_TargetMode != TargetMode.DeadOnly || battleController.nowMode == CharaMode.Dead;

    protected override void OnBeforeRecovery(QorBattleController2 battleController)
    {
        if (m_ResurrectionMode != ResurrectionMode.Resurrection || battleController.nowMode != CharaMode.Dead)
            return;
        // A dead unit takes hit points only in this mode.
        battleController.SetNowMode(CharaMode.Resurrection);
        // A revived unit counts as having had its turn, unless it is the one just shot.
        if (battleController.atkOrder != (QorBattleManager.Instance.Alive()?.GetLatestPlayerOrder() ?? -1))
            battleController.battleTurn = Math.Max(battleController.battleTurn, 1);
        battleController.mySkillManager.Alive()?.ForceEndSkill();
    }

    protected override void OnAfterRecovery(QorBattleController2 battleController)
    {
        if (m_ResurrectionMode != ResurrectionMode.Resurrection || battleController.nowMode != CharaMode.Resurrection)
            return;
        if (m_DeleteBuffModeOnResurrection == DeleteBuffMode.Resurrection)
            battleController.DeleteSkillBuff(BuffType.Resurrection, false);
        battleController.GetUp();
        if (battleController is not QorPlayerBattleController2 player)
            return;
        TurnToEnemy(player);
        TakeSummonsAlong(player);
    }

    void TurnToEnemy(QorPlayerBattleController2 player)
    {
        player.SearchingTarget();
        if (m_DirectionLockTimeOnResurrection > 0)
            player.SetDirLock(m_DirectionLockTimeOnResurrection);
        else
            player.ResetDirLockTime();
        player.ResetNextDirTime();
    }

    /// <summary>Gives the summons that replaced the player its turn order, so that they act again, too.</summary>
    static void TakeSummonsAlong(QorPlayerBattleController2 player)
    {
        if (!player.Check2ndSkillExec())
            return;
        foreach (var unit in QorBattleManager.Instance.Alive()?.summonUnits ?? [])
        {
            if (unit != null && unit is QorSummonBattleController2 { IsOverWriteObject: true } summon && summon.GetTopOwnerID() == player.GetID())
                summon.atkOrder = player.atkOrder;
        }
    }
}
