namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>On the body of a unit that swings from its targets.</summary>
public partial class QorVadiroPlayerBodyData : Component
{
    /// <summary>Enemies at whose middle its hook aims, not at their weak points.</summary>
    public int[]? idList;
}
