/*
 * Shows the skill or dream of a dress and starts it when the player agrees. Open fills the texts
 * and unfolds the window; Close folds it, and OnPrincessSkillWindowTweenFinish then switches it
 * off and tells the battle. openFlag falls as soon as folding begins, skillWindowOpenFlg only when
 * it is done. TapOkButton closes the window and either orders the summon skill or runs Dream,
 * whose routine waits for the cut-in to end before the battle resumes.
 */
using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Hud;

/// <summary>Tells what the skill of a dress does, and lets the player use it.</summary>
public partial class QorBattlePrincessSkillGUIWindow : QorBattleGUIBase
{
    const int UseText = 2005024, NextKicksText = 2005025, Level1Text = 2090128, Level2Text = 2090129, DreamText = 2090130, UsedText = 2090135, TopLevelText = 4000052;

    /// <summary>Unfolds the window, whose object is switched off while it is closed.</summary>
    public Tweener? panelTweenScale;

    public Sprite? PrincessSkillIcon, PrincessSkillAttri, PrincessSkillWaku;
    public Label? skillNameTxt, SkillExplainTxt, nextKickNum, okButtonLabel;
    public Collider? okButton;

    /// <summary>Lies over a button that cannot be used.</summary>
    public SceneObject? pekeSprite;

    /// <summary>
    /// Set by Open through SetDisp, and read again when the button is tapped, so both must mean the
    /// same opening.
    /// </summary>
    internal PrincessType princessType;
    internal QorPrincessDressSkillData? pdsd;

    /// <summary>Open, or about to be.</summary>
    internal bool openFlag;

    /// <summary>On the screen until it has folded up again.</summary>
    internal bool skillWindowOpenFlg;

    /// <summary>The skill was started from this opening.</summary>
    internal bool onceFlg;

    /// <summary>The dream that plays.</summary>
    internal QorSkill2? playQorSkill;

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    static QorBattleData2 Record => QorDynamicStatusManager.Instance.BattleData;

    protected override void StartStep() => Battle?.battlePrincessSkillGUIWindow = this;

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += GoBack;

    protected override void FrameStep()
    {
        base.FrameStep();
        // Asked every frame, as the party can leave its waiting state while the window is open.
        if (openFlag && !CheckSkillExec())
            Close();
    }

    /// <summary>
    /// The event is static and would go on calling a window that is switched off.
    /// </summary>
    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= GoBack;

    protected override void DestructionStep()
    {
        // Clears the field only if it still holds this window, so that one registered later is not
        // lost.
        if (Battle is { } battle && battle.battlePrincessSkillGUIWindow == this)
            battle.battlePrincessSkillGUIWindow = null;
    }

    /// <summary>The party waits for the kick.</summary>
    public static bool CheckSkillExec() => Battle is { battleState: QorBattleManager.BattleState.Battle } battle && !battle.CheckTutorial()
        && battle.princessUnit.Alive() is { nowMode: CharaMode.Set };

    /// <param name="data">Whose dress.</param>
    public void Open(int data)
    {
        if (openFlag)
            return;
        openFlag = skillWindowOpenFlg = true;
        // Forgets the last dream, so IsSkillPlay answers for this opening only.
        playQorSkill = null;
        SetDisp((PrincessType)data);
        panelTweenScale.Alive()?.Object.SetActive(true);
        panelTweenScale.Alive()?.Play();
    }

    public void Close()
    {
        if (!openFlag)
            return;
        // Must fall before the tween ends, since the finish callback tells folding from unfolding
        // by this flag.
        openFlag = false;
        panelTweenScale.Alive()?.Play(false);
    }

    /// <summary>Called when it has unfolded, and when it has folded up.</summary>
    public void OnPrincessSkillWindowTweenFinish()
    {
        // After unfolding openFlag is still set, and so it is if the window was opened again while
        // folding. The second test stops a repeated call from telling the battle twice.
        if (openFlag || !skillWindowOpenFlg)
            return;
        panelTweenScale.Alive()?.Object.SetActive(false);
        skillWindowOpenFlg = onceFlg = false;
        pushButton(BattleMenu.PrincessSkillWindowClose, 0);
    }

    /// <summary>
    /// Still true while the window folds up.
    /// </summary>
    public bool IsPrincessSkillWindowOpen() => skillWindowOpenFlg;

    /// <summary>
    /// Only dreams set playQorSkill, so this is false during an ordinary dress skill.
    /// </summary>
    public bool IsSkillPlay() => playQorSkill.Alive() is { } skill && !skill.IsEnd();

    public void TapCancelButton() => Close();

    public void TapOkButton()
    {
        // The state is asked again because it may have changed since the last frame. The last test
        // binds to Rare10 dresses alone: an ordinary skill may start even after a dream was used
        // in this wave.
        if (onceFlg || !openFlag || !CheckSkillExec() || Battle?.princessUnit.Alive() is not { } princess || pdsd is not { } dress
            || dress.IsRare10Dress && Record.PrincessDreamUsedNowWave)
            return;
        onceFlg = true;
        Close();
        if (dress.IsRare10Dress)
        {
            Dream(Battle, princess);
            return;
        }
        princess.GoDressSummonSkill(princessType);
        // The button keeps the side whose princess was summoned.
        Battle.battlePrincessSkillGUI.Alive()?.SummonPrincessType = princessType;
    }

    void Dream(QorBattleManager battle, QorPrincessBattleController2 princess)
    {
        var buttons = battle.battlePrincessSkillGUI;
        // Each way out of the dream has to give the camera back: at once if no cut-in starts,
        // otherwise at the end of BattlePrincessSkillResume.
        battle.SetCameraControl(false);
        playQorSkill = princess.GoRare10DressCutInSkill(princessType, IsTopLevel ? 1 : 0)?.Get<QorSkill2>();
        if (playQorSkill == null)
        {
            battle.SetCameraControl(true);
            return;
        }
        // Counted only once the cut-in exists, so a failed start does not use up the wave's dream.
        if (princessType == PrincessType.Player)
            Record.PlayerPrincessDreamCount++;
        else
            Record.FriendPrincessDreamCount++;
        battle.NotifyRare10DressDropItem(princess.Transform.Position);
        // One flag serves both sides: after the player's dream, the friend's is also refused in
        // this wave.
        Record.PrincessDreamUsedNowWave = true;
        buttons.Alive()?.ClearConditionCount(princessType);
        StartRoutine(nameof(BattlePrincessSkillResume), BattlePrincessSkillResume(battle));
    }

    IEnumerator BattlePrincessSkillResume(QorBattleManager battle)
    {
        // Waits for at least one frame's end before the first check. A skill whose object is gone
        // counts as ended, so the loop cannot hang on it.
        do
            yield return Wait.FrameEnd;
        while (IsSkillPlay());
        battle.ResumeSnapshot(false, true);
        battle.SetCameraControl(true);
    }

    /// <summary>
    /// Without the button the level is 0, which shows a dream as not yet reached.
    /// </summary>
    int DreamLevel => Battle?.battlePrincessSkillGUI.Alive()?.GetPdActiveLv(princessType) ?? 0;

    bool IsTopLevel => DreamLevel == 2;

    void SetDisp(PrincessType type)
    {
        princessType = type;
        // Without data the old texts stay, but pdsd is null and TapOkButton then does nothing.
        pdsd = Battle?.princessUnit.Alive()?.GetPrincessDressSkillData(type);
        if (pdsd is { IsRare10Dress: true })
            TellDream(pdsd, DreamLevel);
        else if (pdsd != null)
            TellSkill(pdsd);
    }

    void TellSkill(QorPrincessDressSkillData dress)
    {
        var (tables, rules) = (QorDataTableManager.Instance, QorGenericFunction.Instance);
        if (PrincessSkillIcon != null)
            rules.SetPrincessSkillIconImage(PrincessSkillIcon, dress.DressItemId);
        var hasAttribute = Battle is { } battle && (battle.IsAttributeBattle() || battle.IsNewAttributeBattle());
        PrincessSkillAttri.Alive()?.Object.SetActive(hasAttribute);
        if (hasAttribute)
            rules.SetPrincessSkillAttributeImage(PrincessSkillAttri, dress.DressItemId);
        PrincessSkillWaku.Alive()?.Object.SetActive(true);
        // Kicks that the party spares are taken off, but at least 1 is shown: a limit of 5 with 2
        // spared gives 3, and 2 with 3 spared gives 1 instead of -1.
        var kicks = dress.GetLimitKick(QorBattlePrincessSkillGUI.LevelOf(princessType)) - (Battle?.battlePrincessSkillGUI.Alive()?.minusKickNum ?? 0);
        Write(tables.GetText(dress.SkillTextId), tables.GetText(dress.SkillExplainId),
            tables.GetText(NextKicksText).Replace("%d", Math.Max(kicks, 1).ToString(System.Globalization.CultureInfo.InvariantCulture), StringComparison.Ordinal),
            tables.GetText(UseText));
        SetOkButtonDisp(true);
    }

    void TellDream(QorPrincessDressSkillData dress, int level)
    {
        var tables = QorDataTableManager.Instance;
        if (PrincessSkillIcon != null)
            QorGenericFunction.Instance.SetPrincessDreamIconImage(PrincessSkillIcon, dress.DressItemId, level == 2 ? 1 : 0);
        PrincessSkillAttri.Alive()?.Object.SetActive(false);
        PrincessSkillWaku.Alive()?.Object.SetActive(false);
        var isUsed = Record.PrincessDreamUsedNowWave;
        // Once used, the effect gives way to the used text at any level. Otherwise levels 0 and 1
        // both describe the first effect.
        var effect = isUsed ? tables.GetText(UsedText) : level == 2 ? tables.GetText(Level2Text) + tables.GetText(dress.EffectText2)
            : tables.GetText(Level1Text) + tables.GetText(dress.EffectText1);
        // Tells what the next level needs: at level 1 the effect line is of level 1, but this line
        // gives the condition for level 2. At level 2 nothing is left to reach.
        var condition = level switch
        {
            0 => tables.GetText(Level1Text) + tables.GetText(dress.ConditionText1),
            1 => tables.GetText(Level2Text) + tables.GetText(dress.ConditionText2),
            _ => tables.GetText(TopLevelText),
        };
        Write(tables.GetText(dress.EffectTitleText), effect, condition, tables.GetText(DreamText));
        // TapOkButton does not test the level, so it is the disabled collider that keeps a dream
        // at level 0 from being tapped.
        SetOkButtonDisp(!isUsed && level > 0);
    }

    void Write(string name, string explanation, string next, string use)
    {
        skillNameTxt.Alive()?.Text = name;
        SkillExplainTxt.Alive()?.Text = explanation;
        nextKickNum.Alive()?.Text = next;
        okButtonLabel.Alive()?.Text = use;
    }

    void SetOkButtonDisp(bool isActive)
    {
        pekeSprite.Alive()?.SetActive(!isActive);
        okButton.Alive()?.Enabled = isActive;
    }

    void GoBack()
    {
        // The back button is heard while the window is enabled, even when closed; without this the
        // sound would play for nothing.
        if (!openFlag)
            return;
        QorSoundManager2.Instance?.PlayAssetSe("P_SE01_003", 1, 1);
        Close();
    }
}
