namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>May put its child at the target's feet or on the ground below, and have another one for rare targets.</summary>
public class QorSkillExTriangleTargetSpawnElement2 : QorSkillTriangleTargetSpawnElement2
{
    /// <summary>Height for units that are no members of the party.</summary>
    const float UsualHeight = 0.7f;

    /// <summary>A member that has grown has its middle so much higher.</summary>
    const float GrownFeet = 1;

    public AdjustMode adjustMode;

    /// <summary>Offset of a child from its target, for an owner that faces right.</summary>
    public Vector3 positionOffset;

    public GenerateSkillsType generateSkillsType;
    public List<QorBattleHpGUI.RareType> targetRareType = [];
    public QorSkillTriangleTargetRange[] rareTypeGenerateSkills = [];
    public SetSpawnSkillTargetDataMode m_SetSpawnSkillTargetDataMode;

    /// <summary>Offset of the search for ground; the fields below belong to the search, too.</summary>
    public Vector3 searchPositionOffset;
    public float ZLengthBase1st = 10, ZLengthBase2nd = -10;
    public bool hitOther;
    public float heightBase = 100;
    public bool doRetrySearch = true;

    public enum AdjustMode
    {
        None = 0,
        TargetFoot = 1,
        TargetGround = 2,
    }

    public enum GenerateSkillsType
    {
        None = 0,
        RareType = 1,
    }

    public enum SetSpawnSkillTargetDataMode
    {
        IdAndSpawnPosition = 0,

        /// <summary>The target, wherever it goes.</summary>
        IdAndTransform = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange(rareTypeGenerateSkills.Select(band => band.generateSkillAssetName));
    }

    protected override QorSkillTriangleTargetRange[] GetGenerateSkills(int targetId) => generateSkillsType == GenerateSkillsType.RareType
        && UnitOf(targetId) is { } unit && targetRareType.Contains((QorBattleHpGUI.RareType)unit.rare) ? rareTypeGenerateSkills : generateSkills;

    protected override void SetSpawnSkillTargetData(QorSkill2 skill, int targetId, Vector3 objPosition, QorBattleController2? targetBattleController)
    {
        if (m_SetSpawnSkillTargetDataMode == SetSpawnSkillTargetDataMode.IdAndSpawnPosition)
            base.SetSpawnSkillTargetData(skill, targetId, objPosition, targetBattleController);
        else
        {
            skill.SetSkillTargetId(targetId);
            if (targetBattleController.Alive()?.GetTargetTransform() is { } node)
                skill.SetSkillTargetNode(node);
        }
    }

    protected override void CalcSpawnPositionAndRotation(QorBattleController2 tbc, ref Vector3 objPosition, ref Quaternion objRotation)
    {
        base.CalcSpawnPositionAndRotation(tbc, ref objPosition, ref objRotation);
        if (adjustMode == AdjustMode.TargetGround && FindGround(tbc, objPosition) is { } ground)
            // Right below whoever hovers: from the floor it would not get up to them.
            objPosition = ground with { Y = MathF.Max(ground.Y, tbc.GetTargetPoint().Y - tbc.GetTargetRadius()) };
        else if (adjustMode == AdjustMode.TargetFoot && tbc is QorPlayerBattleController2 { powerUpSweets: true })
            objPosition.Y -= GrownFeet;
        objPosition += positionOffset with { Z = positionOffset.Z * (parentBattleController.Alive()?.Transform.Forward.Z ?? 1) };
    }

    Vector3? FindGround(QorBattleController2 target, Vector3 place)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return null;
        var start = searchPositionOffset;
        if (targetSelectMode == TargetSelectMode.CenterOfAll)
        {
            start += place - target.Transform.Position;
            if (target.Transform.Forward.Z < 0)
                start.Z = -start.Z;
        }
        var height = parentBattleController.Alive() is QorPlayerBattleController2 player ? player.colliderHeight : UsualHeight;
        return battle.CalcLandingPosition(SkillScale, SkillScale, target.Transform, height, start, ZLengthBase1st,
            ZLengthBase2nd, hitOther, heightBase,
            out var landing, doRetrySearch, false, SteepestLanding, true) ? landing : null;
    }
}
