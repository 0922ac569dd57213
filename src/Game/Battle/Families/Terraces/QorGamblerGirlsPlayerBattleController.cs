/*
 * Replays a list of reel results held in the battle data instead of drawing them here.
 * GetSlotValue takes the next entry, adjusts it, lets SetSlotSummary book its rewards, and only
 * then moves LotResultIndex on. SlotResult and SlotDropNum report the outcome from slotResult,
 * with amounts looked up in the body data.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Petal: Three reels painted with flowers. They give boxes where other reels give experience.</summary>
public class QorGamblerGirlsPlayerBattleController : QorGamblerPlayerBattleController2
{
    const int Nothing = (int)GamblerSlotType.G_OH_MY_GOD;

    /// <summary>Difference between her results and those of the reels.</summary>
    const int ToReels = GamblerSlotType.G_PLATINUM_BOX - GamblerSlotType.ROYAL_BOX;

    public override int SlotResult => IsResult(slotResult) ? slotResult - ToReels : slotResult;

    public override int SlotDropNum => isOver ? realDropNum : ThingsOf((GamblerSlotType)slotResult);

    QorGamblerGirlsPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorGamblerGirlsPlayerBodyData>();

    static QorGamblerGirlsSlotData? Plan => QorDynamicStatusManager.Instance.Alive()?.BattleData?.GamblerGirlsSlotData;

    protected override int GetSlotValue()
    {
        // Without a body the limit is 0, so the result is Nothing; the index doesn't move and no
        // reward is booked.
        if (Plan is not { LotResults: { Length: > 0 } results } plan || plan.LotResultIndex >= (Body?.m_MaxCountSlotRun ?? 0))
            return Nothing;
        // The list starts over at its end: with 50 results, index 53 reads entry 3.
        var value = results[plan.LotResultIndex % results.Length];
        if (!IsResult(value))
            value = Nothing;
        else if ((GamblerSlotType)value == GamblerSlotType.G_PLATINUM_BOX && !IsEnabledResultPlatinumBox(plan))
            value = (int)GamblerSlotType.G_GOLDEN_TIME;
        SetSlotSummary(value);
        plan.LotResultIndex++;
        return value;
    }

    protected override void SetSlotSummary(int sVal)
    {
        var result = (GamblerSlotType)sVal;
        if (Plan is not { } plan || plan.GetDropItemCount(result) is not (>= 0 and var soFar))
            return;
        var (count, most) = (ThingsOf(result), Body?.GetMaxDropCount(result) ?? 0);
        // With a limit of 99 and 97 already given, a count of 5 becomes 2, and isOver makes
        // SlotDropNum return that 2.
        if (most >= 0 && count > most - soFar)
            (isOver, count) = (true, Math.Max(most - soFar, 0));
        realDropNum = count;
        plan.AddDropItemCount(result, count, Battle?.IsExWaveBattle() == true);
    }

    static bool IsResult(int value) => value is >= (int)GamblerSlotType.G_PLATINUM_BOX and <= Nothing;

    /// <summary>Every other platinum box is a golden time instead; the plan says which.</summary>
    static bool IsEnabledResultPlatinumBox(QorGamblerGirlsSlotData plan)
    {
        var drawn = 0;
        for (var i = 0; i <= plan.LotResultIndex; i++)
            drawn += plan.LotResults[i % plan.LotResults.Length] == (int)GamblerSlotType.G_PLATINUM_BOX ? 1 : 0;
        // The current draw is counted too, so this must run before LotResultIndex moves on. Flag 1
        // keeps the 1st and 3rd box (2 - 1 % 2 = 1), flag 2 the 2nd and 4th (2 - 2 % 2 = 2).
        return plan.LotResultPlatinumBoxFlag == 2 - drawn % 2;
    }

    /// <summary>
    /// A miracle rate of 0 counts as 1, so it never takes a reward away.
    /// </summary>
    int ThingsOf(GamblerSlotType result) =>
        Body is not { } body ? 0 : body.GetDropCount(result, skillLevel) * (isPM ? Math.Max(body.GetPrincessMiracleBonusRate(result), 1) : 1);
}
