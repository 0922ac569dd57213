namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>The owner's pet stays where it is, whatever it was about to do.</summary>
public class QorSkillAllStopFollowElement : QorSkillStopFollowElement
{
    protected override void Stop(QorPetBattleController pet) => pet.ForceAllStopFollow(keepTime);
}
