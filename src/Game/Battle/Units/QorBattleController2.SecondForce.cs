using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>The delayed second push of skills that throw a unit.</summary>
public partial class QorBattleController2
{
    internal float skillForceEnhancePower, skillForceZEnhancePower, secondForcePower, secondForceZPower;

    internal float secondForceWaitTime;

    /// <summary>A second push is to come or has just come.</summary>
    internal bool isSecondForce;

    /// <summary>Starts the second push; a unit that has left the field meanwhile only resets it.</summary>
    public void SkillSecondForce(bool force, float wait, Vector3 secondForce)
    {
        if (Object.Active)
            StartRoutine(PushAgain(force, wait, secondForce));
        else
            ResetSkillSecondForce(true);
    }

    public virtual void ResetSkillSecondForce(bool flg)
    {
        secondForceWaitTime = skillForceEnhancePower = skillForceZEnhancePower = secondForcePower = secondForceZPower = 0;
        if (flg)
            isSecondForce = false;
    }

    /// <summary>The push counts as new for a second.</summary>
    public void ResetSkillSecondForceFlg()
    {
        if (Object.Active)
            StartRoutine(ForgetPush());
        else
            SetFalseSecondForceFlg();
    }

    void SetFalseSecondForceFlg() => isSecondForce = false;

    IEnumerator PushAgain(bool force, float wait, Vector3 secondForce)
    {
        yield return Wait.Seconds(wait);
        if (force)
            GetSkillManager()?.GetRigidbody()?.AddImpulse(secondForce);
        ResetSkillSecondForce(false);
    }

    IEnumerator ForgetPush()
    {
        yield return Wait.Seconds(1);
        SetFalseSecondForceFlg();
    }
}
