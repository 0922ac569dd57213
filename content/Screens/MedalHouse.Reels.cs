/*
 * Builds the room of the slot machine: Reels lays out the tree and fills QorCasinoSlotScene and
 * its QorCasinoSlotPlayer with the parts they run. Guests, Light and Cabinet make what the player
 * component shows, Bets makes the board with the buttons, and Odds and Rates make two windows in
 * front of the room. Symbol is a template apart, handed to the reels. Depth along z orders the
 * layers, and smaller is nearer: the light at 30, the drums at 4, the cabinet's face at -20 and
 * the show at -60.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Casino;
using Vantoria.Game.Screens.Casino.Reels;
using Vantoria.Game.Screens.Casino.Show;
using static System.MathF;

namespace Vantoria.Content.Screens;

// Three drums in a cabinet, with a board for the bet below and the guest beside them.
internal static partial class MedalHouse
{
    /// <summary>Of a drum, and height of a row beside the symbol on it.</summary>
    const float DrumRadius = 184;

    /// <summary>Between the room and the reels, and before them.</summary>
    const float LightZ = 30, ShowZ = -60;

    /// <summary>Buttons that can be in the air at once.</summary>
    const int FlyingButtons = 30;

    public static Template Reels() => Author.Template(nameof(QorCasinoSlotScene), o =>
    {
        var reels = o.With<QorCasinoSlotScene>();
        var window = o.Child("Window");
        reels.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.MedalHouse, reels, nameof(reels.TapBack), 2021017);
        reels.guiCommon = room.Plates();
        // Plates has to run first: More looks up the medal and stamina plates that it makes.
        room.More(reels, nameof(reels.TapCasinoPurchaseButton));
        reels.CasinoPurchase = room.Till(reels);
        reels.HelpButton = room.Explains();
        reels.CasinoStageList = room.Ways(reels, CasinoGameType.Slot);

        // The player component is made ahead of Cabinet, which writes the drums, the lever and the
        // shows into it.
        var player = reels.slotPlayer = room.Desk.With<QorCasinoSlotPlayer>();
        player.guiDefeat = Guests(room);
        player.guiSlot = Light(room);
        Cabinet(room.Desk.Child("Cabinet").Both(-14, 58, -14, 84, 1f, .88f), player, reels);
        Bets(room, reels);
        reels.dialogOdds = Odds(room);
        reels.windowRate = Rates(room, reels);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Cabinet(SceneObject o, QorCasinoSlotPlayer player, QorCasinoSlotScene reels)
    {
        // Left to right, so that index 0 is the left drum: the centres are -Apart, 0 and Apart.
        player.arySlotReel = [.. Enumerable.Range(0, 3).Select(drum =>
        {
            // Each drum has its own cut, so symbols that turn past the hole aren't seen on the
            // face or on the next drum.
            var hole = o.Child("Drum" + drum).At((drum - 1) * MedalArt.Apart, MedalArt.Middle, 4)
                .Cuts(new(0, 0, MedalArt.Width, MedalArt.Height)).Object;
            hole.Box("white", 0, 0, MedalArt.Width, MedalArt.Height, 0).Color = Kit.Rgb(0xF6E6CC);
            // The reel gets only the template; no symbol is made here, and the three reels share
            // this one.
            return hole.Child("Reel").With<QorCasinoSlotReel>(reel => reel.slotSymbolPrefab = Symbol);
        })];
        var face = o.Child("Face").At(0, 0, -20);
        face.Piece("case", 0, 0, MedalArt.CaseWidth + 20, MedalArt.CaseHeight + 20, 0);

        var arm = o.Child("Arm").At(302, -30, 10);
        arm.Piece("lever", 0, 70, 60, 170, 0);
        face.Bit("sign", 290, -34, 46, 40, -2, "Mount");
        // It runs from 125 degrees back to 0, so a pull shows the arm already down and bouncing
        // home in .7 seconds. Disabled, it leaves the arm upright until it is played.
        player.Lever = arm.With<RotationTween>(t =>
        {
            t.From = new(125, 0, 0);
            t.To = default;
            t.Duration = .7f;
            t.Method = TweenMethod.BounceIn;
            t.Enabled = false;
        });
        // Apart from the arm, or the area would turn with it. Its middle is the lever's: -30 + 70
        // = 40.
        o.Child("Pull").At(302, 40, 0).Touch(64, 200, reels, nameof(reels.TapLever));

        // The plate is shared: the two complaints lie at PlateY + 2, where the hit's count stands
        // too, so there is room for one text at a time.
        var plate = o.Child("Plate").At(0, MedalArt.PlateY, ShowZ);
        reels.NoMedals = Why("NoMedals", ("No medals left: ＋ has more", "メダルがありません。＋で両替できます"));
        reels.NoStamina = Why("NoStamina", ("No stamina left: rest, or ask the till", "元気がありません。休むか、両替所へ"));

        var show = o.Child("Show").At(0, 0, ShowZ);
        player.animSymbolHit = show.With<QorCasinoAnimSymbolHit>(hit =>
        {
            (hit.Drums, hit.Plate) = (new(MedalArt.Apart * 1.3f, 110), new(0, MedalArt.PlateY));
            int[] colors = [0xFFCE48, 0xF27A94, 0x6AB8E8, 0x8CD07A, 0xFFF0D0];
            // Made here once and left disabled. The five colours take turns: button 7 has colour 7
            // % 5 = 2, and with 30 buttons each colour comes six times.
            hit.Buttons = [.. Enumerable.Range(0, FlyingButtons).Select(i =>
            {
                var button = show.Piece("button", 0, 0, 44, 44, 4, "Button" + i);
                (button.Color, button.Enabled) = (Kit.Rgb(colors[i % colors.Length]), false);
                return button;
            })];
            // The tween scales this parent and not the label, whose own scale holds the size of
            // its letters.
            var number = show.Child("Count").At(0, MedalArt.PlateY + 2);
            hit.Count = number.Text("Number", "", 0, 0, 34, Ink.Number, 320);
            hit.Knock = number.Grows(new(1.25f, 1.25f, 1), Vector3.One, .14f);
        });
        player.animFreeGame = show.Child("Ribbon").At(0, 196, -10).With<QorCasinoAnimFreeGame>(ribbon =>
        {
            var words = ribbon.Object.Child("Words");
            words.Box("ribbon", 0, 0, 500, 66, 6);
            ribbon.Words = words.Text("Text", "", 0, 5, 28, Ink.Title, 400);
            ribbon.Words.Depth = 8;
            ribbon.Ribbon = words.PopIn(.25f);
            // Nearly nothing, so the ribbon isn't seen until its PopIn tween grows it.
            words.Scaled(.001f, .001f);
        });

        SceneObject Why(string name, ScreenText words) => plate.Text(name, words, 0, 2, 20, Ink.Number, 330).Object.Off();
    }

    /// <summary>
    /// An initialised property, so the template is made once with the class. Reels, by contrast,
    /// asks for a template at each call.
    /// </summary>
    static Template Symbol { get; } = Author.Template(nameof(QorCasinoSlotSymbol), o =>
    {
        const float w = MedalArt.SymbolWidth + 20, h = MedalArt.SymbolHeight + 20;
        var symbol = o.With<QorCasinoSlotSymbol>();
        var bend = o.Child("Bend").With<DrumBend>();
        bend.radius = DrumRadius;
        symbol.spriteSymbol = bend.picture = bend.Object.Piece("symbol02", 0, 0, w, h, 2, "Picture");
        symbol.Light = bend.Object.Piece("symbol_light", 0, 0, w, h, 3);
        symbol.Frame = bend.Object.Piece("symbol_frame", 0, 0, w + 8, h + 8, 4);
        // The light, the frame and the number below start off, so a plain symbol shows its picture
        // alone.
        symbol.Light.Enabled = symbol.Frame.Enabled = false;
        symbol.Number = bend.Object.Text("Number", "", 0, 0, 84, Ink.Number, 130);
        symbol.Number.Enabled = false;
        // The template is outside the tree that Reels gives its layer, so it sets its own.
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// The princess hangs on the company itself and the guest on a door inside it, so the door's
    /// slide takes only the guest away.
    /// </summary>
    static QorCasinoSlotDefeatGUI Guests(Room room)
    {
        var o = room.Stage.Child("Company");
        return o.With<QorCasinoSlotDefeatGUI>(company =>
        {
            // At repeats the place only to add the depth of 150, which puts the shade behind the
            // figure.
            o.Bit("shade", -66, 4, 130, 42, 0, "Shade").Object.At(-66, 4, 150);
            o.Bit("shade", 84, -2, 130, 42, 0, "Shade2").Object.At(84, -2, 150);
            company.Princess = o.Child("Princess").At(-66, 4).With<RoomFigure>(figure => figure.Size = 122);
            var door = o.Child("Door");
            // Slides 420 to the left in half a second; the guest, at 84, ends at -336.
            company.Door = door.Slides(default, new(-420, 0, 0), .5f, TweenMethod.EaseIn);
            company.Guest = door.Child("Guest").At(84, -4).With<HouseGuest>(guest => (guest.Size, guest.Facing) = (92, 200));
            // Upright the ribbon of free spins begins below it.
            var board = o.Child("Board").At(4, -58, -260).Both(4, -58, 4, -34);
            board.Sheet("sign", 0, 0, 300, 70, 0);
            company.labelEnemyName = board.Text("Name", "", -128, 12, 20, Ink.White, 190, pivot: Pivot.Left);
            company.labelEnemyLv = board.Text("Level", "", 128, 12, 19, Ink.Number, 60, pivot: Pivot.Right);
            company.fillEnemyHp = board.Gauge("Patience", 0, -14, 258, 0xE8607E, 18);
        });
    }

    /// <summary>Darkness and the blue of free spins lie over the room, not over the reels.</summary>
    static QorCasinoSlotGUI Light(Room room) => room.Desk.Child("Light").At(0, 0, LightZ).With<QorCasinoSlotGUI>(light =>
    {
        light.spritePerformBG = light.Object.Pic("white", 0, 0, 3000, 3000, 0, "Sheet");
        (light.spritePerformBG.Color, light.spritePerformBG.Enabled) = (Color.Clear, false);
        // Its lower edge covers the top of the cabinet.
        var curtain = light.Object.Child("Curtain").At(0, 900, -2);
        // The tween starts where the curtain already hangs, so it doesn't jump when played. At 0
        // it is down.
        light.Curtain = curtain.Slides(new(0, 900, -2), new(0, 0, -2), .5f);
        // Eleven folds with centres from -990 to 990, 198 apart and 220 wide with their margin, so
        // neighbours overlap. Lying they hang at 372, upright at 842.
        for (var fold = -5; fold <= 5; fold++)
            curtain.Piece("curtain", fold * 198, 0, 220, 300, 1, "Fold" + fold).Object.Both(fold * 198, 372, fold * 198, 842);
    });

    static void Bets(Room room, QorCasinoSlotScene reels)
    {
        var board = room.Desk.Child("Board").Both(0, -184, 0, -216);
        board.Sheet("sign", 0, 0, 582, 108, -10).Stretches(582, 194);
        var bet = board.Child("Bet").Both(0, 0, 0, -42);
        reels.holdMinusButton = Hold("Less", "－", -252, nameof(reels.PressMinusButton));
        reels.holdPlusButton = Hold("More", "＋", -84, nameof(reels.PressPlusButton));
        // Halfway between the two hold buttons: (-252 - 84) / 2 = -168.
        var plate = bet.Child("Plate").At(-168, 0);
        plate.Sheet("plate", 0, 0, 100, 52, 1);
        plate.Touch(100, 56, reels, nameof(reels.TapRateButton)).Yields();
        var number = plate.Child("Number");
        reels.labelBet = number.Text("Bet", "", 0, 2, 32, Ink.Number, 84);
        reels.tweenBet = number.Grows(new(1.3f, 1.3f, 1), Vector3.One, .25f);

        var auto = bet.Button("Auto", Look.Blue, 2021207, 12, 0, 112, reels, nameof(reels.TapMainButton), 64);
        (reels.AutoButton, reels.AutoLabel) = (auto.Get<ImageButton>()!, auto.GetBelow<Label>()!);
        auto.GetBelow<QorTextController>()!.Enabled = false;
        reels.Lever = bet.Pay("Lever", Look.Go, ("Pull!", "引く！"), 172, 0, 188, "ic_medal", 1, 1, reels, nameof(reels.TapLever));
        // These two give no tap sound of their own. The result of Get isn't checked, so a button
        // made without a sound would fail here.
        foreach (var silent in (ReadOnlySpan<SceneObject>)[auto, reels.Lever.Object])
            silent.Get<QorUIButtonSound>()!.Enabled = false;
        var odds = room.Desk.Child("Chances").Both(276, -84, 270, 310)
            .Button("Odds", Look.Blue, "%", 0, 0, 50, reels, nameof(reels.TapOddsButton), 52);
        // Needs both hold buttons and odds to be made already. The lever and Auto are not in the
        // list.
        reels.Aside = [.. new[] { reels.holdMinusButton.Object, reels.holdPlusButton.Object, odds }.Select(button => button.Get<ImageButton>()!)];

        // On a wide screen the payouts are always visible.
        var wins = board.Child("Wins").At(0, 46);
        wins.Sheet("sheet", 0, 0, 528, 66, -6);
        // Symbols 2 to 5 with their factors: i = 0 gives symbol02 and Odds[2], i = 3 gives
        // symbol05 and Odds[5]. The texts are set once, as the tree is built, and don't follow a
        // later change of the odds.
        for (var i = 0; i < 4; i++)
        {
            wins.Piece($"symbol{i + 2:00}", -222 + i * 128, 0, 76, 63);
            wins.Text("Times" + i, "×" + World.Reels.Odds[i + 2], -188 + i * 128, 0, 22, width: 62, pivot: Pivot.Left);
        }
        // With activeH false the strip belongs to the upright screen: there the board is 194 high,
        // the buttons move down by 42, and the strip, at 46 ± 33, fits above them. Lying, the
        // board reaches only 54 up, and the strip would stick out to 79.
        board.With<QorScreenRotationStretch>(turn => (turn.activeSwitch, turn.activeTarget, turn.activeH) = (true, wins, false));

        // The button's own call is empty; the hold component sends press and release to reels by
        // name instead. Both buttons share ReleaseButton, and the collider passed on is the one
        // that Button made.
        QorCasinoButtonHoldPress Hold(string name, string sign, float x, string press)
        {
            var button = bet.Button(name, Look.Blue, sign, x, 0, 56, reels, "", 60);
            button.Get<QorUIButtonSound>()!.Enabled = false;
            return button.With<QorCasinoButtonHoldPress>(hold =>
            {
                hold.boxColider = button.Get<BoxCollider>()!;
                hold.target = reels.Object;
                hold.functionNamePress = press;
                hold.functionNameRelease = nameof(reels.ReleaseButton);
            });
        }
    }

    static QorCasinoSlotDialogOdds Odds(Room room)
    {
        var o = room.Front.Child("Odds").At(0, 0, WindowZ);
        var odds = o.With<QorCasinoSlotDialogOdds>();
        odds.ma = o.Mask("Mask", 0, odds, nameof(odds.TapBackButton));
        var window = o.Child("Window").At(0, 0, -20);
        window.Card(Kit.CardWidth, ("What the reels pay", "配当と確率"), card =>
        {
            const float height = 66;
            // Filled in the order of the loops, so index n belongs to symbol n + 1 in both.
            List<Label> pays = [], chances = [];
            for (var row = 0; row < 4; row++)
            {
                var strip = card.Strip("Row" + row, height);
                for (var column = 0; column < 2; column++)
                {
                    // Counts along the rows, unlike the hands at the card table: row 2, column 1
                    // gives symbol 6, the picture symbol06 and index 5.
                    var symbol = row * 2 + column + 1;
                    var cell = strip.Child("Symbol" + symbol).At((column - .5f) * card.Inner / 2 * 1.02f, 0);
                    cell.Sheet("tray", 0, 0, card.Inner / 2 - 6, height, -6);
                    cell.Piece($"symbol{symbol:00}", -72, 0, 84, 70);
                    pays.Add(cell.Text("Pays", "", -16, 12, 26, width: 130, pivot: Pivot.Left));
                    chances.Add(cell.Text("Chance", "", -16, -16, 18, Ink.Soft, 130, pivot: Pivot.Left));
                }
            }
            (odds.Odds, odds.Probabilities) = ([.. pays], [.. chances]);
            card.Text("Note", ("Each winning line pays your bet times the number shown. The bell on blue brings free spins.", "ライン1本ごとに、ベット×この数のメダル。夜の鐘はフリースピン。"), 2, 18, Ink.Soft);
            var guest = card.Strip("Guest", 46);
            guest.Text("When", 2021221, -card.Inner / 2 + 8, 12, 18, Ink.Soft, 330, pivot: Pivot.Left);
            odds.Guest = guest.Text("Name", "", -card.Inner / 2 + 8, -11, 22, width: 330, pivot: Pivot.Left);
            odds.Reward = guest.Text("Reward", "", card.Inner / 2 - 42, 0, 25, width: 130, pivot: Pivot.Right);
            guest.Pic("ic_medal", card.Inner / 2 - 23, 0, 30, 30);
            card.Buttons(odds, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(odds.TapBackButton)));
        });
        odds.dlgTween = window.WaitsBelow();
        return odds;
    }

    static QorCasinoWindowRate Rates(Room room, QorCasinoSlotScene reels)
    {
        var o = room.Front.Child("Rates").At(0, 0, WindowZ);
        var rates = o.With<QorCasinoWindowRate>();
        rates.Screen = reels;
        rates.ma = o.Mask("Mask", 0, rates, nameof(rates.TapBackButton));
        var window = o.Child("Window").At(0, 0, -20);
        window.Card(Kit.CardWidth, ("Bet in steps of", "ベットの単位"), card =>
        {
            var strip = card.Strip("Steps", 112);
            // Centres at -183, -61, 61 and 183, which leaves 10 between chips of 112. They share
            // one handler, so it has to tell by the object which chip was touched.
            rates.Buttons = [.. Enumerable.Range(0, 4).Select(i =>
            {
                var button = strip.Child("Step" + i).At((i - 1.5f) * 122, 0);
                button.Piece("chip", 0, 0, 112, 112, 1);
                button.Touch(112, 112, rates, nameof(rates.TapRateMedalButton));
                button.With<ButtonScale>();
                button.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
                return button;
            })];
            // Buttons has to be filled before this: labels and marks are taken from it, and index
            // i means the same chip in the three arrays.
            rates.labelRateNums = [.. rates.Buttons.Select(button => button.Text("Number", "", 0, 1, 32, width: 56))];
            rates.Marks = [.. rates.Buttons.Select(button => button.Bit("tick", 34, 34, 32, 32, 6).Object)];
            card.Buttons(rates, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(rates.TapBackButton)));
        });
        rates.dlgTween = window.WaitsBelow();
        return rates;
    }
}
