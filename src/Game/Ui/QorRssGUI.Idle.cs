using System.Collections;

namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorRssGUI
{
    public void SetSupproterRSS() => SupporterRSS = true;

    public string GetSkillPreviewText() => string.Concat(RSSList.Select(entry => entry.text));

    /// <summary>Lays the same texts out anew.</summary>
    public void ChangeRotationRSS()
    {
        InitRSS();
        StartRoutine(WaitResetTicker());
    }

    void InitRSS()
    {
        enablesRSS = false;
        StopText();
        RSSLabel.Text = "";
    }

    IEnumerator WaitResetTicker()
    {
        yield return null;
        CreateRSSClipRange();
        SetRSS();
    }
}
