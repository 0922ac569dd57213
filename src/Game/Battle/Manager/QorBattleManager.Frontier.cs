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
}
