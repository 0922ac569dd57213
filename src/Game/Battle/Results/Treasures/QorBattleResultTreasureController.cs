using System.Collections;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>The second page of a result: four stacks of boxes, and their contents.</summary>
public class QorBattleResultTreasureController : QorBattleResultBase
{
    /// <summary>Seconds for which the rewards are shown; a tap ends them.</summary>
    const float Rest = 3, ShortRest = 2, RestPerThing = 0.6f;

    /// <summary>Seconds for a look at the boxes before they open by themselves, and at the last thing when the player has already tapped on.</summary>
    const float Look = 0.8f, Glance = 0.15f;

    public QorBattleResultScene? resultScene;
    public QorResultTreasureIconController? cheapController, normalController, richController, rainbowController;

    /// <summary>List of the collected items.</summary>
    public SceneObject? listView;

    /// <summary>Says that a tap ends the look at the rewards.</summary>
    public SceneObject? goOnHint;

    /// <summary>Something new is being shown; only one thing at a time.</summary>
    internal bool isNewItemGetPerform;

    /// <summary>The player is in a hurry.</summary>
    internal bool skipAnimation;

    /// <summary>The page is there, and the player has seen the rewards.</summary>
    bool hasCome, hasSeenAll;

    /// <summary>A touch while the page was still on its way has asked for everything at once.</summary>
    bool isHurryAsked;

    /// <summary>The finger came down when all boxes were open: the tap that opens the last one doesn't end the look at it.</summary>
    bool isTouchAfterAll;

    QorResultTreasureIconController?[] Stacks => [cheapController, normalController, richController, rainbowController];

    /// <summary>Who has just taken everything means the boxes, too, unless another button asks for a choice.</summary>
    bool OpensItself => IsDisplayRetryButton() && resultScene.Alive()?.BattleResultController.Alive() is { isGetAllAction: true };

    bool IsDisplayRetryButton() => QorBattleResultController.IsRetryForbidden();

    public void DispButton(bool sw) => Hide(allButtonObject, sw);

    /// <summary>Heard when the page has come in.</summary>
    public void finishShowed()
    {
        listView.Alive()?.SetActiveTree(true);
        if (QorSceneManager.Instance is { } scenes)
            listView.Alive()?.Get<QorScreenRotationStretch>()?.ChangeScreenRotationStretch(scenes.ScreenAcpect);
        hasCome = true;
        if (OpensItself)
            CallLater(nameof(getAllAction), isHurryAsked || resultScene!.BattleResultController!.CheckSkip() ? 0 : Look);
    }

    /// <summary>The list takes the touches on it, for dragging.</summary>
    public void TapList()
    {
        inputTouchDownEvent(default);
        GoOn(default);
    }

    public void dialogMessage(CallBackType Type) => QorPopUpManager.Instance.RemoveDialog();

    public bool IsEmpty() => Array.TrueForAll(Stacks, stack => stack.Alive()?.IsEmpty() != false);

    public bool IsAnimation() => Array.Exists(Stacks, stack => stack.Alive()?.IsAnimation() == true);

    public bool CheckSkip() => skipAnimation;

    /// <summary>No box is left that is worth a look of its own.</summary>
    public bool IsSpBoxEmpty() => !QorBattleResultManager.Instance.rainbowQueue.Any(box => box.dropItemtype is DropItemType.RainbowBox
        or DropItemType.ThiefBox
        or DropItemType.JewelBox or DropItemType.AncientBox or (>= DropItemType.AncientBoxPresent and <= DropItemType.AncientBoxEgg02));

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputTouchTapEvent += GoOn;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputTouchTapEvent -= GoOn;
    }

    protected override void StartStep()
    {
        foreach (var stack in Stacks)
            stack.Alive()?.TreasureController = this;
        SetRetryCrossObject(IsDisplayRetryButton());
    }

    protected override void FrameStep()
    {
        if (isNextAction || QorBattleResultManager.Instance is not { isMovedTreasure: true })
            return;
        if (OpensItself)
            DispButton(false);
        if (!IsEmpty() || IsAnimation())
            return;
        isNextAction = true;
        ShowHurryHint(false);
        DispButton(false);
        DispRetryButton(false);
        StartRoutine(nextAction());
    }

    /// <summary>Any touch opens boxes that would open by themselves, and then makes it quicker, once.</summary>
    void inputTouchDownEvent(Vector2 position)
    {
        isTouchAfterAll = isNextAction;
        isHurryAsked |= !hasCome && QorBattleResultManager.Instance.isMovedTreasure;
        if (hasCome && OpensItself && !isGetAllAction)
        {
            getAllAction();
            return;
        }
        if (!skipPermit || skipAnimation || isNextAction || !isGetAllAction || IsAnimation())
            return;
        Hurry();
    }

    void Hurry()
    {
        skipAnimation = true;
        ShowHurryHint(false);
        StopRoutine(nameof(startAllAction));
        StartRoutine(nameof(startAllSkipAction), startAllSkipAction());
    }

    /// <summary>Only a tap: the list may be dragged.</summary>
    void GoOn(Vector2 position)
    {
        if (!isTouchAfterAll)
            return;
        hasSeenAll = true;
        foreach (var flight in Objects.All<QorHomingSkill>())
            flight.Hurry();
    }

    protected override void TakeAll()
    {
        DispButton(false);
        DispRetryButton(false);
        if (isHurryAsked)
            Hurry();
        else
            StartRoutine(nameof(startAllAction), startAllAction());
    }

    IEnumerator startAllAction()
    {
        skipPermit = true;
        ShowHurryHint(true);
        foreach (var stack in Stacks)
        {
            if (stack.Alive()?.getAllAction(this) != true)
                continue;
            while (stack.Alive()?.isAll == true)
                yield return Wait.FrameEnd;
        }
    }

    IEnumerator startAllSkipAction()
    {
        foreach (var stack in Stacks)
            stack.Alive()?.getAllAction(this);
        yield break;
    }

    IEnumerator nextAction()
    {
        var list = resultScene!.resultTreasureListController;
        goOnHint.Alive()?.SetActive(true);
        // The last things are still on their way into the list.
        var rest = (skipAnimation ? ShortRest : Rest) + RestPerThing * (list.Alive()?.GetItemCount() ?? 0);
        var (end, place) = (Time.Now + rest, list.Alive()?.gridPanel.Transform.LocalPosition);
        while (!hasSeenAll && Time.Now < end)
        {
            yield return null;
            if (list.Alive()?.gridPanel.Transform.LocalPosition is var now && now == place)
                continue;
            // Who drags it is looking for something.
            (end, place) = (Time.Now + rest, now);
        }
        // Nothing is won unseen.
        while (Time.Now < end && list.Alive()?.HasAll == false)
            yield return null;
        if (hasSeenAll)
            yield return Wait.Seconds(Glance);
        yield return resultScene!.endAction();
    }
}
