/*
 * Runs poison skill elements against a single battle unit and reads back the buff they leave. The
 * constructor links the unit with its skill manager and replaces the battle's poison table with a
 * small one, so that each expected number can be worked out from it. Poison strikes once and Held
 * reads the outcome, so the blows within a test add up in their order.
 */
using Vantoria.Game.Tests.Battle.Units;
using PoisonType = Vantoria.Game.Battle.Units.Effects.QorBattlePoisonTable.PoisonType;

namespace Vantoria.Game.Tests.Battle;

public sealed class PoisonTests : IDisposable
{
    readonly UnitRun run = new();
    readonly QorBattleController2 unit;

    /// <summary>A blow of 100 brings 20, and 30 of the deadly kind. From 50 on it is the second level.</summary>
    public PoisonTests()
    {
        unit = run.Unit();
        unit.mySkillManager = unit.Object.With<QorSkillManager2>(skills => skills.myBattleController = unit);
        run.Battle.poisonTable = new()
        {
            poisonAddTable = [new() { atkLow = 0, atkHi = 1000, poisonAdd = 20, poisonAddDeadly = 30 }],
            poisonValueTable = [Level(0, 49, 100, 150), Level(50, 1000, 300, 400)],
        };
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Poison_adds_up_and_a_deadly_one_takes_the_other_along()
    {
        Poison(PoisonType.NormalPoison);
        Assert.Equal((20, 1, 0.01f), Held(BuffType.Poison));
        Poison(PoisonType.NormalPoison);
        Poison(PoisonType.NormalPoison);
        // Three blows of 20 make 60, past the 50 where the second row begins: level 2, whose share
        // of 300 comes out as 0.03.
        Assert.Equal((60, 2, 0.03f), Held(BuffType.Poison));

        Poison(PoisonType.DeadlyPoison);
        Assert.Null(unit.GetBuff(BuffType.Poison));
        // 60 and the 30 of a deadly blow make 90, and the share is now the deadly 400.
        Assert.Equal((90, 2, 0.04f), Held(BuffType.DeadlyPoison));
        // Further poison adds to the deadly one.
        Poison(PoisonType.NormalPoison);
        Assert.Equal([BuffType.DeadlyPoison], unit.buffStatus.Select(buff => buff.buffType));
    }

    [Fact]
    public void Nothing_poisons_a_unit_of_an_immune_kind()
    {
        // Usual gives a share to kind 1 only, so kind 9 finds 0 in either row.
        unit.poisonResistNo = 9;
        Poison(PoisonType.NormalPoison);
        Assert.Empty(unit.buffStatus);
    }

    [Fact]
    public void A_blow_between_two_rows_of_the_table_poisons_as_the_lower_one()
    {
        run.Battle.poisonTable.poisonAddTable = [new() { atkHi = 99, poisonAdd = 10 }, new() { atkLow = 100, atkHi = 199, poisonAdd = 14 }];
        // 99.6 is above the first row's 99 and below the second's 100, and gets 10, not 14.
        Assert.Equal(10, run.Battle.poisonTable.GetPoisonAdd(99.6f, PoisonType.NormalPoison));
    }

    void Poison(PoisonType type)
    {
        var skill = run.Rules.Run.Make<QorSkill2>();
        skill.atkPower = 100;
        var element = skill.Object.With<QorSkillPoisonBuffElement2>(poison => poison.poisonType = type);
        element.SetSkillComponent(skill);
        element.SetSkillManager(unit.mySkillManager);
        element.RunElement();
    }

    (int, int, float) Held(BuffType type) => unit.GetBuff(type) is { } buff ? (buff.repeatCount, buff.buffLevel, buff.buffValue) : default;

    static PoisonValue Level(int low, int high, int normal, int deadly) =>
        new() { low = low, hi = high, resistValues = Usual(normal), resistValuesDeadly = Usual(deadly) };

    /// <summary>Shares by kind of unit.</summary>
    static int[] Usual(int share) => [0, share, 0, 0, 0, 0, 0, 0, 0, 0];
}
