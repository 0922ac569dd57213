/*
 * Puts lines of bonus text on one label, fits a background behind them and hides both after a
 * time. Most entry points hand their lines to Show, while StartNpcEvent spreads its lines over
 * pages; both keep only what ToldBonuses returns as news and leave the timing to labelEvent. The
 * activity of the label's object is the shared state: while it is active no further routine is
 * started, and switching it off ends the run of pages.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>Announces bonuses of the party at the start of a battle, those that the player doesn't know yet.</summary>
public class QorBuffLabelGUI : Component
{
    /// <summary>Special value that marks an entry as a companion's skill.</summary>
    public static int SupporterEffectID = 99999;

    /// <summary>Seconds from one page of a list to the next.</summary>
    const float PageGap = 0.5f;

    /// <summary>
    /// Hexadecimal colours, written in square brackets before a line and ended by [-].
    /// </summary>
    const string Skill = "00dfff", Worn = "ff6600", Further = "22ff00";
    const string Dresses = "mst_princess_datas";

    public Label? buffLabel;

    /// <summary>Background of the text: as large as the text and its margin.</summary>
    public Sprite? bed;

    public AlphaTween? bedTween;
    public Vector2 bedMargin;

    public ColorTween? buffColorTween;
    public Tweener? buffScaleTween;
    public Color buffColor = Color.White;

    /// <summary>Lines of a page.</summary>
    public int MaxDrawNpcBuffCount = 6;

    /// <summary>Texts and icons of one bonus.</summary>
    public class UIValue
    {
        /// <summary>
        /// An itemValue of 0 makes StartEvent skip the entry; SupporterEffectID there makes itemID
        /// that of a companion.
        /// </summary>
        public int itemID, itemValue;
        public bool viewSubEffect;

        /// <summary>Level of a companion.</summary>
        public int supLevel;

        /// <summary>
        /// Without this flag itemValue2 is not read.
        /// </summary>
        public bool isDressMain2;
        public int itemValue2;
        public bool isMyAcce;

        public UIValue() { }

        public UIValue(int id, int val, bool sub, bool main2, int val2, bool myAcce) =>
            (itemID, itemValue, viewSubEffect, isDressMain2, itemValue2, isMyAcce) = (id, val, sub, main2, val2, myAcce);
    }

    static QorBattleData2? Record => QorDynamicStatusManager.Instance.Alive()?.BattleData;

    /// <returns>Something is told, as with all of them.</returns>
    public bool StartEvent(int itemId, int itemValue, float disptime, bool viewSub, bool main2, int itemValue2) =>
        StartEvent(disptime, [new(itemId, itemValue, viewSub, main2, itemValue2, false)]);

    public bool StartEvent(float disptime, UIValue[]? value)
    {
        if (buffLabel == null || value is not { Length: > 0 })
            return false;
        List<string> lines = [];
        foreach (var entry in value)
        {
            if (entry.itemValue == 0)
                continue;
            // An ID below 1 ends the list, while a value of 0 skips just its own entry: of the IDs
            // 5, 0 and 7, all with the value 10, only 5 is told.
            if (entry.itemID < 1)
                break;
            foreach (var (line, color) in LinesOf(entry))
                lines.Add($"[{color}]{line}[-]");
        }
        return Show(lines, disptime);
    }

    /// <returns>Seconds until the next label may come.</returns>
    public float StartNpcEvent(float disptime)
    {
        if (Record?.NpcBuffs is not { Count: > 0 } buffs)
        {
            Hide();
            return 0;
        }
        // OfType drops null lines, so they take no room on a page.
        var lines = ToldBonuses.TakeNews(QorNpcBuff.LinesOf(buffs).OfType<string>());
        if (lines.Count == 0)
            return 0;
        if (buffLabel != null && !buffLabel.Object.ActiveSelf)
        {
            PrepareColor();
            // Must come before the routine, whose loop ends at once if the label is inactive.
            buffLabel.Object.SetActive(true);
            StartRoutine(StartNpcBuffEvent(disptime, lines));
        }
        // The whole-number division counts the pages after the first, so MaxDrawNpcBuffCount must
        // not be 0. For 13 lines, 6 to a page and a disptime of 2, that is 2 * 2.5 + 2 = 7
        // seconds; the last page's closing second is not included.
        return (lines.Count - 1) / MaxDrawNpcBuffCount * (disptime + PageGap) + disptime;
    }

    /// <summary>
    /// Without a record the list is empty, and Show then hides the label.
    /// </summary>
    public bool StartSpecialStageDressEvent(float disptime) =>
        Show((Record?.LabelGUISpecialStageDressBuffs ?? []).Where(buff => buff.GuiText != "").Select(buff => $"[{Worn}]{buff.GuiText}[-]"), disptime);

    public bool StartDeckEffectEvent(float disptime, string text) => Show([text], disptime);

    public void Hide()
    {
        buffLabel.Alive()?.Object.SetActive(false);
        bed.Alive()?.Object.SetActive(false);
    }

    public IEnumerator labelEvent(float disptime, bool isLast)
    {
        // The label's text must be set by now, since the background is measured from it.
        FitBed();
        bedTween.Alive()?.Restart();
        buffColorTween.Alive()?.Restart();
        buffScaleTween.Alive()?.Restart();
        yield return Wait.Seconds(disptime);
        buffColorTween.Alive()?.Play(false);
        bedTween.Alive()?.Play(false);
        // An earlier page leaves the label active, because hiding it here would end the loop in
        // StartNpcBuffEvent.
        yield return Wait.Seconds(isLast ? 1 : PageGap);
        if (isLast)
            Hide();
    }

    IEnumerator StartNpcBuffEvent(float disptime, List<string> lines)
    {
        // A touch hides them, also the pages that were to come.
        for (var first = 0; first < lines.Count && buffLabel.Alive()?.Object.ActiveSelf == true; first += MaxDrawNpcBuffCount)
        {
            buffLabel.Alive()?.Text = string.Join('\n', lines.Skip(first).Take(MaxDrawNpcBuffCount));
            // Waits for the page to finish before the next text is set. With 13 lines, first runs
            // through 0, 6 and 12, and 12 + 6 >= 13 marks the last page.
            yield return StartRoutine(labelEvent(disptime, first + MaxDrawNpcBuffCount >= lines.Count));
        }
    }

    void FitBed()
    {
        if (bed == null || buffLabel == null)
            return;
        // Hide switches the background off, and Show switches only the label on.
        bed.Object.SetActive(true);
        // The margin counts on both sides: a relative size of (10, 2), a scale of 32 and a margin
        // of (8, 4) give 336 by 72.
        var size = buffLabel.RelativeSize * buffLabel.Transform.LocalScale.X + 2 * bedMargin;
        bed.Transform.LocalScale = new(size, 1);
        // Raises the text over the highest head, but never below this node. A head at 300, a
        // margin of 4 and a node at 200 put the label at 104 and the background at 100; a head at
        // 100 gives 0.
        var lift = MathF.Max(HighestHead() + bedMargin.Y - Transform.LocalPosition.Y, 0);
        buffLabel.Transform.LocalPosition = buffLabel.Transform.LocalPosition with { Y = lift };
        bed.Transform.LocalPosition = bed.Transform.LocalPosition with { Y = lift - bedMargin.Y };
    }

    /// <summary>Some stand on a quay, some companions are tall, and some have signs over them from which the player chooses.</summary>
    static float HighestHead()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.battleCameraScr.Alive()?.GetCamera() is not { } camera)
            return 0;
        var choice = battle.nowShotPlayer.Alive() is { } shooter ? battle.battleShotUIManager.Alive()?.TopOfChoice(shooter) ?? 0 : 0;
        // Only the princess unit and the unit now shooting are measured; one that is missing
        // counts as 0.
        return MathF.Max(choice, MathF.Max(HeightOf(battle.princessUnit), HeightOf(battle.nowShotPlayer)));

        float HeightOf(QorBattleController2? unit) =>
            unit.Alive()?.GetAvatar() is { } figure ? new HudView(camera).Place(camera.WorldToViewport(figure.GetHpPoint())).Y : 0;
    }

    /// <summary>
    /// A companion or an accessory gives at most one line. A dress gives up to three, each left out
    /// on its own if its text is missing.
    /// </summary>
    static IEnumerable<(string Text, string Color)> LinesOf(UIValue entry)
    {
        if (entry.itemValue == SupporterEffectID)
        {
            yield return (QorGenericFunction.Instance.GetSupporterSkillName(entry.itemID, entry.supLevel, needEf: true), Skill);
            yield break;
        }
        if (entry.isMyAcce)
        {
            if (TextOf("mst_accessory_datas", "param_text", entry.itemID, entry.itemValue) is { } accessory)
                yield return (accessory, Worn);
            yield break;
        }
        if (TextOf(Dresses, "param_text", entry.itemID, entry.itemValue) is { } main)
            yield return (main, Worn);
        if (entry.isDressMain2 && TextOf("mst_expower_itemdatas", "param2_text", entry.itemID, entry.itemValue2) is { } second)
            yield return (second, Worn);
        // The number in this line comes from the dress table, not from the entry.
        if (entry.viewSubEffect
            && TextOf(Dresses, "sub_param_text", entry.itemID, Tables.GetIntFromLabel(Dresses, entry.itemID, "sub_pow_param")) is { } further)
        {
            yield return (further, Further);
        }
    }

    /// <summary>
    /// The column holds the number of a text; 0 or less means none, and the null tells LinesOf to
    /// leave the line out.
    /// </summary>
    static string? TextOf(string table, string column, int item, int value) =>
        Tables.GetIntFromLabel(table, item, column) is > 0 and var text ? EffectText.With(Tables.GetText(text), value) : null;

    bool Show(IEnumerable<string> lines, float disptime)
    {
        if (buffLabel == null)
            return false;
        var news = ToldBonuses.TakeNews(lines);
        if (news.Count == 0)
        {
            // With nothing new, a text that is still up disappears too.
            Hide();
            return false;
        }
        buffLabel.Text = string.Join('\n', news);
        PrepareColor();
        // An active label gets just the new text and colours, so that two routines don't drive the
        // same tweens.
        if (buffLabel.Object.ActiveSelf)
            return true;
        buffLabel.Object.SetActive(true);
        StartRoutine(labelEvent(disptime, true));
        return true;
    }

    /// <summary>
    /// Both ends take their hue from buffColor and differ only in alpha, so the alpha set in
    /// buffColor itself has no effect.
    /// </summary>
    void PrepareColor()
    {
        if (buffColorTween != null)
            (buffColorTween.From, buffColorTween.To) = (buffColor with { A = 0 }, buffColor with { A = 1 });
    }
}
