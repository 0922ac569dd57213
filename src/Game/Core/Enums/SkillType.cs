namespace Vantoria.Game.Core.Enums;

/// <summary>Kind of a skill.</summary>
public enum SkillType
{
    Attack = 0,
    Heal = 1,
}
