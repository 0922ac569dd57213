using System.Collections;

namespace Vantoria.Game.Screens.Draws.Reveal;

// A companion that the player knows already brings a gift for itself, and the number of its copies turns over.
public partial class QorNewItemGet
{
    /// <summary>Seconds that the gift flies, that it is looked at, and until the number has turned.</summary>
    const float GiftFlight = 0.45f, GiftOpens = 0.6f, PlusTurns = 0.2f;

    /// <summary>Limit of a companion's copies in a repeatable draw.</summary>
    const int MostCopies = 10;

    /// <summary>The gift on its way; it waits beside the screen.</summary>
    public PositionTween doubleUpIconTweener;
    public ThingToy doubleUpToy;

    /// <summary>A gift as friends make it, where none was used up.</summary>
    public int doubleUpGift;

    public ParticleSystem doubleUpBurst;
    public string doubleUpSound = "";

    /// <summary>Copies before and now, and how much stronger they make it.</summary>
    public Label oldLevelLabel, newLevelLabel, newPercentLabel;
    public ScaleTween tweenNewLevelLabel;

    bool isKnown;

    bool IsDoubleUp(int itemId)
    {
        if (DebugDoubleCount)
            return true;
        if (ItemInfo.newFlag)
            return false;
        var owned = User.GetItemNumInfo(itemId);
        return QorSlotType == QorSlotTypes.RedrawSlotPlus ? owned >= 1 || slotDisplayCharaIdList.Contains(itemId) : owned - StillWaiting(itemId) > 1;
    }

    int StillWaiting(int itemId)
    {
        var count = 0;
        foreach (var item in queueItemInfo)
            count += item.itemId == itemId ? 1 : 0;
        return count;
    }

    /// <summary>Further copies, with the present one.</summary>
    int CountCopies(int itemId, out bool isFull)
    {
        isFull = false;
        if (ItemInfo.getMemberNum != -1)
            return ItemInfo.getMemberNum;
        var owned = User.GetItemNumInfo(itemId);
        if (QorSlotType != QorSlotTypes.RedrawSlotPlus)
            return owned - 1 - StillWaiting(itemId);

        // Nothing of a draw that can be repeated is owned yet.
        if (owned > MostCopies)
        {
            isFull = true;
            return owned - 1;
        }
        var copies = owned + slotDisplayCharaIdList.Count(shown => shown == itemId);
        isFull = copies > MostCopies;
        return Math.Min(copies, MostCopies);
    }

    void PreparePlus()
    {
        doubleUpToy.Remove();
        Rewind(doubleUpIconTweener);
        newLevelLabel.Enabled = newPercentLabel.Enabled = false;
        oldLevelLabel.Enabled = isKnown;
        if (!isKnown)
            return;
        doubleUpToy.Show(PlusOneItemID > 0 ? PlusOneItemID : doubleUpGift);
        var copies = CountCopies(ItemInfo.itemId, out var isFull);
        oldLevelLabel.Text = isFull ? $"+{MostCopies}" : copies > 1 ? $"+{copies - 1}" : "";
        newLevelLabel.Text = $"+{copies}";
        newPercentLabel.Text = $"+{(isFull ? 100 : MathF.Round(User.GetNpcDoubleUpBonusRate(copies) * 100))}%";
    }

    IEnumerator startNPCDoubleEffect()
    {
        EffectType = ItemDrawEffectType.NPC_DOUBLE_2ND;
        doubleUpIconTweener.Restart();
        Play(headlineSound);
        yield return Wait.Seconds(GiftFlight);
        Play(arrivalSound);
        yield return Wait.Seconds(GiftOpens);
        TurnPlusOver();
        yield return Wait.Seconds(PlusTurns);
    }

    void TurnPlusOver()
    {
        Rewind(doubleUpIconTweener);
        doubleUpBurst.Play();
        Play(doubleUpSound);
        oldLevelLabel.Enabled = false;
        newLevelLabel.Enabled = newPercentLabel.Enabled = true;
        tweenNewLevelLabel.Restart();
    }
}
