namespace Vantoria.Game.Battle.Units;

/// <summary>Something dropped, on its way to who collects it.</summary>
public partial class QorDropController2 : Component
{
    /// <summary>Shown when a coin arrives.</summary>
    internal int dispCoin;

    public void SetDisp(bool sw) => throw new NotImplementedException();

    /// <summary>It flies to a thief.</summary>
    public void setOwnerTransform(QorBattleController2? owner, DropItemType type) => throw new NotImplementedException();
}
