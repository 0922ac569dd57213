namespace Vantoria.Game.Screens.StageSelect;

/// <summary>
/// The bell that rings for nothing, once with each version of the game. The map invites the player to it once; from then on the button of the bells
/// has a dot and leads there, until it has been rung.
/// </summary>
static class GiftBell
{
    /// <summary>Switch among the texts: without its text there is no such bell.</summary>
    const int Switch = 800002030;

    /// <summary>First stage of the second isle: reaching it is celebrated.</summary>
    const int SecondIsle = 201;

    static int Gift => Rules.GetEnjoySlotAchienvementID();

    static bool IsThere =>
        QorDynamicStatusManager.IsSwitchedOn(Switch) && User.GetStageClearData(SecondIsle) is { Open: true } && !User.GetClearAchievementList(Gift);

    static bool IsInvited => SlotMark.GiftBell.Value == Gift;

    /// <summary>Whether the player has yet to hear of it.</summary>
    public static bool IsNews => IsThere && !IsInvited;

    /// <summary>Whether it still waits for a player who knows of it.</summary>
    public static bool IsWaiting => IsThere && IsInvited;

    public static void Invite()
    {
        SlotMark.GiftBell.Value = Gift;
        Preferences.Save();
    }
}
