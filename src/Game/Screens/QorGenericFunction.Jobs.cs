/*
 * Declares the classification of jobs and their weapons, and the mapping between base and evolved
 * jobs. Job ids, weapon ids and weapon categories are all plain ints, so only the parameter names
 * show which one a method expects.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool IsSSSHeroJobID(int jobId) => throw new NotImplementedException();

    public bool IsDouwaJobID(int jobId) => throw new NotImplementedException();

    public bool IsPuchiJobID(int jobId) => throw new NotImplementedException();

    public bool IsEvolvedJob(int jobID) => throw new NotImplementedException();

    /// <summary>
    /// Takes a base job id and gives an evolved one; GetBaseJobID is declared for the opposite
    /// direction, so the argument must be of the right side.
    /// </summary>
    public int GetEvolvedJobID(int baseJobID) => throw new NotImplementedException();

    public int GetBaseJobID(int evolvedJobID) => throw new NotImplementedException();

    public bool IsEvolvedWeapon(int weaponID) => throw new NotImplementedException();

    public bool IsSSSHeroWeaponID(int weapon) => throw new NotImplementedException();

    public bool IsDouwaWeaponID(int weapon) => throw new NotImplementedException();

    public bool IsDoubleIdleSpecialWeaponID(int weaponId) => throw new NotImplementedException();

    /// <summary>
    /// Takes a weapon category, while IsSSSHeroWeaponID takes the weapon's id. The Douwa pair is
    /// split the same way.
    /// </summary>
    public bool IsSSSHeroWeaponCategory(int category) => throw new NotImplementedException();

    public bool IsDouwaWeaponCategory(int category) => throw new NotImplementedException();

    public bool IrregularNormalJobChk(int jobId) => throw new NotImplementedException();

    public int ChangeTransJobIDtoNormalJobID(int job) => throw new NotImplementedException();

    public bool CheckTransJobCategory(int job) => throw new NotImplementedException();

    public bool CheckOnlyNormalJob(int _job) => throw new NotImplementedException();

    public int GetJobCategoryTextID(int _job) => throw new NotImplementedException();

    /// <summary>
    /// The string counterpart of GetJobCategoryTextID, which gives the id of a text and not the
    /// text.
    /// </summary>
    public string GetJobCategoryText(int _job) => throw new NotImplementedException();
}
