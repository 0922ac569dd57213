namespace Vantoria.Game.Screens.StageSelect.Phases;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageSelectController
{
    public void StartSelectStage() => CheckEffectCount();

    /// <summary>Answers whether to go on with a draw that was left.</summary>
    public void SlotRedrawResumeCheckCallBack(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (type == CallBackType.OK)
            LeaveQueueFor(SCENE.SLOT);
    }
}
