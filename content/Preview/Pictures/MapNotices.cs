namespace Vantoria.Content.Preview.Pictures;

/// <summary>The cards over the map, each alone, with words in the places that the game fills.</summary>
internal static class MapNotices
{
    public static IEnumerable<Template> All()
    {
        // The map itself is never opened: its code would hide them.
        var map = Kit.Other("Map").With<QorStageSelectManager>();
        (map.sPopUpController, map.sMenuController) =
            (map.Object.With<QorStageSelectPopUpController>(), map.Object.With<QorStageSelectMenuController>());
        Screens.Map.Notices.Add(map.Object, map);
        // Nothing new is revealed here.
        map.AchievementClearPopUp!.newItemGetPrefab = null!;
        map.LoginBonus!.NewGetPrefab = null!;
        return [.. map.GetAllBelow<MapNotice>(inactive: true).SelectMany(notice => notice.GetAllBelow<PositionTween>(inactive: true)
            .Select((slide, place) => Alone(slide.Object, notice.GetType().Name[3..] + (place == 0 ? "" : "Second")))), .. Prices(map)];
    }

    /// <summary>A stage with a discount, and where its material is found.</summary>
    static IEnumerable<Template> Prices(QorStageSelectManager map)
    {
        var price = Screens.Battle.CoinWindow.Add(map.Object, map);
        foreach (var label in (ReadOnlySpan<Label>)[price.NeedLabel, price.HaveLabel])
            label.Text = "1234";
        foreach (var hidden in (ReadOnlySpan<Sprite>)[price.OKButtonCross, .. price.IconTicket])
            hidden.Enabled = false;
        price.CostOffPopUp!.OneObject!.SetActive(true);
        price.CostOffPopUp.OffLabel.Text = "30% off";
        var route = price.ItemRouteDialog!;
        ScreenText places = ("Found at:\n\n・Quiet water normal\n・Quiet water technical", "手に入る場所：\n\n・静かな水 ノーマル\n・静かな水 テクニカル");
        route.RouteLabel.Text = $"\n{places}";
        return [Alone(price.tPosition.Object, "StagePrice"), Alone(route.DialogTween.Object, "ItemRoute")];
    }

    /// <summary>A single card, with texts in its empty labels.</summary>
    public static Template Alone(SceneObject card, string name) => Author.Template(name, o =>
    {
        ScreenText words = ("The first honey stage opened. Come and see it before the bees do!", "第一の蜜の間が開きました。蜂より先に見にいきましょう！");
        ScreenText word = ("Honey", "蜜");
        // In two lines as narrow as an icon stands a name, not a sentence.
        const int narrow = 120;
        foreach (var label in card.GetAllBelow<Label>(inactive: true).Where(label => label.Text == ""))
            label.Text = label.MaxLines != 1 && label.LineWidth is 0 or > narrow ? words.ToString()
                : label.Object.Name == "Value" ? "1234" : word.ToString();
        card.Transform.SetParent(o.Transform, keepWorld: false);
        card.At(0, 0);
    });
}
