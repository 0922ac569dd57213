using System.Collections;

namespace Vantoria.Game.Screens.Older;

/// <summary>The first version of the bell loft: a list of bells, and a page for the chosen one. It supports three simple kinds of draws.</summary>
public class QorSlotScene : RoomScreen
{
    const int TitleText = 4000100, FirstHelp = 1008;

    public QorBackButton BackButton;
    public QorSlotTopMenu topMenuScr;
    public QorSlotSlotMenu slotMenuScr;
    public QorSlotLineupInfo SlotLineupInfo;

    public Label whiteTicketNumberGUI, redTicketNumberGUI;

    /// <summary>Points a new player the way.</summary>
    public QorTutorialsArrow TutorialsArrow;

    /// <summary>Moves the page with the button to the equipment.</summary>
    public PositionTween tPosition;

    /// <summary>For tests of the room without a server.</summary>
    public bool noNetwork;

    /// <summary>-1 nothing is taught, 0 to ring a bell, 1 the way to the equipment.</summary>
    int TutorialStep = -1;

    public enum SlotType
    {
        FriendSlot = 1,
        PremiumSlot = 2,
        EventSlot = 3,
    }

    public enum SlotMode
    {
        Init = 0,
        TopMenu = 1,
        SlotMenu = 2,
        SlotRunning = 5,
    }

    internal SlotMode slotMode { get; private set; }

    internal override bool IsBusy => base.IsBusy || slotMode == SlotMode.SlotRunning;

    protected override void EnableStep()
    {
        base.EnableStep();
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
    }

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        UpdateTutorials();
    }

    /// <summary>The device's back key.</summary>
    public override void inputBackButtonEvent()
    {
        if (slotMode == SlotMode.SlotRunning)
            slotMenuScr.HurryOn();
        else
            base.inputBackButtonEvent();
    }

    /// <summary>A bell of the list was tapped.</summary>
    public void PushSlotButton(int slotid)
    {
        if (!IsBusy && slotMode == SlotMode.TopMenu && Run.SlotData.GetSlotInfo(slotid) is { } bell)
            Open(bell);
    }

    /// <summary>Called after the first tutorial.</summary>
    public void TapgotoEquipButton()
    {
        if (IsBusy || TutorialStep != 1)
            return;
        Run.Handover.WearWhatWasDrawn();
        Leave();
    }

    internal void ChangeSlotMode(SlotMode nextMode)
    {
        slotMode = nextMode;
        ShowTickets();
        if (nextMode == SlotMode.SlotRunning)
        {
            UpdateTutorials();
            return;
        }
        foreach (var (page, isSeen) in (ReadOnlySpan<(SceneObject, bool)>)[(topMenuScr.Object, nextMode == SlotMode.TopMenu),
            (slotMenuScr.Object, nextMode == SlotMode.SlotMenu)])
        {
            page.SetActive(isSeen);
            // The device may have been turned since it was last seen.
            page.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        }
        if (nextMode == SlotMode.TopMenu)
            topMenuScr.Show([.. Run.SlotData.SlotInfos!.Where(IsKnown)]);
        UpdateTutorials();
        Rest();
    }

    /// <summary>The lesson ends after the first draw.</summary>
    internal void EndLesson()
    {
        if (TutorialStep != 0)
            return;
        TutorialStep = 1;
        UpdateTutorials();
        tPosition.Play();
    }

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        BackButton.SetTitleLabel(TitleText);
        if (!noNetwork)
        {
            var catalogue = Ask(QorNetWorkAPI.Instance.SlotView);
            yield return catalogue;
            if (!catalogue.IsGranted || Run.SlotData.SlotInfos == null)
            {
                Leave();
                yield break;
            }
        }
        ChangeSlotMode(SlotMode.TopMenu);
        // Opens the page of the bell that the caller asked for.
        if (Array.Find(Run.SlotData.SlotInfos!, bell => bell.slotId == Run.EventSlotMainFrameIndex) is { } wanted && IsKnown(wanted))
            Open(wanted);
        Run.EventSlotMainFrameIndex = -1;
    }

    protected override void Begin()
    {
        // A player without tickets has finished the lesson already.
        if (noNetwork || slotMode != SlotMode.TopMenu || User.GetTutorialsList(TutorialsType2.SlotRun)
            || !Run.SlotData.SlotInfos!.Any(bell => IsKnown(bell) && QorSlotSlotMenu.RingsOf(bell, 1) > 0))
            return;
        QorPopUpManager.Instance.DrawHelp(FirstHelp, () => { });
        TutorialStep = 0;
        UpdateTutorials();
    }

    protected override void GoBack()
    {
        if (SlotLineupInfo.IsOpen)
            SlotLineupInfo.GoBack();
        else if (TutorialStep == 1)
            TapgotoEquipButton();
        else if (slotMode == SlotMode.SlotMenu)
            ChangeSlotMode(SlotMode.TopMenu);
        else if (!topMenuScr.GoBack() && TutorialStep < 0)
        {
            Run.SlotData.ClearAllSlotCampaignFlag();
            Leave();
        }
    }

    /// <summary>Others let the player choose among several rolls, or take other tickets for the first ring.</summary>
    static bool IsKnown(QorSlotInfo bell) =>
        Enum.IsDefined((SlotType)bell.slotType) && !(bell.FirstPayonlyFlag > 0 && bell.SlotRunTotalCount == 0);

    void Open(QorSlotInfo bell)
    {
        Run.SlotData.ClearSlotCampaignFlagID(bell.slotId);
        Run.SlotData.nowLvInterval = bell.lvInterval;
        ChangeSlotMode(SlotMode.SlotMenu);
        slotMenuScr.ChangeSlotType(bell);
    }

    /// <summary>A tap anywhere opens all parcels at once.</summary>
    void inputTouchUpEvent(Vector2 place) => slotMenuScr.StopRotationEffect();

    void ShowTickets() => (whiteTicketNumberGUI.Text, redTicketNumberGUI.Text) = ($"{User.getTicket(false):N0}", $"{User.getTicket(true):N0}");

    /// <summary>Points the finger at the next step.</summary>
    void UpdateTutorials()
    {
        if (TutorialStep == 0 && slotMode != SlotMode.SlotRunning)
            TutorialsArrow.PointAt(QorTutorialsArrow.ARROW_TYPE.LEFT,
                slotMode == SlotMode.TopMenu ? topMenuScr.First : slotMenuScr.OneButton.Transform);
        else
            TutorialsArrow.DisabledArrow();
    }
}
