namespace Vantoria.Game.Screens.Party.Decks;

// The order of the members. A tap on a place opens its list; the chosen companion swaps places with the present one.
public partial class QorPartyScene
{
    /// <summary>Places are named by this and their number from 1; 0 is the player's own.</summary>
    public const string PlaceName = "NPCIcon";

    const int None = -1;

    /// <summary>Depth in front of the room.</summary>
    const float InfoDepth = -1000;

    /// <summary>The player's row comes first.</summary>
    public FormationRow[] Rows = [];

    public QorPetMenuButton PetRow;
    public MemberGrid MemberList;
    public RowList PetList;

    /// <summary>The first of the pets: none.</summary>
    public QorPetRemoveButton PetRemoveButton;

    /// <summary>How many companions the list shows, and how many there are.</summary>
    public Label MemberNum;

    public Template SortFilterPrefab, CharaInfoPrefab;

    /// <summary>The place that is being filled.</summary>
    int SelectNum = None;

    SceneObject? SortFilter;
    QorMemberSortController? MemberSortController;

    readonly OwnedMembers members = new();
    readonly List<QorItemClass> pets = [];

    QorGeneralCharacterInfo? memberInfo;

    /// <summary>The party in the middle is formed.</summary>
    public void TapDeckChange()
    {
        if (CanTap && QorPartyDeck.IsOpen(NowIndex))
            ShowFormation();
    }

    /// <summary>A place on a shelf.</summary>
    public void TapSeat(SceneObject seat)
    {
        if (ShelfOf(seat).Index == NowIndex)
            TapChangeButton(seat);
        else
            TapSelectDeck(seat);
    }

    /// <summary>A place of the party in the middle, wherever it is shown.</summary>
    public void TapChangeButton(SceneObject place)
    {
        if (!CanTap || !QorPartyDeck.IsOpen(NowIndex))
            return;
        var seat = place.Name[PlaceName.Length] - '1';
        if (IsAdvised && (seat == None || !IsMemberAdvised))
            return;
        if (seat == None)
            TapEquipChange();
        else if (PartyType == PARTY_TYPE.NPC)
            ChangePlaces(seat);
        else
            OpenMembers(seat);
    }

    public void TapPetIcon()
    {
        if (!CanTap || IsAdvised)
            return;
        Show(PARTY_TYPE.PET);
        PetList.Show(pets.Count, pets.Count, free: 1, fromTop: true);
        PetList.Reveal(pets.FindIndex(pet => pet.itemId == Deck.SupporterID));
    }

    public void TapPetMenu(int id)
    {
        if (!CanTap)
            return;
        Deck.SupporterID = id;
        CloseList();
    }

    public void TapRemovePetMenu() => TapPetMenu(0);

    public void TapSortFilterButton()
    {
        if (!CanTap || Instantiate(SortFilterPrefab, WindowBase!.Transform) is not { } made)
            return;
        made.Transform.LocalPosition = inFront;
        SortFilter = made;
        MemberSortController = made.Get<QorMemberSortController>()!;
        MemberSortController.OpenSortFilterPopUp(Object, nameof(CloseSortFilter), QorMemberSortController.SCENE_TYPE.MEMBER_FORM);
        SortLesson.Explain(SortLesson.List.Companions);
    }

    /// <summary>Told by the window when it has gone.</summary>
    public void CloseSortFilter(bool isChange)
    {
        Destroy(SortFilter);
        (SortFilter, MemberSortController) = (null, null);
        if (isChange)
            ShowMembers();
    }

    /// <summary>Told by the panel about a companion.</summary>
    public void EndPreview()
    {
        Destroy(memberInfo.Alive()?.Object);
        memberInfo = null;
    }

    void PrepareMembers()
    {
        members.Fill();
        MemberList.Make = place => members.Shown[place] is { } member
            && QorCharaIconPoolManager.Instance.CreateCharaIcon()?.Get<QorCharaIcon>() is { } icon
            ? Fill(icon, member) : null;
        (MemberList.Tapped, MemberList.Held) = (ChooseMember, ShowMember);

        pets.Clear();
        foreach (var owned in User.InventoryInfoDict.Values)
        {
            if (owned.itemNum > 0 && QorItemClass.Of(owned) is { } pet && Rules.SupporterCategoryCheck(pet.Category))
                pets.Add(pet);
        }
        pets.Sort(QorItemClass.AscendingOrderCompare);
        PetList.Make = place => QorPartySupporterListMenuPoolManger.Instance.CreatePartyListMenu()?.Get<QorPetMenuButton>() is { } row
            ? Fill(row, pets[place]) : null;
        PetList.Recycle = QorPartySupporterListMenuPoolManger.Instance.RecyclePartyListMenu;
        PetRemoveButton.PartyScene = this;
        PetList.First = PetRemoveButton.Object;
    }

    QorCharaIcon Fill(QorCharaIcon icon, QorNPCSortClass member)
    {
        icon.SetCharaIcon(member.JobID, QorMemberSortMain.FigureOf(member), null, member.Weapon);
        icon.SetSelect(Deck.NpcIDs.Contains(member.ID));
        if (Deck.NpcIDs[SelectNum] == member.ID)
            icon.SetSelectFrame();
        return icon;
    }

    QorPetMenuButton Fill(QorPetMenuButton row, QorItemClass pet)
    {
        row.SetStatus(pet.itemId, pet.itemLevel);
        row.PartyScene = this;
        if (pet.itemId == Deck.SupporterID)
            row.SelectMenu();
        else
            row.EraseCheckMark();
        return row;
    }

    void ShowFormation()
    {
        Show(PARTY_TYPE.FORM);
        // With the first companion he comes as he is.
        Rows[0].ShowPlayer(Deck.WeaponID > 0 ? Deck.WeaponID : User.GetWeaponItemId());
        for (var i = 0; i < Deck.NpcIDs.Length; i++)
            Rows[i + 1].ShowMember(Deck.NpcIDs[i]);
        PetRow.SetStatus(Deck.SupporterID, User.GetItemInfo(Deck.SupporterID)?.itemLevel ?? 0);
    }

    void OpenMembers(int seat)
    {
        SelectNum = seat;
        Pulley.Middle.Mark(seat);
        Show(PARTY_TYPE.NPC);
        ShowMembers();
    }

    void ShowMembers()
    {
        members.Sort(QorMemberSortController.SCENE_TYPE.MEMBER_FORM, Deck.NpcIDs, everybody: IsAdvised);
        if (IsAdvised)
            ShowOnlyAdvised();
        MemberNum.Text = $"{members.Shown.Count}/{members.All.Count}";
        MemberList.Show(members.Shown.Count, fromTop: true);
    }

    /// <summary>A companion chosen in the list takes the place.</summary>
    void ChooseMember(int job)
    {
        if (!CanTap)
            return;
        // He may have changed his job since he was given his place.
        var seat = Array.FindIndex(Deck.NpcIDs, member => member > 0 && BaseJob(member) == BaseJob(job));
        if (seat == None)
            seat = SelectNum;
        Deck.NpcIDs[seat] = job;
        ChangePlaces(seat);
    }

    void ChangePlaces(int seat)
    {
        (Deck.NpcIDs[seat], Deck.NpcIDs[SelectNum]) = (Deck.NpcIDs[SelectNum], Deck.NpcIDs[seat]);
        CloseList();
        if (IsAdvised)
            StartRoutine(SendAndLeave(SCENE.STAGE_SELECT));
    }

    void ShowMember(int job)
    {
        if (!CanTap || Instantiate(CharaInfoPrefab, WindowBase!.Transform) is not { } made)
            return;
        memberInfo = made.At(0, 0, InfoDepth).Get<QorGeneralCharacterInfo>()!;
        (memberInfo.EndTarget, memberInfo.EndFunction) = (Object, nameof(EndPreview));
        memberInfo.SetCharaInfo(job, QorGeneralCharacterInfo.INFO_TYPE.NOW);
    }

    /// <summary>Back to the party, as it is now.</summary>
    void CloseList()
    {
        SelectNum = None;
        Pulley.Middle.Mark(None);
        MemberList.Clear();
        PetList.Clear();
        // Whoever has only looked at the list has no party that he could lose.
        if (Deck.WeaponID < 1 && (Deck.SupporterID > 0 || Array.Exists(Deck.NpcIDs, member => member > 0)))
            User.DressAnew(Deck);
        ShowDeck();
        ShowFormation();
    }

    static int BaseJob(int member) => Rules.ChangeTransJobIDtoNormalJobID(member);
}
