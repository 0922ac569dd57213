namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Clock: Which strikes harder at the great ones.</summary>
public class QorBC319BattleController : CastMember;
