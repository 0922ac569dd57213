namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Powder everywhere.</summary>
public class QorMikuVadirol2016PlayerBattleController : QorHatsunePlayerBattleController
{
    public override QorNpcBuff? GetSpecialBuffAbility() => new(QorNpcBuff.Types.VadirolMirai2016HatsuneMiku, 0, charaJob, charaNpcFlag: true);
}
