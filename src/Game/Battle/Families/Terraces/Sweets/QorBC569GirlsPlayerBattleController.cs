namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Campion: Swings her lamp in a circle, and the next shot is ready sooner.</summary>
public class QorBC569GirlsPlayerBattleController : QorGirlsPlayerBattleController;
