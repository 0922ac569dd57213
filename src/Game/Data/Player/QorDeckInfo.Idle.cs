namespace Vantoria.Game.Data.Player;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorDeckInfo
{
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
