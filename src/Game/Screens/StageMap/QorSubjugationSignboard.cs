/*
 * Shows the player's current hunts in turn and opens the details of the one on view when tapped.
 * Setup rebuilds the list, shows its first hunt and starts the routine that turns the sheet. The
 * routine, the drawing and the tap share one index, so a tap selects the hunt that was drawn last.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>A board beside the first area: the hunts of these days turn up on it, one after the other.</summary>
public class QorSubjugationSignboard : Component
{
    const int FirstStage = 101, Island = (int)GroupStageRootID.Subjugation;

    /// <summary>Seconds for which a hunt is on the board.</summary>
    const float ReadTime = 2;

    public QorStageSelectManager sManager;
    public Sprite EventStageIcon;
    public Label Level;

    /// <summary>The sheet.</summary>
    public SceneObject Root;

    /// <summary>Turns the sheet until only its edge is seen, and swaps it unseen.</summary>
    public ScaleTween EffectRotation;

    readonly List<QorSubjugationStageClass> SubjugationStageClassList = [];
    /// <summary>
    /// Stays within the list, because setup puts it back to 0 and the routine wraps it around.
    /// </summary>
    int NowIndex;

    /// <summary>The group of hunts that the board shows.</summary>
    List<int> Stages => sManager.SubjugationStageIDList.GetValueOrDefault(1) ?? [];

    public void SetUpSubjugationSignboard()
    {
        SubjugationStageClassList.Clear();
        // Hunts without clear data come back as null and are dropped by OfType; the rest are
        // sorted by GroupType.
        SubjugationStageClassList.AddRange(Stages.Select(User.GetStageClearData).OfType<StageStatusStr>().OrderBy(stage => stage.GroupType)
            .Select(stage => new QorSubjugationStageClass
            {
                stageID = stage.StageID, LV = stage.SubjugationLevel,
                Icon = QorSubjugationIconManager.Instance.Alive()?.CreateIconName(stage.StageID) ?? "", Count = stage.SubjugationCount,
                GroupType = stage.GroupType,
            }));
        NowIndex = 0;
        UpdateSubjugationSignboard();
        StartSubjugationSignboardEffect();
    }

    /// <summary>A single hunt stays.</summary>
    public void StartSubjugationSignboardEffect()
    {
        // Stopping first keeps a second routine from turning the same sheet. It may stop in
        // mid-turn, so the scale is put back to full.
        StopSubjugationSignboardEffect();
        Root.Transform.LocalScale = Vector3.One;
        if (SubjugationStageClassList.Count > 1 && sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP)
            StartRoutine(nameof(SubjugationSignboardEffect), SubjugationSignboardEffect());
    }

    public void StopSubjugationSignboardEffect()
    {
        StopRoutine(nameof(SubjugationSignboardEffect));
        EffectRotation.Enabled = false;
    }

    public void TapSubjugationSignboard()
    {
        // The check for an empty list also guards the index used below.
        if (sManager.IsResume || SubjugationStageClassList.Count == 0 || sManager.StagePhase != STAGE_PHASE.SELECT_STAGE
            || sManager.sMenuController.CheckWaitTap())
            return;
        // The hunt is stored before the phase changes; the selected stage id becomes that of the
        // island, not of the hunt.
        sManager.SelectSubjugationStageClass = SubjugationStageClassList[NowIndex];
        sManager.StageIconBaseMoveManager.SetSelectAreaID(FirstStage);
        User.SetSelectStageID(Island);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.SUBJUGATION_INFO, STAGE_PHASE.SUBJUGATION_INFO);
    }

    /// <summary>Used for a hunt that was chosen from a list.</summary>
    public void SetSelectQorSubjugationStageClass(int stage)
    {
        // An unknown stage leaves the earlier selection as it is.
        if (SubjugationStageClassList.Find(hunt => hunt.stageID == stage) is { } chosen)
            sManager.SelectSubjugationStageClass = chosen;
    }

    void UpdateSubjugationSignboard()
    {
        // An empty list gives null here, which hides the sheet instead of failing.
        var hunt = SubjugationStageClassList.ElementAtOrDefault(NowIndex);
        Root.SetActive(hunt != null);
        if (hunt == null)
            return;
        QorSubjugationIconManager.Instance.Alive()?.ApplySplite(EventStageIcon, hunt.Icon);
        Level.Text = hunt.LV.ToString();
    }

    IEnumerator SubjugationSignboardEffect()
    {
        while (true)
        {
            yield return Wait.Seconds(ReadTime);
            EffectRotation.Restart();
            yield return Wait.Seconds(EffectRotation.Duration);
            // The swap waits for the tween's full duration, when only the edge is seen, and then
            // the tween runs backwards. Three hunts go 0, 1, 2, 0. The count can't be 0, since the
            // routine starts only with two or more.
            NowIndex = (NowIndex + 1) % SubjugationStageClassList.Count;
            UpdateSubjugationSignboard();
            EffectRotation.Restart(forward: false);
        }
    }
}
