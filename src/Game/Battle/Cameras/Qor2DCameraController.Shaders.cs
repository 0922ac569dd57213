namespace Vantoria.Game.Battle.Cameras;

// Shaders that take the place of the stage's own.
public partial class Qor2DCameraController
{
    const string OverlayFade = "overlayAnime";

    static readonly int overlayCol = Shader.PropertyId("_OverlayCol");

    /// <summary>Replaces shaders that have the same value of this tag.</summary>
    public string replaseTag = "";

    /// <summary>Shader for the one area that has its own.</summary>
    public Shader? replaseShaderElsaMaria;

    public Shader? replaseShaderOverlay;

    /// <summary>The tint at its strongest.</summary>
    public Color overlayColor = new(0, 0.337f, 1);

    /// <summary>Seconds.</summary>
    public float overlayAnimeTime = 0.3f;

    public EaseType overlayAnimeEaseType = EaseType.linear;

    /// <summary>The replacement shader of this camera; other cameras of the battle take it over.</summary>
    internal readonly CameraReplacementShaderData cameraReplacementShaderData = new();

    void SetReplacementShader(Shader shader, string tag)
    {
        nowCamera.SetReplacement(shader, tag);
        (cameraReplacementShaderData.ReplacementShader, cameraReplacementShaderData.ReplacementTag) = (shader, tag);
    }

    public void ResetReplacementShader()
    {
        nowCamera.Alive()?.ResetReplacement();
        (cameraReplacementShaderData.ReplacementShader, cameraReplacementShaderData.ReplacementTag) = (null, "");
    }

    public void EnableElsaMariaShader(bool flag)
    {
        if (!flag)
            ResetReplacementShader();
        else if (nowCamera != null && replaseShaderElsaMaria != null && replaseTag != "")
            SetReplacementShader(replaseShaderElsaMaria, replaseTag);
    }

    /// <summary>Tints everything.</summary>
    /// <param name="instant">Else the tint goes slowly.</param>
    public void EnableOverlayShader(bool flag, bool instant)
    {
        if (nowCamera == null)
            return;
        Tween.Stop(Object, OverlayFade);
        if (flag)
        {
            if (replaseShaderOverlay == null || replaseTag == "")
                return;
            updateOverlayCol(0);
            SetReplacementShader(replaseShaderOverlay, replaseTag);
            FadeOverlay(nameof(updateOverlayCol), "");
        }
        else if (instant)
        {
            updateOverlayCol2(1);
            ResetReplacementShader();
        }
        else
        {
            updateOverlayCol2(0);
            FadeOverlay(nameof(updateOverlayCol2), nameof(ResetReplacementShader));
        }
    }

    void FadeOverlay(string step, string end) => Tween.Value(Object, new()
    {
        Name = OverlayFade,
        From = 0,
        To = 1,
        Time = overlayAnimeTime,
        Ease = overlayAnimeEaseType,
        OnUpdate = step,
        OnComplete = end,
    });

    void updateOverlayCol(float value) => Shader.SetGlobalColor(overlayCol, Maths.Lerp(Color.White, overlayColor, value));

    /// <summary>The overlay shader takes half grey for "no tint".</summary>
    void updateOverlayCol2(float value)
    {
        var grey = 1 - 0.5f * Math.Clamp(value, 0, 1);
        Shader.SetGlobalColor(overlayCol, new(grey, grey, grey));
    }

    public class CameraReplacementShaderData
    {
        public Shader? ReplacementShader { get; internal set; }

        public string ReplacementTag { get; internal set; } = "";
    }
}
