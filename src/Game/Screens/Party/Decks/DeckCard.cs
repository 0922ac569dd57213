namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>Texts about the party in the middle: its name, its strength, and the equipment of its members.</summary>
public class DeckCard : Component
{
    /// <summary>Makes room for a button.</summary>
    const float BesideTraining = -22;

    /// <summary>Text for a deck without a name, which has a number instead.</summary>
    const int NumberText = 4000163;

    /// <summary>Of a party that the player has, and of one that he may have.</summary>
    public SceneObject Facts, Offer;

    public Label DeckNameLabel;

    /// <summary>The party is the active one; a place in it is empty.</summary>
    public SceneObject InUse, Incomplete;

    public Label Atk, HP;

    /// <summary>Weapon, accessory, dress, the princess's two accessories and the pet.</summary>
    public IconPlace[] Worn = [];

    public QorPrincessParam DressParam, PlayerAccse1, MyAcce;
    public Label SupporterLabel, PrincessSkillName;

    /// <summary>Skill of the player's job.</summary>
    public Sprite SkillIcon;
    public Label SkillLevel;

    public MemberPlace[] Members = [];

    /// <summary>Train the companion above; only once the player may do so.</summary>
    public SceneObject[] Training = [];

    /// <summary>Short names of the bonuses by weapon and dress; buttons show the details.</summary>
    public Label SkillName, SkillName2;
    public SkillDetailButton SkillBtnObj, SkillBtnObj2;

    /// <summary>The ways to change it, and the one that there is when a stage has recommended something.</summary>
    public SceneObject Ways, EquipRecommendButton;

    public Label OfferText;
    public PriceButton Price;

    static string None => Tables.GetText(4000052);

    internal void Show(int index, QorDeckInfo deck, bool isInUse)
    {
        DeckNameLabel.Text = User.HasDeckName(index) ? User.LoadDeckNamePlayerPrefs(index)
            : Tables.GetText(NumberText).Replace("%d", (index + 1).ToString());
        var isOpen = QorPartyDeck.IsOpen(index);
        Facts.SetActive(isOpen);
        Offer.SetActive(!isOpen);
        InUse.SetActive(isInUse && deck.IsComplete);
        Incomplete.SetActive(isOpen && !deck.IsComplete);
        if (isOpen)
            ShowFacts(deck);
        else
            ShowOffer(index);
    }

    void ShowOffer(int index)
    {
        var isNext = index == Run.OpenDeckNum;
        OfferText.Object.SetActive(!isNext);
        Price.Object.SetActive(isNext);
        Price.Show(Run.NeedExtensionDeckNum, User.getTicket(true));
    }

    void ShowFacts(QorDeckInfo deck)
    {
        ShowStrength(deck);
        ReadOnlySpan<int> worn = [deck.WeaponID, deck.AccesID, deck.DressID, deck.PrincessAccesID[0], deck.PrincessAccesID[1], deck.SupporterID];
        for (var i = 0; i < Worn.Length; i++)
        {
            if (worn[i] > 0)
                Worn[i].Show(worn[i], Level(worn[i]));
            else
                Worn[i].Clear();
        }
        QorPartyVerification.ShowDress(DressParam, deck.DressID, Level(deck.DressID), isOwn: true);
        QorPartyVerification.ShowDress(PlayerAccse1, deck.PrincessAccesID[0], Level(deck.PrincessAccesID[0]), isOwn: true);
        QorPartyVerification.ShowAccessory(MyAcce, deck.AccesID, Level(deck.AccesID), isOwn: true);
        SupporterLabel.Text = QorFriendBase.PetSkillOf(deck.SupporterID, Level(deck.SupporterID));
        PrincessSkillName.Text = QorFriendBase.PrincessSkillOf(deck.DressID);
        SkillName.Text = Rules.GetLeaderSkillNameText(deck.WeaponID);
        SkillName2.Text = Rules.GetLeaderSkillNameText(deck.DressID);
        SkillBtnObj.Offer(deck.WeaponID);
        SkillBtnObj2.Offer(deck.DressID);

        Ways.SetActive(!QorPartyScene.IsAdvised);
        EquipRecommendButton.SetActive(QorPartyScene.IsAdvised && deck.WeaponID > 0);
        var trains = !QorPartyScene.IsAdvised && User.GetLevel() >= Run.DrawNPCUpGradeLevel && QorSceneManager.Instance.CanShow(SCENE.MEMBER_UPGRADE);
        for (var i = 0; i < Members.Length; i++)
        {
            Members[i].Show(deck.NpcIDs[i]);
            Training[i].SetActive(trains && deck.NpcIDs[i] > 0);
            Members[i].Transform.LocalPosition = new(Training[i].ActiveSelf ? BesideTraining : 0, 0, 0);
        }
    }

    void ShowStrength(QorDeckInfo deck)
    {
        var hasWeapon = deck.WeaponID > 0;
        SkillIcon.Enabled = SkillLevel.Enabled = hasWeapon;
        if (!hasWeapon)
        {
            Atk.Text = HP.Text = None;
            return;
        }
        User.PartsOfPlayer(deck, out var atk, out var hp);
        (Atk.Text, HP.Text) = ($"{atk:N0}", $"{hp:N0}");
        var job = User.GetJobFromWeaponID(deck.WeaponID);
        QorSkillIconManager.Instance.Alive()?.ApplyIcon(SkillIcon, job, deck.WeaponID);
        SkillLevel.Text = "Lv " + User.GetSkillLevel(job - 1);
    }

    static int Level(int item) => User.GetItemInfo(item)?.itemLevel ?? 0;
}
