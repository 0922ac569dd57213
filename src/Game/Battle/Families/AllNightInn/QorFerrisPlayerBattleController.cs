/*
 * Checks one setting before a plain, forward or backward step and passes the call to the base only
 * if that setting allows it.
 */
namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Doze: Sleeps through his own defeat, and never takes the trouble to step back.</summary>
public partial class QorFerrisPlayerBattleController : SleepingPlayerBattleController
{
    /// <summary>
    /// DisableStep stops all three kinds, while the other two stop only their own: with
    /// DisableBackStep, plain and forward steps still go through.
    /// </summary>
    public StepSetting m_StepSetting;

    public enum StepSetting
    {
        None = 0,
        DisableStep = 1,
        DisableForwardStep = 2,
        DisableBackStep = 3,
    }

    public override void GoStepSkill()
    {
        if (m_StepSetting != StepSetting.DisableStep)
            base.GoStepSkill();
    }

    public override void GoForwardStepSkill()
    {
        if (m_StepSetting is not (StepSetting.DisableStep or StepSetting.DisableForwardStep))
            base.GoForwardStepSkill();
    }

    public override void GoBackStepSkill()
    {
        if (m_StepSetting is not (StepSetting.DisableStep or StepSetting.DisableBackStep))
            base.GoBackStepSkill();
    }
}
