using static Vantoria.Game.Data.MasterTables.QorDataTableManager;

namespace Vantoria.Game.Data.SharedRules;

// Families of job and weapon ids. The id of a member is that of its job.
public partial class QorGenericFunction
{
    /// <summary>An evolved job has the id of its base job and this.</summary>
    const int Evolved = EVOLVE_JOB_ID_BASE;

    /// <summary>Offset of evolved jobs from 200 on, whose ids didn't fit into the first range.</summary>
    const int EvolvedLater = Evolved + EVOLVE_HERO_NPC_CATEGORY_DIFF;

    /// <summary>Jobs that don't count as normal ones, although their rows say so.</summary>
    readonly int[] IrregularJobs = [229, 259, 276];

    /// <summary>
    /// The player can carry the weapons of a trade from its first companion on. The higher forms of a trade come with their weapons.
    /// </summary>
    internal bool KnowsTrade(int category) => !CheckWeaponCategory(category) || CheckTransJobCategory(category) || IsSSSHeroJobID(category)
        || IsDouwaJobID(category) || User.GetItemInfo(category) != null;

    public bool IsSSSHeroJobID(int jobId) => jobId is >= SSS_HERO_JOB_ID_BASE and <= SSS_HERO_JOB_ID_MAX;

    public bool IsDouwaJobID(int jobId) => jobId is >= DOUWA_JOB_ID_BASE and <= DOUWA_JOB_ID_MAX;

    public bool IsPuchiJobID(int jobId) => jobId is >= PUCHI_JOB_ID_BASE and <= PUCHI_JOB_ID_MAX;

    public bool IsEvolvedJob(int jobID) => jobID > Evolved && !IsHeroOrDouwa(jobID);

    public int GetEvolvedJobID(int baseJobID) => IsEvolvedJob(baseJobID) ? baseJobID : baseJobID + Evolved;

    public int GetBaseJobID(int evolvedJobID) => IsEvolvedJob(evolvedJobID) ? evolvedJobID - Evolved : evolvedJobID;

    public bool IsSSSHeroWeaponCategory(int category) => category is >= SSS_HERO_WEAPON_CATEGORY_BASE and <= SSS_HERO_WEAPON_CATEGORY_MAX;

    public bool IsDouwaWeaponCategory(int category) => category is >= DOUWA_WEAPON_CATEGORY_BASE and <= DOUWA_WEAPON_CATEGORY_MAX;

    public bool IrregularNormalJobChk(int jobId) => Array.IndexOf(IrregularJobs, jobId) >= 0;

    /// <summary>The member from which a transmigrated job came.</summary>
    public int ChangeTransJobIDtoNormalJobID(int job) => !CheckTransJobCategory(job) ? job : job - (job > EvolvedLater ? EvolvedLater : Evolved);

    public bool CheckTransJobCategory(int job) => job > Run.MaxOriginalNPCID && !IsHeroOrDouwa(job);

    public bool CheckOnlyNormalJob(int _job) =>
        !IrregularNormalJobChk(_job) && _job <= PUCHI_JOB_ID_MAX && !IsGuest(_job);

    /// <summary>A trade that the player can learn. The little ones have nothing that he could carry.</summary>
    internal bool IsTrade(int job) => CheckOnlyNormalJob(job) && !IsPuchiJobID(job);

    public int GetJobCategoryTextID(int _job) => Tables.GetIntFromLabel("character_ratio", _job, "jobtext_id");

    /// <summary>Guests from other worlds belong to no family of the isles.</summary>
    internal bool IsDaughter(int job) => Tables.IsMusuMemberJobIDCheck(job) && !IsGuest(job);

    internal bool IsAwakened(int job) => job >= Evolved && !IsHeroOrDouwa(job) && !IsGuest(job);

    static bool IsGuest(int job) => Tables.IsCollaborationCharacterByNpcEquipItemCategories(job);

    public string GetJobCategoryText(int _job) => Tables.GetText(GetJobCategoryTextID(_job));

    static bool IsHeroOrDouwa(int job) => job is >= SSS_HERO_JOB_ID_BASE and <= DOUWA_JOB_ID_MAX;
}
