namespace Vantoria.Game.Ui;

/// <summary>Explains what mastered things bring, after the first of them, wherever it was mastered.</summary>
internal static class MasterHelp
{
    const int Page = 1007;

    /// <summary>Who has more of them has known it for long. Several can be mastered at once.</summary>
    const int Few = 10;

    public static bool IsDue => SlotMark.MasterHelp.Value == 0 && User.GetAllItemMasterCount() <= Few;

    /// <param name="then">Called when it has been read, or at once.</param>
    public static void Show(Action? then = null)
    {
        if (!IsDue || QorPopUpManager.Instance.Alive() is not { } windows)
        {
            then?.Invoke();
            return;
        }
        SlotMark.MasterHelp.Value = 1;
        windows.DrawHelp(Page, () => then?.Invoke());
    }
}
