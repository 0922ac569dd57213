namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Sheep: Finds things in its wool.</summary>
public class QorBC321BattleController : CastMember;
