/*
 * Shows the windows on the way from the event list to the party; OpenPhase calls the Start method
 * that fits the new phase. Each hands its window to Open, which locks the map first, or to
 * OpenPlain, which does not, and a missing window ends in NothingToShow. The titles are text
 * numbers for the back button, chosen from the list type and the selected stage held by sManager.
 * The question about the helpers leaves the shown party in its pop-up, and StartSelectBacker takes
 * it from there.
 */
using System.Collections;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// From the events and stages over the ranks to the helpers and the party.
public partial class QorStageSelectController
{
    const int EventListTitle = 2002122, RankTitle = 2002129;

    static readonly Dictionary<FrontierBattleType, int> frontierTitles = new()
    {
        [FrontierBattleType.Puzzle] = 2002459,
        [FrontierBattleType.Power] = 2002460,
        [FrontierBattleType.Technic] = 2002461,
        [FrontierBattleType.Boss] = 2002512,
        [FrontierBattleType.Bonus] = 2002478,
    };

    internal const int PreviewTitle = 400100000, BossTitle = 400200000, AwakeningTitle = 400300000;

    /// <summary>Titles by the rotation of the list.</summary>
    internal static readonly int[] WeakTitleID = [0, 400020101, 400020201, 400020301, 400020401, 400020501, 400020601, 410000007];
    /// <summary>
    /// Has eight entries like WeakTitleID, for indexes 0 to 7; any other index throws in ListTitle.
    /// Index 0 gives 0, the same as a list type without a title.
    /// </summary>
    internal static readonly int[] LimitTitleID = [0, 410000001, 410000002, 410000003, 410000004, 410000005, 410000006, 400020701];

    void StartEventStageList() => Open(sManager.EventStageList, list =>
    {
        list.Open();
        sManager.ShowBackButton(EventListTitle);
    });

    void StartStageSelectList() => OpenStageList(sManager.StageSelectList, ListTitle(sManager.ListStageType));

    /// <summary>The groups of a composite stage.</summary>
    void StartStageSelectList2() =>
        OpenStageList(sManager.StageSelectList2, sManager.ListStageType == STAGE_TYPE.CANDYCASTLE ? ListTitle(STAGE_TYPE.CANDYCASTLE) : 0);

    /// <summary>
    /// Shared by both stage lists. The title is worked out by the caller, so it is read even when
    /// the list turns out to be missing.
    /// </summary>
    void OpenStageList(QorStageSelectList? list, int title) => Open(list, open =>
    {
        sManager.ShowBackButton(title);
        open.Open(sManager.ListStageType);
    });

    int ListTitle(STAGE_TYPE type)
    {
        var stage = sManager.SelectStageID;
        // Several titles are the stage number plus a fixed offset, so the texts must be numbered
        // in step with the stages: stage 5 gives 1902426 for CHALLENGE and 1902425 for GROUP. The
        // CANDYCASTLE arm with a condition must stand before the plain one, which takes the
        // remaining cases.
        return type switch
        {
            STAGE_TYPE.WEAK => WeakTitleID[sManager.WeakStageWeak],
            STAGE_TYPE.LIMIT => LimitTitleID[sManager.LimitStageWeak],
            STAGE_TYPE.PREVIEW => PreviewTitle,
            STAGE_TYPE.MVPBOSS => BossTitle,
            STAGE_TYPE.CASINO => 2002194,
            STAGE_TYPE.CHALLENGE => stage + 1902421,
            STAGE_TYPE.GROUP => stage + 1902420,
            STAGE_TYPE.CANDYCASTLE when sManager.SelectCompositeGroupID != 0 && Rules.CheckCompositeStage(stage) =>
                Rules.GetCompositStageDataTextID(stage, sManager.SelectCompositeGroupID),
            STAGE_TYPE.CANDYCASTLE => stage + 1902546,
            STAGE_TYPE.TRUEKAKUSEI => AwakeningTitle,
            STAGE_TYPE.COINDUNGEON => 400400000,
            STAGE_TYPE.GROUPEXPANSION => stage + 1902670,
            STAGE_TYPE.GROUPREVISION => stage + 1944000,
            _ => 0,
        };
    }

    void StartRankList() => Open(sManager.RankListController, list =>
    {
        sManager.ShowBackButton(RankTitle);
        list.EnabledRankList();
    });

    void StartFrontierRankList() => Open(sManager.FrontierRankList, list =>
    {
        // The row is found by the stage number times 100 plus 1, so stage 12 reads row 1201.
        var type = (FrontierBattleType)Tables.GetIntFromLabel("mst_frontier_stagedatas", sManager.SelectStageID * 100 + 1, "stage_type");
        if (type == FrontierBattleType.Bonus)
            sManager.sBattle.ChallengeTextChange();
        // A battle type without an entry in frontierTitles gets the ordinary title of the ranks.
        sManager.ShowBackButton(frontierTitles.GetValueOrDefault(type, RankTitle));
        list.EnabledRankList();
    });

    void StartNeedCoin()
    {
        // Stands outside Open, so the button is hidden even if the map has no such pop-up.
        sManager.HideBackButton();
        Open(sManager.NeedCoin, popUp =>
        {
            popUp.EnabledNeedCoinPopUp();
            popUp.SetUp(sManager.StageNeedCoin, sManager.EventStageisSecond);
        });
    }

    void StartSelectBacker() => Open(sManager.SelectBacker, _ =>
    {
        sManager.HelpCamera.Alive()?.Object.SetActive(true);
        // Out of sight there is nothing to change.
        if (sManager.IsTreasureShipStage || sManager.BackButtonTween.Alive() is { } button && button.Transform.LocalPosition.X < 0)
            sManager.ShowBackButton(MapBase.HelperTitle);
        else
            sManager.BackButtonScr.Alive()?.StartChangeEffect(MapBase.HelperTitle);
        // TakeDeckIndex uses up the remembered party, so it may be called only once for each
        // opening.
        sManager.OpenHelpers(TakeDeckIndex());
    });

    /// <summary>The player's party; or the one that was shown before the question about the helpers.</summary>
    int TakeDeckIndex()
    {
        // SelectDeck counts from 1 and the index from 0: deck 3 gives 2. This is used when the
        // pop-up is missing or its stored index is negative.
        if (sManager.npcFriendCountResetPopup.Alive() is not { tempSelectDeckIndex: >= 0 and var shown } reset)
            return Run.SelectDeck - 1;
        // Marks the stored index as used. Without this, later openings would go on showing the old
        // party instead of the selected one.
        reset.tempSelectDeckIndex = -1;
        return shown;
    }

    void StartPartyInfo() => OpenPlain(sManager.PartyVerification, sManager.OpenParty);

    void StartBackerCountResetConfirm() => OpenPlain(sManager.npcFriendCountResetPopup, popUp =>
    {
        // Keeps the party on view for TakeDeckIndex. Without a party window it is -1, which makes
        // TakeDeckIndex fall back to the selected deck.
        popUp.tempSelectDeckIndex = sManager.PartyVerification.Alive()?.NowIndex ?? -1;
        sManager.SelectBacker.Alive()?.StopBaseMove();
        sManager.SlidePlan(QorStageSelectManager.PlanHelpers, QorStageSelectManager.PlanAway);
        sManager.HideBackButton();
        StartRoutine(OpenLater());

        IEnumerator OpenLater()
        {
            // The pop-up opens 0.15 seconds after the slide of the plan has been started.
            yield return Wait.Seconds(0.15f);
            popUp.OpenPopup();
        }
    });

    /// <summary>
    /// Also called directly by StartEquipRecommendIntrusionBattle, which first sets the state in
    /// Run.
    /// </summary>
    void StartEquipRecommendItemList()
    {
        sManager.HideBackButton();
        Open(sManager.EquipRecommendItemListPopUp, popUp => popUp.ShowDialog());
    }

    void StartEquipRecommendUseConfirm() => Open(sManager.EquipRecommendUseConfirmPopUp, popUp => popUp.ShowDialog());

    void StartEquipRecommendDeckConfirm() => Open(sManager.EquipRecommendDeckConfirmPopUp, popUp => popUp.ShowDialog());
}
