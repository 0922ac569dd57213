namespace Vantoria.Content.Screens;

/// <summary>Buttons that stay pressed, in lines below each other, as the sort windows use them.</summary>
internal static class ChoiceParts
{
    public const float Pitch = 54;

    const float Height = 48, Gap = 6;

    /// <summary>The parts that show whether a button is on, in the buttons' order.</summary>
    internal readonly record struct Choices(Sprite[] Backs, Sprite[] Marks, Label[] Texts, Collider[] Areas);

    /// <param name="top">Middle of the first line.</param>
    public static Choices Choose(this SceneObject o, float top, float width, int perLine, Component target, string call,
        params (string Name, ScreenText Text)[] buttons)
    {
        var w = (width - Gap * (perLine - 1)) / perLine;
        var made = buttons.Select((button, i) =>
            o.Choice(button.Name, button.Text, (i % perLine - (perLine - 1) / 2f) * (w + Gap), top - i / perLine * Pitch, w, target, call)).ToArray();
        return new([.. made.Select(part => part.Back)], [.. made.Select(part => part.Mark)], [.. made.Select(part => part.Text)],
            [.. made.Select(part => part.Area)]);
    }

    public static Label Caption(this SceneObject o, string name, ScreenText text, float width, float y) =>
        o.Text(name, text, -width / 2, y, 20, Ink.Soft, width, pivot: Pivot.Left);

    /// <summary>A list with a bar beside it.</summary>
    /// <param name="middle">Centre of the visible area, relative to the moving part.</param>
    public static (DraggablePanel List, ScrollBar Bar) ScrolledByBar(this SceneObject o, string name, float y, float width,
        float height, float middle = 0)
    {
        var list = o.Scrolled(name, 0, y, width, height);
        list.Object.At(0, y - middle).Get<Panel>()!.ClipRange = new(0, middle, width, height);
        list.VerticalBar = o.Child(name + "Bar").At(width / 2 + 10, y).With<ScrollBar>(bar =>
        {
            bar.Direction = BarDirection.Vertical;
            bar.Background = bar.Object.Box("track", 0, 0, 12, height);
            bar.Foreground = bar.Object.Box("thumb", 0, 0, 12, height / 2, 1);
        });
        return (list, list.VerticalBar);
    }

    /// <summary>The buttons drag the list that they stand in.</summary>
    public static void DragWith(this SceneObject o, DraggablePanel list)
    {
        foreach (var area in o.GetAllBelow<BoxCollider>(inactive: true))
            area.Object.With<DragContents>(drag => drag.Panel = list);
    }

    static (SlicedSprite Back, Sprite Mark, Label Text, Collider Area) Choice(this SceneObject o, string name, ScreenText text,
        float x, float y, float w,
        Component target, string call)
    {
        var button = o.Child(name).At(x, y);
        var area = button.Touch(w, Height, target, call);
        button.With<ButtonScale>();
        button.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        return (button.Box("narabijun", 0, 0, w, Height, 1, "Back"), button.Pic("check", w / 2 - 7, Height / 2 - 5, 20, 20, 4, "Mark"),
            button.Text("Text", text, 0, 1, 20, Ink.Body, w - 22), area);
    }
}
