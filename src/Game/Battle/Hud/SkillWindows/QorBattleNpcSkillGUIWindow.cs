/*
 * Lets the player pick one party member whose skill can be called and starts that skill. Open
 * packs the members that have a skill into the icon places through Setup, resets the texts and may
 * choose one at once; otherwise a touch leads to Choose, which writes the texts and switches the
 * OK button. TapOkButton checks the choice again, closes the window and runs the skill. The choice
 * is kept as an index, so Chosen looks up the place and its unit anew each time.
 */
using System.Globalization;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>Lets the player choose a member and call its skill.</summary>
public partial class QorBattleNpcSkillGUIWindow : SkillWindow
{
    const int TitleText = 2030001, HintText = 2030000, KicksText = 2005025, NotThereText = 2030002;

    public BattleNpcSkillIcon[] battleNpcSkillIcons = [];
    public Label? skillNameText, SkillExplainText, nextKickNum;

    /// <summary>The members side by side, and from one to the next.</summary>
    public Transform? iconRow;

    public float iconStep;

    /// <summary>Frames the chosen member.</summary>
    public SceneObject? selectObject;

    /// <summary>The chosen member; -1 until one was touched.</summary>
    int setIconIndex = -1;

    /// <summary>One member of the party, with the kicks that its skill still waits for.</summary>
    public class BattleNpcSkillIcon
    {
        static readonly Color waitColor = new(0.5019608f, 0.5019608f, 0.5019608f, 1);

        public SceneObject? obj;
        public Sprite? icon;

        /// <summary>Face of the unit that has the skill: many skills share the same icon.</summary>
        public Sprite? portrait;

        public Collider? button;

        /// <summary>The number with its ground.</summary>
        public SceneObject? kickObj;

        public Label? kickNum, nameLabel;

        /// <summary>Marks a friend's unit.</summary>
        public SceneObject? friendObj;

        QorBattleController2? battleController;

        public QorBattleController2? BattleController => battleController.Alive();

        /// <summary>
        /// An empty place has no controller, and null == true is false, so it counts as not ready.
        /// </summary>
        internal bool IsReady => BattleController?.CheckBattleNpcSkill() == true;

        /// <param name="unit">Null leaves the place empty.</param>
        public void Setup(QorBattleController2? unit)
        {
            // Stored before anything else, because IsReady further down reads the unit through
            // BattleController.
            battleController = unit;
            var skill = unit.Alive()?.GetBattleNpcSkillComponent().Alive();
            obj.Alive()?.SetActive(skill != null);
            button.Alive()?.Enabled = skill != null;
            if (skill == null)
                return;
            friendObj.Alive()?.SetActive(unit!.IsFriend());
            nameLabel.Alive()?.Text = unit!.charaName;
            var isReady = IsReady;
            // The number shows only while kicks are outstanding. With skillTurn 3 and not ready it
            // reads 3; with skillTurn 0 and still not ready the icon is grey without a number, and
            // Choose gives the reason in words.
            kickObj.Alive()?.SetActive(!isReady && skill.skillTurn != 0);
            kickNum.Alive()?.Text = skill.skillTurn.ToString(CultureInfo.InvariantCulture);
            if (portrait != null && QorCharaIconList.Instance.Alive() is { } faces)
            {
                faces.Show(portrait, faces.GetIconTexture(unit!.GetJob(), isHero: !unit.IsNpc()));
                portrait.Color = isReady ? Color.White : waitColor;
            }
            if (icon == null)
                return;
            QorGenericFunction.Instance.SetBattleNpcSkillIconImage(icon, unit!.GetJob());
            icon.Color = isReady ? Color.White : waitColor;
        }
    }

    /// <summary>
    /// TapOkButton tests this too, so a skill can't be confirmed once the battle has left its
    /// Battle state or a tutorial runs.
    /// </summary>
    private protected override bool MayStayOpen => Battle is { battleState: QorBattleManager.BattleState.Battle } battle && !battle.CheckTutorial();

    protected override void CreationStep()
    {
        // The places are emptied only after the base has done its own creation, so none shows
        // before Open has filled it.
        base.CreationStep();
        foreach (var icon in battleNpcSkillIcons)
            icon.Setup(null);
    }

    protected override void StartStep() => Battle?.battleNpcSkillGUIWindow = this;

    protected override void DestructionStep()
    {
        // Clears the reference only if it still points here; another window that has registered
        // since stays in place.
        if (Battle is { } battle && battle.battleNpcSkillGUIWindow == this)
            battle.battleNpcSkillGUIWindow = null;
    }

    public void Open()
    {
        if (openFlag || Battle is not { } battle)
            return;
        var place = 0;
        foreach (var unit in battle.playerUnits)
        {
            // The place moves on only for a unit with a skill, so the icons fill without gaps in
            // party order. Units beyond the last place are left out.
            if (place < battleNpcSkillIcons.Length && unit.Alive()?.GetBattleNpcSkillComponent().Alive() != null)
                battleNpcSkillIcons[place++].Setup(unit);
        }
        var offered = place;
        // Moves the row by half the width of the unused places to keep it centred. With six
        // places, four units and a step of 100 that is (6 - 4) * 100 / 2 = 100.
        iconRow.Alive()?.LocalPosition = new((battleNpcSkillIcons.Length - place) * iconStep / 2, 0, 0);
        // Places left over may still hold units from an earlier opening, so they are emptied too.
        while (place < battleNpcSkillIcons.Length)
            battleNpcSkillIcons[place++].Setup(null);
        // Has to come before Choose, which overwrites these texts and shows the frame again. A
        // member is chosen at once if it is the only one offered, ready or not, or the only ready
        // one of several.
        SetWindowTextReset();
        SetOkButtonDisp(false);
        // With several to choose from the player reads the hint and picks one.
        if (offered == 1)
            Choose(0);
        else if (battleNpcSkillIcons.Count(icon => icon.IsReady) == 1)
            Choose(Array.FindIndex(battleNpcSkillIcons, icon => icon.IsReady));
        Unfold();
    }

    /// <summary>Called when it has unfolded, and when it has folded up.</summary>
    public void OnSkillWindowTweenFinish() => EndFolding(BattleMenu.NpcSkillWindowClose);

    /// <summary>A member was lost, or something lasts on it now: its skill may have to wait.</summary>
    public void UpdateIconAndButtonDisp()
    {
        foreach (var icon in battleNpcSkillIcons)
        {
            // Setting up the same unit again redraws its number and colours; places without a unit
            // are skipped.
            if (icon.BattleController is { } unit)
                icon.Setup(unit);
        }
        // IsReady is also false when the chosen unit is gone. The button is only switched off
        // here; it takes a new Choose to switch it on.
        if (Chosen is { IsReady: false })
            SetOkButtonDisp(false);
    }

    public bool IsNpcSkillWindowOpen() => skillWindowOpenFlg;

    /// <summary>
    /// Buttons count from 1, places from 0. A place beyond the array or without a unit leaves the
    /// texts as they are.
    /// </summary>
    public void TapSkillButton1() => Choose(0);

    public void TapSkillButton2() => Choose(1);

    public void TapSkillButton3() => Choose(2);

    public void TapSkillButton4() => Choose(3);

    public void TapSkillButton5() => Choose(4);

    public void TapSkillButton6() => Choose(5);

    public void TapOkButton()
    {
        // Everything is checked again at the touch, since the unit or the battle may have changed
        // after the button was shown.
        if (onceFlg || !openFlag || !MayStayOpen || Chosen is not { IsReady: true, BattleController: { } unit })
            return;
        onceFlg = true;
        Close();
        // The button's look is refreshed only if Plays reports true. Battle can't be null here, as
        // MayStayOpen has just matched it.
        if (Plays(Battle!, unit.GoBattleNpcSkill))
            Battle!.battleNpcSkillGUI.Alive()?.SetExecAnim();
    }

    /// <summary>
    /// As uint, -1 becomes 4294967295, so one comparison rejects both "none chosen" and an index
    /// past the end.
    /// </summary>
    BattleNpcSkillIcon? Chosen => (uint)setIconIndex < (uint)battleNpcSkillIcons.Length ? battleNpcSkillIcons[setIconIndex] : null;

    /// <summary>
    /// Chosen reads setIconIndex, so the index is stored first. The last line of text has three
    /// cases: empty while skillTurn is not 0, since the icon carries that number; NotThereText at 0
    /// but not ready; and when ready, the kicks of a full charge.
    /// </summary>
    void Choose(int index)
    {
        setIconIndex = index;
        if (Chosen is not { BattleController: { } unit } icon || unit.GetBattleNpcSkillComponent().Alive() is not { } skill)
            return;
        var (tables, rules) = (QorDataTableManager.Instance, QorGenericFunction.Instance);
        skillNameText.Alive()?.Text = rules.GetBattleNpcSkillText(unit.GetJob(), true);
        SkillExplainText.Alive()?.Text = rules.GetBattleNpcSkillText(unit.GetJob(), false);
        // Units that still wait in the line have no enemy ahead.
        nextKickNum.Alive()?.Text = skill.skillTurn != 0 ? "" : !icon.IsReady ? tables.GetText(NotThereText)
            : tables.GetText(KicksText).Put("%d", skill.GetMaxSkillTurn().ToString(CultureInfo.InvariantCulture));
        if (selectObject.Alive() is { } frame && icon.obj.Alive() is { } place)
        {
            frame.SetActive(true);
            // Only X is copied, so the frame keeps its height and depth. Both positions are local,
            // so frame and places need parents that agree in X.
            frame.Transform.LocalPosition = frame.Transform.LocalPosition with { X = place.Transform.LocalPosition.X };
        }
        SetOkButtonDisp(icon.IsReady);
    }

    void SetWindowTextReset()
    {
        var tables = QorDataTableManager.Instance;
        skillNameText.Alive()?.Text = tables.GetText(TitleText);
        SkillExplainText.Alive()?.Text = tables.GetText(HintText);
        nextKickNum.Alive()?.Text = "";
        selectObject.Alive()?.SetActive(false);
    }
}
