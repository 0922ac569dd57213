namespace Vantoria.Game.Screens.Friends;

/// <summary>The titles that the player has earned. He wears the one that is ticked when he leaves the list, or the program rests.</summary>
public class QorProfileHornor : ProfileWindow
{
    const string Achievements = "mst_achievements";

    public RowList List;

    /// <summary>Over the profile; otherwise part of another screen, which closes it.</summary>
    public bool isProfile = true;

    internal int ChangeTitleNameId;

    int StartTitleNameId;

    /// <summary>Achievements with their titles, in the order of the list.</summary>
    readonly OrderedDictionary<int, string> hornorList = [];

    protected override bool HearsBackKey => isProfile;

    public override void TapBackButton()
    {
        if (IsBusy)
            return;
        PlayBackSound();
        SendChangeTitleName();
    }

    void SendChangeTitleName()
    {
        if (ChangeTitleNameId == StartTitleNameId)
        {
            if (!isProfile)
                TellChange();
            End();
            return;
        }
        Send(leaves: true);
    }

    protected override void PauseStep(bool paused)
    {
        if (paused && !NetworkFlag && ChangeTitleNameId != StartTitleNameId)
            Send(leaves: false);
    }

    void Send(bool leaves)
    {
        NetworkFlag = true;
        var title = ChangeTitleNameId;
        QorNetWorkVariable.ForRoom(() => QorNetWorkVariable.Instance.ChangeTitleName(title, answer => Answer(answer, title, leaves)));
    }

    /// <summary>Shows the list as it is now.</summary>
    public void InitStartTitleName()
    {
        StartTitleNameId = ChangeTitleNameId = User.GetTitleNameID();
        CreateParameter();
        List.Make = place =>
        {
            var (id, title) = hornorList.GetAt(place);
            var row = List.Take<QorProfileHornorListObject>();
            row.Init(this, id, title);
            return row;
        };
        List.Show(hornorList.Count, fromTop: true);
        List.Reveal(hornorList.IndexOf(StartTitleNameId));
    }

    public void CreateParameter()
    {
        hornorList.Clear();
        if (Tables.GetTableData(Achievements) is not { } table)
            return;
        foreach (var id in User.GetClearAchievementList().Where(id => table.ContainsId(id) && table.GetIntFromId(id, "mGetNameTxtID") > 0)
            .OrderBy(id => table.GetIntFromId(id, "sort")).ThenBy(id => id))
            hornorList[id] = Tables.GetText(table.GetIntFromId(id, "mGetNameTxtID"));
    }

    protected override void StartStep()
    {
        if (isProfile)
            base.StartStep();
        InitStartTitleName();
    }

    void Answer(ErrorCode answer, int title, bool leaves)
    {
        if (answer == ErrorCode.s_OK)
            User.SetTitleNameID(title);
        // The screen that holds the list does not wait for the server.
        if (this == null)
            return;
        NetworkFlag = false;
        if (answer != ErrorCode.s_OK)
        {
            InitStartTitleName();
            return;
        }
        StartTitleNameId = title;
        // A page takes this for its end, the profile only for another title.
        if (leaves || isProfile)
            TellChange();
        if (leaves)
            End();
    }

    void End()
    {
        if (isProfile)
            EndProcess();
    }
}
