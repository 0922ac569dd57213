/*
 * Checks which stretch of the battle plane a unit asks the camera to show. The constructor lays
 * out units along Z, and each test sends a mode through Adjust to AdjustBattleCamera, then reads
 * the outcome from the battle's shared allCharacterBounds. Because the result lives on the battle
 * and not on the unit, a call that changes nothing leaves the earlier bounds standing, which the
 * second test relies on.
 */
using Vantoria.Game.Battle.Cameras;
using static Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitCameraTests : IDisposable
{
    readonly UnitRun run = new();
    readonly QorBattleController2 unit;

    /// <summary>One unit at 0 looks right; one friend stands behind it, one enemy behind and two ahead of it, the last of them fallen.</summary>
    public UnitCameraTests()
    {
        run.Battle.battleCameraScr = run.Rules.Run.Make<Qor2DCameraController>(camera => camera.Object.Add<Camera>());
        unit = At(0, UnitType.Player);
        run.Battle.playerUnits.AddRange([unit, At(-3, UnitType.Player)]);
        run.Battle.enemyUnits.AddRange([At(-7), At(6), At(20)]);
        // Must come after At, which puts each unit in Standby. This enemy at 20 would otherwise
        // stretch the front modes from 7.5 to 21.5.
        run.Battle.enemyUnits[2].nowMode = CharaMode.Dead;
        unit.SetEnemyTargetID(run.Battle.enemyUnits[1].GetID());
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(CameraMode.None, -1.5f, 1.5f)]    // a cube as wide as the unit's radius and the size
    [InlineData(CameraMode.CharacterAndTarget, -1.5f, 7.5f)]
    [InlineData(CameraMode.Target, 4.5f, 7.5f)]
    [InlineData(CameraMode.TargetEnableForcus, 4.5f, 7.5f)]
    [InlineData(CameraMode.CharacterAndSelectList, -8.5f, 1.5f)]
    [InlineData(CameraMode.CharacterAndFrontAllEnemys, -1.5f, 7.5f)]
    [InlineData(CameraMode.CharacterAndFrontAllCharacter, -1.5f, 7.5f)]
    [InlineData(CameraMode.CharacterAndFrontAllPlayers, -1.5f, 1.5f)]
    [InlineData(CameraMode.AllSupporter, -1.5f, 1.5f)]    // there are none
    public void The_camera_shows_what_matters_to_the_unit(CameraMode mode, float left, float right)
    {
        // Each shown unit adds 1.5 to either side of its Z. With the target at 6,
        // CharacterAndTarget runs from 0 - 1.5 to 6 + 1.5; the select list reaches the enemy at -7
        // and so starts at -8.5.
        Adjust(mode);
        Assert.Equal((left, right), (run.Battle.allCharacterBounds.Min.Z, run.Battle.allCharacterBounds.Max.Z));
    }

    [Fact]
    public void Without_a_target_and_in_a_preview_the_camera_stays()
    {
        // A box of no size at 9 matches no unit here, so any adjustment that went through would
        // show.
        run.Battle.Boxes.Everybody = new(new(9), new(9));
        unit.SetEnemyTargetID(0);
        Adjust(CameraMode.Target);
        run.Battle.battleMode = QorBattleManager.BattleMode.Preview;
        Adjust(CameraMode.None);
        Assert.Equal(new(new(9), new(9)), run.Battle.allCharacterBounds);
    }

    /// <summary>
    /// The trailing 0 in the select list belongs to no unit and must add nothing to the bounds.
    /// </summary>
    void Adjust(CameraMode mode) => unit.AdjustBattleCamera(new() { cameraMode = mode, cameraSize = 2 }, [run.Battle.enemyUnits[0].GetID(), 0]);

    QorBattleController2 At(float z, UnitType type = UnitType.Enemy)
    {
        var made = run.Rules.Run.Make<QorBattleController2>(u =>
            u.mySkillManager = u.Object.With<QorSkillManager2>(skills => skills.myBattleController = u));
        (made.myUnitType, made.nowMode, made.Transform.Position) = (type, CharaMode.Standby, new(0, 0, z));
        return made;
    }
}
