/*
 * Chooses what the tracer follows and stores it in the fields that UpdateTracer works from. The
 * overloads with a LinkMode go through Link, which settles the node, the rotation rules and the
 * scale mode; those with a trace flag set the rotation rules themselves. Both ways end in Follow,
 * which stores the target and offsets and, for a single placement, calls UpdateTracer at once. The
 * rules therefore have to be set before Follow is called.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

// Targets of the tracer. A missing target leaves it unchanged.
public partial class QorObjectTracer2
{
    /// <summary>The name under which the battle's own camera is meant.</summary>
    const string BattleCameraName = "BattleMainCamera";

    /// <summary>Modes that a tracer handles; the others leave an object alone.</summary>
    public static bool IsLinkMode(LinkMode linkMode) => linkMode is not (LinkMode.None or LinkMode.Custom);

    /// <summary>Follows a part of a model.</summary>
    /// <param name="local">Position, rotation and scale of the object in the space of its target.</param>
    /// <param name="offPos">Offset in the world, when <paramref name="xoffset"/> is set.</param>
    public void SetTraceTarget(QorAvatar? avatar, Transform? local, LinkMode linkmode, string? linknode, bool xoffset,
        Vector3 offPos, bool rotationFix)
    {
        if (avatar == null)
            return;
        if (!IsLinkMode(linkmode))
        {
            // Leaves the same mark as a single placement, while target and offsets stay as they
            // were.
            onceFlag = true;
            return;
        }
        // An unknown node name falls back on the avatar's root. CameraTrace and MyTrace also get
        // the root here, but Link replaces it.
        var node = linkmode switch
        {
            LinkMode.NodePosition or LinkMode.NodeTrace or LinkMode.NodePositionLR or LinkMode.NodeTraceLR or LinkMode.NodeTraceModelScale
                or LinkMode.NodeTraceModelScaleLR or LinkMode.NodePositionSkillScale or LinkMode.NodeTraceSkillScale =>
                avatar.GetNode(linknode) ?? avatar.Transform,
            LinkMode.CenterPosition or LinkMode.CenterTrace or LinkMode.CenterPositionLR or LinkMode.CenterTraceLR
                or LinkMode.CenterPositionSkillScale
                or LinkMode.CenterTraceSkillScale => avatar.GetTargetTransform(),
            _ => avatar.Transform,
        };
        // Only the skill scale modes take the scale of the avatar's skills; without a skill
        // manager it stays at one.
        var scale = HasSkillScale(linkmode) && avatar.GetSkillManager() is { } skills ? skills.GetSkillScaleVector() : Vector3.One;
        Link(node, local, linkmode, linknode, xoffset ? offPos : null, rotationFix, scale);
    }

    /// <summary>
    /// A single number is an offset along x: 2 becomes (2, 0, 0).
    /// </summary>
    public void SetTraceTarget(QorAvatar? avatar, Transform? local, LinkMode linkmode, string? linknode, bool xoffset,
        float xoffvalue, bool rotationFix) =>
            SetTraceTarget(avatar, local, linkmode, linknode, xoffset, new Vector3(xoffvalue, 0, 0), rotationFix);

    /// <summary>Follows a node, as a mode says.</summary>
    public void SetTraceTarget(Transform? target, Transform? local, LinkMode linkmode, string? linknode, bool xoffset,
        Vector3 offPos, bool rotationFix)
    {
        if (target != null)
            Link(target, local, linkmode, linknode, xoffset ? offPos : null, rotationFix, Vector3.One);
    }

    public void SetTraceTarget(Transform? target, Transform? local, LinkMode linkmode, string? linknode, bool xoffset,
        float xoffvalue, bool rotationFix) =>
            SetTraceTarget(target, local, linkmode, linknode, xoffset, new Vector3(xoffvalue, 0, 0), rotationFix);

    /// <summary>Follows a node, or is only put there once.</summary>
    public void SetTraceTarget(Transform? target, Transform? local, bool trace, bool xoffset, Vector3 offPos, bool rotationFix,
        bool ignoreRotProcess = false)
    {
        // Leaving before the flags are set keeps the rules of the earlier target intact.
        if (target == null)
            return;
        (onlyLR, ignoreRotation, ignoreRotationProcess) = (false, rotationFix, ignoreRotProcess);
        Follow(target, local, trace, xoffset ? offPos : null, Vector3.One);
    }

    public void SetTraceTarget(Transform? target, Transform? local, bool trace, bool xoffset, float xoffvalue, bool rotationFix,
        bool ignoreRotProcess = false) =>
            SetTraceTarget(target, local, trace, xoffset, new Vector3(xoffvalue, 0, 0), rotationFix, ignoreRotProcess);

    /// <summary>
    /// This compares positions in the enum, so the skill scale modes have to stay together there,
    /// with these two as first and last.
    /// </summary>
    static bool HasSkillScale(LinkMode linkmode) => linkmode is >= LinkMode.RootPositionSkillScale and <= LinkMode.CenterTraceSkillScale;

    /// <summary>
    /// Modes missing from this list are placed once, so a new mode that follows has to be added
    /// here.
    /// </summary>
    static bool IsFollowing(LinkMode linkmode) => linkmode is LinkMode.RootTrace or LinkMode.NodeTrace or LinkMode.CenterTrace or LinkMode.RootTraceLR
        or LinkMode.NodeTraceLR or LinkMode.CenterTraceLR or LinkMode.CameraTrace or LinkMode.RootTraceModelScale or LinkMode.NodeTraceModelScale
        or LinkMode.NodeTraceModelScaleLR or LinkMode.RootTraceSkillScale or LinkMode.NodeTraceSkillScale or LinkMode.CenterTraceSkillScale
        or LinkMode.MyTrace;

    void Link(Transform node, Transform? local, LinkMode linkmode, string? linknode, Vector3? offset, bool rotationFix, Vector3 scale)
    {
        // CameraTrace reads the node name as the name of a camera, and MyTrace follows the local
        // transform itself. The node passed in counts for neither.
        var followed = linkmode switch
        {
            LinkMode.CameraTrace => getBattleCameraTransform(linknode),
            LinkMode.MyTrace => local.Alive(),
            _ => node,
        };
        // Checked before any field is written, so a missing camera leaves the earlier link whole.
        if (followed == null)
            return;

        // The range depends on the order of the enum; NodeTraceModelScaleLR lies outside it and is
        // named by itself. In these modes rotationFix has no effect, as the next statement shows.
        onlyLR = linkmode is >= LinkMode.RootPositionLR and <= LinkMode.CenterTraceLR or LinkMode.NodeTraceModelScaleLR;
        (ignoreRotation, ignoreRotationProcess) = (rotationFix && !onlyLR, false);
        scaleMode = linkmode switch
        {
            LinkMode.RootTraceModelScale => ScaleMode.ModelLocalScale,
            LinkMode.NodeTraceModelScale or LinkMode.NodeTraceModelScaleLR => ScaleMode.ModelLossyScale,
            _ => ScaleMode.None,
        };
        Follow(followed, local, IsFollowing(linkmode), offset, scale);
    }

    /// <summary>
    /// A null offset switches the world offset off, whereas a zero vector leaves it on without
    /// moving anything.
    /// </summary>
    void Follow(Transform node, Transform? local, bool trace, Vector3? offset, Vector3 scale)
    {
        (traceTransform, onceFlag) = (node, !trace);
        (xoffsetFlag, xoffsetPos) = (offset != null, offset ?? Vector3.Zero);
        // A local transform supplies position, rotation and scale together. The scale passed in
        // counts only without one: a skill scale of (2, 2, 2) is then stored as localOffsetScl.
        traceLocalFlag = local != null;
        (localOffsetPos, localOffsetRot, localOffsetScl) = local != null
            ? (local.LocalPosition, local.LocalRotation, local.LocalScale) : (Vector3.Zero, Quaternion.Identity, scale);
        // A single placement happens now, once all fields are set; a following tracer is not moved
        // by this call.
        if (onceFlag)
            UpdateTracer();
    }

    /// <summary>
    /// An empty name means the battle's 2D camera, BattleCameraName its main one, and any other
    /// name the first camera found on an object so called. Without a battle the result is null for
    /// every name.
    /// </summary>
    static Transform? getBattleCameraTransform(string? cameraName)
    {
        if (QorBattleManager.Instance is not { } battle)
            return null;
        if (string.IsNullOrEmpty(cameraName))
            return battle.battle2DCamera.Alive()?.Transform;
        return cameraName == BattleCameraName ? battle.battleCameraScr.Alive()?.Transform
            : Array.Find(Objects.All<Camera>(), camera => camera.Object.Name == cameraName)?.Transform;
    }
}
