using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

// Stages that have opened since the player was here last. Each opening is a feat, so it is shown once.
public partial class QorPlanetAreaSelectController
{
    const int OpeningFeats = 11000000;

    const float OpeningTime = 0.8f, NoticeTime = 0.1f;

    /// <summary>Stages that look closed until their opening has been shown.</summary>
    readonly List<QorFrontierStageIcon> opening = [];

    /// <summary>They pop up, and a card names them when there are several.</summary>
    public void PlanetAreaOpenCheck() => StartRoutine(OpenStages());

    /// <summary>The stage that the last battle has opened pops up, and is chosen so that the player can go on.</summary>
    public void StartBattleEndOpenArea()
    {
        opening.Clear();
        if (Stage(openStageID) is { } stage)
        {
            opening.Add(stage);
            (sManager.SelectStageID, Run.FrontierOldOpenRank) = (openStageID, 0);
            sManager.SetTask(STAGE_PHASE.FRONTIER_OPEN_RANK_EFFECT);
        }
        openStageID = 0;
        StartRoutine(OpenStages());
    }

    /// <summary>The first stage of a planet is open from the beginning and has no feat.</summary>
    static bool IsNewlyOpen(QorFrontierStageIcon stage) => stage.OpenStage && HasUnseenFeat(stage);

    static bool HasWon(QorFrontierStageIcon stage) => User.GetStageClearData(stage.StageID) is { OpenRank: > 1 };

    static bool HasUnseenFeat(QorFrontierStageIcon stage) =>
        Tables.ContainsId("mst_achievements", FeatOf(stage)) && !User.GetClearAchievementList(FeatOf(stage));

    static int FeatOf(QorFrontierStageIcon stage) => stage.StageID + OpeningFeats;

    void HideNewStages()
    {
        opening.Clear();
        if (sManager.CheckTask(STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT))
            Stage(openStageID)?.Draw(isOpen: false);
        else
            opening.AddRange(land!.Stages.Where(IsNewlyOpen));
        foreach (var stage in opening)
            stage.Draw(isOpen: false);
    }

    IEnumerator OpenStages()
    {
        while (sManager.sMenuController.resourceLoadWait)
            yield return null;
        // The veil of a card that came before would hide it.
        if (opening.Count > 0)
            sManager.UpdateMask(false);
        // The first stage of a planet has no feat, but is as new as the others.
        int[] opened = opening.Count < 2 ? [] : [.. land!.Stages.Where(stage => stage.OpenStage && !HasWon(stage) || opening.Contains(stage))
            .Select(stage => stage.StageID)];
        foreach (var stage in opening)
        {
            stage.Open();
            yield return Wait.Seconds(OpeningTime);
        }
        yield return ReportOpenings([.. opening.Where(HasUnseenFeat).Select(FeatOf)]);
        opening.Clear();
        if (opened.Length == 0 || sManager.FrontierNewStageOpenNotifyPopup.Alive() is not { } notice)
        {
            sManager.sController.CheckNextStageEffect();
            yield break;
        }
        yield return Wait.Seconds(NoticeTime);
        sManager.sController.LockMap();
        notice.ShowPopup(opened);
    }

    /// <summary>Openings that the server hasn't accepted are shown again after the next landing.</summary>
    IEnumerator ReportOpenings(List<int> feats)
    {
        if (feats.Count == 0)
            yield break;
        var isAnswered = false;
        QorNetWorkAPI.Instance.AchievementClear(string.Join(',', feats), code =>
        {
            isAnswered = true;
            if (code == ErrorCode.s_OK)
                User.AddClearAchievementList(feats);
        });
        for (var end = Time.SteadyNow + LongestWait; !isAnswered && Time.SteadyNow < end;)
            yield return null;
    }
}
