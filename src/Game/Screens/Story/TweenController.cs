/*
 * Runs the four movements of one story part against a clock that QorStoryManager advances.
 * FindParts has to come first, as it fetches the tweens and hides the part; Show then reveals it,
 * and Move gets the seconds since the part began in each frame.
 */
namespace Vantoria.Game.Screens.Story;

/// <summary>One part of a story: when each of its movements begins and ends, in seconds from the beginning of the part.</summary>
public record TweenController
{
    public SceneObject? Parts;
    public float PositionStartTime, PositionEndTime, ScaleStartTime, ScaleEndTime, RotationStartTime, RotationEndTime, ColorStartTime, ColorEndTime;
    public float TotalEndTime;

    PositionTween? Position;
    ScaleTween? Scale;
    RotationTween? Rotation;
    ColorTween? tColor;
    Sprite? Iamge;

    internal void FindParts()
    {
        if (Parts == null)
            return;
        (Position, Scale, Rotation, tColor, Iamge) =
            (Parts.Get<PositionTween>(), Parts.Get<ScaleTween>(), Parts.Get<RotationTween>(), Parts.Get<ColorTween>(), Parts.Get<Sprite>());
        Show(false);
    }

    internal void Show(bool on)
    {
        if (Iamge != null)
            Iamge.Enabled = on;
        else
            Parts.Alive()?.SetActiveTree(on);
    }

    internal void Move(float time)
    {
        Move(Position, time, PositionStartTime, PositionEndTime);
        Move(Scale, time, ScaleStartTime, ScaleEndTime);
        Move(Rotation, time, RotationStartTime, RotationEndTime);
        Move(tColor, time, ColorStartTime, ColorEndTime);
    }

    static void Move(Tweener? tween, float time, float start, float end)
    {
        if (tween == null)
            return;
        // With start 1 and end 3, the tween is switched on by the first frame from 1 up to but not
        // including 3. The first frame after 3 sets its final state, since frames seldom fall
        // exactly on the end.
        if (!tween.Enabled && time >= start && time < end)
            tween.Enabled = true;
        else if (tween.Enabled && time > end)
        {
            tween.Sample(1, true);
            tween.Enabled = false;
        }
    }
}
