namespace Vantoria.Game.Battle.Manager;

// What a battle does for quests, and for the achievements of the frontier.
public partial class QorBattleManager
{
    /// <summary>Below 1 a free place.</summary>
    internal List<int>? FrontierAchiveIdList;

    internal void StartQuestAchievement() => throw new NotImplementedException();

    internal bool CheckOnlyNormalJob() => throw new NotImplementedException();

    internal bool CheckNoKakuseiJob() => throw new NotImplementedException();

    public void AddFrontierAchieve(int id) => throw new NotImplementedException();

    internal bool IsValidAchieveId(int id) => id > 0;

    public void RemoveFrontierAchive(int id) => throw new NotImplementedException();

    public int CountFrontierAchive() => throw new NotImplementedException();

    internal void ClearFrontierAchieveFlags() => Array.Clear(FrontierAchiveFlagList);
}
