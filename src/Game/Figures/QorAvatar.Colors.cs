namespace Vantoria.Game.Figures;

// Colour, transparency and colour of the outline, each of which changes with time.
public partial class QorAvatar
{
    /// <summary>Seconds below which a change shows in the same frame.</summary>
    const float InstantTime = 0.01f;

    /// <summary>Sum of squared differences below which two colours count as one.</summary>
    const float SameColor = 9.9999994e-11f;

    /// <summary>Effects of buffs are hidden with a unit that is less than half there.</summary>
    const float HalfThere = 0.5f;

    internal float nowModelAlpha = 1;

    /// <summary>Colour last applied to the set.</summary>
    internal Color refModelColor = Color.White;

    QorAnimeLinearFloat? alphaFadeAnimation, alphaFadeAnimation2;

    QorAnimeColorBase? colorAnimation;

    /// <summary>Its alpha is never used.</summary>
    Color nowModelColor = Color.White;

    // Each blow changes the colour twice, so this one serves again and again.
    QorAnimeLinearColor? colorChange;

    QorAnimeColorBase? edgeColorAnimation;
    Color nowEdgeModelColor = Color.Black;

    /// <summary>Less than 1 where the figure would hide another one. It goes on top of the fades, whoever plays them.</summary>
    float clearance = 1;

    /// <param name="no2">Selects the second of two fades, which are multiplied.</param>
    public void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        var fade = new QorAnimeLinearFloat("alpha", nowModelAlpha, alpha, animeTime, QorAnimeBase.LoopMode.None);
        if (no2)
            alphaFadeAnimation2 = fade;
        else
            alphaFadeAnimation = fade;
        ShowAtOnce(animeTime);
    }

    public void SetColor(string? name, Color col, float animeTime)
    {
        colorChange ??= new(null, default, default, 0, QorAnimeBase.LoopMode.None);
        colorChange.Restart(name, nowModelColor, col, animeTime);
        colorAnimation = colorChange;
        ShowAtOnce(animeTime);
    }

    /// <summary>Alternates between two colours until another is set.</summary>
    public void SetColorPingPong(string? name, Color cola, Color colb, float animeTime)
    {
        colorAnimation = new QorAnimeLinearPingPongColor(name, cola, colb, nowModelColor, animeTime, QorAnimeBase.LoopMode.PingPong);
        ShowAtOnce(animeTime);
    }

    public void SetEdgeColor(string? name, Color col, float animeTime)
    {
        edgeColorAnimation = new QorAnimeLinearColor(name, nowEdgeModelColor, col, animeTime, QorAnimeBase.LoopMode.None);
        ShowAtOnce(animeTime);
    }

    public void SetEdgeColorPingPong(string? name, Color cola, Color colb, float animeTime)
    {
        edgeColorAnimation = new QorAnimeLinearPingPongColor(name, cola, colb, nowEdgeModelColor, animeTime, QorAnimeBase.LoopMode.PingPong);
        ShowAtOnce(animeTime);
    }

    void ShowAtOnce(float animeTime)
    {
        if (animeTime < InstantTime)
            AdvanceColors();
    }

    /// <summary>Whether a colour animation of this name runs.</summary>
    public bool CheckColorAnimation(string? name) => colorAnimation?.CheckName(name) == true;

    /// <summary>Whether any colour animation runs.</summary>
    public bool CheckColorAnimation() => !string.IsNullOrEmpty(colorAnimation?.mName);

    public Color GetNowModelColor() => refModelColor = nowModelColor with { A = nowModelAlpha * clearance };

    public bool IsCleared => clearance < 1;

    /// <summary>Lets others be seen through the figure just as through that one.</summary>
    public void ClearLike(QorAvatar other) => ClearTowards(other.clearance, 1);

    /// <summary>Lets others be seen through the figure, up to this share of its own; nothing else about it changes.</summary>
    /// <param name="step">How much it may change in this frame.</param>
    public void ClearTowards(float share, float step)
    {
        if (clearance == share)
            return;
        clearance = Maths.MoveTowards(clearance, share, step);
        UpdateModelColor();
    }

    void UpdateModelColor() => nowEquip.Alive()?.SetColor(GetNowModelColor(), true);

    void UpdateEdgeColor() => nowEquip.Alive()?.SetEdgeColor(nowEdgeModelColor);

    void AdvanceColors()
    {
        var hasChanged = AdvanceAlpha();
        var color = Advance(ref colorAnimation, nowModelColor, AvatarModelColorAnimationType.Color);
        if (!IsSame(color, nowModelColor))
            (nowModelColor, hasChanged) = (color, true);
        if (hasChanged)
            UpdateModelColor();

        if (edgeColorAnimation != null)
        {
            nowEdgeModelColor = Advance(ref edgeColorAnimation, nowEdgeModelColor, AvatarModelColorAnimationType.EdgeColor);
            UpdateEdgeColor();
        }
    }

    bool AdvanceAlpha()
    {
        if (alphaFadeAnimation == null && alphaFadeAnimation2 == null)
            return false;
        var alpha = Advance(ref alphaFadeAnimation, 1f, AvatarModelColorAnimationType.AlphaFade1)
            * Advance(ref alphaFadeAnimation2, 1f, AvatarModelColorAnimationType.AlphaFade2);
        if (alpha == nowModelAlpha)
            return false;

        nowModelAlpha = alpha;
        if (alpha < HalfThere)
            GetBattleController()?.StopSkillBuffIdle();
        else
            GetBattleController()?.RestartSkillBuffIdle();
        return true;
    }

    /// <param name="present">The value without an animation.</param>
    TValue Advance<TAnime, TValue>(ref TAnime? animation, TValue present, AvatarModelColorAnimationType type)
        where TAnime : QorAnimeBase<TValue> where TValue : struct
    {
        if (animation == null)
            return present;
        var goesOn = animation.Update();
        var value = animation.getValue();
        if (!goesOn)
        {
            animation = null;
            GetBattleController()?.NotifyAvatarModelColorAnimation(type);
        }
        return value;
    }

    static bool IsSame(Color a, Color b) =>
        Vector4.DistanceSquared(new(a.R, a.G, a.B, a.A), new(b.R, b.G, b.B, b.A)) < SameColor;
}
