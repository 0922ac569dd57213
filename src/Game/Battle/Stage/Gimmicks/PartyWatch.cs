namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Actions of the party during which a gimmick acts.</summary>
enum PartyMoment
{
    /// <summary>Others have their turn.</summary>
    Rests,

    /// <summary>All units wait to be selected.</summary>
    Waits,

    /// <summary>A unit is being placed or aimed.</summary>
    Aims,
    Flies,
}

static class PartyWatch
{
    public static PartyMoment Now
    {
        get
        {
            if (QorBattleManager.Instance.Alive() is not { } battle || battle.princessUnit.Alive() is not { } princess)
                return PartyMoment.Rests;
            var (units, waiting) = (0, 0);
            foreach (var unit in battle.playerUnits)
            {
                if (unit == null)
                    continue;
                if (MomentOf(unit.nowMode) is { } moment)
                    return moment;
                units++;
                if (unit.nowMode == CharaMode.RouletteWait)
                    waiting++;
            }
            // A unit summoned by the princess is not in the party list.
            if (princess.m_UsingPrincessOrder != QorPrincessBattleController2.PrincessType.None && battle.nowShotPlayer.Alive() is { } called
                && MomentOf(called.nowMode) is { } own)
            {
                return own;
            }
            return units > 0 && waiting == units ? PartyMoment.Waits : PartyMoment.Rests;
        }
    }

    static PartyMoment? MomentOf(CharaMode mode) => mode switch
    {
        CharaMode.Shot => PartyMoment.Flies,
        CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait => PartyMoment.Aims,
        _ => null,
    };
}
