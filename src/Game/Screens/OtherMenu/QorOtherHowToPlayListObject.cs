namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>One row in the list of help pages.</summary>
public class QorOtherHowToPlayListObject : Component
{
    public Label textNameLabel;

    /// <summary>Seconds after a help was closed: the tap that closed it must not open another.</summary>
    public float nextPushTimeInterval = 0.8f;

    static float nextPushTime;

    int TutorialId { get; set; }

    public void Init(int tutorialId, string title) => (TutorialId, textNameLabel.Text) = (tutorialId, title);

    public void TapHowToPlay()
    {
        if (Time.Now < nextPushTime)
            return;
        QorPopUpManager.Instance.DrawHelp(TutorialId, FinDrawTutorials);
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
    }

    void FinDrawTutorials() => nextPushTime = Time.Now + nextPushTimeInterval;
}
