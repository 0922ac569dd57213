/*
 * Checks how skills find their targets. SearchTarget gathers the units of the given layers that
 * lie within an area, and ChoiceTarget then hands out their IDs one by one in the order of the
 * selected mode, starting again after the last. ExtractTargetHalfSide narrows a list that was
 * already found, so it comes after a search. The last test covers QorSkillLayerTarget, which turns
 * "enemy" and "friend" into layers as seen from the owner.
 */
namespace Vantoria.Game.Tests.Battle;

public class TargetSelectorTests
{
    /// <summary>
    /// Searches take a mask with one bit for each layer, so the layer numbers are shifted into
    /// place.
    /// </summary>
    const int Enemies = 1 << (int)Layer.Enemy, Players = 1 << (int)Layer.Player;

    /// <summary>
    /// Seen from the origin, near is 4 away, weak 5, boss 6 and high 8. Height does not count in
    /// the horizontal mode, so high is at distance 0 there and comes last. Both Strongest modes put
    /// the boss first and sort the rest by distance, nearest first or farthest first.
    /// </summary>
    [Theory]
    [InlineData(QorSkillTargetSelector.TargetSelectMode.NearToFar, "near weak boss high near")]
    [InlineData(QorSkillTargetSelector.TargetSelectMode.FarToNear, "high boss weak near high")]
    [InlineData(QorSkillTargetSelector.TargetSelectMode.FarToNearHorizontal, "boss weak near high boss")]
    [InlineData(QorSkillTargetSelector.TargetSelectMode.HPLowToHight, "weak boss")]
    [InlineData(QorSkillTargetSelector.TargetSelectMode.Strongest, "boss near weak high")]
    [InlineData(QorSkillTargetSelector.TargetSelectMode.StrongestAndFar, "boss high weak near")]
    public void Targets_come_in_their_order(QorSkillTargetSelector.TargetSelectMode mode, string order)
    {
        using var run = new SkillElementRun();
        var names = new Dictionary<int, string>
        {
            [run.Unit(z: 4, set: unit => unit.hpPower = 9).GetID()] = "near",
            [run.Unit(z: -5, set: unit => unit.hpPower = 1).GetID()] = "weak",
            [run.Unit(z: 6, set: unit => (unit.hpPower, unit.rare) = (5, (byte)QorBattleHpGUI.RareType.Boss)).GetID()] = "boss",
            [run.Unit(y: 8, set: unit => unit.hpPower = 10).GetID()] = "high",
        };
        var selector = new QorSkillTargetSelector { targetSelectMode = mode };

        selector.SearchTarget(Vector3.Zero, Enemies, 1, searchCoin: false);

        // One choice is made for each word expected. Where a fifth word follows the four units, it
        // shows that the order begins again.
        Assert.Equal(order, string.Join(' ', order.Split(' ').Select(_ => names[selector.ChoiceTarget()])));
    }

    /// <summary>
    /// A sphere measures the straight distance: (8, 8) is about 11.3 away and falls outside the
    /// reach of 11. A box looks at each axis alone, so (10.9, 10.9) is inside although it is about
    /// 15.4 away.
    /// </summary>
    [Theory]
    [InlineData(QorSkillTargetSelector.AreaMode.Sphere, 0, 11, true)]
    [InlineData(QorSkillTargetSelector.AreaMode.Sphere, 0, 11.1f, false)]
    [InlineData(QorSkillTargetSelector.AreaMode.Sphere, 8, 8, false)]
    [InlineData(QorSkillTargetSelector.AreaMode.Box, 10.9f, 10.9f, true)]
    [InlineData(QorSkillTargetSelector.AreaMode.Box, 11.1f, 0, false)]
    public void A_body_that_touches_the_area_is_in_reach(QorSkillTargetSelector.AreaMode area, float y, float z, bool found)
    {
        using var run = new SkillElementRun();
        // The shift of 50 along x must make no difference, as reach is measured only in the plane
        // of y and z.
        run.Unit(y: y, z: z).Transform.Position += new Vector3(50, 0, 0);
        var selector = new QorSkillTargetSelector { areaMode = area };

        selector.SearchTarget(Vector3.Zero, Enemies, 1, searchCoin: false);

        // An ID of 0 stands for no target.
        Assert.Equal(found, selector.ChoiceTarget(out _) != 0);
    }

    [Fact]
    public void Shuffled_targets_all_have_their_turn_and_none_comes_twice_in_a_row()
    {
        using var run = new SkillElementRun();
        for (var i = 0; i < 3; i++)
            run.Unit(z: i);
        var selector = new QorSkillTargetSelector { targetSelectMode = QorSkillTargetSelector.TargetSelectMode.LoopRandom };
        selector.SearchTarget(Vector3.Zero, Enemies, 1, searchCoin: false);

        int[] chosen = [.. Enumerable.Range(0, 30).Select(_ => selector.ChoiceTarget())];

        // Each lap of three must hold all three units, so the order may be shuffled anew only when
        // a lap is complete.
        Assert.All(chosen.Chunk(3), lap => Assert.Equal(3, lap.Distinct().Count()));
        // This also covers the border between laps: the fourth choice may not repeat the third.
        Assert.All(chosen.Zip(chosen.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void Halves_and_sides_narrow_the_search_and_nobody_is_no_target()
    {
        using var run = new SkillElementRun();
        var (left, right) = (run.Unit(z: -3), run.Unit(z: 3));
        var selector = new QorSkillTargetSelector();
        // Before the first search the list is empty, and the choice gives 0 instead of failing.
        Assert.Equal(0, selector.ChoiceTarget());

        selector.SearchTarget(Vector3.Zero, Players, 1, searchCoin: false);
        Assert.Equal([run.Owner.GetID()], selector.GetTargetList());

        selector.SearchTarget(Vector3.Zero, Enemies, 1, searchCoin: false);
        // The border is the very place where the right unit stands, so a unit on the border still
        // belongs to the half. The left one, at -3, is dropped.
        selector.ExtractTargetHalfSide(right.Transform.Position, QorSkillTargetSelector.ExtractHalfMode.Right);
        Assert.Equal([right.GetID()], selector.GetTargetList());

        right.unitFeature = UnitFeature.HideFromSearch;
        // A new search replaces the narrowed list, which brings the left unit back, and the hidden
        // one is passed over.
        selector.SearchTarget(Vector3.Zero, Enemies, 1, searchCoin: false);
        Assert.Equal([left.GetID()], selector.GetTargetList());
    }

    /// <summary>
    /// Only a player's skill reaches weak points along with its enemies. An owner on neither side
    /// takes the layers literally: enemies are Enemy and friends are Player.
    /// </summary>
    [Theory]
    [InlineData(Layer.Player, true, false, Layer.Enemy, Layer.WeakPoint)]
    [InlineData(Layer.Player, false, true, Layer.Player)]
    [InlineData(Layer.Enemy, true, false, Layer.Player)]
    [InlineData(Layer.Enemy, false, true, Layer.Enemy)]
    [InlineData(Layer.Default, true, true, Layer.Enemy, Layer.Player)]
    public void Sides_are_seen_from_the_owner(Layer own, bool enemies, bool friends, params Layer[] struck)
    {
        using var run = new HeadlessRun();
        var owner = new SceneObject("Owner") { Layer = (int)own };
        var target = new QorSkillLayerTarget { hitEnemy = enemies, hitFriend = friends };

        // Init reads the layer of the owner, so the layer is set before this call and the mask is
        // asked for after it.
        target.Init(owner);

        Assert.Equal(Layers.Mask([.. struck.Select(layer => (int)layer)]), target.GetHitLayer());
    }
}
