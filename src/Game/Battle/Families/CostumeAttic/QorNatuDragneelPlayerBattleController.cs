namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Bustle: Knows the old costumes best: where they fight, his light tells the party so.</summary>
public class QorNatuDragneelPlayerBattleController : QorFairyTailPlayerBattleController
{
    public override QorNpcBuff? GetSpecialBuffAbility() => HelpsOn(BattleStageType.FairyTailAcnologia, QorNpcBuff.Types.FairyTailDragonSlayer);
}
