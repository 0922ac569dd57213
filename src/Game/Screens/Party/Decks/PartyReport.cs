namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>Tells the server how the parties were arranged: the player does that in the bunk room, and in the rooms to which it lends them.</summary>
/// <param name="screen">Waits for the reply.</param>
internal sealed class PartyReport(RoomScreen screen)
{
    ServerAnswer? last;

    /// <summary>Index of the party that rides along, as the server knows it.</summary>
    public static int Riding => Math.Max(Run.SelectDeck - 1, 0);

    public static bool IsNew(QorDeckInfo[] decks, int riding) => riding != Riding || decks.Where(IsOther).Any();

    /// <summary>A deck is valid with a weapon, a dress, and an accessory if the player owns one.</summary>
    public static bool LacksEquipment(QorDeckInfo deck) => deck.IsComplete
        && (deck.WeaponID < 1 || deck.DressID < 1 || deck.AccesID < 1 && User.GetAcceItemId() < 1 && OwnsAccessory());

    public ServerAnswer Send(QorDeckInfo[] decks, int riding)
    {
        var before = Run.SelectDeck;
        Run.SelectDeck = riding + 1;
        return last = screen.Ask(answer => QorNetWorkAPI.Instance.ChangeNPCFormation(Rules.CreatePostFormString(decks), code =>
        {
            if (code == ErrorCode.s_OK)
                Tell();
            else
            {
                Run.SelectDeck = before;
                // It may have taken them before, when its answer was lost.
                QorNetWorkVariable.Instance.GetUserDeck(_ => Tell());
            }

            void Tell()
            {
                TellOthers(before);
                answer(code);
            }
        }));
    }

    /// <summary>Before the program rests. A party that is not finished stays on the server as it was.</summary>
    public void SendFinished(QorDeckInfo[] decks, int riding)
    {
        if (last is { Done: false })
            return;
        if (!IsFinished(decks[riding]))
            riding = Riding;
        if (riding != Riding || decks.Where((deck, i) => IsFinished(deck) && IsOther(deck, i)).Any())
            Send(Array.FindAll(decks, IsFinished), riding);
    }

    /// <summary>The same from a room that covers the bunk room, for the parties that wait there.</summary>
    public void SendParked()
    {
        if (Run.Handover.ParkedParties is var (decks, riding))
            SendFinished(decks, riding);
    }

    static bool IsFinished(QorDeckInfo deck) => deck.IsComplete && !LacksEquipment(deck);

    static bool IsOther(QorDeckInfo deck, int index) => !deck.IsLike(User.GetDeckInfo(index));

    static bool OwnsAccessory() =>
        User.InventoryInfoDict.Any(thing => thing.Value.itemNum > 0 && User.GetItemCategory(thing.Key) == (int)ItemCategory.ACCSE);

    static void TellOthers(int before)
    {
        QorBattleManager.Instance.Alive()?.LoadAllPlayerAndPrincess(false);
        if (Run.SelectDeck == before)
            return;
        Rules.ChangeWorldMapBGM(false, null, false);
        Run.CgangeSelectDeck = true;
    }
}
