using System.Collections;
using SEARCH_TIME_TYPE = Vantoria.Game.Data.Player.SearchSettingsData.SEARCH_TIME_TYPE;

namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Sends a pet on a search with a map; it returns after some hours with its finds.</summary>
public partial class QorEmployeeSearch : RoomScreen
{
    const int Nothing = -1;

    const int NoPetText = 20000104, NoMapText = 20000105;

    /// <summary>The pet that is chosen, in the middle of the rug. While it is away there is only its basket.</summary>
    public RoomFigure Figure;
    public SceneObject Basket;

    /// <summary>Pages of the card: settings, a list for a choice, the remaining time, and the finds.</summary>
    public SceneObject Setting, ListRoot, SearchingRoot, ResultRoot;

    public SearchTray SupporterInfo, Destination, AuxiliaryItems;
    public QorSearchScale SearchScale;
    public QorSearchSelectList SelectList;
    public QorSearchResultList ResultList;
    public QorSearchStartCheckDialog StartCheckDialog;

    /// <summary>A search that is called off has found nothing.</summary>
    public SearchQuestion StopConfirmation;

    /// <summary>The settings that the player is choosing. The running search has its own record.</summary>
    internal readonly SearchSettingsData SSD = new();

    public enum SCENE_TYPE
    {
        MAIN = 0,

        // Something is chosen.
        SUPPORTER = 1,
        DESTINATION = 2,
        AUXILIARY_ITEM = 3,

        /// <summary>The pet is away; it is back.</summary>
        SEARCHING = 4,
        SEARCH_END = 5,

        RESULT_LIST = 6,
    }

    internal SCENE_TYPE SceneType { get; private set; }

    internal override bool IsBusy => base.IsBusy || ResultList.ItemGetEndPerform;

    /// <summary>Nothing lies over the room.</summary>
    internal bool CanTap => !IsBusy && Array.TrueForAll(Windows, window => !window.isShowMove);

    SearchQuestion[] Windows => [StartCheckDialog, StopConfirmation];

    static bool IsAway => Run.SearchToken != Nothing;

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    protected override IEnumerator Prepare()
    {
        var last = Run.SSD;
        (SSD.SupporterID, SSD.SearchDestination, SSD.AuxiliaryItem) = (last.SupporterID, last.SearchDestination, last.AuxiliaryItem);
        SSD.SearchTimeType = last.SearchTimeType is >= SEARCH_TIME_TYPE.Little and <= SEARCH_TIME_TYPE.Carefully ? last.SearchTimeType
            : SEARCH_TIME_TYPE.Little;
        if (IsAway)
            ShowSearch();
        else
            ShowSettings();
        yield break;
    }

    protected override void Begin()
    {
        var isWanted = Run.SearchResultImmediatelyDisplay;
        Run.SearchResultImmediatelyDisplay = false;
        if (isWanted && SceneType == SCENE_TYPE.SEARCH_END)
            StartRoutine(Collect(RESULT_POST_TYPE.RESULT));
    }

    /// <summary>The device's back key: closes the innermost open part first.</summary>
    public override void inputBackButtonEvent()
    {
        if (IsBusy)
            return;
        if (Array.Find(Windows, window => window.isShowMove) is { } question)
            question.TapNoButton();
        else
            base.inputBackButtonEvent();
    }

    protected override void GoBack()
    {
        if (SceneType is SCENE_TYPE.MAIN or SCENE_TYPE.SEARCHING or SCENE_TYPE.SEARCH_END)
            Leave();
        else
            ShowSettings();
    }

    public void TapSupporterInfo() => Choose(SCENE_TYPE.SUPPORTER);

    public void TapDestination() => Choose(SCENE_TYPE.DESTINATION);

    public void TapAuxiliaryItem() => Choose(SCENE_TYPE.AUXILIARY_ITEM);

    public void TapSearchStartButton()
    {
        if (!CanTap)
            return;
        if (SSD.SupporterID <= 0 || SSD.SearchDestination <= 0)
            PopUps.CreateDialog(DialogType.OK, CloseDialog, SSD.SupporterID <= 0 ? NoPetText : NoMapText, null);
        else
            StartCheckDialog.DrawSearchStartCheckDialog();
    }

    /// <summary>Something of the open list, or nothing.</summary>
    internal void Take(int item)
    {
        switch (SceneType)
        {
            case SCENE_TYPE.SUPPORTER:
                SSD.SupporterID = item;
                break;
            case SCENE_TYPE.DESTINATION:
                SSD.SearchDestination = item;
                break;
            case SCENE_TYPE.AUXILIARY_ITEM:
                SSD.AuxiliaryItem = item;
                break;
        }
        ShowSettings();
    }

    internal void SetSearchTimeType(SEARCH_TIME_TYPE type) => SSD.SearchTimeType = type;

    /// <summary>Shows the settings, without items that the player no longer has.</summary>
    internal void ShowSettings()
    {
        var suggested = SelectList.Suggest();
        Check(ref SSD.SupporterID, suggested.Pet);
        Check(ref SSD.SearchDestination, suggested.Map);
        Check(ref SSD.AuxiliaryItem, Nothing);
        Run.SSD.SupporterID = SSD.SupporterID;
        Show(SCENE_TYPE.MAIN);
        SupporterInfo.Show(SSD.SupporterID);
        Destination.Show(SSD.SearchDestination);
        AuxiliaryItems.Show(SSD.AuxiliaryItem);
        SearchScale.UpdateSearchScale();
        ShowPet(SSD.SupporterID);

        static void Check(ref int item, int other)
        {
            if (item < 1 || User.GetItemNumInfo(item) < 1)
                item = other;
        }
    }

    void Choose(SCENE_TYPE type)
    {
        if (!CanTap)
            return;
        Show(type);
        SelectList.UpdateSelectList(type);
    }

    void Show(SCENE_TYPE type)
    {
        SceneType = type;
        foreach (var (page, isShown) in (ReadOnlySpan<(SceneObject, bool)>)[(Setting, type == SCENE_TYPE.MAIN),
            (ResultRoot, type == SCENE_TYPE.RESULT_LIST),
            (ListRoot, type is SCENE_TYPE.SUPPORTER or SCENE_TYPE.DESTINATION or SCENE_TYPE.AUXILIARY_ITEM),
            (SearchingRoot, type is SCENE_TYPE.SEARCHING or SCENE_TYPE.SEARCH_END)])
        {
            page.SetActive(isShown);
            // Inactive parts didn't get the event when the device was turned.
            if (isShown)
                page.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        }
        Rest();
    }

    void ShowPet(int pet)
    {
        Basket.SetActive(pet <= 0);
        Figure.Object.SetActive(pet > 0);
        if (pet > 0)
            Figure.TryOn(pet);
    }

    static void CloseDialog(CallBackType answer) => PopUps.RemoveDialog();
}
