namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>A line in the list of the party's bonuses.</summary>
/// <param name="id">Id of an item, or the job of a member.</param>
/// <param name="name">Name of the player's character who has the bonus.</param>
public class QorBattleBuffInfo(QorBattleBuffInfoMenu.BUFFTYPE type, int id, string text, bool npc, string name)
{
    public QorBattleBuffInfoMenu.BUFFTYPE BuffType = type;
    public int ID = id;
    public string Text = text;

    /// <summary>True for a party member, false for a player's character.</summary>
    public bool isNPC = npc;

    public string Name = name;
}
