/*
 * Reads from the running scene what a player could touch or see go wrong: controls that a finger
 * reaches, dark veils over the screen, and texts that are cut off or overlap. Round chooses its
 * next touch from Touchable, checks it with VeilOver, and notes the text faults that are still
 * there some frames later. Nothing is kept between calls, and the two iterators look at the scene
 * only while they are enumerated, so a caller that steps the game in between must copy the results
 * first.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Content.Road.Restless;

/// <summary>What the restless hand sees: things that take touches, and veils over them.</summary>
internal static class Sights
{
    /// <summary>All that a finger can reach and that does something then.</summary>
    public static IEnumerable<(string Name, SceneObject Thing, Vector2 Place)> Touchable()
    {
        // CallOf gives null for things that do nothing, and an empty string for a control without
        // a named function. Object name, function and words together make the name by which Round
        // counts what it knows, so two buttons that differ only in their label are counted apart.
        foreach (var area in Objects.All<Collider>())
            if (CallOf(area.Object) is { } call && Taps.IsReached(area.Object, out var place))
                yield return ($"{area.Object.Name}{call}{WordsOn(area.Object)}", area.Object, place);
    }

    public static string NameAt(Vector2 place) => UiInput.TargetAt(place)?.Name ?? "nothing";

    /// <summary>A dark veil over the whole screen, in front of what would take a touch there.</summary>
    public static string? VeilOver(Vector2 place)
    {
        const float seen = .3f, dark = .3f, inFront = .001f;
        if (UiInput.TargetAt(place) is not { } thing || UiInput.ViewOf(thing.Layer) is not { } view)
            return null;
        // A veil lies in front if its camera has the greater depth, or if both share a camera and
        // its Z is smaller by more than .001. Sprites below the touched thing are its own parts
        // and don't count. A sprite without a living panel passes the panel's test.
        foreach (var veil in Objects.All<Sprite>())
            if (veil.Running && veil.Alpha >= seen && veil.Color is { R: < dark, G: < dark, B: < dark } && veil.Panel.Alive() is not { Alpha: < seen }
                && !veil.Transform.IsBelow(thing.Transform) && UiInput.ViewOf(veil.Object.Layer) is { } camera
                && (camera.Depth > view.Depth || camera == view && veil.Transform.Position.Z < thing.Transform.Position.Z - inFront)
                && CoversScreen(veil, camera))
                return $"{veil.Transform.Parent.Alive()?.Object.Name}/{veil.Object.Name}";
        return null;
    }

    /// <summary>Texts that lack their end, and those that run into each other.</summary>
    public static IEnumerable<string> TextFaults()
    {
        // Two texts collide when they share more than 4 across and more than .3 of the smaller
        // height: with heights of 20 and 30, more than 6.
        const float seen = .3f, hair = 4, lines = .3f;
        var texts = new List<(Label Label, Rect Area)>();
        // Behind a room it is not seen.
        var hidden = QorSceneManager.Instance is { DrawScene: { } map } scenes && scenes.AddScene != null ? map.Transform : null;
        // Only labels that lie wholly on the screen, and whose panel shows their middle, are kept,
        // so a row that is scrolled half out of sight is not reported.
        foreach (var label in Objects.All<Label>())
            if (label.Running && label.Alpha > seen && label.Text.Length > 1 && (hidden == null || !label.Transform.IsBelow(hidden))
                && UiInput.ViewOf(label.Object.Layer) is { } camera && AreaOf(label, camera) is var area
                && area.Height > hair && area.X > 0 && area.Y > 0 && area.XMax < Screen.Width && area.YMax < Screen.Height
                && (label.Panel == null || label.Panel is { Alpha: > seen } panel && panel.Shows(WidgetArea.Middle(label))))
                texts.Add((label, area));
        foreach (var (i, (label, area)) in texts.Index())
        {
            // White space is left out of the count, so a line break in place of a space is no
            // fault. Fewer letters than in the full text mean that some are not shown.
            if (Letters(label.Processed) < Letters(label.Text))
                yield return $"cut off: {NameOf(label)}";
            // Starting after i compares each pair once, and no label with itself.
            foreach (var (other, its) in texts.Skip(i + 1))
                // Others may lie on a card in front.
                if (label.Transform.Parent == other.Transform.Parent
                    && Math.Min(area.XMax, its.XMax) - Math.Max(area.X, its.X) > hair
                    && Math.Min(area.YMax, its.YMax) - Math.Max(area.Y, its.Y) > lines * Math.Min(area.Height, its.Height))
                    yield return $"runs into another text: {NameOf(label)} and {NameOf(other)}";
        }

        static int Letters(string text) => text.Count(letter => !char.IsWhiteSpace(letter));

        static string NameOf(Label label) => $"{label.Transform.Parent.Alive()?.Object.Name}/{label.Object.Name} \"{Font.StripCodes(label.Text)}\"";

        static Rect AreaOf(Label label, Camera camera)
        {
            // The offset moves the box around the label's origin: (0, 0) gives corners (0,
            // -height) and (width, 0), while (-.5, .5) puts the origin in the middle.
            var (size, offset) = (label.RelativeSize, label.PivotOffset);
            var low = camera.WorldToScreen(label.Transform.ToWorld(new(offset.X * size.X, (offset.Y - 1) * size.Y, 0)));
            var high = camera.WorldToScreen(label.Transform.ToWorld(new((offset.X + 1) * size.X, offset.Y * size.Y, 0)));
            return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
        }
    }

    /// <summary>Where the game is and what it waits for.</summary>
    public static string Describe()
    {
        var scenes = QorSceneManager.Instance;
        var map = scenes.DrawScene.Alive() as MapBase;
        // A state that does not apply spreads an empty array and leaves no entry.
        string[] states =
        [
            $"{(scenes.AddScene.Alive() ?? scenes.DrawScene.Alive()).Alive()?.GetType().Name} in {map.Alive()?.InFront}",
            .. QorInputManager.Instance.AllStopInput ? ["deaf"] : Array.Empty<string>(),
            .. map is QorStageSelectManager newer && newer.sController.GeteffectFlg() ? ["moving"] : Array.Empty<string>(),
            .. scenes.isCreate ? ["loading"] : Array.Empty<string>(),
            .. QorPopUpManager.Instance.DialogManager.Alive() is { isDialog: true } dialogs
                ? dialogs.GetAllBelow<Label>().Where(label => label.Text.Length > 12).Select(label => $"“{label.Text}”") : [],
            .. Time.Scale == 1 ? Array.Empty<string>() : [$"time passes at {Time.Scale}"],
            .. QorNetWorkManager.Instance.Pending.Select(request => $"waiting for {request.Action}"),
        ];
        return $"{string.Join(", ", states)}; buttons: {string.Join(", ", Touchable().Select(thing => thing.Name).Take(12))}";
    }

    static bool CoversScreen(Sprite veil, Camera camera)
    {
        // The corners are one unit apart in the sprite's own space, and ToWorld brings in its
        // scale. An offset of (-.5, .5) gives (-.5, -.5) and (.5, .5). A veil that just meets the
        // screen's edges covers it.
        var (low, high) = (CornerAt(0, -1), CornerAt(1, 0));
        return low is { X: <= 0, Y: <= 0 } && high.X >= Screen.Width && high.Y >= Screen.Height;

        Vector3 CornerAt(float x, float y) => camera.WorldToScreen(veil.Transform.ToWorld(new(veil.PivotOffset + new Vector2(x, y), 0)));
    }

    /// <summary>Null for what only lies there.</summary>
    static string? CallOf(SceneObject thing) =>
        Array.Find(thing.GetAll<ButtonMessage>(), button => button.Enabled && button.FunctionName != "").Alive() is { } button
            ? $".{button.FunctionName}"
            : thing.GetAll<Component>().Any(part => part is { Enabled: true } and (CheckBox or TextInput or Slider or DropDown or Button)) ? "" : null;

    /// <summary>
    /// Line endings become spaces, so that the name stays on one line of the log.
    /// </summary>
    static string WordsOn(SceneObject thing) => thing.GetAllBelow<Label>().FirstOrDefault(label => label.Text != "").Alive() is { } label
        ? $" \"{Font.StripCodes(label.Text).ReplaceLineEndings(" ")}\"" : "";
}
