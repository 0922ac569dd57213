namespace Vantoria.Game.Data.Running;

// What one screen leaves for another, which takes it back when it has seen it. Nothing of this is stored or told to the server.
public partial class QorDynamicStatusManager
{
    internal ScreenHandover Handover { get; private set; } = new();

    /// <summary>The title has turned to the player's way of holding the device; the next title needn't.</summary>
    internal bool SetScreenOrientationInit;

    /// <summary>The login's answer: the companions of the chosen save slot are gone.</summary>
    internal bool DeleateCharaData;

    /// <summary>The map asks for helpers again: friends were won or lost.</summary>
    internal bool GetHelperList;

    /// <summary>The list of helpers is made anew: the bells have brought a companion.</summary>
    internal bool ResetHelperList;

    /// <summary>The map has offered a friend last, so now it may teach something.</summary>
    internal bool IsLessonNext;

    /// <summary>The kitchen has given its lesson: the map goes on with the next one.</summary>
    internal bool CheckTutorials;

    /// <summary>The map has left for the story about planets, and goes on with their lesson after it.</summary>
    internal bool isFrontierTutorial;

    /// <summary>The map shows another party than before, because the player has changed it.</summary>
    internal bool CgangeSelectDeck;

    /// <summary>Things have gained experience in the workshop, so the map looks for feats again.</summary>
    internal bool GaveExperienceValueFlag;

    /// <summary>The dressing loft opens where the princess is dressed.</summary>
    internal bool OpensLoftForPrincess;

    /// <summary>How a skill or a thing grows: the player opens the dressing loft to see that.</summary>
    internal TutorialsType2 LoftLesson;

    /// <summary>Another player's profile opens with the princess.</summary>
    internal bool FriendStatusDrawPrincessStatus;

    /// <summary>The chart table shows at once what the pet has found.</summary>
    internal bool SearchResultImmediatelyDisplay;

    /// <summary>The recipe that the kitchen opens with, 0 for none, and whether it leads back to the map after it.</summary>
    internal int ItemMixedAppealID;
    internal bool IsBackWorldMapFromMixedCheck;

    /// <summary>After advice about the equipment the party screen leads back to the map.</summary>
    internal bool IsReturnToWorldMap;

    /// <summary>The bell that the bell loft shows first; -1 for that of the last visit, which follows.</summary>
    internal int EventSlotMainFrameIndex = -1;
    internal int oldSlotMainFrameIndex;

    /// <summary>The galaxy whose prizes the exchange shows.</summary>
    internal int SelectGalaxyID = 1;

    /// <summary>The contest that the rankings show, and whether the map leads straight to it.</summary>
    internal int LimitRankingDataID;
    internal bool FromWorldMapLimitRankingButton;

    /// <summary>The drops of the rank that the player has touched, for the list of drops.</summary>
    internal List<int> RankWorldMapDropItemIDList = [];

    /// <summary>The event that the list of events shows first.</summary>
    internal int SelectEventBannerDataID;

    /// <summary>The advertisement that is shown; -1 none.</summary>
    internal int DrawAdvertisementDisplayID = -1;

    // Around a battle.

    /// <summary>The story before or after the battle; none when empty.</summary>
    internal string SelectStory = "";

    /// <summary>The story is that after the battle, and leads to the map.</summary>
    internal bool isAfterBattle;

    /// <summary>What the event list says of the chosen stage; its checks ask for it.</summary>
    internal EventStageType SelectStageEventType;

    /// <summary>Coins that the battle takes when it begins.</summary>
    internal long eventStagePrice;

    /// <summary>The stage brings its own party.</summary>
    internal bool SelectFixedDeckStage;

    /// <summary>The stage has a gauge with boxes beside the enemy's life.</summary>
    internal bool IsAnniv17Gauge;

    /// <summary>Most windows from a victory to the free map. What was won, and lessons that lead the way, come all the same.</summary>
    const int MostAfterVictory = 4;

    /// <summary>Windows that the player has answered since the last victory; 0 when the map was free since.</summary>
    int windowsSinceVictory;

    /// <summary>Visits to the map in a row on which no notice of it had room.</summary>
    internal int CrowdedVisits;

    /// <summary>From the start of a battle until the map has looked at its result.</summary>
    internal bool GotoBattle;

    /// <summary>The result that the map has looked at, for what it shows afterwards.</summary>
    internal BattleResult oldSelectBattleResult;

    /// <summary>The battle that the player wants once more, 0 for none, and whether it has been started.</summary>
    internal int retrySelectStageID, retrySelectStageLV = 1;
    internal bool isRetryKickButton;

    /// <summary>The enemies that hunts offer until the game is started again, by their place among the candidates.</summary>
    internal readonly List<int> SelectSubjugationEnemyIDList = [];

    /// <summary>The victory's own window is the first.</summary>
    internal void BeginVictory() => windowsSinceVictory = 1;

    internal void EndVictory() => windowsSinceVictory = 0;

    /// <summary>Another window waits for an answer. New things that it reveals belong to it.</summary>
    internal void CountWindow()
    {
        if (windowsSinceVictory > 0)
            windowsSinceVictory++;
    }

    /// <param name="others">Windows that come in any case.</param>
    internal bool HasRoomForWindow(int others = 0) => windowsSinceVictory == 0 || windowsSinceVictory + others < MostAfterVictory;

    void ClearErrands()
    {
        Handover = new();
        GetHelperList = ResetHelperList = IsLessonNext = CheckTutorials = isFrontierTutorial = CgangeSelectDeck = GaveExperienceValueFlag = false;
        OpensLoftForPrincess = FriendStatusDrawPrincessStatus = SearchResultImmediatelyDisplay = false;
        LoftLesson = TutorialsType2.None;
        ItemMixedAppealID = oldSlotMainFrameIndex = LimitRankingDataID = SelectEventBannerDataID = 0;
        IsBackWorldMapFromMixedCheck = IsReturnToWorldMap = FromWorldMapLimitRankingButton = false;
        EventSlotMainFrameIndex = DrawAdvertisementDisplayID = -1;
        SelectGalaxyID = 1;
        RankWorldMapDropItemIDList.Clear();

        SelectStory = "";
        isAfterBattle = SelectFixedDeckStage = IsAnniv17Gauge = GotoBattle = isRetryKickButton = false;
        SelectStageEventType = EventStageType.AreaNormal;
        eventStagePrice = windowsSinceVictory = CrowdedVisits = 0;
        oldSelectBattleResult = BattleResult.None;
        SetRetryStage(0, 1);
        SelectSubjugationEnemyIDList.Clear();
    }
}
