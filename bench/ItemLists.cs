/*
 * Measures the ways of showing 2,000 items: a grid that makes icons just for the visible rows,
 * turning its pages, sorting the list behind it, and one icon per item with those out of sight
 * switched off. ItemList builds the shared stage of tables, managers, camera, atlas and a clipped
 * window, and its Round scrolls Root and steps a frame. GridList puts an IconGrid on that stage,
 * and CulledItems fills it with all icons. SortedItems draws nothing and sorts a list of its own.
 */
using System.Text;
using Vantoria.Engine.Tests.Ui;

namespace Vantoria.Bench;

/// <summary>2,000 things of a player, six side by side, scrolled by half a row in each frame at 1280 × 720.</summary>
abstract class ItemList(string what, double mark) : WindowBenchmark(what, mark)
{
    /// <summary>
    /// Rows rounds up, so that a last row that is not full counts too: 2,005 / 6 = 334. Seen is the
    /// height of the window, which shows six rows of 100.
    /// </summary>
    protected const int Things = 2000, PerRow = 6, Pitch = 100, Rows = (Things + PerRow - 1) / PerRow, Seen = 600;

    readonly Vector3[] plain = new Vector3[Things * 4];
    int frame;

    public override long GarbageMark => 0;

    protected Transform Root { get; private set; } = null!;

    protected Panel Window { get; private set; } = null!;

    public override void Prepare()
    {
        base.Prepare();
        Make<QorCryptPlayerPrefs>();
        Make<QorOptionSettings>();
        var tables = Make<QorDataTableManager>(store => store.noAwakeLoading = true);
        // The icon number equals the id, and the atlas below has a sprite for each of these
        // numbers.
        tables.LoadTextTable("itemdatas", "id", new TextAsset(Encoding.UTF8.GetBytes(
            "[" + string.Join(',',
                Enumerable.Range(1, Things).Select(id => $$"""{"id":{{id}},"icon":{{id}},"category":1,"rank":{{id % 5}},"sort":{{id}}}""")) + "]")));
        Make<QorUserStatusManager>().SelectSlot = 0;
        Make<QorDynamicStatusManager>();
        Make<QorSceneManager>(scenes => scenes.Enabled = false);
        Make<QorGenericFunction>();

        Make<Camera>(eye => (eye.Orthographic, eye.Size, eye.Far, eye.Background) = (true, 1, 200, new(0.5f, 0.8f, 0.9f))).Object.At(0, 0, -100);
        var art = WidgetArt.Paint();
        // All icons look alike, and each has a name of its own.
        var picture = art.SpriteList.Find(sprite => sprite.Name == "btn_ok")!;
        var pictures = new Atlas { Texture = art.Texture, PixelSize = art.PixelSize,
            SpriteList = [.. Enumerable.Range(1, Things)
                .Select(id => new AtlasSprite { Name = $"icon_{id:D6}", Outer = picture.Outer, Inner = picture.Inner })] };
        var icons = Make<QorIconManager2>(store => store.atlasArray = [pictures]);
        // Each name is filed under 0, and atlasArray has just the one atlas at that index.
        foreach (var sprite in pictures.SpriteList)
            icons.iconStorageDic[sprite.Name] = 0;
        Make<QorIconPoolManager>(pool => pool.ItemIconPrefab = Icon(art));

        var screen = new SceneObject("Screen").With<UiRoot>().Object;
        // The window is 600 wide and 600 high, with its middle at the origin. Put and the grid's
        // First count from there.
        Window = screen.Child("List").With<Panel>(cut => (cut.Clipping, cut.ClipRange) = (Clipping.Soft, new(0, 0, PerRow * Pitch, Seen)));
        Root = Window.Object.Child("Rows").Transform;
        // One frame has to pass before the frame rate is set, or the stored settings would
        // overwrite it.
        Host.StepFrame();
        // The player's settings, which hold the game back, have been read by now.
        App.TargetFrameRate = 100_000;
    }

    public override void Round()
    {
        // Down to the end and up again.
        const int speed = Pitch / 2, way = Rows * Pitch - Seen;
        // The way is 33,400 - 600 = 32,800, covered in 656 frames of 50 each. At frame 657 along
        // is 32,850, which is mirrored to 32,750, so the list turns round without a jump.
        var along = frame++ * speed % (2 * way);
        Root.LocalPosition = new(0, along < way ? along : 2 * way - along, 0);
        Host.StepFrame();
    }

    public override void PlainRound()
    {
        var move = Matrix4x4.CreateTranslation(1, 2, 3);
        for (var i = 0; i < plain.Length; i++)
            plain[i] = Vector3.Transform(new(i, 1, 1), move);
    }

    /// <summary>
    /// The first icon lies at (-250, 250), and index 7 at (-150, 150). The division index / PerRow
    /// must stay one of integers, or the icons of a row would form a slope.
    /// </summary>
    protected void Put(SceneObject icon, int index) =>
        icon.At((index % PerRow - (PerRow - 1) / 2f) * Pitch, (Seen - Pitch) / 2f - index / PerRow * Pitch);

    /// <summary>
    /// Ids in the table begin at 1, so index 0 becomes item 1. An index of Things or more would
    /// have no row.
    /// </summary>
    protected static SceneObject Take(int index, Transform parent) =>
        QorIconPoolManager.Instance.CreateItemIcon(1 + index, false, false, index % 12, index % 150, 0, false, parent)!;

    /// <summary>
    /// The values are set on the template, before the instance is made from it, so the component
    /// has them from its start.
    /// </summary>
    public static T Make<T>(Action<T>? set = null) where T : Component =>
        Objects.Instantiate(Author.Template(typeof(T).Name, o => o.With(set ?? (_ => { })))).Get<T>()!;

    /// <summary>
    /// Builds the template for all icons in the pool. Each widget is a child of its own and is
    /// handed to the field of QorItemIcon that refers to it. Depth puts the star and the level
    /// above the picture.
    /// </summary>
    static Template Icon(Atlas art) => Author.Template("Icon", o =>
    {
        var icon = o.With<QorItemIcon>();
        Add<SlicedSprite>("Back", 0, 0, 96, 96, s => (s.Atlas, s.SpriteName) = (art, "slot"));
        icon.iconSprite = Add<Sprite>("Picture", 0, 0, 96, 96, s => s.Depth = 1);
        icon.newSprite = Add<Sprite>("New", -30, 36, 30, 30, s => (s.Atlas, s.SpriteName, s.Depth) = (art, "star", 2));
        icon.levelLabel = Add<Label>("Level", 30, 10, 20, 20, l => l.Depth = 3);
        icon.bCollider = o.With<BoxCollider>(area => area.Size = new(96, 96, 1));
        icon.RangeCheck = o.With<QorObjectRangeCheck>(row => row.checkScale = new(96, 96));

        T Add<T>(string name, float x, float y, float w, float h, Action<T> set) where T : Widget => o.Child(name).At(x, y).Scaled(w, h).With(set);
    });
}

/// <summary>Only visible entries have an icon.</summary>
abstract class GridList(string what) : ItemList(what, mark: 16)
{
    /// <summary>
    /// Has 600 / 100 + 3 = 9 rows, three more than fit in the window, so that rows are ready at the
    /// edges while scrolling. First is (-250, 250), the same place that Put gives to index 0.
    /// </summary>
    static readonly GridShape shape = new()
    {
        Columns = PerRow, Rows = Seen / Pitch + 3, First = new((1 - PerRow) / 2f * Pitch, (Seen - Pitch) / 2f, 0), Pitch = new(Pitch, Pitch),
    };

    protected IconGrid Grid { get; private set; } = null!;

    /// <summary>Things on the pages before.</summary>
    protected int First { get; set; }

    public override void Prepare()
    {
        base.Prepare();
        Make<QorInputManager>();
        // The object stays off until shape, window, range and Make are set. It would otherwise
        // start without them.
        var back = new SceneObject("Grid").Off();
        Grid = back.With<IconGrid>(g =>
        {
            g.Lying = g.Upright = shape;
            (g.Window, g.Range) = (Window, Root.Object.With<QorRangeSpecification>(range => range.ListType = QorRangeSpecification.LISTTYPE.Y));
            // First is read when an icon is made, not when this is assigned, so a later change of
            // First shifts what the grid shows.
            g.Make = i => Take(First + i, Root).Get<QorItemIcon>();
        });
        back.SetActive(true);
        Grid.Show(Things, Things);
        // The texts of small numbers are made when they are first needed, and kept.
        for (var along = 0; along < Rows * Pitch; along += Seen)
        {
            // Goes through the whole list in 56 steps of one window height, so that the rounds
            // find each text made.
            Root.LocalPosition = new(0, along, 0);
            Host.StepFrame();
        }
    }
}

sealed class ScrolledItems() : GridList("Lists: 2,000 things scroll through the grid of the book");

sealed class TurnedPages() : GridList("Lists: a page of 300 icons is turned")
{
    const int Page = 300;

    public override void Round()
    {
        // The remainder keeps First below 1,700, so that First + 299 remains a valid index. The
        // pages go 300, 600, 900, 1200, 1500, 100 and so on, and 17 of them pass before the first
        // returns.
        First = (First + Page) % (Things - Page);
        Grid.Show(Page, Page, fromTop: true);
        Host.StepFrame();
    }
}

sealed class SortedItems() : RunBenchmark("Lists: 2,000 things are filtered and sorted anew", mark: 4)
{
    const int Things = 2000;
    const QorSortMain.FILTER_TYPE dresses = QorSortMain.FILTER_TYPE.ITEM_DRESS;

    readonly OwnedItems list = new();
    readonly int[] plain = new int[Things];
    int round;

    public override long GarbageMark => 64 * 1024;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorCryptPlayerPrefs>();
        Run.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        Run.Make<QorUserStatusManager>().SelectSlot = 0;
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorGenericFunction>();
        // Round overwrites the first of these four values and leaves the others at 1.
        User.ItemFilterSettings[(int)dresses] = [1, 1, 1, 1];
        // The factors scatter the values so that the list is not sorted from the start. 17 and
        // 2,000 share no divisor, so each SortID occurs once, while Power has just 500 different
        // values and brings many ties.
        for (var i = 0; i < Things; i++)
            list.Items.Add(new()
            {
                itemId = i,
                Rank = i * 7 % 10,
                Power = i * 31 % 500,
                itemNum = i % 99,
                SortID = i * 17 % Things,
                DressType = i % 12,
            });
    }

    public override void Round()
    {
        // Another filter and another order each time.
        User.ItemFilterSettings[(int)dresses][0] = 1 << 1 + round % 10;
        // The filter above uses round before it is raised here. The addition there binds tighter
        // than the shift, so round 0 sets 1 << 1 = 2 and round 9 sets 1 << 10 = 1024. Filter and
        // order repeat together after 40 rounds.
        User.ItemSortType[(int)dresses] = round++ % 8;
        list.Sort(QorSortController.SCENE_TYPE.EQUIP_CHANGE, (int)ItemCategory.PRINCESS);
    }

    public override void PlainRound()
    {
        // Filled anew each time, since sorting an array that is already in order would be a
        // different task.
        for (var i = 0; i < Things; i++)
            plain[i] = i * 31 % 500;
        Array.Sort(plain);
    }
}

/// <summary>Every item has its icon, which is switched off outside of the window.</summary>
sealed class CulledItems() : ItemList("Lists: 2,000 icons, switched off out of sight", mark: 16)
{
    public override void Prepare()
    {
        base.Prepare();
        for (var i = 0; i < Things; i++)
            Put(Take(i, Root), i);
        // Comes after the loop, so that all 2,000 icons are in place when CheckChildObject is
        // called. The frame after it belongs to the preparation and not to the first round.
        var check = Window.Object.With<QorObjectRangeCheckController>(cull => cull.clipRange = Window.ClipRange);
        check.ForcedOutage = false;
        check.CheckChildObject();
        Host.StepFrame();
    }
}
