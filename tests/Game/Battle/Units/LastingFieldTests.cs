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
