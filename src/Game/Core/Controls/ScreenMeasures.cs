namespace Vantoria.Game.Core.Controls;

/// <summary>The screen as layouts count it: its long side is the width, however the player holds it.</summary>
internal sealed class ScreenMeasures
{
    /// <summary>The size for which the screens are laid out.</summary>
    public const float DesignWidth = 1024, DesignHeight = 614;

    public ScreenMeasures(int width, int height)
    {
        (RealWidth, RealHeight) = width < height ? (height, width) : (width, height);
        var shrink = Math.Min(RealWidth / (int)DesignWidth, RealHeight / (int)DesignHeight);
        (Width, Height) = shrink >= 2 ? (RealWidth / shrink, RealHeight / shrink) : (RealWidth, RealHeight);
    }

    public int RealWidth { get; }

    public int RealHeight { get; }

    /// <summary>Smaller than the real one on screens of twice the design size and more.</summary>
    public int Width { get; }

    public int Height { get; }

    public float Aspect => (float)Width / Height;

    /// <summary>The same while the player holds it upright.</summary>
    public float UprightAspect => (float)Height / Width;

    public bool IsLong => Aspect >= 2;
}
