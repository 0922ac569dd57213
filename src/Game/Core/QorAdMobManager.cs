namespace Vantoria.Game.Core;

/// <summary>Knows whether the stage select wants an advertisement. None is ever shown.</summary>
public class QorAdMobManager : Component
{
    static QorAdMobManager? instance;

    internal bool dispBanner;

    public static QorAdMobManager Instance => App.IsPlaying ? Objects.Only(ref instance) : null!;

    public void DispBunner() => dispBanner = true;

    public void HideBunner() => dispBanner = false;
}
