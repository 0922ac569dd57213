using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>A screen laid over the map. It makes itself ready in the dark, comes in, and is left once, by its button or the back key.</summary>
public abstract class RoomScreen : QorSceneBase
{
    /// <summary>Seconds until new objects are laid out.</summary>
    const float Settling = 0.01f;

    /// <summary>Seconds after a step within the screen, in which sliding parts arrive and a double tap counts once.</summary>
    const float StepTime = 0.31f;

    /// <summary>Seconds for which it stays dark at most until whoever stands in it is dressed.</summary>
    const float Dressing = 1.5f;

    /// <summary>In front of all that the room has.</summary>
    static readonly Vector3 front = new(0, 0, -1200);

    /// <summary>Screens that are no rooms of the house have none.</summary>
    public RoomEntrance? Entrance;

    /// <inheritdoc cref="Entrance"/>
    public WaitingBell? Bell;

    /// <summary>The hall from which the room was opened and to which it returns; null for the map.</summary>
    internal HallScreen? Hall;

    /// <summary>Whether the fade-in has begun.</summary>
    bool isSeen;

    bool isLeaving;

    /// <summary>Questions that the server has not answered yet.</summary>
    int questions;

    float restsUntil;
    SceneObject? pressed;

    /// <summary>
    /// It comes in, turns a page or leaves, it waits for the server, or something in front of it has to be answered first: taps and the back key do
    /// nothing.
    /// </summary>
    internal virtual bool IsBusy => SceneMove || questions > 0 || IsResting || QorPopUpManager.Instance.CheckDrawPopUp();

    /// <summary>Whether an animation still runs, so that taps are ignored.</summary>
    internal bool IsResting => Time.Now < restsUntil;

    static QorFadeSingleton Fades => QorFadeSingleton.Instance;

    protected override void EnableStep()
    {
        QorInputManager.inputBackButtonEvent += inputBackButtonEvent;
        QorInputManager.inputTouchDownEvent += Press;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;
        QorInputManager.inputTouchDownEvent -= Press;
    }

    protected override void PauseStep(bool paused)
    {
        if (paused)
            KeepChanges();
    }

    /// <summary>The game begins anew and tears the screen down.</summary>
    internal void Abandon() => KeepChanges();

    /// <summary>A copy in front of the whole room, where new things are revealed.</summary>
    internal SceneObject? PutInFront(SceneObject? template)
    {
        var copy = Instantiate(template, WindowBase!.Transform);
        copy.Alive()?.Transform.LocalPosition = front;
        return copy;
    }

    public override void SceneInit()
    {
        SceneMove = true;
        StartRoutine(nameof(ComeIn), ComeIn());
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect) =>
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));

    /// <summary>The device's back key.</summary>
    public virtual void inputBackButtonEvent() => StepBack(byKey: true);

    /// <summary>The screen's back button.</summary>
    public void TapBack() => StepBack(byKey: false);

    /// <summary>A window slides in, a page is turned: the next step waits until that has ended.</summary>
    internal void Rest(float seconds = StepTime) => restsUntil = Time.Now + seconds;

    /// <summary>
    /// Asks the server, for the screen or one of its windows; a routine yields the answer to wait for it. The screen is busy until then, and free
    /// again after every answer: windows need no locks of their own. When it shows what the server has no more, the player has to enter it anew.
    /// </summary>
    internal ServerAnswer Ask(Action<NetWorkCallBack> send)
    {
        var answer = new ServerAnswer();
        QorNetWorkVariable.ForRoom(send, Take);
        if (++questions > 0)
            Bell.Alive()?.Ring(pressed);
        return answer;

        void Take(ErrorCode code)
        {
            if (--questions == 0)
                Bell.Alive()?.Rest();
            answer.Take(code);
            if (QorNetWorkManager.IsOutdated(code))
                Leave();
        }
    }

    /// <summary>Makes way for the map, or for the screen that it finds in <see cref="ScreenHandover.NextAddScene"/>.</summary>
    /// <remarks>Called while the screen gets ready, it is never seen.</remarks>
    public void Leave()
    {
        if (isLeaving)
            return;
        isLeaving = SceneMove = true;
        StopRoutine(nameof(ComeIn));
        StartRoutine(GoOut());
    }

    /// <summary>Fills the screen and loads its assets while it is still covered.</summary>
    protected virtual IEnumerator Prepare()
    {
        yield break;
    }

    /// <summary>Sets the window before the map. Screens with a ground of their own leave the map's where it is.</summary>
    protected virtual void TakePlace() => DrawAddScene();

    /// <summary>Everything is seen and can be tapped.</summary>
    protected virtual void Begin() { }

    protected virtual void StepBack(bool byKey)
    {
        if (IsBusy)
            return;
        // The button has a sound of its own.
        if (byKey)
            PlayBackSound();
        GoBack();
    }

    /// <summary>Closes the innermost open part first, then the screen.</summary>
    protected virtual void GoBack() => Leave();

    protected virtual IEnumerator GoDark() => Fades.WaitBlackOut(Run.FadeTime);

    /// <summary>
    /// The program pauses or ends, and may not come back to this screen: what the server usually hears when the player leaves has to be sent now.
    /// Choices that are only half made are not.
    /// </summary>
    protected virtual void KeepChanges() { }

    /// <summary>Releases what the screen has borrowed; called while the screen is dark.</summary>
    protected virtual void CleanUp() { }

    /// <summary>A dialog that only wants to be read.</summary>
    internal static void Say(int text, params JsonList words) =>
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), text, words);

    internal static void PlayBackSound() => QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.No, 1, 1);

    void Press(Vector2 place) => pressed = UiInput.Pressed;

    IEnumerator ComeIn()
    {
        // By itself: after a fault in it the screen is still seen and can be left.
        yield return StartRoutine(Prepare());
        TakePlace();
        yield return Wait.Seconds(Settling);
        var figures = Object.GetAllBelow<RoomFigure>();
        for (var end = Time.RealNow + Dressing; Time.RealNow < end && Array.Exists(figures, figure => figure.IsBeingDressed);)
            yield return null;
        Graphics.DrawBehindCover();
        yield return Wait.Seconds(Settling);
        isSeen = true;
        Entrance.Alive()?.Open();
        Fades.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);
        SceneMove = false;
        Begin();
    }

    IEnumerator GoOut()
    {
        if (isSeen)
        {
            Entrance.Alive()?.Close();
            yield return GoDark();
        }
        else
            // The switch that brought the screen may not be over.
            yield return null;
        try
        {
            CleanUp();
        }
        finally
        {
            // Some screens lead to others instead of back.
            if (Hall.Alive() is { } hall && Run.Handover.NextAddScene == SCENE.STAGE_SELECT)
                hall.Return();
            else
                QorSceneManager.Instance.RemoveScene();
        }
    }
}
