/*
 * Keeps an item's data from Init and draws it when StartStep or a caller runs drawIcon. That leads
 * to changeComit, where a subclass combines DrawPicture and DrawNew with its own parts. Init has
 * to come before drawing, because it looks up the picture and sets the attribute badge.
 */
namespace Vantoria.Game.Ui.Icons;

/// <summary>The icon of an item that a battle or an upgrade has given.</summary>
public abstract class ResultItemIcon : Component
{
    const float NewDelay = 0.5f;

    static readonly Vector3 hiddenNew = new(0.001f);

    public Sprite iconSprite;
    public Tweener? iconTween, newTween;
    public Label? levelLabel;
    public Sprite? newSprite, zIcon;

    internal int iconId, dispLevel;
    internal bool dispNew;
    internal Transform myTransform;

    int ImageID;
    bool iconAnime;

    public virtual void Init(int id, bool anime, bool newicon, int level)
    {
        (iconId, iconAnime, dispNew, dispLevel) = (id, anime, newicon, level);
        ImageID = User.GetIconID(id);
        ShowAttribute();
    }

    public void drawIcon() => changeComit(App.IsPlaying);

    public abstract void changeComit(bool isAnimation);

    public void ShowNew()
    {
        dispNew = true;
        DrawNew(true);
    }

    /// <summary>
    /// Which mark appears is left to DrawNew: QorItemIconGUI overrides it and swaps in endSprite
    /// from Run.MaxItemLevel on.
    /// </summary>
    public void ShowMAX() => ShowNew();

    protected override void CreationStep() => myTransform = Transform;

    protected override void StartStep() => drawIcon();

    protected static void Show(Component? part, bool on) => part.Alive()?.Enabled = on;

    protected void DrawPicture(bool isAnimation)
    {
        // Without a picture number the item's own number serves, and it stays until the next Init.
        if (ImageID == 0)
            ImageID = iconId;
        // An empty place has no picture.
        if (ImageID != 0)
            QorIconManager2.Instance.Alive()?.ApplyIcon(iconSprite, ImageID);
        if (isAnimation && iconAnime)
            Show(iconTween, true);
    }

    protected virtual void DrawNew(bool isAnimation)
    {
        Show(newSprite, dispNew);
        if (!dispNew || !isAnimation || newTween == null)
            return;
        // The sprite is already enabled, so the tween's object is shrunk to a thousandth until the
        // tween starts half a second later.
        newTween.Transform.LocalScale = hiddenNew;
        // A hidden page waits for nothing.
        if (Running)
            CallLater(nameof(StartNewTween), NewDelay);
        else
            StartNewTween();
    }

    void StartNewTween() => Show(newTween, true);

    /// <summary>Only weapons have an attribute.</summary>
    void ShowAttribute()
    {
        if (zIcon == null || !Rules.CheckOpenRank6())
            return;
        var category = User.GetItemCategory(iconId);
        // For a weapon the category also leads to the job whose icon is looked up; for other items
        // the badge is hidden and keeps its old sprite name.
        zIcon.Enabled = Rules.WeaponCategoryCheck(category);
        if (zIcon.Enabled)
            zIcon.SpriteName = Rules.GetCharaAttributeIconByJobAndWeapon(Rules.ChangeTransJobIDtoNormalJobID(category), iconId);
    }
}
