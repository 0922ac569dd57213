namespace Vantoria.Content.Preview;

/// <summary>Finds mistakes in a screen's template: missing sprites, tiny texts, overlapping touch areas.</summary>
internal static class TemplateRemarks
{
    /// <summary>Design units; smaller print is hard to read on a phone.</summary>
    const float Readable = 15;

    /// <summary>Wider areas are masks, which lie over everything on purpose.</summary>
    const float Mask = 2000;

    static readonly ScreenText sample = ("Words come here. ", "ここに文字がはいります。");

    static readonly Vector2 smallestScreen = new(920, 614);

    /// <summary>Texts that the screen's code will set, pale and as long as their labels hold.</summary>
    public static void FillEmptyLabels(SceneObject screen)
    {
        var words = sample.ToString();
        // A Latin letter is half as wide.
        var density = ScreenText.InEnglish ? 1.8f : 0.9f;
        foreach (var label in screen.GetAllBelow<Label>(inactive: true))
        {
            if (label.Text != "" || label.Object.GetAbove<TextInput>() != null)
                continue;
            label.Alpha = 0.45f;
            var letters = Math.Max(1, (int)(label.LineWidth / label.Transform.LocalScale.X * Math.Max(1, label.MaxLines) * density));
            label.Text = label.LineWidth is > 0 and < 200 ? "1,234" : string.Concat(Enumerable.Repeat(words, letters / words.Length + 1))[..letters];
        }
    }

    /// <summary>Adds the mistakes of a screen in its present state.</summary>
    public static void Look(SceneObject screen, bool upright, ISet<string> remarks)
    {
        foreach (var sprite in screen.GetAllBelow<Sprite>())
        {
            if (sprite.SpriteName != "" && sprite.Record == null)
                remarks.Add($"{PathOf(sprite.Object, screen)}: there is no sprite {sprite.SpriteName}");
        }
        foreach (var label in screen.GetAllBelow<Label>())
        {
            if (label.Text != "" && label.Alpha == 1 && PrintedSize(label) < Readable)
                remarks.Add($"{PathOf(label.Object, screen)} is only {PrintedSize(label):0.#} high: {label.Text}");
        }
        LookAtTouches(screen, upright ? new(smallestScreen.Y, smallestScreen.X) : smallestScreen, remarks);
    }

    static void LookAtTouches(SceneObject screen, Vector2 room, ISet<string> remarks)
    {
        var toRoot = screen.Transform.Parent!.WorldToLocal;
        // The ground of a card is not there to be tapped.
        var areas = screen.GetAllBelow<BoxCollider>().Where(area => area.Get<DragObject>() == null && area.Object.Name != "Ground")
            .Select(area =>
            {
                var (middle, half) = (Vector3.Transform(area.Bounds.Center, toRoot), Vector3.TransformNormal(area.Bounds.Extents, toRoot));
                var (seenFrom, seenTo) = Seen(area.Object.GetAbove<Panel>(), toRoot);
                return (area.Object, Z: middle.Z, From: Vector2.Max(seenFrom, new(middle.X - half.X, middle.Y - half.Y)),
                    To: Vector2.Min(seenTo, new(middle.X + half.X, middle.Y + half.Y)));
            })
            .Where(area => area.To.X - area.From.X is > 0 and < Mask && area.To.Y > area.From.Y).ToArray();

        for (var i = 0; i < areas.Length; i++)
        {
            var (o, z, from, to) = areas[i];
            if (Math.Max(-from.X, to.X) > room.X / 2 || Math.Max(-from.Y, to.Y) > room.Y / 2)
                remarks.Add($"{PathOf(o, screen)} leaves a screen of {room.X} × {room.Y}");
            foreach (var other in areas.AsSpan(i + 1))
            {
                // At different depths the front one is meant to cover the other.
                if (Math.Abs(other.Z - z) < 0.01f && from.X < other.To.X && other.From.X < to.X && from.Y < other.To.Y && other.From.Y < to.Y)
                    remarks.Add($"{PathOf(o, screen)} lies over {PathOf(other.Object, screen)}");
            }
        }
    }

    /// <summary>Clipped parts of a list get no touches.</summary>
    static (Vector2 From, Vector2 To) Seen(Panel? panel, Matrix4x4 toRoot)
    {
        if (panel.Alive() is not { Clipping: not Clipping.None, ClipRange: { Z: > 0, W: > 0 } cut })
            return (new(float.MinValue), new(float.MaxValue));
        var toScreen = panel!.Transform.LocalToWorld * toRoot;
        Vector3 from = Vector3.Transform(new(cut.X - cut.Z / 2, cut.Y - cut.W / 2, 0), toScreen),
            to = Vector3.Transform(new(cut.X + cut.Z / 2, cut.Y + cut.W / 2, 0), toScreen);
        return (new(from.X, from.Y), new(to.X, to.Y));
    }

    /// <summary>Height of the letters after shrinking to fit.</summary>
    static float PrintedSize(Label label)
    {
        var lines = label.Processed.Count(c => c == '\n') + 1;
        // The built-in font and ours have the same line height.
        const float lineHeight = 28f / 24;
        return label.RelativeSize.Y / (lines * lineHeight) * label.Transform.LocalScale.Y;
    }

    /// <summary>Below the screen's own object.</summary>
    static string PathOf(SceneObject o, SceneObject screen)
    {
        var parent = o.Transform.Parent;
        return parent == null || parent.Object == screen ? o.Name : $"{PathOf(parent.Object, screen)}/{o.Name}";
    }
}
