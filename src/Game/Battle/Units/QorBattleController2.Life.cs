using System.Collections;

namespace Vantoria.Game.Battle.Units;

/// <summary>How a unit comes, lives from frame to frame and goes.</summary>
public partial class QorBattleController2
{
    const float maxVelocity = 10;
    const float slowdownVelocityRitu = 0.9f;

    internal float nextOutCheckTime;

    /// <summary>The loaded model has not been announced yet.</summary>
    internal bool isNotifiedLoaded;

    internal bool onceFlag;

    /// <summary>Fast movement is slowed in this mode.</summary>
    internal bool isSpeedLimit;

    /// <summary>Game time until which speed is not limited.</summary>
    internal float invalidSkillSpeedLimitTime;

    internal float initRigidbodyDrag;

    /// <summary>By skills.</summary>
    internal float addRigidbodyDrag;

    /// <summary>Contacts in this frame.</summary>
    internal int collisionStayCount;

    /// <summary>The node that the unit follows, and whose it is.</summary>
    internal Transform? attachTransform;
    internal int attachObjectId;

    /// <summary>The whole unit that this one is a part of.</summary>
    internal QorBattleController2? parentBattleController;

    protected override void CreationStep() => base.CreationStep();

    protected override void StartStep() { }

    protected override void FrameStep() { }

    protected override void PhysicsStep() { }

    protected override void LateStep() { }

    protected override void ContactStep(Contact c) => collisionStayCount++;

    protected override void TouchingStep(Contact c) => collisionStayCount++;

    public virtual void OnceDisp() => onceFlag = true;

    public virtual void DestroyWithScaleAnimation(float animeTime) => throw new NotImplementedException();

    public virtual void ResetData() { }

    public bool CheckLoading() => throw new NotImplementedException();

    public void UpdateOutCheck() => throw new NotImplementedException();

    public void TestUpdateOutCheck() => throw new NotImplementedException();

    public void ResetRigidbodyDrag() => throw new NotImplementedException();

    public void AddRigidbodyDrag(float addDrag) => throw new NotImplementedException();

    public void ResetRigidbodyVelocity(bool isKinematicOff) => throw new NotImplementedException();

    /// <summary>Where kinds of units cap their speed.</summary>
    public virtual void SetRigidbodyMaxVelocity() { }

    public void SetInvalidSkillSpeedLimit(float dtime) => throw new NotImplementedException();

    public void ResetInvalidSkillSpeedLimit() => invalidSkillSpeedLimitTime = 0;

    public bool IsActive() => Object.Active;

    public void SetParentBattleController(QorBattleController2? parentbc) => throw new NotImplementedException();

    public QorBattleController2? GetParentBattleController() => parentBattleController.Alive();

    public QorBattleController2 GetTopBattleController() => parentBattleController.Alive() ?? this;

    /// <summary>Sets the owner itself, not the root of its chain.</summary>
    public void SetBattleController(QorBattleController2? bc) => throw new NotImplementedException();

    public void AttachNode(Transform? node, int bcid) => throw new NotImplementedException();

    public void DetachNode() => throw new NotImplementedException();

    /// <summary>Waits a time that stands still during hit stops.</summary>
    public IEnumerator WaitForSeconds(float seconds) => throw new NotImplementedException();
}
