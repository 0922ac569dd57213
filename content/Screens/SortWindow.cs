/*
 * Builds the window that sorts and filters a list of items, and a smaller question window that
 * asks for the direction of the order. Build makes both with their masks and stores the parts in a
 * QorSortController, whose methods the buttons call by name. Filters fills the scrolled list and
 * groups its buttons into arrays, where the position of a button tells the controller which filter
 * it is. The layout therefore has to keep the order of these arrays.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Screens;

/// <summary>Order and filters of a list of items. Which of the filters are seen depends on the items.</summary>
internal static class SortWindow
{
    /// <summary>Depth in front of the calling screen.</summary>
    const float Z = -700;

    const float Height = 548, Inner = 484, ListHeight = 308, ListY = -40;

    /// <summary>Weapons have as many stars as dresses.</summary>
    static readonly (string, ScreenText)[] stars =
        [
            ("StarAll", ("All", "すべて")),
            .. Enumerable.Range(1, Dresses.All.Max(item => item.Rank) + 1).Select(star => ("Star" + star, (ScreenText)("★" + star))),
        ];

    /// <summary>
    /// Static initializers run from top to bottom, so stars has to stay above this property. If the
    /// template is built during initialization, Filters would otherwise find stars null.
    /// </summary>
    public static Template Template { get; } = Author.Template(nameof(QorSortController), o =>
    {
        Build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    public static QorSortController Build(SceneObject o)
    {
        var sort = o.With<QorSortController>();
        // Index 0 belongs to the main window and index 1 to the question, the same order as in
        // RootObject and pTween below.
        sort.ma = [o.Mask("Mask", Z, sort, nameof(sort.TapBaseMask)), o.Mask("QuestionMask", Z - 30, sort, nameof(sort.TapSecondMask))];
        var window = o.Child("Window").At(0, 0, Z - 10);
        window.Window(Kit.CardWidth, Height, ("Order and filters", "並べ替えと絞りこみ"));
        // Lies at -708, between the window at -710 and its mask at -700. It catches taps that miss
        // a button, which would otherwise reach the mask and call TapBaseMask.
        window.Shield(Kit.CardWidth, Height);
        sort.HelpButtonScr = window.HelpButton(Kit.CardWidth / 2 - 38, Height / 2 - 10, 46);
        sort.HelpButton = sort.HelpButtonScr.Object;
        var keys = window.Choose(Height / 2 - 66, Kit.CardWidth - 64, 2, sort, nameof(sort.TapSortButton),
            ("RareButton", ""), ("PowerButton", ""), ("UpGradeValueButton", ""), ("PossessionButton", ""));
        (sort.SortButton, sort.SortButtonLabel) = (keys.Backs, keys.Texts);
        // One key is always selected; its colour marks it.
        foreach (var mark in keys.Marks)
            mark.Enabled = false;

        (sort.listRoot, var bar) = window.ScrolledByBar("Filters", ListY, Inner + 16, ListHeight);
        sort.ScrollBarObj = bar.Object;
        Filters(sort.listRoot.Object, sort);
        // Parts of a scrolled area need DragContents to be draggable, so this comes after Filters
        // has made them.
        sort.listRoot.Object.DragWith(sort.listRoot);
        window.Buttons(0, 46 - Height / 2, Kit.CardWidth - 64, sort, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(sort.TapBaseMask)),
            ("Reset", Look.Blue, ("Reset", "元に戻す"), nameof(sort.TapResetButton)), ("OK", Look.Go, "OK", nameof(sort.TapOkButton)));

        const float questionWidth = 440;
        // At -750 it is in front of its own mask at -730, which in turn covers the main window at
        // -710.
        var question = o.Child("Question").At(0, 0, Z - 50);
        question.Card(questionWidth, "", card =>
        {
            sort.SortTypeLabel = card.Heading;
            card.Buttons(sort, ("Most", Look.Go, ("Most first", "多い順"), nameof(sort.TapDescendingButton)),
                ("Least", Look.Blue, ("Least first", "少ない順"), nameof(sort.TapAscendingButton)));
        });
        (sort.RootObject, sort.pTween) = ([window, question], [window.WaitsBelow(), question.WaitsBelow()]);
        return sort;
    }

    /// <summary>The game lowers the last parts where there is a button for material above them.</summary>
    static void Filters(SceneObject list, QorSortController sort)
    {
        // With a list height of 308 these are 154, 4, -90, -82 and -176. Option, Accessory and
        // Goods start at the same height, last, while Dress goes to below, under Option.
        const float top = ListHeight / 2, state = top - 150, material = state - 94, last = state - 86, below = last - 94;
        const string tap = nameof(sort.TapFilterButton);
        list.Caption("Rarity", ("Rarity", "レア度"), Inner, top - 18);
        // If the highest dress rank is 4, stars holds StarAll and Star1 to Star5.
        var rank = list.Choose(top - 56, Inner, 4, sort, tap, stars);

        var states = list.Child("States").At(0, state);
        sort.UpgrageStateLabel = states.Caption("Caption", "", Inner, 0);
        var kinds = states.Choose(-38, Inner, 4, sort, tap, ("TypeAll", ("All", "すべて")), ("UpgradeOK", ("Can grow", "強化できる")),
            ("MasterMAX", ("Complete", "完成")), ("ExpAddOK", ("Learning", "経験がたまる")));
        var general = list.Child("General").At(0, material);
        var materials = general.Choose(0, Inner, 2, sort, tap, ("TypeGeneral", ""));
        (sort.TypeGeneralButton, sort.TypeGeneralLabel) = (general, materials.Texts[0]);
        sort.UpgradeStateObjs = [states];

        sort.OptionRoot = list.Child("Option").At(0, last);
        sort.OptionLabel = sort.OptionRoot.Caption("Caption", "", Inner, 0);
        var option = sort.OptionRoot.Choose(-38, Inner, 2, sort, tap, ("EffectExists_Enable", ("With", "あり")),
            ("EffectExists_Disable", ("Without", "なし")));

        (sort.DressRoot, var dress) = Effects("Dress", below, EffectFilter.In("EffectAll", item => item.IsDress, filter => filter.Dress));
        (sort.AccseRoot, var accessory) = Effects("Accessory", last,
            EffectFilter.In("EffectAll_ACCSE", item => item is { IsDress: false, IsGoods: false }, filter => filter.Accessory));
        (sort.GoodsRoot, var goods) = Effects("Goods", last, EffectFilter.In("EffectAll_GOODS", item => item.IsGoods, filter => filter.Goods));

        // In the order of their bits, where the material comes before the last state.
        Sprite[] Row(Sprite[] four, Sprite[] one) => [.. four[..3], one[0], four[3]];
        // Both arrays need the same order of groups, and of buttons within a group, so that a
        // check mark belongs to its button. Row puts the material button at index 3, giving
        // TypeAll, UpgradeOK, MasterMAX, TypeGeneral, ExpAddOK.
        sort.FilterButton = [rank.Backs, Row(kinds.Backs, materials.Backs), dress.Backs, accessory.Backs, option.Backs, goods.Backs];
        sort.CheckMark = [rank.Marks, Row(kinds.Marks, materials.Marks), dress.Marks, accessory.Marks, option.Marks, goods.Marks];

        (SceneObject Root, (Sprite?[] Backs, Sprite?[] Marks) Buttons) Effects(string name, float y, (string Name, ScreenText)[] buttons)
        {
            var root = list.Child(name).At(0, y);
            root.Caption("Caption", ("Effects", "効果"), Inner, 0);
            var made = root.Choose(-38, Inner, 3, sort, tap, buttons);
            // The place of each button in the controller's arrays, which can differ from the order
            // on the screen.
            int[] places = [.. buttons.Select(button => QorSortController.PlaceOf(button.Name))];
            return (root, (ByPlace(made.Backs), ByPlace(made.Marks)));

            // Reorders parts by place and leaves null where no button has a place, because IndexOf
            // then gives -1 and ElementAtOrDefault returns null. Places 0, 3, 1 turn parts a, b, c
            // into a, c, null, b. There must be at least one button, as Max throws on an empty
            // array.
            Sprite?[] ByPlace(Sprite[] parts) =>
                [.. Enumerable.Range(0, places.Max() + 1).Select(place => parts.ElementAtOrDefault(Array.IndexOf(places, place)))];
        }
    }
}
