/*
 * Shows the results for linked friends kind by kind and reports when the last list is done. Begin
 * starts at kind 1, and UpdateFriendResultList skips kinds without names. A tap on OK sends the
 * list away and, after Pause, brings the next; when none is left, EraseResultFriendTween calls the
 * action given to Begin. Clear breaks this off without calling it.
 */
namespace Vantoria.Game.Screens.Friends;

/// <summary>Results for the friends of a linked network: one list for each kind of result, one after the other.</summary>
public class LinkResults : Component
{
    /// <summary>
    /// The kind is added to KindText: 1 to 3 give 2014038 to 2014040. A fourth kind would run into
    /// FriendText.
    /// </summary>
    const int KindText = 2014037, FriendText = 2014041, LastType = 3;

    const float Pause = 0.3f;

    public PositionTween ResultFriendTween;
    public Label ResultTitleLabel, ResultLabel, ResultFriendLabel;
    public DraggablePanel List;

    /// <summary>The kind that is shown, 1 to 3.</summary>
    internal int NextResultType;

    internal bool isResultPopUp;

    LinkedNetwork network = LinkedNetwork.Twitter;
    Action? ended;

    /// <summary>The list leaves, and the next one has not come yet.</summary>
    bool isBetween;

    /// <summary>
    /// If no kind has names, whenEnded is called before Begin returns.
    /// </summary>
    public void Begin(LinkedNetwork linked, Action whenEnded)
    {
        (network, ended, isResultPopUp) = (linked, whenEnded, true);
        UpdateFriendResultList(1);
    }

    /// <summary>Goes on to the next kind while this one has no entries.</summary>
    void UpdateFriendResultList(int type)
    {
        isBetween = false;
        ResultTitleLabel.Text = Tables.GetText(network.ResultText);
        // The field itself counts, so TapOkButton knows where to go on. With names for kinds 1 and
        // 3 only, the call with 2 stops at 3; with none left it ends at 4.
        for (NextResultType = type; NextResultType <= LastType; NextResultType++)
        {
            var friends = Names(NextResultType);
            if (friends == "")
                continue;
            ResultLabel.Text = Tables.GetText(KindText + NextResultType);
            ResultFriendLabel.Text = friends;
            List.ResetPosition();
            ResultFriendTween.Play();
            return;
        }
        EraseResultFriendTween();
    }

    public void TapOkButton()
    {
        if (!isResultPopUp || isBetween)
            return;
        ResultFriendTween.Play(forward: false);
        if (NextResultType >= LastType)
        {
            EraseResultFriendTween();
            return;
        }
        // Blocks further taps during the pause; a second one would schedule another step.
        isBetween = true;
        CallLater(nameof(WaitResultFriendTween), Pause);
    }

    void WaitResultFriendTween() => UpdateFriendResultList(NextResultType + 1);

    void EraseResultFriendTween()
    {
        // Cleared before the action runs, so that an action which calls Begin again keeps its new
        // state.
        isResultPopUp = false;
        ended?.Invoke();
    }

    public void Clear()
    {
        // Without this, a step still waiting would bring in the next list after the clearing.
        CancelCalls(nameof(WaitResultFriendTween));
        isResultPopUp = isBetween = false;
        ResultFriendTween.Enabled = false;
        ResultFriendTween.Transform.LocalPosition = ResultFriendTween.From;
    }

    string Names(int type)
    {
        var names = new StringBuilder();
        // Names and results belong together by place, and the longer list's rest is ignored. Names
        // A, B, C with results 1, 3, 1 give A and C for kind 1. An empty text means that the kind
        // has no entries.
        foreach (var (name, result) in network.FriendNames.Zip(Run.FriendResultList))
            if (result == type)
                names.Append("[0a6eff]").Append(name).Append("[-]").Append(Tables.GetText(FriendText)).Append('\n');
        return names.ToString();
    }
}
