namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>One animation step of a part of a gauge.</summary>
public class GaugeStep
{
    /// <summary>Places, sizes, degrees or red, green and blue; an alpha stands in X.</summary>
    public Vector3 from, to;

    /// <summary>Seconds.</summary>
    public float duration;

    public QorTotalHPGauge.ActionType usageType = QorTotalHPGauge.ActionType.Common;

    /// <summary>The picture from here on.</summary>
    public string sprite = "";
}

internal static class GaugeSteps
{
    public static bool Includes(this QorTotalHPGauge.ActionType step, QorTotalHPGauge.ActionType hit) =>
        step == QorTotalHPGauge.ActionType.Common || step == hit;
}
