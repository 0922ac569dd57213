namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Can change the course of its unit when it bumps into something, too.</summary>
public class QorSkillCollisionElement3 : QorSkillCollisionElement2
{
    /// <summary>The skill that follows runs beside others.</summary>
    public bool useParallelSkill;

    public bool useMultiplyVector;

    /// <summary>Share of the speed that remains on each axis.</summary>
    public Vector3 multiplyVector;

    /// <summary>Turns on the unit's gravity from then on.</summary>
    public bool useGravity;

    protected override void ChangeCourse(QorBattleController2 unit)
    {
        if (unit.myRigidbody.Alive() is not { IsKinematic: false } body)
            return;
        if (useMultiplyVector)
            body.Velocity *= multiplyVector;
        if (useGravity)
            body.UseGravity = true;
    }

    protected override void StartSkill(QorSkillManager2 manager, QorBattleController2 unit)
    {
        if (useParallelSkill)
        {
            manager.ExecParallelAssetSkill(GetTopOwnerID(), manager.uniqueID, ganerateSkillAssetName, unit.GetAtkPower(), unit.GetAtkAttribute(),
                unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0);
        }
        else
        {
            base.StartSkill(manager, unit);
        }
    }
}
