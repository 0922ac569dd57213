/*
 * Builds the templates of the message dialogs and hands them to the dialog manager. Each kind goes
 * through Dialog, which makes the pop-up card with heading and message, then lets the kind's own
 * callback add its buttons and bind them to the dialog's tap methods by name. Fill gives the
 * manager its set, while All builds new templates, one of each kind, instead of returning those
 * that the manager holds.
 */
namespace Vantoria.Content.Managers;

/// <summary>The game's messages.</summary>
internal static class Dialogs
{
    const int Lines = 5;

    /// <summary>Not from the tables: the first questions come before they are loaded.</summary>
    static readonly ScreenText yes = ("Yes", "はい"), no = ("No", "いいえ");

    /// <summary>In front of the mask behind dialogs; the manager places them in the world and not in the interface's units.</summary>
    const float WorldZ = -32;

    public static void Fill(QorDialogManager manager)
    {
        manager.DialogPos = new(0, 0, WorldZ);
        (manager.YesNO, manager.YesNO_Message) = (YesNo("Question"), YesNo("QuestionInWords"));
        (manager.OK, manager.OK_Message) = (Ok("Answer"), Ok("AnswerInWords"));
        manager.DeleteCheck = Delete();
        manager.OK_AreaOutsideTap = Ok("Hint", outside: true);
    }

    public static IEnumerable<Template> All() => [YesNo("Question"), Ok("Answer"), Delete()];

    static Template YesNo(string name) => Dialog<QorDialogYesNO>(name, (dialog, card) =>
        (dialog.NOButton, dialog.OKButton) = Ask(dialog, card, nameof(dialog.TapNo), nameof(dialog.TapYes)));

    /// <param name="outside">A tap beside the card answers, too.</param>
    static Template Ok(string name, bool outside = false) => Dialog<QorDialogOK>(name, (dialog, card) =>
    {
        // Buttons returns one object for each entry, in order, so the only button is at index 0.
        dialog.OKButton = Sound(card.Buttons(dialog, ("OK", Look.Go, "OK", nameof(dialog.TapOK)))[0]);
        if (!outside)
            return;
        // Depth 1 lies in front of the outer area at 2, so a tap on the card itself stops here and
        // doesn't answer.
        dialog.Object.Child("Frame").At(0, 0, 1).Touch(Kit.CardWidth, card.Height, dialog, "");
        dialog.Object.Child("Outside").At(0, 0, 2).Beside(dialog, nameof(dialog.TapOK));
    });

    static Template Delete() => Dialog<QorDialogDeleteCheck>("Deletion", (dialog, card) =>
    {
        dialog.deleteCheckbox = card.Check("Check", ("I know that this cannot be undone.", "元に戻せないことを確認しました"), dialog, nameof(dialog.TapCheckBox));
        (dialog.NOButton, dialog.OKButton) = Ask(dialog, card, nameof(dialog.TapNo), nameof(dialog.TapYes));
        dialog.OKButton.Get<ImageButton>()!.DisabledSprite = "btn_off";
    });

    static Template Dialog<T>(string name, Action<T, Card> fill) where T : QorDialogBase
    {
        var template = Kit.PopUp<T>(name, "", (dialog, card) =>
        {
            dialog.Title = card.Heading;
            dialog.Text = card.Message("Message", "", Lines);
            fill(dialog, card);
        });
        // No code plays it: a dialog opens by itself.
        template.Get<ScaleTween>()!.Enabled = true;
        // Comes after the callback, so that the buttons and touch areas which it added get the
        // layer, too.
        template.SetLayerTree((int)Layer.PopUp);
        return template;
    }

    static (QorUIButtonSound No, QorUIButtonSound Yes) Ask(Component dialog, Card card, string tapNo, string tapYes)
    {
        // The order counts: No is entry 0 and Yes entry 1, and the result is picked by these
        // indices.
        var buttons = card.Buttons(dialog, ("No", Look.Quiet, no, tapNo), ("Yes", Look.Go, yes, tapYes));
        return (Sound(buttons[0]), Sound(buttons[1]));
    }

    static QorUIButtonSound Sound(SceneObject button) => button.Get<QorUIButtonSound>()!;
}
