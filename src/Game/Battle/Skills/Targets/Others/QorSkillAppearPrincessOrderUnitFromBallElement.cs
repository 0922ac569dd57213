/*
 * Swaps the ball that is being shot for the unit avatar of the same side. RunElement checks
 * everything it needs first and leaves with nothing changed if a part is missing. It then puts the
 * guest where the ball is, makes it the battle's current shot player, has TakeOver copy the ball's
 * state onto it, and recycles the ball. The tap skill starts last, when the guest has its
 * strength, buffs and target.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Runs on the ball that a dress of the princess has summoned: the unit inside comes out, takes over the shot and acts at once.</summary>
public class QorSkillAppearPrincessOrderUnitFromBallElement : QorSkillBaseElement2
{
    public override void RunElement()
    {
        if (!IsLive || GetBattleController() is not QorPlayerBattleController2 ball || ball.GetAvatar() is not { } wrapping
            || QorAvatarManager.Instance.Alive() is not { } avatars || QorBattleManager.Instance.Alive() is not { } battle
            || battle.nowShotPlayer != ball)
        {
            return;
        }
        var name = wrapping.avatarName == QorPrincessBattleController2.PlayerPrincessOrderUnitBallAvatarName
            ? QorPrincessBattleController2.PlayerPrincessOrderUnitAvatarName : QorPrincessBattleController2.FriendPrincessOrderUnitAvatarName;
        // The guest is looked up before anything is altered, so a missing avatar leaves the ball
        // in flight as it was.
        if (avatars.GetAvatar(name, true) is not { } avatar || avatar.GetBattleController() is not QorPlayerBattleController2 guest)
            return;

        avatar.ResetData();
        avatar.SetColliderLayer((int)Layer.NoHit);
        (avatar.Transform.Position, avatar.Transform.Rotation, avatar.Transform.LocalScale) =
            (ball.Transform.Position, Quaternion.Identity, Vector3.One);
        battle.ChangeNowShotPlayera(ball, guest);
        // Must come before the ball's buffs are reset below, because TakeOver reads strength,
        // level, job and buffs straight from the ball.
        TakeOver(guest, ball);

        avatars.RecycleAvatar(wrapping);
        ball.ResetAllSkillBuff(true);
        guest.Transform.Parent = battle.battleObjectsNode;
        guest.SetNowMode(CharaMode.TapSkill);
        // The unit hasn't flown, so it hasn't searched for a target yet.
        guest.SearchingTarget();
        guest.GoTapSkill();
    }

    static void TakeOver(QorPlayerBattleController2 guest, QorPlayerBattleController2 ball)
    {
        guest.SetMuteki(ball.IsMuteki());
        (guest.myUnitType, guest.isNpc) = (ball.myUnitType, ball.isNpc);
        ball.ResetRigidbodyVelocity(false);
        guest.ResetRigidbodyVelocity(false);
        guest.SetAlphaAnimation(1, 0, false);
        (guest.attributeType, guest.atkPower) = (ball.GetAtkAttribute(), ball.atkPower);
        guest.SetSkillLevel(ball.GetSkillLevel());
        guest.SetJob(ball.GetJob(), 1);
        DressBonuses.Give(guest);
        if (ball.CheckPowerUpSweets())
            guest.StartBodyScalingIn(PowerUpType.PrincessOrder, true);
        guest.CopySkillBuff(ball, false);
    }
}
