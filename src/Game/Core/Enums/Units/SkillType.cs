namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Kind of a skill.</summary>
public enum SkillType
{
    Attack = 0,
    Heal = 1,
}
