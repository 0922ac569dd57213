namespace Vantoria.Game.Data.Running;

/// <summary>
/// State of the current run that is not saved: choices for the next battle, and the server's latest data about the world.
/// </summary>
public partial class QorDynamicStatusManager : Component
{
    static QorDynamicStatusManager? instance;

    public static QorDynamicStatusManager Instance => Objects.Only(ref instance);

    protected override void CreationStep() => instance = this;

    /// <summary>Forgets the player when the login screen changes the save slot. Tuning and the lists made at login stay.</summary>
    public void ClearAllData()
    {
        ClearBattle();
        ClearStages();
        ClearFriends();
        ClearRankings();
        ClearNews();
        ClearUpgrades();
        ClearDraws();
        OpenPartyScene = false;
        ForcingDrawTutorials = false;
        DrawChangeJobTutorials = false;
        InSessionLimitRankingIDList.Clear();
        SSSBonusStageInfoList.Clear();
        SSSFriendBonusInfoList.Clear();
        BonusStageOpenList.Clear();
    }
}
