namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Special category value. Nothing uses it yet.</summary>
public enum SpecialCategoryID
{
    CanCreated = 999,
}
