using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>What the battle has to say: waves, bosses, what strengthens the party, and the hand that shows how to pull.</summary>
internal static class Announcements
{
    /// <summary>Before the bars and the numbers.</summary>
    const float Z = -100;

    const int WaveText = 4000136, BossLevelText = 2005401;

    /// <summary>So far out nothing is seen of a ribbon.</summary>
    const float Outside = 1400;

    public static void Build(SceneObject screen)
    {
        var o = screen.Child("Announcements").At(0, 0, Z);
        var all = o.With<QorBattleSystemGUI>();
        all.waveGUI = Wave(o);
        Warning(all, o.Child("Warning"));
        all.playerBuffGUI = Buffs(o, "PlayerBuffs", -1);
        all.friendBuffGUI = Buffs(o, "FriendBuffs", 1);
        all.npcBuffGUI = Buffs(o, "MemberBuffs");
        all.specialStageDressBuffGUI = Buffs(o, "DressBuffs");
        all.stageGUI = Buffs(o, "StageRule");
        all.deckEffectGUI = [Buffs(o, "DeckEffects0"), Buffs(o, "DeckEffects1")];
        all.freeLabel = o.Child("Message").With<QorFreeLabelGUI>(line => line.textLabel = line.Object.Text("Text", "", 0, 128, 28, Ink.White, 800, 2));
        all.tutorialGUI = Hand(screen.Edge("Hand", AnchorSide.Bottom));
        Clock(screen);
        // Not collected as a window: each part shows and hides itself.
        all.autoColliderOnOff = false;
    }

    /// <summary>Over the ground: it hides neither the missions nor who waits in the wave.</summary>
    static QorWaveLabelGUI Wave(SceneObject o) => o.Child("Wave").At(-Outside, -236).With<QorWaveLabelGUI>(wave =>
    {
        var ribbon = wave.Object;
        ribbon.Box("ribbon", 0, 0, 620, 108);
        wave.waveLabel = ribbon.Text("Text", "", 0, 10, 54, Ink.Title, 440);
        wave.labelInTween = Slide(ribbon, -Outside, 0, TweenMethod.EaseOut);
        wave.labelOutTween = Slide(ribbon, 0, Outside, TweenMethod.EaseIn);
        (wave.letterSize, wave.songLetterSize, wave.waitTime) = (54, 40, 1);
        (wave.waveNormalTextId, wave.exBossTextID) = (WaveText, BossLevelText);
        (wave.waveBossColor, wave.waveExBossColor, wave.waveExShipBonusColor) = (Kit.Rgb(0xFFE9A0), Kit.Rgb(0xFFB0A0), Kit.Rgb(0xFFF3A8));
        (wave.colorLvDifferenceLow, wave.colorLvDifferenceHigh) = (Kit.Rgb(0xFFD54A), Kit.Rgb(0xFF8A80));
    });

    static PositionTween Slide(SceneObject o, float from, float to, TweenMethod method)
    {
        var y = o.Transform.LocalPosition.Y;
        return o.With<PositionTween>(t => (t.From, t.To, t.Duration, t.Method, t.Enabled) = (new(from, y, 0), new(to, y, 0), 0.3f, method, false));
    }

    /// <summary>Two tapes of red felt that run across the screen, and a word between them.</summary>
    static void Warning(QorBattleSystemGUI all, SceneObject o)
    {
        all.waveBossObject = o.Off();
        all.waveBgSprite = o.Pic("white", 0, 0, 2400, 130, 0, "Band");
        (all.bgColorDefault, all.bgColorShipBonus) = (Kit.Rgb(0x7A1420) with { A = 0.45f }, Kit.Rgb(0x2B1B2E) with { A = 0.45f });
        all.waveBossGUI = [Tape(o, "Upper", 1), Tape(o, "Lower", -1)];
        (all.waveBossSoundName, all.waveBossSoundVolume) = ("P_SE_Warning", 1);
        (all.waveBossH_Y, all.waveBossV_Y, all.waveBossDispTime) = (86, 86, 1.9f);
        o.Text("Word", ("Something big is coming!", "大きな影が近づく!"), 0, 2, 46, Ink.Number, 860);
    }

    static QorWaveBossGUI Tape(SceneObject o, string name, float way) => o.Child(name).At(0, way * 86).With<QorWaveBossGUI>(tape =>
    {
        const float step = 220, half = 1100;
        var strip = tape.Object.Child("Strip");
        tape.scrollTransform = strip.Transform;
        strip.Pic("white", 0, 0, 2 * half + step, 38, 1, "Felt").Color = Kit.Rgb(0xD8383E);
        for (var x = -half; x <= half; x += step)
            strip.Text("Word" + x, ("WATCH OUT", "ちゅうい"), x, 1, 22, Ink.White);
        tape.posInTween = strip.With<PositionTween>(t =>
            (t.From, t.To, t.Duration, t.Method, t.Enabled) = (new(way * 2400, 0, 0), Vector3.Zero, 0.35f, TweenMethod.EaseOut, false));
        (tape.posInTween.EventReceiver, tape.posInTween.CallWhenFinished) = (tape.Object, nameof(tape.FinishIn));
        tape.posLoopTween = strip.With<PositionTween>(t =>
            (t.From, t.To, t.Duration, t.Style, t.Enabled) = (Vector3.Zero, new(-way * step, 0, 0), 1.6f, TweenStyle.Loop, false));
    });

    /// <summary>High in the sky, where the first kicks pass below them, and beside the sign of whose turn it is.</summary>
    /// <param name="side">-1 and 1 for two that stand side by side.</param>
    static QorBuffLabelGUI Buffs(SceneObject o, string name, int side = 0) => o.Child(name).Both((side == 0 ? 0 : 90) + 150 * side, 176, 150 * side, 330).With<QorBuffLabelGUI>(panel =>
    {
        panel.buffLabel = panel.Object.Text("Text", "", 0, 0, 20, Ink.White, side == 0 ? 560 : 290, 8);
        // Its own colours are as bright as the sky behind them.
        panel.buffLabel.EffectSize = 0.1f;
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
        hand.animeTypeOffsetPos = [new(-20, 116, -50), new(-16, 108, -50), new(16, -42, -50), new(12, -34, -50)];
        hand.animeTypeSize = [.. Enumerable.Repeat(new Vector3(78, 88, 1), 4)];
    });

    static void Clock(SceneObject screen)
    {
        var clock = screen.Edge("ClockEdge", AnchorSide.BottomRight).Child("Clock").At(-100, 36).With<QorBattleStageCrearTimeGUI>();
        clock.Object.Long("bed", 0, 0, 150, 34);
        clock.TimeLabel = clock.Object.Text("Time", "", 0, 1, 22, Ink.White, 130);
        (clock.digitSize, clock.wordSize, clock.closeStart) = (22, 17, true);
        clock.SlidesFrom(0, -120);
    }
}
