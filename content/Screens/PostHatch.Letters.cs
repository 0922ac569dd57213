/*
 * Builds the letter screen: tabs with counters, a scrolling list of rows, two footer buttons, and
 * the windows for one letter, past gifts and an answer. Letters puts these together and gives the
 * list LetterRow as the template for its rows. Letter makes one card whose sheet can hold words, a
 * gift or a person, and keeps each part in the popup. The windows hang in front of the room and
 * report to their own components, not to the row that was tapped.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens;

// Letters lie in pigeon-holes, and new ones stick out.
internal static partial class PostHatch
{
    /// <summary>Of the wax: requests, gifts of players and of the wardens, words, notices, feats.</summary>
    static readonly int[] wax = [0x5AB86A, 0xF0A03C, 0xE8604A, 0x4A9AC8, 0x9E74AC, 0x9E74AC, 0xE8C25A];

    public static Template Letters() => Author.Template(nameof(QorInfoList), o =>
    {
        var screen = o.With<QorInfoList>();
        var room = Open(o, screen, 2004000);
        room.Figure(Host);
        room.Card();
        screen.Tabs = room.Tabs(screen, nameof(screen.TapTabButton), 0, ("New", "新着"), ("Friends", "申請"), ("Letters", "手紙"),
            ("Gifts", "贈り物"), ("Quests", "クエスト"));
        // One counter for each tab in the same order, so Counts[i] belongs to tab i.
        screen.Counts = [.. screen.Tabs.Tabs.Select(tab => Waiting(tab, 38, 28))];
        screen.Rows = room.Rows("Letters", 12, 92, RowPitch);
        screen.Rows.RowTemplate = LetterRow;
        screen.Rows.Nothing = room.Strip("Empty", 170, 230)
            .Nothing("no_letter", ("Nothing now. Letters, gifts and requests come here.", "今は何もありません。手紙や贈り物、申請がここにとどきます。"), 0, 0, 440);
        var foot = room.Footer();
        screen.ReceiptHistoryButton = foot.Button("Receipts", Look.Blue, ("Gifts so far", "贈り物の履歴"), -140, 0, 220, screen,
            nameof(screen.TapReceiptHistoryButton), 64);
        // The buttons differ in width, so their centres are not mirrored: the left one covers -250
        // to -30 and this one -10 to 260, with 20 between.
        screen.AllReadButton = foot.Button("AllRead", Look.Go, ("Mark all read", "すべて既読にする"), 125, 0, 270, screen,
            nameof(screen.TapAllReadButton), 64);

        screen.Letter = Letter(room.Front.Child("Letter").At(0, 0, WindowZ), screen);
        screen.Receipts = Receipts(room.Front.Child("Receipts").At(0, 0, WindowZ));
        screen.ReturnMessage = Sheet(room.Front.Child("Answer").At(0, 0, AnswerZ), screen);
        screen.newItemGetPrefab = RevealScreen.Template;
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>The number of new letters at a button.</summary>
    public static QorInfoTab Waiting(SceneObject o, float x, float y)
    {
        // The counter is made switched off, so a button shows no badge until something turns it
        // on.
        var count = o.Child("Waiting").At(x, y, -2).Off().With<QorInfoTab>();
        count.Object.Box("badge", 0, 0, 34, 28, 6);
        count.NewInfo = count.Object.Text("Count", "", 0, 1, 18, Ink.White, 28);
        // One above the badge's depth of 6, or the number could vanish behind it.
        count.NewInfo.Depth = 7;
        return count;
    }

    /// <summary>
    /// Made once and shared by each letter screen. Static fields are set in the order they are
    /// written, so wax has to stay above this property, which reads it.
    /// </summary>
    static Template LetterRow { get; } = Author.Template(nameof(QorInfoMenu), o =>
    {
        // Both are places from the middle of the row: the hole is 46 from the left edge and the
        // words start at 98. The subject's width follows from this as RowWidth - 112, which ends
        // it 14 before the right edge.
        const float hole = 46 - RowWidth / 2, words = hole + 52;
        var row = o.With<QorInfoMenu>();
        o.Touch(RowWidth, RowHeight, row, nameof(row.TapBase));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
        o.Bit("hole", hole, 0, 76, 60, 0);
        // The letter is an object of its own over the hole, with the seal inside it, so it can be
        // moved out of the hole without leaving the seal behind.
        row.Envelope = o.Child("Letter").At(hole, 0);
        row.Envelope.Bit("envelope", 0, -4, 56, 40, 1);
        row.Seal = row.Envelope.Bit("seal", 0, -7, 18, 18, 2);
        // Keeps the order of wax, so an index means the same in both; indices 4 and 5 share one
        // colour.
        row.Wax = [.. wax.Select(color => Kit.Rgb(color))];
        row.Subject = o.Text("Subject", "", words, 12, 22, width: RowWidth / 2 - words - 14, pivot: Pivot.Left);
        row.TimeStamp = o.Text("Time", "", words, -17, 17, Ink.Soft, 400, pivot: Pivot.Left);
        row.New = o.Box("badge_new", 12 - RowWidth / 2, 28, 26, 26, 5, "New").Object;
        o.SetLayerTree((int)Layer.UI2D);
    });

    static QorInfoPopUp Letter(SceneObject o, QorInfoList screen)
    {
        var letter = o.With<QorInfoPopUp>();
        letter.InfoList = screen;
        letter.Card(o, 2004005, nameof(letter.TapBackButton), card =>
        {
            letter.Heading = card.Heading;
            letter.Subject = card.Text("Subject", "", 1, 26);
            letter.TimeStamp = card.Text("Time", "", 1, 18, Ink.Soft);
            var sheet = card.Strip("Sheet", PersonHeight).Child("Paper");
            // The paper opens from a thin strip to full height in 0.3 seconds. Words, gift and
            // person are children of it and so unfold with it.
            letter.Unfolds = sheet.Grows(new(1, .04f, 1), Vector3.One, .3f);
            var words = sheet.Child("Words");
            words.Box("well", 0, 0, card.Inner, PersonHeight);
            letter.Message = words.Text("Text", "", 0, 0, 23, width: card.Inner - 40, lines: 7);

            // Gift, words and person lie in the same place on the paper, and none is switched off
            // here, so the popup has to choose which one shows.
            letter.GiftPart = sheet.Child("Gift");
            letter.GiftPart.Box("well", 0, 0, card.Inner, PersonHeight);
            letter.Podium = letter.GiftPart.Child("Podium");
            letter.Podium.Thing("podium", 0, 24, 420, 170, 1);
            var rolls = letter.GiftPart.Child("Rolls").At(0, 34);
            // Just the icon inside Rolls slides in; the podium and the earlier, smaller icon at
            // -150 are outside it and stay still.
            letter.Rolls = rolls.SlideIn(-180, 0, .5f);
            letter.ItemIcon = rolls.Child("Icon").Scaled(1.2f, 1.2f).With<IconPlace>();
            letter.ItemIconBefore = letter.GiftPart.Child("Before").At(-150, 34).Scaled(.8f, .8f).With<IconPlace>();
            letter.GiftText = letter.GiftPart.Text("Text", "", 0, -80, 22, width: card.Inner - 40, lines: 3);

            letter.FriendPart = sheet.Child("Friend");
            letter.Menu = Person(letter.FriendPart, card.Inner, letter, nameof(letter.TapFriendStatus));
            // The left button calls TapCancelButton and not the TapBackButton given to the card:
            // it is for removing the letter, not for closing the window.
            var buttons = card.Buttons(letter, ("Away", Look.Quiet, ("Remove letter", "手紙を捨てる"), nameof(letter.TapCancelButton)),
                ("OK", Look.Go, "OK", nameof(letter.TapOkButton)));
            // Kept so that the wording of the second button can be changed for the letter shown.
            // It is found by index, so the order of the buttons matters.
            letter.OkLabel = buttons[1].GetBelow<Label>()!;
        });
        return letter;
    }

    static ReceiptList Receipts(SceneObject o)
    {
        const float height = 300;
        var receipts = o.With<ReceiptList>();
        receipts.Card(o, ("Your gifts", "贈り物の履歴"), nameof(receipts.TapBackButton), card =>
        {
            var nail = card.Strip("Nail", height);
            nail.Sheet("note", 0, 0, card.Inner, height, -4);
            nail.Bit("pin", 0, height / 2 - 10, 18, 18, 5);
            receipts.List = nail.Scrolled("List", 0, -8, card.Inner - 30, height - 40);
            // The text hangs from its top edge, 6 below the top of the 260 high list: (300 - 40) /
            // 2 - 6 = 124. A longer history therefore grows downwards and its beginning stays in
            // view.
            receipts.History = receipts.List.Object.Text("Text", "", 0, (height - 40) / 2 - 6, 21, width: card.Inner - 50,
                lines: 0, pivot: Pivot.Top);
            // With shrinking on, a long history would be made smaller to fit instead of running on
            // below to be scrolled.
            receipts.History.ShrinkToFit = false;
            receipts.History.Object.With<DragContents>();
            card.Buttons(receipts, ("OK", Look.Go, "OK", nameof(receipts.TapBackButton)));
        });
        return receipts;
    }
}
