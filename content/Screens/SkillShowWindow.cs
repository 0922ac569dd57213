/*
 * Builds two templates from one layout: a shade, a sheet of paper, a framed picture area, a ticker
 * for the words and one button to leave. Make does the layout, and its fill callback lets each
 * component type store the name label and the picture's collider in its own fields. The template
 * is named after that type, so each type can have one template here.
 */
namespace Vantoria.Content.Screens;

/// <summary>A small stage on which a unit shows a skill, between its name and its words.</summary>
internal static class SkillShowWindow
{
    public static Template Template { get; } = Make<QorCollectionSkillPreview>(
        nameof(QorCollectionSkillPreview.TouchSkillPreviewPause), Look.Back, ("Back", "戻る"),
        (show, name, picture) => (show.SkillName, show.skillPreviewScreenBox) = (name, picture));

    /// <summary>For a new companion. A tap beside it also continues.</summary>
    public static Template OfNewcomer { get; } = Make<QorNewItemGetSkillPreview>(
        nameof(QorNewItemGetSkillPreview.TouchSkillPreviewPause), Look.Go, ("Go on", "次へ"),
        (show, name, picture) => (show.SkillName, show.skillPreviewScreenBox) = (name, picture),
        ("Shown at its highest level", "最高レベルでの技です"));

    static Template Make<T>(string leave, Look look, ScreenText words, Action<T, Label, BoxCollider> fill, ScreenText? note = null)
        where T : SkillPreview => Author.Template(typeof(T).Name, o => o.With<T>(show =>
    {
        // So wide that a screen which is held upright has room for it, too.
        const float width = 540, height = 264;
        var head = note == null ? 76 : 98;
        var paper = head + height + CharacterHelpScreen.StandingWords + 106;
        // Centre of the picture, whose top edge lies head below the top of the paper. Without a
        // note and with W for StandingWords, paper is 446 + W and middle is 15 + W / 2.
        var middle = paper / 2 - head - height / 2;
        var shade = o.Pic("white", 0, 0, 3000, 3000, -20, "Shade");
        shade.Color = Kit.Rgb(0x2B1B2E) with { A = 0.6f };
        // Only the variant with Look.Go hands its leave method to the shade.
        shade.Object.At(0, 0, 10).With<BoxCollider>().Object.Hear(ButtonTrigger.OnClick, show, look == Look.Go ? leave : "");
        o.Box("paper", 0, 0, width + 56, paper, -10);
        var name = o.Text("Skill", "", 0, paper / 2 - 43, 30, Ink.Body, width - 20);
        if (note is { } level)
            o.Text("Note", level, 0, paper / 2 - 74, 20, Ink.Soft, width - 20);
        o.Box("bar", 0, middle, width + 12, height + 12, -1, "Frame");
        fill(show, name, o.Child("Picture").At(0, middle).With<BoxCollider>(area => area.Size = new(width, height, 1)));
        show.SkillPreviewRss = CharacterHelpScreen.Ticker(o.Child("Words").At(0, middle - height / 2 - 66), width, stands: true);
        o.Child("Ways").Buttons(0, 56 - paper / 2, width - 20, show, ("Leave", look, words, leave));
        o.SetLayerTree((int)Layer.UI2D);
    }));
}
