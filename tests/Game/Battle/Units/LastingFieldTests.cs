namespace Vantoria.Game.Tests.Battle.Units;

public class LastingFieldTests
{
    /// <summary>In a snapshot the later one would take the other's place, and both would come back with its value.</summary>
    [Fact]
    public void No_two_fields_of_a_unit_are_stored_under_one_name()
    {
        var twice = from type in typeof(QorBattleController2).Assembly.GetTypes()
                    where type.IsAssignableTo(typeof(QorBattleController2)) || type.IsAssignableTo(typeof(UnitPart))
                    from one in LastingFields.Of(type).GroupBy(field => field.Name)
                    where one.Count() > 1
                    select $"{type.Name}: {one.Key}";
        Assert.Empty(twice);
    }
}
