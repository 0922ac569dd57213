namespace Vantoria.Game.Screens.Party;

/// <summary>Lets the player choose supporter, place and help of a search.</summary>
public partial class QorSearchSelectList : Component
{
    /// <summary>After the inventory has changed.</summary>
    public void CreateItemList() { }
}
