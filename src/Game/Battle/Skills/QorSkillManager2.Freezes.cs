namespace Vantoria.Game.Battle.Skills;

// A hit stop gives a blow its weight: for a moment the unit and its skills stand still. The other stop lasts until it is lifted, while time is
// stopped for all but one. The unit is free when neither is in force.
public partial class QorSkillManager2
{
    /// <summary>Seconds between two hit stops.</summary>
    const float LeastFreeTime = 0.05f;

    internal bool zedareTimeStopFlag;

    // Speed of the body before the stop.
    Vector3 hitStopForceVelocity, hitStopForceAngleVelocity;
    bool hitStopIsKinematic;

    bool hitStopFlag;

    /// <summary>Game time.</summary>
    float hitStopEndTime;

    public bool IsHitStop() => Object.Active && (hitStopFlag || zedareTimeStopFlag);

    /// <summary>True only during the hit stop for the weight of a hit.</summary>
    public bool IsSceneHitStop() => Object.Active && hitStopFlag;

    /// <summary>True only while time is stopped.</summary>
    public bool IsZedareHitStop() => Object.Active && zedareTimeStopFlag;

    /// <summary>Stops for so many seconds; no hit stop begins right after another one.</summary>
    public void StartHitStop(float time)
    {
        if (hitStopFlag || Time.Now < hitStopEndTime + LeastFreeTime)
            return;
        (hitStopFlag, hitStopEndTime) = (true, Time.Now + time);
        if (!zedareTimeStopFlag)
            enableHitStop();
    }

    public void EndHitStop()
    {
        if (hitStopFlag && !zedareTimeStopFlag)
            disableHitStop();
        hitStopFlag = false;
    }

    public void StartZedareTimeStop()
    {
        if (zedareTimeStopFlag)
            return;
        zedareTimeStopFlag = true;
        if (!hitStopFlag)
            enableHitStop();
    }

    public void EndZedareTimeStop()
    {
        if (!zedareTimeStopFlag)
            return;
        zedareTimeStopFlag = false;
        if (!hitStopFlag)
            disableHitStop();
    }

    void enableHitStop()
    {
        GetAvatar()?.SetAnimationSpeed(0);
        if (GetRigidbody() is { } body)
        {
            (hitStopForceVelocity, hitStopForceAngleVelocity) = (body.Velocity, body.AngularVelocity);
            // Its gravity waits meanwhile, and whoever changes that is obeyed afterwards.
            hitStopIsKinematic = body.IsKinematic;
            body.IsKinematic = true;
        }
        GetBattleController()?.PauseAttack(true);
        GetBattleController()?.NotifyStartHitStop();
    }

    void disableHitStop()
    {
        GetAvatar()?.SetAnimationSpeed(1);
        if (GetRigidbody() is { } body && !hitStopIsKinematic)
        {
            body.IsKinematic = false;
            (body.Velocity, body.AngularVelocity) = (hitStopForceVelocity, hitStopForceAngleVelocity);
        }
        GetBattleController()?.PauseAttack(false);
        GetBattleController()?.NotifyEndHitStop();
    }
}
