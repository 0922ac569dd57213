namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Lets a clip of the owner count less.</summary>
public class QorSkillMotionWeightElement : QorSkillBaseElement2
{
    const float Full = 0.95f;

    /// <summary>Empty: the skill clip that plays now.</summary>
    public string animationName = "";

    public float weight;

    /// <summary>Seconds until it has that weight.</summary>
    public float hokanTime;

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || parentSkillManagerScr.Alive()?.GetAvatar() is not { } avatar)
            return;
        var name = animationName != "" ? animationName : avatar.GetEnabledAnimationState() is { Weight: > Full } state ? state.Name : "";
        if (name != "")
            avatar.SetBlendWeight(name, weight, hokanTime);
    }
}
