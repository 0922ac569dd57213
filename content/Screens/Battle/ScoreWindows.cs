/*
 * Builds the three result windows by putting a GUI component on the given object, drawing a card
 * on its child "Window", and storing the labels, counters and tweens it makes in the component's
 * fields. Score, DamageTrial and Bonuses are the entry points; the private helpers make one piece
 * each and mostly return handles for the caller to store. Number labels start empty, so the
 * results must be put in through those fields. Sealing comes last, once the card is filled and the
 * fields are set.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Battle;

/// <summary>Windows after the clear window in battles with a score.</summary>
internal static class ScoreWindows
{
    /// <summary>
    /// Shared by Score and DamageTrial; Bonuses works out its own width from its columns.
    /// </summary>
    const float Width = 520;

    public static void Score(SceneObject o)
    {
        var window = o.With<QorBattleScoreGUI>();
        var body = o.Child("Window");
        body.Card(Width, 2005261, card =>
        {
            card.Heading.Says(2005261);
            (int Caption, bool CanFall)[] parts = [(2005262, false), (2005263, false), (2005264, false), (2005265, true), (2005266, true)];
            var minus = new List<Label>();
            // The spread runs this Select at once, in the order of parts, so minus already holds
            // its two labels when they are read below.
            window.NumberAnimations = [.. parts.Select(part =>
            {
                var row = card.Strip("Row" + part.Caption, 38);
                row.Text("Caption", part.Caption, -card.Inner / 2, 0, 24, Ink.Soft, 240, pivot: Pivot.Left).Says(part.Caption);
                // Shares the right edge with the row's score. The order in parts decides the
                // field: 2005265 becomes minus[0], the activity label, and 2005266 becomes
                // minus[1], the total.
                if (part.CanFall)
                    minus.Add(row.Text("Minus", "", card.Inner / 2, 0, 28, Ink.Body, pivot: Pivot.Right));
                return row.Text("Score", "", card.Inner / 2, 0, 28, Ink.Body, pivot: Pivot.Right).Counts();
            })];
            (window.MinusActivityScore, window.MinusTotalScore) = (minus[0], minus[1]);
            var best = card.Strip("Best", 36);
            // Caption and number hang under this child so that they can be handled as one, while
            // the mark for a new best stays outside it in the same strip.
            window.HighScoreObject = best.Child("High");
            window.HighScoreObject.Text("Caption", 2005267, -card.Inner / 2, 0, 22, Ink.Soft, 240, pivot: Pivot.Left).Says(2005267);
            window.HighScore = window.HighScoreObject.Text("Score", "", card.Inner / 2, 0, 24, Ink.Soft, pivot: Pivot.Right);
            // Between the words and the number, in any language.
            (window.OverHighScoreTweenFirst, window.OverHighScoreTween) = Mark(best, 2005268, 34);
            var rank = card.Strip("Rank", 96).Pic("ic_rankC_big", 0, 0, 90, 90);
            window.RankImgae = rank;
            // The picture's scale is its size, so both tweens need the same 90 by 90 as the
            // picture; with Vector3.One it would shrink to a single unit.
            window.RankSTweenFirst = Appear(rank.Object, new(90, 90, 1));
            window.RankSTween = Swell(rank.Object, new(90, 90, 1));
            (window.NextButton, window.NextButtonTween) = Next(card, window, nameof(window.TapNextButton));
        });
        window.onePush = true;
        window.Seal(body.PopIn());
    }

    public static void DamageTrial(SceneObject o)
    {
        var window = o.With<QorBattleDamageTrialGUI>();
        var body = o.Child("Window");
        body.Card(Width, 2005271, card =>
        {
            card.Heading.Says(2005271);
            (window.nowDamageText, window.nowDamageAnim) = Damage(card, "Now", 2005272, 40);
            (window.highDamageText, window.highDamageAnim) = Damage(card, "Best", 2005273, 30);
            (window.overHighDamageTweenFirst, window.overHighDamageTween) = Mark(card.Strip("Mark", 36), 2005268);
            (window.NextButton, window.NextButtonTween) = Next(card, window, nameof(window.TapNextButton));
        });
        window.onePush = true;
        window.Seal(body.PopIn());
    }

    /// <summary>The gifts in two rows; each lights up when the counted score reaches it.</summary>
    public static void Bonuses(SceneObject o, bool upright)
    {
        const int columns = 5;
        // The card is five cells and 64 wide: 5 * 104 + 64 = 584 upright, 684 otherwise.
        var cell = upright ? 104f : 124;
        var window = o.With<QorBattleMvpBounusGUI>();
        window.targetScreenRotation = upright ? QorBattleGUIBase.ScreenRotation.V : QorBattleGUIBase.ScreenRotation.H;
        // Three parallel arrays in the order of ScoreBonuses.All, as are the gifts below, so one
        // index means the same gift in all of them.
        var (scores, items, counts) =
            (ScoreBonuses.All.Select(gift => gift.Score), ScoreBonuses.All.Select(gift => gift.Item), ScoreBonuses.All.Select(gift => gift.Count));
        (window.bounusItemHearts, window.bounusItemIds, window.bounusItemNums) = ([.. scores], [.. items], [.. counts]);
        var body = o.Child("Window");
        body.Card(columns * cell + 64, 2005293, card =>
        {
            // The same sign as before the numbers below the gifts, which would else be taken for their counts.
            var total = card.Strip("Total", 52);
            total.Pic(MissionText.LitStar, -92, 0, 40, 40);
            window.scoreScr = total.Text("Score", "", 14, 0, 44, Ink.Number).Counts();
            card.Space(4);
            // Two rows of five hold ten gifts at most; an eleventh would ask for rows[2] and
            // throw.
            SceneObject[] rows = [card.Strip("First", 130), card.Strip("Second", 130)];
            // Gift 8 has i = 7, so it goes to rows[1] in column 2, at x = 0; i = 3 gives the first
            // row and x = one cell. ToArray matters: without it each of the three Selects below
            // would build all the gifts again.
            var gifts = ScoreBonuses.All.Select((_, i) => Gift(rows[i / columns].Child("Gift" + i).At((i % columns - 2) * cell, 0))).ToArray();
            (window.iconScrs, window.scoreScrs, window.starScrs) =
                ([.. gifts.Select(gift => gift.Icon)], [.. gifts.Select(gift => gift.Score)], [.. gifts.Select(gift => gift.Star)]);
            card.Strip("Next", 66).Press("Button", Look.Go, 2005232, 0, 0, 220, window, nameof(window.TapNextButton));
        });
        // Hangs on o and not on the card's body, so it has a tween of its own and doesn't move
        // with the window; the lower z puts it in front.
        var won = body.Child("Won").At(0, 0, -10);
        won.Box("paper", 0, 0, 220, 220, -1);
        window.getIconScr = Icon(won, 0, 150);
        window.getIconTween = won.PopIn(0.3f);
        won.Off();
        window.autoClose = true;
        window.Seal(body.PopIn());
    }

    static (QorItemIconGUI Icon, QorBounusScoreGUI Score, QorBounusStarGUI Star) Gift(SceneObject o)
    {
        var icon = Icon(o, 20, 80);
        var star = o.Pic(MissionText.UnlitStar, -34, 52, 38, 38, 4);
        var plate = o.Child("Score").At(0, -44);
        // centerTransform is set in this callback because the lines below hang the plate's parts
        // on it.
        var score = plate.With<QorBounusScoreGUI>(number =>
            (number.fontSize, number.centerTransform) = (11, plate.Child("Middle").At(-48, 0).Transform));
        score.backSprite = score.centerTransform.Object.Box("pill", 0, 0, 96, 28);
        // With its left edge on Middle, at -48, the 96 wide plate reaches from -48 to 48 and so is
        // centred under the gift.
        score.backSprite.Pivot = Pivot.Left;
        score.iconSprite = score.centerTransform.Object.Pic(MissionText.LitStar, 16, 0, 20, 20, 2);
        score.numberLabel = score.centerTransform.Object.Text("Number", "", 27, 1, 17, Ink.White, pivot: Pivot.Left);
        // The star is drawn with the unlit picture above, the same name as eraseSpriteName, so
        // picture and component agree from the start.
        return (icon, score, o.With<QorBounusStarGUI>(lit =>
            (lit.starSprite, lit.changeSpriteName, lit.eraseSpriteName) = ([star], MissionText.LitStar, MissionText.UnlitStar)));
    }

    static QorItemIconGUI Icon(SceneObject o, float y, float size) =>
        o.With<QorItemIconGUI>(icon => icon.iconSprite = o.Pic("", 0, y, size, size, name: "Picture"));

    static (Label Text, QorNumberAnimationGUI Counter) Damage(Card card, string name, int caption, float size)
    {
        card.Text(name + "Caption", caption, size: 22, ink: Ink.Soft).Says(caption);
        var text = card.Text(name, "", size: size, ink: Ink.Number);
        return (text, text.Counts());
    }

    /// <summary>A new best.</summary>
    static (ScaleTween First, ScaleTween Then) Mark(SceneObject o, int text, float x = 0)
    {
        // Box and text hang on one child, so the tweens scale them together, starting from
        // Vector3.One because the child itself has no size.
        var mark = o.Child("NewBest").At(x, 0);
        mark.Box("badge_new", 0, 0, 190, 38, 1);
        mark.Text("Text", text, 0, 1, 24, Ink.White).Says(text);
        return (Appear(mark, Vector3.One), Swell(mark, Vector3.One));
    }

    /// <summary>
    /// Falls from twice the size to the size itself, as from 180 to 90 for the rank; z keeps its
    /// value.
    /// </summary>
    static ScaleTween Appear(SceneObject o, Vector3 size) =>
        o.Grows(size * new Vector3(2, 2, 1), size, 0.4f, TweenMethod.BounceOut);

    static ScaleTween Swell(SceneObject o, Vector3 size) =>
        o.With<ScaleTween>(t =>
        {
            t.From = size;
            t.To = size * new Vector3(1.1f, 1.1f, 1);
            t.Duration = 0.5f;
            t.Style = TweenStyle.PingPong;
            t.Method = TweenMethod.EaseInOut;
            // Stays off at first, since Appear scales the same object and the two would fight over
            // it. It starts from the size at which Appear ends, and swells by a tenth, as from 90
            // to 99.
            t.Enabled = false;
        });

    static (SceneObject Button, ScaleTween Tween) Next(Card card, Component window, string call)
    {
        var button = card.Strip("Next", 66).Press("Button", Look.Go, 2005232, 0, 0, 220, window, call);
        return (button, button.PopIn());
    }
}
