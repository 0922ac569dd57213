/*
 * Lets the battle tell the unit of its stages, from initialization through retry, continue and
 * win, and holds what is asked of it in between, such as its weak hit count, its pet and its death
 * skill. Several notifications are empty virtual methods, so a subclass overrides just those it
 * reacts to.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units;

// What the unit does when its mode changes, and what the battle tells it.
public partial class QorPlayerBattleController2
{
    public virtual IEnumerator NotifyBattleInitialize() => throw new NotImplementedException();

    public virtual IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime) => throw new NotImplementedException();

    public virtual void NortifySetupNextWaveState() { }

    public virtual void NotifyBattleRetry() => throw new NotImplementedException();

    public virtual void NotifyBattleContinue(bool powerUpFlag) => throw new NotImplementedException();

    public virtual void NotifyBattleDestroy() => throw new NotImplementedException();

    public virtual void NotifyBattleWin() { }

    public virtual void NotifyShotRouletetResult(ShotRouletteResult result) { }

    public virtual void NotifySummonedByPrincessOrder() { }

    public virtual void RestartSkillPreView() { }

    public virtual void RestartNPCLevelUp() { }

    public virtual bool IsTapSkillInterval() => false;

    /// <summary>
    /// The flag from SetNpcFlag picks the name. The result may be null, and neither name stands in
    /// for the other.
    /// </summary>
    public virtual string? GetDeadDropItemAssetName() => isNpc ? npcDeadDropItemAssetName : playerDeadDropItemAssetName;

    /// <summary>The death skill of its level still plays.</summary>
    public virtual bool IsExtendDeadSkill() => throw new NotImplementedException();

    public void AddScoreWeakHitCount() => throw new NotImplementedException();

    /// <summary>
    /// Reading the count does not clear it, so a caller that wants a fresh count must call this.
    /// </summary>
    public void ResetScoreWeakHitCount() => scoreWeakHitCount = 0;

    public int GetScoreWeakHitCount() => scoreWeakHitCount;

    public void SetMyPet(QorPetBattleController? pet) => myPet = pet;

    /// <summary>
    /// Checked through Alive() at each call, so it can be null even after a pet was set.
    /// </summary>
    public QorPetBattleController? GetMyPet() => myPet.Alive();

    /// <summary>The death skill's effects stay where they are when the unit goes.</summary>
    public void ReleaseDeadSKill() => throw new NotImplementedException();

    public void SetDeadSkillObj(SceneObject? skill) => deadSkillObj = skill;

    /// <summary>
    /// Stores the flag only; no skill is started or stopped here.
    /// </summary>
    public void SetIsExtendDeadSkill(bool flag) => isExtendDeadSkill = flag;

    protected virtual IEnumerator startTapSkill() => throw new NotImplementedException();
}
