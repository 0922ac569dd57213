/*
 * Builds the template of a dialog that explains a skill: a mask, a card with an empty title and
 * text, and an OK button, all stored in the dialog's fields. Taps reach the dialog by method name,
 * TapBaseMask or TapOK.
 */
namespace Vantoria.Content.Screens;

/// <summary>Tells in words what a skill does.</summary>
internal static class SkillDetail
{
    /// <param name="layer">Of the screen over which it opens.</param>
    public static Template Template(Layer layer) => Author.Template(nameof(QorSkillDetailDialog), o => o.With<QorSkillDetailDialog>(detail =>
    {
        var mask = o.Mask("Mask", 5);
        (detail.ma, detail.MaskButtonMessage) = ([mask], mask.Object.With<ButtonMessage>());
        (detail.MaskButtonMessage.Target, detail.MaskButtonMessage.FunctionName) = (o, nameof(detail.TapBaseMask));
        detail.UIButtonSound = mask.Object.With<QorUIButtonSound>(sound => sound.sePath = "P_SE01_006");
        var window = o.Child("Window");
        window.Card(Kit.CardWidth, "", card =>
        {
            detail.Title = card.Heading;
            detail.Text = card.Message("Text", "", 5);
            detail.OKButton = card.Buttons(detail, ("OK", Look.Go, "OK", nameof(detail.TapOK)))[0];
        });
        detail.pTween = window.SlideIn(0, -900);
        // The same offset as given to SlideIn, so the window waits below until pTween is played.
        window.At(0, -900);
        o.SetLayerTree((int)layer);
    }));
}
