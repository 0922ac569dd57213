namespace Vantoria.Game.Battle.Skills;

// Sorts found targets into the order in which they are hit.
public partial class QorSkillBaseElement2
{
    const int MostFound = 64;

    static readonly SortPriorityHitComparer sortPriorityHitComparer = new();

    /// <summary>Triggers of the stage's gimmicks can't be hit.</summary>
    public bool CheckGimmickTrigger(Collider col) => col.IsTrigger && col.Object.Layer == (int)Layer.Gimmick;

    /// <summary>Ids of the units that were found, in the order in which they are struck; null when there is none.</summary>
    public int[]? SortDidazi(Dictionary<int, Collider> id2hit) => Sorted(id2hit);

    public int[]? SortDidazi(Dictionary<int, Vector3> id2hit) => Sorted(id2hit);

    public int[]? SortDidazi(Dictionary<int, Vector4> id2hit) => Sorted(id2hit);

    int[]? Sorted<T>(Dictionary<int, T> found) => found.Count == 0 ? null : SortPriorityHit([.. found.Keys]);

    /// <summary>Units that draw hits come first, the strongest of them before the others; sorts the list itself.</summary>
    int[]? SortPriorityHit(int[]? idArray)
    {
        if (idArray == null || idArray.Length == 0 || QorSkillPoolManager.Instance is not { } pool)
            return idArray;

        var first = 0;
        Span<int> priorities = idArray.Length <= MostFound ? stackalloc int[idArray.Length] : new int[idArray.Length];
        for (var i = 0; i < idArray.Length; i++)
        {
            if (pool.GetBattleController(idArray[i]) is not { } unit || !unit.CheckFeature(UnitFeature.PriorityHit))
                continue;
            (idArray[i], idArray[first]) = (idArray[first], idArray[i]);
            priorities[first++] = unit.GetHitPriority();
        }
        priorities[..first].Sort(idArray.AsSpan(0, first), sortPriorityHitComparer);
        return idArray;
    }

    /// <summary>Highest first.</summary>
    public class SortPriorityHitComparer : IComparer<int>
    {
        public int Compare(int x, int y) => y.CompareTo(x);
    }
}
