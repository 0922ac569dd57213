namespace Vantoria.Game.Core.Enums.Units;

/// <summary>The three-way attribute (rock, scissors, paper), none, or all three.</summary>
public enum AttributeType
{
    None = 0,
    Goo = 1,
    Choki = 2,
    Par = 3,
    Multi = 4,
}
