/*
 * Builds two windows that show how a battle went, one with score rows and a rank, the other with
 * damage figures. Score and DamageTrial attach a GUI component to the given object, lay out a card
 * in a child of it, and store labels, counters, tweens and the next button in the component's
 * fields. The figures start empty and the tweens from Appear and Swell start disabled, so they
 * have to be filled and enabled later. Mark, Next and Counts serve both windows.
 */
namespace Vantoria.Content.Screens;

/// <summary>What follows the clear window where a battle is measured.</summary>
internal static class ScoreWindows
{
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
            // The selector also adds to minus as a side effect. The spread runs it at once, one
            // time for each part and in order, so both Minus labels exist when minus[0] and
            // minus[1] are read below.
            window.NumberAnimations = [.. parts.Select(part =>
            {
                var row = card.Strip("Row" + part.Caption, 38);
                row.Text("Caption", part.Caption, -card.Inner / 2, 0, 24, Ink.Soft, 240, pivot: Pivot.Left).Says(part.Caption);
                // Of the five parts only 2005265 and 2005266 pass here, giving minus[0] for the
                // activity and minus[1] for the total. Swapping these two in parts would swap the
                // fields.
                if (part.CanFall)
                    minus.Add(row.Text("Minus", "", card.Inner / 2, 0, 28, Ink.Body, pivot: Pivot.Right));
                return Counts(row.Text("Score", "", card.Inner / 2, 0, 28, Ink.Body, pivot: Pivot.Right));
            })];
            (window.MinusActivityScore, window.MinusTotalScore) = (minus[0], minus[1]);
            var best = card.Strip("Best", 36);
            window.HighScoreObject = best.Child("High");
            window.HighScoreObject.Text("Caption", 2005267, -card.Inner / 2, 0, 22, Ink.Soft, 240, pivot: Pivot.Left).Says(2005267);
            window.HighScore = window.HighScoreObject.Text("Score", "", card.Inner / 2, 0, 24, Ink.Soft, pivot: Pivot.Right);
            (window.OverHighScoreTweenFirst, window.OverHighScoreTween) = Mark(best, 2005268);
            var rank = card.Strip("Rank", 96).Pic("ic_rankC_big", 0, 0, 90, 90);
            window.RankImgae = rank;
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

    static (Label Text, QorNumberAnimationGUI Counter) Damage(Card card, string name, int caption, float size)
    {
        card.Text(name + "Caption", caption, size: 22, ink: Ink.Soft).Says(caption);
        var text = card.Text(name, "", size: size, ink: Ink.Number);
        return (text, Counts(text));
    }

    /// <summary>A new best.</summary>
    static (ScaleTween First, ScaleTween Then) Mark(SceneObject o, int text)
    {
        var mark = o.Child("NewBest");
        mark.Box("badge_new", 0, 0, 190, 38, 1);
        mark.Text("Text", text, 0, 1, 24, Ink.White).Says(text);
        return (Appear(mark, Vector3.One), Swell(mark, Vector3.One));
    }

    /// <summary>
    /// Shrinks from double size to the given one in 0.4 seconds: the rank goes from 180 to 90. The
    /// depth is multiplied by 1 and so keeps its value.
    /// </summary>
    static ScaleTween Appear(SceneObject o, Vector3 size) =>
        o.With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Method, t.Enabled) = (size * new Vector3(2, 2, 1), size, 0.4f, TweenMethod.BounceOut, false));

    /// <summary>
    /// Starts at the size where Appear ends, so nothing jumps between the two. It then swings by a
    /// tenth, for the rank between 90 and 99.
    /// </summary>
    static ScaleTween Swell(SceneObject o, Vector3 size) =>
        o.With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Style, t.Method, t.Enabled) = (size, size * new Vector3(1.1f, 1.1f, 1), 0.5f, TweenStyle.PingPong, TweenMethod.EaseInOut, false));

    static (SceneObject Button, ScaleTween Tween) Next(Card card, Component window, string call)
    {
        var button = card.Strip("Next", 66).Press("Button", Look.Go, 2005232, 0, 0, 220, window, call);
        return (button, button.PopIn());
    }

    static QorNumberAnimationGUI Counts(Label label) => label.Object.With<QorNumberAnimationGUI>(n => n.label = label);
}
