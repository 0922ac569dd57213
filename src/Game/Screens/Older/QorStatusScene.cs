using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Older;

/// <summary>Two mirrors: the player and the princess, each with their equipment.</summary>
public class QorStatusScene : Component
{
    public QorEquipScene EquipScene;
    public RoomTabs Mirrors;

    /// <summary>Contents of the card, by <see cref="STATUS_TYPE"/>.</summary>
    public SceneObject[] Pages = [];

    public QorPlayerStatus PlayerStatus;

    /// <summary>On their hooks, in the order of <see cref="ITEM_CATEGORY"/>.</summary>
    public QorEquipItemStatus[] Things = [];

    /// <summary>Explains the player's strength.</summary>
    public QorStatusPopup StatusPopupScr;

    public SkillButton Skill;

    public enum STATUS_TYPE
    {
        PLAYER = 0,
        PRINCESS = 1,
    }

    internal STATUS_TYPE StatusType { get; private set; }

    QorDeckInfo Deck => EquipScene.Deck;

    /// <summary>Nothing else is in front of the mirrors.</summary>
    bool CanTap => !EquipScene.IsBusy && !Skill.IsAtWork;

    public void TapMirror(SceneObject tab)
    {
        if (!CanTap)
            return;
        StatusType = (STATUS_TYPE)Mirrors.IndexOf(tab);
        UpdateStatusScene();
    }

    public void TapStatusButton()
    {
        if (!CanTap)
            return;
        StatusPopupScr.SelectDeckInfo = Deck;
        StatusPopupScr.ShowWindow(QorStatusPopup.PLAYER_CHARACTER_ID);
    }

    internal void UpdateStatusScene()
    {
        Mirrors.Show((int)StatusType);
        for (var i = 0; i < Pages.Length; i++)
            Pages[i].SetActive(i == (int)StatusType);
        // The device may have been turned since it was last seen.
        Pages[(int)StatusType].SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        // Icons are only there as long as their page is.
        for (var i = 0; i < Things.Length; i++)
            if (Things[i].Running)
                Things[i].Show(new DeckSlot((ITEM_CATEGORY)i).In(Deck));
        if (StatusType == STATUS_TYPE.PLAYER)
        {
            PlayerStatus.UpdatePlayerInfo(Deck);
            Skill.Screen = EquipScene.WindowBase!.Transform;
            Skill.Offer(ShownSkill.Of(Deck.WeaponID, own: true));
        }
        ShowFigure();
    }

    /// <summary>The wearer of a slot's items stands before the mirror, dressed as in the deck.</summary>
    internal void ShowFigure(ITEM_CATEGORY kind, QorDeckInfo deck)
    {
        if (kind is ITEM_CATEGORY.PRINCESS or ITEM_CATEGORY.PRINCESS_ACCSE)
            EquipScene.Figure.ShowPrincess(deck.DressID, deck.PrincessAccesID[0], deck.PrincessAccesID[1]);
        else
            EquipScene.Figure.ShowPlayer(User.GetJobFromWeaponID(deck.WeaponID), deck.WeaponID);
    }

    /// <summary>Closes an open part of the card; false when there is none.</summary>
    internal bool GoBack() => Skill.IsAtWork || StatusPopupScr.GoBack();

    void ShowFigure() => ShowFigure(StatusType == STATUS_TYPE.PLAYER ? ITEM_CATEGORY.WEAPON : ITEM_CATEGORY.PRINCESS, Deck);
}
