/*
 * Shows an item's picture, its multiplied count and a "new" badge. Init only stores the values and
 * sets the attribute icon; changeComitRatePow draws the rest, either from StartStep or when a
 * screen calls it. Init therefore comes first, and after a later Init the icon must be drawn
 * again.
 */
namespace Vantoria.Game.Ui;

/// <summary>The icon on the page that multiplies what a battle drops; the count takes the place of the level.</summary>
public class QorDropIncreaseItemIconGUI : Component
{
    const float NewDelay = 0.5f;

    /// <summary>
    /// Almost nothing, so the badge can't be seen at full size during the delay before its tween.
    /// </summary>
    static readonly Vector3 hiddenNew = new(0.001f);

    public Sprite iconSprite;
    public Tweener? iconTween, newTween;
    public Label? levelLabel;
    public Sprite? newSprite, zIcon;

    internal int iconId, dispLevel, ImageID;
    internal bool iconAnime, dispNew;
    internal Transform myTransform;

    static QorGenericFunction Rules => QorGenericFunction.Instance;

    public void Init(int id, bool anime, bool newicon, int level)
    {
        (iconId, iconAnime, dispNew, dispLevel) = (id, anime, newicon, level);
        ImageID = QorDataTableManager.Instance.GetIntFromLabel("itemdatas", id, "icon");
        if (zIcon == null || !Rules.CheckOpenRank6())
            return;
        var category = QorDataTableManager.Instance.GetIntFromLabel("itemdatas", id, "category");
        // Only weapons have an attribute icon; for other categories it is switched off and its
        // picture is not looked up.
        zIcon.Enabled = Rules.WeaponCategoryCheck(category);
        if (zIcon.Enabled)
            zIcon.SpriteName = Rules.GetCharaAttributeIconByJobAndWeapon(Rules.ChangeTransJobIDtoNormalJobID(category), id);
    }

    // This page shows no mastery; its screens treat all icons alike.
    public void SetMaxSprite() { }

    public void changeComit(bool isAnimation) => changeComitRatePow(isAnimation, 1);

    public void changeComitRatePow(bool isAnimation, int ratePow)
    {
        // An item whose table entry has icon 0 uses its own id as the picture.
        QorIconManager2.Instance.Alive()?.ApplyIcon(iconSprite, ImageID == 0 ? iconId : ImageID);
        if (isAnimation && iconAnime)
            iconTween.Alive()?.Enabled = true;
        if (levelLabel != null)
        {
            levelLabel.Enabled = dispLevel >= 1;
            // A count of 3 with a ratePow of 2 reads "x6". A count below 1 hides the label,
            // whatever the factor.
            levelLabel.Text = $"x{ratePow * dispLevel}";
        }
        DrawNew(isAnimation);
    }

    /// <summary>
    /// Outside play the icon is drawn without starting tweens.
    /// </summary>
    public void drawIcon() => changeComit(App.IsPlaying);

    public void ShowNew()
    {
        dispNew = true;
        DrawNew(true);
    }

    public void ShowMAX() => ShowNew();

    public void HideAll()
    {
        dispNew = false;
        newSprite.Alive()?.Enabled = false;
    }

    protected override void CreationStep() => myTransform = Transform;

    protected override void StartStep() => drawIcon();

    void DrawNew(bool isAnimation)
    {
        newSprite.Alive()?.Enabled = dispNew;
        if (!dispNew || !isAnimation || newTween == null)
            return;
        newTween.Transform.LocalScale = hiddenNew;
        // A hidden page waits for nothing.
        if (Running)
            CallLater(nameof(StartNewTween), NewDelay);
        else
            StartNewTween();
    }

    /// <summary>
    /// Checked again because the tween may have been destroyed during the delay.
    /// </summary>
    void StartNewTween() => newTween.Alive()?.Enabled = true;
}
