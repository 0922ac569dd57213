namespace Vantoria.Game.Screens.Casino;

/// <summary>The plates of the medal house: how many medals the player has, and the stamina that comes back while he watches.</summary>
public class QorCasinoCommonGUI : Component
{
    public QorNumberAnimationGUI labelMedal;
    public Label labelStamina, labelStaminaRecoveryTime;

    int oldSetRecoverySecond = -1;

    /// <summary>Stamina comes back. Not while the server has yet to hear when the count began.</summary>
    public bool IsStaminaUpdateWait { get; set; } = true;

    static QorCasinoInfo Casino => Run.casinoInfo;

    protected override void FrameStep()
    {
        if (!IsStaminaUpdateWait || Casino.IsMaxStamina())
            return;
        if (Casino.IsStaminaRecoveryTime())
        {
            Casino.RecoveryStamina();
            RefreshStaminaUI();
        }
        else
            SetStaminaRecoveryTime(Casino.GetStaminaTimeUntilRecovery());
    }

    public void RefreshUI()
    {
        labelMedal.SetNumber(User.CasinoMedal, false);
        RefreshStaminaUI();
    }

    /// <summary>Counts to the player's present or future number of medals.</summary>
    public void SetMedalLabel(long medals) => labelMedal.SetNumberAnime1(medals, false);

    public void RefreshStaminaUI()
    {
        labelStamina.Text = $"{Casino.stamina}/{Casino.maxStamina}";
        var isCounting = IsStaminaUpdateWait && !Casino.IsMaxStamina();
        labelStaminaRecoveryTime.Enabled = isCounting;
        // The time until the next point stands below.
        labelStamina.Transform.LocalPosition = labelStamina.Transform.LocalPosition with { Y = isCounting ? 8 : 2 };
        if (Casino.IsMaxStamina())
            Casino.DeleateOtherNotification();
        else
            SetStaminaRecoveryTime(Casino.GetStaminaTimeUntilRecovery());
    }

    void SetStaminaRecoveryTime(int second)
    {
        if (second == oldSetRecoverySecond)
            return;
        oldSetRecoverySecond = second;
        labelStaminaRecoveryTime.Text = $"{second / 60}:{second % 60:D2}";
    }
}
