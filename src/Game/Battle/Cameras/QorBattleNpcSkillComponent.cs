namespace Vantoria.Game.Battle.Cameras;

/// <summary>A skill that the player may ask of a non-player character after some turns.</summary>
public partial class QorBattleNpcSkillComponent : QorCharacterComponentBase;
