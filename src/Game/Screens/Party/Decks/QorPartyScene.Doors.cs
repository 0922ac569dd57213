using System.Collections;

namespace Vantoria.Game.Screens.Party.Decks;

// Ways to other screens. Changes are sent to the server before the player goes to the map or to the tickets; the loft and the training hand the parties back.
public partial class QorPartyScene
{
    const int MissingMemberText = 20000076, MissingEquipmentText = 20000087, TooLowText = 20000039;

    public DeckExtension Extension;

    /// <summary>Tell about the leader skills of the party in the middle.</summary>
    public SkillDetailButton[] Details = [];

    /// <summary>The player's last answer.</summary>
    bool agrees;

    bool HasChanged => SelectDcek != OldDeck || DeckInfo.Where((deck, i) => !deck.IsLike(User.GetDeckInfo(i))).Any();

    /// <summary>The dressing loft, for the party in the middle.</summary>
    public void TapEquipChange()
    {
        if (!CanTap || !QorPartyDeck.IsOpen(NowIndex) || !QorSceneManager.Instance.CanShow(SCENE.EQUIP))
            return;
        Run.Handover.DressParty(DeckInfo, SelectDcek, NowIndex);
        Leave();
    }

    /// <summary>The training of the companion above the button.</summary>
    public void TapNPCEquipChange(SceneObject button)
    {
        if (!CanTap)
            return;
        if (User.GetLevel() < Run.DrawNPCUpGradeLevel)
        {
            PopUps.CreateDialog(DialogType.OK, CloseDialog, TooLowText, [Run.DrawNPCUpGradeLevel.ToString()]);
            return;
        }
        Run.Handover.TrainParty(DeckInfo, SelectDcek, Deck.NpcIDs[Array.IndexOf(Card.Training, button)]);
        Leave();
    }

    /// <summary>The next shelf is to be bought.</summary>
    public void TapDeckUpdateButton()
    {
        if (CanTap && !IsAdvised)
            Extension.Ask();
    }

    internal void GoToTickets() => StartRoutine(SendAndLeave(SCENE.TICKET));

    /// <summary>A new shelf is nailed on, with the party that the server has put there.</summary>
    internal IEnumerator HangShelf()
    {
        var parties = Ask(QorNetWorkAPI.Instance.GetUserDeck);
        yield return parties;
        var index = Run.OpenDeckNum - 1;
        if (parties.IsGranted)
            DeckInfo[index] = User.GetDeckInfo(index).Copy();
        ShowDeck();
        Pulley.Middle.NailOn();
    }

    /// <summary>Goes, unless something is wrong with a party.</summary>
    IEnumerator SendAndLeave(SCENE next)
    {
        if (HasChanged)
        {
            if (Array.FindIndex(DeckInfo, LacksEquipment) is >= 0 and var bare)
            {
                PopUps.CreateDialog(DialogType.OK, CloseDialog, MissingEquipmentText, null);
                Pulley.Turn(bare - NowIndex);
                yield break;
            }
            if (Array.FindIndex(DeckInfo, deck => deck.WeaponID > 0 && !deck.IsComplete) is >= 0 and var incomplete)
            {
                yield return StartRoutine(AskPlayer(MissingMemberText));
                if (!agrees)
                {
                    Pulley.Turn(incomplete - NowIndex);
                    yield break;
                }
            }
            Run.SelectDeck = SelectDcek + 1;
            var sent = Ask(answer => QorNetWorkAPI.Instance.ChangeNPCFormation(Rules.CreatePostFormString(DeckInfo), answer));
            yield return sent;
            if (!sent.IsGranted)
            {
                PutBack();
                yield break;
            }
            TellOthers();
        }
        KeepDecks();
        Run.Handover.NextAddScene = next;
        Leave();
    }

    /// <summary>A deck is valid with a weapon, a dress, and an accessory if the player owns one.</summary>
    static bool LacksEquipment(QorDeckInfo deck) => deck.IsComplete
        && (deck.WeaponID < 1 || deck.DressID < 1 || deck.AccesID < 1 && User.GetAcceItemId() < 1 && OwnsAccessory());

    static bool OwnsAccessory() =>
        User.InventoryInfoDict.Any(thing => thing.Value.itemNum > 0 && User.GetItemCategory(thing.Key) == (int)ItemCategory.ACCSE);

    IEnumerator AskPlayer(int question)
    {
        CallBackType? answer = null;
        PopUps.CreateDialog(DialogType.YES_NO, chosen => answer = chosen, question, null);
        yield return Wait.Until(() => answer != null);
        PopUps.RemoveDialog();
        agrees = answer == CallBackType.YES;
    }

    /// <summary>After an error of the server: restores the parties that it knows.</summary>
    void PutBack()
    {
        Run.SelectDeck = OldDeck + 1;
        for (var i = 0; i < DeckInfo.Length; i++)
            DeckInfo[i] = User.GetDeckInfo(i).Copy();
        Pulley.Show(Pulley.Count, SelectDcek = OldDeck);
    }

    void TellOthers()
    {
        QorBattleManager.Instance.Alive()?.LoadAllPlayerAndPrincess(false);
        if (SelectDcek == OldDeck)
            return;
        Rules.ChangeWorldMapBGM(false, null, false);
        Run.CgangeSelectDeck = true;
    }

    void KeepDecks()
    {
        for (var i = 0; i < DeckInfo.Length; i++)
        {
            if (!DeckInfo[i].IsComplete)
                DeckInfo[i].Init();
            DeckInfo[i].DeckID = i + 1;
            User.SetDeckInfo(DeckInfo[i], i);
        }
    }

    static void CloseDialog(CallBackType answer) => PopUps.RemoveDialog();

    static QorPopUpManager PopUps => QorPopUpManager.Instance;
}
