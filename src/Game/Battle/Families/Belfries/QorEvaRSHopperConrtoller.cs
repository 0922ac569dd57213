using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>A hand bell that goes round a tower: at its ease behind it, and quickly before it, where it would be in the way.</summary>
[Passing]
public partial class QorEvaRSHopperConrtoller : Component
{
    /// <summary>Degrees of a whole way before the tower.</summary>
    const float Front = 250;

    /// <summary>Degrees a second.</summary>
    public float moveSpeed = 70;

    /// <summary>Seconds of the acceleration along the whole front of the tower; a shorter way takes less.</summary>
    public float accelTime = 1.3f;
    public EaseType accelEase = EaseType.easeInOutExpo;

    /// <summary>The bell itself, beside the node that turns.</summary>
    public Transform? myBone;

    public ClipPlayer? myAnimation;
    public Renderer? myRenderer;

    MoveState moveState;
    bool isPause;

    QorBattleController2? masterBC;
    Color color = Color.White;
    float startAngle, way, passed;

    public enum MoveState
    {
        None = 0,
        Round = 1,
        SpeedUp = 2,
    }

    public void Init(QorBattleController2? master, float angle)
    {
        if (master == null)
            return;
        masterBC = master;
        ResetAngle(angle);
        SetEnable(true);
    }

    public void ResetAngle(float angle) => Turn(angle);

    public void SetEnable(bool enable)
    {
        (moveState, isPause) = (enable ? MoveState.Round : MoveState.None, false);
        Object.SetActive(enable);
    }

    public void Pause() => SetPaused(true);

    public void Resume() => SetPaused(false);

    /// <summary>Whether the hopper is on the side of the tower on which its blows are seen.</summary>
    public bool isInFront() =>
        masterBC.Alive() is { } master && myBone.Alive() is { } bone && bone.Position.X > Transform.Position.X == master.CheckRightDirection();

    protected override void FrameStep()
    {
        if (masterBC.Alive()?.GetAvatar()?.GetNowModelColor() is { } now && now != color && myRenderer.Alive() is { } bell)
            QorAvatarManager.Paint(bell, color = now, changeEnabled: true);
        if (isPause || moveState == MoveState.None)
            return;
        if (moveState == MoveState.SpeedUp)
        {
            passed += Time.Frame;
            Turn(startAngle - way * Tween.Ease(accelEase, passed / (accelTime * way / Front)));
            if (passed < accelTime * way / Front || isInFront())
                return;
            SetMoveState(MoveState.Round, "idle");
        }
        else if (isInFront())
        {
            (startAngle, way, passed) = (Transform.LocalEuler.Y, Front - GetOrbitalAngle(), 0);
            SetMoveState(MoveState.SpeedUp, "idle2");
        }
        else
        {
            Turn(Transform.LocalEuler.Y - moveSpeed * Time.Frame);
        }
    }

    /// <summary>How much of its way before the tower is behind it.</summary>
    float GetOrbitalAngle()
    {
        if (masterBC.Alive() is not { } master || myBone.Alive() is not { } bone)
            return 0;
        var aside = Maths.Normal((bone.Position - Transform.Position) with { Y = 0 });
        return Math.Clamp(Maths.Angle(aside, -master.Transform.Forward), 0, Front - 20);
    }

    void SetMoveState(MoveState state, string clip)
    {
        moveState = state;
        myAnimation.Alive()?.Play(clip);
    }

    void SetPaused(bool on)
    {
        isPause = on;
        myAnimation.Alive()?.Enabled = !on;
    }

    void Turn(float angle) => Transform.LocalEuler = Transform.LocalEuler with { Y = angle };
}
