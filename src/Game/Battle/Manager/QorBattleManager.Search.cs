/*
 * Gives skills and units one place to ask which units stand in an area, which may be targets and
 * which have weak points. The methods hand their arguments on unchanged and return the answer as
 * it comes, so the rules of a search are changed in UnitSearch, and callers here notice nothing.
 */
namespace Vantoria.Game.Battle.Manager;

// Forwards to <see cref="UnitSearch"/> for skills and units.
public partial class QorBattleManager
{
    public enum SearchUnitAreaMode
    {
        Sphere = 0,
        Box = 1,
    }

    public enum SearchUnitSortMode
    {
        None = 0,
        Random = 1,
        MinLength = 2,
        MaxLength = 3,
    }

    internal UnitSearch UnitSearch => field ??= new(this);

    public List<int> SearchUnit(SearchUnitAreaMode areaMode, Vector3 pos, Vector3 size, Vector3 basePos, SearchUnitSortMode sortMode,
        bool player, bool enemy, bool coin, bool item) => UnitSearch.In(areaMode, pos, size, basePos, sortMode, player, enemy, coin, item);

    public int CheckAliveEnemyCount() => UnitSearch.CountLivingEnemies();

    public Collider? IsHitEnemys(int instanceId, Vector3 position, float radius) => UnitSearch.EnemyInTheWay(instanceId, position, radius);

    /// <summary>
    /// Null is not filtered here; it is handed on for UnitSearch to judge.
    /// </summary>
    public bool IsSearchedTargetUnit(QorBattleController2? unit) => UnitSearch.CanBeTarget(unit);

    public bool IsSearchedTargetUnitId(int unitId) => UnitSearch.CanBeTarget(unitId);

    public bool IsInvalidWeakPointPopEnemyId(QorBattleController2? target) => UnitSearch.HidesWeakPoints(target);

    /// <summary>
    /// Shares HasWeakPoint with the method below; only the shown flag tells the two questions
    /// apart.
    /// </summary>
    public bool IsWeakPointEnemy(QorBattleController2? bc) => UnitSearch.HasWeakPoint(bc, shown: false);

    public bool IsWeakPointEnemyIsDisply(QorBattleController2? bc) => UnitSearch.HasWeakPoint(bc, shown: true);
}
