namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Collects items in a capsule that lies along the element's z axis.</summary>
public class QorSkillItemCapsuleHitElement2 : ItemHitElement
{
    /// <summary>Distance from the middle to either end, before scaling.</summary>
    public float hitLength;

    protected override void Take(QorBattleManager battle, QorBattleController2 owner, Vector3 middle)
    {
        var half = Transform.Forward * (GetScale() * hitLength);
        battle.GeneralItemHit(middle - half, middle + half, GetScale() * hitRadius, owner);
    }
}
