namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>On things that a skill shows around its unit: they are hidden with it, and as faint as it when others are seen through it.</summary>
public sealed class FaintWithOwner : Component
{
    QorSkill2? skill;
    float alpha = 1;

    protected override void StartStep() => skill = Object.GetAbove<QorSkill2>();

    protected override void LateStep()
    {
        var now = skill.Alive()?.GetSkillManager()?.GetAvatar() is not { } figure ? 1
            : figure.GetRendererLayer() == (int)Layer.NoneDraw ? 0 : figure.GetNowModelColor().A;
        if (now == alpha)
            return;
        alpha = now;
        QorAvatarManager.Fade(Object, alpha);
    }
}
