/*
 * Builds the window in which a list of members gets its order and filters, and hands the buttons'
 * parts to QorMemberSortController. A fixed head holds the order and the attributes, a scrolled
 * list holds the kinds, and a row of buttons closes the window. On an upright screen the paper
 * grows by More around its middle, so the head rises and the buttons sink by half of that, while
 * the list's visible area grows by all of it. The arrays of backgrounds and marks keep the order
 * in which the choices are given here.
 */
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Content.Screens;

/// <summary>Order and filters of a list of members.</summary>
internal static class MemberSortWindow
{
    /// <summary>Depth in front of the calling screen.</summary>
    const float Z = -700;

    /// <summary>
    /// Inner is the width of the filter rows; the list's visible area is 16 wider. ListHeight is
    /// its height on a wide screen, 508 with More on an upright one.
    /// </summary>
    const float Height = 548, Inner = 484, ListHeight = 308;

    /// <summary>Centre of the visible area of the list, which the game's code sets.</summary>
    const float WindowMiddle = 37;

    /// <summary>
    /// Where the middle of the visible list lies in the window. The list's own middle is at
    /// WindowMiddle, so its parent stands at -40 - 37 = -77, and -77 + 37 gives -40 again.
    /// </summary>
    const float ListY = -40;

    /// <summary>An upright screen shows so much more of the list.</summary>
    const float More = 200;

    /// <summary>In the order that the game's code expects.</summary>
    static readonly (string, ScreenText)[] kinds =
    [
        ("NormalJob", ("Companions", "ふつうの仲間")), ("DaughterMember", ("Apprentices", "弟子たち")), ("Collaboration", ("Guests", "客人")),
        ("KakuseiJob", ("Awakened", "目覚めた仲間")), Talent(Filter.Laps), Talent(Filter.TreasureBox),
        Talent(Filter.Boss), Talent(Filter.EffectiveResurrection), Talent(Filter.Floating),
        Talent(Filter.MoreBullets), Talent(Filter.WideRange), Talent(Filter.Proportion),
        Talent(Filter.ReflectionInvalid), Talent(Filter.WeakPointTarget), Talent(Filter.Avoidance),
        Talent(Filter.Recovery), Talent(Filter.Guard), Talent(Filter.Resurrection), Talent(Filter.Poison),
        Talent(Filter.Paralysis), Talent(Filter.Darkness), ("RemunerationUP", ("More rewards", "ごほうびが多い")),
        Talent(Filter.SpecialEffects), Talent(Filter.Reflection), ("PuchiJob", ("Little ones", "ちびっこ")),
    ];

    /// <summary>
    /// Names the button after the enum member and captions it with the first talent that has this
    /// filter. A filter used in kinds therefore needs an entry in World.Talent.All, or there is no
    /// name to read.
    /// </summary>
    static (string, ScreenText) Talent(Filter filter)
    {
        var name = Array.Find(World.Talent.All, talent => talent.Filter == filter)!.Name;
        return ($"{filter}", (name.En, name.Ja));
    }

    /// <summary>
    /// Static members are set from top to bottom, so kinds is filled before this template is made.
    /// </summary>
    public static Template Template { get; } = Author.Template(nameof(QorMemberSortController), o =>
    {
        Build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    public static QorMemberSortController Build(SceneObject o)
    {
        var sort = o.With<QorMemberSortController>();
        sort.ma = o.Mask("Mask", Z, sort, nameof(sort.TapBaseMask));
        var window = o.Child("Window").At(0, 0, Z - 10);
        window.Box("paper", 0, 0, Kit.CardWidth, Height, Kit.PaperDepth).HighUpright(More);
        // The present order is no button, and a tap on it would cost all choices.
        window.Shield(Kit.CardWidth, Height, More);
        var head = window.Child("Head").Both(0, 0, 0, More / 2);
        head.Ribbon(Kit.CardWidth, Height / 2, ("Order and filters", "並べ替えと絞りこみ"));
        sort.HelpButton = head.HelpButton(Kit.CardWidth / 2 - 38, Height / 2 - 10, 59).Object;

        var order = head.Choose(Height / 2 - 66, Kit.CardWidth - 64, 3, sort, nameof(sort.TapSortButton),
            ("Normal", ("Usual", "いつもの順")), ("AtkSort", ("Attack", "攻撃")), ("LvSort", ("Level", "レベル")));
        (sort.SortButtonImage, sort.SortButtonCollider) = (order.Backs, order.Areas);
        // The controller receives backgrounds and touch areas of the order buttons but not their
        // marks, so the marks are switched off here.
        foreach (var mark in order.Marks)
            mark.Enabled = false;
        var attributes = head.Choose(Height / 2 - 120, Kit.CardWidth - 64, 5, sort, nameof(sort.TapAttributeButton),
            ("Goo", ("Wood", "木")), ("Cyoki", ("Flame", "炎")), ("Par", ("Water", "水")), ("Hikari", ("Light", "光")), ("Yami", ("Dark", "闇")));
        (sort.ZokuseiButtonImage, sort.ZokuseiCheckMark) = (attributes.Backs, attributes.Marks);

        var (list, bar) = window.Child("Kinds").At(0, ListY - WindowMiddle).ScrolledByBar("List", WindowMiddle, Inner + 16, ListHeight, WindowMiddle);
        bar.Background!.HighUpright(More);
        // Both areas keep the same middle and width; only the height changes, from 308 to 508. The
        // extra 200 is thus shared equally above and below, like that of the paper.
        list.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, WindowMiddle, Inner + 16, ListHeight), new(0, WindowMiddle, Inner + 16, ListHeight + More)));
        var root = list.Object;
        (sort.ListRootPanel, sort.ListRoot) = (list.Get<Panel>()!, root.Transform);
        // The first row stays 30 under the upper edge in both positions: wide, 37 + 154 - 30 = 161
        // under an edge at 191; upright, both are 100 higher. The kinds stand in two columns.
        var shown = root.Child("Rows").Both(0, 0, 0, More / 2)
            .Choose(WindowMiddle + ListHeight / 2 - 30, Inner, 2, sort, nameof(sort.TapFilterButton), kinds);
        (sort.FilterButtonImage, sort.FilterCheckMark) = (shown.Backs, shown.Marks);
        root.DragWith(list);

        // Cancel calls the same method as a tap on the mask, so both leave the window in the same
        // way.
        window.Child("Ways").Both(0, 0, 0, -More / 2).Buttons(0, 46 - Height / 2, Kit.CardWidth - 64, sort,
            ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(sort.TapBaseMask)),
            ("All", Look.Blue, ("Show all", "すべて"), nameof(sort.TapAllSelectButton)), ("OK", Look.Go, "OK", nameof(sort.TapOkButton)));
        sort.pTween = window.WaitsBelow();
        return sort;
    }
}
