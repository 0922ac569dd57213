/*
 * Passes the same point as both ends of the battle manager's search, so that its capsule shrinks
 * to a sphere; otherItemHit chooses between two searches.
 */
namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Collects items in a sphere.</summary>
public class QorSkillItemHitElement2 : ItemHitElement
{
    /// <summary>Items only, no coins.</summary>
    public bool otherItemHit;

    protected override void Take(QorBattleManager battle, QorBattleController2 owner, Vector3 middle)
    {
        if (otherItemHit)
            battle.GeneralOtherItemHit(middle, middle, GetScale() * hitRadius, owner);
        else
            battle.GeneralItemHit(middle, middle, GetScale() * hitRadius, owner);
    }
}
