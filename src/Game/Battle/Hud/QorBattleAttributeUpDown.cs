namespace Vantoria.Game.Battle.Hud;

/// <summary>Shows beside an enemy how the aimed unit's attribute fares against it.</summary>
public partial class QorBattleAttributeUpDown : Component
{
    public enum RelationType
    {
        None = -1,
        Up = 0,
        Down = 1,
        Equal = 2,
        Multi = 3,
    }
}
