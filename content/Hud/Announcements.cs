using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>Announcements of a battle: waves, bosses, bonuses of the party, and the hand that shows how to pull.</summary>
internal static class Announcements
{
    /// <summary>Depth in front of the bars and the numbers.</summary>
    const float Z = -100;

    /// <summary>In front of the mask under the pause menu: the kicks there go on, and so does the clock.</summary>
    const float ClockZ = BattleWindows.MaskZ - 5;

    const int WaveText = 4000136, BossLevelText = 2005401;

    /// <summary>From its middle to the last piece of felt.</summary>
    const float HalfTape = 5 * HudArt.WarningTapeStep;

    /// <summary>So far out nothing is seen of the cloth and its gull.</summary>
    const float Outside = 1400;

    public static void Build(SceneObject screen)
    {
        var o = screen.Child("Announcements").At(0, 0, Z);
        var all = o.With<QorBattleSystemGUI>();
        all.waveGUI = Wave(o);
        Warning(all, o.Child("Warning"));
        var party = screen.Edge("BuffEdge", AnchorSide.BottomLeft);
        all.playerBuffGUI = Buffs(party, "PlayerBuffs", 0, 264);
        all.friendBuffGUI = Buffs(party, "FriendBuffs", 1, 264);
        all.npcBuffGUI = Buffs(party, "MemberBuffs");
        all.specialStageDressBuffGUI = Buffs(party, "DressBuffs");
        all.stageGUI = Buffs(party, "StageRule");
        all.deckEffectGUI = [Buffs(party, "DeckEffects0"), Buffs(party, "DeckEffects1")];
        all.buffDispTime = 2;
        all.freeLabel = o.Child("Message").With<QorFreeLabelGUI>(line =>
            line.textLabel = line.Object.Text("Text", "", 0, 72, 28, Ink.Bright, 800, 2));
        all.tutorialGUI = Hand(screen.Edge("Hand", AnchorSide.Bottom));
        all.shortPull = ShortPull(screen.Edge("ShortPull", AnchorSide.Bottom));
        Clock(screen);
        Pointer(screen);
        // Not collected as a window: each part shows and hides itself.
        all.autoColliderOnOff = false;
    }

    /// <summary>Over the ground: it hides neither the missions nor the units, who can be aimed meanwhile.</summary>
    static QorWaveLabelGUI Wave(SceneObject o) => o.Child("Wave").At(-Outside, -236).With<QorWaveLabelGUI>(wave =>
    {
        const float size = 50;
        // So far to the left that the gull is seen whole on an upright screen.
        wave.waveLabel = wave.Object.Text("Text", "", -70, 0, size, Ink.White, 330);
        // Below the words, which are shown for this moment only: nothing flutters unseen.
        var cloth = wave.waveLabel.Object.Child("Cloth").At(0, 0).Scaled(1 / size, 1 / size);
        wave.cloth = cloth.Transform;
        wave.waveLabel.Object.Swings(1.6f, 0.8f);
        cloth.Bare<Sprite>("wave_cloth", (HudArt.WaveRope - HudArt.Margin) / 2, 0, HudArt.WaveClothWidth + HudArt.WaveRope + HudArt.Margin,
            74 + 4 * HudArt.Margin, 0);
        Gull(cloth.Child("Gull").At(HudArt.WaveClothWidth / 2 + HudArt.WaveRope + 48, 8));
        wave.labelInTween = Slide(wave.Object, -Outside, 0, TweenMethod.EaseOut);
        wave.labelOutTween = Slide(wave.Object, 0, Outside, TweenMethod.EaseIn);
        (wave.letterSize, wave.smallLetterSize, wave.songLetterSize, wave.uprightDrop, wave.waitTime) = (size, 30, 40, 176, 1);
        (wave.waveNormalTextId, wave.exBossTextID) = (WaveText, BossLevelText);
        (wave.waveBossColor, wave.waveExBossColor, wave.waveExShipBonusColor) = (Kit.Rgb(0xFFE9A0), Kit.Rgb(0xFFB0A0), Kit.Rgb(0xFFF3A8));
        // The words fade with their cloth.
        wave.Object.With<Panel>();
        (wave.tweenFade, wave.tweenScale) = (wave.Object.Fades(0, 1, .4f), wave.Object.Grows(new(.8f, .8f, 1), Vector3.One, .4f));
        wave.subWaveLabel = Song(o);
        (wave.colorLvDifferenceLow, wave.colorLvDifferenceHigh) = (Kit.Rgb(0xFFD54A), Kit.Rgb(0xFF8A80));
    });

    /// <summary>The sung words, beside the name of whose turn it is and below the coins.</summary>
    static QorSubWaveLabelGUI Song(SceneObject o) => o.Child("Song").With<QorSubWaveLabelGUI>(song =>
    {
        song.fromPos_H = new(224, 440, 0);
        song.toPos_H = new(224, 204, 0);
        song.fromPos_V = new(0, 680, 0);
        song.toPos_V = new(0, 216, 0);
        song.Object.Transform.LocalPosition = song.fromPos_H;
        song.tweenPos = song.Object.Slides(song.fromPos_H, song.toPos_H, .4f);
        var line = song.Object.Child("Line");
        song.tweenScale = line.Grows(Vector3.One, new(1.08f, 1.08f, 1), .7f, TweenMethod.EaseInOut);
        song.tweenScale.Style = TweenStyle.PingPong;
        song.textLabel = line.Text("Words", "", 0, 0, 26, Ink.Bright, 500, 2, Pivot.Top);
        song.tweenAlpha = song.textLabel.Object.Fades(1, 0, .2f);
    });

    static void Gull(SceneObject gull)
    {
        gull.Piece("gull", 0, 0, 92, 50);
        gull.Transform.LocalScale = new(1.35f, 1.35f, 1);
        var shoulder = gull.Child("Shoulder").At(-4, 2);
        shoulder.Piece("gull_wing", -6, 15, 34, 44, 3);
        shoulder.Swings(new(0, 0, 18), new(0, 0, 74), 0.16f);
    }

    static PositionTween Slide(SceneObject o, float from, float to, TweenMethod method)
    {
        var y = o.Transform.LocalPosition.Y;
        return o.Slides(new(from, y, 0), new(to, y, 0), 0.3f, method);
    }

    /// <summary>Two tapes of red felt that run across the screen, and a word between them. Before an extra boss two more lie across.</summary>
    static void Warning(QorBattleSystemGUI all, SceneObject o)
    {
        all.waveBossObject = o.Off();
        all.waveBgSprite = o.Pic("white", 0, 0, 2400, 172, 0, "Band");
        (all.bgColorDefault, all.bgColorShipBonus) = (Kit.Rgb(0x5E1830) with { A = 0.82f }, Kit.Rgb(0x2B1B2E) with { A = 0.82f });
        all.waveBossGUI = [Tape(o, "Upper", 1), Tape(o, "Lower", -1), Tape(o, "Rising", 1, 22), Tape(o, "Falling", -1, -22)];
        all.warningTapeSpriteList = WordsOn(all.waveBossGUI, "Warning", ("WATCH OUT", "注意"));
        all.warningTapeSpriteShipBonusList = WordsOn(all.waveBossGUI, "Treasure", ("TREASURE", "お宝"));
        (all.waveSoundName, all.waveBossSoundName, all.waveBossSoundVolume) = ("P_SE_Wave", "P_SE_Warning", 1);
        (all.waveBossH_Y, all.waveBossV_Y, all.waveBossDispTime) = (86, 86, 1.9f);
        all.waveBossWords = Words("Boss", ("A boss is coming!", "ボスが来る！"));
        all.waveExBossWords = Words("ExtraBoss", ("An extra boss has come!", "おまけのボスが出た！"));
        all.waveShipBonusWords = Words("ShipBonus", ("A room full of tiaras!", "ティアラでいっぱいの部屋！"));

        Label Words(string name, ScreenText text)
        {
            // Narrow enough to grow on an upright screen.
            var words = o.Text(name, text, 0, 2, 46, Ink.Number, 550);
            words.Depth = 6;
            words.Pulse().Enabled = true;
            return words;
        }
    }

    /// <param name="slope">Slope in degrees; 0 for tapes that frame the text.</param>
    static QorWaveBossGUI Tape(SceneObject o, string name, float way, float slope = 0) =>
        o.Child(name).At(0, slope == 0 ? way * 86 : 0, slope == 0 ? 0 : 1).With<QorWaveBossGUI>(tape =>
        {
            (tape.rotationBase, tape.rotationMin, tape.rotationMax) = (slope, slope, slope * 1.2f);
            const float step = HudArt.WarningTapeStep;
            var strip = tape.Object.Child("Strip");
            tape.scrollTransform = strip.Transform;
            // A little too long: no gap is seen between two.
            for (var x = -HalfTape; x <= HalfTape; x += step)
                strip.Bare<Sprite>("warning_tape", x, 0, step + 1, 40 + 2 * HudArt.Margin, 1, "Felt" + x);
            tape.posInTween = strip.Slides(new(way * 2400, 0, 0), Vector3.Zero, 0.35f);
            (tape.posInTween.EventReceiver, tape.posInTween.CallWhenFinished) = (tape.Object, nameof(tape.FinishIn));
            tape.posLoopTween = strip.With<PositionTween>(t =>
            {
                t.From = Vector3.Zero;
                t.To = new(-way * step, 0, 0);
                t.Duration = 1.6f;
                t.Style = TweenStyle.Loop;
                t.Enabled = false;
            });
        });

    /// <summary>The tapes switch them by a sprite, which is a dot under the felt.</summary>
    static Sprite[] WordsOn(QorWaveBossGUI?[] tapes, string name, ScreenText text) => [.. tapes.Select(tape =>
    {
        var dot = tape!.scrollTransform!.Object.Bare<Sprite>("white", 0, 0, 1, 1, 0, name);
        for (var x = -HalfTape; x <= HalfTape; x += HudArt.WarningTapeStep)
            dot.Object.Text("Word" + x, text, x + 18, 1, 22, Ink.White);
        return dot;
    })];

    /// <summary>At the edge, over the heads of the party: the foes are free to be looked at.</summary>
    /// <param name="place">From the left, for two that stand side by side.</param>
    static QorBuffLabelGUI Buffs(SceneObject o, string name, int place = 0, float width = 400) =>
        o.Child(name).At(0, 0, Z).Both(width / 2 + 30 + place * (width + 44), 262, width / 2 + 30 + place * (width + 44), 390)
            .With<QorBuffLabelGUI>(panel =>
            {
                panel.bed = panel.Object.Long("notice", 0, 0, 60, 60, name: "Bed");
                panel.bed.Object.Off();
                panel.bedTween = panel.bed.Object.Fades(0, 1, 0.3f);
                panel.bedMargin = new(HudArt.Margin + 20, HudArt.Margin + 14);
                panel.bed.Pivot = Pivot.Bottom;
                panel.bed.Object.At(0, -panel.bedMargin.Y);
                panel.buffLabel = panel.Object.Text("Text", "", 0, 0, 21, Ink.White, width, 8, Pivot.Bottom);
                // Orange and green as they come are hard to read on plum.
                panel.buffLabel.CodePaleness = .5f;
                panel.buffLabel.Object.Off();
                panel.buffColorTween = panel.buffLabel.Object.With<ColorTween>(t => (t.Duration, t.Enabled) = (0.3f, false));
                panel.buffScaleTween = panel.Object.PopIn();
            });

    static QorBattleTutorialGUI Hand(SceneObject edge) => edge.Child("Finger").With<QorBattleTutorialGUI>(hand =>
    {
        hand.moveTransform = hand.Object.Child("Moving").Transform;
        hand.partsGUI = [hand.moveTransform.Object.Piece("hand_press", 0, 0, 60, 70, 5, "Picture")];
        hand.animeTypeSpriteName = ["hand_press", "hand_free", "hand_free", "hand_press"];
        // A pull is shown from a point below the unit's feet: the finger has to reach its middle.
        hand.animeTypeOffsetPos = [new(-17, 107, -50), new(-13, 99, -50), new(20, -50, -50), new(16, -42, -50)];
        hand.animeTypeSize = [.. Enumerable.Repeat(new Vector3(94, 106, 1), 4)];
        hand.pullBeads = [.. Enumerable.Range(0, 6).Select(i => hand.Object.Piece("bead_gold", 0, 0, 20, 20, 4, "Bead" + i).Transform)];
        // On the ground, where it covers no units.
        hand.pullWords = hand.Object.Child("Words").At(60, 36);
        hand.pullWords.Long("bed", 0, 0, 330, 46);
        hand.pullWords.Text("Text", ("Pull back and let go!", "引っぱって、はなす！"), 0, 1, 26, Ink.White, 290);
    });

    static ShortPullHint ShortPull(SceneObject edge) => edge.With<ShortPullHint>(hint =>
    {
        var words = hint.words = edge.Child("Words").At(0, 0, 2 * Z).Off();
        words.PopIn();
        words.Long("bed", 0, 0, 330, 46);
        hint.farther = words.Text("Text", ("Pull back farther!", "もっと後ろへ引こう！"), 0, 1, 26, Ink.White, 290).Object;
        hint.away = words.Text("Away", ("Pull away from the foes!", "敵と反対のほうへ引こう！"), 0, 1, 26, Ink.White, 290).Object;
    });

    /// <summary>The searched enemy is shown with its face.</summary>
    static void Pointer(SceneObject screen) => screen.Edge("EnemyPointer", AnchorSide.Bottom).With<EnemyPointer>(pointer =>
    {
        var sign = pointer.sign = pointer.Object.Child("Sign").Off();
        sign.Piece("ready", 0, 0, 30, 30, 1, "Plate").Transform.LocalScale *= 1.9f;
        sign.Piece("hush_calm", -1, 1, 44, 40, 2, "Face");
        sign.Piece("beats", 36, 0, 22, 22, 3, "Tip").Transform.LocalScale *= 1.4f;
    });

    static void Clock(SceneObject screen)
    {
        // On the right are the buttons of the skills when the screen is held upright.
        var clock = screen.Edge("ClockEdge", AnchorSide.BottomLeft).Child("Clock").At(100, 36, ClockZ).With<QorBattleStageCrearTimeGUI>();
        clock.Object.Long("bed", 0, 0, 150, 34);
        clock.TimeLabel = clock.Object.Text("Time", "", 0, 1, 22, Ink.White, 130);
        (clock.digitSize, clock.wordSize, clock.closeStart) = (22, 17, true);
        clock.SlidesFrom(0, -120);
    }
}
