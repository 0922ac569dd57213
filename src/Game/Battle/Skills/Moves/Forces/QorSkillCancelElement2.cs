namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Cancels its skill when the battle is decided or when the skill's owner has left it.</summary>
public class QorSkillCancelElement2 : QorSkillBaseElement2
{
    /// <summary>Run priority: before the skill's other elements, so that none runs once more after the cancel.</summary>
    const int CancelFirst = 200;

    public bool battleWinLose = true;

    /// <summary>The unit that runs the skill, and the one at the top of the chain that caused it.</summary>
    public bool ownerBattleRetire, topOwnerBattleRetire;

    /// <summary>The last enemy has fallen, though its death is still being shown. Ships leave by themselves.</summary>
    protected virtual bool IsWon => Run.SelectBattleType is not (QorDynamicStatusManager.BattleType.TreasureShip
        or QorDynamicStatusManager.BattleType.ExTreasureShip) && QorBattleManager.Instance.CheckWin();

    protected virtual bool HasOwnerLeft => parentBattleController.Alive() is { } owner && !owner.IsRunning();

    public override int GetPriority() => CancelFirst;

    public override void RunElement()
    {
        if (IsLive && CheckCancel())
            CancelSkill();
    }

    protected bool CheckCancel() => (battleWinLose && IsDecided()) || (ownerBattleRetire && HasOwnerLeft)
        || (topOwnerBattleRetire && GetTopOwnerBattleController() is { } top && !top.IsRunning());

    protected virtual void CancelSkill() => parentSkill.Alive()?.EndSkill();

    bool IsDecided() => QorBattleManager.Instance.Alive() is { } battle
        && (battle.battleState is QorBattleManager.BattleState.WinWait or QorBattleManager.BattleState.Win or QorBattleManager.BattleState.WinGUI
            or QorBattleManager.BattleState.Lose or QorBattleManager.BattleState.NextWave || IsWon);
}
