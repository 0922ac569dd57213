namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>A spark that flies where the gauge is hit.</summary>
public class QorTotalHPHitEffect : Component
{
    /// <summary>Motions of the scale, the sprite's alpha and the flash's alpha.</summary>
    public GaugeMotion rootScale = new(), spriteAlpha = new(), flashAlpha = new();

    protected override void FrameStep()
    {
        rootScale.Advance(Time.Frame);
        spriteAlpha.Advance(Time.Frame);
        flashAlpha.Advance(Time.Frame);
        if (rootScale.IsOver)
            Hide();
    }

    public void StartEffect(Vector3 position, Vector3 direction)
    {
        Object.SetActive(true);
        (Transform.LocalPosition, Transform.LocalEuler) = (position, direction);
        rootScale.Start(QorTotalHPGauge.ActionType.Common);
        spriteAlpha.Start(QorTotalHPGauge.ActionType.Common);
        flashAlpha.Start(QorTotalHPGauge.ActionType.Common);
    }

    public void Hide() => Object.SetActive(false);

    /// <summary>Fills in the usual steps, for authors of a gauge.</summary>
    /// <param name="scaleType">0 for a large spark.</param>
    public void SetDefaultData(int scaleType)
    {
        const float frame = 0.032f;
        var size = (scaleType == 0 ? 1 : 0.5f) * Vector3.One;
        flashAlpha.steps = [Alpha(0, 1, frame), Alpha(1, 0, 3 * frame)];
        spriteAlpha.steps = [Alpha(0, 1, frame), Alpha(1, 1, frame), Alpha(1, 0, 3 * frame)];
        rootScale.steps = [new() { to = size, duration = frame }, new() { from = size, to = 1.05f * size, duration = 4 * frame }];

        static GaugeStep Alpha(float from, float to, float duration) => new() { from = new(from, 0, 0), to = new(to, 0, 0), duration = duration };
    }
}
