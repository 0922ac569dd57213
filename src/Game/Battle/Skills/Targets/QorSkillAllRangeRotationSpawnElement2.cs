namespace Vantoria.Game.Battle.Skills.Targets;

/// <summary>Shoots at the targets near it on all sides, weak points first. One skill shoots at each target only once.</summary>
public class QorSkillAllRangeRotationSpawnElement2 : QorSkillTriangleRotationSpawnElement2
{
    /// <summary>Ends of the arc in which it shoots; without them it shoots anywhere.</summary>
    public Vector3 upVector, downVector;

    /// <summary>A greater skill reaches farther.</summary>
    public bool powerUpScale = true;

    /// <summary>Two shots at once, the first and the second one of the list.</summary>
    public bool isPenetration;

    readonly HashSet<int> aimedAt = [];

    public QorSkillAllRangeRotationSpawnElement2() => targetRange = 3;

    protected override float FanScale => powerUpScale ? SkillScale : 1;

    protected override bool FindsGimmicks => true;

    protected override (Vector3 Up, Vector3 Down) Arc => (upVector, downVector);

    public override void Recycle()
    {
        base.Recycle();
        aimedAt.Clear();
    }

    protected override bool IsInFan(Vector3 point, float radius, ref float distance) => true;

    protected override void Note(QorBattleController2 unit, Vector3 point, float distance)
    {
        if (!unit.IsSkillHit() || !unit.IsSkillSearchTarget() || !aimedAt.Add(unit.GetID()))
            return;
        if (unit.GetAvatar().Alive()?.GetNearWeakPoint(Transform.Position) is { } weak)
            point = weak.GetPosition();
        base.Note(unit, point, distance);
    }

    protected override void Shoot(Vector3? target)
    {
        if (target == null)
            return;
        if (!isPenetration)
        {
            base.Shoot(target);
            return;
        }
        foreach (var name in spawnAssetNames.Take(2))
            generatoObject(name, target);
    }
}
