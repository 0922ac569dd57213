namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Door, which opens into the largest one.</summary>
public class QorBC315BattleController : CastMember;
