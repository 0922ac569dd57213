namespace Vantoria.Game.Battle.Manager;

// Members with a weapon of their own, as the tables have them.
public partial class QorBattleManager
{
    public void SetUpSpecialSkillDatas() => Tables.SpecialSkills.Read(Tables.GetTableData("mst_special_skill_datas"));

    public QorSpecialSkillData? GetSpecialSkillDatatoWeapon(int equipItemId) => Tables.SpecialSkills.OfWeapon(equipItemId);
}
