namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Throws scales, and keeps the heart.</summary>
public class QorMikuSnow2017PlayerBattleController : QorHatsunePlayerBattleController;
