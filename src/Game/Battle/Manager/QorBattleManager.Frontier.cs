namespace Vantoria.Game.Battle.Manager;

// What a battle of the frontier is rated by.
public partial class QorBattleManager
{
    /// <summary>1 for each condition that is fulfilled.</summary>
    internal readonly int[] FrontierAchiveFlagList = new int[QorBattleData2.FrontierBonusNum];

    public void SetFrontierAchieveFlag(int idx, bool f)
    {
        if ((uint)idx < FrontierAchiveFlagList.Length)
            FrontierAchiveFlagList[idx] = f ? 1 : 0;
    }

    public int[] GetFrontierAchieveFlagList() => FrontierAchiveFlagList;

    /// <summary>Some conditions of technique hold until they are broken.</summary>
    internal void SetFrontierTechnicStageStartFlags()
    {
        int row = nowStageID * 100 + nowStageLv;
        if (Tables.GetIntFromLabel(FrontierStages, row, "stage_type") is not (3 or 4 or 5))
            return;
        for (int i = 0; i < FrontierAchiveFlagList.Length; i++)
        {
            int condition = Tables.GetIntFromLabel(FrontierStages, row, $"tec_terms_{i + 1}");
            SetFrontierAchieveFlag(i, condition >= 1 && Tables.GetIntFromLabel("tec_terms_datas", condition, "init_state") > 0);
        }
    }
}
