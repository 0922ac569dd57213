namespace Vantoria.Game.Core.Platforms;

/// <summary>Asks the device which part of the screen is free of cut-outs.</summary>
public class QorGetSafeArea : Component
{
    /// <summary>Older systems keep the game off them.</summary>
    const int FirstLevel = 35;

    /// <summary>Pixels; empty where there is nothing to keep free of.</summary>
    public Rect GetSafeArea() => Device.ApiLevel >= FirstLevel ? Screen.SafeArea : default;
}
