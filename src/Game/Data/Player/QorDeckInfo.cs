namespace Vantoria.Game.Data.Player;

/// <summary>One saved party: its members, and the equipment of the player and the princess.</summary>
public partial class QorDeckInfo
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
}
