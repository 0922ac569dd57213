/*
 * Carries the HideFromSearch feature from its start and in sleep, and drops it on standby.
 */
namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Hidden from target searches while it sleeps.</summary>
public class QorHiddenGimmickBattleController2 : QorGimmickBattleController2
{
    protected override void StartStep()
    {
        base.StartStep();
        AddFeature(UnitFeature.HideFromSearch);
    }

    public override void SetStandbyMode(bool force)
    {
        // The feature changes only if CanChange admits the mode, and this is asked before the base
        // call acts on it.
        if (CanChange(CharaMode.Standby, force))
            DeleteFeature(UnitFeature.HideFromSearch);
        base.SetStandbyMode(force);
    }

    public override void SetSleepMode(bool force)
    {
        if (CanChange(CharaMode.Sleep, force))
            AddFeature(UnitFeature.HideFromSearch);
        base.SetSleepMode(force);
    }
}
