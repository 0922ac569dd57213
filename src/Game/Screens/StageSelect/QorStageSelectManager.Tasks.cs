namespace Vantoria.Game.Screens.StageSelect;

/// <summary>What the player still has to see, one after the other, when nothing else is in front of the map.</summary>
public partial class QorStageSelectManager
{
    public void SetTask(STAGE_PHASE phase)
    {
        if (GetTask() is not { } tasks)
            return;
        // The other pages wait for the next visit: nobody reads five in a row.
        if (QorStageSelectController.IsHelpPage(phase) && tasks.Exists(QorStageSelectController.IsHelpPage))
            return;
        var last = tasks.LastIndexOf(phase);
        if (last < 0)
            tasks.Add(phase);
        // One entry for each reward: they follow one another.
        else if (phase is STAGE_PHASE.REWARD_CLEAR or STAGE_PHASE.ACHIEVEMENT_CLEAR)
            tasks.Insert(last + 1, phase);
    }

    public void SetTaskTop(STAGE_PHASE phase)
    {
        if (GetTask() is { } tasks && !tasks.Contains(phase))
            tasks.Insert(0, phase);
    }

    /// <summary>Takes back the notice of one achievement.</summary>
    public void RemoveTask(STAGE_PHASE phase)
    {
        if (GetTask() is { } tasks && tasks.Contains(phase) && tasks.LastIndexOf(STAGE_PHASE.ACHIEVEMENT_CLEAR) is >= 0 and var last)
            tasks.RemoveAt(last);
    }

    public bool CheckTask(STAGE_PHASE phase) => GetTask()?.Contains(phase) == true;

    public List<STAGE_PHASE>? GetTask() => Run.WorlMapTaskQue;

    public STAGE_PHASE GetTopTask() => GetTask() is [var top, ..] ? top : STAGE_PHASE.SELECT_STAGE;

    public bool CheckEnjoySlotTaskQue() => CheckTask(STAGE_PHASE.ENJOY_SLOT_POPUP);

    /// <summary>The effect in front has been shown.</summary>
    internal void DropTopTask()
    {
        if (GetTask() is { Count: > 0 } tasks)
            tasks.RemoveAt(0);
    }
}
