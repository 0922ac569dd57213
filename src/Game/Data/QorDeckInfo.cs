namespace Vantoria.Game.Data;

/// <summary>One saved party: its members and what the player and the princess wear in it.</summary>
public class QorDeckInfo
{
    public int DeckID;

    /// <summary>Job ids, 0 for an empty place.</summary>
    public int[] NpcIDs = new int[QorCharacterInfo.PartySize];

    public int WeaponID;
    public int AccesID;
    public int DressID;

    /// <summary>Made by <see cref="Init"/>.</summary>
    public int[] PrincessAccesID;

    public int SupporterID;

    public void Init() => throw new NotImplementedException();

    /// <summary>Takes a deck from a reply; what the reply leaves out stays.</summary>
    public void SetData(JsonTable? ht) => throw new NotImplementedException();
}
