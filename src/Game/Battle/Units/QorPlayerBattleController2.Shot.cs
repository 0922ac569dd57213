using System.Collections;

namespace Vantoria.Game.Battle.Units;

// The flight: from the kick to the first hit, the tap or the standstill.
public partial class QorPlayerBattleController2
{
    /// <summary>The unit stops where it reaches this line, for the tutorial to speak.</summary>
    public void SetTutorialStopZ(float z) => (tutorialShootStopZ, tutorialShootStopFlag) = (z, true);

    /// <summary>Whether it has reached the line.</summary>
    public bool CheckTutorialStopZ() => !tutorialShootStopFlag;

    /// <summary>It cannot be shot again for as many turns as the stage says.</summary>
    public void AddForbidShotBuff(QorForbidShotBattleData data) => throw new NotImplementedException();

    /// <summary>It is the one that is shot in this turn.</summary>
    public bool IsShot() => throw new NotImplementedException();

    /// <summary>It is out on the field, not in the line-up.</summary>
    public bool IsField() => throw new NotImplementedException();

    /// <summary>Where the aim guide begins.</summary>
    public Vector3 GetNavigatePosition() => throw new NotImplementedException();

    public float GetShotLineOffsetY() => throw new NotImplementedException();

    public float GetColliderHeight() => throw new NotImplementedException();

    public void LockTapSkill() => lockTapSkill = true;

    public void UnLockTapSkill() => lockTapSkill = false;

    protected IEnumerator startShot() => throw new NotImplementedException();
}
