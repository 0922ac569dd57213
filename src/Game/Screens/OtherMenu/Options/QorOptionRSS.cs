namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Option: news scroll across the map.</summary>
public class QorOptionRSS : OptionSwitchPage
{
    /// <summary>Seconds after a tap in which the switch stays as it is.</summary>
    const float SwitchPause = 1;

    bool SetRSS, StopPushButtonRSS;

    /// <summary>The news service has ended, so the page ignores the stored value and opens with it off.</summary>
    public override bool GetFlag() => false;

    public override void SetFlag(bool flag) => Options.SetOptionRSS(Number(flag));

    public override void ProcessStart()
    {
        StopPushButtonRSS = SetRSS = false;
        ShowButton(false);
    }

    public override void setButton(bool flg)
    {
        if (StopPushButtonRSS)
            return;
        SetRSS = flg;
        base.setButton(flg);
        StopPushButtonRSS = true;
        CallLater(nameof(FreePushButtonRSS), SwitchPause);
    }

    void FreePushButtonRSS() => StopPushButtonRSS = false;
}
