using System.Collections;
using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;

namespace Vantoria.Game.Battle.Results;

/// <summary>Shows great moments one after the other over a dimmed screen: the player's new level, and things that have become masters.</summary>
public class QorBattleResultCutInController : Component
{
    const float MaskFadeTime = 0.5f;

    public SceneObject? mask;
    public Tweener? maskTween;
    public QorBattleResultLevelUpController? levelUpController;
    public QorBattleResultMasterController? masterController;
    public QorBattleResultTweenController? MasterResultTweenController;

    internal ClosedCutInDelegate? closedMessage;

    /// <summary>A cut-in is on the screen.</summary>
    internal bool isAnimation;

    internal readonly Queue<ST_BATTLE_RESULT_CUTIN_DATA> que = [];

    public void startLevelUp(int nowLevel, ClosedCutInDelegate? message) => que.Enqueue(new(nowLevel, message));

    public void startLevelUpMulti(int nowLevel, int addLevel, ClosedCutInDelegate? message) => que.Enqueue(new(nowLevel, addLevel, message));

    public void startMaster(ResultType type, ClosedCutInDelegate? message, bool isMax) => que.Enqueue(new(type, message, isMax));

    /// <summary>At once, for a thing that was given experience elsewhere.</summary>
    public void startGrantMaster(ResultType type, ClosedCutInDelegate? _msg, bool isMax, int SelectItemID)
    {
        Begin(_msg);
        ShowMaster(type, isMax, SelectItemID, null, 1, closed);
    }

    /// <summary>One after the other, for things that were refined together.</summary>
    public void startGrantMasterList(ClosedCutInDelegate? _msg, bool isMax, List<int>? SelectItemIdList, List<int>? SelectItemCategoryList,
        List<QorInventoryInfo>? SelectItemInventoryList)
    {
        Begin(_msg);
        StartRoutine(ShowMasters(isMax, SelectItemIdList, SelectItemCategoryList, SelectItemInventoryList));
    }

    public void initialize() => mask.Alive()?.SetActiveTree(false);

    public bool IsAnimation() => isAnimation || levelUpController.Alive()?.IsAnimation() == true || masterController.Alive()?.IsAnimation() == true;

    public bool IsLevelUpAnimationIsAnimeOnly() => isAnimation || levelUpController.Alive()?.IsAnimationIsAnimeOnly() == true;

    /// <summary>Heard from a cut-in that has left.</summary>
    public void closed()
    {
        var message = closedMessage;
        closedMessage = null;
        message?.Invoke();
        isAnimation = false;
        if (que.Count == 0)
            StartRoutine(nameof(maskFadeOut), maskFadeOut());
    }

    protected override void FrameStep()
    {
        if (isAnimation || !que.TryDequeue(out var next))
            return;
        Object.Get<AudioSource>()?.Play();
        Begin(next.message);
        if (next.animationType == QorBattleResultCutInConst.animationTye.levelUp)
        {
            if (levelUpController.Alive() is { } panel)
                panel.startCutIn(next.level, closed, Math.Max(next.addLevel, 1));
            else
                closed();
            return;
        }
        var item = next.type switch
        {
            ResultType.weapon => User.GetWeaponItemId(),
            ResultType.acce => User.GetAcceItemId(),
            ResultType.prince => User.GetPrincessItemId(),
            ResultType.princeAcce => User.GetPrincessAcceItemId(0),
            _ => 0,
        };
        MasterResultTweenController.Alive()?.UpdateMaxState(next.isMax);
        if (masterController.Alive() is { } master)
            master.startCutIn(next.type, User.GetItemMasterBonus(item, true), closed, User.GetItemMasterBonus(item, false));
        else
            closed();
    }

    void Begin(ClosedCutInDelegate? message)
    {
        isAnimation = true;
        // The last cut-in may still be fading out.
        StopRoutine(nameof(maskFadeOut));
        mask.Alive()?.SetActiveTree(true);
        maskTween.Alive()?.Play();
        closedMessage = message;
    }

    IEnumerator maskFadeOut()
    {
        maskTween.Alive()?.Play(false);
        yield return Wait.Seconds(MaskFadeTime);
        mask.Alive()?.SetActiveTree(false);
    }

    IEnumerator ShowMasters(bool isMax, List<int>? items, List<int>? categories, List<QorInventoryInfo>? inventory)
    {
        for (var i = 0; i < items?.Count && i < categories?.Count && inventory?.Count > 0; i++)
        {
            var isClosed = false;
            var owned = inventory.Find(entry => entry.itemId == items[i]);
            ShowMaster(KindOf(categories[i]), isMax, items[i], owned, StepsToMaster(owned), () => isClosed = true);
            while (!isClosed)
                yield return null;
        }
        closed();
    }

    void ShowMaster(ResultType type, bool isMax, int item, QorInventoryInfo? before, int steps, ClosedCutInDelegate whenClosed)
    {
        MasterResultTweenController.Alive()?.UpdateMaxState(isMax);
        if (masterController.Alive() is { } panel)
            panel.startCutInForItemGrant(type, User.GetItemMasterBonus(item, true) * steps, whenClosed, User.GetItemMasterBonus(item, false) * steps, item, before, before != null);
        else
            whenClosed();
    }

    /// <summary>Every level that a thing has come through brings its bonus once more.</summary>
    internal static int StepsToMaster(QorInventoryInfo? before) =>
        before == null ? 1 : QorUpGradeScene.MaxUpgradeLevel - before.itemLevel + (before.itemMaster < 1 ? 1 : 0);

    static ResultType KindOf(int category)
    {
        var rules = QorGenericFunction.Instance;
        return category == (int)ItemCategory.ACCSE ? ResultType.acce : rules.CheckPrincessDressCategory(category) ? ResultType.prince
            : rules.CheckPrinncessAccseCategory(category) ? ResultType.princeAcce : ResultType.weapon;
    }
}
