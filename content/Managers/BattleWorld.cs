using Vantoria.Content.Art;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Managers;

/// <summary>
/// The battle's manager with its cameras. It is there from the start, asleep between battles: the figures of the party are made by it
/// as soon as a player has logged in.
/// </summary>
internal static class BattleWorld
{
    /// <summary>Where the eye stands, to the side of the field; everything between it and the plane of the fight is seen.</summary>
    public const float EyeX = 50;

    /// <summary>Depth behind the figures, and in front of the place's boards and layers.</summary>
    const float BehindToys = -.9f;

    /// <summary>How far above the field the stage of the overlay lies: out of sight of the battle's eye.</summary>
    const float OverlayY = 4000;

    /// <summary>Layers that the battle's camera doesn't draw: those of the interface, and all hidden ones.</summary>
    static readonly Layer[] unseen =
        [Layer.UI, Layer.UI2D, Layer.UI3D, Layer.UI2D_2, Layer.UI2D_3, Layer.PopUp, Layer.Mask, Layer.SkillWarmUp, Layer.NoneDraw];

    static int Seen => ~Engine.Layers.Mask(Array.ConvertAll(unseen, layer => (int)layer));

    public static QorBattleManager Build(SceneObject o)
    {
        // On an object of its own: with the end of a battle it loses all its children.
        o.Child("Skills").With<QorSkillPoolManager>();
        var eye = o.Child("BattleCamera").At(EyeX, 4, 0).Turned(0, 270, 0);
        eye.With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Size = 5;
            camera.Far = 2 * EyeX;
            camera.Clear = ClearMode.Nothing;
            camera.Depth = -10;
            camera.Mask = Seen;
        });
        var view = eye.With<Qor2DCameraController>(camera =>
        {
            camera.verticalCameraSizeOffset = 7.8f;
            camera.verticalCameraLift = .55f;
            camera.AttackPhaseCameraIdleSize = 2;
            camera.verticalFlightShare = .5f;
            camera.nowCameraSize = 5;
            camera.cameraMinSize = 4.4f;
            camera.cameraMaxSize = 5;
            camera.startCameraSize = 5;
            // While a unit has stopped time for all others, and for the one place that lies in the dark.
            (camera.replaseTag, camera.replaseShaderOverlay, camera.replaseShaderElsaMaria) =
                ("RenderType", Shader.Find("Replace/Overlay"), Shader.Find("Replace/Night"));
            // Half of each is the colour as it is.
            camera.overlayColor = new(.27f, .36f, .62f);
        });
        eye.With<PartyInFront>();
        eye.With<NextInSight>();
        eye.With<QorCameraQuakeController>();
        var builder = o.With<QorBattleCharacter>(b =>
        {
            b.presetJobAvatarNames = [.. Enumerable.Repeat(Fighters.CommonPreset, Units.All.Max(unit => unit.Job) + 1)];
            foreach (var unit in Units.All)
                b.presetJobAvatarNames[unit.Job] = Fighters.PresetOf(unit.Job);
            (b.presetLightJobAvatarNames, b.presetDarkJobAvatarNames) = (Like(World.Attribute.Light), Like(World.Attribute.Dark));
            (b.presetEvolvedJobAvatarNames, b.presetGirlsMemberAvatarNames) = ([], []);
            b.petAssetManageObject = o.Child("Pets");

            string[] Like(World.Attribute element)
            {
                string[] names = [.. b.presetJobAvatarNames];
                foreach (var form in ElementForm.All.Where(form => form.Attribute == element))
                    names[form.Who.Job] = Fighters.PresetOf(form.Like.Job);
                return names;
            }
        });
        return o.With<QorBattleManager>(battle =>
        {
            Shots.Fill(battle);
            Hurry(battle);
            (battle.battleCameraScr, battle.battle2DCamera, battle.bchara) = (view, Overlay(o), builder);
            (battle.pace, battle.blowShow) = (o.With<BattlePace>(), o.With<BlowShow>(show =>
            {
                show.looks = Blows.Looks;
                show.endings = Endings.Asset;
            }));
            battle.preloadAssetBundles = Blows.Assets;
            battle.stageItemAssetPaths = Treasures.ItemPaths;
            builder.manager = battle;
            battle.petResurrectionSkill = BattleEffects.Bundle + ":DeckBuffSkill";
            (battle.princessYoroPrefab, battle.princessPunPrefab) = (BattleEffects.Glad(), BattleEffects.Cross());
            (battle.arrowObject, battle.dropItemPrefabs) = (Arrow(o), Treasures.Drops());
            Reach(o, battle.maxPullDistance);
            Cord(o);
        });
    }

    /// <summary>Camera for skill effects that cover the whole picture.</summary>
    static Camera Overlay(SceneObject o)
    {
        var eye = o.Child("OverlayCamera").At(0, OverlayY, -EyeX);
        var camera = eye.With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Far = 2 * EyeX;
            camera.Clear = ClearMode.Nothing;
            camera.Mask = Seen;
        });
        // Right above the battle's own camera, also in a preview.
        eye.With<QorCameraEffectStretch>(picture => (picture.effectSize, picture.effectSizeHeight, picture.BattleDepth) = (17.8f, 10, -9));
        return camera;
    }

    /// <summary>Sets the pauses between actions. Whoever is next strikes out before his blow falls: that is pause enough to notice him.</summary>
    static void Hurry(QorBattleManager battle)
    {
        battle.petTosupporterIntervalTime = battle.turnEndIntervalTime = battle.playerToEnemyIntervalTime = battle.enemyToPlayerIntervalTime =
            battle.nextTurnCameraIntervalTime = 0;
        battle.supporterToPlayerIntervalTime = battle.gimmickToPlayerIntervalTime = .1f;
        // What burns or poisons somebody is seen on him.
        (battle.turnEndBuffStartTime, battle.turnEndBuffEndWaitTime) = (.05f, 0);
        // A heart has risen by then, and can be aimed at.
        battle.deadDropIntervalTime = 1;
        // The stage is drawn behind the cover while garbage is collected.
        (battle.warmupEndTime, battle.coveredStageTime) = (0, .1f);
        battle.turnChangeCameraMoveTime = .25f;
        // One sees the last of the Hush burst, and the party is glad; it goes on behind the windows, which come five seconds after the last blow.
        battle.playerWinIntervalTime = .3f;
        (battle.playerWinCameraStartTime, battle.playerWinCameraWaitTime, battle.victoryJoyTime) = (.1f, .2f, 1);
        // The missions' stars light up as soon as their window stands, one after the other.
        (battle.clearMissionStartStartTime, battle.clearMissionStartDelayTime) = (.4f, .3f);
        // The wave is announced while the last of the cover leaves.
        battle.firstWaveTelopDelayTime = .2f;
        // The missions are still shown when the first companion can be pulled back.
        (battle.firstWaveMissionDispWaitTime, battle.firstWaveMissionDispTime, battle.enterStateLastWaitTime) = (.2f, 2.5f, .1f);
    }

    /// <summary>Shows how far and whither a unit is pulled: a unit long, and turned and stretched with the pull.</summary>
    static SceneObject Arrow(SceneObject o)
    {
        // Slim, so that at a full pull the beads of the aim and nearby units are still visible.
        var shape = Shape.Line(10, 0, 60, 0, 2, 5) | Shape.Polygon(2, new(55, -11), new(59, 0), new(55, 11), new(78, 0));
        // Without an attribute, then by attribute: the colours that they have everywhere.
        (int High, int Low)[] colors = [(0xFFE48A, 0xF08A2E), (0xB8E46A, 0x6DB53E), (0xFFB05A, 0xE8502E), (0x9AE8FA, 0x359FDC),
            (0xF0C0FF, 0xB070E0), (0xFFFCE0, 0xF0D070), (0xB49AE0, 0x5A4094)];
        var canvases = Array.ConvertAll(colors, color => new Canvas(0, -14, 80, 14, 4).Felt(shape, color.High, color.Low));
        var arrow = o.Child("Arrow");
        var material = Picture(arrow, "pull", canvases[0], new(0, -.175f), new(1, .175f));
        arrow.With<QorBattleShotArrow>(look => (look.arrowMaterial, look.arrowTextures) =
            (material, [material.MainTexture, .. canvases.Skip(1).Select((canvas, i) => TextureOf(canvas, "pull" + (i + 1)))]));
        return arrow;
    }

    /// <summary>A seam in the air where a pull is at its strongest.</summary>
    static void Reach(SceneObject o, float longest)
    {
        const int stitches = 44;
        const float radius = 68, room = 72;
        const float turn = MathF.Tau / stitches, half = turn * .3f;
        var seam = Enumerable.Range(0, stitches).Select(i => Shape.Line(
            radius * MathF.Cos(i * turn - half), radius * MathF.Sin(i * turn - half), radius * MathF.Cos(i * turn + half),
            radius * MathF.Sin(i * turn + half), .7f, .7f))
            .Aggregate((a, b) => a | b);
        var canvas = new Canvas(-room, -room, room, room, 4).Fill(seam.Grown(.7f), Canvas.Ink, .5f).Fill(seam, 0xFFFFFF);
        var reach = o.Child("Reach");
        var corner = new Vector2(longest * room / radius);
        Picture(reach, "reach", canvas, -corner, corner);
        var shade = reach.Child("Shade").At(-PullReach.Before + BehindToys, 0);
        Picture(shade, "shade", new Canvas(-2, -2, 2, 2, 1).Fill(Shape.Box(0, 0, 9, 9), 0xFFFFFF), new(-60, -40), new(60, 40));
        reach.With<PullReach>(ring =>
        {
            (ring.stitches, ring.open, ring.full) = (reach.Get<MeshRenderer>()!, Color.White with { A = .6f }, Kit.Rgb(0xFFD54A));
            (ring.shade, ring.shadeColor) = (shade.Get<MeshRenderer>()!, Kit.Rgb(0x2B1B3E) with { A = .42f });
        });
    }

    /// <summary>Spun of the same wool as the bell ropes.</summary>
    static void Cord(SceneObject o)
    {
        const float half = 8;
        var canvas = new Canvas(-half, -half, half, half, 2);
        canvas.Fill(Shape.Box(0, 0, 2 * half, 1.5f * half), 0xF4E2C0, 1, 1).Fill(Shape.Line(-half, -half, half, half, 2.6f, 2.6f), 0xC8483A, 1, 1);
        var cord = o.Child("Cord");
        cord.With<LineRenderer>(line =>
        {
            (line.TileTexture, line.Enabled) = (true, false);
            line.SharedMaterial = new Material(Shader.Find("Effect/Blend")!) { Name = "cord", MainTexture = TextureOf(canvas, "cord") };
        });
        cord.With<PullCord>(pull => (pull.cord, pull.scraps, pull.dust) =
            (cord.Get<LineRenderer>()!, BattleEffects.AddScraps(cord.Child("Scraps")), BattleEffects.AddDust(cord.Child("Dust"))));
    }

    static Texture TextureOf(Canvas canvas, string name)
    {
        var texture = canvas.ToPicture().ToTexture();
        texture.Name = name;
        return texture;
    }

    static Material Picture(SceneObject o, string name, Canvas canvas, Vector2 from, Vector2 to)
    {
        var quad = new QuadMesh();
        quad.Add(from, to, default, Vector2.One);
        var material = new Material(Shader.Find("Effect/Blend")!) { Name = name, MainTexture = TextureOf(canvas, name) };
        o.With<MeshHolder>(holder => holder.SharedMesh = quad.ToMesh(name));
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [material]);
        return material;
    }
}
