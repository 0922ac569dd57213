using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>The strip along the upper edge: the wave's gauge, and below it kicks, drops and coins.</summary>
internal static class StageStrip
{
    const float RowY = -42;

    /// <summary>The gauge's right end from the upper right corner, beside the pause button; held upright the strip lies below the wheel.</summary>
    static readonly Vector3 placeH = new(-165, -37, 0), placeV = new(-90, -262, 0);

    /// <summary>Free at the left of the gauge.</summary>
    const float LeftH = 252, LeftV = 36;

    public static void Build(SceneObject screen)
    {
        var edge = screen.Edge("StageEdge", AnchorSide.TopRight);
        var stage = edge.Child("Stage").With<QorBattleStageGUI>();
        var strip = stage.Object.Child("Strip").At(placeH.X, placeH.Y);
        (stage.stripTransform, stage.stripPlaceH, stage.stripPlaceV) = (strip.Transform, placeH, placeV);
        (stage.gaugeMarginH, stage.gaugeMarginV) = (LeftH - placeH.X, LeftV - placeV.X);

        var leftEnd = strip.Child("LeftEnd").At(-300, 0);
        Gauge(stage, strip, leftEnd);
        Counters(stage, leftEnd.Child("Counters").At(0, RowY));

        var boxes = strip.Child("Boxes").At(-180, RowY);
        (stage.boxTransform, stage.boxWidthH, stage.boxTemplate) = (boxes.Transform, 62, Drop());
        (stage.expAndBoxOffsetH, stage.expAndBoxOffsetV, stage.boxMargin) = (164, 164, 164 + 172);

        var coins = strip.Child("Coins").At(-148, RowY);
        coins.Long("bed", 74, 0, 148, 34);
        coins.Piece("coin", 18, 0, 34, 34);
        (stage.coinTransform, stage.coinStartPositionH, stage.coinStartPositionV) = (coins.Transform, new(-148, RowY, 0), new(-148, RowY, 0));
        stage.coinGUI = coins.Number("Count", 134, 1, 22, Pivot.Right, Ink.Number);
        // Coins fly in from everywhere: the number flashes while it counts.
        var count = stage.coinGUI.label!;
        stage.coinGUI.colTween = count.Object.With<ColorTween>(flash =>
        {
            flash.From = count.Color;
            flash.To = Kit.Rgb(0xFFFFFF);
            flash.Duration = .12f;
            flash.Enabled = false;
        });

        strip.Piece("pennant", 20, -2, 112, 58, 4);
        strip.Text("WaveWord", ("WAVE", "ウェーブ"), 20, 13, 15, Ink.White, 90).Depth = 5;
        stage.waveLabel = strip.Text("Wave", "", 20, -7, 24, Ink.White, 84);
        stage.waveLabel.Depth = 5;

        var damage = Damage(stage, screen.Edge("DamageEdge", AnchorSide.BottomLeft).Child("Damage").At(258, 36));
        stage.DamageStockLabel = strip.Text("DamageTaken", "", -12, -78, 20, Ink.Bright, pivot: Pivot.Right);
        stage.DamageStockLabel.Object.Off();
        var news = News(stage, screen.Edge("NewsEdge", AnchorSide.Bottom));
        stage.SlidesFrom(0, 370);
        stage.myWidgets = [.. stage.myWidgets!, .. news, .. damage];
    }

    static Template Drop() => HudKit.Template("Drop", o =>
    {
        var drop = o.With<QorBattleDropItemDispGUI>();
        drop.offsetTransform = o.Child("Offset").Transform;
        drop.iconSprite = drop.offsetTransform.Object.Pic("ic_treasurebox01", 16, 0, 34, 34, name: "Icon");
        drop.numberGUI = drop.offsetTransform.Object.Number("Count", 33, -6, 19, Pivot.Left, Ink.Bright);
    });

    static void Gauge(QorBattleStageGUI stage, SceneObject strip, SceneObject leftEnd)
    {
        const float height = 17, rim = 2 * (HudArt.GaugeRim + HudArt.Margin);
        // A parent of its own, because the gauge moves it to its left end.
        var board = strip.Child("Board").At(-300, 0);
        var frame = board.Long("gauge", -rim / 2, 0, 120, 34, 0, "Frame");
        frame.Pivot = Pivot.Left;
        var lost = board.Fill("Lost", 0, height, 0xF2E4D8);
        var left = board.Fill("Left", 0, height, 0xE8473F, 2);
        stage.hpGUI = strip.Child("Gauge").With<QorBattleHpGUI>(gauge =>
        {
            (gauge.hpSliderTransform, gauge.labelObjectTransform, gauge.messageBoardTransform) =
                (gauge.Transform, leftEnd.Transform, board.Transform);
            gauge.nameLabel = leftEnd.Text("Name", "", 150, 1, 17, Ink.White);
            gauge.hpAnimation = Bar(gauge.Object, "Bar", left);
            (gauge.hpAnimation.hpFrame, gauge.hpAnimation.hpFrameRim) = (frame.Transform, rim);
        });
        stage.hpGUISecondAnimation = Bar(strip, "SecondBar", lost);
        stage.reactionTotalHPGaugeTemplate = ReactionGauge.Template();
        Presents(stage, strip);
    }

    /// <summary>In place of the gauge while there is an anniversary.</summary>
    static void Presents(QorBattleStageGUI stage, SceneObject strip)
    {
        const int count = 6;
        const float rim = 2 * (HudArt.GaugeRim + HudArt.Margin), size = 40;
        var o = stage.anniv17Object = strip.Child("Presents").Off();
        stage.anniv17Covered = 40;
        var frame = o.Long("gauge", -rim / 2, 0, 120, 34, 0, "Frame");
        frame.Pivot = Pivot.Left;
        var bar = stage.hpGUI!.anniv17HpAnimation = Bar(o, "Bar", o.Fill("Opened", 0, 17, 0xFFC63E));
        (bar.hpFrame, bar.hpFrameRim) = (frame.Transform, rim);
        stage.anniv17PresentBox = [.. Enumerable.Range(0, count).Select(i =>
            o.Pic("ic_presentbox09", 0, 3, size, size, 4, "Present" + i).Object
                .Grows(new(size, size, 1), new(size * 1.5f, size * 1.5f, 1), 0.45f, TweenMethod.BounceIn))];
        stage.anniv17Partitions = [.. Enumerable.Range(1, count - 1).Select(i =>
        {
            var line = o.Pic("white", 0, 0, 2, 17, 2, "Line" + i);
            line.Color = Kit.Rgb(0x8A5A3A);
            return line.Transform;
        })];
        stage.anniv17SpriteTemplate = HudKit.Template("FlyingPrize", prize =>
            prize.With<FlyingPrize>().picture = prize.Pic("ic_treasurebox01", 0, 0, 1, 1, 7));
    }

    static QorBattleHpAnimation Bar(SceneObject o, string name, SlicedSprite fill) => o.Child(name).With<QorBattleHpAnimation>(bar =>
    {
        bar.hpSlider = bar.Object.With<Slider>(s => (s.Foreground, s.FullSize, s.Value) = (fill.Transform, new(300, fill.Transform.LocalScale.Y), 1));
        bar.hpForeground = fill.Transform;
        bar.smallestSeen = .04f;
    });

    /// <summary>Kicks and the coins that were taken take turns in one place.</summary>
    static void Counters(QorBattleStageGUI stage, SceneObject o)
    {
        o.Long("bed", 72, 0, 144, 34);
        stage.kickTransform = o.Child("Kicks").Transform;
        stage.labelKick = o.Text("Caption", ("Kick", "キック"), 14, 1, 18, Ink.White, 62, pivot: Pivot.Left);
        stage.crownTransform = o.Child("Crowns").Transform;
        stage.crownTransform.Object.Text("Caption", ("Coins", "コイン"), 14, 1, 18, Ink.White, 60, pivot: Pivot.Left);
        stage.tiaraSprite = stage.crownTransform.Object.Pic("star", -14, 1, 28, 28, name: "Tiara");
        stage.labelNumberGUI = o.Number("Count", 78, 1, 22, Pivot.Left, Ink.Number);
        stage.labelNumberGUITweenScale = stage.labelNumberGUI.sclTween;
        stage.lableMaxTransform = o.Child("Most").Transform;
        stage.labelMax = stage.lableMaxTransform.Object.Text("Text", "", 94, 0, 18, Ink.White, pivot: Pivot.Left);

        stage.defLabelKickPos = new(14, 1, 0);
        (stage.defLabelNowPos, stage.defLabelNowScale) = (new(78, 1, 0), new(22, 22, 1));
        (stage.tiaraLabelNowPos, stage.tiaraLabelNowScale) = (new(78, 1, 0), new(22, 22, 1));
        (stage.defLabelMaxPos, stage.defLabelMaxScale) = (new(94, 0, 0), new(18, 18, 1));
        (stage.tiaraLabelMaxPos, stage.tiaraLabelMaxScale) = (new(94, 0, 0), new(18, 18, 1));
    }

    /// <summary>All that counts in a trial, so it is large. On the ground, where other battles have their clock: below the gauge it would hide signs.</summary>
    static IEnumerable<Widget> Damage(QorBattleStageGUI stage, SceneObject o)
    {
        stage.damageTransform = o.Transform;
        // The boss's name hangs beside it.
        o.Long("bed", -122, 0, 244, 38);
        o.Text("Caption", ("Damage", "ダメージ"), -230, 1, 18, Ink.White, 80, pivot: Pivot.Left);
        stage.labelNumberDamageGUI = o.Number("Count", -14, 1, 25, Pivot.Right, Ink.Number);
        o.Off();
        return o.GetAllBelow<Widget>(inactive: true);
    }

    /// <summary>Stays when the strip slides away: some news comes after the last blow.</summary>
    static IEnumerable<Widget> News(QorBattleStageGUI stage, SceneObject edge)
    {
        // On the ground, where it hides neither units nor their bars; beside the buttons of the skills on a screen that lies, above them on one
        // that stands.
        var message = edge.Child("News").Both(-40, 0, 0, 0).Child("Message").At(0, 0, -30);
        stage.exMessageObject = message;
        stage.exMessageTransform = message.Transform;
        (stage.exMessageH, stage.exMessageV) = (34, 142);
        message.Long("bed", 0, 0, 420, 38);
        stage.exMessageLabel = message.Text("Text", "", 0, 1, 20, Ink.White, 390);
        return message.GetAllBelow<Widget>(inactive: true);
    }
}
