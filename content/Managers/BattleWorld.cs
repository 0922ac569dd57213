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
        o.With<QorSkillPoolManager>();
        var eye = o.Child("BattleCamera").At(EyeX, 4, 0).Turned(0, 270, 0);
        eye.With<Camera>(camera =>
        {
            (camera.Orthographic, camera.Size, camera.Far, camera.Clear, camera.Depth) = (true, 5, 2 * EyeX, ClearMode.Nothing, -10);
            camera.Mask = ~Layers.Mask(Array.ConvertAll(unseen, layer => (int)layer));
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
        });
        return o.With<QorBattleManager>(battle =>
        {
            Shots.Fill(battle);
            (battle.battleCameraScr, battle.bchara) = (view, builder);
            builder.manager = battle;
        });
    }
}
