namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Tells the shader of a flat effect which way it faces, where it is and from where it is seen.</summary>
public class QorParticleBillboardDirection : Component
{
    /// <summary>Squared; shorter ways are none.</summary>
    const float LeastWay = 0.0001f;

    float oldz;
    Vector3 oldPos, oldCamPos;
    Material? material;

    protected override void CreationStep()
    {
        material = Get<Renderer>()?.Material;
        Enabled = material != null;
    }

    protected override void LateStep()
    {
        if (material.Alive() is not { } shown)
            return;
        var z = Transform.Forward.Z >= 0 ? 1 : -1;
        if (z != oldz)
            shown.SetFloat("_Direction", oldz = z);
        Tell(shown, "_WldPos", Transform.Position, ref oldPos);
        if (QorBattleManager.Instance.Alive()?.battleCameraScr.Alive() is { } camera)
            Tell(shown, "_CamPos", camera.Transform.Position, ref oldCamPos);
    }

    static void Tell(Material shown, string name, Vector3 place, ref Vector3 old)
    {
        if (Vector3.DistanceSquared(place, old) <= LeastWay)
            return;
        old = place;
        shown.SetVector(name, new Vector4(place, 0));
    }
}
