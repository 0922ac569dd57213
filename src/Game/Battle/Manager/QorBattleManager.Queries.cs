/*
 * Answers questions about the current battle from the manager's own fields: tickets used and bet,
 * rank, random seed, open dialogs and the dress bonus. These answers are worked out anew at each
 * call and not stored, so they follow a changed field at once, and a caller that keeps one may
 * hold an old value. The job lists are fixed when the manager is made; their fields are readonly,
 * though the elements of the arrays could still be overwritten.
 */
namespace Vantoria.Game.Battle.Manager;

// What kind of battle this is, and what its party brings.
public partial class QorBattleManager
{
    /// <summary>Jobs that give more boxes.</summary>
    internal readonly Job[] m_PlatinumBoxPlusOneJob = [Job.YukiMiku2013, Job.MM2013, Job.MM2021KAITO15th, Job.YukiMiku2021, Job.PuchiHerme];
    /// <summary>
    /// This list and the next share no job, so a single member counts for one of the two at most.
    /// </summary>
    internal readonly Job[] m_ThiefBoxDoubleJob = [Job.FemaleMonaka];
    internal readonly Job[] m_ThiefBoxPlusOneJob = [Job.MM2020Osaka];

    public bool CheckJewelBoxPlusOneInBattleParty => throw new NotImplementedException();

    public bool CheckRagbagPlusOneInBattleParty => throw new NotImplementedException();

    public bool CheckPlatinumBoxPlusOneInBattleParty() => throw new NotImplementedException();

    public bool CheckThiefBoxDoubleInBattleParty() => throw new NotImplementedException();

    public int CountThiefBoxPlusOneInBattleParty() => throw new NotImplementedException();

    /// <summary>
    /// Adds both counters: 2 in usePremiumTicketNum and 3 in totalPayWaveTicketCount give 5.
    /// </summary>
    public int GetTotalBattleUsePremiumTicketCount() => usePremiumTicketNum + totalPayWaveTicketCount;

    public int GetTiaraTicketBetNum() => useTiaraTicketBetNum;

    public int GetItemReplaceRandSeed() => itemReplaceRandomSeed;

    public BattleRankType GetBattleRankType() => nowRankType;

    public bool IsUltimateBattle() => nowRankType == BattleRankType.Ultimate;

    public bool IsNoneResurrectionBattle() => throw new NotImplementedException();

    public bool IsForcedAttributeBattle() => throw new NotImplementedException();

    public bool IsAttributeBattle() => throw new NotImplementedException();

    /// <summary>The stage counts only the light and dark attributes.</summary>
    public bool IsNewAttributeBattle() => false;

    public bool CheckCoinSearch() => throw new NotImplementedException();

    public bool CheckTiaraMode() => throw new NotImplementedException();

    public bool CheckTiaraMode(int waveIndex) => throw new NotImplementedException();

    public void SetInstallationEquipParam() => throw new NotImplementedException();

    /// <summary>By bits of the units' layers.</summary>
    public List<QorBattleController2> GetUnits(int layer) => throw new NotImplementedException();

    public QorBattleController2? GetHeroBattleController() => throw new NotImplementedException();

    /// <summary>
    /// Both flags must be set; one alone gives false.
    /// </summary>
    public bool IsSpecialDialogOpen() => princessSkillFlag && npcSkillFlag;

    public bool IsNotContinueStageID() => throw new NotImplementedException();

    /// <summary>
    /// Meant as a factor: without the dress it is 1, which leaves a product unchanged, so callers
    /// need not check the flag first. The rate itself also starts at 1, so setting the flag alone
    /// has no effect.
    /// </summary>
    public float GetDressDonutPoweUpRate() => isDressDonutPowerUp ? DressDonutPowerUpRate : 1;

    /// <summary>
    /// No copy is made here, so callers should only read the array.
    /// </summary>
    public int[] GetmtbResumeList() => mtbResumeList;
}
