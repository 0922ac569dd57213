/*
 * Loads, sorts and draws the rows of friends. Prepare asks the server only when the last answer is
 * too old; then UpdateFriendList sorts the player's stored list itself and has Rows fetch its rows
 * through MakeRow, which finds a friend by his place. The order also decides whether the rows stay
 * on one panel or FrameStep turns them over, with PanelType as the state that shown and newly made
 * rows share.
 */
using System.Collections;
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.List;

/// <summary>The player's friends on a string. The chosen friend stands on the rug and can be sent a message or a gift, or be removed.</summary>
public partial class QorFriendList : PostRoom
{
    const int MostFriendsText = 800002026;

    /// <summary>Seconds for which the friends stay as the server has told them.</summary>
    const int Lasting = 600;

    public SceneObject ListPage;
    public RowList Rows;
    public Label labelFriendCount, SortButtonLabel;

    /// <summary>Only active while the list has entries.</summary>
    public SceneObject SortButton;

    float PanelCnt;
    int PanelType;

    static List<FriendStatusStr> Friends => User.FriendDataList;

    static QorNetWorkAPI Server => QorNetWorkAPI.Instance;

    static QorFriendMenuPoolManager Pool => QorFriendMenuPoolManager.Instance;

    /// <summary>
    /// Zero counts as never asked. With an answer at 1000, the list is known up to and including
    /// 1600.
    /// </summary>
    static bool IsKnown => Run.LastGetFriendListTime != 0 && Run.LastGetFriendListTime + Lasting >= Clock.Unix;

    /// <summary>
    /// A stored number outside the table gives the nearest order, so 7 means the last one.
    /// </summary>
    static FriendOrder Order => FriendOrder.All[Math.Clamp(User.SortFrendType, 0, FriendOrder.All.Length - 1)];

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        (Rows.Make, Rows.Recycle) = (MakeRow, row => Pool.Alive()?.RecycleFriendMenuIcon(row));
        if (!IsKnown)
        {
            var answer = Ask(Server.GetFriendList);
            yield return answer;
            if (!answer.IsGranted)
            {
                Leave();
                yield break;
            }
            // Only set after a granted answer, so a refusal does not make old data count as fresh.
            Run.SetLastGetFriendListTime();
        }
        UpdateFriendList(true);
        TurnTo(POPUPTYPE.TOP);
    }

    protected override void FrameStep()
    {
        if (Order.Panel != null || (PanelCnt += Time.Frame) < Run.ParamChangeWaitTime)
            return;
        PanelCnt = 0;
        ShowPanel(PanelType + 1);
    }

    protected override void CleanUp() => Rows.Clear();

    public void TapSortButton()
    {
        if (IsBusy)
            return;
        User.SetSortFrendType((User.SortFrendType + 1) % FriendOrder.All.Length);
        UpdateFriendList(true);
    }

    /// <summary>Opens the search for new friends.</summary>
    public void AddFriend()
    {
        if (IsBusy)
            return;
        Run.Handover.NextAddScene = SCENE.ADD_FRIEND;
        Leave();
    }

    /// <param name="isReset">Scrolls to the first row.</param>
    void UpdateFriendList(bool isReset)
    {
        var most = Tables.GetText(MostFriendsText);
        labelFriendCount.Text = $"{Friends.Count}/{most}";
        SortButton.SetActive(Friends.Count > 1);
        SortButtonLabel.Text = Tables.GetText(Order.Text);
        // Has to come before Rows.Show, or rows would be made from the old places.
        Friends.Sort(Order.Compare);
        PanelCnt = 0;
        PanelType = Order.Panel ?? 0;
        Rows.Show(Friends.Count, fromTop: isReset);
    }

    Component? MakeRow(int place)
    {
        if (Pool.CreateFriendMenu()?.Get<QorFriendMenu>() is not { } row)
            return null;
        row.SetMyData(this, Friends[place], isFrined: true);
        // SetMyData has just put the row on its first panel; this brings it in step with the
        // others.
        row.TapStatusChangeButton(PanelType);
        return row;
    }

    /// <summary>
    /// The number may grow past the panels of a row, which takes the remainder: 4 with three panels
    /// shows the second.
    /// </summary>
    void ShowPanel(int panel)
    {
        PanelType = panel;
        foreach (var row in Rows.Shown.Values)
            ((QorFriendMenu)row).TapStatusChangeButton(panel);
    }
}
