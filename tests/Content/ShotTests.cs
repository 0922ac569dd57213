/*
 * Tests companions in a headless run with only the managers each test needs, not a whole battle.
 * Both tests get their unit from Companion, which prepares a template and instantiates it. One
 * follows the scale through a power-up and its end; the other launches the unit with real physics
 * and watches its flight frame by frame.
 */
using Vantoria.Content.Managers;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Core.Enums;

namespace Vantoria.Content.Tests;

public class ShotTests
{
    [Fact]
    public void Sweets_make_a_companion_grow_until_it_falls()
    {
        using var run = new HeadlessRun();
        run.Make<QorAvatarManager>(Figures.Fill);
        var unit = Companion(unit => unit.With<QorAvatar>());
        unit.SetNowMode(CharaMode.RouletteWait);

        // The avatar must reach the unit's own power-up scale while the skills reach 1.5; leaving
        // the field sets both back to 1.
        unit.StartBodyScalingIn(PowerUpType.Donuts, false);
        run.Seconds(0.6f);
        Assert.Equal((unit.GetPowerUpScale(), 1.5f), (unit.myAvatar!.GetScale(), unit.mySkillManager!.GetSkillScale()));
        unit.SetNowMode(CharaMode.Out);
        Assert.Equal((1, 1, false), (unit.myAvatar.GetScale(), unit.mySkillManager.GetSkillScale(), unit.CheckPowerUpSweets()));
    }

    /// <summary>
    /// Places count from the launch mark: the first enemy stands at 6.4, the wall behind the last one at 14.5, the roof hangs at 8.
    /// </summary>
    [Theory]
    [InlineData(3.4f, 45, 12, 14)]     // all the band gives
    [InlineData(2f, 45, 4, 7)]
    [InlineData(3.4f, 10, 6, 14)]      // a hard, flat one
    public void The_pull_says_where_a_companion_comes_down(float pull, float degrees, float nearest, float farthest)
    {
        using var run = new HeadlessRun(new() { FrameTime = 1 / 40f });
        run.Make<QorDynamicStatusManager>();
        run.Make<QorSkillPoolManager>();
        var battle = run.Make<QorBattleManager>(Shots.Fill);
        battle.Enabled = false;
        battle.battleCameraScr = run.Make<Qor2DCameraController>(camera => camera.nowCamera = camera.Object.With<Camera>());
        new SceneObject("Ground").With<GroundCollider>(ground => ground.Line = [new(-20, 0), new(20, 0)]);
        new SceneObject("Wall").At(0, 0, 15.1f).With<BoxCollider>(wall => wall.Size = new(20, 40, 1));

        var unit = Companion();
        (unit.disableOutCheck, unit.myRigidbody!.IsKinematic) = (true, false);
        // SinCos gives the sine first. A pull of 2 at 45 degrees becomes about 1.41 up and 1.41
        // forward.
        var (up, forward) = MathF.SinCos(degrees * MathF.PI / 180);
        unit.shootVector = new Vector3(0, up, forward) * pull;
        unit.SetNowMode(CharaMode.Shot);

        float top = 0, landed = 0, fall = 0;
        run.Until(() =>
        {
            var place = unit.Transform.Position;
            top = MathF.Max(top, place.Y);
            // A bounce shows as a fall faster than 1 at the last look and a rise now, so fall is
            // updated only after this check. Only the first bounce counts; without one, landed
            // stays 0 and fails the range.
            if (landed == 0 && fall < -1 && unit.myRigidbody!.Velocity.Y > 0)
                landed = place.Z;
            fall = unit.myRigidbody!.Velocity.Y;
            return unit.nowMode == CharaMode.Standby;
        }, 6);
        Assert.InRange(landed, nearest, farthest);
        Assert.InRange(top, 0.1f, 8 - 1.3f);
    }

    /// <summary>
    /// The bundle names are cleared after Prepare, which collects them, and before Instantiate, so
    /// that the new unit has none to wait for.
    /// </summary>
    static QorPlayerBattleController2 Companion(Action<SceneObject>? more = null)
    {
        var template = Author.Template("Companion", o => Shots.AddShooter(o, o => o.With<QorPlayerBattleController2>()));
        more?.Invoke(template);
        template.Prepare();
        // Its sounds and sparks lie in bundles that this test does without.
        template.Get<QorPlayerBattleController2>()!.useAssetBundleNames.Clear();
        return Objects.Instantiate(template).Get<QorPlayerBattleController2>()!;
    }
}
