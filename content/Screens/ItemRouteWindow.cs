namespace Vantoria.Content.Screens;

/// <summary>Where an item is found. It comes over the window that asks for the item.</summary>
internal static class ItemRouteWindow
{
    const float Width = 520;

    public static QorItemRoutePopUp Add(SceneObject o, float z) => Add<QorItemRoutePopUp>(o, z, (route, card) =>
        card.Buttons(route, ("OK", Look.Go, "OK", nameof(route.TapOKButton)))[0]);

    /// <param name="buttons">Gives back the one that closes it.</param>
    public static T Add<T>(SceneObject o, float z, Func<T, Card, SceneObject> buttons) where T : QorItemRoutePopUp
    {
        var route = o.Child("ItemRoute").At(0, 0, z).With<T>();
        route.ma = o.Mask("ItemRouteMask", z + 20, route, nameof(route.TapBackButton));
        var slide = route.Object.Child("Slide");
        slide.Card(Width, "", card =>
        {
            route.ItemName = card.Heading;
            route.IconBase = card.Strip("Icon", 104).Transform;
            (route.RouteList, route.RouteLabel) = Notices.Places(card);
            route.ButtonOKCollider = buttons(route, card).Get<BoxCollider>()!;
        });
        route.DialogTween = slide.WaitsBelow();
        return route;
    }
}
