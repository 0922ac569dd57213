using Vantoria.Content.Art;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;

namespace Vantoria.Content.Managers;

/// <summary>
/// The battle's manager with its cameras. It is there from the start, asleep between battles: the figures of the party are made by it
/// as soon as somebody has logged in.
/// </summary>
internal static class BattleWorld
{
    /// <summary>Where the eye stands, to the side of the field; everything between it and the plane of the fight is seen.</summary>
    const float EyeX = 50;

    /// <summary>What the battle's eye leaves to others: all that lies over the field, and what nobody shall see.</summary>
    static readonly Layer[] unseen =
        [Layer.UI, Layer.UI2D, Layer.UI3D, Layer.UI2D_2, Layer.UI2D_3, Layer.PopUp, Layer.Mask, Layer.SkillWarmUp, Layer.NoneDraw];

    public static QorBattleManager Build(SceneObject o)
    {
        // On an object of its own: with the end of a battle it loses all its children.
        o.Child("Skills").With<QorSkillPoolManager>();
        var eye = o.Child("BattleCamera").At(EyeX, 4, 0).Turned(0, 270, 0);
        eye.With<Camera>(camera =>
        {
            (camera.Orthographic, camera.Size, camera.Far, camera.Clear, camera.Depth) = (true, 5, 2 * EyeX, ClearMode.Nothing, -10);
            camera.Mask = ~Engine.Layers.Mask(Array.ConvertAll(unseen, layer => (int)layer));
        });
        var view = eye.With<Qor2DCameraController>(camera =>
        {
            (camera.verticalCameraSizeOffset, camera.AttackPhaseCameraIdleSize) = (4.5f, 2);
            (camera.nowCameraSize, camera.cameraMinSize, camera.cameraMaxSize, camera.startCameraSize) = (5, 4.4f, 5, 5);
        });
        var builder = o.With<QorBattleCharacter>(b =>
        {
            b.presetJobAvatarNames = [.. Enumerable.Range(0, Units.All.Max(unit => unit.Job) + 1).Select(Fighters.PresetOf)];
            // No weapon of the isles changes who holds it.
            b.presetLightJobAvatarNames = b.presetDarkJobAvatarNames = b.presetJobAvatarNames;
            (b.presetEvolvedJobAvatarNames, b.presetGirlsMemberAvatarNames) = ([], []);
            b.petAssetManageObject = o.Child("Pets");
        });
        return o.With<QorBattleManager>(battle =>
        {
            Shots.Fill(battle);
            Hurry(battle);
            (battle.battleCameraScr, battle.bchara) = (view, builder);
            builder.manager = battle;
            (battle.arrowObject, battle.dropItemPrefabs) = (Arrow(o), Treasures.Drops());
        });
    }

    /// <summary>Seconds between what happens: long enough to see who is next, and no longer.</summary>
    static void Hurry(QorBattleManager battle)
    {
        battle.petTosupporterIntervalTime = battle.turnEndIntervalTime = .1f;
        battle.supporterToPlayerIntervalTime = battle.playerToEnemyIntervalTime = battle.enemyToPlayerIntervalTime = battle.gimmickToPlayerIntervalTime = .2f;
        battle.nextTurnCameraIntervalTime = .3f;
        battle.turnChangeCameraMoveTime = .25f;
        // The missions are still there when the first companion can be pulled back.
        // The wave is named while the last of the cover goes.
        battle.firstWaveTelopDelayTime = .4f;
        (battle.firstWaveMissionDispWaitTime, battle.firstWaveMissionDispTime, battle.enterStateLastWaitTime) = (.8f, 2, .1f);
    }

    /// <summary>Shows how far and whither a unit is pulled: a unit long, and turned and stretched with the pull.</summary>
    static SceneObject Arrow(SceneObject o)
    {
        var canvas = new Canvas(0, -22, 80, 22, 2);
        canvas.Felt(Shape.Line(12, 0, 54, 0, 4, 9) | Shape.Polygon(3, new(48, -18), new(48, 18), new(77, 0)), 0xFFE48A, 0xF08A2E);
        var quad = new QuadMesh();
        quad.Add(new(0, -.275f), new(1, .275f), default, Vector2.One);
        var texture = canvas.ToPicture().ToTexture();
        texture.Name = "pull";
        var arrow = o.Child("Arrow");
        arrow.With<MeshHolder>(holder => holder.SharedMesh = quad.ToMesh("pull"));
        arrow.With<MeshRenderer>(renderer => renderer.SharedMaterials = [new(Shader.Find("Effect/Blend")!) { Name = "pull", MainTexture = texture }]);
        return arrow;
    }
}
