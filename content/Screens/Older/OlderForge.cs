/*
 * Builds the template of the older workshop, which works in two steps on two pages of one card.
 * Things lets the player leaf or slide to an item and shows its name and facts; its Next button
 * calls GoToSelectItemSozai on the screen. Anvil then holds the materials, the question of how
 * many, the question of cost and the show of the upgrade. The screen keeps both pages as
 * MasterPage and SozaiPage, so that they can be switched as wholes.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Older;

/// <summary>The older workshop in the forge shed: first the item is chosen, and then the materials.</summary>
internal static class OlderForge
{
    const int Title = 2017000, CopiesText = 2017017;

    const float Left = -Room.Inner / 2, WindowZ = -560;

    /// <summary>
    /// Made once, when the class is initialised, and then shared by whoever reads it; OlderHalls
    /// does so for its door to the forge.
    /// </summary>
    public static Template Template { get; } = Author.Template(nameof(QorUpGradeScene), o =>
    {
        var screen = o.With<QorUpGradeScene>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.ForgeShed, screen, nameof(screen.TapBack), Title);
        (screen.BackButtonScr, screen.Gold) = (room.Back, room.Counter("Gold", "ic_coin"));
        room.Card();

        screen.MasterPage = room.Desk.Child("Things");
        Things(room with { Desk = screen.MasterPage }, screen);
        screen.SozaiPage = room.Desk.Child("Anvil");
        Anvil(room with { Desk = screen.SozaiPage }, screen);
        screen.QuickEquip = room.Front.Child("Wear").At(0, 0, WindowZ).WearIt(screen, ("Fresh from the anvil", "打ちたて"));
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Things(Room page, QorUpGradeScene screen)
    {
        var head = page.Strip("Head", 30);
        // Kept in a local because the arrows need it as their target. The slider works
        // differently: it reports to the screen through OnSliderChange.
        var pages = screen.Pages = page.Pages("Pages", 60, 140);
        pages.EndsMeet = true;
        pages.ArrowL = head.Button("ArrowL", Look.Blue, "◀", Left + 24, 0, 48, pages, nameof(PageStrip.TapArrow), 44);
        screen.PageName = head.Text("Page", "", 0, 0, 24, width: 380);
        screen.ZokuseiPlate = head.Attribute(-Left - 76);
        pages.ArrowR = head.Button("ArrowR", Look.Blue, "▶", -Left - 24, 0, 48, pages, nameof(PageStrip.TapArrow), 44);
        screen.sliderBarX = page.Strip("Kinds", 344, 456).Gauge("Slider", 0, 0, Room.Inner - 60, 0xD8583A, 26, screen, nameof(screen.OnSliderChange));
        screen.NothingToImprove = page.Desk.Child("Empty").Nothing("no_hook", ("There is nothing to improve yet.", "強化できる物が、まだありません。"), 0, 10, 420);

        var foot = page.Footer();
        foot.Sheet("tray", Left + 122, 0, 244, 64, -6);
        // The text starts 14 inside the tray and is 216 wide; with 14 left on the right that makes
        // the tray's 244.
        screen.ChosenName = foot.Text("Name", "", Left + 14, 12, 22, width: 216, pivot: Pivot.Left);
        screen.ChosenFacts = foot.Text("Facts", "", Left + 14, -15, 17, Ink.Soft, 216, pivot: Pivot.Left);
        // The screen needs the ImageButton itself and not its object, since the statement below
        // reads NormalSprite from it. That keeps the lively picture at hand beside "btn_quiet", so
        // the button can change between the two.
        screen.NextButton = foot.Button("Next", Look.Go, ("To the anvil", "金床へ"), 130, 0, 260, screen, nameof(screen.GoToSelectItemSozai), 64)
            .Get<ImageButton>()!;
        (screen.NextSprite, screen.RestingSprite) = (screen.NextButton.NormalSprite, "btn_quiet");
    }

    static void Anvil(Room page, QorUpGradeScene screen)
    {
        var anvil = screen.Anvil = page.Desk.With<OlderAnvil>();
        (anvil.UpGradeScene, anvil.Forge, anvil.upgradePerformPrefab) = (screen, page.Smith(), UpgradeShow.Template);
        // The callback adds a strip to the common card. Its text is card.Inner - 150 wide and the
        // button takes the last 120, which leaves 30 between them. CopyNote holds the object, not
        // the label, so the note can be hidden whole.
        anvil.MaterialSetDialog = page.HowMany<QorUpgradeConfirmUseSozai>((count, card) =>
        {
            var more = card.Strip("More", 52);
            count.CopyNote = more.Text("Copies", CopiesText, -card.Inner / 2, 0, 19, Ink.Soft, card.Inner - 150, pivot: Pivot.Left).Object;
            more.Button("All", Look.Blue, ("All", "すべて"), card.Inner / 2 - 60, 0, 120, count, nameof(count.OnClick_AllBtn), 48);
        });
        anvil.UpGradeConfirmationDialog = UpgradeQuestions.Cost(page.Front.Child("Question").At(0, 0, WindowZ));
        page.WhoGetsIt(anvil);
        page.Materials(anvil, ("Improve", "強化する"));
    }
}
