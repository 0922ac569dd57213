/*
 * Puts the stored state back on the units of a stage that has just been loaded, and creates the
 * stored items, hearts and summons anew. Units are found in the store by their names, things by
 * running numbers. Once a unit has been read, its nowMode decides whether it is shown, taken apart
 * or has its effects started again. The party comes first, because a member's other form may
 * replace it in playerUnits, and the items later look for their givers there.
 */
namespace Vantoria.Game.Battle.Manager;

// After a stored battle was taken up: its units are as they were.
public partial class QorBattleManager
{
    void resumeRecoveryCharacter()
    {
        var store = QorBattleResume.Instance;
        // The loop goes by index because TakePlaceOf may replace the element at i, which a list
        // does not allow while it is being enumerated.
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            var other = unit.GetTransformPlayerBattleController();
            // The first form goes before the other, which takes over its type, feature and bonuses
            // and may then push it out of playerUnits.
            resumeRecoveryOnePlayerCharacter(unit, true, i);
            if (other != null)
                resumeRecoveryOnePlayerCharacter(other, false, i);
        }
        foreach (var enemy in enemyUnits)
            RecoverEnemy(store, enemy);
        foreach (var supporter in supporterUnits)
        {
            if (supporter.Alive() == null)
                continue;
            store.GetSupporterData(supporter.Name, supporter);
            supporter.RestartSkillBuff(false);
        }
        foreach (var entry in gimmickUnits)
        {
            if (entry.Alive() is QorGimmickBattleController2 gimmick)
                RecoverGimmick(store, gimmick);
        }
        // A second pass, so that all gimmicks have their stored state before the first of them
        // deals with its skills.
        foreach (var entry in gimmickUnits)
            (entry.Alive() as QorGimmickBattleController2).Alive()?.AfterRecoverySkillUse();
        RecoverThings(store);
    }

    /// <param name="owner">False for the other form of the member at the index.</param>
    void resumeRecoveryOnePlayerCharacter(QorPlayerBattleController2 unit, bool owner, int playerUnitIndex)
    {
        if (unit.Alive() == null)
            return;
        var store = QorBattleResume.Instance;
        if (!owner && unit.GetAvatar() is QorTransformAvatar avatar && avatar.GetLinkAvatar() is { } link)
            avatar.CopyBuffPower(link);
        // The member may have been in its other form, which did not come in with the party.
        if (!owner && playerUnits[playerUnitIndex] is QorPlayerBattleController2 first)
        {
            (unit.myUnitType, unit.unitFeature) = (first.myUnitType, first.unitFeature);
            unit.JoinPartyOf(first);
            // Before its hit points, which are capped by the most hit points.
            unit.bonuses = unit.bonuses.Inherit(first.bonuses);
        }
        // Reads the unit's stored values by its name. The decisions below go by nowMode, so they
        // have to come after this.
        store.GetPlayerData(unit.Name, unit);
        if (unit.GetMyPet() is { } pet)
            store.GetPetData(pet.Name, pet);
        // For the other form, the mode Transform means that it is not the one in play: it only
        // refreshes a gauge, if there is one for its ID, and is hidden below. In any other mode it
        // is the form that was fighting, and it takes the first one's place.
        if (owner || unit.nowMode == CharaMode.Transform)
            GetBattleHpGUI(unit.GetID()).Alive()?.ReInit(unit);
        else if (playerUnits[playerUnitIndex] is QorPlayerBattleController2 replaced)
            TakePlaceOf(replaced, unit, playerUnitIndex);

        switch (unit.nowMode)
        {
            case CharaMode.Dead:
                unit.SetDeadMode();
                unit.GoBattleRecoveryDeadSkill();
                unit.GoBattleRecoveryDeadBuff();
                break;
            case CharaMode.Out:
                // Out and DeadOut both hide the unit, but Out leaves it with a hit point, while
                // DeadOut leaves none and also removes its icon from the roulette.
                unit.hpPower = 1;
                unit.Object.SetActive(false);
                break;
            case CharaMode.DeadOut:
                unit.hpPower = 0;
                unit.Object.SetActive(false);
                battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
                break;
            case CharaMode.Transform:
                unit.Object.SetActive(false);
                break;
            case CharaMode.LoseAWave:
                unit.Object.SetActive(false);
                break;
            default:
                // All other modes mean a unit still in play: it can be hit again, and its effects
                // go on.
                unit.SetColliderHit(true);
                unit.RestartSkillBuffReStart();
                break;
        }
    }

    /// <summary>The member had turned into its other form.</summary>
    void TakePlaceOf(QorPlayerBattleController2 owner, QorPlayerBattleController2 form, int index)
    {
        form.Transform.Parent = battleObjectsNode;
        // From here on, whoever goes through playerUnits meets the form and not the owner. The
        // gauge and the roulette icon are still known by the owner's ID, so that ID is used to
        // find them.
        playerUnits[index] = form;
        form.Object.SetActive(true);
        Field.PassShot(owner, form);
        battleHpManagerGUI.Alive()?.ChangeCharacterHp(owner.GetID(), form);
        battleRouletteGUI.Alive()?.DelIcon(owner.GetID());
        if (owner.GetMyPet() is not { } pet)
            return;
        pet.ChangeMyMaster(form);
        // The pet has only now been given to the form, so it is told here if its new master was
        // stored as beaten or run away.
        if (form.nowMode.IsBeaten() || form.nowMode == CharaMode.Runaway)
            pet.NotifyMasterDiedSpecialTrasformResume();
    }

    static void RecoverEnemy(QorBattleResume store, QorBattleController2 enemy)
    {
        if (enemy.Alive() == null)
            return;
        store.GetEnemyData(enemy.Name, enemy);
        // These enemies are out of the battle. The return below keeps their effects from being
        // started again.
        if (enemy.nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.LoseAWave or CharaMode.Runaway)
        {
            TakeApart(enemy);
            // It came with the wave like all others, and would stop whoever flies through its place.
            enemy.SetDisplay(false, true);
            return;
        }
        enemy.RecoveryPartsDead();
        enemy.RestartSkillBuff(false);
        // A body that nothing moves would not notice its new place.
        if (enemy.GetRigidbody() is { IsKinematic: true } body)
        {
            // The position is set to itself while the body is not kinematic, and the body is
            // kinematic again afterwards, so nothing else about it changes.
            body.IsKinematic = false;
            enemy.Transform.Position = enemy.Transform.Position;
            body.IsKinematic = true;
        }
    }

    static void TakeApart(QorBattleController2 unit)
    {
        unit.DestroyPartsObject();
        unit.GetSkillManager()?.EndSkill();
    }

    static void RecoverGimmick(QorBattleResume store, QorGimmickBattleController2 gimmick)
    {
        store.GetGimmickData(gimmick.Name, gimmick);
        gimmick.RecoveryPartsDead();
        switch (gimmick.nowMode)
        {
            case CharaMode.Standby:
                gimmick.SetStandbyMode(true);
                break;
            case CharaMode.Sleep:
                gimmick.SetSleepMode(true);
                break;
            // This case must stand before the plain Dead below, which would otherwise take apart
            // gimmicks that stay on the stage after their destruction.
            case CharaMode.Dead when gimmick.stayOnStageAfterDestroy:
                gimmick.DestroyPartsObject();
                // A wreck either keeps its collider, moved to the default layer, or can no longer
                // be hit.
                if (gimmick.stayColliderAfterDestroy)
                    gimmick.GetAvatar()?.SetColliderLayer((int)Layer.Default);
                else
                    gimmick.SetColliderHit(false);
                // A skill named for recovery goes before the usual dead skill.
                if (string.IsNullOrEmpty(gimmick.recoveryDeadSkill))
                    gimmick.GoDeadSkill();
                else
                    gimmick.GoDirectSkill(gimmick.recoveryDeadSkill);
                break;
            case CharaMode.Dead or CharaMode.Out or CharaMode.LoseAWave:
                TakeApart(gimmick);
                break;
        }
        // Asked after the switch, when standby, sleep or death has been set again, so that only
        // gimmicks still running get their effects back.
        if (gimmick.IsRunning())
            gimmick.RestartSkillBuff(false);
    }

    void RecoverThings(QorBattleResume store)
    {
        // BattleKeeper stores these counts and numbers the things without gaps: three items have
        // the numbers 0, 1 and 2.
        int items = store.GetInt("StageItemCount"), hearts = store.GetInt("DeadDropCount"), summons = store.GetInt("StageSummonCount");
        for (var i = 0; i < items; i++)
        {
            store.GetItemData(i, out var position, out var type, out var path);
            // A giver is looked up only for an item that could be created. By now playerUnits
            // holds the forms that were in play.
            if (Drops.PutItem(position, type, path ?? "")?.Get<QorItemBattleController2>() is { } item)
                store.GetItemGiver(i, item, playerUnits);
        }
        for (var i = 0; i < hearts; i++)
        {
            store.GetDeadDropItemData(DeadDropKey, i, out var position, out _, out var name);
            Drops.PutHeart(position, false, name);
        }
        PrincessOrders.WasLast = store.GetBool("LastPrincessOrder");
        for (var i = 0; i < summons; i++)
        {
            // A summon that can't be created is skipped, but i still moves on, so the later ones
            // keep their own entries.
            if (Drops.PutSummon(store.GetSummonPosition(i), store.GetSummonAssetPath(i) ?? "") is not { } summon)
                continue;
            // The data is read into the new summon first, as it may decide whether the summon is
            // running.
            store.GetSummonData(i, summon);
            if (summon.IsRunning())
                summon.RestartSkillBuff(false);
        }
    }
}
