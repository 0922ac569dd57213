/*
 * Writes the loaded values of a dress to the log and changes none of them. Each of the two public
 * methods hands Print a heading and a list of property names, one for the skill and one for the
 * extras of the highest rarity, and Print fetches the values by reflection.
 */
namespace Vantoria.Game.Data.Player;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPrincessDressSkillData
{
    public void DebugPrint() => Print("QorPrincessDressSkillData ----------",
        nameof(DressItemId), nameof(SkillLv0LimitKick), nameof(SkillLv1LimitKick), nameof(SkillLv2LimitKick), nameof(SkillLv3LimitKick),
        nameof(SkillLv4LimitKick), nameof(SkillLv5LimitKick), nameof(SkillType), nameof(NpcJobId), nameof(EquipWeaponItemId),
        nameof(EnemyBallPrefabName), nameof(EnemyPrefabName), nameof(AttributeType), nameof(SkillAttackRate), nameof(SkillTextId),
        nameof(SkillExplainId), nameof(SkillIconId), nameof(CutInSkillName), nameof(SummonSkillName), nameof(CharacteristicId));

    public void DebugPrintRare10() => Print("QorPrincessDress10Datas ----------",
        nameof(DropItemId1), nameof(DropItemNum1), nameof(DropItemId2), nameof(DropItemNum2), nameof(DropItemId3), nameof(DropItemNum3),
        nameof(DropItemId4), nameof(DropItemNum4), nameof(EffectTitleText), nameof(EffectText1), nameof(EffectText2),
        nameof(EffectSkillName1), nameof(ConditionType1), nameof(ConditionText1), nameof(ConditionNum1), nameof(ParamIcon1),
        nameof(EffectSkillName2), nameof(ConditionType2), nameof(ConditionText2), nameof(ConditionNum2), nameof(ParamIcon2));

    /// <summary>
    /// GetProperty finds public properties by exact name and gives null for a field, which would
    /// throw here. Passing names with nameof keeps them right after a rename. With SkillIconId at 7
    /// the line reads SkillIconId-&gt;7.
    /// </summary>
    void Print(string title, params string[] names)
    {
        Log.Write(title);
        foreach (var name in names)
            Log.Write($"{name}->{GetType().GetProperty(name)!.GetValue(this)}");
        Log.Write("------------------------------------");
    }
}
