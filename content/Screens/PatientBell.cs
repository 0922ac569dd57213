/*
 * Builds the dialog that asks before a redraw, and the pair of choices that can stand in a card.
 * Question puts the popup component on the given object and hands Body the heading and a callback.
 * Body makes the mask, the window and the card, and runs the callback inside the card, where the
 * popup's fields are set.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>The windows of a bell whose rolls may be refused.</summary>
internal static class PatientBell
{
    const float MaskZ = -40, WindowZ = -60;

    /// <summary>The two choices below the question before a draw.</summary>
    public static RevealChoice Reveal(this Card card)
    {
        var place = card.Strip("Reveal", 56);
        // Each choice is half the card wide and centred half its own width from the middle: with w
        // = 200 the centres are -100 and 100, so the two meet at x = 0.
        var w = card.Inner / 2;
        return place.With<RevealChoice>(choice =>
        {
            choice.Skips = place.Check("Skip", ("Open them all at once", "すぐにすべて開ける"), -w / 2, 0, w, choice, "");
            choice.Lists = place.Check("List", ("Then show a list", "そのあと一覧を見る"), w / 2, 0, w, choice, "");
            // The label is looked up below the finished choice, so Lists has to be set first.
            choice.ListWords = choice.Lists.Object.GetBelow<Label>()!;
        });
    }

    /// <summary>Asks before a redraw ticket is spent.</summary>
    public static QorSlotRedrawMessagePopUp Question(SceneObject o, QorSlotScene2 loft)
    {
        var question = o.With<QorSlotRedrawMessagePopUp>();
        question.slotScene2 = loft;
        // A tap outside gets the same call as the No button, so both ways out end alike.
        question.Body(o, ("Ring again?", "鳴らし直しますか？"), nameof(question.TapSlotRedrawNO), card =>
        {
            card.Text("Words", ("A new roll joins those that hang there.", "新しいくじが、いまのくじに加わります。"), 2);
            question.redrawTime = card.Strip("Rolls", 34).Change("Rolls", ("Rolls left", "残り回数"), 0, 0, card.Inner, 0);
            question.ticketNum = card.Strip("Tickets", 34).Change("Tickets", ("Redraw tickets", "鳴らし直しチケット"), 0, 0, card.Inner, 0);
            question.Reveal = card.Reveal();
            card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapSlotRedrawNO)),
                ("OK", Look.Go, ("Ring again", "鳴らし直す"), nameof(question.TapSlotRedrawOK)));
        });
        return question;
    }

    /// <summary>A card that slides in over the dark.</summary>
    static void Body(this SlidingDialog dialog, SceneObject o, ScreenText heading, string outside, Action<Card> fill)
    {
        dialog.ma = o.Mask("Mask", MaskZ, dialog, outside);
        var window = o.Child("Window").At(0, 0, WindowZ);
        window.Card(Kit.CardWidth, heading, card =>
        {
            fill(card);
            // Comes after fill, when the caller's rows already stand in the card.
            card.Ground();
        });
        dialog.dlgTween = window.WaitsBelow();
    }
}
