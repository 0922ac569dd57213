namespace Vantoria.Game.Battle.Stage;

/// <summary>How strong the gimmicks of a subjugation are at the chosen level.</summary>
public class QorSubjugationGimmickData
{
    public bool IsSubjugation() => QorDynamicStatusManager.Instance.subjugationData.IsSubjugation();

    public int GetSubjugationGimmickHp(int gimmickId, int enemyLv) => GetSubjugtionGimmickParam(gimmickId, enemyLv, "hp_lv_");

    public int GetSubjugationGimmickAtk(int gimmickId, int enemyLv) => GetSubjugtionGimmickParam(gimmickId, enemyLv, "atk_lv_");

    public int GetSubjugationGimmickyDef(int gimmickId, int enemyLv) => GetSubjugtionGimmickParam(gimmickId, enemyLv, "def_lv_");

    /// <param name="subStr">The column's name up to the level.</param>
    int GetSubjugtionGimmickParam(int gimmickId, int enemyLv, string subStr) =>
        StrengthByLevel.Get("mst_lvchange_gimmickprs", "gimmick_id", gimmickId, enemyLv, subStr);

    /// <summary>Interpolates the strength between two levels.</summary>
    public int CalcSubjugtionGimmickParam(int nowLv, int upParam, int downParam, int upLv, int downLv) =>
        StrengthByLevel.Between(nowLv, upParam, downParam, upLv, downLv);
}
