namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Brings its unit back with all hit points, some times in each battle. How often, and what is seen of it, its kinds know.</summary>
public abstract partial class ReviveSystem
{
    const int AllHitPoints = 100;

    public QorReviveController reviveController = new();

    internal QorBattleController2? ownerBC;

    public QorReviveController ReviveController => reviveController;

    /// <summary>Two systems of one unit need two.</summary>
    protected virtual string Key => "revival_count";

    /// <summary>A unit may have several, of which it uses one.</summary>
    protected virtual bool IsUsedBy(QorBattleController2 unit) => unit.GetReviveController() == reviveController;

    protected abstract int CountFor(QorBattleController2 unit);

    /// <summary>When the unit is made: from then on this hears by itself when a battle begins, goes on or is taken up again.</summary>
    public void Serve(QorBattleController2 unit)
    {
        unit.OnChangedCharaMode.Add(_ => LeaveWith(unit));
        unit.OnResume.Add(key => Resume(unit, key));
        unit.OnLateRecovery.Add(key => Recovery(unit, key));
        if (unit is not QorPlayerBattleController2 member)
        {
            Init(unit, false);
            return;
        }
        member.OnBattleInitialize.Add(() => Init(member, false));
        member.OnBattleRetry.Add(() => Init(member, false));
        member.OnContinue.Add(_ => Init(member, true));
    }

    /// <summary>All lives are there again; a continue leaves also those that were given on top.</summary>
    public void Init(QorBattleController2? unit, bool isContinue)
    {
        if (unit == null || !IsUsedBy(unit))
            return;
        ownerBC = unit;
        var count = CountFor(unit);
        reviveController.SetParameters(isContinue ? Math.Max(count, reviveController.CurrentRevivalCount) : count, AllHitPoints);
        ShowLeft(unit);
    }

    /// <summary>In each frame.</summary>
    public void Update() => reviveController.UpdateProcess(ownerBC.Alive());

    /// <summary>The unit stands again.</summary>
    public virtual void NotifyRevive() { }

    public virtual List<string> GetAssetBundleNames() => reviveController.GetAssetBundleNames();

    void Resume(QorBattleController2 unit, string key)
    {
        if (IsUsedBy(unit))
            QorBattleResume.Instance.Alive()?.SetInt(key + Key, reviveController.CurrentRevivalCount);
    }

    void Recovery(QorBattleController2 unit, string key)
    {
        if (!IsUsedBy(unit) || QorBattleResume.Instance.Alive() is not { } store)
            return;
        reviveController.CurrentRevivalCount = store.GetInt(key + Key);
        ShowLeft(unit);
    }

    /// <summary>Who falls out of the stage does not come back.</summary>
    void LeaveWith(QorBattleController2 unit)
    {
        if (unit.nowMode != CharaMode.Out || !IsUsedBy(unit))
            return;
        reviveController.SetZeroRevivalCount();
        ShowLeft(unit);
    }

    void ShowLeft(QorBattleController2 unit) =>
        QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive()?.SetRevivalNumber(unit.GetID(), reviveController.CurrentRevivalCount, true);
}
