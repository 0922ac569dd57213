namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Lands with its skill also when the jump is broken off.</summary>
public class QorSkillLandingMoveElement2 : QorSkillLandingMoveElement
{
    protected override bool AlwaysLands => true;
}
