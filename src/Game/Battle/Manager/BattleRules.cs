namespace Vantoria.Game.Battle.Manager;

/// <summary>What holds in this battle because the stage or its rank wants it so. It asks nobody.</summary>
internal sealed class BattleRules
{
    const int TechnicalRank = 6, UltimateRank = 11;

    public BattleRankType Rank { get; set; }

    /// <summary>How much attributes count, and whether the fallen come back.</summary>
    public QorForcedAttributeBattleData Attributes { get; } = new();

    /// <summary>For how many turns somebody rests after his throw.</summary>
    public QorForbidShotBattleData Rest { get; } = new();

    /// <summary>The stage gives the player a party.</summary>
    public QorFixedDeckStageBattleData GivenParty { get; } = new();

    /// <summary>Rock, paper and scissors count.</summary>
    public bool HasOldAttributes => Attributes.IsForcedAttributeBattle() || Rank != BattleRankType.Normal;

    /// <summary>Light and dark count.</summary>
    public bool HasNewAttributes => Attributes.IsNewAttributeBattle();

    public bool HasAttributes => HasOldAttributes || HasNewAttributes;

    /// <summary>Fallen members come back in the next wave. Where they don't, they leave a heart that heals whoever takes it.</summary>
    public bool BringsFallenBack => HasOldAttributes ? Attributes.IsForcedAttributeResurrectionBattle()
        : HasNewAttributes || !Attributes.IsNoneResurrectionBattle();

    public void Set(int stage, int rank)
    {
        Rank = rank switch
        {
            >= UltimateRank => BattleRankType.Ultimate,
            >= TechnicalRank => BattleRankType.Technical,
            _ => BattleRankType.Normal,
        };
        Attributes.InitializeSet(stage, rank);
        Rest.InitializeSet(stage);
    }

    /// <param name="point">1 for a strong hit, -1 for a weak one.</param>
    public float RateOfOld(AttributeType attacker, AttributeType struck, bool isBroken, out int point)
    {
        point = 0;
        if (!Attributes.IsForcedAttributeBattle())
            return 1;
        point = isBroken ? 1 : (attacker, struck) switch
        {
            (AttributeType.Goo, AttributeType.Choki) or (AttributeType.Choki, AttributeType.Par) or (AttributeType.Par, AttributeType.Goo) => 1,
            (AttributeType.Choki, AttributeType.Goo) or (AttributeType.Par, AttributeType.Choki) or (AttributeType.Goo, AttributeType.Par) => -1,
            _ => 0,
        };
        return RateOf(point);
    }

    /// <param name="isWithout">The attack has no attribute at all.</param>
    /// <param name="oldToNew">What an old attribute is worth against a new one.</param>
    /// <param name="point">1 for a strong hit, -1 for a weak one.</param>
    public float RateOfNew(int attacker, int struck, bool isWithout, bool isMulti, bool isMadeStrong, bool isMadeWeak, float oldToNew, out int point)
    {
        point = 0;
        if (!HasNewAttributes || struck <= 0)
            return 1;
        if (attacker == 0)
        {
            // Any attribute is as good as the next against a foe whose light or darkness is broken.
            var isEqual = isWithout || isMulti;
            point = isEqual ? 0 : -1;
            return isEqual ? 1 : oldToNew;
        }

        if (isMadeStrong)
            point = 1;
        else if (isMadeWeak)
            point = -1;
        else if (!isMulti && attacker != struck)
            point = QorGenericFunction.Instance.IsGoodNewAttributeTypeAtk(attacker, struck) ? 1 : -1;
        return RateOf(point);
    }

    float RateOf(int point) => point switch
    {
        > 0 => Attributes.GetPositiveRate(),
        < 0 => Attributes.GetNegativeRate(),
        _ => 1,
    };
}
