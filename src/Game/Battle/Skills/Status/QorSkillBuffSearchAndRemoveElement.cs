namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Looks for a unit that wears one of the effects, and takes them away from it.</summary>
public class QorSkillBuffSearchAndRemoveElement : QorSkillBuffRemoveElement
{
    public QorBattleManager.SearchUnitAreaMode areaMode;
    public Vector3 areaSize = Vector3.One;
    public float areaRadius;
    public QorBattleManager.SearchUnitSortMode sortMode = QorBattleManager.SearchUnitSortMode.MinLength;
    public bool searchPlayer, searchEnemy, searchCoin, searchItem;

    public override void RunElement()
    {
        if (IsLive)
            RemoveBuff(SearchAndRemoveTarget());
    }

    QorBattleController2? SearchAndRemoveTarget()
    {
        var place = Transform.Position;
        var size = areaMode == QorBattleManager.SearchUnitAreaMode.Sphere ? new(areaRadius, 0, 0) : areaSize;
        var found = QorBattleManager.Instance.Alive()?.UnitSearch.In(areaMode, place, size, place, sortMode, searchPlayer,
            searchEnemy, searchCoin, searchItem, waiting: true);
        // Its owner is always the nearest, and would leave nothing for friends.
        return (found ?? []).Select(id => QorSkillPoolManager.Instance.GetBattleController(id)).OrderBy(unit => unit == parentBattleController)
            .FirstOrDefault(unit => unit != null && unit.IsRunning() && unit.IsBuff(targetBuffTypes) != BuffType.None);
    }
}
