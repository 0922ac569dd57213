namespace Vantoria.Game.Ui.Icons;

/// <summary>
/// The square picture of anything that can be owned, with all its marks. It lives in a pool: erased, filled by Init, then drawn.
/// </summary>
public partial class QorItemIcon : Component
{
    /// <summary>Lowest rank whose rim shimmers.</summary>
    const int RarestRank = 5;

    public static readonly Vector3 DEF_ICON_SCALE = new(96, 96, 1), LEVEL_LABEL_POS_TIECKT = new(47, -43, -50),
        LEVEL_LABEL_DEF_SCALE = new(28, 28, 1);

    const string Items = "itemdatas";

    static readonly SignedNumbers levels = new('+'), counts = new('×');

    public BoxCollider? bCollider;
    public Sprite iconSprite;

    /// <summary>Tween with which the icon appears.</summary>
    public Tweener? iconTween;

    public Label? levelLabel;
    public bool levelLabelTicketEnabled = true;
    public Vector3 levelLabelPos = new(47, 10, -40), levelLabelPosTicket = LEVEL_LABEL_POS_TIECKT;

    public Tweener? newTween;
    public Sprite? newSprite, maxSprite, endSprite;
    public ScaleTween? maxTween, endTween;

    /// <summary>Mark of an equipped or chosen item.</summary>
    public Sprite? CheckIcon;

    public Sprite? PointIcon, ExpIcon, ExpUpIcon;
    public Tweener? PointTween, ExpTween;

    /// <summary>"×" and the count.</summary>
    public Label? itemNumDraw;

    public Sprite? SelectFrame;

    /// <summary>Light that comes and goes on the rim of the rarest things.</summary>
    public SceneObject? Shimmer;

    /// <summary>The badge of the attribute.</summary>
    public Sprite? zIcon;

    /// <summary>Icons of the box in which the item was found.</summary>
    public Sprite?[] boxIcons = [];

    /// <summary>Draws itself when it starts.</summary>
    public bool StartInit = true;

    /// <summary>Size of a dress's sub effect.</summary>
    public Sprite? SubIcon;

    public Sprite? EnableUnionSprite;
    public QorObjectRangeCheck? RangeCheck;
    public Sprite? TargetIcon, TargetBg;
    public QorTargetItemTweenEvent? TargetIconTween;
    public Sprite? CheckIconHammer, GrayMask;

    /// <summary>Badges of the basic attributes; of light and dark.</summary>
    public Atlas? atlas01, atlas02;

    /// <summary>0 for none.</summary>
    internal int iconId;

    internal bool isEquip;

    internal Transform myTransform;

    /// <summary>0 until it is known.</summary>
    int ImageID;

    bool iconAnime;

    /// <summary>Shows that the item is new, or at its end.</summary>
    bool dispNew;

    int dispLevel, Rank, SortID, Category, HaveNum;

    /// <summary>Shows the count.</summary>
    bool DisableUse;

    SceneObject? ClickTarget, DownTarget;
    string ClickFunctionName = "", DownFunctionName = "";

    protected override void CreationStep()
    {
        myTransform = Transform;
        AllErase();
    }

    protected override void StartStep()
    {
        if (StartInit)
            drawIcon();
    }

    /// <summary>Clears it for its next use.</summary>
    public void AllErase()
    {
        foreach (var part in (ReadOnlySpan<Component?>)
        [
            iconSprite, iconTween, levelLabel, newTween, newSprite, maxSprite, endSprite, maxTween, endTween, CheckIcon, PointIcon, PointTween,
            ExpIcon, ExpTween, ExpUpIcon, zIcon, SelectFrame, SubIcon, EnableUnionSprite,
            CheckIconHammer, GrayMask,
        ])
            Show(part, false);
        foreach (var box in boxIcons)
            Show(box, false);
        ShowTarget(false);
        Shimmer.Alive()?.SetActive(false);

        (ClickTarget, DownTarget, ClickFunctionName, DownFunctionName) = (null, null, "", "");
        (DisableUse, HaveNum) = (false, 0);
        SetEnableHave(false);
        itemNumDraw.Alive()?.Color = Color.White;

        Transform.LocalEuler = Vector3.Zero;
        iconSprite.Transform.LocalScale = DEF_ICON_SCALE;
        levelLabelTicketEnabled = true;
        levelLabelPosTicket = LEVEL_LABEL_POS_TIECKT;
        PlaceLevelLabel();
        iconTween.Alive()?.Transform.LocalScale = Vector3.One;
        newTween.Alive()?.Transform.LocalScale = shownNew;
    }

    public void Init(int id, bool anime, bool newicon, int level, int have, int use, bool point) =>
        InitBase(id, anime, newicon, level, have, use, point, true, false, false, []);

    public void Init(int id, bool anime, bool newicon, int level, int have, int use, bool point, bool have_use_num_check,
        bool exp, bool targetItem) =>
            InitBase(id, anime, newicon, level, have, use, point, have_use_num_check, exp, targetItem, []);

    public void Init(int id, bool anime, bool newicon, int level, int have, int use, bool point, bool have_use_num_check, bool exp, bool targetItem,
        DropItemType box_type) => InitBase(id, anime, newicon, level, have, use, point, have_use_num_check, exp, targetItem, [box_type]);

    public void Init(int id, bool anime, bool newicon, int level, int have, int use, bool point, bool have_use_num_check, bool exp, bool targetItem,
        DropItemType[] box_type) => InitBase(id, anime, newicon, level, have, use, point, have_use_num_check, exp, targetItem, box_type);

    /// <summary>Draws the icon after its data has been set.</summary>
    public void changeComit(bool isAnimation)
    {
        ImageID = 0;
        setImages(isAnimation);
    }

    public void drawIcon() => setImages(App.IsPlaying);

    /// <summary>Sets the receiver of taps; this object is the argument.</summary>
    public void SetIconClick(SceneObject? target, string function) => (ClickTarget, ClickFunctionName) = (target, function);

    /// <summary>Sets the receiver of presses.</summary>
    public void SetIconDown(SceneObject? target, string function) => (DownTarget, DownFunctionName) = (target, function);

    public void TapIcon() => Tell(ClickTarget, ClickFunctionName);

    public void SceneDown() => Tell(DownTarget, DownFunctionName);

    public int GetCategory() => Category;

    static void Show(Component? part, bool on) => part.Alive()?.Enabled = on;

    void Tell(SceneObject? target, string function)
    {
        if (function != "" && target != null)
            target.Send(function, Object);
    }

    /// <param name="have_use_num_check">Shows no counts when they are 0.</param>
    /// <param name="targetItem">Marks items that the player's chosen recipe needs.</param>
    void InitBase(int id, bool anime, bool newicon, int level, int have, int use, bool point, bool have_use_num_check, bool exp, bool targetItem,
        ReadOnlySpan<DropItemType> box_type)
    {
        (iconId, iconAnime, dispNew, dispLevel) = (id, anime, newicon, level);
        (SortID, Category, Rank, ImageID) = id == 0 ? default : (Value("sort"), Value("category"), Value("rank"), Value("icon"));

        Shimmer.Alive()?.SetActive(Rank >= RarestRank);
        ShowMastery();
        ShowAttribute();
        if (SubIcon != null)
            Rules.UpdateDressSubParamIcon(id, SubIcon, 1);
        if (point)
            SetPointIcon();
        if (exp)
        {
            Show(ExpIcon, true);
            Show(ExpTween, true);
        }
        HaveNum = have;
        if (!have_use_num_check || have > 0 && use >= 0)
            DrawCounts();
        if (targetItem)
            setEnableTargetIcon();
        ShowBoxes(box_type);
        Show(iconSprite, true);
    }

    int Value(string column) => Tables.GetIntFromLabel(Items, iconId, column);
}
