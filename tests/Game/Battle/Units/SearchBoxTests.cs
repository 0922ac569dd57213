namespace Vantoria.Game.Tests.Battle.Units;

public sealed class SearchBoxTests : IDisposable
{
    readonly FieldRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Enemies by their places in front of the box; they have a radius of 1. The zone begins at 4, the right distance lies between 6 and 10.
    /// </summary>
    [Theory]
    [InlineData("1 2", "1")]           // nothing in the zone: the nearest
    [InlineData("0", "")]              // none that stands in the box itself
    [InlineData("2 20", "20")]         // in the zone before outside of it
    [InlineData("4 9 20", "9")]        // at the right distance before too near
    [InlineData("-8 9", "-8")]         // on both sides
    [InlineData("9 7 8", "9", true)]
    [InlineData("7 -7", "7")]          // of equals the first
    [InlineData("7 9*", "9")]          // of the wanted attribute before the nearest
    [InlineData("8 4 9", "4", false, 0.5f)]    // a smaller unit has a smaller box
    public void A_unit_likes_some_targets_better(string places, string chosen, bool farthest = false, float scale = 1)
    {
        var box = run.Run.Make<QorEnemySearchBox>(box =>
        {
            (box.enemySearchStartY, box.enemySearchStartZ, box.minSearchLength, box.maxSearchLength) = (0, 4, 6, 10);
            box.searchAttributeType = QorEnemySearchBox.SearchAttributeType.Par;
        });
        foreach (var place in places.Split(' '))
        {
            var enemy = run.Enemy(float.Parse(place.Trim('*')));
            enemy.Wanted = place.EndsWith('*');
        }

        var found = box.SearchNearTargetPoint(true, false, scale, farthest, out var point, out _, out var distance, out var id);
        Assert.Equal(chosen, found ? point.Z.ToString() : "");
        Assert.Equal((MathF.Abs(point.Z), found), (distance, id != 0));
    }
}
