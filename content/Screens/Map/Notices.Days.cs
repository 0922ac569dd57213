/*
 * Builds two of the map's cards, the chain of seven treasure boxes and the advertisement, and the
 * button for running chains. Add calls Days, which makes both cards through Notice and stores them
 * in fields of the map; the fill callbacks hand the labels, pictures and tweens to the notice
 * component. Boxes is separate from Add and takes the corner of the screen to build in. Pocket
 * makes one box of the row, with its contents, flap, date and stamp as parts that can be moved or
 * switched separately.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

// Announcements of a new day: the calendar, treasure boxes, and advertisements.
internal static partial class Notices
{
    const int WeekDays = 7, Weeks = 6, BoxesOfChain = 7;

    /// <summary>The text of the first weekday; the others follow.</summary>
    const int Monday = 2015024;

    /// <summary>
    /// Indexed from Monday, like the texts that begin at that number: 0 to 4 share one colour, 5 is
    /// Saturday and 6 is Sunday. The length has to stay equal to WeekDays.
    /// </summary>
    static readonly Color[] weekDays = [.. Enumerable.Repeat(Kit.Rgb(0x7A5C66), 5), Kit.Rgb(0x2F78B5), Kit.Rgb(0xC8452F)];

    const float PocketWidth = 70, PocketHeight = 56;

    static void Days(SceneObject o, QorStageSelectManager map)
    {
        map.TreasureChallengeSystemPopUp = Notice<QorTreasureChallengeSystemPopUp>(o, map, notice => notice.Card(("Seven boxes", "七つの箱"), card =>
        {
            notice.Rule = card.Text("Text", ("Open one, and the next unties itself a while later.", "一つ開けてしばらくすると、次の箱がほどけます。"), 1, 20, Ink.Soft);
            notice.Title = card.Heading;
            var shelf = card.Strip("Shelf", PocketHeight + 16);
            // The middle index, (7 - 1) / 2 = 3, is taken off so that the row is centred: box 0
            // lies at -210, box 3 at 0 and box 6 at 210. Dividing by 2f keeps an even count
            // centred too.
            notice.Boxes = [.. Enumerable.Range(0, BoxesOfChain)
                .Select(box => Pocket(shelf, "Box" + box, (box - (BoxesOfChain - 1) / 2f) * PocketWidth, 0))];
            // Without a number beside it, the thing lies in the middle.
            foreach (var box in notice.Boxes)
                box.ItemIcon.Object.At(0, 0, -4);
            notice.NextFrame = shelf.Child("Next");
            // At 58 by 46 the frame lies 3 inside the slot of 64 by 52. At the peak of its swing
            // it is about 61.5 by 49.7, so it still doesn't touch the neighbouring boxes.
            notice.NextFrame.Sheet("chosen", 0, 0, PocketWidth - 12, PocketHeight - 10, 4);
            notice.NextFrame.Grows(Vector3.One, new(1.06f, 1.08f, 1), .7f).Style = TweenStyle.PingPong;
            notice.NextFrame.Get<ScaleTween>()!.Enabled = true;
            notice.TimeText = card.Text("Time", "");
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
        map.AdDisplayPopUp = Notice<QorAdDisplayPopUp>(o, map, notice => notice.Card(("Have you seen?", "もう見ましたか？"), card =>
        {
            const float size = 1.6f;
            var flag = card.Strip("Picture", 112 * size);
            notice.AdImage = flag.Thing("flag_bells", 0, 0, 206 * size, 112 * size);
            notice.Title = flag.Text("Title", "", -88 * size, 6 * size, 30, Ink.White, 112 * size, 3, Pivot.Left);
            notice.Title.Depth = 5;
            // Buttons gives the buttons back in the order in which they are listed, so index 1 is
            // "Go". Swapping the two entries would hand the wrong one to the notice.
            notice.TransitionButton = card.Buttons(notice, ("Close", Look.Quiet, 2002049, nameof(notice.TapCloseButton)),
                ("Go", Look.Go, 2015060, nameof(notice.TapTransitionButton)))[1];
            notice.TapTransitionButtonLabel = notice.TransitionButton.GetBelow<Label>()!;
        }));
    }

    /// <summary>
    /// Measures from the middle of the slot, 64 by 52, so the corners are at ±32 and ±26. Smaller z
    /// is nearer: the flap at -12 covers the contents, while date and stamp at -16 stay visible on
    /// top of it.
    /// </summary>
    static QorLoginItemIcon Pocket(SceneObject row, string name, float x, float y) => row.Child(name).At(x, y).With<QorLoginItemIcon>(pocket =>
    {
        const float w = PocketWidth - 6, h = PocketHeight - 4;
        var o = pocket.Object;
        o.Box("slot", 0, 0, w, h);
        pocket.Inside = o.Child("Inside");
        pocket.ItemIcon = pocket.Inside.Child("Icon").At(13, -5, -4).Scaled(.36f, .36f).With<IconPlace>();
        pocket.Number = pocket.Inside.Text("Number", "×2", 4 - w / 2, 9 - h / 2, 15, Ink.Body, 24, pivot: Pivot.Left);
        pocket.Flap = o.Child("Flap").At(0, 0, -12);
        pocket.Flap.Thing("pocket", 0, 0, w, h, 30);
        // Only the height shrinks to 0, in a quarter of a second, so the flap folds away without
        // getting narrower.
        pocket.Opens = pocket.Flap.Grows(Vector3.One, new(1, 0, 1), .25f);
        pocket.Day = o.Child("Date").At(0, 0, -16).Text("Day", "24", 5 - w / 2, h / 2 - 10, 15, Ink.Body, 30, pivot: Pivot.Left);
        pocket.Day.Depth = 34;
        pocket.Stamp = o.Child("Stamp").At(w / 2 - 6, 6 - h / 2, -16);
        pocket.Stamp.Thing("stamp", 0, 0, 24, 24, 32);
        pocket.StampTween = pocket.Stamp.Grows(new(3, 3, 1), Vector3.One, .2f);
    });

    /// <summary>The button beside the dock, while a chain of boxes runs.</summary>
    public static void Boxes(SceneObject corner, QorStageSelectManager map)
    {
        var place = corner.Child("Boxes").At(0, 0, -540).Both(270, 46, 374, 176, 1.1f);
        map.TreasureChallengeSystemController = place.With<QorTreasureChallengeSystemContoller>(boxes =>
        {
            (boxes.sManager, boxes.newItemGetPrefab) = (map, RevealScreen.Template);
            boxes.LimitedTimeOfferButton = Chain(TreasureChallengType.LimitedTimeOffer);
            boxes.NewUserButton = Chain(TreasureChallengType.NewUser);
        });

        QorTreasureChallengeButton Chain(TreasureChallengType type) => place.Child($"{type}").With<QorTreasureChallengeButton>(chain =>
        {
            (chain.sManager, chain.Type) = (map, type);
            // This kind gets only its manager and type. The picture, mark, time and tick below
            // stay unset, so code that handles both kinds must not count on them.
            if (type == TreasureChallengType.NewUser)
                return;
            chain.ImageButton = chain.Object.Child("Button").Off();
            chain.ImageButton.Medal("go_boxes", 0, 0, 62, chain, nameof(chain.TapTreasureChallengeButton)).Calls("!", 24, 22);
            // The button has just been turned off, so the search must include inactive objects. It
            // also has to run before the time text is added, or that label could be found instead
            // of the "!".
            chain.Mark = chain.ImageButton.GetBelow<Label>(inactive: true)!.Transform.Parent!.Object;
            chain.TextLabel = chain.ImageButton.Text("Time", "", 0, -26, 15, Ink.White, 96);
            chain.Done = chain.ImageButton.Child("Done").At(24, 22, -2);
            chain.Done.Bit("tick", 0, 0, 28, 28, 8);
        });
    }
}
