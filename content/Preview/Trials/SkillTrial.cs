using Vantoria.Content.Skills;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Plays a companion's skills from the packed bundles, one for each press.</summary>
internal sealed class SkillTrial : Component
{
    /// <summary>Add a skill to see it here.</summary>
    static readonly string[] skills = [StarShower.Name];

    QorSkillManager2? figure;
    int next;

    public void Play()
    {
        if (figure == null)
            figure = MakeFigure();
        figure.ExecMainAssetSkill(skills[next++ % skills.Length]);
    }

    public void Halt() => QorSkillPoolManager.Instance.AllHitStop(1);

    QorSkillManager2 MakeFigure()
    {
        var avatar = QorAvatarManager.Instance.CreateAvatar(nameof(SkillTrial), Transform.Position, Quaternion.Identity, true);
        Party.Dress(avatar, "Tam", "Tam", "Tam");
        return avatar.mySkillManager = avatar.Object.With<QorSkillManager2>(skills => skills.myAvatar = avatar);
    }
}
