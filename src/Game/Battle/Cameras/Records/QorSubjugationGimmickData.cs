/*
 * Looks up a gimmick's hp, attack and defence for an enemy level. The three getters differ only in
 * the column prefix that Strength passes to StrengthByLevel, together with the gimmick's id, for
 * one shared table.
 */
namespace Vantoria.Game.Battle.Cameras.Records;

/// <summary>How strong the gimmicks of a subjugation are at the chosen level.</summary>
public class QorSubjugationGimmickData
{
    public bool IsSubjugation() => QorDynamicStatusManager.Instance.subjugationData.IsSubjugation();

    public int GetSubjugationGimmickHp(int gimmickId, int enemyLv) => Strength(gimmickId, enemyLv, "hp_lv_");

    public int GetSubjugationGimmickAtk(int gimmickId, int enemyLv) => Strength(gimmickId, enemyLv, "atk_lv_");

    public int GetSubjugationGimmickyDef(int gimmickId, int enemyLv) => Strength(gimmickId, enemyLv, "def_lv_");

    static int Strength(int gimmick, int level, string column) =>
        StrengthByLevel.Get("mst_lvchange_gimmickprs", "gimmick_id", gimmick, level, column);
}
