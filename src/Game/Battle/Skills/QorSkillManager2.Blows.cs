namespace Vantoria.Game.Battle.Skills;

// Blows, of which a battle has more than of anything else.
public partial class QorSkillManager2
{
    /// <summary>Beside what the unit does. Nobody gets hold of the skill, so that it can serve again.</summary>
    internal void StartBlow(string path, Vector3 position, Quaternion rotation, in SkillAttack attack)
    {
        if (attack.Recovery)
            ExecPoolSkill(path, false, position, rotation, attack);
        else if (!StartAgain(path, position, rotation, attack))
            Lend(path, ExecPoolSkill(path, false, position, rotation, attack));
    }

    internal void StartBlow(SceneObject template, in SkillAttack attack)
    {
        if (!StartAgain(template, Transform.Position, Transform.Rotation, attack))
            Lend(template, ExecSkill(template, false, attack));
    }

    static void Lend(object key, SceneObject? started)
    {
        if (started.Alive()?.Get<QorSkill2>() is { } skill && SpentSkills.CanServeAgain(skill))
            skill.servesFor = key;
    }

    bool StartAgain(object key, Vector3 position, Quaternion rotation, in SkillAttack attack)
    {
        if (onceFlag || QorSkillPoolManager.Instance.Alive()?.spent.Take(key) is not { } skill)
            return false;
        Turn(skill, ref rotation);
        (skill.Transform.Position, skill.Transform.Rotation, skill.Transform.LocalScale) = (position, rotation, GetSkillScaleVector());
        Equip(skill, attack);
        skill.SetSkillTargetPosition(Vector3.Zero);
        skill.Recycle();
        return true;
    }
}
