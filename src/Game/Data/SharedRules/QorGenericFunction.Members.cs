namespace Vantoria.Game.Data.SharedRules;

// Weapons, skills, copies and evolution of members. Each copy beyond the first counts as a plus.
public partial class QorGenericFunction
{
    const string Levels = "levelups", AllowedItems = "mst_npc_equip_allow_item_categories";

    /// <summary>Stands for a member that can't be received any more when the achievement names no coin of its own.</summary>
    internal const int SubstituteCoin = 960003;

    const int NoCoin = 99999999;

    static readonly NumberedColumns memberWeaponColumns = new("npc_weapon_");
    static readonly NumberedColumns groupColumns = new("group_", "D2"), groupMemberColumns = new("chara_", "D2");

    public bool CheckTransmigrationItem(int id) =>
        Tables.ContainsId("itemdatas", id) && User.GetItemCategory(id) > Evolved && !IsSSSHeroWeaponCategory(User.GetItemCategory(id));

    public bool CheckEqupTransJobItem(int job, int lv) => CheckTransmigrationItem(GetNPCWeapon(job, lv));

    /// <summary>The weapon that a member carries.</summary>
    public int GetNPCWeapon(int npcid, int lv)
    {
        if (npcid <= 0)
            return 0;
        if (User.GetNPCWeaponInfo(IsBaseID(npcid) ? npcid : npcid - Evolved) is { Weapon: not 0 } chosen)
            return chosen.Weapon;
        return User.GetItemInfo(npcid) == null ? 0 : GetNPCDefaultWeapon(npcid, lv);
    }

    public int GetNPCDefaultWeapon(int npcid, int lv) => npcid > 0 ? Tables.GetIntFromLabel(Levels, lv, memberWeaponColumns[npcid]) : 0;

    /// <summary>Skill level at the member's own level, by the weapon that it carries.</summary>
    public int GetNPCSkillLevel(int npcid) => GetNPCSkillLevel(npcid, User.GetItemInfo(npcid)?.itemLevel ?? 0);

    public int GetNPCSkillLevel(int npcid, int lv) => SkillLevelOf(npcid) ?? SkillLevelAt(lv, CheckTransmigrationItem(GetNPCWeapon(npcid, lv)));

    public int GetNPCSkillLevelCollection(int npcid, int lv) => SkillLevelOf(npcid) ?? SkillLevelAt(lv, IsEvolvedJob(npcid));

    /// <summary>Skill level of any member at a level.</summary>
    internal int SkillLevelAt(int level, bool isTransmigrated) =>
        Tables.GetIntFromLabel(Levels, level, isTransmigrated ? "t_npc_skilllv" : "npc_skilllv");

    /// <summary>Experience that the player needs to rise from a level; 0 at the highest.</summary>
    internal int ExperienceToRise(int level) => Tables.GetIntFromLabel(Levels, level, "exp_ball_0");

    /// <summary>Whether a job brings the model of its weapon along with its special skill.</summary>
    public bool CheckLoadingWeaponModel(int jobid) =>
        Tables.SpecialSkills.Of(jobid) is not { WeaponModelType: 0 };

    /// <summary>The reward to give for a member: the member, or a coin (forced) when the player can't receive it any more.</summary>
    public int CheckNPCMAX(int id, int acievementId, out bool forceid)
    {
        forceid = Tables.ContainsId("itemdatas", id) && User.GetItemCategory(id) == 0 && User.GetItemNumInfo(id) >= Run.MostCopiesOfMember;
        if (!forceid)
            return id;
        var coin = Tables.GetIntFromLabel(Achievements, acievementId, "npc_coin_id");
        return coin == NoCoin ? SubstituteCoin : coin;
    }

    public int CheckNPCMAX(int id, int acievementId) => CheckNPCMAX(id, acievementId, out _);

    bool IsCharaPlusOver11(int jobId) => PlusOf(jobId) >= Run.MaxNPCDoubleCount;

    /// <summary>Whether a member of a level may take an evolution weapon.</summary>
    public bool CheckLevelLimit(int itemId, int LV) => (LV < 1000 || LV <= Run.MaxCharaLV) && User.GetItemRank(itemId) < MostStarsAt(LV);

    /// <summary>Of the weapons that a member of a level may take.</summary>
    public static int MostStarsAt(int level) => level switch
    {
        < 60 => 0,
        < 100 => 4,
        < 150 => 5,
        < 200 => 6,
        < 250 => 7,
        _ => 8,
    };

    public bool CheckHavePlayerEvolutionWeapon(int job)
    {
        if (Run.PlayerEvolutionWeaponIDList.TryGetValue(job, out var weapons))
            foreach (var weapon in weapons)
                if (User.GetItemInfo(weapon) != null)
                    return true;
        return false;
    }

    /// <summary>The category of weapons that a job may take, or up to two single ones; both 0 for members who keep theirs.</summary>
    internal (int First, int Second) WeaponsFor(int job) =>
        (Tables.GetIntFromLabel(AllowedItems, job, "item_category_id"), Tables.GetIntFromLabel(AllowedItems, job, "item_category_id_2"));

    /// <summary>How many different weapons of a job the player owns.</summary>
    public int CountNormalWeaponByJob(int jobId)
    {
        var (category, other) = WeaponsFor(jobId);
        if (category == 0)
            category = other;
        return category == 0 || !CategoryCheck(category) ? 0 : User.CountOwnedItems(category);
    }

    /// <summary>The members that a plus-one item can be used on.</summary>
    public List<int> GetPlusOneItemTargetMembersList(int _id)
    {
        var members = new List<int>();
        if (Tables.GetTableData("mst_plusone_datas") is not { } items || Tables.GetTableData("mst_plusone_group_datas") is not { } groups)
            return members;
        for (var g = 1; g <= 10; g++)
        {
            var group = items.GetIntFromId(_id, groupColumns[g]);
            for (var k = 1; group > 0 && k <= 20; k++)
                if (groups.GetIntFromId(group, groupMemberColumns[k]) is > 0 and var member)
                    members.Add(member);
        }
        return members;
    }

    // Ids at which a member has not evolved.
    static bool IsBaseID(int member) => member < Evolved || IsHeroOrDouwa(member);

    // Null when the member's level decides.
    int? SkillLevelOf(int member) => member <= 0 ? 1 : IsPuchiJobID(member) ? 5 : User.GetItemInfo(member) == null ? 1 : null;

    /// <summary>An evolved member has the copies of his first form.</summary>
    internal int PlusOf(int job) => User.GetPlus(ChangeTransJobIDtoNormalJobID(job));
}
