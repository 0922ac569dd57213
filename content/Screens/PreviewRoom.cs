namespace Vantoria.Content.Screens;

/// <summary>One thing and all there is to know about it. Screens that show one have this template.</summary>
internal static class PreviewRoom
{
    public static Template Template { get; } = Author.Template(nameof(QorSlotScene2ItemPreView), o => o.With<QorSlotScene2ItemPreView>());
}
