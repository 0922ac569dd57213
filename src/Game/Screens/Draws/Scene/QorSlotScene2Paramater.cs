namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Settings and state of the draw screen.</summary>
public abstract class QorSlotScene2Paramater : RoomScreen
{
    public QorSlotScene2TapManager TapManager;
    public QorSloScene2TutorialManager TutorialManager;
    public QorHelpButton? HelpButton;

    /// <summary>Template of a board.</summary>
    public Template mainFramePrefab;
    public Transform mainFrameGroup;

    /// <summary>The question before a draw.</summary>
    public QorFinalMessagePopUp finalMessagePopUp;

    public TicketList TicketInfo;
    public QorSlotRun SlotRun;
    public QorSlotResultDialog slotResultDialog;
    public QorEnjoySlotResultDialog enjoySlotResultDialog;
    public QorSlotLineupInfo SlotLineupInfo;
    public Template ItemPreviewPrafab;

    // For bells with redraws.
    public QorSlotRedrawLineupInfoList SlotRedrawLineupInfoList;
    public QorSlotRedrawMessagePopUp redrawMessagePopUp;
    public QorSlotRedrawResultSelectDialog slotRedrawResultSelectDialog;
    public QorSlotRedrawResultDialog slotRedrawResultDialog;
    public QorSlotRedrawDecideConfirmPopUp slotRedrawDecideConfirmPopup;
    public QorSlotRedrawRedumeConfirmPopUp slotRedrawRedumeConfirmPopUp;

    internal SlotMode slotMode;

    // States of the requests.
    internal NetWorkState slotRunState, slotRedrawRunState, slotRedrawDecideState, slotRedrawRedumeState;

    /// <summary>In the order of the catalogue.</summary>
    internal QorSlotFrameManager[] mainFrameManagers = [];

    /// <summary>Below the bell in the middle.</summary>
    internal QorSlotFrameManager? FrameManager;

    /// <summary>Taking something that a bell advertises in hand.</summary>
    internal QorSlotScene2ItemPreView? ItemPreViewScr;

    /// <summary>
    /// Subject of the confirmation: a single draw, free draws, or draws for bought tickets; when none is set, as many as the player can pay.
    /// </summary>
    internal bool SlotRunOne, SlotRunFree, SlotRunToll;

    /// <summary>The roll that the player wants to keep, and that he has said so.</summary>
    internal int RedrawSelectNum;

    /// <inheritdoc cref="RedrawSelectNum"/>
    internal bool IsRedrawDecide;

    /// <summary>Reveals only new items, and lists all of them.</summary>
    internal bool isSlotSkip, isDispSlotResult;

    public enum SlotMode
    {
        Init = 0,
        SlotMenu = 1,
        SlotRunning = 4,
    }

    public enum NetWorkState
    {
        None = 0,
        Download = 1,
        Success = 2,
        ErrorNetWork = 3,
        OneTimeStop = 4,
        RedrawExpiredError = 5,
        RedrawTicketError = 6,
        RedrawLimitError = 7,
    }

    /// <summary>Draws that the screen offers.</summary>
    public enum SLOT_TYPE
    {
        NORMAL = 0,
        ENJOY = 1,
    }

    internal static bool IsForFun => Run.SlotType == SLOT_TYPE.ENJOY;
}
