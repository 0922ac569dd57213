namespace Vantoria.Game.Battle.Manager;

/// <summary>Moves the clocks of the effects on whole sides.</summary>
/// <remarks>An effect that runs out may start a skill that brings new units. They take part, so lists are walked by index.</remarks>
internal sealed class EffectClocks(BattleField field)
{
    /// <summary>A whole turn of these sides is over.</summary>
    public void EndTurn(params ReadOnlySpan<List<QorBattleController2>> sides)
    {
        foreach (var side in sides)
        {
            for (var i = 0; i < side.Count; i++)
            {
                if (side[i].Alive() is not { } unit)
                    continue;
                if (unit.IsRunning())
                    unit.DecrementAllSkillBuff();
                else if (side == field.Party)
                    unit.DecrementDeadSkillBuff();
            }
        }
    }

    /// <summary>Only what these sides do in the turn is over.</summary>
    public void EndActs(params ReadOnlySpan<List<QorBattleController2>> sides)
    {
        foreach (var side in sides)
        {
            for (var i = 0; i < side.Count; i++)
            {
                if (side[i].Alive() is not { } unit)
                    continue;
                if (unit.IsRunning())
                    unit.GroupTurnEndAllSkillBuff();
                else if (side == field.Party)
                    unit.GroupTurnEndDeadSkillBuff();
            }
        }
    }

    /// <summary>Somebody is thrown: some effects last only until then.</summary>
    public void BeginShot()
    {
        foreach (var side in (ReadOnlySpan<List<QorBattleController2>>)[field.Party, field.Supporters, field.Enemies])
        {
            for (var i = 0; i < side.Count; i++)
                side[i].Alive()?.DecrementBuffWhenShot();
        }
    }

    /// <summary>Friends stand there as if nothing had happened.</summary>
    public void RemoveFromFriends()
    {
        foreach (var side in (ReadOnlySpan<List<QorBattleController2>>)[field.Party, field.Supporters])
        {
            for (var i = 0; i < side.Count; i++)
            {
                if (side[i].Alive() is { } unit && unit.IsRunning())
                    unit.AbsoluteResetAllSkillBuff();
            }
        }
    }

    /// <summary>Before the party is lined up again: whoever stands in the line has put up his own shields.</summary>
    public void EndForContinue()
    {
        for (var i = 0; i < field.Party.Count; i++)
        {
            if (field.Party[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            End(unit);
            if (unit.GetTransformPlayerBattleController() is { } other)
                End(other);
        }
        for (var i = 0; i < field.Supporters.Count; i++)
        {
            if (field.Supporters[i].Alive() is { } unit && unit.IsRunning())
                unit.ResetSkillBuffAtContinue();
        }

        static void End(QorBattleController2 unit)
        {
            unit.StopSkillBuffIdle();
            unit.ResetSkillBuffAtContinue();
        }
    }
}
