/*
 * Supplies the effect, its strength and the odds; the base class rolls and gives it.
 */
namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Lets a unit strike its own side.</summary>
public class QorSkillHypnosisBuffElement2 : StunningElement
{
    /// <summary>Damage rate of the effect.</summary>
    public float DamageRate;

    public ODDS_TYPE oddsType = ODDS_TYPE.DIRECT;

    public enum ODDS_TYPE
    {
        DIRECT = 1,
        LOAD_TABLE = 2,
    }

    protected internal override BuffType Effect => BuffType.Hypnosis;

    protected override float Power => DamageRate;

    /// <summary>
    /// DIRECT ignores resistance. A level without a text yields 0, which no roll from 1 to 100
    /// meets.
    /// </summary>
    public override int GetStunOdds(int resistNo) => oddsType == ODDS_TYPE.DIRECT ? stunOddsDirect
        : FindLevelText(IDStunOddsLevel) is { } text ? ReadOdds(text, resistNo, kind => OddsOf(stunOddsDefault, kind))
        : 0;
}
