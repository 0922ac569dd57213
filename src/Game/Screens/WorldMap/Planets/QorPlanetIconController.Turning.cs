namespace Vantoria.Game.Screens.WorldMap.Planets;

// A finger drags or flicks the ring; then it comes to rest with a planet in front.
public partial class QorPlanetIconController
{
    const int PlacesOnRing = 6;

    /// <summary>Degrees from a planet to the next.</summary>
    const float Sector = 360f / PlacesOnRing;

    /// <summary>Degrees in a second.</summary>
    const float AfterTap = 360, AfterDrag = 90, AfterFlick = 120;

    /// <summary>Degrees for a step of the finger, and of its speed in pixels for a degree.</summary>
    const float DragGain = 82 * 0.016f, FlickShare = 20;

    const float DragTime = 0.1f, FlickTime = 0.5f;

    /// <summary>Degrees after which a drag means the next planet: a short one doesn't bring it halfway.</summary>
    const float Meant = 10;

    float angle, speed, goal, pace;

    /// <summary>The angle at which the finger has taken the ring.</summary>
    float held;

    bool isTouched, isFlick;

    bool CanTurn => night != null && !planetWorldBossController.isPlanetEffectWait && sManager.DrawMapType == DRAW_MAP_TYPE.UNIVERSE
        && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE
        && !QorPopUpManager.Instance.CheckDrawPopUp();

    bool IsTurnedByHand => isTouched && CanTurn && sManager.sTutorialManager.TutorialsType != TutorialsType2.FinFrontierTutorial;

    public void PlanetIconControllerScreenPress() => isTouched = true;

    /// <summary>The planet in front comes along under the finger. Letting go of it there isn't a wish to land.</summary>
    internal void DragPlanet()
    {
        if (UiInput.IsDrag)
            UiInput.ForgetClick();
    }

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += Hold;
        QorInputManager.inputTouchMoveDeltaEvent += Drag;
        QorInputManager.inputTouchFlickEvent += Flick;
        QorInputManager.inputTouchUpEvent += Release;
        QorInputManager.inputTouchCancelEvent += Release;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= Hold;
        QorInputManager.inputTouchMoveDeltaEvent -= Drag;
        QorInputManager.inputTouchFlickEvent -= Flick;
        QorInputManager.inputTouchUpEvent -= Release;
        QorInputManager.inputTouchCancelEvent -= Release;
    }

    protected override void FrameStep()
    {
        if (planets.Count == 0)
            return;
        if (isFlick)
        {
            Turn(Maths.SmoothDamp(angle, goal, ref speed, FlickTime));
            if (Math.Abs(goal - angle) < Sector)
                Settle(Sector * (goal > angle ? MathF.Ceiling(angle / Sector) : MathF.Floor(angle / Sector)), AfterFlick);
        }
        else if (pace > 0)
        {
            Turn(Maths.MoveTowards(angle, goal, pace * Time.Frame));
            if (angle == goal)
                pace = 0;
        }
    }

    void Hold(Vector2 at)
    {
        if (IsTurnedByHand)
            (isFlick, pace, held) = (false, 0, angle);
    }

    void Drag(Vector2 by)
    {
        if (!UiInput.IsDrag || !IsTurnedByHand || Run.GetModelRotationVal(by.X) is not (not 0 and var turn))
            return;
        (isFlick, pace) = (false, 0);
        Turn(Maths.SmoothDamp(angle, angle - turn * DragGain, ref speed, DragTime));
    }

    void Flick(Vector2 pixels)
    {
        if (!IsTurnedByHand || !QorInputManager.IsSideways(pixels))
            return;
        (isFlick, pace) = (true, 0);
        goal = angle - pixels.X / FlickShare;
    }

    /// <summary>A tap on a planet beside has already been answered: the ring turns.</summary>
    void Release(Vector2 at)
    {
        if (IsTurnedByHand && !isFlick && pace == 0)
            Settle(Sector * (angle > held ? MathF.Ceiling((angle - Meant) / Sector) : MathF.Floor((angle + Meant) / Sector)), AfterDrag);
        isTouched = false;
    }

    /// <summary>Turns the shorter way.</summary>
    void Settle(float degrees, float perSecond)
    {
        isFlick = false;
        (goal, pace) = (angle + Maths.DeltaAngle(angle, degrees), perSecond);
    }

    /// <summary>Only the places of the planets change: the planet in front turns its face.</summary>
    internal void Turn(float degrees)
    {
        angle = degrees;
        foreach (var planet in planets)
        {
            planet.Transform.LocalPosition = Vector3.Transform(new(0, 0, -PlanetNight.Radius),
                Maths.AngleAxis(angle - planet.Index * Sector, Vector3.UnitY));
            planet.ApplyPerspectiveScaling();
        }
        night!.Hoop.LocalEuler = new(0, angle, 0);
        var front = (int)MathF.Round(Maths.Repeat(angle, 360) / Sector) % PlacesOnRing;
        if (front == NowIndex)
            return;
        NowIndex = front;
        ShowName();
    }
}
