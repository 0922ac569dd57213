namespace Vantoria.Game.Battle.Hud.Aiming;

// The trail: dots behind the unit that flies, and a mark where the player used its skill. The last trail stays until the next shot has ended.
public partial class QorBattleShotLineManagerGUI
{
    /// <summary>Index in the list of templates; the earlier ones are dots.</summary>
    const int TapMark = 4;

    public SceneObject?[] trailTemplates = [];

    public Transform? trailGroup;

    /// <summary>Between two dots.</summary>
    public float pointInterval = 0.75f;

    Transform? targetUnit;
    float targetUnitOffsetY;

    /// <summary>Position of the last dot.</summary>
    Vector3 oldpos;

    int nowGroupIndex;

    /// <summary>The unit is inside of a wormhole.</summary>
    bool isStopShotLine;

    // Pool of removed dots and marks, by template: each shot needs new ones.
    readonly List<SceneObject>[] spare = [[], [], [], [], []];
    readonly List<(SceneObject Dot, int Kind)>[] shown = [[], []];

    public void SetTarget(QorPlayerBattleController2 unit)
    {
        isStopShotLine = false;
        (targetUnit, oldpos, targetUnitOffsetY) = (unit.Transform, unit.Transform.Position, unit.GetShotLineOffsetY());
        nowGroupIndex ^= 1;
        Clear(nowGroupIndex);
    }

    public void ResetTarget()
    {
        if (targetUnit != null)
            Clear(nowGroupIndex ^ 1);
        targetUnit = null;
    }

    public void Tap()
    {
        if (targetUnit.Alive() is not { Object.Active: true } unit)
            return;
        setPoint(unit.Position, TapMark);
        ResetTarget();
    }

    public void StopShotLine() => isStopShotLine = true;

    public void ReStartShotLine() => isStopShotLine = false;

    public void SetShotLinePos(float x, float y, float z) => oldpos = new(x, y, z);

    public void DelAllShotLine()
    {
        Clear(0);
        Clear(1);
        targetUnit = null;
        nowGroupIndex = 0;
        ClearNavigate();
    }

    void FollowUnit()
    {
        if (isStopShotLine || targetUnit.Alive() is not { Object.Active: true } unit || pointInterval <= 0)
            return;
        var way = unit.Position - oldpos;
        var dots = (int)(way.Length() / pointInterval);
        if (dots < 1)
            return;
        var step = Maths.Normal(way) * pointInterval;
        for (var i = 0; i < dots; i++)
        {
            oldpos += step;
            setPoint(oldpos, Rand.Aside.Range(0, TapMark));
        }
    }

    void setPoint(Vector3 at, int kind)
    {
        if (kind >= trailTemplates.Length || trailTemplates[kind].Alive() is not { } template )
            return;
        SceneObject dot;
        if (spare[kind] is [.., var last])
        {
            spare[kind].RemoveAt(spare[kind].Count - 1);
            dot = last;
            dot.SetActive(true);
        }
        else
        {
            dot = Instantiate(template, trailGroup);
        }
        dot.Transform.Position = at + new Vector3(0, targetUnitOffsetY, 0);
        shown[nowGroupIndex].Add((dot, kind));
    }

    void Clear(int group)
    {
        foreach (var (dot, kind) in shown[group])
        {
            if (dot == null)
                continue;
            dot.SetActive(false);
            spare[kind].Add(dot);
        }
        shown[group].Clear();
    }
}
