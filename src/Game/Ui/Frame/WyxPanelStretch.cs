namespace Vantoria.Game.Ui.Frame;

/// <summary>Sizes a panel made for one screen height to the present screen. For template authors; no template uses it yet.</summary>
public class WyxPanelStretch : Component
{
    /// <summary>Pixels of the shorter side for which the panel was made.</summary>
    public int baseSize = 480;

    protected override void CreationStep()
    {
        var scale = Math.Min(Screen.Width, Screen.Height) / (float)baseSize;
        Transform.LocalScale = new(scale);
        Transform.LocalPosition *= scale;
    }
}
