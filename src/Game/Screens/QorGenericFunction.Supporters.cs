/*
 * Declares supporter lookups, mostly by supporter id, with a level where the answer may depend on
 * it. Each body throws NotImplementedException, so no lookup feeds another and callers get an
 * exception in place of a number or text.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool SupporterCategoryCheckforID(int id) => throw new NotImplementedException();

    public int GetSupporterMaxLevel(int rank) => throw new NotImplementedException();

    public int GetSupporterLvParam(int _id, int _lv, bool _isAtk) => throw new NotImplementedException();

    public int GetSupporterPlusParam(int _id, int _lv, bool _isAtk, bool _isEvolutionBonus) => throw new NotImplementedException();

    public string GetSupporterType(int _id) => throw new NotImplementedException();

    public int GetSupporterSkillLevel(int _id, int _lv) => throw new NotImplementedException();

    public string GetSupporterSkillIcon(int ID, int lv) => throw new NotImplementedException();

    public bool CheckSupporterHaveEffectSkill(int supID) => throw new NotImplementedException();

    /// <summary>
    /// The default of needEf is compiled into each call that leaves it out, so changing it here
    /// reaches such callers only once they are compiled again.
    /// </summary>
    public string GetSupporterSkillName(int supID, int supLV, bool needEf = false) => throw new NotImplementedException();

    public string GetSupporterSkillEffect(int supID, int supLV) => throw new NotImplementedException();

    public string GetSupporterSkillNameWithSkillLevel(int supID, int supLV, bool needLV = false) => throw new NotImplementedException();

    public int GetSupporterBuffBalue(QorPrincessEquipItem.MainEffectType mainType) => throw new NotImplementedException();

    /// <summary>
    /// The one lookup here that takes a scene object and returns a fraction-capable float.
    /// </summary>
    public float GetSupporterPositionDiff(SCENE_TYPE _type, SceneObject avatar) => throw new NotImplementedException();
}
