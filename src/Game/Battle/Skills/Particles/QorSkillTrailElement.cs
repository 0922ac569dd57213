/*
 * Creates a trail object from a template and moves it along with a node until linkTime has run
 * out. RunElement makes the trail and starts the countdown, and LateStep copies the node's place
 * and turn as long as both are alive. The countdown, a disable and a new run all end in stopTrail,
 * which lets go of the trail and has it destroyed after FadeTime.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Lets something draw a trail behind the owner, or behind a part of its model, for a while.</summary>
public class QorSkillTrailElement : QorSkillBaseElement2
{
    /// <summary>Seconds that a trail has to fade.</summary>
    const float FadeTime = 1;

    public SceneObject? trailEffectPrefab;
    public TrailLinkMode linkMode;

    /// <summary>Part of the owner's model.</summary>
    public string linkNodeName = "";

    /// <summary>Towards the camera.</summary>
    public float linkOffsetX;

    /// <summary>Seconds.</summary>
    public float linkTime = 1;

    public LineRendererWidth lineRendererWidth = new();

    Transform? trailObject, linkNode;

    public enum TrailLinkMode
    {
        RootTrace = 0,
        CenterTrace = 1,
        NodeTrace = 2,
    }

    protected override void LateStep()
    {
        if (trailObject.Alive() is { } trail && linkNode.Alive() is { } node)
            (trail.Position, trail.Rotation) = (node.Position + new Vector3(linkOffsetX, 0, 0), node.Rotation);
    }

    protected override void DisableStep() => stopTrail();

    public override void RunElement()
    {
        if (!IsLive || runFrameCount > 1 || trailEffectPrefab == null)
            return;
        // Comes before createTrail, which overwrites trailObject: the earlier trail would
        // otherwise never be told to fade or be destroyed.
        stopTrail();
        createTrail(trailEffectPrefab);
        StartRoutine(startTrailLink());
    }

    void createTrail(SceneObject template)
    {
        linkNode = FindNode();
        if (Objects.Instantiate(template, linkNode.Position, linkNode.Rotation) is not { } trail)
            return;
        trailObject = trail.Transform;
        if (lineRendererWidth.isUseThisParam && trail.Get<LineRenderer>() is { } line)
        {
            // A startWidth of 0.5 at a skill scale of 2 gives 1; without a living manager the
            // widths stay as set.
            var scale = lineRendererWidth.widthScaleMode == LineRendererWidth.WidthScaleMode.SkillScale
                ? parentSkillManagerScr.Alive()?.skillScaleSize ?? 1 : 1;
            (line.StartWidth, line.EndWidth) = (lineRendererWidth.startWidth * scale, lineRendererWidth.endWidth * scale);
        }
        if (QorBattleManager.Instance.Alive()?.battleObjectsNode.Alive() is { } node)
            trailObject.Parent = node;
    }

    Transform FindNode()
    {
        var unit = parentBattleController.Alive();
        // Always yields a node: a name that the model lacks falls back to the manager's transform,
        // a missing unit or manager to the element's own.
        return linkMode switch
        {
            TrailLinkMode.RootTrace when unit != null => unit.Transform,
            TrailLinkMode.CenterTrace when unit != null => unit.GetTargetTransform(),
            TrailLinkMode.NodeTrace when parentSkillManagerScr.Alive() is { } manager =>
                manager.GetAvatar()?.GetNode(linkNodeName) ?? manager.Transform,
            _ => Transform,
        };
    }

    IEnumerator startTrailLink()
    {
        // Frames in a hit stop take nothing off, so a linkTime of 1 with 0.3 seconds of hit stop
        // lasts about 1.3 seconds.
        for (var left = linkTime; left > 0; left -= parentSkillManagerScr.Alive()?.IsHitStop() == true ? 0 : Time.Frame)
            yield return null;
        stopTrail();
    }

    /// <summary>Detaches the trail: it stays where it is and fades.</summary>
    void stopTrail()
    {
        if (trailObject.Alive() is { } trail)
        {
            trail.Object.Send("StartFadeOut");
            Destroy(trail.Object, FadeTime);
        }
        // Keeps LateStep from moving the fading trail, and makes a second call do nothing.
        trailObject = linkNode = null;
    }

    public class LineRendererWidth
    {
        /// <summary>Otherwise the trail has its own.</summary>
        public bool isUseThisParam;
        public float startWidth, endWidth;
        public WidthScaleMode widthScaleMode;

        public enum WidthScaleMode
        {
            None = 0,
            SkillScale = 1,
        }
    }
}
