namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Puts its object where another node is, once or in each frame.</summary>
public partial class QorObjectTracer2 : Component
{
    Transform? traceTransform;

    /// <summary>The object's place seen from the node that it follows.</summary>
    Vector3 localOffsetPos;
    Quaternion localOffsetRot = Quaternion.Identity;
    Vector3 localOffsetScl = Vector3.One;
    bool traceLocalFlag;

    /// <summary>Nothing is followed: the object stays where it was put.</summary>
    bool onceFlag = true;

    /// <summary>Added in the world.</summary>
    Vector3 xoffsetPos;
    bool xoffsetFlag;

    bool ignoreRotation, ignoreRotationProcess;

    /// <summary>Stays in the plane of the battle and looks to its left or right.</summary>
    bool onlyLR;

    ScaleMode scaleMode;

    public enum ScaleMode
    {
        /// <summary>The scale that was given with the target.</summary>
        None = 0,

        /// <summary>The local scale of the node that is followed.</summary>
        ModelLocalScale = 1,

        /// <summary>The scale of that node in the world.</summary>
        ModelLossyScale = 2,
    }

    public Transform? TraceTransform => traceTransform.Alive();

    // Follows in the late step, because the target has moved by then.
    protected override void LateStep()
    {
        if (!onceFlag)
            UpdateTracer();
    }

    /// <summary>Puts the object in its place now.</summary>
    public void UpdateTracer()
    {
        if (traceTransform == null || !traceTransform.Object.Active)
            return;

        var place = traceTransform.Position;
        if (traceLocalFlag)
        {
            place = traceTransform.ToWorld(localOffsetPos);
            if (onlyLR)
                place.X = 0;
        }
        Transform.Position = xoffsetFlag ? place + xoffsetPos : place;

        if (!ignoreRotationProcess)
        {
            var turn = ignoreRotation ? Quaternion.Identity : traceTransform.Rotation;
            if (traceLocalFlag)
                turn *= localOffsetRot;
            if (onlyLR)
                turn = Maths.Look(Vector3.Transform(Vector3.UnitZ, turn).Z > 0 ? Vector3.UnitZ : -Vector3.UnitZ);
            Transform.Rotation = turn;
        }

        Transform.LocalScale = scaleMode switch
        {
            ScaleMode.ModelLocalScale => traceTransform.LocalScale,
            ScaleMode.ModelLossyScale => traceTransform.WorldScale,
            _ => localOffsetScl,
        };
    }

    public bool CheckTrace() => traceTransform != null;

    /// <summary>The object stays where it is.</summary>
    public void ResetTrace() => traceTransform = null;

    /// <summary>Has an effect only in link modes that take over the owner's skill scale.</summary>
    public void UpdateSkillScale(LinkMode linkmode, Vector3 skillScale)
    {
        if (HasSkillScale(linkmode))
            localOffsetScl = skillScale;
    }
}
