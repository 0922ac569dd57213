namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks whether the player gives up what a stage recommends, or which slot a recommended accessory is for.</summary>
[StillToCome]
public class QorItemEquipChangeRecommendConfirmDialog : Component
{
    public enum Mode
    {
        CancelRecommend = 0,
        PrincessAccseParts = 1,
    }

    internal bool DrawEquipChangeRecommendConfirmationDialog { get; private set; }

    /// <param name="cbMain">For the first answer; <paramref name="cbSub"/> is for the other.</param>
    public void ShowDialog(Mode mode, bool equipchange, Action? cbMain, Action? cbSub) { }

    /// <summary>The back key answers nothing.</summary>
    public void CloseDialog(bool isCallback) { }
}
