namespace Vantoria.Game.Screens.Party.Members;

// The list of companions, sorted and filtered as the player has chosen.
public partial class QorNPCUpgradeEquipScene
{
    /// <summary>Position in front of the room and all its parts.</summary>
    static readonly Vector3 inFront = new(0, 0, -1000);

    public MemberGrid List;

    /// <summary>Shown of all.</summary>
    public Label MemberNum;

    public Template SortFilterPrefab;

    /// <summary>Opens the gift boxes. Hidden when the screen was opened from the party.</summary>
    public SceneObject GiftButton;

    int[] party = [];
    QorMemberSortController? sort;

    /// <summary>The place of a companion, in any of its forms; -1 when the list does not show it.</summary>
    internal int GetListIndex(int id) => SortNPCList.FindIndex(entry => Rules.GetBaseJobID(entry.JobID) == Rules.GetBaseJobID(id));

    public void TapSortFilterButton()
    {
        if (IsBusy || Instantiate(SortFilterPrefab, WindowBase!.Transform) is not { } made)
            return;
        made.Transform.LocalPosition = inFront;
        sort = made.Get<QorMemberSortController>()!;
        sort.OpenSortFilterPopUp(Object, nameof(CloseSortFilter), QorMemberSortController.SCENE_TYPE.MEMBER_UPGRADE);
        SortLesson.Explain(SortLesson.List.Companions);
    }

    public void TapGiftButton()
    {
        if (IsBusy)
            return;
        StartRoutine(Close(() =>
        {
            Run.Handover.NextAddScene = SCENE.MEMBER_PLUS_ONE;
            Leave();
        }));
    }

    /// <summary>Told by the window.</summary>
    public void CloseSortFilter(bool isChange)
    {
        Destroy(sort.Alive()?.Object);
        sort = null;
        if (!isChange)
            return;
        nowIndex = 0;
        SortList();
        ReCreateNPCList(fromTop: true);
        // Perhaps nobody was listed before.
        if (SortNPCList.Count > 0)
            ShowFigure();
    }

    public override void inputBackButtonEvent()
    {
        if (sort.Alive() is not { } window)
            base.inputBackButtonEvent();
        // Its help closes first.
        else if (!QorPopUpManager.Instance.CheckDrawPopUp())
            window.InputBackButton();
    }

    /// <summary>Fills the list with the members as the server knows them.</summary>
    void FillList()
    {
        members.Fill();
        SortList();
    }

    void SortList(bool everybody = false) => members.Sort(QorMemberSortController.SCENE_TYPE.MEMBER_UPGRADE, party, everybody);

    void ReCreateNPCList(bool fromTop = false)
    {
        List.Make = MakeIcon;
        List.Tapped = TapListButton;
        List.Show(SortNPCList.Count, fromTop);
        MemberNum.Text = $"{SortNPCList.Count}/{members.All.Count}";
    }

    QorCharaIcon? MakeIcon(int place)
    {
        if (QorCharaIconPoolManager.Instance.CreateCharaIcon()?.Get<QorCharaIcon>() is not { } icon)
            return null;
        var entry = SortNPCList[place];
        icon.SetCharaIcon(entry.JobID, QorMemberSortMain.FigureOf(entry), null, entry.Weapon);
        if (Array.IndexOf(party, entry.ID) >= 0)
            icon.SetSelectFrame();
        return icon;
    }
}
