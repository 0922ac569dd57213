using CHANGE_TYPE = Vantoria.Game.Data.Running.QorCasinoInfo.CHANGE_TYPE;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Parameters that one screen over the map leaves for the next: the next screen, and its subject.</summary>
internal sealed class ScreenHandover
{
    /// <summary>The party screen has parked nothing.</summary>
    const int None = -1;

    static readonly Dictionary<SCENE, CHANGE_TYPE> casinoScreens = new()
    {
        [SCENE.CASINO_ENTRANCE] = CHANGE_TYPE.ENTRANCE,
        [SCENE.CASINO_SLOT] = CHANGE_TYPE.SLOT,
        [SCENE.CASINO_POKER] = CHANGE_TYPE.POKER,
        [SCENE.CASINO_PRIZE] = CHANGE_TYPE.PRIZE,
    };

    /// <summary>The screen that opens when the present one is left. Setting another one clears the earlier parameters.</summary>
    public SCENE NextAddScene
    {
        get;
        set
        {
            field = value;
            PartySceneCharaID = MemberPlusUpGradeCharaID = MixedItemCategory = sought = 0;
        }
    } = SCENE.STAGE_SELECT;

    /// <summary>The decks that the party screen works on, kept while another screen covers it, and the one that it showed.</summary>
    public QorDeckInfo[] TempDeckInfo { get; private set; } = [];

    /// <inheritdoc cref="TempDeckInfo"/>
    public int SelectOldDeck { get; private set; } = None;

    /// <summary>The deck whose equipment is changed.</summary>
    public int SelectEquipChangeDeck { get; private set; }

    /// <summary>Job of the companion to train, set by the screen that opens the training; 0 for none.</summary>
    int PartySceneCharaID { get; set; }

    /// <inheritdoc cref="PartySceneCharaID"/>
    int MemberPlusUpGradeCharaID { get; set; }

    /// <summary>The last result of the kitchen: for the player the category of the weapon, for a companion their job.</summary>
    int MixedItemCategory { get; set; }

    /// <summary>The thing for which the loft opens; 0 for none.</summary>
    int sought;

    /// <summary>The party screen lends one of its decks to the dressing loft.</summary>
    public void DressParty(QorDeckInfo[] decks, int shown, int dressed)
    {
        Park(decks, shown);
        (NextAddScene, SelectEquipChangeDeck) = (SCENE.EQUIP, dressed);
    }

    /// <summary>Hands the party screen's decks over to the training.</summary>
    /// <param name="member">0 for the list of all.</param>
    public void TrainParty(QorDeckInfo[] decks, int shown, int member)
    {
        Park(decks, shown);
        (NextAddScene, PartySceneCharaID) = (SCENE.MEMBER_UPGRADE, member);
    }

    /// <summary>The gift boxes open, and lead back to where they stand: the training, or else the map.</summary>
    public void OpenGifts()
    {
        Park([], None);
        NextAddScene = NextAddScene == SCENE.MEMBER_PLUS_ONE ? SCENE.MEMBER_UPGRADE : SCENE.STAGE_SELECT;
    }

    /// <summary>A companion has opened a gift box, and can be trained further.</summary>
    public void TrainAfterGift(int member) => (NextAddScene, MemberPlusUpGradeCharaID) = (SCENE.MEMBER_UPGRADE, member);

    /// <summary>The kitchen has made a weapon for the player.</summary>
    public void WearWhatWasMade(int category, int weapon) => LookFor(category, weapon);

    /// <summary>The loft opens on the page of the wardrobe on which a thing hangs.</summary>
    public void LookFor(int category, int thing) => (NextAddScene, MixedItemCategory, sought) = (SCENE.EQUIP, category, thing);

    /// <summary>The training opens with the weapons for a companion.</summary>
    public void Arm(int member) => (NextAddScene, MixedItemCategory) = (SCENE.MEMBER_UPGRADE, member);

    /// <summary>Opens the dressing loft after the draws, to put on a drawn item.</summary>
    public void WearWhatWasDrawn() => NextAddScene = SCENE.JUMP_EQUIP;

    /// <summary>The loft opens, and knows from now on where it is left to.</summary>
    /// <returns>Whether it dresses a deck of the party screen; if not, the thing that it opens for, and its category, or 0.</returns>
    public (bool IsParty, int Category, int Thing) OpenLoft()
    {
        var (category, thing, isParty) = (MixedItemCategory, sought, NextAddScene == SCENE.EQUIP && MixedItemCategory == 0);
        Return(isParty);
        return (isParty, category, thing);
    }

    /// <summary>Opens the training and remembers which screen it returns to.</summary>
    /// <returns>The trained member, or 0 for a list of all; true when a new weapon waits for the member; true when the party screen is
    /// covered.</returns>
    public (int Member, bool HasNewWeapon, bool IsParty) OpenTraining()
    {
        var (member, hasNewWeapon) = (Math.Max(Math.Max(PartySceneCharaID, MemberPlusUpGradeCharaID), MixedItemCategory), MixedItemCategory != 0);
        var isParty = NextAddScene == SCENE.MEMBER_UPGRADE && SelectOldDeck != None && MemberPlusUpGradeCharaID == 0 && !hasNewWeapon;
        Return(isParty);
        return (member, hasNewWeapon, isParty);
    }

    /// <summary>The decks of the party screen and the one that it showed, while another screen covers it; otherwise null.</summary>
    public (QorDeckInfo[] Decks, int Shown)? ParkedParties =>
        NextAddScene == SCENE.MEMBER_CHANGE && SelectOldDeck != None ? (TempDeckInfo, SelectOldDeck) : null;

    /// <summary>Returns the parked decks when the party screen opens again.</summary>
    /// <returns>Its decks as the screen that covered it has left them, and the one that it showed; null when the player comes from the map.</returns>
    public (QorDeckInfo[] Decks, int Shown)? OpenParty()
    {
        var parked = ParkedParties;
        Park([], None);
        Return(isParty: false);
        return parked;
    }

    /// <summary>The casino screen that is open; null for any other.</summary>
    public CHANGE_TYPE? CasinoScreen() => casinoScreens.TryGetValue(QorSceneManager.Instance.GetNowScene(), out var screen) ? screen : null;

    /// <summary>The shop was opened from that casino screen, and leads back to it.</summary>
    public void ReturnToCasino(CHANGE_TYPE from)
    {
        foreach (var (scene, screen) in casinoScreens)
        {
            if (screen == from)
                NextAddScene = scene;
        }
    }

    void Park(QorDeckInfo[] decks, int shown) => (TempDeckInfo, SelectOldDeck) = (decks, shown);

    void Return(bool isParty) => NextAddScene = isParty ? SCENE.MEMBER_CHANGE : SCENE.STAGE_SELECT;
}
