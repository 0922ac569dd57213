using System.Collections;

namespace Vantoria.Game.Screens.Party.Search;

// The running search. The server knows its end, and gives out the finds.
public partial class QorEmployeeSearch
{
    const int BackText = 2019023, BackTitle = 2019024, AwayText = 2019043, RemainingText = 4000066;

    /// <summary>Seconds after which the candle is a little shorter.</summary>
    const float Flicker = 1;

    /// <summary>The searching companions, and their maps.</summary>
    public Label Traveller, Map;

    public Label RemainingTime;

    /// <summary>Remaining time.</summary>
    public GrowthGauge Candle;

    /// <summary>At the end of the candle that burns.</summary>
    public Transform CandleFlame;

    /// <summary>While the pet is away, and once it is back, or has sent its finds because it is free.</summary>
    public SceneObject Away, Back, Parcel;

    float TimeCount;
    DateTime end;

    enum RESULT_POST_TYPE
    {
        RESULT = 1,
        STOP = 2,
    }

    protected override void FrameStep()
    {
        if (SceneType != SCENE_TYPE.SEARCHING)
            return;
        TimeCount += Time.Frame;
        if (TimeCount >= Flicker)
            UpdateSearchingInfo();
    }

    public void TapResultButton()
    {
        if (CanTap)
            StartRoutine(Collect(RESULT_POST_TYPE.RESULT));
    }

    public void TapStopButton()
    {
        if (CanTap)
            StopConfirmation.Ask(() => StartRoutine(Collect(RESULT_POST_TYPE.STOP)));
    }

    /// <summary>Everything is chosen and agreed to.</summary>
    internal void StartPostAPI() => StartRoutine(SendAway());

    IEnumerator SendAway()
    {
        var (pet, aid) = (SSD.SupporterID, SSD.AuxiliaryItem);
        var sent = Ask(answer => QorNetWorkAPI.Instance.StartSearch(pet, SSD.SearchDestination, aid, (int)SSD.SearchTimeType, answer));
        yield return sent;
        if (!sent.IsGranted)
            yield break;
        (Run.SSD.SupporterID, Run.SSD.SearchDestination, Run.SSD.AuxiliaryItem, Run.SSD.SearchTimeType) =
            (pet, SSD.SearchDestination, aid, SSD.SearchTimeType);
        if (aid > 0)
            User.SetItemNumInfo(aid, Math.Max(User.GetItemNumInfo(aid) - 1, 0));
        QorDisappearSupporterUtl.ExecFinSearchStart(pet, SelectList);
        ShowSearch();
        NoteEnd();
    }

    IEnumerator Collect(RESULT_POST_TYPE type)
    {
        Unseen.Expect();
        var told = Ask(answer => QorNetWorkAPI.Instance.ResultSearch((int)type, answer));
        yield return told;
        if (!told.IsGranted || Run.ResultSearchData is not { } reply)
            yield break;
        User.CancelNotifications(OtherNotificationType.SEARCH_END);
        // Before they belong to the player it is known which are new to him.
        ResultList.TakeFinds(reply);
        SetResultSearchData(reply);
        SSD.AuxiliaryItem = Run.SSD.AuxiliaryItem = Nothing;
        if (type == RESULT_POST_TYPE.STOP && reply.Int("result") != 1)
        {
            // Only the pet and its aid have come back.
            Unseen.Forget();
            ShowSettings();
            yield break;
        }
        // The pet had returned before the request arrived.
        if (type == RESULT_POST_TYPE.STOP)
            PopUps.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, CloseDialog, BackText, BackTitle, null);
        Show(SCENE_TYPE.RESULT_LIST);
        // A free one has only sent the basket.
        ShowPet(User.GetItemNumInfo(Run.SSD.SupporterID) > 0 ? Run.SSD.SupporterID : Nothing);
        ResultList.DrawSearchResultList();
    }

    void ShowSearch()
    {
        Rules.GetFreeWordNotificationYMD(Run.SSD.SearchEndTime, out end);
        ShowPet(Nothing);
        Traveller.Text = Tables.GetText(AwayText).Put("%s", Tables.GetItemNameFromID(Run.SSD.SupporterID));
        Map.Text = Tables.GetItemNameFromID(Run.SSD.SearchDestination);
        UpdateSearchingInfo();
        Show(SceneType);
    }

    void UpdateSearchingInfo()
    {
        TimeCount = 0;
        var planned = 60 * QorSearchScale.TimeCrunchCheck(Run.SSD, Run.SSD.SearchTimeType, out _);
        // The clock of the device may be wrong. Fed meanwhile, the pet would be quicker next time, not now.
        var left = Math.Min(60 * QorSearchScale.LongestOf(Run.SSD.SearchTimeType), Rules.GetReainingTime(end));
        SceneType = left > 0 ? SCENE_TYPE.SEARCHING : SCENE_TYPE.SEARCH_END;
        Away.SetActive(left > 0);
        var isFree = QorDisappearSupporterUtl.IsDisappearSupporter(Run.SSD.SupporterID);
        Back.SetActive(left <= 0 && !isFree);
        Parcel.SetActive(left <= 0 && isFree);
        if (left <= 0)
            return;
        RemainingTime.Text = $"{Tables.GetText(RemainingText)} {QorSearchScale.GetRemainingTimeText(TimeSpan.FromSeconds(left))}";
        var rest = Math.Min((float)left / planned, 1);
        Candle.Show(0, rest, atOnce: true);
        CandleFlame.LocalPosition = CandleFlame.LocalPosition with { X = (rest - 0.5f) * Candle.Width };
    }

    /// <summary>Adds the server's rewards: tickets and items.</summary>
    static void SetResultSearchData(JsonTable reply)
    {
        QorNetWorkDataSave.SaveWallet(reply, "ft", "ct", "charged_ticket");
        foreach (var find in QorSearchResultList.Finds(reply, "item").Concat(QorSearchResultList.Finds(reply, "elsi")))
        {
            if (!Rules.TicketCategoryCheck(User.GetItemCategory(find.Int("item_id"))))
                User.SaveItemData(find.Int("item_id"), find.Int("item_level"), find.Int("item_num"));
        }
    }

    /// <summary>The device tells when the pet is back.</summary>
    internal static void NoteEnd()
    {
        User.CancelNotifications(OtherNotificationType.SEARCH_END);
        if (!IsAway || !QorOptionSettings.Instance.GetNoticeOtherSearchEnd() || !Rules.GetFreeWordNotificationYMD(Run.SSD.SearchEndTime, out var end))
            return;
        var seconds = Rules.GetReainingTime(end);
        if (seconds < 1 || Rules.CheckNoticicautionDeadline(seconds))
            return;
        if (QorNotificationManager.SetLocalNotification(seconds, Tables.GetText(BackTitle), Tables.GetText(BackText)) is { Length: > 0 } id)
            User.SetOtherNotificationID(id, OtherNotificationType.SEARCH_END);
    }
}
