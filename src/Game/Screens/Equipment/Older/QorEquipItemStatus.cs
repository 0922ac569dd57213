namespace Vantoria.Game.Screens.Equipment.Older;

/// <summary>Something that is worn: its icon, its name, and what it has learned.</summary>
public class QorEquipItemStatus : Component
{
}
