/*
 * Makes the template of the screen that shows a received item. Build sets up the shared parts of a
 * reveal first, and the rest hangs onto what it returns: the badge and the gift onto the stage,
 * the panel of facts onto the body, and count, element and level onto the plate. The QorNewItemGet
 * component gets references to all of these, mostly empty, and runs the show from them.
 */
using Vantoria.Content.Hud;
using static Vantoria.Content.Screens.Bells.RevealParts;

namespace Vantoria.Content.Screens.Bells;

/// <summary>How everything is shown that the player gets: each thing before a rosette, with stars, name and panel around it.</summary>
internal static class RevealScreen
{
    const int NewText = 2005250, Gift = 2570001;

    /// <summary>
    /// The initializer runs once, so those who ask for it share one template.
    /// </summary>
    public static Template Template { get; } = BattleWindows.Piece("P_NewItemGet", o =>
    {
        var show = o.With<QorNewItemGet>();
        var (stage, body, plate) = Build(o, show);
        show.MaskObject.Hear(ButtonTrigger.OnClick, show, nameof(show.TapMaskScreen));
        New(show, stage);
        Present(show, stage);
        Facts(show, body.Child("PanelPlace").At(0, 0, WordZ).Both(318, 116, 0, -264));

        // Ends 14 before the plate's edge and lies over the place of the turning level, so the two
        // cannot be read at once.
        show.itemClearanceLabel = plate.Text("Count", "", 206, 0, 32, Ink.Number, 70, pivot: Pivot.Right);
        show.zIcon = plate.Piece("zicon_m_00", -176, 0, 44, 44, 4, "Element");
        (show.atlas01, show.atlas02) = (show.zIcon.Atlas, show.zIcon.Atlas);
        (show.oldLevelLabel, show.newLevelLabel, show.tweenNewLevelLabel) = Flap(plate);
        // Hangs on the parent of the new level, the part that turns, so the percent sign's label
        // flips along with it.
        show.newPercentLabel = show.newLevelLabel.Transform.Parent!.Object.Text("Percent", "", 0, -31, 20, Ink.Number, 80);

        (show.skillPreviewH, show.skillPreviewV) = (SkillShowWindow.OfNewcomer, SkillShowWindow.OfNewcomer);
        show.rankSounds = [.. Enumerable.Range(1, 5).Select(i => "P_SE_Gift_" + i)];
    });

    static void New(QorNewItemGet show, SceneObject stage)
    {
        // The place holds position and depth, and the badge inside is what grows. On the stage it
        // follows the item aside.
        var badge = stage.Child("BadgePlace").At(142, 142, WordZ).Child("Badge").Turned(0, 0, -9);
        badge.Box("badge_new", 0, 0, 118, 54);
        badge.Text("Text", NewText, 0, 2, 28, Ink.White, 96).Says(NewText);
        show.newSpriteTweener = badge.Grows(new(.001f), Vector3.One, .3f, TweenMethod.BounceOut);
    }

    /// <summary>The item that replaces a companion whom the player owns already.</summary>
    static void Present(QorNewItemGet show, SceneObject stage)
    {
        const float z = ToyZ - 130;
        var gift = stage.Child("Gift");
        show.doubleUpIconTweener = gift.Slides(new(700, 260, z), new(0, -20, z), .42f, TweenMethod.EaseIn);
        // Swinging is left to a child, because the slide already moves the gift itself.
        var toy = gift.Child("Toy");
        // Something in it wants to get out.
        toy.Swings(7, .09f);
        // Inside the lambda, toy is the ThingToy and no longer the object.
        show.doubleUpToy = toy.With<ThingToy>(toy => toy.ThingSize = 110);
        show.doubleUpBurst = Scraps(stage.Child("GiftBurst").At(0, -20, z - 10), p => Bursts(p, 30, 24, 520));
        (show.doubleUpGift, show.doubleUpSound) = (Gift, "P_SE_LevelUp");
    }

    static void Facts(QorNewItemGet show, SceneObject place)
    {
        // The texts run from -154 to 154, which leaves a rim of 26 on both sides.
        const float w = 360, left = 26 - w / 2;
        (show.paperRim, show.lineHeight) = (36, 36);
        var panel = place.Child("Panel");
        var paper = panel.Box("paper", 0, 0, w, 180, -10);
        (paper.Pivot, show.paper) = (Pivot.Top, paper);
        // Uses the line height set above: the lines lie at -36, -72, -108, -144 and -180, counted
        // down from the top.
        show.infoLabels = [.. Enumerable.Range(0, 5)
            .Select(i => panel.Text("Fact" + i, "", left, -i * show.lineHeight - 36, 24, width: w - 52, pivot: Pivot.Left))];
        show.cIcon = panel.Child("Carrier").At(w / 2 - 30, 6, -10).Portrait(60);
        // One object for caption, coin and number, so that the price can move to another line as a
        // whole.
        show.priceObject = panel.Child("Price").At(left, 0);
        show.priceObject.Text("Worth", ("Sells for", "売ると"), 0, 0, 21, Ink.Soft, 92, pivot: Pivot.Left);
        show.priceObject.Pic("ic_coin", 112, 0, 26, 26);
        show.labelSellCoin = show.priceObject.Text("Count", "", 133, 0, 21, Ink.Soft, 120, pivot: Pivot.Left);
        show.panel = panel.PopIn(.25f);
    }
}
