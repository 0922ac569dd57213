namespace Vantoria.Content.Screens;

/// <summary>Cards that come from below over all open screens.</summary>
internal static class SlidingCards
{
    const float MaskZ = -20, CardZ = -40;

    /// <summary>A card that dims the screen behind it.</summary>
    /// <param name="outside">Method that a tap beside the card calls.</param>
    public static void Card(this SlidingDialog dialog, SceneObject o, ScreenText heading, string outside, Action<Card> fill)
    {
        dialog.ma = o.Mask("Mask", MaskZ, dialog, outside);
        dialog.dlgTween = o.SlidingCard("Window", heading, fill, CardZ);
    }

    /// <summary>The map has one mask for all of its cards.</summary>
    public static void Card(this MapNotice notice, ScreenText heading, Action<Card> fill) =>
        notice.tPosition = notice.Object.SlidingCard("Card", heading, fill);

    public static PositionTween SlidingCard(this SceneObject o, string name, ScreenText heading, Action<Card> fill, float z = 0)
    {
        var body = o.Child(name).At(0, 0, z);
        body.Card(Kit.CardWidth, heading, fill);
        return body.WaitsBelow();
    }
}
