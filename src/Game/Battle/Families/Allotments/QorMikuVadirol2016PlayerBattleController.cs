namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Colly: Powder everywhere.</summary>
public class QorMikuVadirol2016PlayerBattleController : QorHatsunePlayerBattleController;
