/*
 * Builds the smallest battle in which units can be made and given effects. The constructor makes
 * the managers and the battle in the run of RulesRun, then Effects writes a table with one row for
 * each BuffType and has QorBuff2 read it. Tests then make units with Unit and may call Effects
 * again to change single columns. Dispose ends the run.
 */
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>A battle with units on small tables. Effects of all types are good, last three turns and can be repeated 99 times.</summary>
sealed class UnitRun : IDisposable
{
    readonly RulesRun rules = new();

    public UnitRun()
    {
        Rules.Run.Make<QorSkillPoolManager>();
        Store = Rules.Run.Make<QorBattleResume>();
        Battle = Rules.Run.MakeBattle();
        Effects();
    }

    public RulesRun Rules => rules;

    public QorBattleManager Battle { get; }

    public QorBattleResume Store { get; }

    public void Dispose() => rules.Dispose();

    /// <summary>Changes some columns of the table of effects: "buff_feature -1, rest_turn 0".</summary>
    public void Effects(params (BuffType Type, string Cells)[] changes) => Effects(rules, changes);

    public static void Effects(RulesRun rules, params (BuffType Type, string Cells)[] changes)
    {
        // The index of a row is both its id and its BuffType, so the values of the enum have to
        // run from 0 without gaps.
        var rows = new string[Enum.GetValues<BuffType>().Length];
        string[] columns = ["id", "buff_feature", "attack_break", "max_repeat", "max_repeat_per_head", "rest_turn", "rest_turn_type", "no_dead_reset",
            "no_continue_reset", "priority", "muteki", "buff_value_type", "buff_value_max_limit", "loss_type", "is_buff_color", "buff_color_a",
            "buff_color_b", "buff_color_name", "continue_wave", "attribute_type"];
        for (var type = 0; type < rows.Length; type++)
        {
            // The cells stand in the order of columns; a new column needs its cell at the same
            // place.
            string[] cells =
            [
                $"{type}", "1", "0", "99", "0", "3", "0", "0", "0", "10", "0", "0", "0", "0", "0", "'FFFFFFFF", "'FFFFFFFF", "'-", "0", "0",
            ];
            // Columns are found by name, and an unknown name throws, since IndexOf gives -1. Each
            // call starts from the defaults again, so changes of an earlier call are lost.
            foreach (var (_, text) in changes.Where(change => (int)change.Type == type))
                foreach (var pair in text.Split(", ").Select(part => part.Split(' ')))
                    cells[Array.IndexOf(columns, pair[0])] = pair[1];
            rows[type] = string.Join(' ', cells);
        }
        rules.Table("mst_buff_datas", string.Join(' ', columns), rows);
        // Has to follow the table, as QorBuff2 takes its rows from it here.
        QorBuff2.InitializeStatic();
    }

    public T Unit<T>(UnitType type = UnitType.Enemy, float hp = 1000, float atk = 100, float def = 0) where T : QorBattleController2
    {
        var unit = rules.Run.Make<T>();
        unit.myUnitType = type;
        unit.SetStatus(1, hp, atk, def, 0, 0, 0);
        unit.nowMode = CharaMode.Standby;
        return unit;
    }

    public QorBattleController2 Unit(UnitType type = UnitType.Enemy, float hp = 1000, float atk = 100, float def = 0) =>
        Unit<QorBattleController2>(type, hp, atk, def);
}
