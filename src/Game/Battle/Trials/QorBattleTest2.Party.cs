/*
 * Writes the scene's settings into the places where a battle looks for its party. The player's
 * data goes to User before the stage is chosen, the friend's goes to Run during planning, and the
 * members' forced strength goes straight onto their battle units just before the battle starts.
 * Each of the first two steps ends with an optional calculation of strength, which needs the items
 * and levels set before it. Subclasses add to these steps by overriding them and calling the base.
 */
namespace Vantoria.Game.Battle.Trials;

// The player, the members and the friend as the scene sets them.
public partial class QorBattleTest2
{
    const int Slots = 3, SkillLevels = 90, TaleSkillLevels = 100, BestSkillLevel = 5;

    public virtual void setPlayerDebugData()
    {
        for (var slot = 0; slot < Slots; slot++)
            User.setUserName(playerName, slot);
        User.CharaInfo ??= new();
        var chara = User.CharaInfo;
        (chara.charaName, chara.charaJob, chara.charaLevel) = (playerName, 0, playerLevel);
        User.SetWeaponItemId(playerWeaponItemId);
        User.SetAcceItemId(playerAcceItemId);
        User.SetPrincessItemId(playerPrincessItemId);
        // There is no skill above the best one, while weapons go on.
        var skillLevel = Math.Min(playerWeaponItemLevel, BestSkillLevel);
        // Each list holds one level for all its skills: weapon level 3 gives 3 everywhere, level 8
        // gives 5.
        User.SetSkillLevel([.. Enumerable.Repeat(skillLevel, SkillLevels)]);
        User.SetTSkillLevel([.. Enumerable.Repeat(skillLevel, SkillLevels)]);
        User.SetDouwaSkillLevel([.. Enumerable.Repeat(skillLevel, TaleSkillLevels)]);
        User.SetHSkillLevel([.. Enumerable.Repeat(1, TaleSkillLevels)]);
        chara.partyNpcIds = Array.ConvertAll(Members, member => member.Job);
        (chara.charaAtk, chara.charaDef, chara.charaHp) = (playerAtk, playerDef, Math.Max(playerHp, 1));
        Own(playerWeaponItemId, playerWeaponItemLevel);
        Own(playerAcceItemId, playerAcceItemLevel);
        Own(playerPrincessItemId, playerPrincessItemLevel);
        chara.supporterItemId = playerSupporterID;
        // The supporter is named even at level 0, but counts as owned only from level 1.
        if (playerSupporterLv > 0)
            Own(playerSupporterID, playerSupporterLv);
        // QorBattleTest3 records the same members again afterwards, with their copies counted.
        foreach (var (job, level, _, _) in Members)
            Own(job, level, 0);
        if (playerAtkHpAutoCalc)
            User.SavePlayerCharacterStatus();
    }

    public virtual void setFriendDebugData()
    {
        var friend = Run.BattleData.friendInfo ??= new();
        (friend.charaName, friend.charaLevel, friend.charaExp) = (friendName, friendLevel, 0);
        (friend.weaponItemId, friend.acceItemId, friend.skillLevel) = (friendWeaponItemId, friendAcceItemId, friendWeaponItemLevel);
        (friend.princessItemId, friend.princessItemLv) = (friendPrincessItemId, friendPrincessItemLevel);
        // One setting fills both places.
        friend.princessAcceItemId = [friendPrincessAcceItemId, friendPrincessAcceItemId];
        (friend.charaAtk, friend.charaDef, friend.charaHp) = (friendAtk, friendDef, friendHp);
        friend.charaJob = User.GetJobFromWeaponID(friendWeaponItemId);
        friend.friendFlag = friendFlag;
        (Run.SelectFrinedSupporter, Run.SelectFrinedSupporterLV) = (friendSupporterID, friendSupporterLv);
        (Run.SelectFrinedSupporterAtk, Run.SelectFrinedSupporterHP) = (friendSupporterAtk, friendSupporterHP);
        // Comes last, because it works on the friend's finished record.
        if (friendAtkHpAutoCalc)
            User.SetOtherCharacterStatus(friend);
    }

    void setNpcDebugData()
    {
        foreach (var (job, _, atk, hp) in Members)
            setNpcStatus(job, atk, hp);
    }

    /// <summary>Forces strength onto a member that stands ready.</summary>
    void setNpcStatus(int npcId, int npcAtk, int npcHp)
    {
        // Two zeros leave the member as it is, and so does an empty place.
        if (npcId <= 0 || npcAtk == 0 && npcHp == 0)
            return;
        var avatars = QorAvatarManager.Instance;
        if (avatars.GetAvatar("npc_" + npcId, true) is not { } member)
            return;
        if (member.GetBattleController() is { } unit)
        {
            // Each value is forced by itself: attack 500 with HP 0 changes the attack alone.
            if (npcAtk > 0)
                unit.atkPower = npcAtk;
            // Both are set together, so the member begins with full HP.
            if (npcHp > 0)
                unit.hpPower = unit.hpMaxPower = npcHp;
            // Only after both values are set, since an override may copy them to another form.
            NotifyForced(unit);
        }
        // Given back even if the avatar has no battle unit.
        avatars.RecycleAvatar(member);
    }

    protected virtual void NotifyForced(QorBattleController2 unit) { }

    protected static void Own(int item, int level, int count = 1)
    {
        // Item 0 means that nothing is worn, so nothing is recorded for it.
        if (item > 0)
            User.SetItemInfo(item, new(item, level, count, 0, 0, 0));
    }
}
