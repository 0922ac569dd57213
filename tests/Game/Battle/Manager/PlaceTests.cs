/*
 * Checks the battle manager's sense of space: the edge of the stage, landing places, ways out of
 * walls and foes, the search for units and the boxes for the camera. Y is the height and Z the way
 * along the stage. Ground builds floors and boards out of box colliders and must come before the
 * question that depends on them. Landing places are centres of a ball of radius 0.5, so on ground
 * at 0 they lie at 0.5, while units that are moved end at 0.
 */
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>Where units are, can land and may still be aimed at.</summary>
public sealed class PlaceTests : IDisposable
{
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(-14.9, 0, false)]
    [InlineData(-15.1, 0, true)]
    [InlineData(1000, 0, false)]       // nothing is too high
    [InlineData(0, 25.1, true)]
    [InlineData(0, -25.1, true)]
    public void Units_are_lost_a_little_behind_the_edge_of_the_stage(float y, float z, bool isOut)
    {
        // The second vector is half the size: the stage reaches from -10 to 10 in height and from
        // -20 to 20 along. Units are out 5 beyond that, at -15 and at 25 to either side.
        Bounds? stage = new(default, new(1, 10, 20));
        Assert.Equal(isOut, run.Battle.CheckStageOut(stage, new(0, y, z)));
        // Without a stage there is no edge, so nobody is out.
        Assert.False(run.Battle.CheckStageOut(null, new(0, y, z)));
        // Clamping uses the edge itself without the margin of 5, so -14.9 becomes -10 although it
        // is not yet out. Upwards there is no limit here either.
        var clamped = run.Battle.ClampStageOut(stage, new(0, y, z));
        Assert.Equal((MathF.Max(y, -10), Math.Clamp(z, -20, 20)), (clamped.Y, clamped.Z));
    }

    /// <summary>Points are "height, place along the stage"; the ground lies at 0 and ends at 3 and at -3.</summary>
    [Theory]
    [InlineData(0, 2, 0, "0.5,0")]            // where it stands
    [InlineData(4, 2, -6, "0.5,3")]           // back from the right end: the second length
    [InlineData(8, 2, -2, null)]              // too far
    public void Units_land_on_the_nearest_ground(float z, float first, float second, string? place)
    {
        // Reaches from -3 to 3. From 4, a length of 2 leads away to 6, but -6 leads back over the
        // edge at 3. From 8, a length of -2 ends at 6, short of the ground.
        Ground(0, 6);
        var unit = run.Unit();
        unit.Transform.Position = new(0, 1, z);
        var found = run.Battle.CalcLandingPosition(1, 1, unit.Transform, 0.5f, new(0, 2, 0), first, second, false, 10, out var landing,
            retry: false, clamp: false, hitLimitNormalYcos: 0.7f, checkScreenArea: false);
        // When nothing is found, landing holds the lower end of the search: the unit's height 1,
        // plus 2 for the offset, less 10 gives -7, at its own Z of 8.
        Assert.Equal(place ?? "-7,8", $"{MathF.Round(landing.Y, 1)},{MathF.Round(landing.Z, 1)}");
        Assert.Equal(place != null, found);

        // The same along a line.
        Assert.Equal(place != null, run.Battle.CalcLandingPositionFromVector(1, 1, 0.5f, new(0, 3, z), Vector3.UnitZ, -Vector3.UnitY,
            first, second, false, 10,
            out var other, out var length, retry: false, 0.7f, checkScreenArea: false));
        Assert.Equal(landing.Z, other.Z, 0.1);
        // The length has a sign: from 4 back to 3 it is -1. If no place is found it is 0.
        Assert.Equal(place != null ? landing.Z - z : 0, length, 0.1);
    }

    [Theory]
    [InlineData(2, 20)]     // below a board
    [InlineData(3, 4)]      // beside one
    public void Nobody_lands_on_a_board_above(float height, float width)
    {
        Ground(0, 20);
        // Boards are 1 thick. The one at height 2 has its underside at 1, which leaves just enough
        // room for a ball of radius 0.5 on the ground.
        Ground(height, width, middle: 5);
        var unit = run.Unit();
        // The search starts high above the middle of the board, so the first thing below it is the
        // board's top, which must not be taken.
        Assert.True(run.Battle.CalcLandingPosition(1, 1, unit.Transform, 0.5f, new(0, 20, 5), 10, -10, hitOther: true, 100, out var landing,
            retry: true, clamp: false, hitLimitNormalYcos: 0.7f, checkScreenArea: false));
        Assert.Equal((0.5f, 5f), (MathF.Round(landing.Y, 1), MathF.Round(landing.Z, 1)));
    }

    [Fact]
    public void Nobody_lands_on_a_foe()
    {
        Ground(0, 6);
        new SceneObject("Foe") { Layer = (int)Layer.Enemy }.With<BoxCollider>();
        var unit = run.Unit();
        unit.Transform.Position = new(0, 1, 0);
        Assert.True(run.Battle.CalcLandingPosition(1, 1, unit.Transform, 0.5f, new(0, 2, 0), 3, -3, hitOther: true, 10, out var landing,
            retry: false, clamp: false, hitLimitNormalYcos: 0.7f, checkScreenArea: false));
        // The place is 1 away from the foe's middle: half of its box, 0.5, and the radius of 0.5.
        Assert.Equal((0.5f, 1f), (MathF.Round(landing.Y, 1), MathF.Round(landing.Z, 1)));
    }

    [Fact]
    public void A_unit_gets_out_of_a_wall_by_the_shortest_way()
    {
        Ground(0, 4);
        // The point lies in the middle of the ground, which reaches from -1 to 0. The way up ends
        // at 0.5, where the ball just rests on the top.
        Assert.True(run.Battle.SearchEscapeColisionPoint(new(0, -0.5f, 0), 0.5f, 4, 1, 8, 1, Vector3.UnitY, out var place));
        Assert.Equal((0.5f, 0f), (MathF.Round(place.Y, 1), MathF.Round(place.Z, 1)));
        // A point that is already free comes back unchanged.
        Assert.True(run.Battle.SearchEscapeColisionPoint(new(0, 5, 0), 0.5f, 4, 1, 8, 1, Vector3.UnitY, out place));
        Assert.Equal(new(0, 5, 0), place);
        // Only the third argument differs from the first call, 0 instead of 4, and with it no
        // place is found.
        Assert.False(run.Battle.SearchEscapeColisionPoint(new(0, -0.5f, 0), 0.5f, 0, 1, 8, 1, Vector3.UnitY, out _));
        // Below the floor is the nearest room.
        Assert.True(run.Battle.SearchEscapeColisionPoint(new(0, -0.5f, 0), 0.5f, 4, 1, 8, 1, -Vector3.UnitY, out place));
        // Even with the direction turned downwards, the place that is found lies above the ground
        // and not under it.
        Assert.True(place.Y > 0);
    }

    [Theory]
    [InlineData(false, 0, 0.1f)]
    [InlineData(true, 1, 2)]
    public void Nobody_ends_on_the_board_above_whether_he_stands_or_is_stuck_in_a_foe(bool isStuck, float nearest, float farthest)
    {
        Ground(0, 20);
        // This board covers the whole ground and has its underside at 2, so no way to the side
        // leads out from under it.
        Ground(3, 20);
        if (isStuck)
            new SceneObject("Foe") { Layer = (int)Layer.Enemy }.With<BoxCollider>();
        var unit = run.Unit<QorPlayerBattleController2>();
        Assert.True(run.Battle.EscaleColisionCharacter(unit));
        Assert.InRange(unit.Transform.Position.Y, -0.1f, 0.1f);
        // Either side of the foe will do, so only the distance counts. Whoever is not stuck hardly
        // moves at all.
        Assert.InRange(MathF.Abs(unit.Transform.Position.Z), nearest, farthest);
    }

    [Fact]
    public void Whoever_was_pressed_into_the_ground_comes_out_of_it_and_nobody_else_moves()
    {
        Ground(0, 9);
        var (sunk, stands) = (Member(-0.5f, 0), Member(1, 3));
        run.Battle.Footing.RaiseSunkMembers();
        Assert.Equal(0, sunk.Transform.Position.Y, 0.1);
        // Compared without tolerance: this unit hangs 1 above the ground and still must not be
        // touched, since only sunk ones are raised.
        Assert.Equal(new(0, 1, 3), stands.Transform.Position);

        QorPlayerBattleController2 Member(float y, float z)
        {
            var unit = run.Unit<QorPlayerBattleController2>();
            run.Battle.playerUnits.Add(unit);
            (unit.Transform.Position, unit.nowMode) = (new(0, y, z), CharaMode.Standby);
            return unit;
        }
    }

    [Fact]
    public void Whoever_rests_in_a_friend_or_on_a_foe_gets_a_place_of_his_own()
    {
        Ground(0, 12);
        new SceneObject("Foe") { Layer = (int)Layer.Enemy }.With<BoxCollider>().Transform.Position = new(0, .5f, 3);
        // Three stand in the same spot, and the fourth stands on top of the foe, whose box reaches
        // from 0 to 1.
        QorPlayerBattleController2[] party = [Member(0, 0), Member(0, 0), Member(0, 0), Member(1, 3)];
        // The frames between two looks give the units time to move before their places are judged
        // again.
        for (var look = 0; look < 12; look++)
        {
            run.Battle.ElbowRoom.Look();
            run.Rules.Run.Frames(20);
        }
        // The first of the three keeps the spot; the others have to give way.
        Assert.Equal(default, party[0].Transform.Position);
        Assert.All(party, unit => Assert.Equal(0, unit.Transform.Position.Y, 0.1));
        float[] places = [.. party.Select(unit => unit.Transform.Position.Z).Order()];
        // The places are sorted first, so that each pair holds true neighbours.
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 0.5f));

        QorPlayerBattleController2 Member(float y, float z)
        {
            var unit = run.Rules.Run.Make<QorPlayerBattleController2>(unit =>
            {
                // With the height frozen, no fall can bring the fourth unit down from the foe; it
                // must be put on the ground.
                unit.myRigidbody = unit.Object.With<RigidBody>(body => body.Freeze = Freeze.PositionY);
                unit.Transform.Position = new(0, y, z);
            });
            unit.SetStatus(1, 100, 1, 0, 0, 0, 0);
            unit.nowMode = CharaMode.Standby;
            run.Battle.playerUnits.Add(unit);
            return unit;
        }
    }

    [Fact]
    public void Units_are_found_by_area_kind_and_distance()
    {
        var player = Put(run.Battle.playerUnits, UnitType.Player, 4);
        var enemy = Put(run.Battle.enemyUnits, UnitType.Enemy, 4);
        var far = Put(run.Battle.enemyUnits, UnitType.Enemy, 9);
        var coin = Put(run.Battle.coinUnits, UnitType.Coin, 1);

        // The coin is the nearest of all, but it is left out as long as a player or an enemy is in
        // reach. Only the radius of 2, which reaches none of them, finds it.
        Assert.Equal([player, enemy, far], Find(10, QorBattleManager.SearchUnitSortMode.MinLength));
        // The player and the enemy are equally far away and keep their order in this direction
        // too.
        Assert.Equal([far, player, enemy], Find(10, QorBattleManager.SearchUnitSortMode.MaxLength));
        Assert.Equal([player, enemy], Find(5, QorBattleManager.SearchUnitSortMode.None));
        Assert.Equal([coin], Find(2, QorBattleManager.SearchUnitSortMode.None));
        Assert.Equal(new[] { player, enemy, far }.Order(), Find(10, QorBattleManager.SearchUnitSortMode.Random).Order());

        int Put(List<QorBattleController2> side, UnitType type, float z)
        {
            var unit = run.Unit(type);
            // X lies beyond the smaller radii and must not count: the coin at X 7 is found within
            // 2.
            unit.Transform.Position = new(7, 0, z);
            side.Add(unit);
            return unit.GetID();
        }

        List<int> Find(float radius, QorBattleManager.SearchUnitSortMode sort) => run.Battle.SearchUnit(QorBattleManager.SearchUnitAreaMode.Sphere,
            default, new(radius, 0, 0), default, sort, player: true, enemy: true, coin: true, item: true);
    }

    [Fact]
    public void The_camera_is_told_where_everybody_is()
    {
        // Neither a stage nor a unit is there yet, and the call must come through all the same.
        run.Battle.calcAllPlayerBoundingBox();
        var stage = run.Battle.Field.Stage = run.Rules.Run.Make<QorStage2>();
        stage.enemyAreaObject = new SceneObject("Enemy area");
        stage.enemyAreaObject.Transform.Position = new(3, 10, 50);
        run.Battle.calcAllEnemyBoundingBox();
        // The box is centred on the enemy area, with its X of 3 dropped, and reaches 5 to each
        // side.
        Assert.Equal(new Bounds(new(0, 10, 50), new(0, 5, 5)), run.Battle.allEnemyBounds);
        run.Battle.calcAllPlayerBoundingBox();
        // Without players their box is that of the enemies, so the enemies' box has to be worked
        // out first.
        Assert.Equal(run.Battle.allEnemyBounds, run.Battle.allPlayerBounds);

        var player = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        run.Battle.playerUnits.Add(player);
        run.Battle.calcAllPlayerBoundingBox();
        Assert.Equal(new Bounds(default, new(0, 3, 3)), run.Battle.allPlayerBounds);
        // Takes in both boxes: from the player's -3 up to 10 + 5 in height and 50 + 5 along the
        // stage.
        Assert.Equal((new Vector3(0, -3, -3), new Vector3(0, 15, 55)), (run.Battle.allCharacterBounds.Min, run.Battle.allCharacterBounds.Max));
    }

    /// <summary>
    /// The box is 1 thick and hangs below its top, so units stand at the height of top. It reaches
    /// half the length to each side of middle, and the two frames let the colliders take effect.
    /// </summary>
    void Ground(float top, float length, float middle = 0)
    {
        var ground = new SceneObject("Ground");
        ground.Transform.Position = new(0, top - 0.5f, middle);
        ground.Add<BoxCollider>().Size = new(10, 1, length);
        run.Rules.Run.Frames(2);
    }
}
