/*
 * Ties this companion to the hero's attribute in attribute battles: it selects his special buff,
 * and it replaces his own attribute when he is compared with a target. In other battles, or
 * without a living hero, Hero is null, so there is no special buff and the inherited comparison
 * applies.
 */
using Relation = Vantoria.Game.Battle.Hud.PartyIcons.QorBattleAttributeUpDown.RelationType;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Neep: Fights with the player's attribute, and no attribute is stronger than his.</summary>
public class QorMikuSnow2019PlayerBattleController : QorHatsunePlayerBattleController
{
    static QorBattleController2? Hero => Battle?.IsAttributeBattle() == true ? Battle.GetHeroBattleController().Alive() : null;

    internal override bool StrikesOnPlayersSide => true;

    public override QorNpcBuff? GetSpecialBuffAbility() => Hero?.attributeType switch
    {
        AttributeType.Goo => Helps(QorNpcBuff.Types.YukiMiku2019TightenOnPlayerAttrGoo),
        AttributeType.Choki => Helps(QorNpcBuff.Types.YukiMiku2019TightenOnPlayerAttrChoki),
        AttributeType.Par => Helps(QorNpcBuff.Types.YukiMiku2019TightenOnPlayerAttrPar),
        _ => null,
    };

    public override bool IsChangeTargetAttributeUpDown(QorBattleController2? targetBattleController, out Relation changeRelationType)
    {
        if (Hero is not { } hero || targetBattleController == null)
            return base.IsChangeTargetAttributeUpDown(targetBattleController, out changeRelationType);
        // Only an advantage is kept. If the hero's attribute is weaker than the target's, the
        // result is Equal, not Down.
        changeRelationType = QorBattleAttributeUpDown.GetRelationType(hero.attributeType, targetBattleController.attributeType) == Relation.Up
            ? Relation.Up : Relation.Equal;
        return true;
    }

    QorNpcBuff Helps(QorNpcBuff.Types how) => new(how, 0, charaJob, charaNpcFlag: true);
}
