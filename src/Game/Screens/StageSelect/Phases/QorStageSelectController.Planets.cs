using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// Results of a battle on another planet, and the bonus stages there.
public partial class QorStageSelectController
{
    /// <summary>More ranks than this need an adjusted stage.</summary>
    const int FrontierRanks = 5;

    /// <summary>Opens the check from the queue. It doesn't close through the queue, so its entry goes now.</summary>
    void StartQueuedSSSBonusStageCheck()
    {
        sManager.DropTopTask();
        if (!StartSSSBonusStageCheckPopup())
            CheckEffectCount();
    }

    /// <summary>Also opened without its phase, after a change of the world. Tells whether there is anything to open.</summary>
    internal bool StartSSSBonusStageCheckPopup()
    {
        if (sManager.SSSBonusStageCheckPopup.Alive() is not { } popUp)
            return false;
        LockMap();
        popUp.Show();
        return true;
    }

    /// <summary>The stage that is chosen again takes the place of the effect, so its entry goes now.</summary>
    void StartFrontierOpenRankEffect()
    {
        sManager.DropTopTask();
        if (sManager.ResultEffect)
            sManager.sBattle.startResultEffect();
        StartRoutine(OpenFrontierRank());
    }

    /// <summary>A planet's stage is chosen again after its battle; a new rank is seen opening.</summary>
    IEnumerator OpenFrontierRank()
    {
        var stage = sManager.SelectStageID;
        var (before, open) = (Run.FrontierOldOpenRank, User.GetStageClearData(stage)?.OpenRank ?? 0);
        var ranks = sManager.FrontierRankList.Alive();
        var isNew = ranks != null && open != before && open <= MostRanks(stage) && open <= ranks.frontierLevelBase.Length;
        if (ranks == null || !isNew && IsBonusUsedUp(stage))
        {
            CheckEffectCount();
            yield break;
        }

        sManager.sBattle.TapFrontierStageIDButton(stage);
        if (!isNew)
            yield break;
        // The effect begins at the rank that was open before; choosing the stage has stored the new one.
        var after = Run.FrontierOldOpenRank;
        Run.FrontierOldOpenRank = before;
        yield return ranks.StartRoutine(ranks.execOpenRankEffect());
        Run.FrontierOldOpenRank = after;
        yield return null;
    }

    static int MostRanks(int stage) =>
        QorStageAdjuster.Instance is { } adjuster && adjuster.isRankLimited(stage, FrontierRanks) ? adjuster.getLimitRank(stage) : FrontierRanks;

    bool IsBonusUsedUp(int stage) => sManager.PlanetAreaSelectController.Alive()?.TargetBattleType(stage) == (int)FrontierBattleType.Bonus
        && sManager.sBattle.GetBonusInfo() is { remaining_challenges_num: < 1 };
}
