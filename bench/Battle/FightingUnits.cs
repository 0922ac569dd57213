/*
 * Times a frame of 12 enemy units while the battle manager itself is switched off. Prepare makes
 * the managers and a stage with a screen box, puts the units in a row and runs some frames. Each
 * Round shifts the units' targets and runs one frame, so that they have something to turn to.
 */
namespace Vantoria.Bench.Battle;

/// <summary>Units that stand in a battle and turn to their enemies.</summary>
sealed class FightingUnits() : RunBenchmark("Frame with 12 units of a battle, without skills", 0.2)
{
    readonly QorBattleController2[] units = new QorBattleController2[12];
    readonly Vector4[] values = new Vector4[12 * 60];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorDynamicStatusManager>();
        var battle = Run.Make<QorBattleManager>(Vantoria.Content.Managers.Shots.Fill);
        // Only the units are measured.
        battle.Enabled = false;
        battle.battleState = QorBattleManager.BattleState.Battle;
        var stage = battle.Field.Stage = new SceneObject("Stage").Add<QorStage2>();
        stage.cameraScreenObject = new("Screen");
        stage.cameraScreenObject.Add<BoxCollider>().Size = new(10, 100, 100);
        for (var i = 0; i < units.Length; i++)
        {
            // The skill manager needs its unit as a back reference, so the two are tied together
            // while they are made.
            var unit = units[i] = Run.Make<QorBattleController2>(unit =>
                unit.mySkillManager = unit.Object.With<QorSkillManager2>(skills => skills.myBattleController = unit));
            (unit.myUnitType, unit.dirMode, unit.isTargetPos) = (UnitType.Enemy, DirMode.TargetEnemy, true);
            unit.Transform.Position = new(0, 0, i);
            unit.SetNowMode(CharaMode.Standby);
        }
        // Keeps the start of the units and their change to Standby out of the measurement.
        Run.Frames(30);
    }

    public override void Round()
    {
        // Swaps Z between z and 1 - z: a target at 0 goes to 1 and then back to 0.
        foreach (var unit in units)
            unit.targetPos.Z = -unit.targetPos.Z + 1;
        Run.Frames(1);
    }

    public override void PlainRound()
    {
        for (var i = 0; i < 20; i++)
            values.AsSpan().Fill(new(i));
    }
}
