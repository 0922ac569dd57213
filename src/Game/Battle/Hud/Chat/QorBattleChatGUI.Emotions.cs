/*
 * Initialize calls ShowEmotion once the text has been measured, since the mark's place depends on
 * half. ShowEmotion puts the mark into its resting pose and then starts the motion for its emotion
 * or stops the last one. Anger, surprise and happiness run as routines, sweat as a position tween
 * alone. The routines and tweens share one mark, so the old motion is stopped before another
 * starts.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud.Chat;

// The mark at the corner of the box, and how it moves.
public partial class QorBattleChatGUI
{
    const float AngerTime = 1.5f, SurpriseLeg = 0.1f, HappyStep = 0.5f;

    public ScaleTween? m_TBalloonEmotionScale;
    public PositionTween? m_TBalloonEmotionPosition;

    /// <summary>Scale of the emotion mark at rest.</summary>
    public Vector3 m_BalloonEmotionOriginalLocalScale = Vector3.One;

    /// <summary>
    /// The running or last started routine; null for sweat and for no emotion, which need none.
    /// </summary>
    Routine? emotion;

    void BalloonEmotionPlayAnimation(QorBalloonEmotionTypes type)
    {
        StopBalloonEmotion();
        if (m_BalloonEmotionSprite.Alive() is not { } mark)
            return;
        // Anger and surprise without a scale tween fall through to null, and the mark stays still.
        emotion = type switch
        {
            QorBalloonEmotionTypes.Anger when m_TBalloonEmotionScale != null => StartRoutine(Throb(m_TBalloonEmotionScale)),
            QorBalloonEmotionTypes.Surprise when m_TBalloonEmotionScale != null =>
                StartRoutine(Jump(m_TBalloonEmotionScale, mark.Transform.LocalScale)),
            QorBalloonEmotionTypes.Happy => StartRoutine(Dance(mark.Transform)),
            _ => null,
        };
        if (type != QorBalloonEmotionTypes.Sweat || m_TBalloonEmotionPosition.Alive() is not { } drop)
            return;
        // The resting place is read before the tween moves the mark; the drop then falls to it
        // from half the mark's height above.
        drop.To = mark.Transform.LocalPosition;
        drop.From = drop.To + new Vector3(0, mark.Transform.LocalScale.Y / 2, 0);
        drop.Restart();
    }

    void StopBalloonEmotion()
    {
        if (emotion != null)
            StopRoutine(emotion);
        // Scale and turn are left as the motion had them; ShowEmotion sets them anew.
        emotion = null;
        m_TBalloonEmotionScale.Alive()?.Enabled = false;
        m_TBalloonEmotionPosition.Alive()?.Enabled = false;
    }

    /// <summary>Places the mark on the corner away from the speaker, facing it.</summary>
    void ShowEmotion()
    {
        if (m_BalloonEmotionSprite.Alive() is not { } mark)
            return;
        // Names are indexed by the enum's value, so their order must match it. A missing entry
        // counts as empty and hides the mark.
        var name = m_BalloonEmotionSpriteNames.ElementAtOrDefault((int)data.m_BalloonEmotionType) ?? "";
        mark.Object.SetActive(name != "");
        mark.SpriteName = name;
        // Without a battle or a living target this is false, and the mark goes to the left corner.
        // With half.X at 60, the corners are at 50 and -50.
        var isRight = Battle is { } battle && data.m_Target.Alive() is { } target
            && Transform.Position.X >= battle.BattlePointToUIPoint(target.Position).X;
        mark.Transform.LocalPosition = new(isRight ? half.X - Inset : Inset - half.X, half.Y - Inset, mark.Transform.LocalPosition.Z);
        mark.Transform.LocalRotation = Maths.AngleAxis(isRight ? 180 : 0, Vector3.UnitY);
        mark.Transform.LocalScale = m_BalloonEmotionOriginalLocalScale;
        if (name != "" && data.m_IsBalloonEmotionAnimation)
            BalloonEmotionPlayAnimation(data.m_BalloonEmotionType);
        else
            StopBalloonEmotion();
    }

    /// <summary>
    /// Five legs of 0.3 seconds fill the 1.5 seconds; without the change to Once the swinging would
    /// go on.
    /// </summary>
    IEnumerator Throb(ScaleTween swell)
    {
        (swell.From, swell.To) = (m_BalloonEmotionOriginalLocalScale, m_BalloonEmotionOriginalLocalScale * new Vector3(1.3f, 1.3f, 1));
        (swell.Style, swell.Duration) = (TweenStyle.PingPong, AngerTime / 5);
        swell.Restart();
        yield return Wait.Seconds(AngerTime);
        swell.Style = TweenStyle.Once;
    }

    /// <summary>
    /// Two hops, to 1.5 and 1.25 of the resting size, take 0.4 seconds in all.
    /// </summary>
    static IEnumerator Jump(ScaleTween swell, Vector3 rest)
    {
        (swell.Style, swell.Duration) = (TweenStyle.Once, SurpriseLeg);
        foreach (var height in (float[])[1.5f, 1.25f])
        {
            (swell.From, swell.To) = (rest, rest * new Vector3(height, height, 1));
            swell.Restart();
            yield return Wait.Seconds(SurpriseLeg);
            swell.Restart(false);
            yield return Wait.Seconds(SurpriseLeg);
        }
    }

    static IEnumerator Dance(Transform mark)
    {
        var turn = mark.LocalEuler;
        // Four mirrorings, an even number, give X its first sign again, and the last step leaves Z
        // at 0.
        for (var step = 0; step < 4; step++)
        {
            yield return Wait.Seconds(HappyStep);
            mark.LocalScale *= new Vector3(-1, 1, 1);
            mark.LocalEuler = turn with { Z = step % 2 == 0 ? 90 : 0 };
        }
    }
}
