using System.Collections;

namespace Vantoria.Game.Screens.Friends;

/// <summary>A window over the profile: slides in, and is gone when it has slid out.</summary>
public abstract class ProfileWindow : Component
{
    const float MaskTime = 0.2f, MaskAlpha = 0.75f;

    public PositionTween? Slide;
    public QorMaskAnimation? ma;

    /// <summary>The page that opened it.</summary>
    internal SceneObject? endCallObject;

    /// <summary>The server is being told.</summary>
    internal bool NetworkFlag;

    /// <summary>The window leaves.</summary>
    bool EndFlag;

    protected static QorPopUpManager PopUps => QorPopUpManager.Instance;

    protected virtual bool HearsBackKey => true;

    protected bool IsBusy => NetworkFlag || EndFlag || PopUps.CheckDrawPopUp();

    public abstract void TapBackButton();

    protected override void StartStep()
    {
        Slide.Alive()?.Play();
        ma.Alive()?.StartMask(MaskTime, MaskAlpha);
    }

    protected override void EnableStep()
    {
        if (HearsBackKey)
            QorInputManager.inputBackButtonEvent += TapBackButton;
    }

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected static void PlayBackSound() => QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);

    /// <summary>The component that opened the window refreshes itself.</summary>
    protected void TellChange() => endCallObject.Alive()?.Send(nameof(QorOtherProfile.SetMyData));

    protected void EndProcess()
    {
        EndFlag = true;
        ma.Alive()?.CloseMask(MaskTime);
        StartRoutine(Leave());
    }

    IEnumerator Leave()
    {
        if (Slide != null)
        {
            Slide.Play(forward: false);
            yield return Wait.Seconds(Slide.Duration);
        }
        endCallObject.Alive()?.Get<QorOtherProfile>()?.isViewWindow = false;
        Destroy(Object);
    }
}
