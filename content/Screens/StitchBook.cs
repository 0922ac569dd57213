/*
 * Builds the templates of a page that is entered from the Other menu, and of a recipe window that
 * stands alone. Entry opens a room, lays a cover with six marks before it, and gives the book one
 * template for each list. Every list builder receives the room with its Desk exchanged for the
 * template's root, so it places things as if it were at the room's own desk. Line makes the rows
 * and Sheet the opened items. Components come first, because buttons are bound to their methods,
 * and the layer comes last, because it has to reach all children.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Collection;
using Vantoria.Game.Ui.Lists;
using Vantoria.Game.Ui.Rooms;
using static Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;
using OTHER_TYPE = Vantoria.Game.Screens.OtherMenu.QorOtherBase.OTHER_TYPE;

namespace Vantoria.Content.Screens;

/// <summary>The stitch book: a page of the Other menu that looks like a room of its own. Behind its cover lie six lists.</summary>
internal static class StitchBook
{
    /// <summary>Depth of its wall, in front of the menu's background.</summary>
    const float RoomZ = -40;

    /// <summary>Depths in front of the lists: of the cover, and of an opened item.</summary>
    const float CoverZ = -60, SheetZ = -120;

    /// <summary>
    /// The paper is the card without its rim on both sides. Its width is the same however the
    /// screen is held; only the height changes between lying and upright.
    /// </summary>
    const float Paper = Room.CardWidth - 2 * Room.Rim, PaperLying = Room.CardLying - 2 * Room.Rim, PaperUpright = Room.CardUpright - 2 * Room.Rim;

    /// <summary>Rows leave room for the bar.</summary>
    const float Row = Room.Inner - 22, RowHeight = 74, RowPitch = 81;

    /// <summary>
    /// Title and RecipesTitle are numbers of texts, while Reader is the number of a unit, which
    /// also settles the tool in the figure's hand.
    /// </summary>
    const int Title = 2002175, RecipesTitle = 4000215, Reader = 23;

    /// <summary>
    /// Two overloads of Page meet here: the outer one makes the menu's entry, the inner ones a
    /// template for each list. The prefabs are only assigned here, not placed under the desk.
    /// </summary>
    public static QorOtherMainScene.OtherEntry Entry() => Page<QorListScene>(OT_LIST, OT_TOP, Title, (book, room) =>
    {
        // The lists get a node of their own on the desk, at depth 0, so that the cover at CoverZ
        // lies in front of them.
        book.ListBaseTrans = room.Desk.Child("Pages").Transform;
        Cover(room, book);

        book.ItemPrefab = Page<QorListItemCollection>(room, (items, page) => Things(items, page, head: 8));
        book.ThiefItemPrefab = Page<QorListThiefItemCollection>(room, Thieves);
        book.NPCPrefab = Page<QorListNPCCollection>(room, Companions);
        book.StoryPrefab = Page<QorListStoryCollection>(room, Stories);
        book.RecipeListPrefab = Page<QorRecipeList>(room, (recipes, page) => Recipes(recipes, page, head: 8));
        book.HornorPrefab = Page<BookTitles>(room, Titles);
    });

    /// <summary>A page of the Other menu in the room of the book, with a reading figure.</summary>
    public static QorOtherMainScene.OtherEntry Page<T>(OTHER_TYPE type, OTHER_TYPE back, int title, Action<T, Room> fill) where T : BookRoom => new()
    {
        // The type is needed twice, here for the menu and below for the book itself, and it also
        // names the template.
        otherType = type,
        otherTitleId = title,
        otherPrefabObject = Author.Template(type.ToString(), o =>
        {
            // The component has to exist before the room is opened, since the room's back button
            // is bound to its TapBackButton.
            var book = o.With<T>();
            (book.otherType, book.prevOtherType) = (type, back);
            // The tween is added switched off, so the page doesn't begin to slide as soon as it is
            // made.
            book.tweenPosition = o.With<PositionTween>(slide => slide.Enabled = false);
            var room = Room.Open(o.Child("Room").At(0, 0, RoomZ), RoomLook.StitchBook, book, nameof(book.TapBackButton));
            // The book itself sounds when something is closed.
            room.Back.Get<QorUIButtonSound>()!.Enabled = false;
            (book.BackButton, book.Figure, book.Entrance) = (room.Back, room.Figure().WithToys(), o.GetBelow<RoomEntrance>()!);
            (book.Reader, book.ReaderTool) = (Reader, Units.Of(Reader).WeaponId);
            // The card comes before the fill, which lays its things on the desk; the layer is set
            // after both, or what the fill adds would stay outside it.
            room.Card();
            fill(book, room);
            o.SetLayerTree((int)Layer.UI2D);
        }),
    };

    /// <summary>The recipes alone, over the map.</summary>
    public static Template RecipeWindow { get; } = Author.Template("RecipeWindow", o =>
    {
        // The list component sits on the root, outside the body that moves, because both the mask
        // and the back button call its TapBackButton.
        var recipes = o.With<QorRecipeList>();
        recipes.ma = o.Mask("Mask", 20, recipes, nameof(recipes.TapBackButton));
        // Only this child is given to the tween below. The mask is its sibling, and so keeps its
        // place while the window rises.
        var body = o.Child("Body");
        var page = Room.Over(body, RoomLook.StitchBook, recipes, nameof(recipes.TapBackButton));
        page.Back.Get<QorUIButtonSound>()!.Enabled = false;
        // Whoever knows no recipe yet finds only question marks below it.
        page.Strip("Title", 28).Text("Title", RecipesTitle, 0, 0, 25, Ink.Soft, Room.Inner);
        // The larger head leaves room for the title strip at 28. In the book the same list begins
        // at 8, as it has no such strip there.
        Recipes(recipes, page, head: 54);
        recipes.MainTween = body.WaitsBelow();
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A row of the recipe list; the pool of its kind makes them.</summary>
    public static Template RecipeRow() => Line<QorRecipeListMenu>("Recipe", "", (recipe, row) =>
    {
        // Places count from the middle of the row, so "44 - Room.Inner / 2" means 44 from the left
        // inner edge. The tray is 22 narrower than Inner, which leaves 33 from the tray's own
        // edge.
        recipe.iconRoot = row.Child("Icon").At(44 - Room.Inner / 2, 0).Scaled(.64f, .64f);
        // With the pivot on the left, 86 is where the words begin, and 270 wide they end at 356.
        // The place further down hangs on the right pivot and grows leftwards instead.
        recipe.labelItemName = row.Text("Name", "", 86 - Room.Inner / 2, 14, 23, width: 270, pivot: Pivot.Left);
        recipe.labelCategory = row.Text("Makes", "", 86 - Room.Inner / 2, -15, 18, Ink.Soft, 150, pivot: Pivot.Left);
        recipe.labelSpot = row.Text("Place", "", Room.Inner / 2 - 22, -15, 18, Ink.Soft, 260, pivot: Pivot.Right);
        recipe.CostOffPopUp = row.CostOff(Room.Inner / 2 - 70, 16);
    });

    /// <summary>
    /// Lays the cover over the lists: a clipped window, in it a sheet that can slide away, and on
    /// the sheet six marks that each call one method of the book.
    /// </summary>
    static void Cover(Room room, QorListScene book)
    {
        // The cut starts with the lying size; the component below holds the sizes for both ways of
        // holding the screen. Without the cut the sheet would be seen beside the paper as it
        // slides off.
        var window = room.Desk.Child("Cover").At(0, 0, CoverZ).Cuts(new(0, 0, Paper, PaperLying));
        window.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, 0, Paper, PaperLying), new(0, 0, Paper, PaperUpright)));
        // The sheet is a child of its own, because the window with its cut must stay where it is
        // while the sheet moves.
        var sheet = window.Object.Child("Sheet");
        (book.TopPanel, book.TopTween) = (window.Object, sheet.With<PositionTween>(slide =>
        {
            // A whole paper's width to the left and 20 more, so that nothing of the sheet is left
            // inside the cut at the end.
            slide.To = new(-Paper - 20, 0, 0);
            slide.Duration = .3f;
            slide.Method = TweenMethod.EaseOut;
            // It waits switched off, and the book starts it through TopTween.
            slide.Enabled = false;
        }));
        sheet.Sheet("sheet", 0, 0, Paper, PaperLying, -8).Stretches(Paper, PaperUpright);
        // It stays while the sheet slides: a second touch is not for the page below.
        window.Object.Child("Ground").At(0, 0, 4).With<BoxCollider>(area => area.Size = new(Paper, PaperUpright, 1));

        (string Call, ScreenText Name, int Picture)[] marks =
        [
            (nameof(book.TapItem), ("Items", "アイテム"), 980007), (nameof(book.TapMember), 2090041, 1),
            (nameof(book.TapStory), 2090040, 2520001), (nameof(book.TapRecipe), RecipesTitle, 2530002),
            (nameof(book.TapTitle), 2014022, 990001), (nameof(book.TapThiefItem), ("Taken back", "取り返した品"), 2570002),
        ];
        // Size of a mark, then the distance from row to row. Lying, 142 leaves 14 between marks of
        // 128, the same as between the columns; upright, 172 leaves 44.
        const float w = 255, h = 128, lying = 142, upright = 172;
        // MarkItems and Marks are both made from the same array in the same order, so one index
        // serves for the number of a picture and for the sprite that shows it.
        book.MarkItems = [.. marks.Select(mark => mark.Picture)];
        book.Marks = [.. marks.Select((mark, i) =>
        {
            // Two columns, three rows. The remainder gives the side and the whole division the
            // row: for i = 3, x is .5 * 269 = 134.5 and the row factor is 1 - 1 = 0, the right
            // mark of the middle row. A seventh mark would fall into a fourth row at -2.
            var x = (i % 2 - .5f) * (w + 14);
            var o = sheet.Child(mark.Call).Both(x, (1 - i / 2) * lying, x, (1 - i / 2) * upright);
            o.Sheet("tray", 0, 0, w, h, -6);
            o.Text("Name", mark.Name, -20, 0, 25, width: 136, pivot: Pivot.Left);
            // The same string names the node and the method that a touch calls, so each entry of
            // the array has to name a method of the book.
            o.Touch(w, h, book, mark.Call);
            o.With<ButtonScale>();
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            // What goes into Marks is the picture, not the mark's node. It is made without a
            // sprite name here, as the pictures are given as numbers in MarkItems.
            return o.Pic("", -72, 0, 92, 92, name: "Picture");
        })];
    }

    /// <summary>
    /// Makes a list's template, named after its component. The copy of the room has the template's
    /// root as its desk; with the book's own desk, the things would land in the book rather than in
    /// the template. The template is a tree of its own and needs its layer set separately.
    /// </summary>
    static Template Page<T>(Room room, Action<T, Room> fill) where T : Component => Author.Template(typeof(T).Name, o =>
    {
        fill(o.With<T>(), room with { Desk = o });
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Pages of pockets, with the buttons to turn them.</summary>
    public static void Things(QorCollectionListControl things, Room page, float head, float lower = 0)
    {
        // Height kept free at the lower edge for the arrows, the bar and the count.
        const float foot = 66;
        things.Pages = page.Pages("Pages", head, foot, lower);
        // Both heights are measured from the paper's lower edge: 34 above it lying, 37 upright.
        var low = page.Desk.Child("Foot").Both(0, 34 - PaperLying / 2, 0, 37 - PaperUpright / 2);
        // Both arrows call the same TapArrow, so it has to tell them apart by the button, not by
        // the call.
        things.Pages.ArrowL = low.ThumbButton("ArrowL", Look.Blue, "◀", -234, 0, 56, things.Pages, nameof(things.Pages.TapArrow), 50);
        things.Pages.ArrowR = low.ThumbButton("ArrowR", Look.Blue, "▶", 110, 0, 56, things.Pages, nameof(things.Pages.TapArrow), 50);
        things.Pages.Bar = low.PageBar(-62, 0, 250);
        things.labelItemCount = low.Text("Count", "", Room.Inner / 2, 0, 24, Ink.Soft, 100, pivot: Pivot.Right);
        // Things has to run before anything uses ItemPreView, since the sheet is only made here.
        things.ItemPreView = Sheet<QorListItemPreView>(page);
    }

    /// <summary>
    /// The same pages of pockets with a filter above them. The strip at 34 needs the larger head of
    /// 62, and "lower" is the height of a thumb button.
    /// </summary>
    static void Thieves(QorListThiefItemCollection thieves, Room page)
    {
        Things(thieves, page, head: 62, lower: Room.Thumb);
        var head = page.Head(34, "Filter");
        // This button and the next have the same place and size and differ in words and call. They
        // are two states of one switch, to be shown in turn.
        thieves.NotObtainedButton = head.ThumbButton("Missing", Look.Blue, ("Only what is missing", "まだない品だけ"), 120, 0, 280, thieves,
            nameof(thieves.ChangeNotItemIconStart), 48);
        thieves.AllButton = head.ThumbButton("All", Look.Blue, ("Everything", "すべて"), 120, 0, 280, thieves,
            nameof(thieves.ChangeAllItemIconStart), 48);
        thieves.EmptyMessageObj = Nothing(page, ("You have them all!", "全部そろっています！"));
    }

    /// <summary>
    /// Fills the list of companions, the form of its rows, and the sheet that opens for one of
    /// them. The count stands in a strip at 24, so the rows begin at 44.
    /// </summary>
    public static void Companions(QorListNPCCollection members, Room page)
    {
        members.List = page.Rows("Members", 44, 8, RowPitch);
        members.labelNpcCount = page.Strip("Count", 24).Text("Count", "", Room.Inner / 2, 0, 24, Ink.Soft, 120, pivot: Pivot.Right);
        // The call is a method of the row's own component, so each row answers for its own
        // companion.
        members.List.RowTemplate = Line<QorListNPCIcon>("Member", nameof(QorListNPCIcon.TapNpcIcon), (member, row) =>
        {
            const float left = 90 - Room.Inner / 2;
            // The collider is there already, because Line adds the touch area before it runs this
            // fill. In the other order, Get would find nothing.
            member.npcButtonCollider = row.Get<BoxCollider>()!;
            member.Icon = row.Pic("", 44 - Room.Inner / 2, 0, 64, 64, name: "Face");
            member.Sign = row.Piece("sign_wood", 22 - Room.Inner / 2, -22, 22, 22, 6, "Attribute");
            member.labelNpcName = row.Text("Name", "", left, 14, 24, width: 200, pivot: Pivot.Left);
            member.labelNpcJobName = row.Text("Trade", "", left, -15, 18, Ink.Soft, 200, pivot: Pivot.Left);
            member.labelLv = row.Text("Level", "", 54, 0, 20, Ink.Soft, 80);
            (member.labelPower, member.labelHeart) = (Value("Attack", ("Attack", "攻撃"), 134), Value("Health", "HP", 208));

            Label Value(string name, ScreenText caption, float x)
            {
                row.Text(name + "Caption", caption, x, 18, 16, Ink.Soft, 68);
                return row.Text(name, "", x, -9, 23, width: 68);
            }
        });
        // Sheet has set Info by the time it returns, and the next lines add to it. They count down
        // from the paper's upper edge, where the content hangs: the button at 166, the skill at
        // 230.
        var sheet = members.NPCPreView = Sheet<QorListNPCPreView>(page);
        sheet.Info.Object.Button("Why", Look.Blue, ("Why?", "内訳"), Room.Inner / 2 - 60, -166, 100, sheet, nameof(sheet.TapStatus), 46);
        sheet.SkillIcon = sheet.Info.Object.Pic("", Room.Inner / 2 - 60, -230, 54, 54, name: "Skill");
        sheet.Status = StatusWindow.Add(page.Desk);
    }

    public static void Stories(QorListStoryCollection stories, Room page)
    {
        stories.List = page.Rows("Stories", 8, 8, RowPitch);
        // The message belongs to the list itself, so the list has to be made first.
        stories.List.Nothing = Nothing(page, ("No story has been told yet.", "まだ物語を聞いていません。"));
        stories.List.RowTemplate = Line<QorListStoryIcon>("Story", nameof(QorListStoryIcon.TapStoryIcon), (story, row) =>
        {
            row.Bit("bell", 40 - Room.Inner / 2, 0, 44, 50);
            story.labelTitle = row.Text("Title", "", 76 - Room.Inner / 2, 0, 24, width: 410, pivot: Pivot.Left);
        });
        // A smaller Z is nearer to the eye: at -1700 the player stands before the lists, the cover
        // and an opened sheet.
        stories.storyController = page.Desk.Child("Player").At(0, 0, -1700).With<QorStoryController>(player =>
        {
            // At 3000 by 3000 the ground reaches far beyond the paper, so the room doesn't show
            // around a story.
            player.BG = player.Object.Pic("white", 0, 0, 3000, 3000, -20, "Ground");
            player.BG.Color = Kit.Rgb(0);
            // The sky around a story's first page lies far behind it.
            player.BG.Object.At(0, 0, 150);
            // The collider covers the same area as the ground, but at 10 it lies well before it,
            // which stands at 150.
            player.BGCollider = player.Object.With<BoxCollider>(area => (area.Center, area.Size) = (new(0, 0, 10), new(3000, 3000, 1)));
        });
    }

    /// <summary>
    /// Serves both the book's page and the window over the map, which differ only in "head", the
    /// space above the rows.
    /// </summary>
    static void Recipes(QorRecipeList recipes, Room page, float head)
    {
        recipes.List = page.Rows("Recipes", head, 8, RowPitch);
        recipes.List.Nothing = Nothing(page, ("Nobody has written such a recipe down yet.", "まだレシピがありません。"));
        // Six tabs, the first with words written here, the others with numbers of texts. They all
        // call TapTab, so their order carries meaning and mustn't be changed here alone.
        recipes.Tabs = page.Tabs(recipes, nameof(recipes.TapTab), 0, ("All", "全部"), 2017157, 2200097, 2200098, 2200101, 2002006);
    }

    static void Titles(BookTitles titles, Room page)
    {
        // The list component has its own node on the desk and is made first, because TitleRows
        // needs both it and the rows.
        titles.Hornor = page.Desk.Child("Titles").With<QorProfileHornor>(list => list.isProfile = false);
        var rows = page.Rows("List", 8, 8, 74);
        rows.Nothing = Nothing(page, 2095183);
        ProfilePage.TitleRows(titles.Hornor, rows);
    }

    /// <summary>An opened item covers the whole paper.</summary>
    static T Sheet<T>(Room page) where T : PocketSheet
    {
        // The root holds the component and stays at SheetZ; only the body below it is moved by the
        // tween.
        var o = page.Desk.Child("Sheet").At(0, 0, SheetZ);
        var sheet = o.With<T>();
        var body = o.Child("Body");
        body.Sheet("sheet", 0, 0, Paper, PaperLying, -8).Stretches(Paper, PaperUpright);
        // This area lies behind the sheet's buttons and before the list, so that a touch beside a
        // button ends here and not at a row beneath.
        body.Child("Ground").At(0, 0, 4).With<BoxCollider>(area => area.Size = new(Paper, PaperUpright, 1));
        // The content hangs from the paper's upper edge and the buttons stand 48 above the lower
        // one, so they draw apart when the paper gets taller.
        sheet.Info = PreviewRoom.Info(body.Child("Content").Both(0, PaperLying / 2, 0, PaperUpright / 2));
        var foot = body.Child("Buttons").Both(0, 48 - PaperLying / 2, 0, 48 - PaperUpright / 2);
        var back = foot.Button("PutBack", Look.Quiet, ("Put it back", "しまう"), -140, 0, 220, sheet, nameof(sheet.TapBackButton), 64);
        // The button's own sound is silenced, as it is for the room's back button.
        back.Get<QorUIButtonSound>()!.Enabled = false;
        sheet.Skill = PreviewRoom.Skill(foot);
        sheet.Tween = body.WaitsBelow();
        return sheet;
    }

    static SceneObject Nothing(Room page, ScreenText words) => page.Desk.Nothing("no_basket", words, 0, 10, 420);

    /// <summary>
    /// Makes the template of a row: component, tray, touch area, the row's own things, and the
    /// layer last. An empty call gives a row that can be dragged but has no sound for a tap, as
    /// with the recipes.
    /// </summary>
    static Template Line<T>(string name, string call, Action<T, SceneObject> fill) where T : Component => Author.Template(name, o =>
    {
        var row = o.With<T>();
        o.Sheet("tray", 0, 0, Row, RowHeight, -6);
        // Rows without an action need a collider for dragging, too.
        o.Touch(Row, RowHeight, row, call);
        if (call != "")
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        fill(row, o);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
