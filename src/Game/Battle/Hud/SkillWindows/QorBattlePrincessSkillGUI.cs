/*
 * Sets up the two dress skill buttons, keeps their numbers up to date and passes a touch on to the
 * battle menu. InitPrincessDressSkillData gives each button its dress and starting state. The
 * counts themselves live in the battle's record, while a button remembers only the number and
 * level it showed last. Counting for a dream raises isAddCondition, and FrameStep then has
 * OnOpenFinish show the difference, but only once the buttons have come in.
 */
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>The buttons of the skills of two dresses: the player's, and the friend's.</summary>
public partial class QorBattlePrincessSkillGUI : SkillButtons
{
    /// <summary>The levels of a dress of the highest rarity, as its tables count them.</summary>
    const int PD_LV1 = 0, PD_LV2 = 1;

    public DressSkillButton? playerButton, friendButton;

    /// <summary>The princess whose skill was confirmed last.</summary>
    internal PrincessType SummonPrincessType = PrincessType.Player;

    /// <summary>Kicks that the party spares her.</summary>
    internal int minusKickNum;

    /// <summary>
    /// True from OnOpenFinish until the next Appear, so numbers don't change while the buttons are
    /// still moving in.
    /// </summary>
    bool isTweenFinish;

    /// <summary>Something was counted that is not shown yet.</summary>
    bool isAddCondition;

    static QorBattleData2 Record => QorDynamicStatusManager.Instance.BattleData;

    protected override void CreationStep()
    {
        base.CreationStep();
        // Touches stay off until SetUp has found a dress for the button.
        EnableTouches(playerButton, false);
        EnableTouches(friendButton, false);
    }

    protected override void StartStep() => Battle?.battlePrincessSkillGUI = this;

    protected override void FrameStep()
    {
        base.FrameStep();
        // Catches counts that arrive after the buttons have come in. Kicks for an ordinary dress
        // don't raise isAddCondition; they show at the next OnOpenFinish.
        if (panelTween != null && isOperation && isTweenFinish && isAddCondition)
            OnOpenFinish();
    }

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battlePrincessSkillGUI == this)
            battle.battlePrincessSkillGUI = null;
    }

    /// <summary>At the beginning of a battle every skill that charges by kicks is ready; one that was interrupted goes on as it was.</summary>
    public void InitPrincessDressSkillData(bool resumeRecoveryFlag)
    {
        SetUp(playerButton, resumeRecoveryFlag);
        SetUp(friendButton, resumeRecoveryFlag);
    }

    /// <summary>Called when the buttons have come in.</summary>
    public void OnOpenFinish()
    {
        // Returns before the flags change, so a pending count stays marked.
        if (!openFlag)
            return;
        ShowChange(playerButton);
        ShowChange(friendButton);
        (isTweenFinish, isAddCondition) = (true, false);
    }

    public void TapSkillButton1() => AskFor(PrincessType.Player);

    public void TapSkillButton2() => AskFor(PrincessType.Friend);

    public void SetMinusKickNum(int num)
    {
        // A negative number is ignored and the earlier value stays; 0 removes the saving.
        if (num >= 0)
            minusKickNum = num;
    }

    public int GetMinusKickNum() => minusKickNum;

    void SetUp(DressSkillButton? part, bool isResumed)
    {
        if (part.Alive() is not { } button)
            return;
        var side = button.side;
        button.dress = Battle?.princessUnit.Alive()?.GetPrincessDressSkillData(side);
        button.pdActive = 0;
        button.Object.SetActive(button.HasDress);
        if (!button.HasDress)
            return;
        // The record keeps the counts but not the level, so a resumed dream works it out again,
        // from 0 up to 2 in one call. In a new battle an ordinary dress gets 0 kicks left, which
        // means ready.
        if (isResumed)
            CheckConditionNow(button);
        else if (!button.IsRare10)
            KickNum(side) = 0;

        // Icons and number depend on pdActive, so they follow the check above.
        SetIcons(button);
        SetDispNumber(button);
        var isReady = button.IsRare10 ? button.pdActive > 0 : KickNum(side) < 1;
        // It also opens before it is ready: the window tells what is missing.
        EnableTouches(button, true);
        if (isReady)
            button.Brighten();
        else
            button.Darken();
    }

    static void SetIcons(DressSkillButton button)
    {
        var (battle, rules, dress) = (Battle, QorGenericFunction.Instance, button.dress!.DressItemId);
        var hasAttribute = !button.IsRare10 && QorBattleManager.HasAttributes;
        button.attributeIcon.Alive()?.Object.SetActive(hasAttribute);
        if (hasAttribute)
            rules.SetPrincessSkillAttributeImage(button.attributeIcon, dress);
        // Levels 0 and 1 both show the first icon, level 2 the second: Math.Max(0 - 1, 0) = 0, 1 -
        // 1 = 0, 2 - 1 = 1.
        var level = Math.Max(button.pdActive - 1, PD_LV1);
        if (button.IsRare10)
            button.ShowDreamLevel(level);
        if (button.skillIcon == null)
            return;
        if (button.IsRare10)
            rules.SetPrincessDreamIconImage(button.skillIcon, dress, level);
        else
            rules.SetPrincessSkillIconImage(button.skillIcon, dress);
    }

    /// <summary>
    /// Remembers what it shows, so that ShowChange finds no difference afterwards.
    /// </summary>
    void SetDispNumber(DressSkillButton button)
    {
        (button.shownNumber, button.shownLevel) = (NumberOf(button), button.pdActive);
        button.SetNumber(button.shownNumber);
    }

    void ShowChange(DressSkillButton? part)
    {
        if (part.Alive() is not { HasDress: true } button)
            return;
        var number = NumberOf(button);
        // The level is compared as well, because the number alone can hide a change: with 1 left
        // of the first condition and 1 needed for the second, meeting the first leaves the number
        // at 1.
        if (number == button.shownNumber && button.pdActive == button.shownLevel)
            return;
        (button.shownNumber, button.shownLevel) = (number, button.pdActive);
        button.ChangeNumber(number);
    }

    private protected override bool CheckSkillExec() =>
        Battle is { } battle && !battle.IsRunningOtherProcess() && QorBattlePrincessSkillGUIWindow.CheckSkillExec();

    private protected override void Appear()
    {
        base.Appear();
        isTweenFinish = false;
    }

    void AskFor(PrincessType side)
    {
        // The side travels as an int; the window's Open casts it back.
        if (TakesTouch)
            pushButton(BattleMenu.PrincessSkillWindowOpen, (int)side);
    }

    static void EnableTouches(DressSkillButton? button, bool sw) => button.Alive()?.touchArea.Alive()?.Enabled = sw;
}
