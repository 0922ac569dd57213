namespace Vantoria.Game.Battle.Skills;

// Blows and falls, of which a battle has more than of anything else.
public partial class QorSkillManager2
{
    /// <summary>Runs a hit skill beside the unit's main skill. The skill isn't returned, so that the pool can reuse it.</summary>
    internal void StartBlow(string path, Vector3 position, Quaternion rotation, in SkillAttack attack) =>
        StartLent(path, false, position, rotation, attack);

    /// <summary>The same at the unit's own position.</summary>
    /// <param name="main">Replaces the unit's present main skill.</param>
    internal void StartLent(string? path, bool main, in SkillAttack attack) => StartLent(path, main, Transform.Position, Transform.Rotation, attack);

    internal void StartBlow(SceneObject template, in SkillAttack attack)
    {
        if (!StartAgain(template, false, Transform.Position, Transform.Rotation, attack))
            Lend(template, ExecSkill(template, false, attack));
    }

    void StartLent(string? path, bool main, Vector3 position, Quaternion rotation, in SkillAttack attack)
    {
        if (string.IsNullOrEmpty(path))
            return;
        if (attack.Recovery)
            ExecPoolSkill(path, main, position, rotation, attack);
        else if (!StartAgain(path, main, position, rotation, attack))
            Lend(path, ExecPoolSkill(path, main, position, rotation, attack));
    }

    static void Lend(object key, SceneObject? started)
    {
        if (started.Alive()?.Get<QorSkill2>() is { } skill && SpentSkills.CanServeAgain(skill))
            skill.servesFor = key;
    }

    bool StartAgain(object key, bool main, Vector3 position, Quaternion rotation, in SkillAttack attack)
    {
        if (onceFlag || QorSkillPoolManager.Instance.Alive()?.spent is not { } spent || spent.Take(key) is not { } skill)
            return false;
        Turn(skill, ref rotation);
        if (main && !GiveWayTo(skill))
        {
            spent.Keep(key, skill);
            return true;
        }
        (skill.Transform.Position, skill.Transform.Rotation, skill.Transform.LocalScale) = (position, rotation, GetSkillScaleVector());
        Equip(skill, attack);
        skill.SetSkillTargetPosition(Vector3.Zero);
        skill.Recycle();
        if (main)
            SetMainSkill(skill);
        return true;
    }
}
