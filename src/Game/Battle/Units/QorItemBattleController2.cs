namespace Vantoria.Game.Battle.Units;

/// <summary>An item that a unit can be shot into.</summary>
public partial class QorItemBattleController2 : QorBattleController2
{
    internal int itemIndex;
    internal string itemAssetPath = "";
}
