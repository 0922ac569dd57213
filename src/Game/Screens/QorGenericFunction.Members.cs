/*
 * Declares the rules about party members: their weapons, skill levels, limits and evolution. Most
 * signatures take an id and often a level, all as ints, and the order differs between them, so
 * check it at each call.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool CheckTransmigrationItem(int id) => throw new NotImplementedException();

    public bool CheckEqupTransJobItem(int job, int lv) => throw new NotImplementedException();

    public int GetNPCWeapon(int npcid, int lv) => throw new NotImplementedException();

    public int GetNPCDefaultWeapon(int npcid, int lv) => throw new NotImplementedException();

    /// <summary>
    /// Adds the trans flag, which the overload above leaves out of the call.
    /// </summary>
    public int GetNPCDefaultWeapon(int npcid, int lv, bool isTrans) => throw new NotImplementedException();

    public int GetNPCSkillLevel(int npcid) => throw new NotImplementedException();

    /// <summary>
    /// Takes the level from the caller, while the one-argument overload has only the member's id to
    /// go by.
    /// </summary>
    public int GetNPCSkillLevel(int npcid, int lv) => throw new NotImplementedException();

    public int GetNPCSkillLevelforID(int npcid) => throw new NotImplementedException();

    public int GetNPCSkillLevelCollection(int npcid, int lv) => throw new NotImplementedException();

    public bool CheckLoadingWeaponModel(int jobid) => throw new NotImplementedException();

    /// <summary>
    /// Returns an int and gives forceid as a second result; the overload below is for callers that
    /// have no use for the flag.
    /// </summary>
    public int CheckNPCMAX(int id, int acievementId, out bool forceid) => throw new NotImplementedException();

    public int CheckNPCMAX(int id, int acievementId) => throw new NotImplementedException();

    public bool IsCharaPlusOver11(int jobId) => throw new NotImplementedException();

    /// <summary>
    /// The item comes first and the job second, whereas CheckEqupTransJobItem starts with the job.
    /// </summary>
    public bool CheckDoubleLimit(int itemId, int JobID) => throw new NotImplementedException();

    public bool CheckLevelLimit(int itemId, int LV) => throw new NotImplementedException();

    public bool CheckEquipPossibleMemberEvolutionWeapon(int job) => throw new NotImplementedException();

    /// <summary>
    /// The level comes out beside the bool, so a caller need not ask for it separately.
    /// </summary>
    public bool CheckNPCEvolutionPossible(int npcID, out int lv) => throw new NotImplementedException();

    public bool CheckHavePlayerEvolutionWeapon(int job) => throw new NotImplementedException();

    public int CountNormalWeaponByJob(int jobId) => throw new NotImplementedException();

    public List<int> GetPlusOneItemTargetMembersList(int _id) => throw new NotImplementedException();
}
