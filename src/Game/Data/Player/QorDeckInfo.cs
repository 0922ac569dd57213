namespace Vantoria.Game.Data.Player;

/// <summary>One saved party: its members, and the equipment of the player and the princess.</summary>
public class QorDeckInfo
{
    public int DeckID;

    /// <summary>Job ids, 0 for an empty place.</summary>
    public int[] NpcIDs = new int[QorCharacterInfo.PartySize];

    public int WeaponID;
    public int AccesID;
    public int DressID;

    public int[] PrincessAccesID = new int[2];

    public int SupporterID;

    /// <summary>No place in the party is empty.</summary>
    internal bool IsComplete => Array.TrueForAll(NpcIDs, id => id > 0);

    public void Init()
    {
        DeckID = WeaponID = AccesID = DressID = SupporterID = 0;
        PrincessAccesID = QorCharacterInfo.NewPrincessAccessories();
        Array.Clear(NpcIDs);
    }

    /// <summary>Whether both have the same members and clothes.</summary>
    internal bool IsLike(QorDeckInfo other) =>
        (WeaponID, AccesID, DressID, SupporterID) == (other.WeaponID, other.AccesID, other.DressID, other.SupporterID)
        && PrincessAccesID.AsSpan().SequenceEqual(other.PrincessAccesID) && NpcIDs.AsSpan().SequenceEqual(other.NpcIDs);

    internal QorDeckInfo Copy()
    {
        var copy = (QorDeckInfo)MemberwiseClone();
        (copy.NpcIDs, copy.PrincessAccesID) = ([.. NpcIDs], [.. PrincessAccesID]);
        return copy;
    }

    /// <summary>Reads a deck from a reply; missing values are kept.</summary>
    public void SetData(JsonTable? ht)
    {
        if (ht == null)
            return;
        ht.Read("deck_id", ref DeckID);
        ht.Read("npc_1", ref NpcIDs[0]);
        ht.Read("npc_2", ref NpcIDs[1]);
        ht.Read("npc_3", ref NpcIDs[2]);
        ht.Read("npc_4", ref NpcIDs[3]);
        ht.Read("weapon", ref WeaponID);
        ht.Read("acces", ref AccesID);
        ht.Read("dress", ref DressID);
        ht.Read("chara_p_acc1", ref PrincessAccesID[0]);
        ht.Read("chara_p_acc2", ref PrincessAccesID[1]);
        ht.Read("suppo", ref SupporterID);
    }
}
