namespace Vantoria.Game.Battle.Trials;

/// <summary>Holds a place in the skill of a test scene.</summary>
public class QorSkillTestElement : QorSkillBaseElement2;
