/*
 * Keeps what a strike needs: its strength and modifiers, a mask of layers it may hit, and a
 * target. SetSkillManager hands the manager to the elements and derives the mask from the layer of
 * the manager's object, so CheckHitLayer answers false for every layer before that. The target is
 * a node plus the last position read from it; the target id is held apart from both.
 */
namespace Vantoria.Game.Battle.Skills;

// The skill's attack values and its hit filter.
public partial class QorSkill2
{
    const int PlayerUnits = 1 << (int)Layer.Player;
    const int EnemyUnits = 1 << (int)Layer.Enemy;

    /// <summary>Has to be called before the skill's first frame.</summary>
    public void SetSkillManager(QorSkillManager2? sm)
    {
        parentSkillManagerScr = sm;
        foreach (var element in skillElements)
            element.Alive()?.SetSkillManager(sm);
        // With null the elements have still been told, but the mask and the tracer's target stay
        // as they were.
        if (sm == null)
            return;

        hitLayerMask = HitLayers((Layer)sm.Object.Layer) | (hitGimmick ? 1 << (int)Layer.Gimmick : 0);
        if (!QorObjectTracer2.IsLinkMode(linkMode) || myObjectTracer == null)
            return;
        if (sm.GetAvatar() is { } avatar)
            myObjectTracer.SetTraceTarget(avatar, null, linkMode, linkNodeName, false, 0, false);
        else
            myObjectTracer.SetTraceTarget(sm.Transform, null, linkMode, linkNodeName, false, 0, false);
    }

    public void SetSkillAtkPower(float atk, AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu)
    {
        (atkPower, atkAttributeType, atkTarget, atkWeak) = (atk, atkAttribute, damageTarget, weakDamage);
        (atkWeakRitu, atkCriticalPower, atkHitRitu) = (weakRitu, critical, hitRitu);
    }

    /// <param name="power">Strength of its owner.</param>
    /// <param name="isWeakened">The owner was sent in the same moment, and has no more strength than that.</param>
    internal void BelongTo(float? moment, float power, bool isWeakened)
    {
        this.moment = moment;
        // The share is divided by ownShare, which the blows already carry: power 100, share 0.5
        // and ownShare 0.25 give 200. A weakened owner's power contains the share already, so it
        // counts as 1 and gives 400. Without a moment, power is taken as it is.
        atkPower = moment is { } share ? power * (isWeakened ? 1 : share) / ownShare : power;
    }

    public int GetHitLayer() => hitLayerMask;

    /// <summary>
    /// Shifts the layer's bit down to the lowest place: with mask 40 (bits 3 and 5), layer 3 gives
    /// 5 and true, layer 4 gives 2 and false.
    /// </summary>
    public bool CheckHitLayer(int hitlayer) => (hitLayerMask >> hitlayer & 1) != 0;

    /// <summary>Called by elements for each unit that they strike.</summary>
    public void NotifyHit(int tarid) => sendMessageObject.Alive()?.Send(nameof(NotifyHit), tarid);

    public void SetSkillTargetNode(Transform? t) => (skillTargetNode, skillTargetPosition) = (t, t.Alive()?.Position ?? Vector3.Zero);

    /// <summary>
    /// The node has to go, or GetSkillTargetPosition would overwrite this place with the node's.
    /// </summary>
    public void SetSkillTargetPosition(Vector3 pos) => (skillTargetNode, skillTargetPosition) = (null, pos);

    /// <summary>
    /// Any id but 0 also keeps FindFoeBeside from choosing a foe.
    /// </summary>
    public void SetSkillTargetId(int id) => skillTargetId = id;

    public int GetSkillTargetId() => skillTargetId;

    public Transform? GetSkillTargetNode() => skillTargetNode.Alive();

    /// <summary>The last one known when the target is gone.</summary>
    public Vector3 GetSkillTargetPosition() => skillTargetNode != null ? skillTargetPosition = skillTargetNode.Position : skillTargetPosition;

    /// <summary>
    /// Friend and enemy are relative to the owner's layer: for an enemy, hitEnemy means player
    /// units. On a layer not listed, hitEnemy covers both sides and hitFriend adds nothing.
    /// </summary>
    int HitLayers(Layer side) => side switch
    {
        Layer.PlayerBullet or Layer.StageCoin or Layer.Gimmick or Layer.PrincessAndPet or Layer.Player =>
            (hitEnemy ? EnemyUnits | 1 << (int)Layer.WeakPoint : 0) | (hitFriend ? PlayerUnits : 0),
        Layer.Enemy => (hitEnemy ? PlayerUnits : 0) | (hitFriend ? EnemyUnits : 0),
        _ => hitEnemy ? PlayerUnits | EnemyUnits : 0,
    };
}
