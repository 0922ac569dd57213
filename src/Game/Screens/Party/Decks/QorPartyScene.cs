using System.Collections;

namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>
/// The bunk room: parties sit on shelves below each other. The one in the middle rides along; each can be formed, dressed and named.
/// </summary>
public partial class QorPartyScene : RoomScreen
{
    /// <summary>Position in front of the room and all its parts.</summary>
    static readonly Vector3 inFront = new(0, 0, -1000);

    const int ListTitle = 2009004, FormTitle = 2009001, ListHelp = 18, FormHelp = 19;

    const string Click = "P_SE_Bounce_Wood_1";

    public ShelfPulley Pulley;
    public DeckCard Card;
    public QorDeckNameChange NameWindow;
    public QorBackButton BackButton;
    public QorHelpButton HelpButton;
    public Label Tickets;

    /// <summary>Contents of the card, by <see cref="PARTY_TYPE"/>.</summary>
    public SceneObject[] Pages = [];

    /// <summary>The parties as they are arranged here. The server hears of them when the player goes, or the program rests.</summary>
    internal readonly QorDeckInfo[] DeckInfo = new QorDeckInfo[10];

    /// <summary>The party that rides along, counted from 0.</summary>
    internal int SelectDcek;

    public enum PARTY_TYPE
    {
        DECK = 0,

        /// <summary>The formation of one party.</summary>
        FORM = 1,

        /// <summary>A companion is chosen for the place.</summary>
        NPC = 2,
        PET = 3,
    }

    internal PARTY_TYPE PartyType { get; private set; }

    /// <summary>The party in the middle.</summary>
    internal int NowIndex => Pulley.Page;

    internal override bool IsBusy => base.IsBusy || Pulley.IsMoving;

    /// <summary>Nothing lies over the room.</summary>
    bool CanTap => !IsBusy && !HasWindow;

    bool HasWindow => NameWindow.isShowMove || Extension.isShowMove || memberInfo.Alive() != null || SortFilter.Alive() != null
        || Array.Exists(Details, detail => detail.IsOpen);

    QorDeckInfo Deck => DeckInfo[NowIndex];

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        Pulley.Show(Pulley.Count, Pulley.Page);
    }

    protected override IEnumerator Prepare()
    {
        var parked = Run.Handover.OpenParty();
        SelectDcek = parked?.Shown ?? PartyReport.Riding;
        for (var i = 0; i < DeckInfo.Length; i++)
        {
            DeckInfo[i] = (parked?.Decks[i] ?? User.GetDeckInfo(i)).Copy();
            DeckInfo[i].DeckID = i + 1;
            OwnedThings.Clean(DeckInfo[i]);
        }
        Array.ForEach(Details, detail => detail.Screen = WindowBase!.Transform);
        Pulley.DeckAt = index => DeckInfo[index];
        Pulley.Turned = Arrive;
        PrepareMembers();
        Show(PARTY_TYPE.DECK);
        Pulley.Show(Run.MaxExtensionDeckNum, SelectDcek);
        SortButton.SetActive(!IsAdvised);
        HelpButton.Object.SetActive(!IsAdvised);
        // The recommended equipment was put on in the loft.
        if (IsAdvised && Run.IsReturnToWorldMap)
            yield return StartRoutine(SendAndLeave(SCENE.STAGE_SELECT));
        else if (SkipsShelves)
            ShowFormation();
    }

    protected override void Begin()
    {
        if (IsAdvised || User.GetPartyDeckSelectAutoHelpFlg())
            return;
        User.SetPartyDeckSelectAutoHelpFlg();
        QorPopUpManager.Instance.DrawHelp(ListHelp, () => { });
    }

    protected override void KeepChanges()
    {
        // Not before they are fetched.
        if (DeckInfo is [not null, ..])
            Report.SendFinished(DeckInfo, SelectDcek);
    }

    /// <summary>The device's back key: closes the innermost open part first.</summary>
    public override void inputBackButtonEvent()
    {
        if (!IsBusy && !CloseWindow())
            base.inputBackButtonEvent();
    }

    protected override void GoBack()
    {
        switch (PartyType)
        {
            case PARTY_TYPE.NPC or PARTY_TYPE.PET:
                CloseList();
                break;
            case var _ when IsAdvised:
                StartRoutine(LeaveAdvice());
                break;
            case PARTY_TYPE.FORM:
                Show(PARTY_TYPE.DECK);
                ShowDeck();
                break;
            default:
                StartRoutine(SendAndLeave(SCENE.STAGE_SELECT));
                break;
        }
    }

    public void TapTab(SceneObject tab) => Look(Pulley.Tabs.IndexOf(tab));

    /// <summary>The planks of a shelf.</summary>
    public void TapSelectDeck(SceneObject planks) => Look(ShelfOf(planks).Index);

    public void TapNameChangeButton()
    {
        if (CanTap)
            NameWindow.Ask(NowIndex);
    }

    /// <summary>The party in the middle has another name.</summary>
    internal void SetDeckName(string name)
    {
        User.SetDeckNamePlayerPrefs(NowIndex, name);
        ShowDeck();
    }

    static QorPartyDeck ShelfOf(SceneObject part) => part.Transform.Parent!.Object.Get<QorPartyDeck>()!;

    void Look(int index)
    {
        if (!CanTap || index == NowIndex)
            return;
        // An open list is for a place of the party that goes.
        if (PartyType is PARTY_TYPE.NPC or PARTY_TYPE.PET)
            CloseList();
        Pulley.Turn(index - NowIndex);
    }

    /// <summary>A shelf has locked in.</summary>
    void Arrive(int index)
    {
        if (!SceneMove)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Click, 1, 1);
        ShowDeck();
        if (PartyType != PARTY_TYPE.FORM)
            return;
        if (QorPartyDeck.IsOpen(NowIndex))
            ShowFormation();
        else
            Show(PARTY_TYPE.DECK);
    }

    /// <summary>The party in the middle, as it is now. It becomes the active one as soon as it is complete.</summary>
    void ShowDeck()
    {
        if (Deck.IsComplete)
            SelectDcek = NowIndex;
        Pulley.Refresh();
        Pulley.Ride(SelectDcek);
        Card.Show(NowIndex, Deck, NowIndex == SelectDcek);
        Tickets.Text = $"{User.getTicket(true):N0}";
    }

    void Show(PARTY_TYPE view)
    {
        PartyType = view;
        for (var i = 0; i < Pages.Length; i++)
            Pages[i].SetActive(i == (int)view);
        // Inactive parts didn't get the event when the device was turned.
        Pages[(int)view].SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        Pulley.IsLocked = view != PARTY_TYPE.DECK;
        HelpButton.SetHelpID(view == PARTY_TYPE.DECK ? ListHelp : FormHelp);
        BackButton.SetTitleLabel(view == PARTY_TYPE.DECK ? ListTitle : FormTitle);
        Rest();
    }

    /// <summary>Closes the front window; false when there is none.</summary>
    bool CloseWindow()
    {
        if (NameWindow.isShowMove)
            NameWindow.TapBackButton();
        else if (Extension.isShowMove)
            Extension.TapNOButton();
        else if (MemberSortController.Alive() is { } sort)
            sort.InputBackButton();
        else
            // An open companion's view handles the back key itself.
            return memberInfo.Alive() != null || Array.Exists(Details, detail => detail.GoBack());
        return true;
    }
}
