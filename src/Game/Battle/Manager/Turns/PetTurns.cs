using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The turn of the pets. Meanwhile the first friend sets out.</summary>
[Passing]
internal sealed class PetTurns(QorBattleManager battle)
{
    Routine? end;

    /// <summary>A wave begins: what they did in the last one is over.</summary>
    public void Forget() => end = null;

    public void Begin() => end = battle.petUnits.Count > 0 ? battle.StartRoutine(nameof(startPetSkill), startPetSkill()) : null;

    /// <summary>Others wait for it before they strike.</summary>
    public IEnumerator Rest()
    {
        if (end is { Done: false })
            yield return end;
    }

    /// <summary>They begin together: what each of them does is seen on whom it helps or strikes.</summary>
    internal IEnumerator startPetSkill()
    {
        var pets = battle.petUnits.FindAll(static pet => pet.Alive()?.IsRunning() == true);
        foreach (var pet in pets)
        {
            pet.AddBattleTurn();
            pet.SetNowMode(CharaMode.SecondSkill);
            if (pet is QorFirstTimeOnlySkillPetBattleController { isFastTimeOnlySkill: true } first)
                first.GoFirstTimeOnlySkill();
            else
                pet.GoNormalSkill();
        }
        foreach (var pet in pets)
        {
            yield return IntervalOf(pet);
            StandBy(pet);
        }
        yield return Pause(battle.petTosupporterIntervalTime);
    }
}
