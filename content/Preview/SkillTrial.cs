using Vantoria.Content.Skills;

namespace Vantoria.Content.Preview;

/// <summary>A companion who plays skills out of the packed bundles, one for each press.</summary>
internal sealed class SkillTrial : Component
{
    /// <summary>Add a skill to see it here.</summary>
    static readonly string[] skills = [StarShower.Name];

    int next;

    protected internal override void StartStep()
    {
        var figure = QorAvatarManager.Instance.CreateAvatar(nameof(SkillTrial), Transform.Position, Quaternion.Identity, true);
        Party.Dress(figure, "Tam", "Tam", "Tam");
        var manager = figure.Object.With<QorSkillManager2>();
        (manager.myAvatar, figure.mySkillManager) = (figure, manager);
    }

    public void Play() => QorAvatarManager.Instance.CreateAvatar(nameof(SkillTrial), true).GetSkillManager()!.ExecMainAssetSkill(skills[next++ % skills.Length]);

    public void Halt() => QorSkillPoolManager.Instance.AllHitStop(1);
}
