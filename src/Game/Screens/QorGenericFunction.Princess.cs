/*
 * Declares lookups of names, icons, sizes and counts for the princess, her skills and dreams, and
 * for the skills of battle members. Several come in pairs, where one method gives an icon name and
 * its partner takes a sprite and the same key. Skill icons are keyed by id alone, dream icons by
 * id and level.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public string GetPrincessBodyAssetName(int _id) => throw new NotImplementedException();

    public string PlusPrincessPresetName(PRESET_TYPE type) => throw new NotImplementedException();

    /// <summary>
    /// Needs the id as well as the preset type, while PlusPrincessPresetName takes the type alone.
    /// </summary>
    public string GetPrincessPresetName(int _id, PRESET_TYPE type) => throw new NotImplementedException();

    public int GetPrincessSize(int _id) => throw new NotImplementedException();

    public int GetPrincessRotation(int _id) => throw new NotImplementedException();

    public bool CheckSetOsyareGoods(int _id) => throw new NotImplementedException();

    public string GetPrincessSkillName(int _id) => throw new NotImplementedException();

    public int GetPrincessSkillNeedKickCount(int _id, int _lv) => throw new NotImplementedException();

    public string GetPrincessSkillIconName(int _id) => throw new NotImplementedException();

    public void SetPrincessSkillIconImage(Sprite sprite, int _id) => throw new NotImplementedException();

    public int GetPrincessSkillAttributeType(int _id) => throw new NotImplementedException();

    /// <summary>
    /// The sprite may be null here, unlike in the icon setters around it.
    /// </summary>
    public void SetPrincessSkillAttributeImage(Sprite? sprite, int _id) => throw new NotImplementedException();

    /// <summary>
    /// One method serves two texts; the flag chooses between the name and the other text.
    /// </summary>
    public string GetBattleNpcSkillText(int jobId, bool isName) => throw new NotImplementedException();

    public string GetBattleNpcSkillIconName(int _id) => throw new NotImplementedException();

    public void SetBattleNpcSkillIconImage(Sprite sprite, int _id) => throw new NotImplementedException();

    public string GetPrincessDreamName(int _id) => throw new NotImplementedException();

    public int GetPrincessDreamNeedConditionCount(int _id, int _level) => throw new NotImplementedException();

    public string GetPrincessDreamIconName(int _id, int _level) => throw new NotImplementedException();

    /// <summary>
    /// The level is part of the key, so an icon set for one level can't be assumed to hold after
    /// the level changes.
    /// </summary>
    public void SetPrincessDreamIconImage(Sprite sprite, int _id, int _level) => throw new NotImplementedException();
}
