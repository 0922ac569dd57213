/*
 * Lends item icons and takes them back. The CreateItemIcon overloads add defaults and end in
 * CreateItemIconBase, which takes an icon from ItemIconPoolList or makes one, places it and runs
 * Init with the item's data. RecycleItemIcon puts it back into that list, clears it through Reset
 * and shrinks it to nothing. What recycling switches off, such as the collider, is switched on
 * again when the icon is next lent.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Icons of items, for nearly every screen.</summary>
public partial class QorIconPoolManager : RowPoolManager<QorIconPoolManager>
{
    /// <summary>Scales in which effects leave an icon.</summary>
    static readonly Vector3 endScale = new(68, 30, 1), maxScale = new(68, 29, 1);

    /// <summary>
    /// Shared by the calls that name no box, and handed to Init as this same array, so its content
    /// must not be changed.
    /// </summary>
    static readonly DropItemType[] noBox = [DropItemType.None];

    public SceneObject ItemIconPrefab;

    readonly List<SceneObject> ItemIconPoolList = [];

    /// <param name="isForce">1 for an icon that is made anew.</param>
    SceneObject? CreateItemIconBase(int id, bool anime, bool newicon, int level, int have, int use, bool point, Transform? parent,
        bool have_use_num_check, int isForce, bool exp, bool targetItem, DropItemType[] box_type)
    {
        // With isForce 1 the pool is passed over even if it holds icons, and the null leads
        // straight to Instantiate.
        var icon = isForce == 1 ? null : TakeFirst(ItemIconPoolList);
        if (icon == null)
            icon = Instantiate(ItemIconPrefab, parent);
        if (icon == null)
            return null;
        // Counts icons lent, not objects made: one from the pool raises it too.
        CreateIconCount++;

        // Matters for a pooled icon, as a new one was already made below its parent.
        if (parent != null)
            icon.Transform.SetParent(parent, keepWorld: false);
        // Undoes both ways of recycling: the icon is switched on, and its scale goes from zero
        // back to one.
        icon.SetActive(true);
        (icon.Transform.LocalPosition, icon.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        if (icon.Get<QorItemIcon>() is { } item)
        {
            item.Enabled = true;
            item.bCollider.Alive()?.Enabled = true;
            // Erasing has to come before Init, or it would wipe what Init has just set.
            item.AllErase();
            item.Init(id, anime, newicon, level, have, use, point, have_use_num_check, exp, targetItem, box_type);
            item.changeComit(false);
        }
        return icon;
    }

    public SceneObject? CreateItemIcon(int id, bool anime, bool newicon, int level, int have, int use, bool point, Transform? parent) =>
        CreateItemIconBase(id, anime, newicon, level, have, use, point, parent, true, 0, false, false, noBox);

    public SceneObject? CreateItemIcon(int id, bool anime, bool newicon, int level, int have, int use, bool point, Transform? parent,
        DropItemType[] box_type) => CreateItemIconBase(id, anime, newicon, level, have, use, point, parent, true, 0, false, false, box_type);

    /// <summary>
    /// Lets the caller choose the count check and the target mark, for which the other overloads
    /// pass true and false.
    /// </summary>
    public SceneObject? CreateItemIcon(int id, bool anime, bool newicon, int level, int have, int use, bool point, Transform? parent,
        bool have_use_num_check, bool targetItem) =>
        CreateItemIconBase(id, anime, newicon, level, have, use, point, parent, have_use_num_check, 0, false, targetItem, noBox);

    /// <summary>
    /// Any isForce other than 1 gives the same result as the overload without it.
    /// </summary>
    public SceneObject? CreateItemIcon(int id, bool anime, bool newicon, int level, int have, int use, bool point, Transform? parent, int isForce) =>
        CreateItemIconBase(id, anime, newicon, level, have, use, point, parent, true, isForce, false, false, noBox);

    /// <param name="isVisible">It stays switched on, without a size: cheaper for an icon that is soon wanted again.</param>
    public void RecycleItemIcon(SceneObject? icon, bool isVisible)
    {
        // An icon that Keep refuses is not touched any further; the message names the case of one
        // given back twice.
        if (!Keep(ItemIconPoolList, icon, "Double destruction of the icon !!"))
            return;
        if (icon.Get<QorItemIcon>() is { } item)
            Reset(item);
        icon.Transform.LocalRotation = Quaternion.Identity;
        icon.Transform.LocalScale = Vector3.Zero;
        if (!isVisible)
            icon.SetActive(false);
    }

    public void AllDeleatePoolItemIcon() => DestroyAll(ItemIconPoolList);

    /// <summary>
    /// Takes away what the last screen left: picture, click handlers, colours and target marks.
    /// Parts reached through Alive() may be missing, but iconSprite must exist.
    /// </summary>
    static void Reset(QorItemIcon item)
    {
        item.iconSprite.Atlas = null;
        item.iconSprite.Enabled = false;
        // Outside of the screens it would be taken for a thing of the battle's world.
        item.bCollider.Alive()?.Enabled = false;
        // Without this a pooled icon would hold on to the handlers of the screen that used it
        // last.
        item.SetIconClick(null, "");
        item.SetIconDown(null, "");
        item.SetColor(Color.White);
        item.itemNumDraw.Alive()?.Color = Color.White;
        item.StartInit = true;
        // An effect may have been cut off halfway, so each tween is set to its fixed scale.
        Rest(item.endTween, endScale);
        Rest(item.maxTween, maxScale);
        item.RangeCheck.Alive()?.isCheck = true;
        item.levelLabel.Alive()?.Object.SetActive(true);
        item.InitLevelLabelPosition();
        item.TargetIcon.Alive()?.Enabled = false;
        item.TargetBg.Alive()?.Enabled = false;
        item.TargetIconTween.Alive()?.StopEvent();
    }

    static void Rest(ScaleTween? tween, Vector3 scale)
    {
        if (tween == null)
            return;
        // Disabled before the scale is set, so that the tween does not move it again.
        tween.Enabled = false;
        tween.Transform.LocalScale = scale;
    }
}
