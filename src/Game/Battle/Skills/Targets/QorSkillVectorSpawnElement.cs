namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Makes its children at some distance around a place, turned towards it; from run to run the direction goes through a fan.</summary>
public partial class QorSkillVectorSpawnElement : ListSpawningElement
{
    public SpawnType spawnType;
    public SpawnBasePosition spawnBasePosition;

    /// <summary>Shortest and longest way from the middle.</summary>
    public float minVectorLength = 5, maxVectorLength = 15;

    /// <summary>The way begins at the edge of the unit in the middle.</summary>
    public bool addTargetRadius = true;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    public SpawnScaleType spawnScaleType;
    public SpawnDirectionMode spawnDirectionMode;

    /// <summary>Values of the skill's target that a child gets.</summary>
    public SpawnObjectSetType spawnObjectSetType;

    /// <summary>A child skill goes with the skill's target, which may be on its way home.</summary>
    public bool staysWithTarget;

    /// <summary>Degrees between the directions of two runs.</summary>
    public float rotationIntervalAngle;

    public bool isShuffleRotationIntervalAngles;

    /// <summary>A way that would lead below the middle leads above it: whoever is there stands on the ground.</summary>
    public bool staysAbove;

    readonly List<float> rotationIntervalAngles = [];
    int indexRotationIntervalAngles;

    public enum SpawnType
    {
        ParallelSkill = 0,
        MainSkill = 1,
        Bullet = 10,
    }

    /// <summary>Kind of the centre.</summary>
    public enum SpawnBasePosition
    {
        SkillCenter = 0,
        SkillTargetPosition = 1,
        ParentCharacterCenter = 2,
        ParentCharacterTargetPosition = 3,

        /// <summary>The skill's target, or where it was when it doesn't fight any more.</summary>
        SkillTargetPositionIsBattle = 4,
    }

    public enum SpawnScaleType
    {
        SkillScale = 0,
        None = 1,
    }

    public enum SpawnDirectionMode
    {
        /// <summary>Towards the middle.</summary>
        SkillCenter = 0,
        None = 1,
        SkillCenterZeroAngleZ = 2,
    }

    public enum SpawnObjectSetType
    {
        None = 0,
        TargetData = 1,
        TargetId = 2,
        TargetIdAndNode = 3,

        /// <summary>Also limits how far the shot flies.</summary>
        TargetIdAndNodeAndLength = 4,
    }

    /// <summary>Degrees by which the child turns on.</summary>
    protected virtual float ExtraTurn => 0;

    /// <summary>Id of a shot's target.</summary>
    protected virtual int ShotTarget => parentSkill!.skillTargetId;

    public override void SetupElement()
    {
        base.SetupElement();
        indexRotationIntervalAngles = 0;
        rotationIntervalAngles.Clear();
        for (var i = 0; i < runCount; i++)
            rotationIntervalAngles.Add(i * rotationIntervalAngle);
        if (!isShuffleRotationIntervalAngles)
            return;
        for (var i = 0; i < rotationIntervalAngles.Count; i++)
        {
            var other = Rand.Range(0, rotationIntervalAngles.Count);
            (rotationIntervalAngles[i], rotationIntervalAngles[other]) = (rotationIntervalAngles[other], rotationIntervalAngles[i]);
        }
    }

    protected override void Spawn(string name) => SpawnAround(name, minVectorLength, maxVectorLength, addTargetRadius, rotationRandomAngle);

    protected void SpawnAround(string name, float shortest, float longest, bool fromEdge, float randomAngle)
    {
        var (middle, rotation, radius) = (Transform.Position, Transform.Rotation, 1f);
        CalcSpawnPositionAndRotation(ref middle, ref rotation, ref radius);
        rotation = RandomTurn(Math.Abs(randomAngle)) * rotation;
        if (indexRotationIntervalAngles < rotationIntervalAngles.Count)
            rotation = Maths.AngleAxis(rotationIntervalAngles[indexRotationIntervalAngles++], Vector3.UnitX) * rotation;

        var scale = spawnScaleType == SpawnScaleType.SkillScale ? SkillScale : 1;
        var length = scale * Rand.Range(shortest, longest) + (fromEdge ? radius : 0);
        var way = Vector3.Transform(new(0, 0, length), rotation);
        if (staysAbove)
            way.Y = MathF.Abs(way.Y);
        var turn = TurnBack(way);
        if (ExtraTurn != 0)
            turn *= Maths.AngleAxis(ExtraTurn, Vector3.UnitX);
        Spawn(name, middle + way, turn, scale, middle);
    }

    Quaternion TurnBack(Vector3 way)
    {
        if (spawnDirectionMode == SpawnDirectionMode.None)
            return Quaternion.Identity;
        var turn = Maths.FromTo(Transform.Forward, -way) * Transform.Rotation;
        return spawnDirectionMode == SpawnDirectionMode.SkillCenterZeroAngleZ ? Maths.Euler(Maths.EulerOf(turn) with { Z = 0 }) : turn;
    }

    /// <param name="tpos">The middle.</param>
    protected virtual void Spawn(string assetPath, Vector3 pos, Quaternion rot, float scl, Vector3 tpos)
    {
        if (spawnType != SpawnType.Bullet)
        {
            var skill = StartSkill(assetPath, pos, rot, 0, spawnType == SpawnType.MainSkill);
            TellTarget(skill.Alive()?.Get<QorSkill2>());
            if (staysWithTarget && UnitOf(parentSkill!.skillTargetId) is { } target)
                Follow(skill, target);
        }
        else if (MakeUnit(assetPath, pos, rot, false) is { } unit)
        {
            SetScale(unit, scl);
            TellTarget(unit, (tpos - pos).Length());
        }
    }

    void TellTarget(QorSkill2? skill)
    {
        if (skill == null)
            return;
        // It drifts to the next foe when that one falls.
        if (spawnBasePosition == SpawnBasePosition.ParentCharacterTargetPosition)
            skill.skillTargetId = parentBattleController.Alive()?.GetEnemyTargetID() ?? 0;
        if (spawnObjectSetType == SpawnObjectSetType.None)
            return;
        skill.skillTargetId = parentSkill!.skillTargetId;
        if (spawnObjectSetType == SpawnObjectSetType.TargetData)
            skill.SetSkillTargetPosition(parentSkill.GetSkillTargetPosition());
        else if (spawnObjectSetType != SpawnObjectSetType.TargetId)
            skill.SetSkillTargetNode(parentSkill.GetSkillTargetNode());
    }

    void TellTarget(QorBattleController2 unit, float length)
    {
        var shot = unit as QorExBulletBattleController;
        switch (spawnObjectSetType)
        {
            case SpawnObjectSetType.TargetData:
                unit.SetEnemyTargetData(ShotTarget);
                break;
            case SpawnObjectSetType.TargetId:
                unit.SetEnemyTargetID(ShotTarget);
                break;
            case SpawnObjectSetType.TargetIdAndNode or SpawnObjectSetType.TargetIdAndNodeAndLength:
                unit.SetEnemyTargetID(ShotTarget);
                if (parentSkill!.GetSkillTargetNode() is { } node)
                    shot.Alive()?.SetTargetTransform(node);
                else
                    unit.SetEnemyTargetData(ShotTarget);
                if (shot != null && spawnObjectSetType == SpawnObjectSetType.TargetIdAndNodeAndLength)
                    shot.maxMoveLength = length;
                break;
        }
    }
}
