namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>A counter in the column left of a unit's bar.</summary>
public class LeftSideObject
{
    /// <summary>The smallest stands lowest.</summary>
    public int priority;

    public SceneObject? rootObject;

    public void Init() => rootObject.Alive()?.SetActive(false);

    /// <summary>Places without a counter come last.</summary>
    public static int Compare(LeftSideObject? x, LeftSideObject? y) => Rank(x).CompareTo(Rank(y));

    static (int, int) Rank(LeftSideObject? counter) => counter == null ? (2, 0) : counter.rootObject == null ? (1, 0) : (0, counter.priority);
}
