namespace Vantoria.Game.Screens.Casino.Show;

/// <summary>The light of the room: its edges darken while the last drum is awaited, and free spins turn everything blue behind a curtain.</summary>
public class QorCasinoSlotGUI : Component
{
    const float FadeTime = 0.25f;

    static readonly Color dark = new(.07f, .04f, .14f, .55f), blue = new(.10f, .16f, .52f, .62f);

    /// <summary>Between the room and the reels.</summary>
    public Sprite spritePerformBG;

    /// <summary>Falls from above.</summary>
    public PositionTween Curtain;

    Color color, from;
    float began = float.MinValue;

    public bool IsPerformBG { get; private set; }

    public void SwitchSpriteBG(bool isFree)
    {
        if (IsPerformBG == isFree)
            return;
        IsPerformBG = isFree;
        Curtain.Play(isFree);
        Fade(isFree ? blue : Color.Clear);
    }

    public void Darken(bool isDark) => Fade(isDark ? dark : IsPerformBG ? blue : Color.Clear);

    protected override void FrameStep()
    {
        if (spritePerformBG.Color == color)
            return;
        var share = Math.Min((Time.Now - began) / FadeTime, 1);
        spritePerformBG.Color = share < 1 ? Maths.Lerp(from, color, share) : color;
        spritePerformBG.Enabled = spritePerformBG.Color.A > 0;
    }

    void Fade(Color to) => (from, color, began) = (spritePerformBG.Color, to, Time.Now);
}
