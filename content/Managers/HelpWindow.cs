using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Managers;

/// <summary>The pages of help: a picture, and a figure that explains it. One card fits both ways of holding the screen.</summary>
internal static class HelpWindow
{
    const float Height = 536, PictureY = 110, TextY = -90, StripY = -202;

    /// <summary>Letters of a line in the viewer's own wrapping, so many that it never breaks a word: the label wraps by words.</summary>
    const int Unwrapped = 500;

    public static Template Template() => Author.Template(nameof(QorHelp), o =>
    {
        Build(o);
        o.SetLayerTree((int)Layer.PopUp);
    });

    public static QorHelp Build(SceneObject o)
    {
        var help = o.With<QorHelp>();
        // Behind the card's own touches, though the viewer puts both at one depth.
        help.Mask = o.Child("Mask");
        help.Mask.Child("Touch").At(0, 0, 10).Beside(help, nameof(help.TapMask));

        var card = o.Child("Card");
        (help.Root, help.MainRoot, help.tScale) = ([card], card, card.PopIn());
        card.Box("paper", 0, 0, Kit.CardWidth, Height, -10);
        help.Title = card.Child("Heading");
        help.TitleLabel = help.Title.Ribbon(Kit.CardWidth, Height / 2, "");

        help.HelpImage = card.Child("Picture").At(0, PictureY, -5);
        help.ImageObject = help.HelpImage.Child("Sheet").Scaled(HelpPictures.Width, HelpPictures.Height);
        help.ImageObject.With<MeshHolder>(holder => holder.SharedMesh = FadeCover.Quad);
        help.ImageMaterial = help.ImageObject.With<MeshRenderer>(sheet =>
            sheet.SharedMaterial = new Material(Shader.Find("Effect/Blend")!) { Name = "help_picture" });

        const float speaker = 104, width = HelpPictures.Width;
        help.CharaIcon = card.Child("Speaker").At((speaker - width) / 2, TextY).Scaled(speaker, speaker).With<Sprite>(s => s.Depth = 2);
        help.TextObject = card.Child("Words");
        var words = help.TextObject;
        const float left = speaker + 10 - width / 2, middle = (left + width / 2) / 2, room = width / 2 - left;
        help.TextArea = [words.Box("well", middle, TextY, room, 132, 0, "Help"), words.Box("row", middle, TextY, room, 132, 0, "Lesson")];
        help.Text = words.Text("Text", "", middle, TextY, 23, Ink.Body, room - 28, 4);
        (help.H_MAX, help.V_MAX, help.TutorialTextPos) = (Unwrapped, Unwrapped, [0, 0]);

        help.PageNum = card.Text("Page", "", 0, StripY, 22, Ink.Soft, 120);
        const int away = 150;
        (help.ArrowImage, help.ArrowTween) = ([Arrow("Arrow_R", "arrow_r", away), Arrow("Arrow_L", "arrow_l", -away)], []);
        help.ArrowTween = [.. help.ArrowImage.Select(arrow => arrow.Object.With<PositionTween>(t =>
        {
            t.Duration = 0.5f;
            t.Style = TweenStyle.PingPong;
            t.Method = TweenMethod.EaseInOut;
            t.Enabled = false;
        }))];
        (help.ArrowR_X, help.ArrowR_Y) = ([away, away], [-away, -away]);

        // At the place of the arrow to the next page.
        help.doneButton = card.Button("Done", Look.Go, "OK", away, StripY, 130, help, nameof(help.TapMask), 52).At(away, StripY, -2);
        help.DoneX = away;
        help.doneButton.Get<QorUIButtonSound>()!.Enabled = false;

        var close = card.Button("Close", Look.Back, "×", Kit.CardWidth / 2 - 38, Height / 2 - 10, 60, help, nameof(help.TapBackButton));
        (help.BackCollider, help.BackImage, help.BackLabel) = (close.Get<BoxCollider>()!, close.GetBelow<Sprite>()!, close.GetBelow<Label>()!);
        // The viewer itself makes the sound of leaving.
        close.Get<QorUIButtonSound>()!.Enabled = false;
        return help;

        // The picture moves, the collider doesn't.
        Sprite Arrow(string name, string sprite, float x)
        {
            card.Child(name).At(x, StripY, -1).Touch(120, 64, help, nameof(help.TapArrow));
            return card.Pic(sprite, x, StripY, 44, 44, name: name + "Picture");
        }
    }
}
