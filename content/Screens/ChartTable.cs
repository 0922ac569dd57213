/*
 * Builds the screen on which a pet is sent out to search. Template opens the room, puts figure and
 * basket on the stage, and lays four pages on one desk: the settings, the list to choose from, the
 * wait, and the finds. Each page's builder fills a copy of the room and returns or stores the root
 * that the scene needs to show and hide it. Two questions, for setting off and for calling back,
 * hang in front of it all. Tray and Question are the shared pieces: a tray shows a chosen thing,
 * and a question is a card with a yes and a no.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Server.Actions;

namespace Vantoria.Content.Screens;

/// <summary>The table from which a pet is sent away: a map, an aid, and a candle that tells how long it may stay.</summary>
internal static class ChartTable
{
    const float WindowZ = -560;

    const int Title = 2019014;

    public static Template Template() => Author.Template(nameof(QorEmployeeSearch), o =>
    {
        var scene = o.With<QorEmployeeSearch>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.BunkRoom, scene, nameof(scene.TapBack), Title);
        scene.Figure = room.Figure().WithToys();
        scene.Basket = room.Stage.Child("Basket").At(0, 46);
        scene.Basket.Bit("no_basket", 0, 0, 240, 176);

        room.Card();
        // The four pages take up the same space and none is switched off here, so it is left to
        // the scene to show one at a time.
        scene.Setting = Settings(Page(room, "Setting"), scene);
        scene.ListRoot = Choices(Page(room, "Choices"), scene);
        scene.SearchingRoot = Away(Page(room, "Searching"), scene);
        scene.ResultRoot = Finds(Page(room, "Finds"), scene);

        var front = room.Front.At(0, 0, WindowZ);
        // The tray and the plan are empty here and have to be filled before the question is shown.
        // The tray gets no words for the case that nothing is chosen.
        scene.StartCheckDialog = Question<QorSearchStartCheckDialog>(front, "Start", ("Off it goes?", "出発しますか？"), ("Send it", "送り出す"), (check,
            card) =>
        {
            check.EmployeeSearch = scene;
            check.Supporter = Tray(card.Strip("Pet", 68), card.Inner, 68, "");
            check.Plan = card.Text("Plan", "", 3);
        });
        scene.StopConfirmation = Question<SearchQuestion>(front, "Stop", ("Call it back?", "呼び戻しますか？"), ("Call it", "呼び戻す"),
            (_, card) => card.Text("Words", ("It comes home at once, with an empty basket.", "すぐに戻りますが、かごは空のままです。"), 2));
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// Copies the room with a new child as its desk. The room passed in keeps its own desk, so
    /// pages made one after another are siblings and not nested.
    /// </summary>
    static Room Page(Room room, string name) => room with { Desk = room.Desk.Child(name) };

    static SceneObject Settings(Room page, QorEmployeeSearch scene)
    {
        const float height = 84;
        // The two numbers are the place on a lying and on an upright screen. With trays 84 high,
        // steps of 92 leave gaps of 8, and steps of 110 leave 26.
        scene.SupporterInfo = Choice("Pet", 52, 62, ("Which pet?", "どのペット？"), nameof(scene.TapSupporterInfo));
        scene.Destination = Choice("Map", 144, 172, ("Where to? Choose a map.", "どこへ？地図を選びます。"), nameof(scene.TapDestination));
        scene.AuxiliaryItems = Choice("Aid", 236, 282, ("Something to take along?", "何か持たせますか？"), nameof(scene.TapAuxiliaryItem));
        scene.SearchScale = Candle(page.Strip("Candle", 320, 420), scene);
        page.Footer().Button("Start", Look.Go, ("Send it off", "送り出す"), 125, 0, 270, scene, nameof(scene.TapSearchStartButton), 62);
        return page.Desk;

        // The whole tray is the button, as touch area and sound sit on the strip itself.
        SearchTray Choice(string name, float lying, float upright, ScreenText nothing, string call)
        {
            var o = page.Strip(name, lying, upright);
            o.Touch(Room.Inner, height, scene, call);
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            return Tray(o, Room.Inner, height, nothing);
        }
    }

    static SearchTray Tray(SceneObject o, float width, float height, ScreenText nothing)
    {
        // The icon leaves 9 free above and below: a tray of 84 gives 66, and the scale 66 / 96 =
        // 0.6875 suits an icon place drawn at 96. The texts start 8 past the square of the icon
        // and end 16 before the right edge.
        var (left, icon) = (-width / 2, height - 18);
        o.Sheet("tray", 0, 0, width, height, -6);
        return o.With<SearchTray>(tray =>
        {
            tray.Icon = o.Child("Icon").At(left + height / 2, 0).Scaled(icon / 96, icon / 96).With<IconPlace>();
            // Keeps the object, not the label, so the hint for an empty tray can be switched as a
            // whole. It lies across the place of name and facts.
            tray.NonIcon = o.Text("Nothing", nothing, 0, 0, 23, Ink.Soft, width - 40).Object;
            tray.ItemName = o.Text("Name", "", left + height + 8, 12, 24, width: width - height - 24, pivot: Pivot.Left);
            tray.Paramater = o.Text("Facts", "", left + height + 8, -15, 18, Ink.Soft, width - height - 24, pivot: Pivot.Left);
        });
    }

    static QorSearchScale Candle(SceneObject o, QorEmployeeSearch scene) => o.With<QorSearchScale>(candle =>
    {
        const float piece = 166;
        candle.EmployeeSearch = scene;
        // One mark for each entry of Finds but the first, so mark i belongs to Finds[i + 1]. The
        // places are reckoned for three marks, at -174, -8 and 158; with another number the row
        // would be off centre and the reach behind it would not fit. Marks must be set before wax
        // and labels, which are built from them.
        candle.Marks = [.. Enumerable.Range(0, PetSearch.Finds.Length - 1).Select(i => o.Child("Mark" + i).At((i - 1) * piece - 8, 0))];
        candle.Wax = [.. candle.Marks.Select(mark => mark.Sheet("wax", 0, 14, piece - 4, 32, 1, "Wax"))];
        candle.TimeLabels = [.. candle.Marks.Select((mark, i) =>
        {
            mark.Text("Name", ($"{PetSearch.Finds[i + 1]} finds", $"品{PetSearch.Finds[i + 1]}個"), 0, 15, 18, Ink.Body, piece - 40).Depth = 4;
            // As wide as the step from mark to mark, so neighbouring areas meet without a gap. The
            // reach lies at z 2, behind these, and takes only what they leave.
            mark.Touch(piece, 70, candle, nameof(candle.TapMark));
            mark.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            return mark.Text("Time", "", 0, -16, 18, Ink.Soft, piece - 10);
        })];
        candle.Flame = o.Child("Flame").Transform;
        // The picture is shifted by 166 / 2 + 10 = 93 from its parent. When the flame's transform
        // has the x of a mark, it burns at the right end of that mark's wax: for the first, -174 +
        // 93 = -81, with the wax ending at -93.
        candle.Flame.Object.Bit("flame", piece / 2 + 10, 20, 44, 56, 6);
        // Behind the last piece it is grasped, too.
        o.Child("Reach").At(0, 0, 2).With<BoxCollider>(area => area.Size = new(3 * piece + 60, 70, 1));
    });

    static SceneObject Choices(Room page, QorEmployeeSearch scene)
    {
        var list = scene.SelectList = page.Desk.With<QorSearchSelectList>();
        list.EmployeeSearch = scene;
        // One page serves all three trays of the settings, so these words have to fit a pet, a map
        // and an aid alike.
        list.Info = Tray(page.Strip("Now", 52), Room.Inner, 84, ("Nothing chosen yet", "まだ選んでいません"));
        list.List = page.Grid("Things", 104, 10);
        // Goes into the grid's own field, so the grid must be made first.
        list.List.Nothing = page.Desk.Nothing("no_basket",
            ("Nothing here yet. The Hush hide such things in their boxes.", "まだ何もありません。しじまの箱に入っていることがあります。"), 0, -40, 420);
        list.RemoveIcon = DressingLoft.TakesOff(page, "no_hook", ("none", "なし"));
        return page.Desk;
    }

    static SceneObject Away(Room page, QorEmployeeSearch scene)
    {
        const float width = 380;
        var o = page.Desk;
        // Away, Back and Parcel are three states of this page in the same space. Each has its own
        // footer below its own root, so switching a root takes its button along.
        scene.Away = o.Child("Away");
        scene.Traveller = scene.Away.Text("Title", "", 0, 122, 28, width: 480);
        scene.Map = scene.Away.Text("Map", "", 0, 90, 20, Ink.Soft, 480);
        scene.RemainingTime = scene.Away.Text("Remaining", "", 0, 48, 32, width: 480);
        scene.Candle = scene.Away.Growth("Candle", 0, -12, width, 0xFFE3A0, 0, 1, 34);
        scene.CandleFlame = scene.Away.Child("Flame").Transform;
        scene.CandleFlame.Object.Bit("flame", 18, 2, 44, 56, 6);
        (page with { Desk = scene.Away }).Footer()
            .Button("Stop", Look.Quiet, ("Call it back", "呼び戻す"), 0, 0, 250, scene, nameof(scene.TapStopButton), 62);
        // Back and Parcel differ in words only. Both buttons call TapResultButton, so that method
        // has to serve both cases.
        scene.Back = Arrived("Back", ("Your pet is back at the window!", "ペットが窓に戻ってきました！"), ("Let it in", "入れてあげる"));
        scene.Parcel = Arrived("Parcel", ("A basket hangs at the window!", "窓にかごがかかっています！"), ("Open it", "開ける"));
        return o;

        SceneObject Arrived(string name, ScreenText title, ScreenText call) => o.Child(name, arrived =>
        {
            arrived.Text("Title", title, 0, 60, 28, width: 480);
            (page with { Desk = arrived }).Footer().Button("Result", Look.Go, call, 0, 0, 290, scene, nameof(scene.TapResultButton), 62);
        });
    }

    static SceneObject Finds(Room page, QorEmployeeSearch scene)
    {
        var finds = scene.ResultList = page.Desk.With<QorSearchResultList>();
        (finds.EmployeeSearch, finds.newItemGetPrefab) = (scene, RevealScreen.Template);
        page.Strip("Head", 36).Text("Title", ("Look what I found!", "ほら、見つけたよ！"), 0, 0, 28, width: 480);
        finds.Names = page.Strip("Names", 82).Text("Names", "", 0, 0, 21, Ink.Soft, Room.Inner - 12, lines: 2);
        finds.List = page.Grid("Finds", 112, 96);
        // Calls the result list and not the scene, unlike the buttons of the other pages.
        page.Footer().Button("Thanks", Look.Go, ("Thank you!", "ありがとう！"), 0, 0, 270, finds, nameof(finds.TapResultCloseButton), 62);
        return page.Desk;
    }

    /// <summary>
    /// The constraint gives access to the yes and no methods, while the caller gets back its own
    /// type for the scene's field. The card's way out and the No button share TapNoButton, so
    /// leaving the card counts as a no. The caller's fill runs before the buttons are added.
    /// </summary>
    static T Question<T>(SceneObject front, string name, ScreenText heading, ScreenText yes, Action<T, Card> fill) where T : SearchQuestion
    {
        var o = front.Child(name);
        var question = o.With<T>();
        question.Card(o, heading, nameof(question.TapNoButton), card =>
        {
            fill(question, card);
            card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapNoButton)),
                ("Yes", Look.Go, yes, nameof(question.TapYesButton)));
        });
        return question;
    }
}
