namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>A beam in the plane of the battle. It strikes the other side, and its owner takes the coins on its way.</summary>
public class QorSkillHitLaserElement2 : LaserElement
{
    /// <summary>Degrees that one ray covers.</summary>
    const float RAY_ANGLE = 0.5f;

    /// <summary>Seconds after which a unit that is still in the beam is hit again; 0 for once.</summary>
    public float hitInterval;

    /// <summary>The beam goes through ground and gimmicks.</summary>
    public bool dontLanding;

    float lastHitCheckTime;

    protected override float LongestRay => 150;

    protected override (Vector3 Origin, Vector3 Direction) Beam =>
        (Transform.Position with { X = 0 }, Maths.Normal(Transform.Forward with { X = 0 }));

    protected override bool IsStoppedBy(int layer) => !dontLanding && base.IsStoppedBy(layer);

    protected override bool Strikes(int layer, int ownerLayer) => (Layer)ownerLayer switch
    {
        Layer.PrincessAndPet or Layer.Player => layer == (int)Layer.Enemy,
        Layer.Enemy => layer == (int)Layer.Player,
        _ => false,
    };

    protected override bool Takes(int ownerLayer) => ownerLayer == (int)Layer.Player;

    protected override int CountRays(Vector3 before, Vector3 now) => (int)Math.Min(Math.Max(Maths.Angle(before, now) / RAY_ANGLE, 1), rayKeyCount);

    public override void UpdateElement()
    {
        base.UpdateElement();
        if (hitInterval <= 0 || Time.Now < lastHitCheckTime + hitInterval)
            return;
        lastHitCheckTime = Time.Now;
        id2end.Clear();
    }
}
