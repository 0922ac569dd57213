/*
 * Keeps the battle type of a stage and the damage rates for stronger and weaker attributes.
 * InitializeSet resets everything and reads the stage's row; afterwards the Is methods tell which
 * rule applies, and the two rate getters pick one of three rates by the stage's rank. Without a
 * row the type is None and the rates stay at 1, which leaves damage unchanged when multiplied.
 */
namespace Vantoria.Game.Battle.Units.Records;

/// <summary>The rule of stages in which attributes decide, or the fallen stay down.</summary>
public class QorForcedAttributeBattleData
{
    internal BattleTypes m_BattleType;

    public enum BattleTypes
    {
        None = 0,
        ForcedAttribute = 1,

        /// <summary>The fallen come back with the next wave all the same.</summary>
        ForcedAttributeResurrection = 2,

        /// <summary>Light and dark.</summary>
        NewAttribute = 3,

        NotResurrection = 4,
    }

    public int StageId { get; set; }

    public int StageRank { get; set; }

    // Rate of damage against a weaker attribute.
    public float PositiveRateFromStageRank1To5 { get; set; } = 1;
    float PositiveRateFromStageRank6To10 { get; set; } = 1;
    float PositiveRateFromStageRank11To15 { get; set; } = 1;

    // Against a stronger one.
    public float NegativeRateFromStageRank1To5 { get; set; } = 1;
    float NegativeRateFromStageRank6To10 { get; set; } = 1;
    float NegativeRateFromStageRank11To15 { get; set; } = 1;

    public void Initialize()
    {
        (StageId, StageRank, m_BattleType) = (0, 0, BattleTypes.None);
        PositiveRateFromStageRank1To5 = PositiveRateFromStageRank6To10 = PositiveRateFromStageRank11To15 = 1;
        NegativeRateFromStageRank1To5 = NegativeRateFromStageRank6To10 = NegativeRateFromStageRank11To15 = 1;
    }

    public void InitializeSet(int stageId, int stageRank)
    {
        // The reset has to come before the early returns below, which rely on type None and rates
        // of 1.
        Initialize();
        (StageId, StageRank) = (stageId, stageRank);
        if (QorDataTableManager.Instance.Alive()?.GetTableData("stagedatas") is not { } stages || !stages.ContainsId(stageId))
            return;
        m_BattleType = (BattleTypes)stages.GetIntFromId(stageId, "suddenly_tecnical_flg");
        // These two types keep rates of 1; NewAttribute goes on and reads its rates like the
        // forced types.
        if (m_BattleType is BattleTypes.None or BattleTypes.NotResurrection)
            return;
        PositiveRateFromStageRank1To5 = Rate("good_point_1_5");
        PositiveRateFromStageRank6To10 = Rate("good_point_6_10");
        PositiveRateFromStageRank11To15 = Rate("good_point_11_15");
        NegativeRateFromStageRank1To5 = Rate("bad_point_1_5");
        NegativeRateFromStageRank6To10 = Rate("bad_point_6_10");
        NegativeRateFromStageRank11To15 = Rate("bad_point_11_15");

        // The table holds ten-thousandths: 15000 becomes 1.5. A missing column gives 1, but a
        // stored 0 gives 0.
        float Rate(string column) => stages.ContainsKey(column) ? stages.GetIntFromId(stageId, column) * 0.0001f : 1;
    }

    /// <summary>
    /// ForcedAttributeResurrection counts here as well, so both this and
    /// IsForcedAttributeResurrectionBattle are true for it.
    /// </summary>
    public bool IsForcedAttributeBattle() => m_BattleType is not (BattleTypes.None or BattleTypes.NewAttribute or BattleTypes.NotResurrection);

    public bool IsNewAttributeBattle() => m_BattleType == BattleTypes.NewAttribute;

    public bool IsForcedAttributeResurrectionBattle() => m_BattleType == BattleTypes.ForcedAttributeResurrection;

    public bool IsNoneResurrectionBattle() => m_BattleType == BattleTypes.NotResurrection;

    /// <summary>
    /// Rank 5 takes the first rate, 6 to 10 the second, 11 and up the third. Ranks below 1 also
    /// take the first.
    /// </summary>
    public float GetPositiveRate() =>
        StageRank switch { < 6 => PositiveRateFromStageRank1To5, < 11 => PositiveRateFromStageRank6To10, _ => PositiveRateFromStageRank11To15 };

    public float GetNegativeRate() =>
        StageRank switch { < 6 => NegativeRateFromStageRank1To5, < 11 => NegativeRateFromStageRank6To10, _ => NegativeRateFromStageRank11To15 };
}
