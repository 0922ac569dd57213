/*
 * Renders PNG pictures of one stage's waves, each wave once in a wide and once in an upright
 * format. Run looks up the stage by its layout, starts the host, loads the place from the bundle
 * packed for the stage's area and walks through its wave markers. For each picture Draw shifts the
 * background with GoTo, sets up a temporary cast and camera, and reads the image back. The place
 * is shared by all pictures, while the cast and the render target last for one.
 */
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Scenery;
using Vantoria.Game.Core.Enums;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Draws the waves of a packed stage as a battle's camera sees them, with a party and the first enemies.</summary>
internal static class PlacePictures
{
    const int Long = 1280, Short = 720;

    /// <summary>Camera: half of the visible height, the addition by an upright screen, and the height of the centre.</summary>
    const float Size = 5, UprightMargin = 7.8f, Middle = 3.3f;

    /// <summary>So much of that margin lies rather above the fight than below.</summary>
    const float UprightLift = .55f;

    /// <param name="rank">The rank changes the light.</param>
    public static int Run(string outFolder, string layout, BattleRankType rank = BattleRankType.Normal)
    {
        var stage = Stages.Everywhere.Concat(OtherPlaces.All).FirstOrDefault(stage => stage.Layout == layout)
            ?? throw new KeyNotFoundException($"There is no stage {layout}");
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        Host.Start(new() { Window = true, Width = 640, Height = 360, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        try
        {
            // The bundle belongs to the stage's area, not to the stage, and has to be packed into
            // the same output folder beforehand.
            var packed = Path.Combine(outFolder, PatchList.Folder, AreaSteps.BundleName(stage.Area) + ".csv");
            var bundle = File.Exists(packed) ? Bundle.OpenFile(packed) : throw new KeyNotFoundException($"{packed} is not packed yet");
            var place = Objects.Instantiate(bundle.Load<Template>("WaveStage" + layout))!;
            var waves = place.Get<QorWaveStage>()!;
            waves.SetBattleRank(rank);
            waves.bgManager!.ChangeBGMaterial(QorBGManager.BGMaterialType.TypeA, rank);
            Directory.CreateDirectory(Path.Combine(outFolder, "look"));
            // The scene decides how many waves are drawn: counting starts at 1 and ends at the
            // first number without a "Wave" child, so a gap hides the waves behind it.
            for (var wave = 1; place.Transform.Find("Wave" + wave) is { } middle; wave++)
            {
                foreach (var isUpright in (ReadOnlySpan<bool>)[false, true])
                {
                    var path = Path.Combine(outFolder, "look", $"place {layout} {wave}{(isUpright ? " upright" : "")}.png");
                    File.WriteAllBytes(path, Draw(place, middle, stage, wave, isUpright, new(outFolder)).ToPng());
                    Console.WriteLine(path);
                }
            }
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    static Picture Draw(SceneObject place, Transform middle, StageDef stage, int wave, bool isUpright, PackedToys toys)
    {
        var z = middle.Position.Z;
        GoTo(place, z, isUpright);
        var cast = new SceneObject("Cast").At(0, 0, z);
        // Four neighbours in the unit list, wrapping at its end: stage 2, wave 1 starts at index 2
        // * 4 + 1 * 3 = 11. They stand at -7.9, -6, -4.1 and -2.2.
        for (var i = 0; i < 4; i++)
            toys.Put(Units.All[(stage.Number * 4 + wave * 3 + i) % Units.All.Length].Name.En, cast.Child("Spot")
                .At(0, PlaceKind.Of(stage).Stand, -7.9f + i * 1.9f).Transform);
        // A marker past the regular waves shows the extra enemies: with three waves, "Wave4" does.
        // Such a place needs a stage whose Extra is set.
        var enemies = wave <= stage.Waves.Length ? stage.Waves[wave - 1] : stage.Extra!;
        for (var i = 0; i < enemies.Length; i++)
            if (enemies[i] is { } pop)
                toys.Put(pop.Choices[0].Enemy.Name.En,
                    cast.Child("Spot").At(0, middle.Find($"Enemy{i + 1}")!.LocalPosition.Y, PlaceRules.EnemyAt(i + 1)).Turned(0, 180, 0).Transform);

        var target = isUpright ? new RenderTexture(Short, Long) : new RenderTexture(Long, Short);
        AddCamera(cast, target, isUpright ? UprightMargin : 0);
        Host.StepFrame();
        Host.StepFrame();
        // The pixels must be read before the target is destroyed, and the cast must be gone before
        // the next picture uses the same place.
        var picture = Picture.FromTexture(target);
        Objects.DestroyNow(cast);
        Objects.DestroyNow(target);
        return picture;
    }

    /// <summary>As the camera's way moves the layers of the background.</summary>
    internal static void GoTo(SceneObject place, float z, bool isUpright = false)
    {
        foreach (var depth in Enum.GetValues<Depth>())
            if (place.Transform.Find($"Background/{depth}") is { } layer)
            {
                // Set from z and not added to the old value, so calls may come in any order. A
                // factor of 0 leaves the layer at 0, and 1 takes it along fully.
                layer.LocalPosition = layer.LocalPosition with { Z = z * depth.Follow() };
                QorBGManager.Enlarge(layer, isUpright ? depth.UprightScale() : 1, z);
            }
    }

    internal static Camera AddCamera(SceneObject cast, RenderTexture target, float margin = 0)
    {
        // With the upright margin of 7.8 the centre rises to 3.3 + 7.8 * 0.55 = 7.59 and the half
        // height grows to 12.8, so heights from -5.21 to 20.39 are seen instead of -1.7 to 8.3. As
        // a child of the cast, the camera is destroyed with it.
        var camera = cast.Child("Camera").At(50, Middle + margin * UprightLift, 0).Turned(0, 270, 0).With<Camera>();
        camera.Orthographic = true;
        camera.Size = Size + margin;
        camera.Clear = ClearMode.Color;
        camera.Target = target;
        return camera;
    }
}
