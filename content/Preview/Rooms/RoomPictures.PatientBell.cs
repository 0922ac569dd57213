/*
 * Builds the pictures of the windows that open over the bell loft. PatientBells yields one
 * template after another, each made by Over, which sets up the room, the windows and the dark
 * behind them before it calls the given fill action. That action fills one window with sample
 * results and hands its tween to OpenedWindow through Slides. The unit ids in roll serve both the
 * result pages and the line-up.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.Screens;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Preview.Rooms;

// Windows over the loft: results, confirmations and line-ups.
internal static partial class RoomPictures
{
    static readonly int[] roll = [23, 24, 27, 30, 9, 15, 17, 31, 1, 6];

    /// <summary>
    /// An iterator: each picture is built only when the caller asks for the next one.
    /// </summary>
    static IEnumerable<Template> PatientBells()
    {
        yield return Over("RoomRolls", (loft, opened) =>
        {
            var choice = loft.slotRedrawResultSelectDialog;
            (choice.Heading.Text, choice.Ribbon.Text) = ("Roll 2 of 3", ((ScreenText)2015164).ToString().Replace("%d1", "23").Replace("%d2", "59"));
            // The numbers replace the marks %d1 and %d2 in the game's own text, so the marks must
            // match that text.
            choice.Dots.Show(3, 1);
            choice.RedrawButton.Show(1, 2);
            // The page before and the page after stand one page width to each side of the shown
            // one, in step with the middle dot above.
            for (var page = -1; page <= 1; page++)
            {
                var line = Objects.Instantiate(choice.mainFramePrefab, choice.Pages.Strip.Transform).At(page * choice.Pages.Lying, 0);
                var things = line.Get<QorSlotRedrawResultSelectFrameManager>()!.ItemIconTransforms;
                // The frame has a place more than the ten used here, so its last one is switched
                // off.
                things[^1].Parent!.Object.SetActive(false);
                for (var i = 0; i < roll.Length; i++)
                {
                    // Two rows of five. The whole-number division gives 0 for the first five and
                    // -130 for the rest.
                    things[i].Parent!.LocalPosition = new((i % 5 - 2) * 106, -i / 5 * 130, 0);
                    // Each page starts three further on in the same ten ids. Adding 10 keeps the
                    // index from going below zero: page -1 starts at 7.
                    things[i].Object.Owned(roll[(i + 3 * page + 10) % 10], 0, 0, 96);
                }
            }
            opened.Slides = [choice.dlgTween];
        });
        yield return Over("RoomRingAgain", (loft, opened) =>
        {
            loft.redrawMessagePopUp.redrawTime.Show(9, 8);
            loft.redrawMessagePopUp.ticketNum.Show(2, 1);
            opened.Slides = [loft.redrawMessagePopUp.dlgTween];
        });
        yield return Over("RoomKeepRoll", (loft, opened) =>
        {
            loft.slotRedrawDecideConfirmPopup.messageLabel.Text = ((ScreenText)2015139).ToString().Replace("%p0", "2");
            opened.Slides = [loft.slotRedrawDecideConfirmPopup.dlgTween];
        });
        yield return Over("RoomKept", (loft, opened) =>
        {
            var kept = loft.slotRedrawResultDialog;
            (kept.label2.Text, kept.label3.Text) = (((ScreenText)2015152).ToString(), ((ScreenText)2015153).ToString());
            for (var i = 0; i < 5; i++)
                Objects.Instantiate(ResultList.Entry(), kept.List.Range.Transform).At(0, -37 - 67 * i);
            opened.Slides = [kept.dlgTween];
        });
        yield return Over("RoomBrought", (loft, opened) =>
        {
            // This window is made here instead of being taken from the loft, and stands at -600,
            // in front of the loft's windows at -560.
            var brought = PullScreen.Brought(opened.Object.Child("Brought").At(0, 0, -600));
            for (var i = 0; i < 11; i++)
            {
                var row = Objects.Instantiate(ResultList.Entry(), brought.List.Range.Transform);
                // Two columns at -216 and 216. The eleventh row is alone on the left, at -334.
                row.At((i % 2 - .5f) * 432, -34 - 60 * (i / 2)).Scaled(.89f, .89f);
            }
            opened.Slides = [brought.dlgTween];
        });
        yield return Over("RoomLineUp", (loft, opened) =>
        {
            var list = loft.SlotLineupInfo;
            // Only the first sum has a value; the others show a dash.
            foreach (var (sum, i) in list.NormalProbability.Select((sum, i) => (sum, i)))
                sum.Text = i == 0 ? "100.00%" : "–";
            for (var i = 0; i < 9; i++)
            {
                var row = Objects.Instantiate(LineupWindow.Entry<QorSlotLineupInfoMenu>(), list.List.Range.Transform)
                    .At(0, -37 - 67 * i).Get<LineupRow>()!;
                row.ItemIconRoot.Owned(roll[i], 0, 0, 96);
                (row.ItemName.Text, row.CategoryName.Text, row.NormalProbability.Text) = (Units.Of(roll[i]).Name.En, "Lamplighter", "12.34%");
            }
            opened.Slides = [list.dlgTween];
        });
    }

    static Template Over(string name, Action<QorSlotScene2, OpenedWindow> fill) => Author.Template(name, o =>
    {
        var loft = o.Child("Loft").Off().With<QorSlotScene2>();
        var room = Room.Open(o, RoomLook.BellLoft, o.With<Panel>(), "");
        // Must come before fill, which reads the windows that this puts into the loft's fields.
        PatientBell.Furnish(loft, room.Front.Child("Windows").At(0, 0, -560));
        // The previews have walls of their own, which are not drawn here.
        loft.slotRedrawResultSelectDialog.ItemPreviewPrafab = loft.SlotLineupInfo.ItemPreviewPrafab =
            loft.SlotRedrawLineupInfoList.ItemPreviewPrafab = null!;
        // The dark behind a window only comes with it.
        room.Front.Child("Dark").At(0, 0, -550).Pic("white", 0, 0, 3000, 3000).Color = new(0, 0, 0, .75f);
        // Runs last, when the room and its windows are in place.
        fill(loft, o.With<OpenedWindow>());
    });
}
