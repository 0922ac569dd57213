/*
 * Starts a camera shake through the shared QorCameraQuakeManager when the element runs with
 * neither onceFlag nor recoveryFlag set, and resets that manager's parameters when it ends.
 */
namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Shakes the picture around its owner.</summary>
public class QorSkillQuakeElement2 : QorSkillBaseElement2
{
    const float Least = 0.01f;

    public float quakeRange = 0.5f;

    /// <summary>Seconds.</summary>
    public float quakeTime = 1;

    /// <summary>Rate at which the shake decays.</summary>
    public float powPower = 6;

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag)
            QuakeCamera();
    }

    public override void EndElement()
    {
        base.EndElement();
        QorCameraQuakeManager.Instance.Alive()?.ResetParams();
    }

    void QuakeCamera()
    {
        if (QorCameraQuakeManager.Instance.Alive() is not { } quakes)
            return;
        // Comes before the check, so the decay rate is handed over even when no shake starts.
        quakes.attnPowPower = powPower;
        if (quakeRange <= Least || quakeTime <= Least)
            return;
        // Range and time both grow with the skill: at scale 2 the defaults 0.5 and 1 become 1 and
        // 2 seconds.
        if (parentSkillManagerScr.Alive() is { } owner)
            quakes.SetCameraQuake(quakeRange * owner.skillScaleSize, quakeTime * owner.skillScaleSize, owner.Transform.Position);
        else
            quakes.SetCameraQuake(quakeRange, quakeTime, Transform.Position);
    }
}
