namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Cloud: Whose shower leaves jewels.</summary>
public class QorBC311BattleController : CastMember;
