namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Door: Which opens into the largest one.</summary>
public class QorBC315BattleController : CastMember;
