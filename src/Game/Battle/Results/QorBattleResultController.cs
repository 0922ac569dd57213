using System.Collections;

namespace Vantoria.Game.Battle.Results;

/// <summary>The first page of a result: the player, and experience for the four things that are worn.</summary>
public class QorBattleResultController : QorBattleResultBase
{
    /// <summary>Seconds between the last ball and the next page. Who is in a hurry only sees the gauges arrive.</summary>
    const float Rest = 0.3f;

    public QorBattleResultScene? resultScene;
    public QorResultPlayerExpController? expController;
    public QorResultIconController? weaponController, acceController, princeController, princeAcceController;
    public Label? playerNameLabel, playerTitleNameLabel;

    /// <summary>Experience that nothing can take becomes coins.</summary>
    public QorNumberAnimationGUI? playerCoinGUI;

    /// <summary>Slides to the treasures.</summary>
    public Tweener? tweener;

    public QorNumberAnimationGUI? abilityAttack, abilityHeart;
    public List<Sprite> ButtonImage = [];
    public List<BoxCollider> ButtonCollider = [];

    /// <summary>Takes the buttons away when they have done their work.</summary>
    public Tweener? buttonsLeave;

    /// <summary>The player is in a hurry.</summary>
    internal bool skipExpAnimation;

    internal int playerPower;

    bool isHurryAsked;

    /// <summary>Only the last sums are still counted, and a touch goes on.</summary>
    bool isCountingOut;

    int playerHeart;

    QorResultIconController?[] Rows => [weaponController, acceController, princeController, princeAcceController];

    public bool IsEmpty() => Array.TrueForAll(Rows, row => row.Alive()?.IsEmpty() != false);

    public bool IsAnimation() => expController.Alive()?.IsAnimation() == true || Array.Exists(Rows, row => row.Alive()?.IsAnimation() == true);

    public bool IsCutInAnimation() =>
        expController.Alive()?.IsCutInAnimation() == true || Array.Exists(Rows, row => row.Alive()?.IsCutInAnimation() == true);

    public bool CheckSkip() => skipExpAnimation;

    /// <summary>A star has brought attack.</summary>
    public void AddMasterBonusAttack(int bonus) => abilityAttack.Alive()?.SetNumberAnime1(playerPower += bonus, true);

    public void AddMasterBonusHeart(int bonus) => abilityHeart.Alive()?.SetNumberAnime1(playerHeart += bonus, true);

    public void subParamCreate()
    {
        foreach (var row in Rows)
            row.Alive()?.subParamCreate();
    }

    public void DispButton(bool on)
    {
        for (var i = 0; i < ButtonImage.Count && i < ButtonCollider.Count; i++)
            ButtonCollider[i].Alive()?.Enabled = on;
        buttonsLeave.Alive()?.Play(!on);
    }

    /// <summary>
    /// Whether the button to play again is crossed out. With treasures the next page offers it, and after a win without drops it was offered before.
    /// </summary>
    bool IsDisplayRetryCross() => QorBattleResultManager.Instance is { treasureBoxCount: >= 1 }
        || SlotMark.RetryOffered.Value == 1 || IsRetryForbidden();

    public void ChangeScreenRotation() { }

    public void dialogMessage(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (Type == CallBackType.YES)
            tweener.Alive()?.Play();
    }

    internal static bool IsRetryForbidden() => QorBattleClearGUI.IsRetryForbidden(Run, QorBattleManager.Instance)
        || QorGenericFunction.Instance.CheckEldraIsLandStageByStageID(Run.SelectStageID);

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += inputTouchDownEvent;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;

    protected override void StartStep()
    {
        var result = QorBattleResultManager.Instance;
        playerNameLabel.Alive()?.Text = result.UserName;
        playerTitleNameLabel.Alive()?.Object.SetActive(false);
        playerCoinGUI.Alive()?.SetNumber(result.UserCoin, true);
        InitPlayerAbility();
        SetRetryCrossObject(IsDisplayRetryCross());
    }

    protected override void FrameStep()
    {
        HurryWhenAsked();
        // A card in front has a hint of its own in the same place.
        ShowHurryHint(skipPermit && !skipExpAnimation && !isNextAction && resultScene.Alive()?.cuntInController.Alive() is not { isAnimation: true });
        if (isNextAction || resultScene.Alive() is not { FinishResultSceneInit: true } || !IsEmpty())
            return;
        isNextAction = true;
        DispButton(false);
        StartRoutine(nextAction(skipExpAnimation));
    }

    /// <summary>Any touch makes it quicker, once; while something great is still being counted it is kept for afterwards.</summary>
    void inputTouchDownEvent(Vector2 position)
    {
        if (expController.Alive()?.IsCutInAnimation() != true)
            isCountingOut = false;
        if (!skipPermit || skipExpAnimation || isNextAction)
            return;
        // A touch during the cut-in belongs to the cut-in.
        isHurryAsked |= resultScene.Alive()?.cuntInController.Alive() is not { isAnimation: true };
        HurryWhenAsked();
    }

    protected override void TakeAll()
    {
        DispButton(false);
        CountGainsFromHere();
        StartRoutine(nameof(startAllAction), startAllAction());
    }

    void HurryWhenAsked()
    {
        if (!isHurryAsked || skipExpAnimation || isNextAction || IsCutInAnimation())
            return;
        skipExpAnimation = true;
        foreach (var flight in Objects.All<QorHomingSkill>())
            flight.Hurry();
        StopRoutine(nameof(startAllAction));
        StartRoutine(nameof(startAllSkipAction), startAllSkipAction());
    }

    void InitPlayerAbility()
    {
        if (User.CharaInfo is not { } character)
            return;
        (playerPower, playerHeart) = (character.charaAtk, character.charaHp);
        SetPlayerAbilityLabel();
        // A player who collects all balls by hand never starts the automatic count.
        CountGainsFromHere();
    }

    void CountGainsFromHere() => ResultCutIn.Counted = (playerPower, playerHeart);

    void SetPlayerAbilityLabel()
    {
        if (abilityAttack.Alive() is not { } attack || abilityHeart.Alive() is not { } heart)
            return;
        attack.SetNumber(playerPower, true);
        heart.SetNumber(playerHeart, true);
    }

    IEnumerator startAllAction()
    {
        skipPermit = true;
        // First one after the other, each until it is full: every thing that becomes a master has its moment.
        foreach (var row in Rows)
        {
            if (row.Alive()?.getAllAction(this, true) != true)
                continue;
            while (row.Alive()?.isAll == true)
                yield return Wait.FrameEnd;
        }
        // Then the remaining experience, all rows together.
        foreach (var row in Rows)
            row.Alive()?.getAllAction(this, false);
        foreach (var row in Rows)
        {
            while (row.Alive()?.isAll == true)
                yield return Wait.FrameEnd;
        }
    }

    IEnumerator startAllSkipAction()
    {
        foreach (var row in Rows)
            row.Alive()?.getAllAction(this, false);
        yield break;
    }

    IEnumerator nextAction(bool skip)
    {
        yield return skip ? null : Wait.Seconds(Rest);
        while (IsAnimation())
            yield return skip ? Wait.FrameEnd : Wait.Seconds(0.1f);
        while (expController.Alive()?.IsAllExpAnimation() == true)
            yield return Wait.FrameEnd;
        levelUpCutIn();
        // The card of the new level has named the sums: the page is not left while it still shows less, unless the player is in a hurry.
        while (skip && expController.Alive()?.IsCutInAnimation() == true && resultScene.Alive()?.cuntInController.Alive()?.IsLeaving != true)
            yield return null;
        isCountingOut = !skip;
        while (isCountingOut && (IsAnimation() || IsCounting(abilityAttack) || IsCounting(abilityHeart)))
            yield return Wait.FrameEnd;
        if (QorBattleResultManager.Instance.treasureBoxCount < 1)
            yield return resultScene!.endAction();
        else
            startTween();
    }

    static bool IsCounting(QorNumberAnimationGUI? number) =>
        number.Alive() is { Running: true } counter && counter.GetNowNumber() != counter.GetDispNumber();

    void levelUpCutIn() => expController.Alive()?.StartCutInLevelUpMulti();

    void startTween()
    {
        QorBattleResultManager.Instance.isMovedTreasure = true;
        tweener.Alive()?.Play();
    }
}
