namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A party may name things that have been sold, cooked or sent away meanwhile: their places are free.</summary>
internal static class OwnedThings
{
    public static void Clean(QorDeckInfo deck)
    {
        Check(ref deck.WeaponID);
        Check(ref deck.AccesID);
        Check(ref deck.DressID);
        Check(ref deck.SupporterID);
        foreach (ref var goods in deck.PrincessAccesID.AsSpan())
            Check(ref goods);
        foreach (ref var member in deck.NpcIDs.AsSpan())
            // An evolved job may be gone, but not its companion.
            Check(ref member, Rules.ChangeTransJobIDtoNormalJobID(member));

        void Check(ref int thing, int origin = 0)
        {
            if (thing < 1 || User.GetItemNumInfo(thing) > 0 || User.GetItemNumInfo(origin) > 0)
                return;
            Log.Warn($"Party {deck.DeckID} names {thing}, which the player no longer has");
            thing = 0;
        }
    }
}
