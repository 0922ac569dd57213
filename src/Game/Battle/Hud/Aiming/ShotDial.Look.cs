/*
 * Plays the looks of a dial as its state changes: ResetLook sets the start look, ShowOpening or
 * ShowOpened brings the dial in, ShowSpinning turns the field tweens into highlights, and
 * ShowClosing takes it away. The caption, the highlight and the flashes depend on nowResult and
 * nowFieldParts, so a field must be chosen before they are shown. Field, arrow and caption tweens
 * serve several phases, which is why their ranges and times are written anew for each.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud.Aiming;

// Animations of the dial: opening, highlight and closing.
public abstract partial class ShotDial
{
    /// <summary>Seconds before a dial with a result turns away.</summary>
    const float ResultTime = 0.8f;

    /// <summary>
    /// Seconds. ArrowShrink after ResultTime ends at 0.8 + 0.11 = 0.91, the default fixEndTime,
    /// when the dial is switched off; change them together.
    /// </summary>
    const float ArrowGrow = 0.2f, ArrowShrink = 0.11f;

    static readonly string[] usualCaptions = ["sr_Normal", "sr_Good", "sr_Excellent"];

    /// <summary>The whole dial.</summary>
    public SceneObject? rootPanelObject;

    public ScaleTween? rootScale;
    public RotationTween? rootRotation;
    public Transform? arrow;
    public ScaleTween? arrowScale;
    public RotationTween? arrowRotation;

    /// <summary>Bursts with a result.</summary>
    public Sprite? spriteRing;

    public ScaleTween? ringScale;
    public AlphaTween? ringAlpha;

    /// <summary>The result in a word, and a light over it.</summary>
    public Sprite? spriteResult, spriteResultAdd;

    /// <summary>Sprite names, indexed by <see cref="ShotRouletteResult"/>.</summary>
    public string[] spriteResultName = usualCaptions;

    public ScaleTween? resultScale;
    public PositionTween? resultPosition;
    public AlphaTween? resultAlpha, resultAlphaAdd;
    public bool useResultAnimation = true;

    /// <summary>A part of the dial's rim.</summary>
    public class FieldParts
    {
        public ShotRouletteResult myResult;
        public Sprite? flashSprite;
        public AlphaTween? flashTween;
        public ScaleTween? scaleTween;

        // Opening animation.
        public float openDelay, openDuration = 0.1f, openFrom = 3, openTo = 1;

        // Highlight while the arrow points at a face.
        public float focusDuration = 0.1f, focusFrom = 1, focusTo = 1.3f;

        /// <summary>Degrees, against the clock; it may reach over 0.</summary>
        public float startAngle, endAngle = 360;

        /// <summary>
        /// Measures the angle from startAngle, both ends included. From 350 to 10 the length is
        /// -340 + 360 = 20: angle 5 lies 15 after the start and is inside, 340 lies 350 after it
        /// and is outside. The default range of 0 to 360 takes in every angle.
        /// </summary>
        public bool Contains(float angle)
        {
            var length = endAngle - startAngle;
            if (length < 0)
                length += 360;
            return length >= 360 || ((angle - startAngle) % 360 + 360) % 360 <= length;
        }
    }

    /// <summary>The caption is shown while the arrow still turns.</summary>
    private protected virtual bool ShowsCaptionEarly => true;

    /// <summary>The face of the dial, with the tweens that bring it in.</summary>
    private protected abstract (Sprite? Base, ScaleTween? Scale, AlphaTween? Alpha) Face { get; }

    /// <summary>
    /// Undoes what the last closing left behind, such as the turned root and the shrunken arrow,
    /// and makes transparent what the next opening or result fades in.
    /// </summary>
    private protected virtual void ResetLook()
    {
        if (spriteRing != null)
            (spriteRing.Color, spriteRing.Object.Transform.LocalScale) =
                (Color.White with { A = 0 }, ringScale.Alive()?.From ?? spriteRing.Transform.LocalScale);
        if (rootPanelObject != null)
            (rootPanelObject.Transform.LocalRotation, rootPanelObject.Transform.LocalScale) = (Quaternion.Identity, Vector3.One);
        arrow.Alive()?.LocalScale = Vector3.One;
        SetCaption(0);
        foreach (var field in Fields)
            field.flashSprite.Alive()?.Alpha = 0;
        Face.Base.Alive()?.Alpha = 0;
    }

    private protected virtual void ShowRoot() => rootPanelObject.Alive()?.SetActive(true);

    /// <summary>
    /// Overwrites the tween's settings before it starts, so values set on the tween itself don't
    /// count. Z stays 1.
    /// </summary>
    static void Run(ScaleTween? tween, float from, float to, float time, float delay = 0)
    {
        if (tween == null)
            return;
        (tween.From, tween.To, tween.Duration, tween.Delay) = (new(from, from, 1), new(to, to, 1), time, delay);
        tween.Restart();
    }

    void ShowOpening()
    {
        ShowRoot();
        foreach (var field in Fields)
            Run(field.scaleTween, field.openFrom, field.openTo, field.openDuration, field.openDelay);
        Face.Scale.Alive()?.Restart();
        Face.Alpha.Alive()?.Restart();
        Run(arrowScale, 0, 1, ArrowGrow);
    }

    /// <summary>Shows the end state of the opening animation.</summary>
    void ShowOpened()
    {
        // Has to come first: it makes the face transparent, and sampling the tweens at their end
        // below brings it back.
        ResetLook();
        ShowRoot();
        foreach (var field in Fields)
            field.scaleTween.Alive()?.Transform.LocalScale = new(field.openTo, field.openTo, 1);
        Face.Scale.Alive()?.Sample(1, true);
        Face.Alpha.Alive()?.Sample(1, true);
    }

    /// <summary>
    /// Takes the field tweens over from the opening: their delay is dropped and their range becomes
    /// that of the highlight. From here on Choose plays them forwards for the new field and
    /// backwards for the old one.
    /// </summary>
    void ShowSpinning()
    {
        SetCaption(ShowsCaptionEarly ? 1 : 0);
        foreach (var field in Fields)
        {
            if (field.scaleTween.Alive() is not { } tween)
                continue;
            (tween.From, tween.To) = (new(field.focusFrom, field.focusFrom, 1), new(field.focusTo, field.focusTo, 1));
            (tween.Duration, tween.Delay) = (field.focusDuration, 0);
            tween.Reset();
            // Keeps the fields at rest at their focusFrom size; just the one under the arrow
            // plays.
            tween.Enabled = false;
            if (field == nowFieldParts)
                tween.Play();
        }
    }

    /// <summary>
    /// Also takes away the light and any scale left by an earlier celebration. Without
    /// useResultAnimation the word stays transparent whatever alpha is asked for.
    /// </summary>
    void SetCaption(float alpha)
    {
        spriteResultAdd.Alive()?.Alpha = 0;
        if (spriteResult == null)
            return;
        spriteResult.Alpha = useResultAnimation ? alpha : 0;
        resultScale.Alive()?.Transform.LocalScale = Vector3.One;
    }

    void ShowCaption()
    {
        if (!useResultAnimation)
            return;
        // The word is painted.
        foreach (var caption in (ReadOnlySpan<Sprite?>)[spriteResult, spriteResultAdd])
        {
            // spriteResultName needs an entry for each result, as nowResult is used as its index
            // unchecked.
            if (caption == null)
                continue;
            (caption.Atlas, caption.SpriteName) = (PaintedWords.Atlas, spriteResultName[(int)nowResult]);
            caption.MakePixelPerfect();
        }
    }

    void ShowClosing(bool fix)
    {
        // With a result the dial stays for ResultTime so that the word can be read; a cancelled
        // one closes at once.
        var delay = fix ? ResultTime : 0;
        rootRotation.Alive()?.Delay = delay;
        rootScale.Alive()?.Delay = delay;
        rootRotation.Alive()?.Restart();
        rootScale.Alive()?.Restart();
        // Turns the arrow from where it stopped to the end angle of the root's own rotation.
        if (arrowRotation != null)
        {
            (arrowRotation.From, arrowRotation.To) = (arrow.Alive()?.LocalEuler ?? Vector3.Zero, rootRotation.Alive()?.To ?? Vector3.Zero);
            (arrowRotation.Duration, arrowRotation.Delay) = (ArrowShrink, delay);
            arrowRotation.Restart();
        }
        Run(arrowScale, 1, 0, ArrowShrink, delay);
        if (!fix)
        {
            // The word may be visible already while the arrow turns, so a cancelled dial shrinks
            // it away.
            Run(resultScale, 1, 0, 0.05f);
            return;
        }
        ringAlpha.Alive()?.Restart();
        ringScale.Alive()?.Restart();
        foreach (var field in Fields)
            StartRoutine(Flash(field));
    }

    IEnumerator Flash(FieldParts field)
    {
        if (field.flashTween.Alive() is not { } flash)
            yield break;
        flash.Duration = 0.05f;
        flash.Restart();
        yield return Wait.Seconds(flash.Duration);
        // The way back is slower for fields with the result reached. Results are compared, not
        // fields, so several fields with an equal result glow on together.
        flash.Duration = field.myResult == nowResult ? 0.45f : 0.35f;
        flash.Play(false);
    }

    /// <summary>The word jumps up, trembles for a moment, and bursts.</summary>
    IEnumerator Celebrate()
    {
        SetCaption(1);
        spriteResultAdd.Alive()?.Alpha = 1;
        Run(resultScale, 1, 1.8f, 0.06f);
        yield return Wait.Seconds(0.06f);
        resultPosition.Alive()?.Restart();
        Run(resultScale, 1.8f, 2, 0.7f, 0.05f);
        // Covers the delay of 0.05 and the 0.7 of growth. With the jump of 0.06 before and the
        // burst of 0.08 after, the whole takes 0.89 seconds, just within the default fixEndTime of
        // 0.91.
        yield return Wait.Seconds(0.75f);
        resultAlpha.Alive()?.Restart();
        resultAlphaAdd.Alive()?.Restart();
        Run(resultScale, 2, 2.85f, 0.08f);
    }
}
