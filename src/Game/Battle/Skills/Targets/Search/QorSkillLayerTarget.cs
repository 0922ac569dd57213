/*
 * Turns the hit flags into a layer mask that depends on the side of the owner, and answers whether
 * a layer, a collider or a unit may be hit. Init must run before the layer checks and again after
 * a flag changes, since they read only the stored mask. The unit check reads the flags directly.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Target filter of a hit element, in place of its skill's own.</summary>
public class QorSkillLayerTarget
{
    public bool useData;

    public bool hitEnemy, hitFriend, hitGimmick, hitGround;
    public bool hitSummon = true;
    public bool deadOnly;

    /// <summary>Physics layers, seen from the owner's side.</summary>
    internal int hitLayerMask;

    public void Init(SceneObject? obj)
    {
        hitLayerMask = 0;
        if (obj == null)
            return;
        // The same flag gives other layers on each side: with hitEnemy alone, an owner on
        // Layer.Enemy gets just the Player bit, one on Layer.Player gets Enemy and WeakPoint.
        var (enemies, friends, ground) = (Layer)obj.Layer switch
        {
            Layer.PlayerBullet or Layer.StageCoin or Layer.Gimmick or Layer.PrincessAndPet or Layer.Player =>
                (Mask(Layer.Enemy) | Mask(Layer.WeakPoint), Mask(Layer.Player), Mask(Layer.Default)),
            Layer.Enemy => (Mask(Layer.Player), Mask(Layer.Enemy), Mask(Layer.Default) | Mask(Layer.WallWithoutBullet)),
            // An owner on no side's layer treats all units as enemies.
            _ => (Mask(Layer.Player) | Mask(Layer.Enemy), 0, 0),
        };
        hitLayerMask = (hitEnemy ? enemies : 0) | (hitFriend ? friends : 0) | (hitGround ? ground : 0)
            | (hitGimmick ? Mask(Layer.Gimmick) : 0) | (deadOnly ? Mask(Layer.Dead) : 0);
    }

    /// <summary>
    /// Lasts until the next Init, which builds the mask anew.
    /// </summary>
    public void RemoveHitLayer(int targetLayer) => hitLayerMask &= ~(1 << targetLayer);

    public bool CheckHitLayer(int targetLayer) => Layers.Has(hitLayerMask, targetLayer);

    public bool CheckHitLayer(Collider? targetCol) => targetCol != null && CheckHitLayer(targetCol.Object.Layer);

    public int GetHitLayer() => hitLayerMask;

    public bool CheckHitBattleController(QorBattleController2 bc) =>
        !useData || ((hitSummon || bc.myUnitType != UnitType.Summon) && (!deadOnly || bc.nowMode == CharaMode.Dead));

    static int Mask(Layer layer) => 1 << (int)layer;
}
