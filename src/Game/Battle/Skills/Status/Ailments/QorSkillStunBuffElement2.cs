/*
 * Works out the percentage that the base class rolls against: a fixed one, or one read from a text
 * by the unit's resistance. StunWeak doubles the result, whatever its source.
 */
namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Stuns a unit. One that is weak against it is stunned twice as easily.</summary>
public class QorSkillStunBuffElement2 : StunningElement
{
    const int ID_STUN_ODDS = 800000941;
    const int Most = 100;

    static readonly int[] ID_STUN_ODDS_BY_LEVEL = [800000944, 800000945, 800000946, 800000947, 800000948];

    public ODDS_TYPE oddsType;

    /// <summary>Percent by <see cref="StunRegist"/>, for low chances without a text.</summary>
    public int[] stunOddsDefaultLow = [2, 1, 1, 1, 1, 1, 1, 0, 0];

    public enum ODDS_TYPE
    {
        HIGH = 0,
        LOW = 1,
        DIRECT = 2,
        LOAD_TABLE = 3,
    }

    protected internal override BuffType Effect => BuffType.Stun;

    /// <summary>
    /// 30 becomes 60, and 60 becomes 120, which is cut to 100.
    /// </summary>
    protected override int GetOdds(QorBattleController2 unit) =>
        Math.Min(base.GetOdds(unit) * (unit.GetBuff(BuffType.StunWeak) != null ? 2 : 1), Most);

    public override int GetStunOdds(int resistNo)
    {
        if (oddsType == ODDS_TYPE.DIRECT)
            return stunOddsDirect;
        // HIGH has one text for all levels; LOW and LOAD_TABLE need the attacker's level.
        var text = oddsType switch
        {
            ODDS_TYPE.HIGH => ID_STUN_ODDS,
            ODDS_TYPE.LOW => FindLevelText(ID_STUN_ODDS_BY_LEVEL),
            _ => FindLevelText(IDStunOddsLevel),
        };
        return text is { } id ? ReadOdds(id, resistNo, GetDefaultOdds) : 0;
    }

    /// <summary>
    /// Asked only where the text gives no number: LOW with resistance 0 then yields 2 percent, HIGH
    /// yields 0.
    /// </summary>
    int GetDefaultOdds(int registType) => oddsType switch
    {
        ODDS_TYPE.LOAD_TABLE => OddsOf(stunOddsDefault, registType),
        ODDS_TYPE.LOW => OddsOf(stunOddsDefaultLow, registType),
        _ => 0,
    };
}
