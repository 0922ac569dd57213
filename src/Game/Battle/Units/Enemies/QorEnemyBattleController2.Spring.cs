namespace Vantoria.Game.Battle.Units.Enemies;

// A spring holds some enemies in their place. Hits wear it down, and the enemy's turns let it grow again.
public partial class QorEnemyBattleController2
{
    /// <summary>Templates give strengths on a scale of their own.</summary>
    internal const float springPowerUnity5 = 4.304f, springDamperUnity5 = 7.11f;

    /// <summary>Nothing moves while the world holds its breath.</summary>
    const float HitStopDamper = 1_000_000;

    /// <summary>Hits weaken the spring.</summary>
    public bool damageSpringJoint;

    /// <summary>Lowest value after a hit, and the recovery in each turn.</summary>
    public float minSpringPower, recoverySpringPower;

    internal SpringJoint? mySpringJoint;
    internal float maxSpringPower;

    [Passing]
    float oldSpringDamper;

    void SetUpSpring()
    {
        mySpringJoint = Object.Get<SpringJoint>();
        if (mySpringJoint == null || !damageSpringJoint)
            return;
        mySpringJoint.Spring *= springPowerUnity5;
        mySpringJoint.Damper *= springDamperUnity5;
        maxSpringPower = mySpringJoint.Spring;
    }

    /// <summary>Restores strength at the start of the enemy's turn. False when it has all of it.</summary>
    public bool RecoverySpring()
    {
        if (!damageSpringJoint || mySpringJoint.Alive() is not { } joint || joint.Spring >= maxSpringPower)
            return false;
        ChangeSpring(joint, recoverySpringPower * springPowerUnity5);
        return true;
    }

    void WeakenSpring(float damage, bool dead)
    {
        if (mySpringJoint.Alive() is not { } joint)
            return;
        if (dead)
        {
            joint.Spring = 0;
            joint.ConnectedBody = null;
            GetRigidbody()?.UseGravity = true;
        }
        else if (damageSpringJoint && GetMaxHp() is > 0 and var most)
        {
            ChangeSpring(joint, -damage / most * (maxSpringPower - minSpringPower * springPowerUnity5));
        }
    }

    void ChangeSpring(SpringJoint joint, float change)
    {
        // A template may name a least strength above that of the joint.
        var least = Math.Min(minSpringPower * springPowerUnity5, maxSpringPower);
        joint.Spring = Math.Clamp(joint.Spring + change, least, maxSpringPower);
    }

    public override void NotifyStartHitStop()
    {
        if (mySpringJoint.Alive() is { Damper: not HitStopDamper } joint)
            (oldSpringDamper, joint.Damper) = (joint.Damper, HitStopDamper);
    }

    public override void NotifyEndHitStop()
    {
        if (mySpringJoint.Alive() is { Damper: HitStopDamper } joint)
            joint.Damper = oldSpringDamper;
    }
}
