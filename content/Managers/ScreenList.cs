using Vantoria.Content.Art;

namespace Vantoria.Content.Managers;

/// <summary>The screens between which the game switches. Whoever writes one adds it here.</summary>
internal static class ScreenList
{
    public static Dictionary<QorSceneManager.SCENE, Template> All() => new()
    {
        [QorSceneManager.SCENE.TITLE] = Title(),
    };

    /// <summary>So far only its picture.</summary>
    static Template Title() => Author.Template(nameof(QorTitleScene), o =>
    {
        o.With<QorTitleScene>();
        o.Child("Sky").Scaled(LogoArt.SkyWidth, LogoArt.SkyHeight).With<Sprite>(sky => (sky.Atlas, sky.SpriteName) = (new() { Name = "logo_sky" }, "logo_sky"));
        o.Text("Name", "Vantoria", 0, 40, 110, Ink.Title);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
