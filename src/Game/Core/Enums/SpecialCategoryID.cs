namespace Vantoria.Game.Core.Enums;

/// <summary>Special category value.</summary>
public enum SpecialCategoryID
{
    CanCreated = 999,
}
