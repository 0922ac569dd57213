/*
 * Sorts job, weapon and category ids by fixed number ranges, derives row ids for pets, and gathers
 * the party bonuses of a job. The ranges are plain constants, while the methods read the loaded
 * tables, so before loading they find no rows. The bonus search also asks the player and battle
 * managers and builds a new list at each call.
 */
using EffectTypes = Vantoria.Game.Data.BattleRecord.QorDeckEffectData.EffectTypes;

namespace Vantoria.Game.Data.MasterTables;

public partial class QorDataTableManager
{
    public const int EVOLVE_JOB_ID_BASE = 600;
    public const int EVOLVE_HERO_WEAPON_ID_BASE = 6000000;
    public const int EVOLVE_NPC_WEAPON_CATEGORY_BASE = 800;
    /// <summary>
    /// 600 for hero weapon categories plus 200 gives 800, the base of the NPC ones.
    /// </summary>
    public const int EVOLVE_HERO_NPC_CATEGORY_DIFF = 200;

    public const int SSS_HERO_JOB_ID_BASE = 900;
    public const int SSS_HERO_JOB_ID_MAX = 949;
    public const int SSS_HERO_WEAPON_ID_BASE = 9000000;
    public const int SSS_HERO_WEAPON_ID_MAX = 9499999;
    public const int SSS_HERO_WEAPON_CATEGORY_BASE = 900;
    public const int SSS_HERO_WEAPON_CATEGORY_MAX = 949;

    /// <summary>
    /// Begins right after the SSS range, whose upper bound is inclusive: job 949 is still SSS, 950
    /// is not.
    /// </summary>
    public const int DOUWA_JOB_ID_BASE = 950;
    public const int DOUWA_JOB_ID_MAX = 999;
    public const int DOUWA_WEAPON_ID_BASE = 9500000;
    public const int DOUWA_WEAPON_ID_MAX = 9999999;
    public const int DOUWA_WEAPON_CATEGORY_BASE = 950;
    public const int DOUWA_WEAPON_CATEGORY_MAX = 999;

    public const int MUSUMEMBER_JOB_ID_BASE = 500;
    public const int MUSUMEMBER_JOB_ID_MAX = 599;

    public const int PUCHI_JOB_ID_BASE = 400;
    public const int PUCHI_JOB_ID_MAX = 499;

    // Its attribute effects do not count among the light and dark attributes.
    const int MemberOfOldAttributes = 252;

    /// <summary>The row of a pet at the level at which the player owns it.</summary>
    public int GetSupporterDataID(int _id) =>
        GetSupporterDataID(_id, Math.Max(QorUserStatusManager.Instance.GetItemInfo(_id)?.itemLevel ?? 1, 1));

    /// <summary>
    /// Pet 12 at level 5 has row 1205. Levels must stay below 100, or they run into the rows of the
    /// next pet.
    /// </summary>
    public int GetSupporterDataID(int _id, int _lv) => _id * 100 + _lv;

    /// <summary>
    /// A job without a row reads as 0 and so does not count.
    /// </summary>
    public bool IsCollaborationCharacterByNpcEquipItemCategories(int jobId) =>
        GetIntFromLabel("mst_npc_equip_allow_item_categories", jobId, "sort") == 4;

    public bool IsMusuMemberJobIDCheck(int jobId) => jobId is >= MUSUMEMBER_JOB_ID_BASE and <= MUSUMEMBER_JOB_ID_MAX;

    /// <summary>A member's bonuses for the whole party.</summary>
    public List<QorDeckEffectData> GetDeckEffectData(int boundaryCount, int jobId, string characterName, bool isPlayer, bool isFriend)
    {
        List<QorDeckEffectData> effects = [];
        if (GetTableData("mst_deck_effect_datas") is not { } table || QorUserStatusManager.Instance == null)
            return effects;

        // Without a battle manager the attribute effects stay in the list.
        var withoutAttributes = jobId == MemberOfOldAttributes && QorBattleManager.Instance is { } battle && battle.IsNewAttributeBattle();
        // A job may have several rows, so the scan goes by row and not by key.
        for (var row = 0; row < table.dataCount; row++)
        {
            if (table.GetIntFromIndex(row, "job_id") != jobId)
                continue;
            var type = (EffectTypes)table.GetIntFromIndex(row, "effect_type");
            if (withoutAttributes && type is EffectTypes.PositiveAttributeDamage or EffectTypes.NegativeAttributeDamage)
                continue;
            // Base rate, added rate and plus value are passed on separately; nothing is summed
            // here.
            effects.Add(new(boundaryCount, jobId, characterName, Rules.PlusOf(jobId), type,
                table.GetIntFromIndex(row, "effect_rate"), table.GetIntFromIndex(row, "job_plus_add_effect_rate"),
                table.GetIntFromIndex(row, "effect_text_id"), table.GetIntFromIndex(row, "title_text_id"), isPlayer, isFriend));
        }
        return effects;
    }
}
