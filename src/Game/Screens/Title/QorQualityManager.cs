namespace Vantoria.Game.Screens.Title;

/// <summary>Makes loading lighter on weak devices; none is known so far.</summary>
public class QorQualityManager : Component
{
    static QorQualityManager? instance;

    public static QorQualityManager Instance => Objects.Only(ref instance);

    public void SetPerformanceSetting() { }
}
