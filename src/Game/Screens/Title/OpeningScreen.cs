namespace Vantoria.Game.Screens.Title;

/// <summary>A picture before the title: it stays for a while, then the screen fades and the next one comes.</summary>
public abstract class OpeningScreen : Component
{
    /// <summary>Covers the screen; the alpha of its "_Color" is the fade.</summary>
    public Renderer ImageRenderer;

    public float MinWaitTime = 1.5f;
    public float MaxWaitTime = 3;

    internal CautionType cType;

    float WaitMinTime, WaitTime;

    Color fadeColor, fadeFrom, fadeTo;
    QorAnimeLinearFloat? fadeAnime;

    public enum CautionType
    {
        START = 0,
        WAIT = 1,
        NEXT = 2,
    }

    protected bool IsFading => fadeAnime != null;

    protected virtual float FadeTime => 0.5f;

    protected override void FrameStep()
    {
        if (cType == CautionType.START)
        {
            WaitMinTime += Time.Frame;
            if (WaitMinTime > MinWaitTime)
                cType = CautionType.WAIT;
        }
        if (cType == CautionType.WAIT)
        {
            WaitTime += Time.Frame;
            if (WaitTime >= MaxWaitTime)
                Leave();
        }
        if (fadeAnime != null)
            Fade(fadeAnime);
    }

    protected abstract void Leave();

    /// <summary>Nothing is seen of it any more.</summary>
    protected abstract void OpenNext();

    /// <summary>It may not have come in completely yet: then one colour goes over into the other.</summary>
    protected void LeaveThrough(Color color)
    {
        cType = CautionType.NEXT;
        StartFade(fadeColor.A > 0 ? fadeColor : color with { A = 0 }, color);
    }

    protected void StartFade(Color from, Color to)
    {
        (fadeFrom, fadeTo) = (from, to);
        fadeAnime = new("", 0, 1, FadeTime, QorAnimeBase.LoopMode.None);
        ShowFade(from);
    }

    protected void ShowFade(Color color)
    {
        fadeColor = color;
        ImageRenderer.Material!.Color = color;
    }

    void Fade(QorAnimeLinearFloat running)
    {
        running.Update();
        ShowFade(Maths.Lerp(fadeFrom, fadeTo, running.getValue()));
        if (!running.mEnd)
            return;
        fadeAnime = null;
        if (cType == CautionType.NEXT)
            OpenNext();
    }
}
