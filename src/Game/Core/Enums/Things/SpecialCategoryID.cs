namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Special category value.</summary>
public enum SpecialCategoryID
{
    CanCreated = 999,
}
