/*
 * Queues requests for cut-in cards and plays them one at a time, in the order of asking. The start
 * methods only enqueue; FrameStep takes the next entry once isAnimation is false, Begin dims the
 * screen, and the level-up or master card receives closed as its callback. closed informs the
 * requester and lets the next entry in, or fades the mask out when none waits. A cut-in that has
 * begun must therefore reach closed, or the queue stands still.
 */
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

    /// <summary>A cut-in is on the screen.</summary>
    internal bool isAnimation;

    ClosedCutInDelegate? closedMessage;

    readonly Queue<ST_BATTLE_RESULT_CUTIN_DATA> que = [];

    public void startLevelUp(int nowLevel, ClosedCutInDelegate? message) => que.Enqueue(new(nowLevel, message));

    public void startLevelUpMulti(int nowLevel, int addLevel, ClosedCutInDelegate? message) => que.Enqueue(new(nowLevel, addLevel, message));

    public void startMaster(ResultType type, ClosedCutInDelegate? message, bool isMax) => que.Enqueue(new(type, message, isMax));

    public void initialize() => mask.Alive()?.SetActiveTree(false);

    /// <summary>The last card has been read, and slides away.</summary>
    internal bool IsLeaving => isAnimation && que.Count == 0 && !IsOpen(levelUpController) && !IsOpen(masterController);

    /// <summary>
    /// isAnimation alone is not enough: the master card also counts as animated while its
    /// explanation is due or open.
    /// </summary>
    public bool IsAnimation() => isAnimation || levelUpController.Alive()?.IsAnimation() == true || masterController.Alive()?.IsAnimation() == true;

    public bool IsLevelUpAnimationIsAnimeOnly() => isAnimation || levelUpController.Alive()?.IsAnimationIsAnimeOnly() == true;

    /// <summary>Heard from a cut-in that has left.</summary>
    public void closed()
    {
        // The message runs while isAnimation is still true, and a cut-in that it requests is
        // already queued when the count is checked, so the mask stays.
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
            // Without a panel closed is called at once, so that the requester still hears back and
            // the queue goes on. An addLevel below 1 counts as one level.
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
        // The master card takes the attack bonus first and the hp bonus last; the flag of
        // GetItemMasterBonus picks between them.
        if (masterController.Alive() is { } master)
            master.startCutIn(next.type, User.GetItemMasterBonus(item, true), closed, User.GetItemMasterBonus(item, false));
        else
            closed();
    }

    static bool IsOpen(ResultCutIn? card) => card.Alive()?.IsAnimationIsAnimeOnly() == true;

    void Begin(ClosedCutInDelegate? message)
    {
        isAnimation = true;
        Run.CountWindow();
        // The last cut-in may still be fading out.
        StopRoutine(nameof(maskFadeOut));
        mask.Alive()?.SetActiveTree(true);
        maskTween.Alive()?.Play();
        closedMessage = message;
    }

    /// <summary>
    /// Begin stops this by name; otherwise the wait could end under the next card and switch its
    /// mask off.
    /// </summary>
    IEnumerator maskFadeOut()
    {
        maskTween.Alive()?.Play(false);
        yield return Wait.Seconds(MaskFadeTime);
        mask.Alive()?.SetActiveTree(false);
    }
}
