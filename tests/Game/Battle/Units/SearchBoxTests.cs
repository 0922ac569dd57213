using Vantoria.Game.Battle.Stage.Gimmicks;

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

    /// <summary>It would not matter which door is opened first.</summary>
    [Fact]
    public void A_companion_neither_looks_nor_goes_through_a_shut_door()
    {
        var companion = run.Unit<QorPlayerBattleController2>();
        var box = companion.Object.Child("Search").With<QorEnemySearchBox>();
        run.Enemy(8);
        var door = run.Unit<QorFrontierSwitchLinkGimmickBattleController>(door =>
        {
            (door.Object.Layer, door.Transform.Position, door.GetRigidbody()!.IsKinematic) = ((int)Layer.Gimmick, new(0, 1, 4), true);
            door.Object.Get<CapsuleCollider>()!.Height = 4;
        });
        run.Battle.playerUnits.Remove(door);
        run.Battle.gimmickUnits.Add(door);
        run.Run.Frames(2);
        Assert.False(Finds());
        companion.SetEnemyTargetData(run.Battle.enemyUnits[0].GetID());
        for (var step = 0; step < 20; step++)
            companion.Onward.Step(.5f);
        Assert.InRange(companion.Transform.Position.Z, 1, 4);

        // It opens upwards.
        door.Transform.Position = new(0, 9, 4);
        run.Run.Frames(2);
        Assert.True(Finds());

        bool Finds() => box.SearchNearTargetPoint(true, false, 1, false, out _, out _, out _, out _);
    }
}
