/*
 * Fills in the long argument lists for effects, so tests name only what matters to them. Effect
 * makes a loose effect, Repeat asks an existing one about another, and Give goes through the unit.
 */
namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Short ways to give a unit effects and hits.</summary>
static class Giving
{
    /// <summary>
    /// The one text fills all six skill slots. Power comes before count here, but after it in
    /// CreateBuff.
    /// </summary>
    public static QorBuff2 Effect(BuffType type, float power = 1, int count = 1, int level = 1, int source = 0, string skills = "")
    {
        QorBuff2 buff = new();
        buff.CreateBuff(type, QorBuff2.RestTurnTypes.Default, count, power, level, skills, skills, skills, skills, skills, skills, null, source,
            AttributeType.None, NewAttributeType.None);
        return buff;
    }

    public static bool Repeat(this QorBuff2 buff, BuffType type, float power = 1, int count = 1, int level = 1, int source = 0,
        AttributeType attribute = AttributeType.None, NewAttributeType newAttribute = NewAttributeType.None) =>
        buff.CheckRepeat(type, QorBuff2.RestTurnTypes.Default, count, power, level, null, source, attribute, newAttribute, null, null);

    /// <summary>
    /// The unit itself decides whether the effect is taken, unlike when an Effect is added to its
    /// list directly.
    /// </summary>
    public static void Give(this QorBattleController2 unit, BuffType type, float power = 1, int count = 1,
        AttributeType attribute = AttributeType.None, NewAttributeType newAttribute = NewAttributeType.None, int source = 0) =>
        unit.SetSkillBuff(type, QorBuff2.RestTurnTypes.Default, count, power, 1, null, null, null, null, null, null, source, attribute, newAttribute);
}
