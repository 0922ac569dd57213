/*
 * Builds the popup that filters helpers by dress effect and hands its parts to
 * QorSelectBackerDressFilterPopup. The component sits on an object that stays on, while only the
 * window below it starts switched off. The buttons come from EffectFilter.OfHelpers with "All" in
 * front, and each reports to the popup by its number.
 */
namespace Vantoria.Content.Screens.Map;

// The filter for helpers by the effects of their dresses; matching ones come first.
internal static partial class MapScreen
{
    static void Filter(SceneObject o, QorSelectBacker list)
    {
        const float width = 640, height = 400;
        var filter = list.dressFilterPopup = o.Child("Filter").At(0, 0, -40).With<QorSelectBackerDressFilterPopup>(part => part.parentObj = list);
        filter.Object.With<QorScreenRotationStretch>(fit => (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, Vector3.One, new(.92f, .92f, 1)));
        var root = filter.RootObj = filter.Object.Child("Window").Off();
        filter.ma = filter.Object.Mask("Dark", 4);
        filter.filterMask = root.Child("Beside").At(0, 0, 3).Beside(list, nameof(list.TapDressFilterMask));
        var card = root.Child("Card");
        card.Window(width, height, ("What should they wear?", "どんな衣装の助っ人？"));
        card.With<BoxCollider>(area => area.Size = new(width, height, 1));
        filter.BGObj = [card];
        filter.ButtonRoot = root.Child("Buttons").At(0, 0, -2);
        // "All" takes number 0. Because it is always there, Max below never meets an empty list.
        var kinds = EffectFilter.OfHelpers.Select(kind => (Button: QorSelectBackerDressFilterPopup.ButtonOf((int)kind.Main), kind.Text))
            .Prepend((Button: 0, Text: ("All", "すべて"))).ToArray();
        // Both arrays are indexed by button number, not by place in the grid. Numbers 0, 2 and 5
        // would give a length of 6, with null at 1, 3 and 4.
        var count = kinds.Max(kind => kind.Button) + 1;
        (filter.ButtonsBG, filter.CheckMarkList) = (new Sprite?[count], new Sprite?[count]);
        foreach (var (i, (number, text)) in kinds.Index())
        {
            const float pitch = 200, w = 190, h = 50;
            // Three columns; i / 3 is a whole number before it is multiplied. For i = 4 that is x
            // = 0, y = 48. The fourth row lies at -72; a fifth, at -132, would run into the
            // buttons at -146.
            var button = filter.ButtonRoot.Child("Kind" + number).At((i % 3 - 1) * pitch, 108 - i / 3 * 60);
            var kind = button.With<QorSelectBackerDressFilterPopupButton>();
            (kind.buttonId, kind.parentPopup) = (number, filter);
            button.Touch(w, h, kind, nameof(kind.OnButtonClick)).Yields();
            filter.ButtonsBG[number] = button.Box("narabijun", 0, 0, w, h, 1, "Back");
            filter.CheckMarkList[number] = button.Pic("check", w / 2 - 8, h / 2 - 6, 24, 24, 4, "On");
            button.Text("Text", text, 0, 1, 20, Ink.Body, w - 20);
        }
        filter.ButtonRoot.Buttons(0, -146, width - 80, filter, ("Reset", Look.Quiet, ("All again", "元に戻す"), nameof(filter.OnDressFilterResetButton)),
            ("Ok", Look.Go, "OK", nameof(filter.OnDressFilterOKButton)));
    }
}
