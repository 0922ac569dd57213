namespace Vantoria.Game.Screens.Upgrade;

/// <summary>One of the items that the hammer upgrades together.</summary>
public partial class QorSelectItemDetail
{
    public List<QorItemIconData> UseMaterialList = [];
}
