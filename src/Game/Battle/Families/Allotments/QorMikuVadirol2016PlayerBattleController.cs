namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Powder everywhere.</summary>
public class QorMikuVadirol2016PlayerBattleController : QorHatsunePlayerBattleController;
