namespace Vantoria.Game.Battle.Skills;

/// <summary>Puts its object where another node is, once or in each frame.</summary>
public partial class QorObjectTracer2 : Component
{
    internal Transform? traceTransform;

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

    /// <summary>Modes that a tracer handles; the others leave an object alone.</summary>
    public static bool IsLinkMode(LinkMode linkMode) => linkMode is not (LinkMode.None or LinkMode.Custom);

    /// <summary>Follows a part of a model.</summary>
    /// <param name="local">Its own place, turn and scale are those of the object, seen from what it follows.</param>
    /// <param name="offPos">Added in the world, when <paramref name="xoffset"/> is set.</param>
    public void SetTraceTarget(QorAvatar? avatar, Transform? local, LinkMode linkmode, string? linknode, bool xoffset, Vector3 offPos, bool rotationFix) =>
        throw new NotImplementedException();

    public void SetTraceTarget(QorAvatar? avatar, Transform? local, LinkMode linkmode, string? linknode, bool xoffset, float xoffvalue, bool rotationFix) =>
        SetTraceTarget(avatar, local, linkmode, linknode, xoffset, new Vector3(xoffvalue, 0, 0), rotationFix);

    /// <summary>Follows a node, as a mode says.</summary>
    public void SetTraceTarget(Transform? target, Transform? local, LinkMode linkmode, string? linknode, bool xoffset, Vector3 offPos, bool rotationFix) =>
        throw new NotImplementedException();

    public void SetTraceTarget(Transform? target, Transform? local, LinkMode linkmode, string? linknode, bool xoffset, float xoffvalue, bool rotationFix) =>
        SetTraceTarget(target, local, linkmode, linknode, xoffset, new Vector3(xoffvalue, 0, 0), rotationFix);

    /// <summary>Follows a node, or is only put there once.</summary>
    public void SetTraceTarget(Transform? target, Transform? local, bool trace, bool xoffset, Vector3 offPos, bool rotationFix, bool ignoreRotProcess = false) =>
        throw new NotImplementedException();

    public void SetTraceTarget(Transform? target, Transform? local, bool trace, bool xoffset, float xoffvalue, bool rotationFix, bool ignoreRotProcess = false) =>
        SetTraceTarget(target, local, trace, xoffset, new Vector3(xoffvalue, 0, 0), rotationFix, ignoreRotProcess);

    /// <summary>Puts the object in its place now.</summary>
    public void UpdateTracer() => throw new NotImplementedException();

    public bool CheckTrace() => traceTransform != null;

    /// <summary>The object stays where it is.</summary>
    public void ResetTrace() => traceTransform = null;

    /// <summary>Only for modes that take over the owner's skill scale.</summary>
    public void UpdateSkillScale(LinkMode linkmode, Vector3 skillScale) => throw new NotImplementedException();
}
