namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Shoots at one unit ahead after another, never out of its fan: at a target beyond, it shoots along the edge.</summary>
public class QorSkillTriangleRotationSpawnElement2 : FanElement
{
    /// <summary>Finds every unit whose radius reaches into the fan, not only those with their centre in it.</summary>
    public bool targetRadius = true;

    public TargetSelectMode targetSelectMode;
    public TargetSearchMode targetSearchMode;

    public string[] spawnAssetNames = [];
    public SpawnMode spawnMode;

    /// <summary>Degrees, to either side.</summary>
    public float rotationRandomAngle;

    public bool copyAtkPower = true;
    public bool throughWallWithoutBullet;
    public bool copyOwnerEquipModel;

    /// <summary>Index of the last spawned asset.</summary>
    int spawnIndex = -1;

    // Positions of the targets at the time of the search, by their ids.
    readonly Dictionary<int, Vector3> points = [];

    public enum TargetSelectMode
    {
        NearOnly = 0,
        NearToFar = 1,
        Random = 2,
        RandomIgnoreOldSelect = 3,
        FarToNear = 4,
    }

    public enum TargetSearchMode
    {
        /// <summary>Searches once, when the skill begins.</summary>
        GenerateTime = 0,
        RunTime = 1,
    }

    protected override TargetOrder Order => targetSelectMode switch
    {
        TargetSelectMode.NearToFar => TargetOrder.NearToFar,
        TargetSelectMode.Random => TargetOrder.Any,
        TargetSelectMode.RandomIgnoreOldSelect => TargetOrder.Shuffled,
        TargetSelectMode.FarToNear => TargetOrder.FarToNear,
        _ => TargetOrder.Nearest,
    };

    protected override bool FindsGimmicks => false;

    /// <summary>However the element is turned, its fan opens to the left or to the right.</summary>
    protected override Quaternion FanRotation => Transform.Forward.Z < 0 ? Maths.Look(-Vector3.UnitZ) : Quaternion.Identity;

    /// <summary>Ends of the arc in which it shoots; alike when that is the whole circle.</summary>
    protected virtual (Vector3 Up, Vector3 Down) Arc => targetUpAngle + targetDownAngle < 360 ? (UpVector, DownVector) : default;

    public override void GetAssetBundles(List<string> list) => list.AddRange(spawnAssetNames);

    public override void SetupElement()
    {
        if (IsLive && targetSearchMode == TargetSearchMode.GenerateTime)
            searchTarget();
    }

    public override void RunElement()
    {
        if (!IsLive || spawnAssetNames.Length == 0)
            return;
        // Its owner may have turned round since the skill began.
        if (targetSearchMode == TargetSearchMode.RunTime || !completeTargetSearch || found.Count == 0)
            searchTarget();
        runningCount++;
        Shoot(choiceTarget(out _) is not 0 and var target ? points[target] : null);
    }

    /// <summary>Straight ahead without a target.</summary>
    protected virtual void Shoot(Vector3? target)
    {
        spawnIndex = NextIndex(spawnMode, spawnIndex, spawnAssetNames.Length);
        generatoObject(spawnAssetNames[spawnIndex], target);
    }

    protected override void searchTarget()
    {
        points.Clear();
        base.searchTarget();
    }

    protected override bool IsInFan(Vector3 point, float radius, ref float distance) =>
        targetRadius ? base.IsInFan(point, radius, ref distance) : distance <= UpVector.Length() && base.IsInFan(point, 0, ref distance);

    protected override void Note(QorBattleController2 unit, Vector3 point, float distance)
    {
        points[unit.GetID()] = point;
        base.Note(unit, point, distance);
    }

    protected void generatoObject(string name, Vector3? target)
    {
        var (position, rotation) = FindPlace(inWorldSpace: false);
        rotation *= RandomTurn(Math.Abs(rotationRandomAngle));
        if (target is { } aim)
            rotation = adjustRotation(aim - position) * rotation;
        if (MakeUnit(name, position, rotation, throughWallWithoutBullet, copyAtkPower) is not { } unit)
            return;
        SetScale(unit, SkillScale);
        if (copyOwnerEquipModel)
            CopyOwnerWeaponModel(unit);
    }

    /// <summary>The turn from straight ahead to the target, or to the end of the arc that is nearer.</summary>
    /// <param name="way">From where the shot begins: its owner may have flown on since the skill began.</param>
    Quaternion adjustRotation(Vector3 way)
    {
        way.X = 0;
        var (up, down) = Arc;
        var ahead = Vector3.UnitZ;
        if (Transform.Forward.Z < 0)
            (up, down, ahead) = (down, up, -ahead);
        return Maths.FromTo(ahead, up == down ? way : QorPhysics.AdustVectorAxisX(way, up, down));
    }
}
