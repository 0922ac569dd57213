/*
 * Puts together an Other menu in which the one OT_LIST page gives way to four: a page of bookmarks
 * and a list behind each of them. Menu filters the entries of OtherScreen, adds Pages and hands
 * both to OtherScreen.Build, with OT_COLLECTION_TOP as the start of the collection. Bookmarks
 * fills the first page, and List wraps a list component in a book for the others.
 */
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Collection;
using static Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;
using OTHER_TYPE = Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Content.Screens.Older;

/// <summary>The collection of the older map: three bookmarks in the Other menu, each with a page of its own.</summary>
internal static class OlderStitchBook
{
    const int Title = 2002175, Members = 2090041, Stories = 2090040;

    /// <summary>The Other menu of the older map; all its other pages are those of the newer one.</summary>
    public static Template Menu() =>
        OtherScreen.Build("OlderOtherMenu", OT_COLLECTION_TOP, [.. OtherScreen.Entries().Where(page => page.otherType != OT_LIST), .. Pages()]);

    /// <summary>
    /// The first page goes back to OT_TOP, the lists go back to the first. It has to stay among
    /// them, as Menu names it as the start.
    /// </summary>
    static IEnumerable<QorOtherMainScene.OtherEntry> Pages() =>
    [
        StitchBook.Page<QorCollectionTop>(OT_COLLECTION_TOP, OT_TOP, Title, Bookmarks),
        List<QorCollectionItemListControl>(OT_COLLECTION_ITEM, Title, (things, page) => StitchBook.Things(things, page, head: 8)),
        List<QorListNPCCollection>(OT_COLLECTION_NPC, Members, StitchBook.Companions),
        List<QorListStoryCollection>(OT_COLLECTION_STORY, Stories, StitchBook.Stories),
    ];

    static void Bookmarks(QorCollectionTop top, Room room)
    {
        const float w = Room.Inner, h = 128, left = -w / 2;
        (string Call, ScreenText Name, ScreenText More, int Picture)[] marks =
        [
            (nameof(top.TapItemButton), ("Items", "アイテム"), ("To wear, to use and to feed", "着るもの、使うもの、食べもの"), 980007),
            (nameof(top.TapNPCButton), Members, ("Everybody who can ride along", "いっしょに行ける仲間たち"), 1),
            (nameof(top.TapStoryButton), Stories, ("Told once, and told again", "聞いた話を、もう一度"), 2520001),
        ];
        // Numbers and pictures come from one table in one order, so MarkItems[i] belongs to
        // Marks[i].
        top.MarkItems = [.. marks.Select(mark => mark.Picture)];
        top.Marks = [.. marks.Select((mark, i) =>
        {
            // Three marks lie at 142, 0 and -142, or at 172, 0 and -172 on an upright screen. The
            // 1 is the middle index: a fourth mark would put the column off centre.
            var o = room.Desk.Child(mark.Call).Both(0, (1 - i) * 142, 0, (1 - i) * 172);
            o.Sheet("tray", 0, 0, w, h, -6);
            o.Text("Name", mark.Name, left + 130, 16, 28, width: 330, pivot: Pivot.Left);
            o.Text("More", mark.More, left + 130, -20, 19, Ink.Soft, 330, pivot: Pivot.Left);
            o.Bit("step", -left - 28, 0, 26, 20, 2, "Open");
            o.Touch(w, h, top, mark.Call);
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            return o.Pic("", left + 68, 0, 92, 92, name: "Picture");
        })];
    }

    static QorOtherMainScene.OtherEntry List<T>(OTHER_TYPE type, int title, Action<T, Room> fill) where T : BookPage =>
        StitchBook.Page<QorCollectionScene>(type, OT_COLLECTION_TOP, title, (book, room) =>
        {
            // The list component sits on the desk that fill receives, so whatever fill adds there
            // lies below its list.
            var page = room with { Desk = room.Desk.Child("List") };
            var list = page.Desk.With<T>();
            book.List = list;
            fill(list, page);
        });
}
