namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>A costume that is thrown: it tumbles while it drops, or comes in at a slant.</summary>
public class QorClaraDollsExBulletBattleController : QorExBulletBattleController
{
    /// <summary>One of its entrances, independent of its owner's skill level.</summary>
    public bool randomEnterSkill;

    public RandomRotationMode randomRotationMode;
    public Transform? randomRotationTarget;

    /// <summary>Degrees in a second, from X to Y.</summary>
    public Vector2 randomRotationSpeedMinMax;

    /// <summary>Greatest angle to either side.</summary>
    public float attackRotationAngle = 30;

    /// <summary>Is drawn in front of the others.</summary>
    public bool useOffsetX;
    public float offsetX;

    float spin;

    public enum RandomRotationMode
    {
        None = 0,
        Drop = 1,
        Attack = 2,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        if (randomRotationTarget.Alive() is not { } model)
            return;
        if (randomRotationMode == RandomRotationMode.Attack)
        {
            model.LocalRotation *= Maths.Euler(0, 0, Rand.Aside.Range(-attackRotationAngle, attackRotationAngle));
        }
        else if (randomRotationMode == RandomRotationMode.Drop)
        {
            var side = Rand.Aside.Range(0, 2) * 2 - 1;
            model.LocalRotation = Maths.Euler(0, side * Rand.Aside.Range(0, 180f), 0);
            spin = side * Rand.Aside.Range(randomRotationSpeedMinMax.X, randomRotationSpeedMinMax.Y);
        }
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (spin != 0)
            randomRotationTarget.Alive()?.LocalRotation *= Maths.Euler(0, spin * Time.Frame, 0);
    }

    protected override void LateStep()
    {
        base.LateStep();
        if (useOffsetX && randomRotationTarget.Alive() is { } model)
            model.Position = model.Parent!.Position + new Vector3(offsetX, 0, 0);
    }

    public override int GetOwnerSkillLevel() =>
        randomEnterSkill && extraEnterSkillName.Length > 0 ? Rand.Aside.Range(1, extraEnterSkillName.Length + 1) : base.GetOwnerSkillLevel();
}
