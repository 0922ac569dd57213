namespace Vantoria.Game.Battle.Skills;

// A hit stop gives a blow its weight: for a moment the unit and its skills stand still. The other stop lasts until it is lifted, while time is
// stopped for all but one. The unit is free when neither is in force.
public partial class QorSkillManager2
{
    internal bool hitStopFlag, zedareTimeStopFlag;

    /// <summary>Game time.</summary>
    internal float hitStopEndTime;

    // How the body moved when it was stopped.
    internal Vector3 hitStopForceVelocity, hitStopForceAngleVelocity;
    internal bool hitStopForceGravity, hitStopIsKinematic;

    public bool IsHitStop() => Object.Active && (hitStopFlag || zedareTimeStopFlag);

    /// <summary>Only the stop for the weight of a hit.</summary>
    public bool IsSceneHitStop() => Object.Active && hitStopFlag;

    /// <summary>Only while time is stopped.</summary>
    public bool IsZedareHitStop() => Object.Active && zedareTimeStopFlag;

    /// <summary>For so many seconds.</summary>
    public void StartHitStop(float time) => throw new NotImplementedException();

    public void EndHitStop() => throw new NotImplementedException();

    public void StartZedareTimeStop() => throw new NotImplementedException();

    public void EndZedareTimeStop() => throw new NotImplementedException();
}
