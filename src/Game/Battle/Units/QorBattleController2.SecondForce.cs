namespace Vantoria.Game.Battle.Units;

/// <summary>The delayed second push of skills that throw a unit.</summary>
public partial class QorBattleController2
{
    internal float skillForceEnhancePower, skillForceZEnhancePower, secondForcePower, secondForceZPower;

    internal float secondForceWaitTime;

    /// <summary>A second push is to come or has just come.</summary>
    internal bool isSecondForce;

    public void SkillSecondForce(bool force, float wait, Vector3 secondForce) => throw new NotImplementedException();

    public virtual void ResetSkillSecondForce(bool flg) => throw new NotImplementedException();

    public void ResetSkillSecondForceFlg() => throw new NotImplementedException();

    public void SetFalseSecondForceFlg() => isSecondForce = false;
}
