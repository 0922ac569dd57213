/*
 * Replaces a unit of the party by another form of itself in the same slot of playerUnits.
 * SetupTransformPlayer copies the old form's state, swaps the two objects, and then lets GoOnAs
 * carry on the mode and CopyCharacterComponent the revivals. The order matters, since several
 * steps read from the old form what later ones reset or remove.
 */
namespace Vantoria.Game.Battle.Manager;

// Units that turn into another one in the middle of a battle.
public partial class QorBattleManager
{
    /// <summary>A unit of the party gives its place to the form that it turns into.</summary>
    public void SetupTransformPlayer(QorPlayerBattleController2 beforeBc, QorPlayerBattleController2 afterBc,
        bool invisibleStart, string? afterSkillName,
        float offsetY)
    {
        // A unit that isn't in the party changes nothing.
        var index = SearchPlayerUnitIndex(beforeBc);
        if (index < 0)
            return;
        // Must be read before the old form is set to Transform below, or GoOnAs would see that
        // mode instead.
        var mode = beforeBc.GetNowMode();
        afterBc.Transform.Parent = battleObjectsNode;
        // Copied before the old form's buffs are reset.
        afterBc.CopyBattleParamater(beforeBc, offsetY);
        afterBc.ResetSkillSecondForce(true);
        beforeBc.SetNowMode(CharaMode.Transform);
        beforeBc.ResetAllSkillBuff(true);
        playerUnits[index] = afterBc;
        beforeBc.GetSkillManager()?.EndHitStop();
        afterBc.GetSkillManager()?.EndHitStop();
        beforeBc.Object.SetActive(false);
        // Has to precede CopyCharacterComponent, which adds a missing component only to an active
        // unit.
        afterBc.Object.SetActive(true);
        CopyCharacterComponent(beforeBc, afterBc);
        GoOnAs(afterBc, beforeBc, mode);

        Field.PassShot(beforeBc, afterBc);
        // The bar is still found by the old form's ID.
        battleHpManagerGUI.Alive()?.ChangeCharacterHp(beforeBc.GetID(), afterBc);
        afterBc.RestartSkillBuff(true);
        afterBc.unitFeature = beforeBc.unitFeature;
        beforeBc.GetMyPet()?.ChangeMyMaster(afterBc);

        // Hidden at once, then faded in over half a second; with invisibleStart it stays hidden
        // here.
        afterBc.SetAlphaAnimation(0, 0, false);
        if (!invisibleStart)
            afterBc.SetAlphaAnimation(1, 0.5f, false);
        afterBc.GetAvatar()?.StartBlink();
        // Comes after GoOnAs, so that the mode set there doesn't replace the skill's.
        if (!string.IsNullOrEmpty(afterSkillName))
            afterBc.GoDirectSkill(afterSkillName);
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
        // Only a running skill is continued; a unit in another mode, such as Set, begins again in
        // Standby.
        switch (mode)
        {
            case CharaMode.TapSkill:
                after.SetDirMode(DirMode.Right, true);
                after.SetNowMode(CharaMode.TapSkill);
                break;
            case CharaMode.SecondSkill:
                after.SetDirMode(before.GetDirMode(), true);
                // The new form takes over the old one's target as well as its direction.
                after.FixedTargetLeftRightTransform(before.GetEnemyTargetPoint());
                after.SetNowMode(CharaMode.SecondSkill);
                break;
            default:
                after.SetNowMode(CharaMode.Standby);
                break;
        }
    }

    /// <summary>Hands on how often a unit can still stand up again.</summary>
    internal void CopyCharacterComponent(QorPlayerBattleController2 srcBc, QorPlayerBattleController2 dstBc)
    {
        if (srcBc.GetReviveController() is not { } left)
            return;
        if (dstBc.GetReviveController() is { } own)
        {
            // The old count replaces the new form's own: with 1 left before, it has 1 now, even if
            // it came with 3.
            own.CurrentRevivalCount = left.CurrentRevivalCount;
        }
        else if (dstBc.IsActive())
        {
            var added = dstBc.Object.Add<QorReviveComponent>();
            // The new component is kept only if the unit then offers a revive controller, and Init
            // runs before the count is set.
            if (dstBc.GetReviveController() is { } revive)
            {
                added.Init(left.SpriteRevivalType);
                revive.CurrentRevivalCount = left.CurrentRevivalCount;
            }
            else
            {
                Destroy(added);
            }
        }
        if (srcBc.Object.Get<QorReviveComponent>() is { } old)
            Destroy(old);
    }
}
