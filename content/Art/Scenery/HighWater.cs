using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Stage;
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// A harbour basin that floods and falls dry from turn to turn. The party stands high on the quay; a thrown companion should lie on a boat when
/// the water comes.
/// </summary>
internal sealed class HighWater : PlaceKind
{
    /// <summary>The quay ends here, as does the basin, where the next quay begins.</summary>
    const float Edge = -2.2f, End = 13.4f;

    /// <summary>Beside the picture, where the party's line ends.</summary>
    const float Queue = -19;

    const float Dry = -.45f;

    /// <summary>Of the water that is seen: below the lowest level the wall in front hides the rest.</summary>
    const float Depth = 1.5f;

    /// <summary>Depth of a boat below the water.</summary>
    const float Draught = .3f;

    /// <summary>Half the length of a boat.</summary>
    const float Boat = 1.5f;

    /// <summary>Between the quay and the first of the Hush, which would block a boat.</summary>
    const float Mooring = -.45f;

    /// <summary>
    /// By wave: the water levels in their order, and the positions of boats. The first wave only demonstrates the change, and the last has another
    /// order.
    /// </summary>
    static readonly (float[] Levels, float[] Boats)[] waves =
    [
        ([.75f, Dry], []),
        ([1.1f, Dry], [Mooring, 6.2f]),
        ([.75f, 1.2f, Dry], [Mooring, 7.2f]),
    ];

    public override float Stand => 1.7f;

    public override QorWaveStage AddStage(SceneObject root)
    {
        root.With<QorSkillManager2>();
        return root.With<QorNumaWaveStage>(stage =>
        {
            stage.numaWaterLevels = root.GetAllBelow<QorNumaWaterLevel>(inactive: true);
            (stage.numaWaterLevelMoveSkillAssetName, stage.numaDamageSkillAssetName) = (VisitorSkills.Of("Tide"), VisitorSkills.Of("Wet"));
            stage.hintText = WaveHints.TextOf("High Water");
            (stage.numaAnimationWaitTime, stage.numaLevelAnimationSpeed, stage.numaDamageWaitTurn) = (.75f, .7f, 0);
            // The quays lie behind each other: only one of them is there.
            stage.sideDrawType = QorWaveStage.SideDrawType.AllOff;
        });
    }

    public override void Build(SceneObject wave, int number, PlaceParts parts)
    {
        var (levels, boats) = waves[number - 1];
        wave.Child("Quay").With<BoxCollider>(quay =>
        {
            quay.Center = new(0, Stand / 2, (Queue + Edge) / 2);
            quay.Size = new(20, Stand, Edge - Queue);
        });
        parts.AddPainted(wave.Child("Stones").At(-1.2f, 0, Edge), "quay", PaintQuay);
        Piers.AddGangway(wave, parts, Edge, Stand, -1.25f);
        parts.AddPainted(wave.Child("Wall").At(3, 0, Edge), "wall", PaintWall, inFront: 2);

        var basin = wave.Child("Basin");
        var surface = basin.Child("Water").At(0, Dry, Edge);
        parts.AddPainted(surface.Child("Behind").At(-1.1f, .14f, 0), "deep water", () => PaintWater(0x2E7EA0, .80f, 1.9f));
        parts.AddPainted(surface.Child("Before").At(PartyInFront.Covers, 0, 0), "water", () => PaintWater(0x58B8D0, .52f, .4f), inFront: 1);
        // A unit in a puddle stays dry.
        var wet = surface.Child("Wet").On((int)Layer.Gimmick);
        wet.With<BoxCollider>(area => (area.IsTrigger, area.Center, area.Size) = (true, new(0, -1.15f, (End - Edge) / 2), new(6, 2, End - Edge)));
        wet.With<QorStageHitArea>();
        foreach (var z in boats)
            AddBoat(basin, z);
        basin.With<QorNumaWaterLevel>(water =>
        {
            water.numaStartWaterLevel = Dry;
            water.numaWaterLevels = levels;
            water.numaWaterTransforms = [surface.Transform];
            water.waterLevelAlgorithm = number == waves.Length ? QorNumaWaterLevel.WaterLevelAlgorithm.Random2
                : QorNumaWaterLevel.WaterLevelAlgorithm.Loop;
        });
    }

    static void AddBoat(SceneObject basin, float z)
    {
        var boat = basin.Child($"Boat {z}").At(0, Draught, z);
        boat.With<RigidBody>(body => body.Mass = 30);
        boat.With<BoxCollider>(hull => (hull.Center, hull.Size) = (new(0, .02f, 0), new(6, Draught * 2 + .04f, Boat * 2)));
        boat.With<QorFloatingObject>(floating => (floating.waterLevel, floating.limitStartY) = (Dry, true));
        GimmickParts.Add(boat, "Boat", "lies", 0, -Draught);
    }

    /// <summary>The quay from the basin to the left; the party stands on its upper edge.</summary>
    Canvas PaintQuay()
    {
        float width = 8.5f * Landscape.Points, top = Stand * Landscape.Points;
        var c = new Canvas(-width, -14, 12, top + 46, 1.6f) { Grain = 1.1f };
        c.Felt(Shape.Box(-width / 2, top / 2 - 4, width, top - 8, 4), 0xB4B8AE, 0x7C8A92, 8, 10);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 9; i++)
            {
                var x = -36 - i * 72 - row % 2 * 34;
                c.Felt(Shape.Box(x, 14 + row * 27, 66, 23, 6), (i + row) % 3 == 0 ? 0xC8C4B0 : 0xA8B0A8, 0x84908E, 4, 3);
            }
        // Traces of the last flood
        c.Wool(Shape.Hill(x => 26 + 7 * Sin(x / 17), -width, 0, -10, 40), 0x6FA860, 5, 4);
        for (var i = 0; i < 15; i++)
            c.Wood(Shape.Box(-20 - i * 41, top - 6, 39, 15, 3), i % 2 == 0 ? 0xD2985E : 0xC4864E, 3, 4, ink: 1.6f);
        foreach (var x in (ReadOnlySpan<float>)[-30, -330])
            c.Wood(Shape.Box(x, top + 12, 20, 34, 7), 0x8A5638, 4, 4, degrees: 90, ink: 1.6f).Brass(Shape.Box(x, top + 24, 24, 6, 3), ink: 1);
        c.Fill(Shape.Path(3, 3, new(-322, top + 18), new(-250, top + 6), new(-180, top + 2), new(-110, top + 6), new(-38, top + 18)), 0xE2C08A);
        // The staff says how high it comes, and from where on it hurts.
        c.Wood(Shape.Box(-2, top / 2 + 6, 13, top + 6, 3), 0xFFF1D6, 2, 4, ink: 1.6f);
        for (var i = 0; i < 8; i++)
            c.Fill(Shape.Box(i % 2 == 0 ? -2 : 1, 14 + i * 14, i % 2 == 0 ? 9 : 4, 2.4f, 1), i > 2 ? Gimmick.Warning : 0x4A5A6A);
        return c;
    }

    /// <summary>Before the basin, where the end of the water is hidden.</summary>
    static Canvas PaintWall()
    {
        var width = (End - Edge) * Landscape.Points;
        var c = new Canvas(-26, -146, width, 12, 1.3f) { Grain = 1.1f };
        c.Felt(Shape.Box(width / 2, -74, width + 20, 150, 4), 0x9AA8A4, 0x66767E, 8);
        for (var row = 0; row < 5; row++)
            for (var i = -1; i < width / 88; i++)
                c.Felt(Shape.Box(50 + i * 88 + row % 2 * 42, -20 - row * 28, 82, 24, 7),
                    (i + row * 2) % 3 == 0 ? 0xA8B4AC : 0x8E9E9E, 0x6E7E84, 4, 3);
        for (var i = 0; i < width / 58; i++)
            c.Felt(Shape.Box(29 + i * 58, -2, 55, 15, 6), i % 2 == 0 ? 0xD8D2BC : 0xC4C4B2, 0x8E9890, 4, 4);
        c.Wool(Shape.Hill(x => -6 + 5 * Sin(x / 31) * Sin(x / 83), 0, width, -18, 4), 0x7FBF5E, 4, 3);
        // The corner of the quay
        for (var row = 0; row < 4; row++)
            c.Felt(Shape.Box(row % 2 * 4, -14 - row * 38, 44, 35, 7), row % 2 == 0 ? 0xD8D2BC : 0xC0C0B0, 0x7E8A8C, 5, 6);
        return c;
    }

    /// <summary>Silk with a hem of foam; its surface is at 0.</summary>
    static Canvas PaintWater(int color, float strength, float phase)
    {
        var width = (End - Edge) * Landscape.Points;
        float Top(float x) => -3 + 3.4f * Sin(x / 27 + phase) + 1.6f * Sin(x / 11 + phase * 3);
        var c = new Canvas(0, -Depth * Landscape.Points, width, 12, 1.2f);
        var water = Shape.Hill(Top, -20, width + 20, -Depth * Landscape.Points - 10, 10);
        c.Fill(water, (at, _) => Canvas.Rgb(color, strength + (1 - strength) * .35f * Canvas.Smooth(-10, -90, at.Y)), 1);
        for (var i = 0; i < 3; i++)
        {
            var y = -26 - i * 27;
            for (var x = 20 + i * 37; x < width; x += 118)
                c.Fill(Shape.Path(2.2f, .8f, new(x, y), new(x + 22, y + 4), new(x + 48, y)), 0xFFFFFF, .26f);
        }
        for (float x = 4; x < width; x += 17)
            c.Fill(Shape.Line(x, Top(x) - 1, x + 10, Top(x + 10) - 1, 2.6f, 2.6f), 0xFFFFFF, .85f, .6f);
        return c;
    }
}
