namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>The older push, which leaves units that are held in place where they are.</summary>
public class QorSkillForceElement2 : QorSkillForceElement3;
