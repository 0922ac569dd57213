/*
 * Builds the scene for many upgrades at once and hands its parts to
 * QorItemEquipUpgradeCutInController. Template makes mask, headline and hint, Forge adds anvil,
 * belt and hammer, and Card adds the summary, all writing into the same controller. Headline,
 * forge and card hang under Body, so the leaving slide takes them away together. PlayersGrowth
 * also serves the window of the jar.
 */
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Upgrade.Hammer;
using static Vantoria.Content.Screens.Bells.RevealParts;

namespace Vantoria.Content.Screens.Loft;

/// <summary>The animation of many upgrades: the items move past the anvil, and a card sums up the gain.</summary>
internal static class HammerShow
{
    /// <summary>
    /// Number of icons built on the belt in advance; the controller receives just these.
    /// </summary>
    const int Most = 30;

    /// <summary>
    /// Distance between icons. The controller gets the same number, so spacing and movement of the
    /// belt agree.
    /// </summary>
    const float Pitch = 104;

    public static Template Template { get; } = BattleWindows.Piece("P_HammerShow", o =>
    {
        var show = o.With<QorItemEquipUpgradeCutInController>();
        var mask = o.Pic("white", 0, 0, 3000, 3000, -20, "Mask").Object.At(0, 0, 40);
        mask.With<BoxCollider>();
        mask.Get<Sprite>()!.Color = Kit.Rgb(0x170B33) with { A = 0 };
        show.mask = mask.Fades(0, .92f, .3f);

        var body = o.Child("Body");
        show.leaving = body.Slides(Vector3.Zero, new(0, 1100, 0), .4f, TweenMethod.EaseIn);
        // The place holds the position for either way of holding the device, and the child slides
        // to zero within it. A slide on the place itself would pull the ribbon to the middle of
        // the body.
        var ribbon = body.Child("HeadlinePlace").Both(0, 252, 0, 400).Child("Headline");
        ribbon.Box("ribbon", 0, 0, 460, 74);
        ribbon.Text("Text", 2095648, 0, 6, 34, Ink.Title, 330).Says(2095648);
        show.headline = ribbon.Slides(new(-1300, 0, 0), Vector3.Zero, .35f);
        Forge(show, body.Child("Forge").Both(0, 56, 0, 150));
        Card(show, body.Child("CardPlace").At(0, 0, WordZ).Both(0, -136, 0, -150));
        // The hint hangs on the root, not on Body, so it does not slide away with the rest.
        show.goOnHint = o.GoOnHint().At(0, 0, WordZ).Both(0, -290, 0, -510);
    });

    static void Forge(QorItemEquipUpgradeCutInController show, SceneObject o)
    {
        o.Art<Sprite>("anvil", 0, -92, 250, 170, 1);
        (show.Belt, show.Pitch) = (o.Child("Belt").At(0, 26, -20), Pitch);
        // Icon i stands at i * 104: the first at 0, the second at 104, the last at 3016.
        show.Things = [.. Enumerable.Range(0, Most).Select(i => show.Belt.Child("Thing" + i).At(i * Pitch, 0).With<IconPlace>())];
        var light = o.Child("Flash").At(0, 26).Light("halo", 230, -60, 8);
        light.Alpha = 0;
        show.flash = light.Object.Fades(1, 0, .22f);
        var arm = o.Child("Arm").At(128, 14, ToyZ);
        // The arm turns about its own origin and the toy hangs away from it, so the toy swings in
        // an arc. Turned by 52 degrees, (-58, 74) becomes about (-94, 0): the hammer comes down to
        // the left, onto the belt. The tween is off at first, or the hammer would strike at once.
        show.hammer = arm.With<RotationTween>(t =>
        {
            t.From = new(0, 0, 0);
            t.To = new(0, 0, 52);
            t.Duration = .05f;
            t.Method = TweenMethod.EaseIn;
            t.Enabled = false;
        });
        show.hammerToy = arm.Child("Toy").At(-58, 74).With<ThingToy>(toy => toy.ThingSize = 140);
        show.sparks = Scraps(o.Child("Sparks").At(0, 20, ToyZ - 10), p => Bursts(p, 20, 5, 480));
        (show.strikeSound, show.cardSound) = ("P_SE_Hit_Weak_1", "P_SE_LevelUp");
    }

    static void Card(QorItemEquipUpgradeCutInController show, SceneObject o)
    {
        // Of 520, 456 remain for the contents, which leaves 32 at either side.
        const float w = 520, inner = w - 64;
        var card = o.Child("Card");
        card.Box("paper", 0, 0, w, 224, -10);
        show.Attack = card.Change("Attack", ("Attack", "攻撃"), 0, 70, inner, 0);
        show.HP = card.Change("HP", "HP", 0, 30, inner, 0);
        show.Experience = PlayersGrowth(card.Child("Player").At(0, -40), inner);
        show.card = card.PopIn(.25f);
    }

    /// <summary>The player's level, and the gauge of his own experience.</summary>
    public static QorItemEquipUpgradeExpUpController PlayersGrowth(SceneObject o, float w) => o.With<QorItemEquipUpgradeExpUpController>(player =>
    {
        o.Text("Caption", ("Your level", "主人公レベル"), -w / 2, 16, 20, Ink.Soft, w * .4f, pivot: Pivot.Left);
        var level = o.Child("Level").At(w / 2 - 30, 16);
        player.levelLabel = level.Text("Text", "", 0, 0, 30, Ink.Body, 70);
        // The tween sits on the parent of the number, which stands at its origin, so the number
        // shrinks from 1.6 about its own middle.
        player.levelTween = level.Grows(new(1.6f), Vector3.One, .3f, TweenMethod.BounceOut);
        player.CharaEXPBar = o.Growth("Gauge", 0, -18, w, 0x5BC466, 0, 0, 24);
        player.expLabel = o.Text("Numbers", "", 0, -17, 18, Ink.White, w - 40);
        // Lifts the numbers over the gauge they lie on.
        player.expLabel.Depth = 6;
        player.levelSound = "P_SE_LevelUp";
    });
}
