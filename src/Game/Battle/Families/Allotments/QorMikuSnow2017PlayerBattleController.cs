namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Artie: Throws scales, and keeps the heart.</summary>
public class QorMikuSnow2017PlayerBattleController : QorHatsunePlayerBattleController;
