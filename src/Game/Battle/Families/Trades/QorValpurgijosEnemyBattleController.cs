/*
 * Turns two wheels every frame and clears the magic square after death. FrameStep does not ask
 * whether the unit still lives, so the wheels keep turning for as long as it is called.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Mill Work: Two wheels that grind against each other, and go on when it is over.</summary>
public class QorValpurgijosEnemyBattleController : QorEnemyBattleController2
{
    public Transform? gearLarge, gearMiddle;

    /// <summary>Degrees a second.</summary>
    public float speedGearLarge, speedGearMiddle;

    public QorParticleManager? particleMagicSquare;

    protected override void FrameStep()
    {
        base.FrameStep();
        Turn(gearLarge, speedGearLarge);
        Turn(gearMiddle, speedGearMiddle);
    }

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        if (particleMagicSquare.Alive() is { } square)
            StartRoutine(WaitAndDestroy(square));
    }

    static void Turn(Transform? gear, float speed)
    {
        // At speed 90, a frame of 0.02 seconds adds 1.8 degrees about the wheel's own X axis.
        if (gear.Alive() is { } wheel)
            wheel.LocalRotation *= Maths.AngleAxis(speed * Time.Frame, Vector3.UnitX);
    }

    static IEnumerator WaitAndDestroy(QorParticleManager square)
    {
        yield return Wait.Seconds(square.fadeOutTime);
        // Checked again, as the square may be gone after the wait.
        square.Alive()?.ForceDestroyParticle();
    }
}
