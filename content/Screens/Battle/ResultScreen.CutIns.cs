/*
 * Builds the two cut-ins of the result screen, for a new level and for a mastered item, and the
 * dark sheet behind them. Parts makes what they share: a title that comes from the left and a card
 * that comes from the right, with Ways giving both a tween in and a tween out. CutIns then adds
 * the gains to the card that Parts returns: one pair of lines for a new level, four layouts for
 * mastered items. It also reads fields that Parts has filled, so Parts has to run first.
 */
using MasterLayout = Vantoria.Game.Battle.Results.QorBattleResultMasterController.MasterLayout;

namespace Vantoria.Content.Screens.Battle;

// Great moments: they come from one side and leave to the other.
internal static partial class ResultScreen
{
    const float Beside = 1400;

    /// <summary>
    /// The code that shows a mastered item sets its stars farther right than others: so far left, their captions stay clear of the gains.
    /// </summary>
    const float MasterLines = -45;

    /// <summary>Lies between them and the pages.</summary>
    static void Mask(QorBattleResultCutInController cutIns) => cutIns.mask = cutIns.Object.Child("Mask", mask =>
    {
        // Starts invisible and fades to 0.6. Its depth is -1200 + 50 = -1150: behind the cut-ins,
        // but in front of the pages at -20.
        var sheet = mask.Pic("white", 0, 0, 3000, 3000);
        (sheet.Color, sheet.Alpha) = (Kit.Rgb(0x2B1B2E), 0);
        // Keeps touches from the pages as long as the mask is switched on.
        mask.Child("Touch").TakesAllTouches();
        cutIns.maskTween = sheet.Object.Fades(0, 0.6f, 0.25f);
    }).At(0, 0, 50).Off();

    static void CutIns(QorBattleResultCutInController cutIns, QorBattleResultController page)
    {
        var o = cutIns.Object;
        var levelUp = o.Child("LevelUp").With<QorBattleResultLevelUpController>();
        var status = Parts(levelUp, page, 2005246);
        levelUp.levelLabel = status.Text("Level", "", 45, 56, 34, Ink.Number);
        (levelUp.attackIcon, levelUp.attackLabel) = Line(status, 2005243, -4);
        (levelUp.hpIcon, levelUp.hpLabel) = Line(status, 2005244, -54);
        cutIns.levelUpController = levelUp;

        var master = o.Child("Master").With<QorBattleResultMasterController>();
        status = Parts(master, page, 2005247);
        // Parts has already made the face; here it gets a holder at MasterLines, in line with the
        // layouts.
        master.characterIcon!.Transform.AttachTo(status.Child("Left").At(MasterLines, 0).Transform);
        // The order is that of the columns on the experience page: weapon, accessory, dress,
        // goods. The array carries no names, so the position is what tells them apart.
        master.layouts = [.. ((string[])["Weapon", "Accessory", "Dress", "Goods"]).Select(name => Layout(status.Child(name).At(MasterLines, 0)))];
        (master.posYIcon, master.posYLabel) = ([-30, -14, -54], [-30, -14, -54]);
        master.SubParam = status.Sparks(36, 84, 22);
        (master.soundAssetPath, master.statusTweenController.MaxSprite, master.statusTweenController.EndSprite) =
            ("P_SE_Gift_3", status.Pic("mark_max", -38, 96, 46, 23, 5, "Max"), status.Pic("star", -38, 96, 32, 32, 5, "End"));
        cutIns.masterController = master;
        // The same controller that moves the card in and out; Parts has set it.
        cutIns.MasterResultTweenController = master.statusTweenController;
    }

    /// <summary>A title and a card below it, each with its own way in and out.</summary>
    static SceneObject Parts(ResultCutIn cutIn, QorBattleResultController page, int title)
    {
        var heading = cutIn.Object.Child("Title").At(-Beside, 130);
        heading.Box("ribbon", 0, 0, 460, 84);
        heading.Text("Text", title, 0, 8, 44, Ink.Title, 320).Says(title);
        Hero(heading.Child("Hero").At(0, 36), 42);
        // Ways reads the height from the part, so the part has to be placed before. The title goes
        // from (-1400, 130) over (0, 130) to (1400, 130), the card the other way at -30.
        cutIn.titleTweenController = Ways(heading, -Beside);

        var status = cutIn.Object.Child("Status").At(Beside, -30);
        status.Box("paper", 0, 0, 540, 236, -10);
        cutIn.statusTweenController = Ways(status, Beside);
        // The end of the card's way out tells the cut-in that it has closed. The title's tween
        // gets no receiver here, as it takes the same 0.25 seconds.
        var leaves = cutIn.statusTweenController.closeTween!;
        (leaves.EventReceiver, leaves.CallWhenFinished) = (cutIn.Object, nameof(cutIn.closed));
        status.Box("pill", 0, -253, 240, 40, name: "Hint").Alpha = 0.9f;
        status.Text("HintText", 2095212, 0, -252, 20, Ink.White, 220).Says(2095212);
        cutIn.characterIcon = status.Child("Face").At(-205, 40).Portrait(84);

        (cutIn.ResultController, cutIn.targetAttack, cutIn.targetHp) = (page, page.abilityAttack!.Transform, page.abilityHeart!.Transform);
        (cutIn.soundAssetPath, cutIn.soundEndAssetPath) = ("P_SE_LevelUp", ButtonSounds.Yes);
        return status;
    }

    static QorBattleResultTweenController Ways(SceneObject part, float from)
    {
        var y = part.Transform.LocalPosition.Y;
        return part.With<QorBattleResultTweenController>(ways =>
        {
            ways.openTween = Way(new(from, y, 0), new(0, y, 0), TweenMethod.EaseOut);
            ways.closeTween = Way(new(0, y, 0), new(-from, y, 0), TweenMethod.EaseIn);
        });

        PositionTween Way(Vector3 start, Vector3 end, TweenMethod method) =>
            part.Slides(start, end, 0.25f, method);
    }

    static MasterLayout Layout(SceneObject o)
    {
        // o stands at MasterLines, -45, so adding 45 brings the frame and the picture back to the
        // middle of the card.
        o.Box("slot", -MasterLines, 62, 84, 84);
        // Both gains are built at height 0; the controller gets their heights separately, as
        // posYIcon and posYLabel.
        var (attackIcon, attackLabel) = Line(o, 2005243, 0, MasterLines);
        var (hpIcon, hpLabel) = Line(o, 2005244, 0, MasterLines);
        return new()
        {
            root = o,
            icon = o.Pic("", -MasterLines, 62, 74, 74, name: "Picture"),
            attackIcon = attackIcon,
            attackLabel = attackLabel,
            hpIcon = hpIcon,
            hpLabel = hpLabel,
        };
    }

    /// <summary>A gain, and the star that will carry it. The player's face stands before them.</summary>
    static (QorResultIcon Star, Label Text) Line(SceneObject o, int caption, float y, float left = 0)
    {
        var star = o.Child("Star" + caption, s => s.With<QorResultIcon>(icon =>
        {
            s.Pic("star", 0, 0, 40, 40);
            s.Text("Caption", caption, 26, 0, 20, Ink.Soft, 84, pivot: Pivot.Left).Says(caption);
            icon.movePrefab = Flight();
        })).At(-132, y).Get<QorResultIcon>()!;
        // Taking left off keeps the number at the same place of the card: 112 for a new level, and
        // 112 + 45 = 157 in a layout that itself stands at -45. The star does move along, from
        // -132 to -177.
        return (star, o.Text("Gain" + caption, "", 112 - left, y, 26, Ink.Body, 260));
    }
}
