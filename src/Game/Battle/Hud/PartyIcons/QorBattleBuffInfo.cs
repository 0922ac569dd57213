namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>A line of the list of what strengthens the party in a battle.</summary>
/// <param name="id">An item, or the job of a member.</param>
/// <param name="name">Of a player's character whose bonus it is.</param>
public class QorBattleBuffInfo(QorBattleBuffInfoMenu.BUFFTYPE type, int id, string text, bool npc, string name)
{
    public QorBattleBuffInfoMenu.BUFFTYPE BuffType = type;
    public int ID = id;
    public string Text = text;

    /// <summary>True for a party member, false for a player's character.</summary>
    public bool isNPC = npc;

    public string Name = name;
}
