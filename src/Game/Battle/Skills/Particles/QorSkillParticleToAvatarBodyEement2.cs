namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Covers the owner with one effect: the larger it is, the more of them.</summary>
public class QorSkillParticleToAvatarBodyEement2 : ParticleElement
{
    /// <summary>Effects on a round body, for each unit of its radius.</summary>
    const int Density = 4;

    /// <summary>Distance between effects: up, and along the plane of the battle.</summary>
    public Vector3 effectSize = new(0, 5, 5);

    internal override bool LetsGo => !particleFadeoutAtTheDestroy;

    public override void RunElement()
    {
        if (IsSilent || FindTemplate(particleName) is not { } template)
            return;
        foreach (var point in GetEffectPoint(parentBattleController.Alive()?.GetAvatar()))
            MakeEffect(template, point + Offset);
    }

    /// <summary>The effects stay where they were created.</summary>
    protected override void Attach(SceneObject effect) { }

    IEnumerable<Vector3> GetEffectPoint(QorAvatar? ava)
    {
        foreach (var collider in ava.Alive()?.myColliders ?? [])
        {
            if (collider == null)
                continue;
            foreach (var point in collider is BoxCollider box ? PointsIn(box) : PointsIn(collider.Bounds))
                yield return point;
        }
    }

    IEnumerable<Vector3> PointsIn(BoxCollider box)
    {
        var (up, along) = (Steps(box.Size.Y, effectSize.Y), Steps(box.Size.Z, effectSize.Z));
        for (var i = -up; i <= up; i++)
        {
            for (var j = -along; j <= along; j++)
                yield return box.Transform.ToWorld(box.Center + new Vector3(0, i * effectSize.Y, j * effectSize.Z));
        }
    }

    /// <summary>Only bounds larger than one effect need more than one point.</summary>
    IEnumerable<Vector3> PointsIn(Bounds round)
    {
        yield return round.Center;
        var (size, radius) = (round.Size, Math.Min(round.Size.Y, round.Size.Z) / 2);
        if (size.Y <= effectSize.Y && size.Z <= effectSize.Z)
            yield break;
        for (var left = (int)MathF.Round(radius * Density); left > 0; left--)
        {
            var (y, z) = MathF.SinCos(Rand.Aside.Range(0, 2 * MathF.PI));
            yield return round.Center + new Vector3(0, y * size.Y, z * size.Z) * (MathF.Sqrt(Rand.Aside.Range(0f, 1f)) / 2);
        }
    }

    static int Steps(float size, float step) => step > 0 && step < size ? (int)(size / 2 / step) : 0;
}
