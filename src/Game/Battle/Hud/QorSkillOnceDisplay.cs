namespace Vantoria.Game.Battle.Hud;

/// <summary>Marks objects of test scenes.</summary>
public class QorSkillOnceDisplay : Component;
