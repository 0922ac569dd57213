namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Lets its owner begin one of two skills, as there is a target or not.</summary>
public abstract class BranchElement : QorSkillBaseElement2
{
    /// <summary>Skill that starts when there is a target.</summary>
    public string m_GenerateSkillName = "";
    public bool m_IsGenerateSkillMain = true;

    public string m_NoTargetSkillName = "";
    public bool m_IsNoTargetSkillMain;

    public override void GetAssetBundles(List<string> list)
    {
        list.Add(m_GenerateSkillName);
        list.Add(m_NoTargetSkillName);
    }

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } owner || HasTarget(owner) is not { } has)
            return;
        var (name, isMain) = has ? (m_GenerateSkillName, m_IsGenerateSkillMain) : (m_NoTargetSkillName, m_IsNoTargetSkillMain);
        // There: tapped in flight, its owner is past the foe by now.
        if (name != "")
            owner.GoDirectSkill(name, isMain, parentSkill!.Transform.Position, owner.Transform.Rotation, 1);
    }

    /// <summary>Null for units that can't look.</summary>
    protected abstract bool? HasTarget(QorBattleController2 owner);
}
