namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Revives its unit with all hit points a limited number of times in each battle. Subclasses decide how often and what is shown.</summary>
public abstract partial class ReviveSystem : UnitPart
{
    const int AllHitPoints = 100;

    public QorReviveController reviveController = new() { m_InvincibleTimeSeconds = QorReviveController.Grace };

    internal QorBattleController2? ownerBC;

    public QorReviveController ReviveController => reviveController;

    /// <summary>Two systems of one unit need two.</summary>
    protected virtual string Key => "revival_count";

    /// <summary>A unit may have several, of which it uses one.</summary>
    protected virtual bool IsUsedBy(QorBattleController2 unit) => unit.GetReviveController() == reviveController;

    protected abstract int CountFor(QorBattleController2 unit);

    /// <summary>Foes know their rank later than this, and begin by themselves.</summary>
    protected override void CreationStep()
    {
        if (Unit is not QorPlayerBattleController2 member)
            return;
        member.OnBattleInitialize.Add(() => Init(member, false));
        member.OnBattleRetry.Add(() => Init(member, false));
        member.OnContinue.Add(_ => Init(member, true));
    }

    /// <summary>Restores all lives. After a continue, additional lives are kept, too.</summary>
    public void Init(QorBattleController2? unit, bool isContinue)
    {
        if (unit == null || !IsUsedBy(unit))
            return;
        ownerBC = unit;
        var count = CountFor(unit);
        reviveController.SetParameters(isContinue ? Math.Max(count, reviveController.CurrentRevivalCount) : count, AllHitPoints);
        ShowLeft(unit);
    }

    internal override void FrameStep() => reviveController.UpdateProcess(ownerBC.Alive());

    internal override IEnumerable<string> AssetNames => reviveController.GetAssetBundleNames();

    internal override void Resume(string key)
    {
        base.Resume(key);
        if (IsUsedBy(Unit))
            QorBattleResume.Instance.Alive()?.SetInt(key + Key, reviveController.CurrentRevivalCount);
    }

    internal override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (!IsUsedBy(Unit) || QorBattleResume.Instance.Alive() is not { } store)
            return;
        reviveController.CurrentRevivalCount = store.GetInt(key + Key);
        ShowLeft(Unit);
    }

    /// <summary>A unit that falls out of the stage does not come back.</summary>
    internal override void ModeChanged(CharaMode oldMode)
    {
        if (Unit.nowMode != CharaMode.Out || !IsUsedBy(Unit))
            return;
        reviveController.SetZeroRevivalCount();
        ShowLeft(Unit);
    }

    void ShowLeft(QorBattleController2 unit) =>
        QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive()?.SetRevivalNumber(unit.GetID(), reviveController.CurrentRevivalCount, true);
}
