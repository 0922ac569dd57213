namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>Marks objects of test scenes.</summary>
public class QorSkillOnceDisplay : Component;
