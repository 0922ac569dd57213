/*
 * Builds the battle figures of the player, the party members and the friend, and gives their units
 * name, status, job and skill. Each creator makes a model through createAvatar and ends in SetUp;
 * CreateTransformAvatar then reads from the finished model whether it has a second form, has that
 * made by the same creator, and Link joins the two. Members are also entered in npc2ava, which
 * CreatePlayerNpcParty empties and refills. The Update methods build nothing: they find standing
 * units by the names used at creation and tell them their numbers again, so both sides must form
 * names alike.
 */
namespace Vantoria.Game.Battle.Units.Party;

// The player's own character, the members of the party and the friend. Some have a second form, which is a model of its own.
public partial class QorBattleCharacter
{
    internal const int FixedDeckSkillLevel = 5;

    /// <summary>The friend stands behind the members.</summary>
    const int FriendDeckIndex = 4;

    /// <summary>
    /// Without a battle manager the comparison is null == true, which is false, so the deck counts
    /// as an ordinary one.
    /// </summary>
    bool IsFixedDeck => manager.Alive()?.IsFixedDeckStage() == true;

    public QorAvatar? CreatePlayerAvatar()
    {
        if (User.GetPlayerCharacterInfo() is not { } hero)
            return null;
        var avatar = CreateHero(HeroName, GetPresetFromJob(hero.charaJob, hero.weaponItemId, 0, false, false), hero, hero.charaJob);
        // The -1 is a filler: only the branch for members reads the deck index. A null avatar is
        // let through, as CreateTransformAvatar turns it away itself.
        CreateTransformAvatar(avatar, hero.charaJob, CharacterType.Player, hero, -1);
        return avatar;
    }

    QorAvatar? CreatePlayerTransformAvatar(QorCharacterInfo charainfo, int transformjob)
    {
        var avatar = CreateHero(HeroName + OtherForm, GetPresetFromJob(transformjob, false, false), charainfo, transformjob);
        avatar.Alive()?.GetBattleController()?.SetNowMode(CharaMode.Transform);
        return avatar;
    }

    /// <summary>
    /// The job decides the looks, while weapon and strength come from the hero, so both forms fight
    /// with the same numbers.
    /// </summary>
    QorAvatar? CreateHero(string name, string? preset, QorCharacterInfo hero, int job)
    {
        var avatar = createAvatar(name, preset, Body(job, hero.weaponItemId, false, false), Things(job, false, hero.weaponItemId, hero.weaponItemId));
        if (avatar.Alive()?.GetBattleController() is { } unit)
            TellHero(unit, hero, job);
        return avatar;
    }

    /// <summary>Gives a unit in its other form the skill of its own job instead of that of the form's.</summary>
    void TellHero(QorBattleController2 unit, QorCharacterInfo hero, int job)
    {
        unit.SetCharacterName(User.getUserName());
        // Skill levels are asked for by charaJob - 1, so charaJob 3 reads index 2, even when job
        // is that of the other form.
        SetUp(unit, Strength.Of(hero), job, false, User.GetSkillLevel(hero.charaJob - 1), UnitFeature.Player);
    }

    /// <summary>Creates the figures of the members again, and removes those of members who have left.</summary>
    public void CreatePlayerNpcParty()
    {
        // Copied before the clearing, because Keys is only a view of the dictionary and would be
        // empty afterwards.
        string[] before = [.. npc2ava.Keys];
        npc2ava.Clear();
        var jobs = User.GetPlayerCharacterInfo()?.partyNpcIds;
        if (manager.Alive() is { } battle)
            jobs = battle.AdjustFixedDeckStageNpcJobIds(jobs);
        // An empty place gives null and makes neither form, but still counts, so the members
        // behind it keep their deck index.
        for (var place = 0; place < (jobs?.Length ?? 0); place++)
            CreateTransformAvatar(createNpcAvatar(jobs![place], jobs[place], true, place), jobs[place], CharacterType.Npc, null, place);

        // Whoever came again was already replaced in createAvatar. With npc_5 and npc_7 before and
        // jobs 5 and 9 now, only npc_7 is destroyed here.
        foreach (var name in before)
        {
            if (!npc2ava.ContainsKey(name))
                Avatars.DestroyAvatar(name);
        }
    }

    /// <param name="jobitemid">The member as an item of the player, also for its other form.</param>
    /// <param name="owner">The form in which it comes into battle.</param>
    QorAvatar? createNpcAvatar(int job, int jobitemid, bool owner, int deckIndex)
    {
        if (job <= 0)
            return null;
        // Read from the member's item and not from job, so the other form has the level of the
        // first; 0 when the player lacks the item.
        var level = User.GetItemInfo(jobitemid)?.itemLevel ?? 0;
        // Kept apart from weapon: body and clothes follow the member's own weapon, while the
        // weapon in hand and the status follow the one that the stage may put in its place.
        var ownWeapon = Rules.GetNPCWeapon(job, level);
        var weapon = ownWeapon;
        if (manager.Alive() is { } battle)
        {
            // The level has to be adjusted first, since the choice of the stage's weapon depends
            // on it.
            level = battle.AdjustFixedDeckStageNpcLevel(level, deckIndex);
            weapon = battle.AdjustFixedDeckStageNpcWeaponItemId(job, weapon, level);
        }

        var name = NpcName(job, owner);
        var avatar = createAvatar(name, GetPresetFromJob(job, false, false), Body(job, ownWeapon, true, false),
            Things(job, true, ownWeapon, ShownWeapon(job, weapon)));
        if (avatar == null)
            return null;
        // Both forms are entered, so that waiting for the models covers them and the next call of
        // CreatePlayerNpcParty can remove them.
        npc2ava[name] = avatar;
        if (avatar.GetBattleController() is { } unit)
        {
            unit.SetCharacterName(Tables.GetItemNameFromID(job));
            TellNpc(unit, job, level, weapon, IsFixedDeck);
            if (!owner)
                unit.SetNowMode(CharaMode.Transform);
        }
        return avatar;
    }

    void TellNpc(QorBattleController2 unit, int job, int level, int weapon, bool fixedDeck)
    {
        int atk, def, hp;
        // Decided by the weapon, this affects status and skill level on ordinary decks only; a
        // fixed deck passes the weapon itself and uses a constant skill level.
        var transmigrated = Rules.CheckTransmigrationItem(weapon);
        if (fixedDeck)
            User.GetFixedMemberStatus(job, level, out atk, out def, out hp, weapon);
        else
            User.GetCharacterBaseStatus(job, level, out atk, out def, out hp, transmigrated);
        var skillLevel = fixedDeck ? FixedDeckSkillLevel : Rules.SkillLevelAt(level, transmigrated);
        // Strength takes hit points before attack, unlike the out parameters above; all are
        // integers, so a mix-up would compile.
        SetUp(unit, new(level, hp, atk, def), job, true, skillLevel, UnitFeature.Npc);
    }

    /// <summary>The model of the form that a figure can take, and the two know each other.</summary>
    void CreateTransformAvatar(QorAvatar? baseAva, int baseJobId, CharacterType characterType, QorCharacterInfo? charainfo, int deckIndex)
    {
        // Turns away null, figures with a single form, and those that are a second form
        // themselves.
        if (baseAva is not QorTransformAvatar { transformAvatarType: TransformAvatarType.Owner } own)
            return;
        var isNpc = characterType == CharacterType.Npc;
        // A member may turn into something else than the player or a friend would: with 0 and 30
        // the job is 30, with 31 and 30 a member gets 31.
        var job = isNpc && own.npcTransformAvatarJob > 0 ? own.npcTransformAvatarJob : own.transformAvatarJob;
        if (job < 1)
            return;

        // Only members come without charainfo; the player and the friend must bring it.
        var other = characterType switch
        {
            CharacterType.Npc => createNpcAvatar(job, baseJobId, false, deckIndex),
            CharacterType.Friend => CreateFriendAvatar(charainfo!, job),
            CharacterType.Player => CreatePlayerTransformAvatar(charainfo!, job),
            _ => null,
        };
        if (other != null)
            Link(own, other);
    }

    /// <summary>
    /// Runs after both units have their status, because CopyAtkHp replaces what the form was given
    /// on creation.
    /// </summary>
    static void Link(QorTransformAvatar own, QorAvatar other)
    {
        own.SetLinkAvatar(other);
        if (other is not QorTransformAvatar form)
            return;
        form.SetLinkAvatar(own);
        if (form.copyAtkHpFromOwner)
            form.CopyAtkHp(own);
        // From here on the checks for Owner pass over this form, so no further form is made from
        // it.
        form.transformAvatarType = TransformAvatarType.Transform;
    }

    /// <param name="transJob">1 or more makes the friend's other form.</param>
    public QorAvatar? CreateFriendAvatar(QorCharacterInfo charainfo, int transJob)
    {
        var isOtherForm = transJob >= 1;
        var name = isOtherForm ? FriendName + OtherForm : FriendName;
        // Comes before the check of the job, so a friend without a job still clears away the
        // figure of the previous one.
        Avatars.DestroyAvatar(name);
        if (charainfo.charaJob == 0)
            return null;

        var job = isOtherForm ? transJob : charainfo.charaJob;
        var weapon = charainfo.weaponItemId;
        // A member of another world looks as it does in a party, not as the player's character would.
        var looksLikeNpc = !Rules.IsSSSHeroJobID(job) && !Rules.IsDouwaJobID(job)
            && (Tables.IsCollaborationCharacterByNpcEquipItemCategories(job) || Tables.IsMusuMemberJobIDCheck(job));
        var avatar = createAvatar(name, GetPresetFromJob(job, false, true), Body(job, weapon, true, true),
            Things(job, looksLikeNpc, weapon, Rules.CheckLoadingWeaponModel(job) ? weapon : 0));
        if (avatar.Alive()?.GetBattleController() is { } unit)
        {
            unit.SetCharacterName(charainfo.charaName);
            // A skill level of 0 in the friend's data is raised to 1.
            SetUp(unit, StrengthOfFriend(charainfo), job, false, Math.Max(charainfo.skillLevel, 1), UnitFeature.Friend);
            if (isOtherForm)
                unit.SetNowMode(CharaMode.Transform);
        }
        // Only the first form asks for another. CreateTransformAvatar calls back into this method
        // with a job of 1 or more, and the chain ends there.
        if (transJob == 0)
            CreateTransformAvatar(avatar, job, CharacterType.Friend, charainfo, FriendDeckIndex);
        return avatar;
    }

    Strength StrengthOfFriend(QorCharacterInfo friend)
    {
        // The friend's own numbers count unless the stage fixes the deck and a friend has been
        // selected. Defence is 0 either way.
        if (!IsFixedDeck || Run.Alive()?.SelectFriendData is not { } given)
            return new(friend.charaLevel, friend.charaHp, friend.charaAtk, 0);
        var level = User.GetFriendFixedDeckParamater(out var atk, out var hp, given);
        return new(level, hp, atk, 0);
    }

    /// <summary>The other form of a figure whose skill is previewed; null when it has none.</summary>
    public QorAvatar? CreatePreviewTransformAvatar(QorAvatar? baseAva, int skillLevel, int itemId, bool npc)
    {
        if (baseAva is not QorTransformAvatar { transformAvatarType: TransformAvatarType.Owner } own)
            return null;
        // Same choice of job as in CreateTransformAvatar; a job of 0 or less comes back as null
        // and nothing is linked.
        var other = CreatePreviewAvatar(npc && own.npcTransformAvatarJob > 0 ? own.npcTransformAvatarJob : own.transformAvatarJob, false,
            skillLevel, itemId, npc);
        if (other != null)
            Link(own, other);
        return other;
    }

    /// <summary>Creates a unit for the preview of a skill, without name and hit points.</summary>
    QorAvatar? CreatePreviewAvatar(int job, bool owner, int skillLevel, int itemId, bool npc)
    {
        if (job <= 0)
            return null;
        // Named like a member even when npc is false, so it replaces a figure standing under that
        // name. It is not entered in npc2ava.
        var avatar = createAvatar(NpcName(job, owner), GetPresetFromJob(job, false, false) + "_PreView", Body(job, itemId, npc, false),
            Things(job, npc, itemId, ShownWeapon(job, itemId)));
        if (avatar.Alive()?.GetBattleController() is { } unit)
        {
            unit.SetJob(job, 0);
            (unit as QorPlayerBattleController2).Alive()?.SetSkillLevel(skillLevel);
            if (!owner)
                unit.SetNowMode(CharaMode.Transform);
        }
        return avatar;
    }

    // Changes of the player's state reach units that stand already.

    public void UpdatePlayerSkillLevel()
    {
        if (User.GetPlayerCharacterInfo() is not { } hero)
            return;
        // TellHero sets name, status, job and skill level together, so a change of level or
        // strength arrives here too.
        if (UnitOf(HeroName) is { } unit)
            TellHero(unit, hero, hero.charaJob);
        if (Avatars.GetAvatar(HeroName, false) is QorTransformAvatar own && UnitOf(HeroName + OtherForm) is { } other)
            TellHero(other, hero, own.transformAvatarJob);
    }

    public void UpdateNpcStatus()
    {
        // Goes by the player's own list, items and weapons, without the stage's adjustments;
        // members who have no figure are skipped.
        foreach (var job in User.GetPlayerCharacterInfo()?.partyNpcIds ?? [])
        {
            Update(job, job, true);
            // The form has its own job but the member's item: for member 12 with form 30 it looks
            // for npc_30T and takes the level of item 12.
            if (Avatars.GetAvatar(NpcName(job, true), false) is QorTransformAvatar { transformAvatarType: TransformAvatarType.Owner } own)
                Update(own.npcTransformAvatarJob > 0 ? own.npcTransformAvatarJob : own.transformAvatarJob, job, false);
        }

        void Update(int job, int item, bool owner)
        {
            var level = User.GetItemInfo(item)?.itemLevel ?? 0;
            if (job > 0 && UnitOf(NpcName(job, owner)) is { } unit)
                TellNpc(unit, job, level, Rules.GetNPCWeapon(job, level), false);
        }
    }

    static QorBattleController2? UnitOf(string name) => Avatars.GetAvatar(name, false)?.GetBattleController();

    /// <summary>
    /// Job 12 gives npc_12 and npc_12T. These are the keys of npc2ava as well as the names of the
    /// models.
    /// </summary>
    static string NpcName(int job, bool owner) => "npc_" + job + (owner ? "" : OtherForm);

    /// <summary>Weapons that belong to a character of another world are part of its clothes.</summary>
    static int ShownWeapon(int job, int weapon) =>
        weapon > 0 && !Rules.CheckCollaboCharaOnlyWeapon(weapon) && Rules.CheckLoadingWeaponModel(job) ? weapon : 0;
}
