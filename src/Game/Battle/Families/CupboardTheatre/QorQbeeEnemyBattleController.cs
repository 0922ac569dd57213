using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Buzz: Draws the curtain: the camera shows all units when it enters, and it speaks when it is the last one.</summary>
public class QorQbeeEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Size of the camera's picture at first.</summary>
    const float CurtainSize = 15;

    public string DeadSerifuSkillName = "";

    /// <summary>Offset towards the camera for its last words.</summary>
    public float ExDeadCharacterOffsetX;

    public override QorBattleHpGUI.HpType GetHpType() => QorBattleHpGUI.HpType.Enemy;

    public override void GoDeadSkill()
    {
        if (QorBattleManager.Instance.Alive()?.CheckAliveEnemyCount() >= 1 || DeadSerifuSkillName == "")
        {
            base.GoDeadSkill();
            return;
        }
        GetAvatar()?.modelOffsetX = ExDeadCharacterOffsetX;
        goSkill(DeadSerifuSkillName, true, false);
    }

    public override void GoEnterSkill()
    {
        base.GoEnterSkill();
        QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.SetAutoCameraToEnemyArea(0, CurtainSize, false);
        StartRoutine(ShowDisplayEnemyUnits());
    }

    static IEnumerator ShowDisplayEnemyUnits()
    {
        yield return null;
        foreach (var unit in QorBattleManager.Instance.Alive()?.enemyUnits ?? [])
            unit.Alive()?.SetDisplay(true, false);
    }
}
