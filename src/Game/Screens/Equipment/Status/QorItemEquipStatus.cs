namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The card of the dressing loft: three mirrors for the player, the princess and a pet, each with the hooks of their equipment.</summary>
public partial class QorItemEquipStatus : Component
{
    public QorItemEquipUpgrade EquipScene;
    public RoomTabs Mirrors;

    /// <summary>Contents of the card, by <see cref="STATUS_TYPE"/>.</summary>
    public SceneObject[] Pages = [];

    public QorItemEquipPlayerStatus PlayerStatus;

    /// <summary>On their hooks, in the order of <see cref="QorItemEquipUpgradeParamater.ITEM_TYPE"/>.</summary>
    public WornThing[] Things = [];

    /// <summary>Traits of the companion whom the princess's dress calls.</summary>
    public QorCharacteristicInfo CalledTraits;

    public QorItemEquipPrincessAppearanceStatus PrincessAppearanceStatus;
    public QorPetStatus PetStatus;

    /// <summary>Explains attack and hit points.</summary>
    public QorStatusPopup StatusPopupScr;

    /// <summary>Number of the deck.</summary>
    public Label DeckNO;

    /// <summary>Subjects of the mirrors; the third shows another look of the princess.</summary>
    public enum STATUS_TYPE
    {
        PLAYER = 0,
        PRINCESS = 1,
        PRINCESS_CLOTH = 2,
        PET = 3,
    }

    internal STATUS_TYPE StatusType { get; private set; }

    /// <summary>The princess has just put something on, and is seen in it even when a look of hers is in use.</summary>
    bool isJustDressed;

    QorDeckInfo Deck => EquipScene.SelectDeckInfo;

    /// <summary>Redraws the values and the figure.</summary>
    internal void UpdateStatusScene()
    {
        const int deckText = 4000163;
        var deck = EquipScene.SelectDeckIndex;
        DeckNO.Text = Tables.GetText(deckText)
            .Replace("%d", (deck + 1).ToString()) + (User.HasDeckName(deck) ? '\n' + User.LoadDeckNamePlayerPrefs(deck) : "");
        ShowPage(Pages[(int)StatusType]);
        Mirrors.Show(StatusType switch
        {
            STATUS_TYPE.PLAYER => 0,
            STATUS_TYPE.PET => 2,
            _ => 1,
        });
        switch (StatusType)
        {
            case STATUS_TYPE.PLAYER:
                PlayerStatus.UpdatePlayerInfo(Deck);
                break;
            case STATUS_TYPE.PRINCESS:
                UpdateMusicButton();
                ShowCalledTraits();
                break;
            case STATUS_TYPE.PRINCESS_CLOTH:
                PrincessAppearanceStatus.UpdatePrincessAppearanceInfo();
                break;
            case STATUS_TYPE.PET:
                PetStatus.UpdatePetStatus(Deck.SupporterID);
                break;
        }
        int[] worn = [Deck.WeaponID, Deck.AccesID, Deck.DressID, .. Deck.PrincessAccesID];
        for (var i = 0; i < Things.Length; i++)
            if (Things[i].Running)
                Things[i].Show(worn[i]);
        ShowFigure();
    }

    protected override void DisableStep() => ClearCalledTraits();

    void ShowCalledTraits()
    {
        ClearCalledTraits();
        var calls = Rules.HasOrder(Deck.DressID);
        CalledTraits.Object.SetActive(calls);
        if (calls)
            CalledTraits.CreateCharacteristicInfo(Deck.DressID, 0, QorCharacteristicInfo.LIST_TYPE.TwoRows, false, true, false, false);
    }

    void ClearCalledTraits()
    {
        CalledTraits.Alive()?.FoecrDeleateCharacteristicInfoText();
        CalledTraits.Alive()?.RecycleCharacteristicIcon();
    }

    /// <summary>Opens the mirror of the player, the princess or a pet.</summary>
    internal void Show(STATUS_TYPE type)
    {
        (StatusType, isJustDressed) = (type, false);
        UpdateStatusScene();
        EquipScene.UpdateHelpButton();
        if (type == STATUS_TYPE.PET)
            EquipScene.Lessons.DrawPetTutorial();
    }

    /// <summary>The figure that has just been dressed is shown next.</summary>
    internal void Follow(QorDeckInfo old, QorDeckInfo deck)
    {
        if (old.WeaponID != deck.WeaponID || old.AccesID != deck.AccesID)
            StatusType = STATUS_TYPE.PLAYER;
        else if (old.SupporterID != deck.SupporterID)
            StatusType = STATUS_TYPE.PET;
        else if (!old.IsLike(deck))
            (StatusType, isJustDressed) = (STATUS_TYPE.PRINCESS, true);
    }

    public void TapMirror(SceneObject tab)
    {
        // Above some panels the mirrors are still seen.
        if (EquipScene.IsBusy || !EquipScene.BackStatusForUpGrade())
            return;
        Show(Mirrors.IndexOf(tab) switch
        {
            0 => STATUS_TYPE.PLAYER,
            1 => STATUS_TYPE.PRINCESS,
            _ => STATUS_TYPE.PET,
        });
    }

    /// <summary>Opens the choice of the princess's look, which can differ from her equipment.</summary>
    public void TapPrincessClothButton()
    {
        if (!EquipScene.IsBusy)
            Show(STATUS_TYPE.PRINCESS_CLOTH);
    }

    public void TapStatusButton()
    {
        if (EquipScene.IsBusy || StatusType == STATUS_TYPE.PET && Deck.SupporterID <= 0)
            return;
        EquipScene.Rest();
        StatusPopupScr.SelectDeckInfo = Deck;
        StatusPopupScr.ShowWindow(StatusType == STATUS_TYPE.PET ? QorStatusPopup.SUPPORTER_CHARACTER_ID : QorStatusPopup.PLAYER_CHARACTER_ID);
    }

    /// <summary>Closes an open part of the card; false when there is none.</summary>
    internal bool GoBack()
    {
        if (StatusPopupScr.GoBack() || CloseMusic())
            return true;
        if (StatusType != STATUS_TYPE.PRINCESS_CLOTH)
            return false;
        Show(STATUS_TYPE.PRINCESS);
        return true;
    }

    void ShowPage(SceneObject page)
    {
        if (page.ActiveSelf && Array.TrueForAll(Pages, other => other == page || !other.ActiveSelf))
            return;
        foreach (var other in Pages)
            other.SetActive(other == page);
        // The device may have been turned since it was last seen.
        page.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
    }

    void ShowFigure()
    {
        var figure = EquipScene.Figure;
        switch (StatusType)
        {
            case STATUS_TYPE.PLAYER:
                figure.ShowPlayer(User.GetJobFromWeaponID(Deck.WeaponID), Deck.WeaponID);
                break;
            case STATUS_TYPE.PRINCESS when isJustDressed || !User.UsePrincessAppearance:
                figure.ShowPrincess(Deck.DressID, Deck.PrincessAccesID[0], Deck.PrincessAccesID[1]);
                break;
            case STATUS_TYPE.PRINCESS or STATUS_TYPE.PRINCESS_CLOTH:
                PrincessAppearanceStatus.ShowFigure();
                break;
            case STATUS_TYPE.PET:
                figure.TryOn(Deck.SupporterID);
                break;
        }
    }
}
