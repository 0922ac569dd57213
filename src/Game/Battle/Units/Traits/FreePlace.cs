namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Searches a place for a vanished unit to reappear: above solid ground.</summary>
public class FreePlace
{
    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    static readonly int solid = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.Gimmick, (int)Layer.Enemy);

    /// <summary>Search for a free place: start from the unit, and how far it may begin beside that.</summary>
    public Vector3 StartOffset;
    public float RandomZ;

    /// <summary>How far it looks to one side and then to the other, and from which height.</summary>
    public float FirstSearchZ = -15, SecondSearchZ = 10, SearchLengthY = 15;

    /// <summary>Above the ground, from the least to the most, if there is room.</summary>
    public Vector2 Above = new(3, 3);

    /// <param name="otherwise">Result without suitable ground.</param>
    internal Vector3 Find(QorPlayerBattleController2 unit, Vector3 otherwise)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return otherwise;
        var start = StartOffset + new Vector3(0, 0, Rand.Range(-RandomZ, RandomZ));
        if (!battle.CalcLandingPosition(unit.GetSkillManager(), unit.colliderHeight, start, FirstSearchZ, SecondSearchZ,
            hitOther: true, SearchLengthY,
            out var place, retry: true, clamp: false, SteepestGround, checkScreenArea: true))
        {
            place = otherwise;
        }
        var above = place + new Vector3(0, Rand.Range(Above.X, Above.Y), 0);
        return battle.ClampPicture(
            battle.ClampScreen(PhysicsWorld.CheckSphere(above, unit.colliderHeight, solid, TriggerHits.Ignore) ? place : above) with { X = 0 });
    }
}
