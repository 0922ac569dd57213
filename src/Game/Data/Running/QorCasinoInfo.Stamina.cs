namespace Vantoria.Game.Data.Running;

// Each spin takes some stamina; it comes back with time, also while the game is closed.
public partial class QorCasinoInfo
{
    const int FullTitle = 2021253, FullText = 2021254;

    internal int stamina;
    internal int maxStamina;

    /// <summary>Seconds until a point comes back.</summary>
    internal int staminaRecoveryTime;

    /// <summary>Start of the stamina recovery, by the clock of the schedules.</summary>
    DateTime staminaUpdateTime;

    int Elapsed => (int)Math.Clamp((Rules.GetOffsetNowClientTime() - staminaUpdateTime).TotalSeconds, int.MinValue, int.MaxValue);

    public void SetStaminaUpdateTime(string? text)
    {
        if (Rules.GetFreeWordNotificationYMD(text, out var time))
            staminaUpdateTime = time;
    }

    public bool IsMaxStamina() => stamina == maxStamina;

    public bool IsStaminaRecoveryTime() => Elapsed >= staminaRecoveryTime;

    public int GetStaminaTimeUntilRecovery() => Math.Max(staminaRecoveryTime - Elapsed, 0);

    /// <summary>Adds the points for the elapsed time; the remainder counts towards the next point.</summary>
    public void RecoveryStamina()
    {
        var elapsed = Elapsed;
        // A clock that was put back takes nothing away.
        if (staminaRecoveryTime < 1 || elapsed < 0)
            return;
        stamina = Math.Min(maxStamina, stamina + elapsed / staminaRecoveryTime);
        staminaUpdateTime = Rules.GetOffsetNowClientTime().AddSeconds(-(elapsed % staminaRecoveryTime));
    }

    /// <summary>Seconds until all of it is back.</summary>
    public int GetCPFullTime() =>
        IsMaxStamina() ? 0 : GetStaminaTimeUntilRecovery() + staminaRecoveryTime * (maxStamina - stamina - 1);

    /// <summary>If the player wants to hear of it.</summary>
    internal void NoteFullStamina()
    {
        if (!IsMaxStamina() && QorOptionSettings.Instance.GetNoticeCPFull())
            SetNoticeCPFull(GetCPFullTime());
    }

    /// <summary>Schedules the notice that the stamina is full, which may come in another game.</summary>
    public void SetNoticeCPFull(int seconds)
    {
        DeleateOtherNotification();
        if (!Rules.CheckNoticicautionDeadline(seconds)
            && QorNotificationManager.SetLocalNotification(seconds, Tables.GetText(FullTitle), Tables.GetText(FullText)) is { Length: > 0 } id)
            User.SetOtherNotificationID(id, OtherNotificationType.CP_FULL);
    }

    public void DeleateOtherNotification() => User.CancelNotifications(OtherNotificationType.CP_FULL);
}
