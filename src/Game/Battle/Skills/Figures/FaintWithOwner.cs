namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>On things that a skill shows around its unit: when that is made faint, so that others are seen through it, they are, too.</summary>
public sealed class FaintWithOwner : Component
{
    QorSkill2? skill;
    float alpha = 1;

    protected override void StartStep() => skill = Object.GetAbove<QorSkill2>();

    protected override void LateStep()
    {
        var now = skill.Alive()?.GetSkillManager()?.GetAvatar()?.GetNowModelColor().A ?? 1;
        if (now == alpha)
            return;
        alpha = now;
        QorAvatarManager.Fade(Object, alpha);
    }
}
