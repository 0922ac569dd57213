namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Settings and state of the draw screen.</summary>
public abstract class QorSlotScene2Paramater : RoomScreen
{
    public QorSlotScene2TapManager TapManager;
    public QorSloScene2TutorialManager TutorialManager;
    public QorHelpButton? HelpButton;

    /// <summary>A board, and what holds one for each bell.</summary>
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

    // Of bells whose rolls may be refused.
    public QorSlotRedrawLineupInfoList SlotRedrawLineupInfoList;
    public QorSlotRedrawMessagePopUp redrawMessagePopUp;
    public QorSlotRedrawResultSelectDialog slotRedrawResultSelectDialog;
    public QorSlotRedrawResultDialog slotRedrawResultDialog;
    public QorSlotRedrawDecideConfirmPopUp slotRedrawDecideConfirmPopup;
    public QorSlotRedrawRedumeConfirmPopUp slotRedrawRedumeConfirmPopUp;

    internal SlotMode slotMode;

    // Of the questions to the server.
    internal NetWorkState slotViewState, slotRunState, slotRedrawLineupState, slotRedrawRunState, slotRedrawDecideState, slotRedrawRedumeState;

    /// <summary>In the order of the catalogue.</summary>
    internal QorSlotFrameManager[] mainFrameManagers = [];

    /// <summary>Below the bell in the middle.</summary>
    internal QorSlotFrameManager? FrameManager;

    /// <summary>Taking something that a bell advertises in hand.</summary>
    internal QorSlotScene2ItemPreView? ItemPreViewScr;

    /// <summary>What the question before a draw is about: one, the free ones or those for bought tickets; none of them is as many as one can pay.</summary>
    internal bool SlotRunOne, SlotRunFree, SlotRunToll;

    /// <summary>The roll that the player wants to keep, and that he has said so.</summary>
    internal int RedrawSelectNum;

    /// <inheritdoc cref="RedrawSelectNum"/>
    internal bool IsRedrawDecide;

    /// <summary>Only what is new is shown in large, and all of it in a list.</summary>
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

    /// <summary>Which draws the screen offers.</summary>
    public enum SLOT_TYPE
    {
        NORMAL = 0,
        ENJOY = 1,
    }

    internal static bool IsForFun => Run.SlotType == SLOT_TYPE.ENJOY;
}
