using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>Something in a stage that can be hit or that acts by itself.</summary>
public partial class QorGimmickBattleController2 : QorBattleController2
{
    /// <summary>Units fly into it without starting their hit skill.</summary>
    public bool disablePlayerHitAttack;

    /// <summary>Hidden until something wakes it.</summary>
    public bool startSleepMode;

    /// <summary>With whom it fades when a skill darkens the stage.</summary>
    public enum FadeTargetOption
    {
        None = 0,
        AsPlayer = 1,
        AsEnemy = 2,
        AsEverything = 3,
    }

    public virtual FadeTargetOption fadeTargetOption => FadeTargetOption.None;

    public virtual bool isFadeTarget => false;

    public virtual void InitGimmick(string gname, QorStage2 stage) { }

    public int GetSubjugationGimmickId() => 0;

    public void SetGimmickStatus(float maxhp, float hp, float atk, float def) { }

    public virtual void SetRankStatus(int rank) { }

    public virtual IEnumerator WaitForUpdatingByGimmickTurn() { yield break; }
}
