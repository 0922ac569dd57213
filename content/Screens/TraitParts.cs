namespace Vantoria.Content.Screens;

/// <summary>The traits of a member, as they are shown wherever a member is.</summary>
internal static class TraitParts
{
    const float Width = 150, Height = 40;

    /// <summary>From one to the next beside it.</summary>
    public const int InRow = 157;

    /// <summary>A name with a coloured line; held down it tells more.</summary>
    public static Template Icon { get; } = Author.Template(nameof(QorCharacteristicIcon), o =>
    {
        Fill(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    public static void Fill(SceneObject o)
    {
        // The icon fits its text into 110 units.
        const float larger = (Width - 18) / 110;
        var icon = o.With<QorCharacteristicIcon>();
        (icon.BG, icon.BG_Plus) = (o.Box("row", 0, 0, Width, Height, 0, "Open"), o.Box("slot", 0, 0, Width, Height, 0, "Locked"));
        icon.Line = o.Pic("line_blue", 0, -12, Width - 36, 5, name: "Line");
        icon.Text = o.Child("Words").At(0, 3).Scaled(larger, larger).Text("Name", "", 0, 0, 15);
        icon.ButtonHoldPress = o.With<QorCasinoButtonHoldPress>(hold =>
        {
            hold.boxColider = o.With<BoxCollider>(area => area.Size = new(Width, Height + 4, 1));
            (hold.target, hold.functionNamePress, hold.functionNameRelease) =
                (o, nameof(icon.PressCharacteristicIcon), nameof(icon.ReleaseCharacteristicIcon));
        });
        icon.tapApprovalDistance = 40;
        icon.CharacteristicInfoTextPrefab = Bubble();
    }

    public static Template List { get; } = Author.Template(nameof(QorCharacteristicInfo), o =>
        o.With<QorCharacteristicInfo>(list => (list.yInterval, list.trXInterval) = (46, InRow)));

    /// <summary>It unfolds upwards, from the pointer on the icon below.</summary>
    static Template Bubble() => Author.Template(nameof(QorCharacteristicInfoText), o =>
    {
        var bubble = o.With<QorCharacteristicInfoText>();
        var back = o.Box("paper", 0, 0, bubble.BGDefaultSize.X, bubble.BGDefaultSize.Y, -5, "Back");
        (back.Pivot, bubble.BG) = (Pivot.Bottom, back.Transform);
        bubble.ArrowRoot = o.Child("Pointer").Transform;
        bubble.ArrowRoot.Object.Pic("paper_tip", 0, -4, 48, 30, -4, "Tip");
        bubble.LabelPanel = o.Child("Window").With<Panel>(cut => cut.Clipping = Clipping.Hard);
        bubble.Text = bubble.LabelPanel.Object.Text("Text", "", 0, bubble.PanelPos, 20, Ink.Body, 264, 3);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
