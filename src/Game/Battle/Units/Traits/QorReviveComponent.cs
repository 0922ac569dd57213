/*
 * Gives a unit lives according to its level and leaves the counting, the standing up and the
 * invincibility after it to a QorReviveController, which it drives in each frame. EnableStep ties
 * it to the unit's events: the start of a player's battle fills the lives, a continue may do so,
 * and leaving the stage or a retry empties them. When the unit's resume event comes, the lives go
 * to the store under a key, from which Recovery reads them back.
 */
namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Lets a unit stand up again, so often as its level says.</summary>
public partial class QorReviveComponent : QorCharacterComponentBase
{
    /// <summary>
    /// With a grace of 0.8 seconds the unit rises after 0.8 - 0.5 = 0.3, and can be harmed again
    /// after 0.8.
    /// </summary>
    public QorReviveController reviveController = new() { m_InvincibleTimeSeconds = QorReviveController.Grace };

    /// <summary>Number of revivals by level.</summary>
    public int[] revivalCount = new int[5];

    public CountMode countMode;

    /// <summary>Percent of the most hit points.</summary>
    public int reviveHPRate = 100;

    public bool isResetBattleRetry = true;
    public ContinueTypes continueType;

    /// <summary>The component came to the unit during the battle and is removed without a trace.</summary>
    public bool isDynamicGeneration = true;

    bool isFinishedAddListener;

    public enum CountMode
    {
        /// <summary>The first number holds for all levels.</summary>
        useElement0 = 0,
        AsSkillLevel = 1,
    }

    /// <summary>Effect of a continue on the lives.</summary>
    public enum ContinueTypes
    {
        None = 0,

        /// <summary>All lives are there again.</summary>
        Default = 1,
    }

    public void getAssetBundleNames(List<string> abnames) => abnames.AddRange(reviveController.GetAssetBundleNames());

    public void Init() => Init(QorReviveController.SpriteRevivalTypes.Common);

    /// <summary>Never takes lives away.</summary>
    public void Init(QorReviveController.SpriteRevivalTypes iconType)
    {
        if (userBC == null)
            return;
        reviveController.SpriteRevivalType = iconType == QorReviveController.SpriteRevivalTypes.None
            ? QorReviveController.SpriteRevivalTypes.Common : iconType;
        // The larger number wins: with 2 by level, 1 left becomes 2, but 3 left stay 3 and become
        // the new maximum. The call also ends a running invincibility at the next frame.
        reviveController.SetParameters(Math.Max(CountOfLevel(), reviveController.CurrentRevivalCount), reviveHPRate);
    }

    /// <summary>A unit that leaves the stage doesn't revive.</summary>
    public void OnChangedCharaMode(CharaMode oldMode)
    {
        if (userBC.Alive() is not { nowMode: CharaMode.Out } unit)
            return;
        reviveController.CurrentRevivalCount = 0;
        if (unit is QorPlayerBattleController2)
            QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive()?.SetRevivalNumber(unit.GetID(), 0, true);
    }

    public QorReviveController GetReviveController() => reviveController;

    /// <summary>The battle begins anew.</summary>
    public void ResetComponent()
    {
        // Init keeps the larger number, so without this zero, lives left over from the last try
        // could outlast a retry.
        reviveController.SetZeroRevivalCount();
        if (isResetBattleRetry)
            RemoveThisComponent<QorReviveComponent>();
    }

    public void Resume(string key)
    {
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.SetInt(key + "rv_enable", 1);
        store.SetInt(key + "rv_type", (int)reviveController.SpriteRevivalType);
        store.SetInt(key + "revival_count", reviveController.CurrentRevivalCount);
    }

    public void Recovery(string key)
    {
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        reviveController.CurrentRevivalCount = store.GetInt(key + "revival_count");
        // The share of hit points is not stored, so it is worked out again from the rate set here.
        reviveController.SetRevivalValue(reviveHPRate);
        reviveController.SpriteRevivalType = (QorReviveController.SpriteRevivalTypes)store.GetInt(key + "rv_type");
    }

    public void OnContinue(bool usePremiumTicket)
    {
        // With None the lives stay as they are; Init also sets the picture back to Common.
        if (continueType == ContinueTypes.Default)
            Init();
    }

    /// <summary>A component on a body gets its unit only after it was enabled.</summary>
    public override void SetUp(QorBattleController2 bc)
    {
        base.SetUp(bc);
        if (Running)
            EnableStep();
    }

    protected override void EnableStep()
    {
        // Without a unit the flag stays false, so that the call from SetUp can still add the
        // listeners.
        if (userBC.Alive() is not { } unit || isFinishedAddListener)
            return;
        isFinishedAddListener = true;
        unit.OnChangedCharaMode.Add(OnChangedCharaMode);
        unit.OnResume.Add(Resume);
        if (unit is not QorPlayerBattleController2 player)
            return;
        player.OnBattleInitialize.Add(Init);
        player.OnBattleRetry.Add(ResetComponent);
        player.OnContinue.Add(OnContinue);
    }

    protected override void FrameStep() => reviveController.UpdateProcess(userBC.Alive());

    protected override void DisableStep()
    {
        // A component that is not dynamic keeps its listeners and its flag while disabled, so
        // enabling it again adds nothing twice.
        if (userBC.Alive() is not { } unit || !isDynamicGeneration)
            return;
        isFinishedAddListener = false;
        unit.OnChangedCharaMode.Remove(OnChangedCharaMode);
        unit.OnResume.Remove(Resume);
        if (unit is not QorPlayerBattleController2 player)
            return;
        player.OnBattleInitialize.Remove(Init);
        player.OnBattleRetry.Remove(ResetComponent);
        player.OnContinue.Remove(OnContinue);
    }

    int CountOfLevel()
    {
        var level = countMode == CountMode.useElement0 ? 1 : userBC.Alive() switch
        {
            QorPlayerBattleController2 player => player.skillLevel,
            QorRankUpEnemyBattleController enemy => enemy.skillLevel,
            _ => 0,
        };
        // Level 3 reads the third number; level 0, a level beyond the array or another kind of
        // unit gives no lives.
        return level >= 1 && level <= revivalCount.Length ? revivalCount[level - 1] : 0;
    }
}
