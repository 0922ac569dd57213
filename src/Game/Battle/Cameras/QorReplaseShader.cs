namespace Vantoria.Game.Battle.Cameras;

/// <summary>Replaces the shader of a camera; clips may switch it. Available to template authors; no template uses it yet.</summary>
public class QorReplaseShader : Component
{
    public Shader? replaseShader;
    public string replaseTag = "";
    public bool replase;
    public Camera? nowCamera;

    public bool isSetOverlayColor;
    public Color overlayColor = new(0, 0.337f, 1);

    bool nowReplase;

    protected override void FrameStep()
    {
        if (isSetOverlayColor)
            Shader.SetGlobalColor("_OverlayCol", overlayColor);
        if (replase == nowReplase)
            return;
        nowReplase = replase;
        if (replase)
            Replase();
        else
            nowCamera.Alive()?.ResetReplacement();
    }

    void Replase()
    {
        if (replaseShader != null && replaseTag != "")
            nowCamera.Alive()?.SetReplacement(replaseShader, replaseTag);
    }
}
