/*
 * Adds the level to the strength shown by the base frame, previewing one level ahead; Settle
 * finishes a gained level and schedules the next preview.
 */
namespace Vantoria.Game.Screens.Older;

/// <summary>A companion, and the changes by the next level.</summary>
public class QorHireFrame : TrainingFrame
{
    public QorShopHire Shophire;
    public ValueChange Level;

    /// <summary>
    /// Capped at top but never below the present level: 4 of 5 gives 5, and 5 of 5 stays 5, shown
    /// without a change.
    /// </summary>
    internal override int TargetLvNum => Math.Max(Math.Min(member.Level + 1, top), member.Level);

    private protected override TrainingScreen Screen => Shophire;

    internal override void Settle(int oldLevel)
    {
        base.Settle(oldLevel);
        Level.Settle();
        // Drops a call still pending from a quick earlier level, so the preview waits a full
        // RollTime after the latest.
        CancelCalls(nameof(ShowNext));
        CallLater(nameof(ShowNext), ValueChange.RollTime);
    }

    /// <summary>The last level has come true.</summary>
    public void ShowNext() => ShowStrength(member.Level, TargetLvNum);

    protected override void ShowReach(bool isOther) => ShowTarget();

    protected override void ShowStrength(int now, int target)
    {
        base.ShowStrength(now, target);
        if (target > now)
            Level.Show(now, target);
        else
            Level.Show(now);
    }
}
