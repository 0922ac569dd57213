namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Stops the owner's pet at its place, whatever it is doing.</summary>
public class QorSkillAllStopFollowElement : QorSkillStopFollowElement
{
    protected override void Stop(QorPetBattleController pet) => pet.ForceAllStopFollow(keepTime);
}
