using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>The pages of the Other menu, each under its heading.</summary>
internal static class OtherPictures
{
    public static IEnumerable<Template> All() => OtherScreen.Entries().Select(entry =>
    {
        var page = (Template)entry.otherPrefabObject!;
        var heading = page.Child("Front").At(0, 0, OtherScreen.HeadingZ).Heading("Heading", page.Get<QorOtherBase>()!, "");
        heading.TitleLabel!.Text = ((ScreenText)entry.otherTitleId).ToString();
        // They make the title's plate as wide as it needs.
        page.With<QorGenericFunction>();
        return page;
    });
}
