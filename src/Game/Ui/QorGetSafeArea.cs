namespace Vantoria.Game.Ui;

/// <summary>Asks the device which part of the screen is free of cut-outs.</summary>
public class QorGetSafeArea : Component
{
    /// <summary>Pixels.</summary>
    public Rect GetSafeArea() => Screen.SafeArea;
}
