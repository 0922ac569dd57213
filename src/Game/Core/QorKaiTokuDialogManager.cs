namespace Vantoria.Game.Core;

/// <summary>The one panel for long notices: a text to scroll over a dimmed screen.</summary>
public class QorKaiTokuDialogManager : Component
{
    /// <summary>From the moment the panel is enabled until it is disabled.</summary>
    public static bool isDraw => throw new NotImplementedException();

    /// <summary>Nothing happens while the panel is open.</summary>
    public void InitTextPanel(string txt, Action? actionFinish) => throw new NotImplementedException();

    public void TapCautionBackButton() => throw new NotImplementedException();

    public void TapBackButton() => throw new NotImplementedException();

    /// <summary>Closes without a sound as soon as no slide runs.</summary>
    public void RequestClose() => throw new NotImplementedException();

    /// <summary>Until the panel is next enabled.</summary>
    public void DisableBackBtn() => throw new NotImplementedException();
}
