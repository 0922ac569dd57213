/*
 * Makes a ring of bells under one root, moves that root with a node of the tower, and passes
 * switching and pausing on to the bells, which do their own circling. Init has to come first with
 * a master: until then the state is None and SetEnable does nothing. FrameStep then carries the
 * root along, whatever the state.
 */
namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Four hand bells about their tower. They take no part in the fight.</summary>
public class QorEvaRSHopperManager : UnitPart
{
    public SceneObject? RSHopperPrefab;

    /// <summary>Has the bells, and follows a node of the tower.</summary>
    public Transform? unitRoot;

    /// <summary>Offset from that node; z turns with the tower.</summary>
    public Vector3 rootOffset;
    public string rootNodeName = "";

    /// <summary>Start angle of each bell around the tower, in degrees.</summary>
    public float[] startAngle = [-5, 55, 230, 305];

    /// <summary>Centre of each bell's orbit, and its tilt.</summary>
    public Vector3[] unitBasePosArray =
    [
        new(2.23f, -.586f, 1.533f), new(-.35f, .011f, 2.517f), new(-.423f, -.241f, 2.579f), new(-4.04f, 1.875f, 2.334f),
    ];
    /// <summary>
    /// Y lasts only until Init, where the start angle replaces it: the second bell keeps its tilt
    /// of 30.867 and 7.631, but its -12.953 becomes 55.
    /// </summary>
    public Vector3[] unitAngleArray = [new(20.443f, 13.646f, 6.863f), new(30.867f, -12.953f, 7.631f), new(-5.345f, 4.522f, -3.01f), new(0, -20, 0)];

    readonly List<QorEvaRSHopperConrtoller> myUnits = [];

    QorBattleController2? masterBC;
    Transform? rootNode;

    public enum State
    {
        None = 0,
        StandBy = 1,
        Active = 2,
    }

    [field: Passing]
    public State MyState { get; private set; }

    public void Init(QorBattleController2? master)
    {
        MyState = State.None;
        if (master == null)
            return;
        masterBC = master;
        rootNode = master.GetAvatar()?.GetNode(rootNodeName);
        // The length of startAngle sets the number of bells, so both placing arrays need at least
        // as many entries. A repeated Init makes only those still missing and starts the others
        // again; without prefab or root the loop ends at once.
        while (myUnits.Count < startAngle.Length && SpawnRSHopper(myUnits.Count) is { } bell)
            myUnits.Add(bell);
        for (var i = 0; i < myUnits.Count; i++)
            myUnits[i].Init(master, startAngle[i]);
        MyState = State.StandBy;
    }

    public void SetEnable(bool enable)
    {
        if (MyState == State.None)
            return;
        for (var i = 0; i < myUnits.Count; i++)
        {
            myUnits[i].SetEnable(enable);
            myUnits[i].ResetAngle(startAngle[i]);
        }
        MyState = enable ? State.Active : State.StandBy;
    }

    internal override void FrameStep()
    {
        // Only the position follows, not the rotation. Facing left, an offset z of 1 becomes -1,
        // which keeps the bells on the same side of the tower.
        if (rootNode.Alive() is { } node && masterBC.Alive() is { } master)
            unitRoot.Alive()?.Position = node.Position + (master.CheckRightDirection() ? rootOffset : rootOffset with { Z = -rootOffset.Z });
    }

    internal override void SetDisplay(bool on) => unitRoot.Alive()?.Object.SetActive(on);

    internal override void HitStop(bool on)
    {
        if (on)
            Pause();
        else
            Resume();
    }

    public void Pause() => myUnits.ForEach(bell => bell.Pause());

    public void Resume() => myUnits.ForEach(bell => bell.Resume());

    QorEvaRSHopperConrtoller? SpawnRSHopper(int number)
    {
        if (RSHopperPrefab == null || unitRoot.Alive() is not { } root)
            return null;
        var bell = Objects.Instantiate(RSHopperPrefab, root);
        (bell.Transform.LocalScale, bell.Transform.LocalPosition, bell.Transform.LocalEuler) =
            (Vector3.One, unitBasePosArray[number], unitAngleArray[number]);
        return bell.Get<QorEvaRSHopperConrtoller>();
    }
}
