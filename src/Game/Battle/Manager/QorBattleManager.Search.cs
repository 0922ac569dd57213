namespace Vantoria.Game.Battle.Manager;

// Finds units for skills.
public partial class QorBattleManager
{
    /// <summary>Enemies whose weak points do not show.</summary>
    internal readonly List<int> m_InvalidWeakPointPopEnemyIdList = [622044];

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

    public List<int> SearchUnit(SearchUnitAreaMode areaMode, Vector3 pos, Vector3 size, Vector3 basePos, SearchUnitSortMode sortMode, bool player, bool enemy,
        bool coin, bool item) => throw new NotImplementedException();

    public int CheckAliveEnemyCount() => throw new NotImplementedException();

    public Collider? IsHitEnemys(int instanceId, Vector3 position, float radius) => throw new NotImplementedException();

    public bool IsSearchedTargetUnit(QorBattleController2? unit) => throw new NotImplementedException();

    public bool IsSearchedTargetUnitId(int unitId) => throw new NotImplementedException();

    public bool IsInvalidWeakPointPopEnemyId(QorBattleController2? target) => throw new NotImplementedException();

    public bool IsWeakPointEnemy(QorBattleController2? bc) => throw new NotImplementedException();

    public bool IsWeakPointEnemyIsDisply(QorBattleController2? bc) => throw new NotImplementedException();
}
