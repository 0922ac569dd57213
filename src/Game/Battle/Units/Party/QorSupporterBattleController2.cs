using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A helper that came into the battle for some turns.</summary>
public partial class QorSupporterBattleController2 : QorBattleController2
{
    /// <summary>It takes what enemies drop.</summary>
    public bool m_StealDropItem;

    /// <summary>In the table of enemies.</summary>
    internal int popEnemyID;

    public string? runningSkillName;

    internal bool m_IsDoneEnterSkill;

    public bool IsDoneEnterSkill { get => m_IsDoneEnterSkill; set => m_IsDoneEnterSkill = value; }

    public void GoRunningSkill() => goSkill(runningSkillName, true, false);

    /// <summary>Gets away with what it has taken.</summary>
    public void MoveAndWinSkill(Vector3 destination, float winTime) => StartRoutine(ExecMoveAndWinSkill(destination, winTime));

    IEnumerator ExecMoveAndWinSkill(Vector3 destination, float winTime)
    {
        SetDirMode(Transform.Position.Z < destination.Z ? DirMode.Right : DirMode.Left, false);
        GoRunningSkill();
        Tween.Move(Object, new() { To = destination, Time = winTime, Ease = EaseType.easeOutExpo });
        var end = Time.Now + winTime;
        while (Time.Now < end)
        {
            if (GetDirMode() != DirMode.Front && Vector3.Distance(Transform.Position with { X = 0 }, destination with { X = 0 }) < 0.1f)
            {
                StopSkill();
                SetDirMode(DirMode.Front, false);
            }
            yield return null;
        }
        GoWinSkill();
    }
}
