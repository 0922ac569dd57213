namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Where a hit skill starts: the struck collider's origin, the struck character's centre, or the point of contact.</summary>
public enum HitSkillPos
{
    HitColliderOrigin = 0,
    HitCharacterCenter = 1,
    HitPoint = 2,
}
