/*
 * Lays out the whole show and hands its tweens, pictures and effect paths to one component, which
 * plays them. A dark mask lies behind a body that holds the card, ribbon, gift, stars and hint, so
 * a single tween on the body can carry everything but the mask away. The cheers hang on the root
 * and stay behind as well.
 */
using Vantoria.Content.Screens;
using Vantoria.Content.Screens.Bells;
using Vantoria.Content.Skills;

namespace Vantoria.Content.Hud;

/// <summary>Fills the screen with the gift for all missions of a stage.</summary>
internal static class GiftShow
{
    /// <summary>Depth in front of its window.</summary>
    const float MaskZ = -30, Z = -40;

    /// <summary>
    /// The number of stars also sets the length of the list of cheers, so both grow together.
    /// </summary>
    const int Stars = 9, StarStep = 42;

    public static Template Template() => BattleWindows.Piece("P_TicketGet", o =>
    {
        var show = o.With<QorTicketGetPerform>();
        var mask = o.Pic("white", 0, 0, 3000, 3000, name: "Mask").Object.At(0, 0, MaskZ);
        // Starts fully transparent, which matches the start of the fade to 0.72 below.
        mask.Get<Sprite>()!.Color = Kit.Rgb(0x2B1B2E) with { A = 0 };
        mask.With<BoxCollider>();
        (show.MaskObject, show.MaskObjectTween) = (mask, mask.Fades(0, 0.72f, 0.3f));

        var body = o.Child("Body").At(0, 0, Z);
        // Both ends repeat Z because the slide sets the whole position; without it the body would
        // lose its place in front of the mask.
        show.endMoveTweener = body.Slides(new(0, 0, Z), new(0, 1100, Z), 0.45f, TweenMethod.EaseIn);
        var card = body.Child("Card");
        show.messageGetOfItemSprite = card.Box("paper", 0, -16, 430, 350, -10);
        // The card comes from the right and the ribbon from the left, both in 0.35 seconds, so
        // they meet.
        show.messageGetOfItemTweener = card.SlideIn(1400, 0, 0.35f);
        var ribbon = body.Child("Ribbon").At(0, 178);
        show.messageItemSprite = ribbon.Box("ribbon", 0, 0, 420, 78, 5);
        ribbon.Text("Text", ("All three stars!", "星三つ達成！"), 0, 7, 34, Ink.Title, 290).Depth = 6;
        show.messageItemTweener = ribbon.SlideIn(-1400, 0, 0.35f);

        var thing = body.Child("Thing").At(0, 44);
        thing.Box("slot", 0, 0, 164, 164);
        show.itemIconTweener = thing.PopIn(0.22f);
        // The picture and its sparks hang on this inner object, so it can be moved or scaled apart
        // from the slot and its pop.
        show.itemIconTransform = thing.Child("Place").Transform;
        show.itemIconSprite = show.itemIconTransform.Object.Pic("", 0, 0, 148, 148, name: "Picture");
        show.SubIcon = show.itemIconTransform.Object.Sparks(-60, -10, 22);
        show.itemClearanceLabel = thing.Text("Amount", "", 76, -60, 60, Ink.Number, pivot: Pivot.Right);
        show.itemClearanceLabel.Depth = 6;
        var mark = body.Child("New").At(-86, 122);
        mark.Box("ribbon", 0, 0, 130, 46, 7);
        var words = mark.Text("Text", 2005250, 0, 4, 22, Ink.Number, 90).Says(2005250);
        words.Depth = 8;
        show.newSpriteTweener = mark.PopIn();
        show.goOnHint = body.GoOnHint().At(0, -232);
        show.itemNameLabel = card.Text("Name", "", 0, -72, 28, Ink.Body, 380);

        // All stars are built on the same spot; the component gets the distance between them. A
        // full row of nine spans 8 * 42 = 336 between the outer centres, which fits the card's
        // 430.
        show.starObjects = [.. Enumerable.Range(0, Stars).Select(i => body.Child("Star" + i).At(0, -126))];
        // Made from the list of objects, as the flashes are made from this one, so the same index
        // means the same star in all three.
        show.StarSprite = [.. show.starObjects.Select(star => star!.Piece("ic_itemget_star", 0, 0, 44, 44, 6, "Picture"))];
        foreach (var star in show.starObjects)
        {
            star!.Grows(new(0.001f), Vector3.One, 0.25f, TweenMethod.BounceOut);
            star!.With<QorSkillManager2>();
        }
        show.starSkillAssetPath = CommonSkills.Star;
        show.Rank8StarFlash = [.. show.StarSprite.Select(RevealParts.Flash)];
        (show.starDistance, show.starPopInterval_s) = (StarStep, 0.12f);
        (show.soundEndAssetPath, show.soundEndVolume) = (ButtonSounds.Yes, 1);

        // Cheers from three stars on, and more for new items.
        show.rankSkillManager = o.Child("Cheers").With<QorSkillManager2>();
        // The index starts at zero: 0 and 1 stand for one and two stars and get an empty path, 2
        // to 8 get the burst.
        show.rankSkillAssetPath = [.. Enumerable.Range(0, Stars).Select(rank => rank < 2 ? "" : GiftCheers.Burst)];
        // Ranks 6 to 9 share the rain, while the toll is added only from rank 7.
        show.Rank6SkillAssetPathBG = show.Rank7SkillAssetPathBG = show.Rank8SkillAssetPathBG = show.Rank9SkillAssetPathBG = GiftCheers.Rain;
        show.Rank7SkillAssetPathObj = show.Rank8SkillAssetPathObj = show.Rank9SkillAssetPathObj = GiftCheers.Toll;
    });
}
