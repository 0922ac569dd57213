/*
 * Builds one switched-off item icon under a pool manager and hands it over as the prefab. Pool
 * makes the manager's template; Icon then puts pictures, labels and tweens on the child and stores
 * them in fields of its QorItemIcon. The marks share one small square, so a changed place or depth
 * can hide a neighbour.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Managers;

/// <summary>The icon of an item, which the pool copies for all screens.</summary>
internal static class ItemIcons
{
    const float Side = 96;

    public static Template Pool() => Author.Template(nameof(QorIconPoolManager), o =>
    {
        o.With<QorIconPoolManager>(pool => pool.ItemIconPrefab = o.Child("Icon", Icon).Off());
        // Comes last, so that the layer reaches the finished icon and its parts too.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Icon(SceneObject o)
    {
        var icon = o.With<QorItemIcon>();
        // Touches are passed on by method name, so the handler has to be a method of the component
        // given beside it.
        icon.bCollider = o.Touch(Side, Side, icon, nameof(icon.TapIcon));
        o.Hear(ButtonTrigger.OnPress, icon, nameof(icon.SceneDown));
        icon.iconSprite = o.Pic("", 0, 0, Side, Side, name: "Picture");
        icon.levelLabel = o.Text("Level", "", 0, 0, 35, Ink.Number, pivot: Pivot.BottomRight);
        icon.itemNumDraw = o.Text("Count", "", 44, -36, 26, Ink.Number, 88, pivot: Pivot.BottomRight);
        // A parent of its own, so that the tween scales the badge about its own middle and leaves
        // the rest of the icon alone.
        var mark = o.Child("New").At(36, 38);
        icon.newSprite = mark.Box("badge_new", 0, 0, 24, 24, 6);
        icon.newTween = mark.Grows(new(0.001f), new(1.2f, 1.2f, 1), .3f, TweenMethod.Linear);
        icon.CheckIcon = o.Bit("worn", -36, 36, 32, 32, 6, "Chosen");
        var doubled = o.Child("Double").At(-26, 34);
        icon.PointIcon = doubled.Bit("double", 0, 0, 44, 30, 6);
        icon.PointTween = doubled.Grows(Vector3.One, new(1.14f, 1.14f, 1), .5f);
        icon.PointTween.Style = TweenStyle.PingPong;
        icon.zIcon = o.Piece("zicon_m_00", -33, 8, 26, 26, 4, "Element");
        (icon.atlas01, icon.atlas02) = (icon.zIcon.Atlas, icon.zIcon.Atlas);
        icon.SubIcon = o.Sparks(-43, 8, 24);
        // Only for mastered items.
        icon.maxSprite = o.Pic("mark_max", -24, QorItemIcon.MarkBesideCount, 38, 19, 5, "Max");
        icon.endSprite = o.Pic("star", -31, QorItemIcon.MarkBesideCount, 24, 24, 5, "End");
        icon.GrayMask = o.Bit("grey", 0, 0, 100, 100, 5, "Grey");
        icon.Shimmer = o.Bit("shimmer", 0, 0, Side, Side, 3, "Shimmer").Object.Off();
        icon.Shimmer.Fades(.1f, 1, 1.4f).Style = TweenStyle.PingPong;
        // Enabled while the object is still off, so that switching the object on is enough to show
        // the shimmer moving.
        icon.Shimmer.Get<AlphaTween>()!.Enabled = true;
        icon.TargetIcon = o.Art<Sprite>("pennant", -34, 30, 40, 52, 7, "Goal");
        icon.TargetIconTween = o.With<QorTargetItemTweenEvent>(hop => (hop.TargetIcon, hop.TargetIconTweenScale) =
            (icon.TargetIcon, icon.TargetIcon.Object.Grows(new(64, 84, 1), icon.TargetIcon.Transform.LocalScale, .5f, TweenMethod.BounceOut)));
        // In a list of drops, which has no counts.
        icon.boxIcons = [.. Enumerable.Range(0, 3).Select(i => o.Pic("ic_treasurebox01", -34 + i * 30, -34, 30, 30, 7, "Box" + i))];
        // 100 against the picture's 96 leaves a rim of two units on each side.
        icon.SelectFrame = o.Bit("chosen", 0, 0, 100, 100, 1, "Frame");
    }
}
