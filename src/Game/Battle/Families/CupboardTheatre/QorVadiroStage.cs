namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Directs a troupe: the parts and doors of its members, the order of their entrances, and one attack at a time.</summary>
public partial class QorVadiroStage : QorStageParticleStop
{
    /// <summary>Number of costumes, and of members who are on stage at once.</summary>
    public int m_MaxClaraDoll, m_MaxInBattleClaraDoll;

    /// <summary>
    /// Camera settings for the first member's entrance, drop and return, with their seconds. They are used once in each turn of the enemies.
    /// </summary>
    public QorBattleCameraFocusInfo m_CameraFocusForStartLeadEnter = new(), m_CameraFocusForDrop = new(), m_CameraFocusForBack = new();
    public float m_WaitTimeCameraFocusForStartLeadEnter, m_WaitTimeCameraFocusForDrop, m_WaitTimeCameraFocusForBack;

    /// <summary>Seconds from one member to the next.</summary>
    public float m_DelayTimeForStartLeadEnter, m_DelayTimeForDrop;

    /// <summary>The view of the camera when all members have entered.</summary>
    public Vector3 m_CameraFocusPositionForEndLeadEnter;
    public float m_CameraFocusHokanTimeForEndLeadEnter, m_WaitTimeCameraFocusForEndLeadEnter;

    /// <summary>Along the stage, from the princess.</summary>
    public float[] m_BackDistanceMinMax = [0, 0];

    /// <summary>Doors lie so far from the edges of the picture, and so high in it.</summary>
    static readonly Vector3 firstDoor = new(0.1f, 0.1f, 0.1f), lastDoor = new(0.9f, 0.75f, 0.9f);

    readonly List<int> usedLooks = [], usedDrops = [], usedBacks = [];
    readonly List<Vector3> drops = [], backs = [];
    readonly HashSet<QorBattleCameraFocusInfo> shown = [];
    float waitForDrop;
    int entered, idleMotion = -1;

    /// <summary>Others wait until it has been.</summary>
    public bool IsSomeoneAttacking { get; set; }

    public override void NotifyStartEnemy2ndSkill()
    {
        foreach (var places in (ReadOnlySpan<List<Vector3>>)[drops, backs])
            places.Clear();
        usedDrops.Clear();
        usedBacks.Clear();
        shown.Clear();
        (m_WaitTimeCameraFocusForStartLeadEnter, waitForDrop, entered) = (0, 0, 0);
    }

    /// <summary>-1 where there are no parts.</summary>
    public int GetUnusedClaraDollIndex() => Draw(usedLooks, m_MaxClaraDoll);

    /// <summary>0 and 1 in turn.</summary>
    public int GetIdleMotionIndex() => idleMotion = idleMotion < 0 ? Rand.Range(0, 2) : 1 - idleMotion;

    /// <summary>A door that is still free; nowhere when there is none.</summary>
    public Vector3 GetDropPosition()
    {
        if (drops.Count == 0)
            CreateDropPositions();
        return Draw(usedDrops, drops.Count) is >= 0 and var place ? drops[place] : Vector3.Zero;
    }

    public float GetWaitTimeForStartLeadEnter() => Next(ref m_WaitTimeCameraFocusForStartLeadEnter, m_DelayTimeForStartLeadEnter);

    public float GetWaitTimeForDrop() => Next(ref waitForDrop, m_DelayTimeForDrop);

    // Each returns the seconds for which to wait.

    public float SetCameraFocusForStartLeadEnter(QorBattleController2? bc) =>
        Show(bc, m_CameraFocusForStartLeadEnter, m_WaitTimeCameraFocusForStartLeadEnter);

    public float SetCameraFocusForDrop(QorBattleController2? bc) => Show(bc, m_CameraFocusForDrop, m_WaitTimeCameraFocusForDrop);

    public float SetCameraFocusForBack(QorBattleController2? bc) => Show(bc, m_CameraFocusForBack, m_WaitTimeCameraFocusForBack);

    /// <summary>Counts a member that has come on; the camera waits for the last one.</summary>
    public float SetCameraFocusForEndLeadEnter(QorBattleController2? bc)
    {
        if (bc != null && QorBattleManager.Instance.Alive() is { } battle && ++entered == Math.Min(TroupeOf(battle), m_MaxInBattleClaraDoll))
        {
            battle.battleCameraScr.Alive()?.SetAutoCameraToPosition(m_CameraFocusPositionForEndLeadEnter,
                m_CameraFocusHokanTimeForEndLeadEnter, false, false, Qor2DCameraController.EndLimitMode.None);
        }
        return m_WaitTimeCameraFocusForEndLeadEnter;
    }

    /// <summary>Not every act uses all members.</summary>
    static int TroupeOf(QorBattleManager battle) => battle.enemyUnits.Count(unit => unit.Alive() is QorClaraDollsEnemyBattleController);

    /// <summary>Side by side, from the right edge of the picture to the left one.</summary>
    void CreateDropPositions()
    {
        if (QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.GetCamera().Alive() is not { } camera)
            return;
        var (left, right) = (camera.ViewportToWorld(firstDoor), camera.ViewportToWorld(lastDoor));
        var step = (right.Z - left.Z) / m_MaxInBattleClaraDoll;
        for (var i = 0; i < m_MaxInBattleClaraDoll; i++)
            drops.Add(new(0, right.Y, right.Z - step * (i + 0.5f)));
    }

    float Show(QorBattleController2? bc, QorBattleCameraFocusInfo focus, float wait)
    {
        if (bc != null && shown.Add(focus))
            bc.AdjustBattleCamera(focus, null);
        return wait;
    }

    static float Next(ref float wait, float delay)
    {
        var now = wait;
        wait += Math.Max(delay, 0);
        return now;
    }

    /// <summary>Draws a number; each comes once before any comes again.</summary>
    static int Draw(List<int> used, int count)
    {
        if (count < 1)
            return -1;
        if (used.Count >= count)
            used.Clear();
        var left = Enumerable.Range(0, count).Except(used).ToArray();
        used.Add(left[Rand.Range(0, left.Length)]);
        return used[^1];
    }
}
