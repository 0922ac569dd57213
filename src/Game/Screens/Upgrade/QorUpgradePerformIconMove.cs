namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Throws something aside, so that it bounces off a place and comes to rest there.</summary>
public class QorUpgradePerformIconMove : Component
{
    /// <summary>Where it bounces, in design units to the right of the middle.</summary>
    public float toPosition;

    /// <summary>Speed at the start, and its change in each step. In design units per physics step.</summary>
    public float force, attenuation;

    /// <summary>Speed that is lost at each bounce.</summary>
    public float boundAttenuation;

    /// <summary>It begins on the far side of the place, and must have passed it before it can bounce.</summary>
    public bool fastThrowFlag;

    /// <summary>A screen that stands has room below, so nothing has to move.</summary>
    public bool onlyLying;

    bool WorkFastThrowFlag, isAside;

    public bool PlayFlag { get; private set; }

    /// <summary>Present speed.</summary>
    float Accelerator { get; set; }

    bool HasToMove => !onlyLying || !QorSceneManager.IsUpright;

    public void Play() => (isAside, PlayFlag, Accelerator, WorkFastThrowFlag) = (true, HasToMove, force, fastThrowFlag);

    public void Stop() => PlayFlag = false;

    /// <summary>Returns to the middle, for the next use.</summary>
    public void PutBack()
    {
        isAside = false;
        Stop();
        MoveTo(0);
    }

    /// <summary>Heard when the screen was turned.</summary>
    public void ChangeScreenRotationStretch()
    {
        Stop();
        MoveTo(isAside && HasToMove ? toPosition : 0);
    }

    protected override void PhysicsStep()
    {
        if (!PlayFlag)
            return;
        Accelerator += attenuation;
        var before = Transform.LocalPosition.X;
        MoveTo(before + Accelerator);
        if (WorkFastThrowFlag && before + Accelerator >= toPosition)
            return;
        WorkFastThrowFlag = false;
        if (before + Accelerator <= toPosition)
            return;
        MoveTo(before - Accelerator);
        Accelerator = boundAttenuation - Accelerator;
        if (Accelerator <= -1)
            return;
        MoveTo(toPosition + Accelerator);
        PlayFlag = false;
    }

    void MoveTo(float x) => Transform.LocalPosition = Transform.LocalPosition with { X = x };
}
