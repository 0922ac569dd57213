/*
 * Fills a popup from the table row of the selected stage and slides it in and out over a mask.
 * InitText writes the texts and notes the feats, and has to run before ShowPopup, which lights the
 * stars of those feats. Opening and closing only set a direction and start the tweens; OnTweenEnd
 * then settles the state, and after closing also hides the objects and tells the menu. Texts are
 * laid out downwards, each placed by the measured height of the one above it.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>Lists the ratings of a frontier stage: power of the party, kicks, and feats.</summary>
public partial class QorFrontierBattleBonusListPopup : Component
{
    const string Stages = "mst_frontier_stagedatas";

    const int percentRangeTextId = 2003038, powerHeaderTextId = 2003040, powerBodyTextId = 2003041, puzzleHeaderTextId = 2003042,
        puzzleBodyWithBonusTextId = 2003043, puzzleBodyNoBonusTextId = 2003044, technicHeaderTextId = 2003045, technicPercentTextId = 2003046,
        puzzleAllTextId = 2003048;

    const int PuzzleLines = 6;

    const float FeatsX = -197;

    /// <summary>Between two kinds of bonus.</summary>
    const float Gap = 14;

    public QorBattleMenuGUI? parentMenu;
    public SceneObject? RootObj, BackButtonObj;
    public PositionTween? tweenPosition, backButtonTweenPosition;

    /// <summary>The first header and its text.</summary>
    public Label Puzzle_Power_Label, BonusListText;

    /// <summary>
    /// The index ties three things together: line i shows the columns numbered i + 1, and its star
    /// follows flag i of the battle. Reordering the lines therefore changes which feat they stand
    /// for.
    /// </summary>
    public TecBattleBonusLine[] TecBonusLines = [];
    public DraggablePanel? dragPanel;

    /// <summary>Labels for a boss, which has one rating for everything.</summary>
    public Label? Boss_Puzzle_Power_LabelUnder, BonusListTextLabelUnder, BossTecHeaderLabel;

    /// <summary>
    /// Changes only when a movement has ended, so it stays true while the list slides out.
    /// </summary>
    internal bool isShowPopup;

    /// <summary>Feats of the lines; 0 for none.</summary>
    int[] tecAchieveIdList = [];

    /// <summary>
    /// The direction last asked for. OnTweenEnd reads it to tell whether the list has come or gone.
    /// </summary>
    bool isClosePopup;

    /// <summary>A feat and its star.</summary>
    public class TecBattleBonusLine
    {
        public Sprite? star;
        public Label label;
    }

    public bool isShow => isShowPopup;

    /// <summary>Shown, or on its way in.</summary>
    internal bool IsOpen => !isClosePopup && RootObj.Alive() is { ActiveSelf: true };

    public void InitText()
    {
        // A stage type that is not named here leaves the labels untouched.
        switch ((FrontierBattleType)Stage("stage_type"))
        {
            case FrontierBattleType.Puzzle:
                Write(Puzzle_Power_Label, "\n" + Text(puzzleHeaderTextId), BonusListText, PuzzleText());
                break;
            case FrontierBattleType.Power:
                Write(Puzzle_Power_Label, " \n" + PowerHeader(), BonusListText, PowerText());
                break;
            case FrontierBattleType.Technic:
                // Feats have their own rows, so the common body is hidden and the first row starts
                // right under the header.
                BonusListText.Object.SetActive(false);
                Puzzle_Power_Label.Text = "\n" + Text(technicHeaderTextId);
                WriteFeats(Puzzle_Power_Label.Transform.LocalPosition.Y - Height(Puzzle_Power_Label));
                break;
            case FrontierBattleType.Boss:
            case FrontierBattleType.Bonus:
                WriteBoss();
                break;
        }
    }

    public void ShowPopup()
    {
        // Done at each opening, since feats may have been achieved since the last one.
        UpdateTechnicAchieveList();
        isClosePopup = false;
        if (QorMaskManager.Instance.Alive() is { } masks)
        {
            masks.OpenMask(QorMaskManager.MaskType.StageSelectMask);
            // The handler is passed by name, so it must stay a method that can be found on this
            // object.
            masks.SetButtonMessage(Object, nameof(OnCloseButton));
        }
        RootObj.Alive()?.SetActive(true);
        tweenPosition.Alive()?.Play();
        BackButtonObj.Alive()?.SetActive(true);
        backButtonTweenPosition.Alive()?.Play();
    }

    internal void ShowAtOnce()
    {
        ShowPopup();
        tweenPosition.Alive()?.Settle();
        backButtonTweenPosition.Alive()?.Settle();
        // Called directly, so that the list already counts as shown when this method returns.
        OnTweenEnd();
    }

    /// <summary>A lit star for each feat that this battle has seen.</summary>
    void UpdateTechnicAchieveList()
    {
        // Without a battle the stars keep the sprites they have.
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        for (var i = 0; i < tecAchieveIdList.Length; i++)
        {
            if (tecAchieveIdList[i] > 0)
                TecBonusLines[i].star.Alive()?.SpriteName = MissionText.Star(battle.Frontier.Flags[i] >= 1);
        }
    }

    public void OnCloseButton()
    {
        BattleMenus.PlaySe(ButtonSounds.No);
        ClosePopup();
    }

    public void ClosePopup()
    {
        isClosePopup = true;
        tweenPosition.Alive()?.Play(false);
        backButtonTweenPosition.Alive()?.Play(false);
        // The mask itself stays until OnTweenEnd, but no longer calls the close button's handler
        // while the list slides out.
        QorMaskManager.Instance.Alive()?.ClearButtonMessage();
    }

    /// <summary>The menu is no longer seen, and the list goes with it at once.</summary>
    internal void Leave()
    {
        if (RootObj.Alive() is not { ActiveSelf: true })
            return;
        foreach (var way in (ReadOnlySpan<PositionTween?>)[tweenPosition, backButtonTweenPosition])
        {
            way.Alive()?.Restart();
            // A disabled tween also makes IsPopUpAnimation false.
            way.Alive()?.Enabled = false;
        }
        // Must come before OnTweenEnd, which would otherwise mark the list as shown.
        isClosePopup = true;
        QorMaskManager.Instance.Alive()?.ClearButtonMessage();
        OnTweenEnd();
    }

    /// <summary>Heard when the list has come or gone.</summary>
    public void OnTweenEnd()
    {
        isShowPopup = !isClosePopup;
        if (isShowPopup)
            return;
        QorMaskManager.Instance.Alive()?.CloseMask(QorMaskManager.MaskType.StageSelectMask);
        RootObj.Alive()?.SetActive(false);
        BackButtonObj.Alive()?.SetActive(false);
        parentMenu.Alive()?.HideFrontierBonusPopup();
    }

    public bool IsPopUpAnimation() => tweenPosition.Alive() is { Enabled: true, Object.Active: true };

    static string Text(int id) => Tables.GetText(id);

    /// <summary>
    /// The row's key joins stage and rank: stage 12 at rank 3 is row 1203. Ranks must stay below
    /// 100, or two stages would share a key.
    /// </summary>
    static int Stage(string column) => Tables.GetIntFromLabel(Stages, Run.SelectStageID * 100 + Run.SelectStageLV, column);

    static string PowerHeader()
    {
        var range = Text(percentRangeTextId).Replace("%d1", Stage("atk_min").ToString()).Replace("%d2", Stage("atk_max").ToString());
        // The range stands on its own coloured line; trimming removes the line break that is left
        // over when the placeholder ends the text.
        return Text(powerHeaderTextId).Replace("%d", $"\n[FF6666]{range}[-]\n").TrimEnd();
    }

    static string PowerText() => Text(powerBodyTextId).Replace("%d", Stage("pow_bonus").ToString());

    static int PuzzleBonus(int line) => Stage("puzzle_bonus_" + line);

    /// <summary>Begins with the least number of kicks that can win.</summary>
    static string PuzzleText() => string.Concat(Enumerable.Range(1, PuzzleLines).SkipWhile(line => PuzzleBonus(line) < 1)
        .Select(line => (PuzzleBonus(line) is >= 1 and var bonus
            ? Text(puzzleBodyWithBonusTextId).Replace("%d0", line.ToString()).Replace("%d1", bonus.ToString())
            : Text(puzzleBodyNoBonusTextId).Replace("%d", line.ToString())) + "\n"));

    /// <summary>
    /// Depends on the text, so a label must be written before it is measured.
    /// </summary>
    static float Height(Label label) => label.Transform.LocalScale.Y * label.RelativeSize.Y;

    static void PlaceAt(Label label, Vector3 place) => label.Transform.LocalPosition = place;

    static void Write(Label header, string headline, Label body, string text)
    {
        header.Object.SetActive(true);
        body.Object.SetActive(true);
        (header.Text, body.Text) = (headline, text);
        // The body goes right under the header: a header at -100 that is 40 high puts it at -140.
        // The header must therefore be in its place before this method is called.
        PlaceAt(body, body.Transform.LocalPosition with { Y = header.Transform.LocalPosition.Y - Height(header) });
    }

    /// <summary>Writes the feats below each other; unused lines take no room.</summary>
    /// <returns>Y of the line after them.</returns>
    float WriteFeats(float y)
    {
        tecAchieveIdList = new int[TecBonusLines.Length];
        for (var i = 0; i < TecBonusLines.Length; i++)
        {
            var (line, feat) = (TecBonusLines[i].label, Stage("tec_terms_" + (i + 1)));
            tecAchieveIdList[i] = feat;
            // The label's parent is the whole row; it is switched and moved as one, so each label
            // needs a parent.
            var row = line.Transform.Parent!;
            row.Object.SetActive(feat >= 1);
            // Skipping leaves y alone, so the next feat closes the gap. With feats 7, 0, 9, a
            // height of 30 and a start at -100, rows stand at -100 and -130, and -160 is returned.
            if (feat < 1)
                continue;
            row.LocalPosition = new(FeatsX, y, 0);
            line.Text = $"{Text(Tables.GetIntFromLabel("tec_terms_datas", feat, "text_id"))}  {Text(technicPercentTextId)
                .Replace("%d", Stage("tec_bonus_" + (i + 1)).ToString())}";
            y -= Height(line);
        }
        return y;
    }

    void WriteBoss()
    {
        // Both labels are hidden first, and only a power bonus brings them back. From here y runs
        // down through the sections, so a missing section takes no room.
        Puzzle_Power_Label.Object.SetActive(false);
        BonusListText.Object.SetActive(false);
        var top = Puzzle_Power_Label.Transform.LocalPosition;
        var y = top.Y;
        if (Stage("pow_bonus") >= 1)
        {
            Write(Puzzle_Power_Label, PowerHeader(), BonusListText, PowerText());
            y -= Height(Puzzle_Power_Label) + Height(BonusListText) + Gap;
        }
        // The first bonus alone decides whether the feats are shown.
        if (Stage("tec_bonus_1") > 0 && BossTecHeaderLabel.Alive() is { } feats)
        {
            feats.Object.SetActive(true);
            feats.Text = Text(technicHeaderTextId);
            PlaceAt(feats, top with { Y = y });
            y = WriteFeats(y - Height(feats)) - Gap;
        }
        if (Enumerable.Range(1, PuzzleLines).Any(line => PuzzleBonus(line) > 0) && Boss_Puzzle_Power_LabelUnder.Alive() is { } header && BonusListTextLabelUnder.Alive() is { } body)
        {
            // If all six lines give a bonus, a closing text is added with 6 + 1 = 7 as its number.
            var areAll = Enumerable.Range(1, PuzzleLines).All(line => PuzzleBonus(line) >= 1);
            PlaceAt(header, top with { Y = y });
            Write(header, Text(puzzleHeaderTextId), body,
                PuzzleText() + (areAll ? Text(puzzleAllTextId).Replace("%d", (PuzzleLines + 1).ToString()) + "\n" : ""));
        }
    }
}
