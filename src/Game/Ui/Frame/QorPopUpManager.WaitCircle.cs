using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// The wait circle has three owners: the screens, the requests to the server, and the cover with tips, which hands it back when it goes.
public partial class QorPopUpManager
{
    const int LoadingText = 2002066, CommunicatingText = 2002067;

    /// <summary>Seconds in which the circle shrinks to nothing.</summary>
    const float CircleTime = 0.5f;

    /// <summary>An answer or a page of help that comes sooner needs no circle.</summary>
    const float Patience = 0.5f;

    public SceneObject? WaitCircle;

    /// <summary>The line below the circle.</summary>
    public Label? NowLoading;

    public ScaleTween? WaitCircleScale;

    /// <summary>Behind the circle on a screen, whose words in that corner would show through.</summary>
    public Widget? WaitPlate;

    /// <summary>The cover with tips is up: the screens' calls leave the circle alone.</summary>
    public bool TipsDrawFlag { get; set; }

    /// <summary>Where the circle usually is.</summary>
    Vector3? corner;

    /// <summary>State that the network and other code have last requested.</summary>
    public bool LastCallStateNetwork { get; set => Graphics.IsLoading = (field = value) || LastCallStateWaitCircle; }

    public bool LastCallStateWaitCircle { get; set => Graphics.IsLoading = (field = value) || LastCallStateNetwork; }

    /// <summary>Files downloaded, and all that are to be.</summary>
    int PatchCount { get; set; }

    int PatchCountMax { get; set; }

    /// <summary>The circle of the screens.</summary>
    public void DrawWaitCircle(bool _state)
    {
        LastCallStateWaitCircle = _state;
        if (!TipsDrawFlag)
            DrawWaitCircleForce(_state);
    }

    /// <summary>The circle of something that is loaded into a part of the screen. In its corner it would lie on the buttons below that.</summary>
    public void DrawWaitCircleOn(Transform picture)
    {
        DrawWaitCircle(true);
        if (TipsDrawFlag || WaitCircle.Alive()?.Transform is not { } circle)
            return;
        circle.Position = picture.Position with { Z = circle.Position.Z };
        WaitPlate.Alive()?.Enabled = false;
    }

    public void DrawWaitCircleNonText(bool _state)
    {
        LastCallStateWaitCircle = _state;
        if (TipsDrawFlag)
            return;
        DrawSpace();
        ShowCircle(_state);
    }

    /// <summary>Shows the wait circle even while the loading screen with tips is up.</summary>
    public void DrawWaitCircleForce(bool _state)
    {
        LastCallStateWaitCircle = _state;
        DrawNowLoading();
        ShowCircle(_state);
    }

    /// <summary>The circle of requests to the server.</summary>
    public void DrawNetWorkCircle(bool _state)
    {
        LastCallStateNetwork = _state;
        if (!TipsDrawFlag)
        {
            DrawNetworking();
            ShowCircle(_state);
        }
        else if (_state)
            DrawNetworking();
        else
            ShowPatchCount();
    }

    /// <summary>The circle of the cover with tips.</summary>
    public void DrawCircleOnTips(bool _state)
    {
        TipsDrawFlag = _state;
        // A circle that goes with the cover needs none any more.
        WaitPlate.Alive()?.Enabled = !_state && (LastCallStateNetwork || LastCallStateWaitCircle);
        PatchCount = PatchCountMax = 0;
        if (LastCallStateNetwork)
        {
            if (!_state)
                DrawNetworking();
            return;
        }
        if (!_state || !LastCallStateWaitCircle)
            DrawNowLoading();
        if (!LastCallStateWaitCircle)
            ShowCircle(_state);
    }

    public void DrawPatchCount(int count, int countMax)
    {
        count = Math.Min(count, countMax);
        if (count == PatchCount && countMax == PatchCountMax)
            return;
        (PatchCount, PatchCountMax) = (count, countMax);
        if (TipsDrawFlag && !LastCallStateNetwork)
            ShowPatchCount();
    }

    public void DrawNowLoading() => SetLine(LoadingText);

    void DrawNetworking() => SetLine(CommunicatingText);

    public void DrawSpace() => NowLoading.Alive()?.Text = "";

    IEnumerator DrawWaitCircleCoroutine(bool _state)
    {
        // An open dialog has its own mask. A page of help that opened meanwhile lies behind the circle's, and has to be free with it.
        if (_state ? !CheckDrawPopUp() : !IsDialogOpen && !QorKaiTokuDialogManager.isDraw)
            DrawPopUpMask(_state, true);
        if (_state && IsDialogOpen)
        {
            // The game waits for the player now.
            yield return HideCircle();
            while (IsDialogOpen)
                yield return null;
        }
        if (_state && (LastCallStateNetwork && !LastCallStateWaitCircle || CheckDrawtutorials()))
            yield return Wait.Seconds(Patience);
        if (!_state)
        {
            yield return HideCircle();
            yield break;
        }
        WaitCircle.Alive()?.SetActiveTree(true);
        WaitCircleScale.Alive()?.Play();
        yield return Wait.Seconds(CircleTime);
        Graphics.IsWaiting = true;
    }

    IEnumerator HideCircle()
    {
        WaitCircleScale.Alive()?.Play(forward: false);
        yield return Wait.Seconds(CircleTime);
        WaitCircle.Alive()?.SetActiveTree(false);
    }

    void ShowCircle(bool on)
    {
        StopRoutine(nameof(DrawWaitCircleCoroutine));
        Graphics.IsWaiting = false;
        if (on && WaitCircle.Alive()?.Transform is { } circle)
        {
            circle.LocalPosition = corner ??= circle.LocalPosition;
            WaitPlate.Alive()?.Enabled = !TipsDrawFlag;
        }
        // Everything is hidden while the game begins again.
        if (Object.Active)
            StartRoutine(nameof(DrawWaitCircleCoroutine), on);
    }

    void ShowPatchCount()
    {
        if (PatchCountMax == 0)
            DrawNowLoading();
        else
            NowLoading.Alive()?.Text = $"{Tables.GetText(LoadingText)} {PatchCount}";
    }

    void SetLine(int text) => NowLoading.Alive()?.Text = Tables.GetText(text);
}
