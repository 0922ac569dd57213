namespace Vantoria.Game.Core.Effects;

/// <summary>
/// Cuts a figure off at its gate, so that it comes out bit by bit; later the gate may let it go.
/// For template authors; no template uses it yet.
/// </summary>
public class QorSummonGate : Component
{
    public Vector3 ObjectPos, ObjNormal;
    public float CutOffset;
    public Renderer targetRenderer;
    public bool isChange;

    /// <summary>Seconds until the plane jumps to <see cref="ObjectEndPos"/>.</summary>
    public float WaitChangeTime;

    public Vector3 ObjectEndPos;

    float time;

    protected override void StartStep()
    {
        time = 0;
        foreach (var material in targetRenderer.Materials)
            CutPlane.Set(material, ObjectPos, ObjNormal, CutOffset);
    }

    protected override void LateStep()
    {
        if (!isChange || time >= WaitChangeTime)
            return;
        time += Time.Frame;
        if (time < WaitChangeTime)
            return;
        foreach (var material in targetRenderer.Materials)
            CutPlane.SetPosition(material, ObjectEndPos);
    }
}
