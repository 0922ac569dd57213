namespace Vantoria.Game.Battle.Units;

/// <summary>How a unit is seen: shown or hidden, faded, tinted.</summary>
public partial class QorBattleController2
{
    /// <summary>Never shown.</summary>
    internal bool isInvisible;

    internal bool isLockAlphaAnimation;

    public virtual Vector3 GetHpPoint() => myAvatar.Alive()?.GetHpPoint() ?? Transform.Position;

    public virtual bool IsShowHpGauge() => true;

    public void CloseHpPoint() => throw new NotImplementedException();

    public virtual void SetDisplay(bool sw, bool linkcollider) => throw new NotImplementedException();

    public virtual void SetColliderHit(bool sw) => throw new NotImplementedException();

    public void SetColliderEnable(bool sw) => throw new NotImplementedException();

    public virtual void SetAlphaAnimation(float alpha, float animeTime, bool no2) => throw new NotImplementedException();

    public void SetAlphaAnimationLock(bool isLock) => isLockAlphaAnimation = isLock;

    public void AvatarResetLookAt() => throw new NotImplementedException();

    /// <summary>Only when the new mode looks straight ahead.</summary>
    public void AvatarResetLookAt(CharaMode mode) => throw new NotImplementedException();

    public void UpdateStatusColor() => throw new NotImplementedException();

    public void SetModelColor(Color col, float time) => throw new NotImplementedException();

    public void SetEdgeModelColor(Color col, float time) => throw new NotImplementedException();

    public void SetEdgeModelColorPingPong(Color cola, Color colb, float time) => throw new NotImplementedException();
}
