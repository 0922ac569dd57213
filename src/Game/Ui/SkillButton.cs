namespace Vantoria.Game.Ui;

/// <summary>Opens the preview of a skill in front of the screen.</summary>
public class SkillButton : Component
{
    /// <summary>Seconds after the preview in which the same tap or key can't close the screen behind it.</summary>
    const float Settling = 0.3f;

    /// <summary>Position of the preview in front of a room.</summary>
    static readonly Vector3 place = new(0, 0, -1400);

    public Template Demonstration;

    ShownSkill skill;
    QorCollectionSkillPreview? shown;
    float ended = float.MinValue;

    /// <summary>A skill is at work. It ends by itself, with its own words closed first.</summary>
    internal bool IsAtWork => shown.Alive() != null || Time.Now < ended + Settling;

    /// <summary>Its window slides. A skill that begins while it slides out would be left behind, and play on over the room.</summary>
    bool IsOnTheWay => GetAbove<PositionTween>() is { Enabled: true };

    /// <summary>Screen in front of which the skill is shown.</summary>
    internal Transform Screen { get; set; }

    /// <summary>The button is there as long as there is a skill.</summary>
    internal void Offer(ShownSkill? offered)
    {
        skill = offered ?? default;
        Object.SetActive(offered != null);
    }

    public void TapSkillPreview()
    {
        if (IsAtWork || IsOnTheWay || Instantiate(Demonstration, Screen) is not { } made)
            return;
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (place, Vector3.One);
        shown = made.Get<QorCollectionSkillPreview>()!;
        shown.Init(skill.Job, skill.Level, skill.IsMember, skill.Weapon, Object, nameof(EndSkillPreview));
    }

    /// <summary>Called at the end of the skill preview.</summary>
    public void EndSkillPreview() => (shown, ended) = (null, Time.Now);
}
