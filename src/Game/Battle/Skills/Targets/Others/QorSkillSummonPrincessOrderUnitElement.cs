/*
 * Prepares the unit that the princess's dress calls and hands it to the battle as the princess
 * order unit. The side in use selects the dress data, and side and dress type together select the
 * avatar, which is either the unit itself or a ball. RunElement resets that avatar, places it at
 * the waiting area, and fills in strength, level and job from the dress and the side's caller.
 * SetPrincessOrderUnit comes last, so the battle receives a unit that is fully set up.
 */
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Brings in the unit that a dress of the princess calls; it is kicked next.</summary>
public class QorSkillSummonPrincessOrderUnitElement : QorSkillBaseElement2
{
    const int SkillLevel = 5;

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || QorBattleManager.Instance.Alive() is not { } battle || battle.princessUnit.Alive() is not { } princess
            || QorAvatarManager.Instance.Alive() is not { } avatars)
        {
            return;
        }
        var side = princess.UsingPrincessOrder();
        if (princess.GetPrincessDressSkillData(side) is not { } dress || avatars.GetAvatar(NameOf(side, dress.SkillType), true) is not { } avatar)
            return;

        var mark = GetInitializeTransform();
        // Without a waiting area the unit is placed at the origin, and its playerComaTransform is
        // null.
        var place = mark.Alive()?.Position ?? Vector3.Zero;
        // Has to precede the settings below, which fill the avatar anew for this call.
        avatar.ResetData();
        avatar.SetColliderLayer((int)Layer.NoHit);
        (avatar.Transform.Position, avatar.Transform.Rotation, avatar.Transform.LocalScale) = (place, Quaternion.Identity, Vector3.One);
        avatar.StartBlink();
        if (avatar.Object.Get<QorPlayerBattleController2>() is not { } unit)
            return;

        // A unit that comes out of a ball later copies this flag, the unit type and isNpc from the
        // ball, so what is set here reaches it as well.
        unit.SetMuteki(true);
        (unit.myUnitType, unit.isNpc) = (UnitType.Player, true);
        unit.SetNowMode(CharaMode.None);
        unit.ResetRigidbodyVelocity(true);
        // The summoned unit falls from the mark to the ground, as the members do.
        unit.Object.Get<RigidBody>()?.UseGravity = true;
        unit.SetAlphaAnimation(1, 0, false);
        (unit.playerComaTransform, unit.shotSetPosition) = (mark, place);
        unit.SetShotWaitPosition(place);
        // The dress's attribute counts only in battles that use attributes; elsewhere the unit has
        // none.
        unit.attributeType = QorBattleManager.HasAttributes ? (AttributeType)dress.AttributeType : AttributeType.None;
        var caller = side == PrincessType.Player ? battle.GetHeroBattleController() : battle.GetFriendBattleController();
        // The caller is the hero for the player's side and the friend otherwise. A caller with
        // 1000 and a rate of 1.5 gives 1500; without a caller the power is 0.
        unit.atkPower = (caller.Alive()?.atkPower ?? 0) * dress.SkillAttackRate;
        unit.SetSkillLevel(SkillLevel);
        unit.AddFeature(UnitFeature.Npc);
        unit.SetJob(dress.NpcJobId, 1);
        DressBonuses.Give(unit);
        unit.SetDirMode(DirMode.Right, true);
        unit.Transform.Parent = battle.battleObjectsNode;
        battle.SetPrincessOrderUnit(unit);
    }

    /// <summary>Place of the line in which the members wait for their kick.</summary>
    static Transform? GetInitializeTransform() => QorBattleManager.Instance.Alive()?.nowStageScr.Alive()?.playerComaAreaObject.Alive()?.Transform;

    /// <summary>Avatar to summon; a unit from the enemies' side arrives in a ball.</summary>
    static string NameOf(PrincessType side, QorPrincessDressSkillData.DressSkillType type) => (side, type) switch
    {
        (PrincessType.Player, QorPrincessDressSkillData.DressSkillType.Enemy) => QorPrincessBattleController2.PlayerPrincessOrderUnitBallAvatarName,
        (PrincessType.Player, _) => QorPrincessBattleController2.PlayerPrincessOrderUnitAvatarName,
        (_, QorPrincessDressSkillData.DressSkillType.Enemy) => QorPrincessBattleController2.FriendPrincessOrderUnitBallAvatarName,
        _ => QorPrincessBattleController2.FriendPrincessOrderUnitAvatarName,
    };
}
