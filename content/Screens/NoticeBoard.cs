/*
 * Builds the quest board: a room with two tabs, rows of notes, and a card with the details of one
 * quest. Template ties these to QorQuestScene; Note is the template for a row, and Details builds
 * the card, which knows the scene through QuestScene. Tabs and the messages for an empty list are
 * in the same order, open quests first and then done ones. Posts, which other screens can use too,
 * makes the two buttons that tell of a quest.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>Notes with quests on a board.</summary>
internal static class NoticeBoard
{
    /// <summary>
    /// A note is 22 narrower than the room's inner width. Rows follow each other at RowHeight + 7 =
    /// 91, which leaves 7 between notes.
    /// </summary>
    const float RowWidth = Room.Inner - 22, RowHeight = 84;

    const float WindowZ = -560;

    /// <summary>
    /// A method, so each call has a template made anew, whereas Note is made once and kept.
    /// </summary>
    public static Template Template() => Author.Template(nameof(QorQuestScene), o =>
    {
        var scene = o.With<QorQuestScene>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.SamplerWall, scene, nameof(scene.TapBack), 2016000);
        scene.backBtn = room.Back;
        room.Figure("Brisa");
        room.Card();
        scene.Tabs = room.Tabs(scene, nameof(scene.TapTabButton), 0, ("On the board", "挑戦中"), ("Done", "達成"));
        scene.Rows = room.Rows("Notes", 12, 8, RowHeight + 7);
        scene.Rows.RowTemplate = Note;
        scene.Rows.Nothing = room.Strip("Empty", 190, 240);
        // One message for each tab, in the order of the tabs. Both stand in the same place in the
        // same strip, so only one may be visible at a time.
        scene.Nothing =
        [
            scene.Rows.Nothing.Nothing("no_hook", ("All quests are done.", "クエストは、全部達成しました。"), 0, 0, 440),
            scene.Rows.Nothing.Nothing("no_hook", ("No quest done yet.", "達成したクエストは、まだありません。"), 0, 0, 440),
        ];
        scene.PopupMenu = Details(room.Front.Child("Quest").At(0, 0, WindowZ), scene);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static Template Note { get; } = Author.Template(nameof(QuestInfoBtn), o =>
    {
        // Measured from the note's left edge, the task may run from 26 to RowWidth - 166, and the
        // progress begins at RowWidth - 154. Up to the tick, which begins at RowWidth - 61, a text
        // may reach RowWidth - 68.
        const float left = 26 - RowWidth / 2, progress = 130, words = RowWidth - progress - 62, beforeTick = RowWidth - 94;
        var note = o.With<QuestInfoBtn>();
        o.Touch(RowWidth, RowHeight, note, nameof(note.TapBase));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Sheet("note", 0, 0, RowWidth, RowHeight, -6);
        o.Bit("pin", 0, RowHeight / 2 - 10, 18, 18, 5);
        // The label starts with the narrow width that leaves room for the progress. Both widths go
        // to the note as whole numbers, so that it can use the longer line once the tick takes the
        // place of the progress.
        note.QuestLabel = o.Text("Task", "", left, 8, 24, width: words, pivot: Pivot.Left);
        (note.OpenWidth, note.DoneWidth) = ((int)words, (int)beforeTick);
        note.WayLabel = o.Text("Way", "", left, -20, 18, Ink.Soft, beforeTick, pivot: Pivot.Left);
        note.ProgressLabel = o.Text("Progress", "", RowWidth / 2 - 24, 14, 20, Ink.Soft, progress, pivot: Pivot.Right);
        note.Gift = o.Child("Gift").At(RowWidth / 2 - 42, -15).Scaled(.36f, .36f).With<IconPlace>();
        note.ClearIcon = o.Bit("tick", RowWidth / 2 - 40, -2, 42, 42).Object;
        o.SetLayerTree((int)Layer.UI2D);
    });

    static QorQuestSNSPopUp Details(SceneObject o, QorQuestScene scene)
    {
        const float paper = 150;
        var quest = o.With<QorQuestSNSPopUp>();
        quest.QuestScene = scene;
        quest.Card(o, 2016000, nameof(quest.TapBackButton), card =>
        {
            // The card starts with the same heading as the board; the label is handed over so that
            // the popup can change it.
            quest.QuestInfoTitleLabel = card.Heading;
            var note = card.Strip("Note", paper);
            note.Sheet("note", 0, 0, card.Inner, paper, -4);
            note.Bit("pin", 0, paper / 2 - 10, 18, 18, 5);
            quest.QuestContent = note.Text("Task", "", 0, 20, 28, width: card.Inner - 130, lines: 2);
            quest.QuestInfoLabel = note.Text("Thanks", "", 0, -42, 21, Ink.Soft, card.Inner - 170, 2);
            quest.Gift = note.Child("Gift").At(44 - card.Inner / 2, -38).Scaled(.5f, .5f).With<IconPlace>();
            quest.QuestClearIcon = note.Bit("tick", card.Inner / 2 - 44, 20, 46, 46).Object;
            // The action, and the receiver of its end.
            var posts = card.Strip("Posts", 70);
            // The way and the two post buttons share the middle of one strip and would cover each
            // other if both were shown.
            quest.QuestInfoDetail = posts.Text("Way", "", 0, 0, 24, width: card.Inner - 20, lines: 2);
            quest.Posts = posts.Child("Both").Posts(card.Inner);
            // Calls the same method as the card's own way back, so OK only closes the details.
            card.Buttons(quest, ("OK", Look.Go, "OK", nameof(quest.TapBackButton)));
        });
        return quest;
    }

    /// <summary>Two buttons that post a quest on a network, each with its reward.</summary>
    internal static QuestPosts Posts(this SceneObject o, float width)
    {
        var posts = o.With<QuestPosts>();
        posts.TwitterButton = Tell("Crier", -width / 4, nameof(posts.TapTwitterButton));
        posts.FaceBookButton = Tell("Post", width / 4, nameof(posts.TapFaceBookButton));
        return posts;

        // Makes one half of the pair around x. With a width of 400 the left half runs from -200 to
        // 0: the icon's middle is at -172, and the button is 128 wide, from -138 to -10. The
        // caption starts empty and is returned with the button and the icon, so that QuestPosts
        // can fill them.
        QuestPosts.TellButton Tell(string name, float x, string call)
        {
            var button = o.Button(name, Look.Blue, "", x + 26, 0, width / 2 - 72, posts, call, 56);
            return new()
            {
                Button = button.Rests(),
                Caption = button.GetBelow<Label>()!,
                Icon = o.Child(name + "Thanks").At(x - width / 4 + 28, 0).Scaled(.5f, .5f).With<IconPlace>(),
            };
        }
    }
}
