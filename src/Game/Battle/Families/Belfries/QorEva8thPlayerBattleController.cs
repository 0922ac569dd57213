using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Weathercock: Turns about itself so widely that it moves in front of all others for it.</summary>
public partial class QorEva8thPlayerBattleController : QorEvaPlayerBattleController
{
    /// <summary>Towards the eye.</summary>
    public float offsetX;

    /// <summary>Seconds after which the tower is in its row again, however long its skill lasts.</summary>
    public float tapEndTime;

    protected override IEnumerator Strike(int index, bool isTap)
    {
        yield return CutIn(isTap);
        Attack.LeavePlane(takeGravity: !isTap, takeCollider: !isTap, offsetX);
        GoUsualSkill(index, isTap);
        for (var left = isTap ? tapEndTime : float.MaxValue; left > 0 && GetSkillManager()?.CheckSkillRun() == true; left -= Time.Frame)
        {
            Attack.IsAwaited &= GetSkillManager()?.IsStriking == true;
            yield return null;
        }
    }
}
