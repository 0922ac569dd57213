/*
 * Stops the pet on the first run that finds a top owner, and lets it follow again in StopElement.
 * The flag keeps later runs from stopping it twice, until Recycle clears it.
 */
namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>The owner's pet stays where it is for as long as the element runs.</summary>
public class QorSkillStopFollowElement : QorSkillBaseElement2
{
    bool stopped;

    QorPetBattleController? Pet => GetTopOwnerBattleController() switch
    {
        QorPetBattleController pet => pet,
        QorPlayerBattleController2 player => player.myPet.Alive(),
        _ => null,
    };

    public override void RunElement()
    {
        base.RunElement();
        if (!IsLive || stopped || GetTopOwnerBattleController() == null)
            return;
        // Set even if the owner has no pet, so one that appears later is not stopped.
        stopped = true;
        if (Pet is { } pet)
            Stop(pet);
    }

    public override void StopElement()
    {
        base.StopElement();
        Pet?.RestartFollow();
    }

    public override void Recycle()
    {
        base.Recycle();
        stopped = false;
    }

    protected virtual void Stop(QorPetBattleController pet) => pet.StopFollow(keepTime);
}
