namespace Vantoria.Game.Battle.Units.Party;

// Units with two forms; each form is a unit of its own.
public partial class QorPlayerBattleController2
{
    public virtual void StartTransform(bool invisibleStart, string? afterSkillName, float offsetY)
    {
        if (GetAvatar() is not QorTransformAvatar avatar)
            return;
        if (GetTransformPlayerBattleController() is { } other)
            Battle?.SetupTransformPlayer(this, other, invisibleStart, afterSkillName, offsetY);
        avatar.GoTransformedSkill(true);
    }

    /// <summary>The unit's other form; null without one.</summary>
    public QorPlayerBattleController2? GetTransformPlayerBattleController() =>
        GetAvatar() is QorTransformAvatar avatar ? avatar.GetLinkAvatar()?.GetBattleController() as QorPlayerBattleController2 : null;

    /// <summary>The form that was brought into battle.</summary>
    public QorPlayerBattleController2? GetTransformOwnerPlayerBattleController() =>
        GetAvatar() is QorTransformAvatar { transformAvatarType: not TransformAvatarType.Owner } avatar && avatar.GetLinkAvatar() is { } link
            ? link.GetBattleController() as QorPlayerBattleController2 : this;

    /// <summary>This form did not come in with the party: it knows no launch mark, and its body hangs in the air.</summary>
    internal void JoinPartyOf(QorPlayerBattleController2 first)
    {
        playerComaTransform = first.playerComaTransform;
        if (GetRigidbody() is { } body)
            (body.IsKinematic, body.UseGravity) = (false, true);
    }

    /// <summary>Takes over from the form that leaves.</summary>
    public void CopyBattleParamater(QorPlayerBattleController2 bc, float offsetY)
    {
        JoinPartyOf(bc);
        CopyBattleParamaterTransform(bc);
        fixedOldPos = Transform.Position += new Vector3(0, offsetY * (bc.GetAvatar()?.GetScale() ?? 1), 0);
        (myUnitType, battleTurn, atkOrder) = (bc.myUnitType, bc.battleTurn, bc.atkOrder);
        if (GetRigidbody() is { IsKinematic: false } body && bc.GetRigidbody() is { } other)
            (body.Velocity, body.AngularVelocity) = (other.Velocity, other.AngularVelocity);

        if (bc.powerUpSweets)
            StartBodyScalingIn(PowerUpType.Transform, true);
        else
            StartBodyScalingOut(true);
        TakeDyeOf(bc);
        bonuses = bonuses.Inherit(bc.bonuses);
        if (GetAvatar() is QorTransformAvatar avatar)
            avatar.CopyBuffPower(bc.GetAvatar());
        Gaze.Unlock();
        // Set after all changes to the most hit points.
        hpPower = bc.GetHpPercent() * GetMaxHp();
        CopySkillBuff(bc, false);
    }

    public void CopyBattleParamaterTransform(QorPlayerBattleController2 bc)
    {
        (Transform.Position, Transform.Rotation) = (bc.Transform.Position, bc.Transform.Rotation);
        (fixedOldPos, fixedDirection) = (Transform.Position, Vector3.Zero);
    }

    /// <summary>Makes the unit hittable, as in flight.</summary>
    public void SetLiveMode() => GetAvatar()?.SetColliderLayer((int)Layer.Player);
}
