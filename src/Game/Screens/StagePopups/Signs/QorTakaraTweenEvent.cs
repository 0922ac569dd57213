namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>Lets the button of the ships beat while there are some: the more there are, the faster.</summary>
public class QorTakaraTweenEvent : Component
{
    /// <summary>Seconds in which it grows, and in which it shrinks again.</summary>
    const float Half = 0.2f;

    const float Growth = 0.1f;

    /// <summary>Number of ships.</summary>
    public Label TreasureShipIconLabel;

    internal bool updateTween;

    Vector3 size;
    float beatAt;

    protected override void CreationStep() => size = Transform.LocalScale;

    protected override void FrameStep()
    {
        var passed = Time.Now - beatAt;
        if (passed > 2 * Half)
        {
            var pause = int.TryParse(TreasureShipIconLabel.Text, out var ships) ? PauseFor(ships) : PauseFor(0);
            if (!updateTween || passed < pause)
                return;
            beatAt = Time.Now;
            passed = 0;
        }
        var grown = Math.Max(1 - MathF.Abs(passed / Half - 1), 0) * Growth;
        Transform.LocalScale = size * new Vector3(1 + grown, 1 + grown, 1);
    }

    /// <summary>Seconds from one beat to the next.</summary>
    internal static int PauseFor(int ships) => Math.Clamp(4 - ships / 5, 1, 4);
}
