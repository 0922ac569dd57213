/*
 * Drives the alpha of the skill's own renderers from a clock that RunElement advances by one frame
 * per run. The renderers are collected in the editor, disabled on creation, enabled on the first
 * run and disabled again by EndElement.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Shows models that lie in the skill itself: they fade in, stay a while and fade out.</summary>
public class QorSkillModelAnimationElement2 : QorSkillBaseElement2
{
    /// <summary>Seconds.</summary>
    public float fadeInTime, stayTime = 1, fadeOutTime;

    /// <summary>Prepared.</summary>
    public Renderer[] modelRenderers = [];

    float nowStatusTime;

    /// <summary>
    /// Lies outside the range of real alphas, so the first run paints in any case.
    /// </summary>
    float nowModelAlpha = -1;

    protected override void editorSetup()
    {
        base.editorSetup();
        modelRenderers = Object.GetAllBelow<Renderer>(inactive: true);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        setModelActive(false);
    }

    public override void RunElement()
    {
        if (!IsLive)
            return;
        if (runFrameCount <= 1)
        {
            nowStatusTime = 0;
            setModelActive(true);
        }
        // Painted before the clock moves on, so the first frame shows time 0.
        updateModelColor();
        nowStatusTime += Time.Frame;
    }

    public override void EndElement() => setModelActive(false);

    void setModelActive(bool sw)
    {
        foreach (var renderer in modelRenderers)
            renderer.Alive()?.Enabled = sw;
    }

    void updateModelColor()
    {
        var left = fadeInTime + stayTime + fadeOutTime - nowStatusTime;
        // With times of 1, 2 and 1, alpha is 0.5 at 0.5 seconds, 1 at 2, 0.5 at 3.5 and 0 from 4
        // on. A fade time of 0 never reaches its division.
        var alpha = nowStatusTime < fadeInTime ? nowStatusTime / fadeInTime : left <= 0 ? 0 : left < fadeOutTime ? left / fadeOutTime : 1;
        if (alpha == nowModelAlpha)
            return;
        nowModelAlpha = alpha;
        foreach (var renderer in modelRenderers)
        {
            if (renderer.Alive()?.Material.Alive() is { } material)
                QorAvatarManager.Paint(material, material.Color with { A = alpha });
        }
    }
}
