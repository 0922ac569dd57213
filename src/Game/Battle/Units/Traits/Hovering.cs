namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Keeps a unit in the air whenever it is not shot or waiting for that, and plays a skill around it meanwhile.</summary>
public sealed class Hovering : UnitPart
{
    /// <summary>Below the upper edge of the stage: higher up it would hang behind the counters, or out of the picture.</summary>
    const float Lowered = 4.9f;

    /// <summary>Metres a second, on its way down from there.</summary>
    const float Sinking = 3;

    SceneObject? playing;

    IHovering Flier => (IHovering)Owner;

    bool Hovers => Unit.nowMode is CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby or CharaMode.SecondSkill or CharaMode.FrontBackStep
        or CharaMode.Win or CharaMode.Lose or CharaMode.Resurrection;

    /// <summary>Does nothing while one plays already.</summary>
    public void Play()
    {
        if (playing == null && !string.IsNullOrEmpty(Flier.SkillInAir))
            playing = Unit.GetSkillManager()?.ExecParallelAssetPoolSkill(Flier.SkillInAir);
    }

    public void EndPlay()
    {
        playing.Alive()?.Get<QorSkill2>()?.EndSkill();
        playing = null;
    }

    internal override void ModeChanged(CharaMode oldMode)
    {
        if (!Flier.Flies || Unit.GetRigidbody() is not { } body)
            return;
        if (Hovers)
        {
            Hold(body);
            Play();
        }
        else
        {
            Unit.ResetRigidbodyDrag();
            body.UseGravity = true;
            EndPlay();
        }
    }

    /// <summary>Skills switch gravity and drag, too, and do not know that the unit hovers: it is told again in each frame.</summary>
    internal override void FrameStep()
    {
        if (!Flier.Flies || Unit.nowMode == CharaMode.Shot || Unit.GetRigidbody() is not { } body)
            return;
        Hold(body);
        if (Unit.nowMode == CharaMode.Standby && !body.IsKinematic && QorBattleManager.Instance.Alive()?.GetBoundsStageOut() is { } stage
            && Unit.Transform.Position.Y > stage.Max.Y - Lowered)
            body.Velocity = body.Velocity with { Y = -Sinking };
    }

    internal override void SetAlphaAnimation(float alpha, float time, bool no2)
    {
        if (alpha <= 0)
            EndPlay();
    }

    void Hold(RigidBody body)
    {
        var drag = Unit.addRigidbodyDrag + (Hovers ? Flier.DragInAir : 0);
        if (body.UseGravity == Hovers)
            body.UseGravity = !Hovers;
        if (body.Drag != drag)
            body.Drag = drag;
    }
}

/// <summary>What its <see cref="Hovering"/> asks a unit.</summary>
interface IHovering
{
    /// <summary>False: the unit falls and rolls like any other.</summary>
    bool Flies { get; }

    /// <summary>Holds it in its place.</summary>
    float DragInAir { get; }

    string? SkillInAir { get; }
}
