using System.Collections;

namespace Vantoria.Game.Screens.Party.Decks;

// Ways to other screens. Changes are sent to the server before the player goes to the map or to the tickets; the loft and the training hand the
// parties back.
public partial class QorPartyScene
{
    const int MissingMemberText = 20000076, MissingEquipmentText = 20000087, TooLowText = 20000039;

    public DeckExtension Extension;

    /// <summary>Tell about the leader skills of the party in the middle.</summary>
    public SkillDetailButton[] Details = [];

    /// <summary>The player's last answer.</summary>
    bool agrees;

    PartyReport Report => field ??= new(this);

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
        if (PartyReport.IsNew(DeckInfo, SelectDcek))
        {
            if (Array.FindIndex(DeckInfo, PartyReport.LacksEquipment) is >= 0 and var bare)
            {
                PopUps.CreateDialog(DialogType.OK, CloseDialog, MissingEquipmentText, null);
                Pulley.Turn(bare - NowIndex);
                yield break;
            }
            if (Array.FindIndex(DeckInfo, deck => deck.WeaponID > 0 && !deck.IsComplete) is >= 0 and var incomplete)
            {
                // The question is about the party that one sees.
                Pulley.Turn(incomplete - NowIndex);
                yield return Wait.Until(() => !Pulley.IsMoving);
                yield return StartRoutine(AskPlayer(MissingMemberText));
                if (!agrees)
                    yield break;
            }
            var sent = Report.Send(DeckInfo, SelectDcek);
            yield return sent;
            if (!sent.IsGranted)
            {
                PutBack();
                yield break;
            }
        }
        KeepDecks();
        Run.Handover.NextAddScene = next;
        Leave();
    }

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
        for (var i = 0; i < DeckInfo.Length; i++)
            DeckInfo[i] = User.GetDeckInfo(i).Copy();
        Pulley.Show(Pulley.Count, SelectDcek = PartyReport.Riding);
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
