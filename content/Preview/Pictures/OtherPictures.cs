using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The pages of the Other menu, each under its heading.</summary>
internal static class OtherPictures
{
    public static IEnumerable<Template> All() => OtherScreen.Entries().Select(entry =>
    {
        var page = (Template)entry.otherPrefabObject!;
        var heading = page.Child("Front").At(0, 0, OtherScreen.HeadingZ).Heading("Heading", page.Get<QorOtherBase>()!, "");
        var title = heading.TitleLabel!.Text = ((ScreenText)entry.otherTitleId).ToString();
        // As wide as the game makes it: letters of Japanese count twice.
        var plate = heading.TitleBase!.Transform;
        plate.LocalScale = plate.LocalScale with
            { X = heading.DefaultTitleSize + heading.DefaultTitleNum * title.Sum(letter => letter < 0x100 ? 1 : 2) };
        return page;
    });
}
