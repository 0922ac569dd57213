/*
 * Fixed lists of buff types by which units are judged, and two values that hold for the whole
 * battle instead of one unit. The lists are static and shared: readonly protects only the
 * reference, so no reader may write to their elements. A type may stand in several lists, and a
 * new one has to be weighed against each of them.
 */
namespace Vantoria.Game.Battle.Manager;

// Buffs of all units of a side.
public partial class QorBattleManager
{
    /// <summary>Taken from every unit when a wave is left.</summary>
    internal static readonly BuffType[] deleteBuffs =
    [
        BuffType.Stun, BuffType.Curse, BuffType.Darkness, BuffType.Poison, BuffType.DeadlyPoison, BuffType.OneMoreAttack, BuffType.Resurrection,
        BuffType.ReduceAttribute, BuffType.Regenerator, BuffType.Hypnosis, BuffType.DownLock, BuffType.IronHeartDamage,
    ];

    /// <summary>
    /// CounterShield is in neither deleteBuffs nor shieldBuffTypes: it isn't taken at the end of a
    /// wave by that list, and doesn't itself keep a unit from striking back.
    /// </summary>
    internal static readonly BuffType[] counterBuffTypes = [BuffType.CounterShield];

    /// <summary>A unit that strikes back does not while it has one of these.</summary>
    internal static readonly BuffType[] shieldBuffTypes =
        [BuffType.Onmyouji, BuffType.BehemothShield, BuffType.ATField, BuffType.ATFieldEva, BuffType.SweetsShield];

    /// <summary>
    /// All three stand in deleteBuffs too, so they go when the wave is left.
    /// </summary>
    internal static readonly BuffType[] ngBuffTypes = [BuffType.Stun, BuffType.Curse, BuffType.Hypnosis];

    /// <summary>
    /// One value for the manager, not one per unit: a change is seen by all who read it.
    /// </summary>
    internal float oneMoreAttackPowerRate = 1;

    /// <summary>Runs when the pet's master stands up again.</summary>
    public string petResurrectionSkill = "";

    internal void decrementAllSkillBuff(bool turnEnd, bool player, bool supporter, bool enemy) => throw new NotImplementedException();

    internal void CheckAndLossSkillBuffAtShot() => throw new NotImplementedException();

    internal void resetAllPlayerSkillBuff(bool forced) => throw new NotImplementedException();

    internal void resetAllPlayerSkillBuffAtContinue() => throw new NotImplementedException();

    public bool ExistBuff(BuffType[] buffTypes, BuffType buffType) => throw new NotImplementedException();

    public QorBuff2? CheckOverlapBuffTYpe(BuffType type, List<QorBuff2> buffs) => throw new NotImplementedException();

    public QorBuff2? CheckContainedBuffTYpe(List<QorBuff2> buffs, BuffType type) => throw new NotImplementedException();

    public bool CheckJobInParty(int jobid) => throw new NotImplementedException();

    public QorBattleController2? GetBattleControllerJobInParty(int jobid) => throw new NotImplementedException();

    public bool IsExistInParty(int jobId) => throw new NotImplementedException();

    public bool IsExistInPartySatanOrPuchiHerme() => throw new NotImplementedException();

    public bool Revive(QorBattleController2 bc) => throw new NotImplementedException();
}
