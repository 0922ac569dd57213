using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>Once for each copy of its unit that the player owns.</summary>
public class QorBC310ReviveSystem : ReviveSystem
{
    /// <summary>Further lives of a friend's unit.</summary>
    public int friendPlus;

    protected override int CountFor(QorBattleController2 unit) =>
        1 + (unit.IsFriend() ? friendPlus : QorBattleManager.Instance.Alive()?.GetNpcPlusNum(unit.charaJob) ?? 0);
}
