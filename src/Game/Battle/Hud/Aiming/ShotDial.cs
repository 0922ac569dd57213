using System.Collections;

namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>A dial beside a pulled unit. The field at which its arrow points when the unit is let go decides how good the shot is.</summary>
public abstract partial class ShotDial : QorBattleShotUIBase
{
    const float Lowest = 179, Highest = 355;

    /// <summary>Seconds of a turn of the arrow.</summary>
    public float lapTime = 3;

    /// <summary>Seconds until the arrow starts, and of the closing after a result and without one.</summary>
    public float openEndTime = 0.32f, fixEndTime = 0.91f, cancelEndTime = 0.2f;

    public string spinSoundName = "";
    public float spinSoundVolume = 1, spinSoundPitch = 1;

    /// <summary>Sound names, indexed by <see cref="ShotRouletteResult"/>.</summary>
    public string[] fixSoundNames = ["", "", ""];

    public float fixSoundVolume = 1, fixSoundPitch = 1;

    int spinSoundID;
    FieldParts? nowFieldParts;

    /// <summary>The unit flew before the dial had opened: it opens only to tell a result.</summary>
    bool isExexForceOpen;

    bool isOpenEnd;
    float arrowAngle;

    public enum SRState
    {
        None = 0,
        Open = 1,
        Spin = 2,

        /// <summary>The arrow has stopped, and the dial closes.</summary>
        Fix = 3,
    }

    public SRState nowState { get; private set; }

    /// <summary>Range of the arrow's angle when the dial is opened with a fixed result.</summary>
    private protected virtual (float From, float To) ForcedAngles => (Lowest, Highest);

    private protected abstract FieldParts[] Fields { get; }

    /// <summary>Null between all fields.</summary>
    private protected abstract FieldParts? FieldAt(float angle);

    protected override void StartStep()
    {
        Initialize();
        rootPanelObject.Alive()?.SetActive(false);
    }

    protected override void FrameStep()
    {
        if (userBC.Alive() is not { } user)
        {
            if (nowState == SRState.Spin)
                StopRoulette(false);
            else if (nowState == SRState.Fix)
                StayBehind();
            return;
        }
        var mode = user.nowMode;
        if (nowState == SRState.Spin && mode != CharaMode.Pull)
        {
            StopRoulette(mode is CharaMode.ShotWait or CharaMode.Shot);
            return;
        }
        if (nowState == SRState.Spin)
        {
            FollowArrow();
        }
        else if (nowState == SRState.None && mode == CharaMode.Pull)
        {
            Initialize();
            Open();
        }
        else if (nowState == SRState.None && mode == CharaMode.ShotWait && !isExexForceOpen)
        {
            isExexForceOpen = true;
            StartRoutine(ForceOpen());
        }
        AdjustUIPosition();
    }

    protected override void DisableStep()
    {
        StopSpinSound();
        nowState = SRState.None;
    }

    public override void SetSpeed(float speed)
    {
        if (speed > 0)
            lapTime = speed;
    }

    /// <summary>Angle of the arrow, from 0 to 360.</summary>
    public float GetNowAngle() => arrowAngle;

    private protected virtual void Initialize()
    {
        nowState = SRState.None;
        isExexForceOpen = isOpenEnd = false;
        SetArrow(Rand.Range(Lowest, Highest));
        ResetLook();
    }

    void SetArrow(float angle)
    {
        arrowAngle = (angle % 360 + 360) % 360;
        arrow.Alive()?.LocalEuler = new(0, 0, arrowAngle);
    }

    void Open()
    {
        nowState = SRState.Open;
        ShowOpening();
        Choose(FieldAt(arrowAngle), false);
        isOpenEnd = true;
        StartRoutine(OpenThenSpin());
    }

    IEnumerator OpenThenSpin()
    {
        yield return Wait.Seconds(openEndTime);
        nowState = SRState.Spin;
        ShowSpinning();
        if (spinSoundName != "" && QorSoundManager2.Instance.Alive() is { } sounds)
            spinSoundID = sounds.PlayAssetLoopSe(spinSoundName, spinSoundVolume, spinSoundPitch);
    }

    void FollowArrow()
    {
        SetArrow(arrowAngle - 360 / lapTime * Time.Frame);
        var field = FieldAt(arrowAngle);
        if (isOpenEnd && (field ?? FirstField) != nowFieldParts)
            Choose(field, true);
    }

    FieldParts? FirstField => Fields is [var first, ..] ? first : null;

    void Choose(FieldParts? field, bool pulse)
    {
        if (pulse)
            nowFieldParts?.scaleTween.Alive()?.Play(false);
        nowResult = field?.myResult ?? ShotRouletteResult.Normal;
        nowFieldParts = field ?? FirstField;
        if (pulse)
            nowFieldParts?.scaleTween.Alive()?.Play();
        ShowCaption();
    }

    // One frame later the result is told: the unit that flies already must not wait.
    IEnumerator ForceOpen()
    {
        ShowOpened();
        var (from, to) = ForcedAngles;
        SetArrow(Rand.Range(from, to));
        Choose(FieldAt(arrowAngle), false);
        isOpenEnd = true;
        yield return null;
        StopRoulette(true);
    }

    /// <param name="fix">The arrow's position counts as the result.</param>
    void StopRoulette(bool fix)
    {
        nowState = SRState.Fix;
        StopRoutines();
        StopSpinSound();
        StartRoutine(Close(fix));
        if (!fix)
            return;
        if (fixSoundNames[(int)nowResult] is { Length: > 0 } sound)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, fixSoundVolume, fixSoundPitch);
        var user = userBC.Alive();
        userBC = null;
        if (user != null)
            user.NotifyShotRouletetResult(nowResult);
    }

    IEnumerator Close(bool fix)
    {
        ShowClosing(fix);
        if (fix && useResultAnimation)
            StartRoutine(Celebrate());
        yield return Wait.Seconds(fix ? fixEndTime : cancelEndTime);
        rootPanelObject.Alive()?.SetActive(false);
        nowState = SRState.None;
    }

    void StopSpinSound()
    {
        if (spinSoundID != 0 && QorSoundManager2.Instance.Alive() is { } sounds)
        {
            sounds.Stop(spinSoundID, 0);
            sounds.StopLoop(spinSoundID);
        }
        spinSoundID = 0;
    }
}
