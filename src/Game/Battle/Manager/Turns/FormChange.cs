/*
 * Puts another unit in the place of a party member within a single call of Play, without a wait in
 * between. The new unit first takes over the old one's parameters and its place in field.Party,
 * then its lives, mode, shot, gauge, features and pet. HandOnLives and GoOnAs do the parts in
 * which the new unit's state depends on the old one's.
 */
namespace Vantoria.Game.Battle.Manager;

/// <summary>Members turn into another unit in the middle of a battle.</summary>
internal sealed class FormChange(QorBattleManager battle)
{
    /// <summary>A unit of the party gives its place to the form that it turns into.</summary>
    public void Play(QorPlayerBattleController2 before, QorPlayerBattleController2 after, bool invisibleStart, string? skill, float offsetY)
    {
        var field = battle.Field;
        var index = battle.SearchPlayerUnitIndex(before);
        // A unit that isn't found in the party changes nothing; neither form has been touched yet.
        if (index < 0)
            return;
        // Kept now, because the old unit is put into Transform below and its mode then no longer
        // tells GoOnAs how to continue.
        var mode = before.GetNowMode();
        after.Transform.Parent = field.Node;
        after.CopyBattleParamater(before, offsetY);
        after.ResetSkillSecondForce(true);
        before.SetNowMode(CharaMode.Transform);
        before.ResetAllSkillBuff(true);
        // Replacing the entry keeps the party's size and everybody else's index.
        field.Party[index] = after;
        before.GetSkillManager()?.EndHitStop();
        after.GetSkillManager()?.EndHitStop();
        before.Object.SetActive(false);
        after.Object.SetActive(true);
        // When it was here last, it may have fallen.
        if (mode != CharaMode.Dead)
            after.SetDisplay(true, linkcollider: false);
        after.GetAvatar()?.ResetFace();
        // This has to follow the activation above, since HandOnLives gives a new revive component
        // just to a unit that is active.
        HandOnLives(before, after);
        GoOnAs(after, before, mode);

        field.PassShot(before, after);
        battle.battleHpManagerGUI.Alive()?.ChangeCharacterHp(before.GetID(), after);
        after.RestartSkillBuff(true);
        after.unitFeature = before.unitFeature;
        before.GetMyPet()?.ChangeMyMaster(after);

        // The alpha starts from 0 in both cases; with invisibleStart it is left there.
        after.SetAlphaAnimation(0, 0, false);
        if (!invisibleStart)
            after.SetAlphaAnimation(1, 0.5f, false);
        if (!string.IsNullOrEmpty(skill))
            after.GoDirectSkill(skill);
    }

    /// <summary>Transfers the mode to the unit's new form.</summary>
    static void GoOnAs(QorPlayerBattleController2 after, QorPlayerBattleController2 before, CharaMode mode)
    {
        if (mode == CharaMode.Dead)
        {
            after.SetDeadMode();
            return;
        }
        after.SetLiveMode();
        switch (mode)
        {
            case CharaMode.TapSkill:
                after.SetDirMode(DirMode.Right, true);
                after.SetNowMode(CharaMode.TapSkill);
                break;
            case CharaMode.SecondSkill:
                // A strike goes on with the direction and target of the old form, whereas a tap
                // skill faces right whatever the old form did.
                after.SetDirMode(before.GetDirMode(), true);
                after.FixedTargetLeftRightTransform(before.GetEnemyTargetPoint());
                after.SetNowMode(CharaMode.SecondSkill);
                break;
            // A unit changed in flight, for example, stands by at first; PassShot in Play then
            // deals with the shot.
            default:
                after.SetNowMode(CharaMode.Standby);
                break;
        }
    }

    /// <summary>Hands on how often a unit can still stand up again.</summary>
    public static void HandOnLives(QorPlayerBattleController2 from, QorPlayerBattleController2 to)
    {
        // If the old form can't revive, the new one keeps what it has.
        if (from.GetReviveController() is not { } left)
            return;
        if (to.GetReviveController() is { } own)
        {
            own.CurrentRevivalCount = left.CurrentRevivalCount;
        }
        else if (to.IsActive())
        {
            var added = to.Object.Add<QorReviveComponent>();
            // Asked again, because the component just added may provide the controller that was
            // missing. If it doesn't, it is removed again.
            if (to.GetReviveController() is { } revive)
            {
                added.Init(left.SpriteRevivalType);
                revive.CurrentRevivalCount = left.CurrentRevivalCount;
            }
            else
            {
                Objects.Destroy(added);
            }
        }
        // The count has been dealt with by now, so the old form doesn't keep a second set of
        // lives.
        if (from.Object.Get<QorReviveComponent>() is { } old)
            Objects.Destroy(old);
    }
}
