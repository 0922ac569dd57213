namespace Vantoria.Game.Tests.Battle.Units;

public class LastingFieldTests
{
    static IEnumerable<Type> Owners => typeof(QorBattleController2).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(QorBattleController2)) || type.IsAssignableTo(typeof(UnitPart)));

    /// <summary>In a snapshot the later one would take the other's place, and both would come back with its value.</summary>
    [Fact]
    public void No_two_fields_of_a_unit_are_stored_under_one_name()
    {
        var twice = from type in Owners
                    from one in LastingFields.Of(type).GroupBy(field => field.Name)
                    where one.Count() > 1
                    select $"{type.Name}: {one.Key}";
        Assert.Empty(twice);
    }

    /// <summary>So is a battle that was interrupted before an update.</summary>
    [Fact]
    public void What_a_snapshot_does_not_know_stays_as_it_began()
    {
        using var run = new UnitRun();
        var flier = run.Unit<QorEnemyBattleController2>(UnitType.Enemy);
        flier.moveSpeed = 16;
        flier.Recovery("foe_");
        Assert.Equal(16, flier.moveSpeed);
    }

    /// <summary>One that isn't would break off the battle when it is first stored.</summary>
    [Fact]
    public void All_kinds_of_lasting_fields_can_be_stored_and_taken_back()
    {
        using var run = new HeadlessRun();
        var store = run.Make<QorBattleResume>();
        foreach (var type in Owners.SelectMany(LastingFields.Of).Select(field => field.Field.FieldType).Distinct())
        {
            var value = type == typeof(string) ? "Tam" : Activator.CreateInstance(type);
            store.SetValue("value", value);
            Assert.Equal(value, store.GetValue("value", type));
        }
    }
}
