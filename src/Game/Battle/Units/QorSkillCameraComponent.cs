namespace Vantoria.Game.Battle.Units;

/// <summary>Holds the cameras that show a unit's skill from near.</summary>
public partial class QorSkillCameraComponent : QorCharacterComponentBase;
