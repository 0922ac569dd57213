/*
 * Drives a helper that fights with skills, looks for enemies while it stands by and can run to a
 * place to celebrate. ResetData puts it into Standby, the mode in which updateEnemySearch
 * refreshes its target. The stage level can override the attack that a caller asks for.
 * MoveAndWinSkill starts a routine that runs beside a tween: the tween moves the unit, the routine
 * only watches the distance and switches skills and direction.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A helper that came into the battle for some turns.</summary>
public partial class QorSupporterBattleController2 : QorBattleController2
{
    const float ShortestSearchInterval = 0.1f, LongestSearchInterval = 0.12f;

    /// <summary>Distance to its place at which it has arrived.</summary>
    const float Arrived = 0.1f;

    const int Ranks = 5;

    public string? runningSkillName;

    /// <summary>The supporter collects what enemies drop.</summary>
    public bool m_StealDropItem;

    public bool disableAtkAttribute;

    /// <summary>The stage's rank selects its attack.</summary>
    public bool m_EnableRankUpSkill;

    /// <summary>Looks for enemies while it stands by.</summary>
    public bool useSearch;

    /// <summary>Id in the table of enemies.</summary>
    internal int popEnemyID;

    [Lasts("doneEnterSkill")]
    bool m_IsDoneEnterSkill;

    public bool StealDropItem => m_StealDropItem;

    public bool IsDoneEnterSkill { get => m_IsDoneEnterSkill; set => m_IsDoneEnterSkill = value; }

    public void SetPopEnemyID(int id) => popEnemyID = id;

    public int GetPopEnemyID() => popEnemyID;

    protected override void CreationStep()
    {
        base.CreationStep();
        isSpeedLimit = true;
    }

    public override void ResetData()
    {
        // The base call comes first, so that the values set below are the ones that remain.
        base.ResetData();
        (nowMode, m_IsDoneEnterSkill, disableOutCheck) = (CharaMode.Standby, false, true);
        if (GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
    }

    public virtual void GoRunningSkill() => goSkill(runningSkillName, true, false);

    /// <summary>
    /// With rank-up on, the caller's index is ignored: stage level 1 gives skill 0, level 5 and
    /// above give 4, and a missing manager counts as level 1.
    /// </summary>
    public override void GoNormalSkill(int index, bool isMain) => base.GoNormalSkill(
        m_EnableRankUpSkill ? Math.Clamp((QorBattleManager.Instance.Alive()?.nowStageLv ?? 1) - 1, 0, Ranks - 1) : index, isMain);

    public override AttributeType GetAtkAttribute() => disableAtkAttribute ? AttributeType.None : base.GetAtkAttribute();

    /// <summary>
    /// Falls back to a factor of 1 without battle data; a missing target counts as having no
    /// AttributeBreak.
    /// </summary>
    public override float GetUltimateAttackPower(AttributeType attr, QorBattleController2? targetBc, AttributeType targetAttr) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData?.ultimateInfo
            .GetAttributeAttackPower(true, attr, targetAttr, targetBc.Alive()?.GetBuff(BuffType.AttributeBreak) != null) ?? 1;

    public override void updateEnemySearch()
    {
        base.updateEnemySearch();
        if (!useSearch || Time.Now < nextUpdateEnemySearchTime)
            return;
        // Set before the mode is checked, so the pause also runs in modes that don't search. At
        // time 10 the next look comes between 10.1 and 10.12.
        nextUpdateEnemySearchTime = Time.Now + Rand.Aside.Range(ShortestSearchInterval, LongestSearchInterval);
        // These modes drop the target; modes named in neither branch keep the last one.
        if (nowMode is CharaMode.None or CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.HitSkill)
            isTargetPos = false;
        else if (nowMode == CharaMode.Standby)
            isTargetPos = searchTargetPoint(false, UnitType.Enemy, out targetPos, out targetR, out targetDist, out targetId);
    }

    /// <summary>Runs to a place of its own and is glad.</summary>
    public void MoveAndWinSkill(Vector3 destination, float winTime) => StartRoutine(ExecMoveAndWinSkill(destination, winTime));

    IEnumerator ExecMoveAndWinSkill(Vector3 destination, float winTime)
    {
        SetDirMode(Transform.Position.Z < destination.Z ? DirMode.Right : DirMode.Left, false);
        GoRunningSkill();
        Tween.Move(Object, new() { To = destination, Time = winTime, Ease = EaseType.easeOutExpo });
        var end = Time.Now + winTime;
        while (Time.Now < end)
        {
            // Ignores X, the depth. Facing front also marks the arrival as handled, so the running
            // skill is stopped once. The easing is fast at first: over 10 units the unit is within
            // 0.1 after about two thirds of winTime.
            if (GetDirMode() != DirMode.Front && Vector3.Distance(Transform.Position with { X = 0 }, destination with { X = 0 }) < Arrived)
            {
                StopSkill();
                SetDirMode(DirMode.Front, false);
            }
            yield return null;
        }
        // Waits for the full winTime, not for the arrival; with a winTime of 0 it follows at once.
        GoWinSkill();
    }
}
