/*
 * Sets apart blocks of job, weapon and category numbers, and answers questions about an id by
 * arithmetic, a range test or a table lookup. In these blocks a weapon id base is its category
 * base times 10000: 900 gives 9000000, and the block up to category 949 ends at 9499999.
 */
namespace Vantoria.Game.Core;

public partial class QorDataTableManager
{
    public const int EVOLVE_JOB_ID_BASE = 600;
    public const int EVOLVE_SKILL_ID_BASE = 60000;
    public const int EVOLVE_HERO_WEAPON_ID_BASE = 6000000;
    public const int EVOLVE_NPC_WEAPON_ID_BASE = 8000000;
    public const int EVOLVE_HERO_WEAPON_CATEGORY_BASE = 600;
    public const int EVOLVE_NPC_WEAPON_CATEGORY_BASE = 800;
    /// <summary>
    /// Equals 800 - 600, the distance between the two evolve category bases; change it together
    /// with them.
    /// </summary>
    public const int EVOLVE_HERO_NPC_CATEGORY_DIFF = 200;

    public const int SSS_HERO_JOB_ID_BASE = 900;
    public const int SSS_HERO_JOB_ID_MAX = 949;
    public const int SSS_HERO_WEAPON_ID_BASE = 9000000;
    public const int SSS_HERO_WEAPON_ID_MAX = 9499999;
    public const int SSS_HERO_WEAPON_CATEGORY_BASE = 900;
    public const int SSS_HERO_WEAPON_CATEGORY_MAX = 949;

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

    /// <summary>The row of a pet at the level at which the player owns it.</summary>
    public int GetSupporterDataID(int _id) => throw new NotImplementedException();

    /// <summary>
    /// The level fills the last two digits: id 12 at level 5 gives 1205. Level 100 would give 1300,
    /// the same as id 13 at level 0, so levels must stay below 100.
    /// </summary>
    public int GetSupporterDataID(int _id, int _lv) => _id * 100 + _lv;

    public bool IsCollaborationCharacterByNpcEquipItemCategories(int jobId) =>
        GetIntFromLabel("mst_npc_equip_allow_item_categories", jobId, "sort") == 4;

    public bool IsMusuMemberJobIDCheck(int jobId) => jobId is >= MUSUMEMBER_JOB_ID_BASE and <= MUSUMEMBER_JOB_ID_MAX;

    /// <summary>What a member brings to the party by being in it.</summary>
    public List<QorDeckEffectData> GetDeckEffectData(int boundaryCount, int jobId, string characterName, bool isPlayer, bool isFriend) =>
        throw new NotImplementedException();
}
