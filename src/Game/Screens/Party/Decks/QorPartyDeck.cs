using System.Collections;

namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A shelf on which a party sits. One that is not the player's yet is bare planks; the next to be had hangs there with its price.</summary>
public class QorPartyDeck : Component
{
    const int NumberText = 4000163;

    const string Knock = "P_SE_Bounce_Wood_1";

    const int Knocks = 4;

    /// <summary>Seconds between two knocks.</summary>
    const float KnockTime = 0.22f;

    /// <summary>The player's seat in the middle comes first, then those of the companions from left to right.</summary>
    public ShelfSeat[] Seats = [];

    /// <summary>The names of a party.</summary>
    public SceneObject Places;

    public Label DeckNO, DeckTicketNum;

    /// <summary>The price.</summary>
    public SceneObject DeckUpdateButton;

    /// <summary>The planks shake at a knock, and dust rises at the last one.</summary>
    public RotationTween Shake;
    public ScaleTween Dust;
    public AlphaTween DustFades;

    readonly QorAvatar?[] standing = new QorAvatar?[QorCharacterInfo.PartySize + 1];
    readonly ShelfSeat.Sitter[] sitters = new ShelfSeat.Sitter[QorCharacterInfo.PartySize + 1],
        before = new ShelfSeat.Sitter[QorCharacterInfo.PartySize + 1];

    /// <summary>Which party, from 0; -1 for a shelf that hangs in reserve.</summary>
    internal int Index { get; private set; } = -1;

    internal static bool IsOpen(int index) => index < Run.OpenDeckNum;

    /// <summary>Shows a party, also after changes to it: members whose place has changed jump there.</summary>
    internal void SetDeck(int index, QorDeckInfo deck)
    {
        Index = index;
        var isOpen = IsOpen(index);
        Places.SetActive(isOpen);
        foreach (var seat in Seats)
            seat.Object.SetActive(isOpen);
        DeckNO.Object.SetActive(!isOpen);
        DeckNO.Text = Tables.GetText(NumberText).Replace("%d", (index + 1).ToString());
        DeckUpdateButton.SetActive(index == Run.OpenDeckNum);
        DeckTicketNum.Text = Run.NeedExtensionDeckNum.ToString();
        Seat(deck);
    }

    /// <summary>The seat whose companion is being chosen; -1 for none.</summary>
    internal void Mark(int place)
    {
        for (var i = 0; i < Seats.Length; i++)
            Seats[i].Mark.SetActive(i == place + 1 && place >= 0);
    }

    /// <summary>Brings the next of the party.</summary>
    /// <returns>False when all members are seated.</returns>
    internal bool BringNext()
    {
        foreach (var seat in Seats)
        {
            if (seat.IsComing)
                return true;
            if (!seat.IsAwaited)
                continue;
            seat.Bring();
            return true;
        }
        return false;
    }

    /// <summary>Called when the deck has just been bought.</summary>
    internal void NailOn() => StartRoutine(Nail());

    void Seat(QorDeckInfo deck)
    {
        sitters.CopyTo(before, 0);
        sitters[0] = deck.WeaponID > 0 ? new(User.GetJobFromWeaponID(deck.WeaponID), deck.WeaponID, IsMember: false) : default;
        for (var i = 0; i < deck.NpcIDs.Length; i++)
        {
            var member = deck.NpcIDs[i];
            sitters[i + 1] = member > 0 ? new(member, Rules.GetNPCWeapon(member, User.GetItemInfo(member)?.itemLevel ?? 1), IsMember: true) : default;
        }
        for (var i = 0; i < Seats.Length; i++)
            standing[i] = Seats[i].GetUp(sitters[i]);
        for (var i = 0; i < Seats.Length; i++)
        {
            Seats[i].Give(sitters[i], i == 0 ? User.getUserName() : sitters[i].Job > 0 ? Tables.GetItemNameFromID(sitters[i].Job) : "");
            var from = sitters[i].Job > 0 && Seats[i].IsAwaited ? Array.IndexOf(before, sitters[i]) : -1;
            if (from < 0 || standing[from].Alive() is not { } free)
                continue;
            standing[from] = null;
            Seats[i].JumpHere(free);
        }
        foreach (var left in standing)
            QorAvatarManager.Instance.Alive()?.DestroyAvatar(left.Alive());
        Array.Clear(standing);
    }

    IEnumerator Nail()
    {
        for (var i = 0; i < Knocks; i++)
        {
            // The nail is in: each knock is a little higher.
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Knock, 1, 1 + i * 0.12f);
            Shake.Restart();
            yield return Wait.Seconds(KnockTime);
        }
        Dust.Object.SetActive(true);
        Dust.Restart();
        DustFades.Restart();
        yield return Wait.Seconds(DustFades.Duration);
        Dust.Object.SetActive(false);
    }
}
