/*
 * Puts the stored state back into units that already stand on the field, and creates the stage
 * items, hearts and summons anew. PutBack sets the order: party, enemies, supporters, gimmicks,
 * then loose things, and last the member chosen for the shot. Each unit is first loaded from the
 * store by its name, and its mode then decides whether it fights on, is hidden or is taken apart.
 * A member in its other form replaces the owner in the party list, so the later steps work with
 * the form.
 */
namespace Vantoria.Game.Battle.Manager;

/// <summary>The units of a battle that is taken up again: they become as they were.</summary>
internal sealed class TakenUpUnits(QorBattleManager battle, QorBattleResume store)
{
    readonly BattleField field = battle.Field;

    public void PutBack()
    {
        // Walked by index because TakePlaceOf may replace the entry, and changing a list inside
        // foreach throws.
        for (var i = 0; i < field.Party.Count; i++)
        {
            if (field.Party[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            // The owner goes first: the other form copies unit type, feature and bonuses from the
            // party entry, which must still be the owner then.
            var other = unit.GetTransformPlayerBattleController();
            PutMemberBack(unit, true, i);
            if (other != null)
                PutMemberBack(other, false, i);
        }
        foreach (var enemy in field.Enemies)
            PutFoeBack(enemy);
        foreach (var supporter in field.Supporters)
        {
            if (supporter.Alive() == null)
                continue;
            store.GetSupporterData(supporter.Name, supporter);
            supporter.RestartSkillBuff(false);
        }
        foreach (var entry in field.Gimmicks)
        {
            if (entry.Alive() is QorGimmickBattleController2 gimmick)
                PutGimmickBack(gimmick);
        }
        // A second pass, so that these skills start only when all gimmicks have been put back.
        foreach (var entry in field.Gimmicks)
            (entry.Alive() as QorGimmickBattleController2).Alive()?.AfterRecoverySkillUse();
        PutThingsBack();
        foreach (var unit in field.Party)
        {
            // Only members still waiting in the roulette keep their icon. The list already holds
            // the forms that took a place.
            if (unit.Alive() != null && unit.nowMode != CharaMode.RouletteWait)
                battle.battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
        }
        // Searched by name after the forms have moved in, so a form can be found too. If no living
        // member matches, null is passed on.
        var chosen = store.GetString("Chosen");
        battle.ShotOrder.ChooseAgain(field.Party.Find(unit => unit.Alive()?.Name == chosen));
    }

    /// <param name="owner">False for the other form of the member at the index.</param>
    void PutMemberBack(QorPlayerBattleController2 unit, bool owner, int place)
    {
        if (unit.Alive() == null)
            return;
        // Only the other form takes over buff power, and it does so before its own data are
        // loaded.
        if (!owner && unit.GetAvatar() is QorTransformAvatar avatar && avatar.GetLinkAvatar() is { } link)
            avatar.CopyBuffPower(link);
        // The member may have been in its other form, which did not come in with the party.
        if (!owner && field.Party[place] is QorPlayerBattleController2 first)
        {
            (unit.myUnitType, unit.unitFeature) = (first.myUnitType, first.unitFeature);
            unit.JoinPartyOf(first);
            // Before its hit points, which are capped by the most hit points.
            unit.bonuses = unit.bonuses.Inherit(first.bonuses);
        }
        // Loading sets the mode that is read below, so the gauge, the place in the party and the
        // switch must come after it.
        store.GetPlayerData(unit.Name, unit);
        if (unit.GetMyPet() is { } pet)
            store.GetPetData(pet.Name, pet);
        // A form in Transform mode is the one not on the field: it keeps out of the party list and
        // is hidden below. A form in any other mode, even a dead one, takes the owner's place.
        if (owner || unit.nowMode == CharaMode.Transform)
            battle.GetBattleHpGUI(unit.GetID()).Alive()?.ReInit(unit);
        else if (field.Party[place] is QorPlayerBattleController2 replaced)
            TakePlaceOf(replaced, unit, place);

        // Dead members stay visible and get their death skill and buffs back, while the modes Out,
        // DeadOut, Transform and LoseAWave hide the object. Only the default case gets its
        // collider and running buffs again.
        switch (unit.nowMode)
        {
            case CharaMode.Dead:
                unit.SetDeadMode();
                unit.GoBattleRecoveryDeadSkill();
                unit.GoBattleRecoveryDeadBuff();
                break;
            case CharaMode.Out:
                unit.hpPower = 1;
                unit.Object.SetActive(false);
                break;
            case CharaMode.DeadOut:
                // Unlike Out, which leaves a hit point, this mode sets none and also removes the
                // roulette icon.
                unit.hpPower = 0;
                unit.Object.SetActive(false);
                battle.battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
                break;
            case CharaMode.Transform:
                unit.Object.SetActive(false);
                break;
            case CharaMode.LoseAWave:
                unit.Object.SetActive(false);
                break;
            default:
                unit.SetColliderHit(true);
                unit.RestartSkillBuffReStart();
                break;
        }
    }

    /// <summary>The member had turned into its other form.</summary>
    void TakePlaceOf(QorPlayerBattleController2 owner, QorPlayerBattleController2 form, int index)
    {
        form.Transform.Parent = field.Node;
        // From here on, whoever reads the party at this index gets the form.
        field.Party[index] = form;
        form.Object.SetActive(true);
        field.PassShot(owner, form);
        // The gauge is still registered under the owner's id, so that id is used to hand it to the
        // form.
        battle.battleHpManagerGUI.Alive()?.ChangeCharacterHp(owner.GetID(), form);
        battle.battleRouletteGUI.Alive()?.DelIcon(owner.GetID());
        if (owner.GetMyPet() is not { } pet)
            return;
        pet.ChangeMyMaster(form);
        // The pet has its new master by now, and is told at once if that master is beaten or has
        // run away.
        if (form.nowMode.IsBeaten() || form.nowMode == CharaMode.Runaway)
            pet.NotifyMasterDiedSpecialTrasformResume();
    }

    void PutFoeBack(QorBattleController2 enemy)
    {
        if (enemy.Alive() == null)
            return;
        store.GetEnemyData(enemy.Name, enemy);
        // Beaten or vanished foes are loaded as well, but their buffs are not started again.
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
            // The body is kinematic again right after the assignment, which writes back the same
            // position.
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

    void PutGimmickBack(QorGimmickBattleController2 gimmick)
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
            // Must stand before the general Dead case. Such a gimmick loses its parts but stays on
            // the stage, with its collider either moved to the default layer or switched off.
            case CharaMode.Dead when gimmick.stayOnStageAfterDestroy:
                gimmick.DestroyPartsObject();
                if (gimmick.stayColliderAfterDestroy)
                    gimmick.GetAvatar()?.SetColliderLayer((int)Layer.Default);
                else
                    gimmick.SetColliderHit(false);
                // A stored skill name takes precedence over the usual death skill.
                if (string.IsNullOrEmpty(gimmick.recoveryDeadSkill))
                    gimmick.GoDeadSkill();
                else
                    gimmick.GoDirectSkill(gimmick.recoveryDeadSkill);
                break;
            case CharaMode.Dead or CharaMode.Out or CharaMode.LoseAWave:
                TakeApart(gimmick);
                break;
        }
        // Asked after the switch, whose calls may have changed the state.
        if (gimmick.IsRunning())
            gimmick.RestartSkillBuff(false);
    }

    void PutThingsBack()
    {
        int items = store.GetInt("StageItemCount"), hearts = store.GetInt("DeadDropCount"), summons = store.GetInt("StageSummonCount");
        for (var i = 0; i < items; i++)
        {
            store.GetItemData(i, out var position, out var type, out var path);
            // The giver is looked up in the party, so items come after the members and their
            // forms. Nothing more is loaded if no item controller came about.
            if (battle.Drops.PutItem(position, type, path ?? "")?.Get<QorItemBattleController2>() is { } item)
                store.GetItemGiver(i, item, field.Party);
        }
        for (var i = 0; i < hearts; i++)
        {
            store.GetDeadDropItemData(BattleKeeper.HeartKey, i, out var position, out _, out var name);
            battle.Drops.PutHeart(position, false, name);
        }
        battle.PrincessOrders.WasLast = store.GetBool("LastPrincessOrder");
        for (var i = 0; i < summons; i++)
        {
            // Position and asset path are needed to create the summon; the rest of its data is
            // loaded into the new object. One that cannot be created is skipped, and the others
            // still follow.
            if (battle.Drops.PutSummon(store.GetSummonPosition(i), store.GetSummonAssetPath(i) ?? "") is not { } summon)
                continue;
            store.GetSummonData(i, summon);
            if (summon.IsRunning())
                summon.RestartSkillBuff(false);
        }
    }
}
