/*
 * Puts one manager on the battle screen and hands it a template for the balloons. Nothing of a
 * balloon is built into the screen itself; the template carries the box, tail, text and mood sign,
 * along with the measures for the other kinds of box.
 */
namespace Vantoria.Content.Hud;

/// <summary>Speech balloons of the units.</summary>
internal static class Balloons
{
    /// <summary>Depth in front of the bars, and behind the windows.</summary>
    const float Z = -90;

    public static void Build(SceneObject screen) =>
        screen.Child("Balloons").At(0, 0, Z).With<QorBattleChatManager>(all => all.m_BattleChatGUITemplate = Balloon());

    static Template Balloon() => HudKit.Template("Balloon", o =>
    {
        var balloon = o.With<QorBattleChatGUI>();
        balloon.m_DialogBoxSprite = o.Long("speech", 0, 0, 160, 54, 0, "Box");
        balloon.m_PointSprite = o.Piece("speech_tail", 0, 0, 26, 30, 1, "Tail");
        balloon.m_TextLabel = o.Text("Text", "", 0, 1, 24, Ink.Body);
        balloon.m_BalloonEmotionSprite = o.Piece("mood_happy", 0, 0, 34, 34, 4, "Mood");
        // Read back from the transform rather than written as 34, because Piece adds the margin
        // for the shadow on both sides. This must stay after the sign is built.
        balloon.m_BalloonEmotionOriginalLocalScale = balloon.m_BalloonEmotionSprite.Transform.LocalScale;
        balloon.m_TBalloonEmotionScale = balloon.m_BalloonEmotionSprite.Object.With<ScaleTween>(swell =>
            (swell.Method, swell.Enabled) = (TweenMethod.EaseOut, false));
        // Both tweens of the sign are built disabled, so neither runs by itself when a balloon is
        // created.
        balloon.m_TBalloonEmotionPosition = balloon.m_BalloonEmotionSprite.Object.With<PositionTween>(drop =>
            (drop.Duration, drop.Method, drop.Enabled) = (0.3f, TweenMethod.EaseIn, false));
        // By kind: none, with a tail, at the lower edge, there without a box, without a tail.
        balloon.m_DialogBoxSpriteNames = ["", "speech", "speech", "", "speech"];
        // Only names change with the mood; the atlas stays the one that Piece set, so these
        // pictures must be in HudKit.Art.
        balloon.m_BalloonEmotionSpriteNames = ["", "mood_anger", "mood_surprise", "mood_happy", "mood_sweat"];
        (balloon.m_BalloonDialogBoxSpriteBlankSize, balloon.m_SubtitleDialogBoxSpriteBlankSize) = (new(64, 46), new(0, 40));
        (balloon.m_SubtitleDialogBoxSpriteOffsetLocalPositionY, balloon.m_SubtitleDialogBoxSpriteLocalScaleRateX) = (10, 0.96f);
        balloon.m_SubtitleDialogBoxSpriteLineHeight = 2;
    });
}
