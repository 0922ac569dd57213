/*
 * Fills the rank list of the stage that sManager has selected. EnabledRankList writes the labels
 * and draws the ranks through Show, and Start closes the list before it hands the tapped rank to
 * sBattle. Run.FrontierOldOpenRank keeps the rank that was open when the list was shown, so
 * execOpenRankEffect can draw the old state first and the new one after it.
 */
using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>The ranks of a planet's stage with the honey of each, and below them the bonuses.</summary>
public class QorFrontierRankList : Component
{
    public QorStageSelectManager sManager;
    public Label StageName, bonusText, bonusChallengeNumText;

    /// <summary>Stands above the bonuses.</summary>
    public Label Caption;
    public QorFrontierLevelBase[] frontierLevelBase = [];

    int Stage => sManager.SelectStageID;

    static QorMaskManager Masks => QorMaskManager.Instance;

    protected override void CreationStep() => DisabledRankList();

    public void EnabledRankList()
    {
        Object.SetActive(true);
        StageName.Text = Rules.StageName(Stage);
        bonusText.Text = HoneyTerms.InWords(Stage * 100 + 1);
        Caption.Enabled = HoneyTerms.AreThere(Stage * 100 + 1);
        // A stage without clear data counts as 0, which leaves every rank closed.
        Run.FrontierOldOpenRank = User.GetStageClearData(Stage)?.OpenRank ?? 0;
        Show(Run.FrontierOldOpenRank);
    }

    /// <summary>On a bonus stage: how often it can still be tried.</summary>
    public void SetAndViewBonusText(string text) => bonusChallengeNumText.Text = text;

    public void DisabledRankList()
    {
        Object.SetActive(false);
        bonusChallengeNumText.Text = "";
    }

    /// <summary>The rank that the last battle has opened is seen opening.</summary>
    public IEnumerator execOpenRankEffect()
    {
        const float seconds = 0.5f;
        var open = User.GetStageClearData(Stage)?.OpenRank ?? 0;
        Masks.OpenMaskCollider(QorMaskManager.MaskType.AllStopMask);
        Show(Run.FrontierOldOpenRank);
        yield return Wait.Seconds(seconds);
        Show(open);
        // Ranks count from 1 and the array from 0; with open at 0 or past the end there is no
        // element, and no opening plays.
        frontierLevelBase.ElementAtOrDefault(open - 1)?.Opening.Play();
        QorSoundManager2.Instance.PlayAssetSe("P_SE01_008", 1, 2);
        yield return Wait.Seconds(seconds);
        Masks.CloseMask(QorMaskManager.MaskType.AllStopMask);
    }

    internal void Start(QorFrontierLevelBase rank)
    {
        DisabledRankList();
        sManager.sBattle.TapFrontierStageStartButton(rank.Object);
    }

    void Show(int open)
    {
        var (planet, given) = (Rules.GetPlanetIdFromStageId(Stage), HoneyTerms.Honeys(Stage * 100 + 1));
        // Holds places in the planet's honey list, not ids: with honeys 11, 12, 13 on the planet
        // and 13, 11 given here, kinds is 0, 2.
        int[] kinds = [.. HoneyTerms.HoneysOf(planet).Index().Where(honey => given.Contains(honey.Item)).Select(honey => honey.Index)];
        for (var rank = 1; rank <= frontierLevelBase.Length; rank++)
            frontierLevelBase[rank - 1].Show(Tables.GetIntFromLabel(HoneyTerms.Table, Stage * 100 + rank, "base_val"), kinds, rank <= open,
                Rules.IsRankWon(Stage, rank), rank == open && !User.GetTapRankofTheStageList(Stage, rank - 1));
    }
}
