namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Cloud, whose shower leaves jewels.</summary>
public class QorBC311BattleController : CastMember
{
    public override QorNpcBuff? GetSpecialBuffAbility() => Finds(QorNpcBuff.Types.VadirolMirai2013HatsuneMiku);

    public override QorNpcBuff? GetSpecialBuffAbility2() => FindsLater(QorNpcBuff.Types.JewelPlus);
}
