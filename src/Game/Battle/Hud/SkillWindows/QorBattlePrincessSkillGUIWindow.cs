/*
 * Explains one princess's dress skill and starts it when the player confirms. Open has SetDisp
 * load the dress, and TellSkill or TellDream writes the texts and decides whether the OK button is
 * offered. TapOkButton checks again, closes the window and either orders the summon skill or goes
 * through Dream. Both paths rely on princessType and pdsd as SetDisp left them; the charge itself
 * is read from the skill buttons and the battle's record.
 */
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>Explains the skill of a dress, and lets the player use it.</summary>
public partial class QorBattlePrincessSkillGUIWindow : SkillWindow
{
    const int UseText = 2005024, NextKicksText = 2005025, Level1Text = 2090128, Level2Text = 2090129, DreamText = 2090130,
        UsedText = 2090135;

    public Sprite? PrincessSkillIcon, PrincessSkillAttri, PrincessSkillWaku;
    public Label? skillNameTxt, SkillExplainTxt, nextKickNum, okButtonLabel;

    /// <summary>
    /// The buttons read this too: when a dream of this side reaches a new level, they close the
    /// window.
    /// </summary>
    internal PrincessType princessType;

    QorPrincessDressSkillData? pdsd;

    private protected override bool MayStayOpen => CheckSkillExec();

    static QorBattleData2 Record => QorDynamicStatusManager.Instance.BattleData;

    protected override void StartStep() => Battle?.battlePrincessSkillGUIWindow = this;

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battlePrincessSkillGUIWindow == this)
            battle.battlePrincessSkillGUIWindow = null;
    }

    /// <summary>The party waits for the kick.</summary>
    public static bool CheckSkillExec() => Battle is { battleState: QorBattleManager.BattleState.Battle } battle && !battle.CheckTutorial()
        && battle.princessUnit.Alive() is { nowMode: CharaMode.Set };

    /// <param name="data">The princess who wears the dress.</param>
    public void Open(int data)
    {
        // A call while the window is open is ignored, so the dress can't change between reading
        // and confirming.
        if (openFlag)
            return;
        SetDisp((PrincessType)data);
        Unfold();
    }

    /// <summary>Called when it has unfolded, and when it has folded up.</summary>
    public void OnPrincessSkillWindowTweenFinish() => EndFolding(BattleMenu.PrincessSkillWindowClose);

    public bool IsPrincessSkillWindowOpen() => skillWindowOpenFlg;

    public void TapOkButton()
    {
        // An ordinary dress needs its kicks used up. A dream is refused once one was used in this
        // wave, and as the record has a single flag for that, a dream of either princess blocks
        // both.
        if (onceFlg || !openFlag || !CheckSkillExec() || Battle?.princessUnit.Alive() is not { } princess || pdsd is not { } dress
            || (dress.IsRare10Dress ? Record.PrincessDreamUsedNowWave : !IsCharged))
        {
            return;
        }
        onceFlg = true;
        Close();
        if (dress.IsRare10Dress)
        {
            Dream(Battle, princess);
            return;
        }
        princess.GoDressSummonSkill(princessType);
        // Remembered because the kicks are not reset here: ClearKickCount without a side does it
        // when the shot is made, and needs to know whose skill it was.
        Battle.battlePrincessSkillGUI.Alive()?.SummonPrincessType = princessType;
    }

    void Dream(QorBattleManager battle, QorPrincessBattleController2 princess)
    {
        var buttons = battle.battlePrincessSkillGUI;
        // If Plays reports false, nothing is counted and the charge is kept.
        if (!Plays(battle, () => princess.GoRare10DressCutInSkill(princessType, IsTopLevel ? 1 : 0)))
            return;
        if (princessType == PrincessType.Player)
            Record.PlayerPrincessDreamCount++;
        else
            Record.FriendPrincessDreamCount++;
        battle.NotifyRare10DressDropItem(princess.Transform.Position);
        Record.PrincessDreamUsedNowWave = true;
        // Comes last, since it sets the level to 0 and IsTopLevel reads that level for the cut-in.
        buttons.Alive()?.ClearConditionCount(princessType);
    }

    /// <summary>
    /// Without the buttons the level counts as 0, so no dream is offered.
    /// </summary>
    int DreamLevel => Battle?.battlePrincessSkillGUI.Alive()?.GetPdActiveLv(princessType) ?? 0;

    bool IsTopLevel => DreamLevel == 2;

    bool IsCharged => QorBattlePrincessSkillGUI.KicksLeft(princessType) < 1;

    void SetDisp(PrincessType type)
    {
        // Set before the texts are made, because DreamLevel and IsCharged look up the side through
        // it. If there is no dress data, the earlier texts stay.
        princessType = type;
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
        var hasAttribute = QorBattleManager.HasAttributes;
        PrincessSkillAttri.Alive()?.Object.SetActive(hasAttribute);
        if (hasAttribute)
            rules.SetPrincessSkillAttributeImage(PrincessSkillAttri, dress.DressItemId);
        PrincessSkillWaku.Alive()?.Object.SetActive(true);
        // When charged, this is what the next charge will cost; otherwise, what is still missing.
        // A limit of 8 with 2 spared gives 6. A limit of 1 with 2 spared gives -1, which Math.Max
        // below raises to 1.
        var kicks = IsCharged
            ? dress.GetLimitKick(QorBattlePrincessSkillGUI.LevelOf(princessType)) - (Battle?.battlePrincessSkillGUI.Alive()?.minusKickNum ?? 0)
            : QorBattlePrincessSkillGUI.KicksLeft(princessType);
        Write(tables.GetText(dress.SkillTextId), tables.GetText(dress.SkillExplainId),
            tables.GetText(NextKicksText).Put("%d", Math.Max(kicks, 1).ToString(System.Globalization.CultureInfo.InvariantCulture)),
            tables.GetText(UseText));
        SetOkButtonDisp(IsCharged);
    }

    void TellDream(QorPrincessDressSkillData dress, int level)
    {
        var tables = QorDataTableManager.Instance;
        if (PrincessSkillIcon != null)
            QorGenericFunction.Instance.SetPrincessDreamIconImage(PrincessSkillIcon, dress.DressItemId, level == 2 ? 1 : 0);
        // TellSkill uses the same sprites and may have left them on, so a dream switches them off.
        PrincessSkillAttri.Alive()?.Object.SetActive(false);
        PrincessSkillWaku.Alive()?.Object.SetActive(false);
        var isUsed = Record.PrincessDreamUsedNowWave;
        // A used dream outweighs the level. Otherwise levels 0 and 1 both describe the first
        // effect, so the player can read it before it is charged.
        var effect = isUsed ? tables.GetText(UsedText) : level == 2 ? tables.GetText(Level2Text) + tables.GetText(dress.EffectText2)
            : tables.GetText(Level1Text) + tables.GetText(dress.EffectText1);
        // Tells what the next level still asks for, and nothing at level 2. The first text names
        // the table's number, which is replaced by the reduced one: for a kick condition of 10
        // with 3 spared, "10" becomes "7".
        var condition = level switch
        {
            0 => tables.GetText(Level1Text) + WithKicksOfParty(tables.GetText(dress.ConditionText1), dress),
            1 => tables.GetText(Level2Text) + tables.GetText(dress.ConditionText2),
            _ => "",
        };
        Write(tables.GetText(dress.EffectTitleText), effect, condition, tables.GetText(DreamText));
        // Level 1 is enough to use a dream; waiting for level 2 is the player's choice.
        SetOkButtonDisp(!isUsed && level > 0);
    }

    /// <summary>The words name the usual number, and the party may spare some of it.</summary>
    static string WithKicksOfParty(string words, QorPrincessDressSkillData dress) =>
        Battle?.battlePrincessSkillGUI.Alive() is { } buttons ? words.Replace($"{dress.ConditionNum1}", $"{buttons.NeededFirst(dress)}") : words;

    /// <summary>
    /// Both kinds of dress write all four labels here, so no text of the previous one is left over.
    /// </summary>
    void Write(string name, string explanation, string next, string use)
    {
        skillNameTxt.Alive()?.Text = name;
        SkillExplainTxt.Alive()?.Text = explanation;
        nextKickNum.Alive()?.Text = next;
        okButtonLabel.Alive()?.Text = use;
    }
}
