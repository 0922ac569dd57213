namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Cloud: Leaves jewels with its shower.</summary>
public class QorBC311BattleController : CastMember;
