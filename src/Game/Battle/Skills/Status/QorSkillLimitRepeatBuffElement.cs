/*
 * Adds a repeat limit to the base class, which asks CanTake before it stores an effect. One entry
 * for buffType with room left is enough.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Stops when the unit has taken the effect often enough.</summary>
public class QorSkillLimitRepeatBuffElement : QorSkillBuffElement2
{
    /// <summary>Effects without an entry are never given.</summary>
    public LimitBuffType[] defaultlimitbufftype = [new() { bufftype = BuffType.BehemothShield, maxrepeat = 10 }];

    protected override bool CanTake(QorBattleController2 unit)
    {
        if (!base.CanTake(unit))
            return false;
        var given = unit.GetBuff(buffType)?.repeatCount;
        foreach (var limit in defaultlimitbufftype)
        {
            // A unit without the effect has a null count, and comparing null gives false, so it
            // passes. With maxrepeat 10, a count of 9 passes and 10 doesn't.
            if (limit?.bufftype == buffType && !(given >= limit.maxrepeat))
                return true;
        }
        return false;
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        // Records compare by value, so entries with equal type and limit become one.
        defaultlimitbufftype = [.. defaultlimitbufftype.Distinct()];
    }

    public record LimitBuffType
    {
        public BuffType bufftype;
        public int maxrepeat;
    }
}
