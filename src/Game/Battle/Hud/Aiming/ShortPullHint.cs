using System.Collections;

namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Says beside the finger that a pull was too short, or went the wrong way.</summary>
/// <remarks>Its node lies at the middle of the screen's lower edge.</remarks>
public class ShortPullHint : Component
{
    const float Shown = 1.6f;

    /// <summary>Design units above the finger, and from the sides of the screen to the middle of the words.</summary>
    const float AboveFinger = 96, FromSide = 190;

    public SceneObject? words;

    /// <summary>What the words say: after a short pull, and after one towards the foes.</summary>
    public SceneObject? farther, away;

    /// <param name="finger">Position in pixels.</param>
    public void Show(Vector2 finger, bool isTowardsFoes)
    {
        // A window may lie over the battle when the finger lets go.
        if (words == null || !Running || QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return;
        var view = new HudView(camera);
        var place = view.Place(new(finger.X / Screen.Width, finger.Y / Screen.Height, 0));
        var side = MathF.Max(view.Place(Vector3.UnitX).X - FromSide, 0);
        words.Transform.LocalPosition = new(Math.Clamp(place.X, -side, side), place.Y + AboveFinger, words.Transform.LocalPosition.Z);
        farther.Alive()?.SetActive(!isTowardsFoes);
        away.Alive()?.SetActive(isTowardsFoes);
        StopRoutines();
        StartRoutine(Say(words));
    }

    static IEnumerator Say(SceneObject words)
    {
        // Switched on anew, the words pop in again.
        words.SetActive(false);
        words.SetActive(true);
        yield return Wait.Seconds(Shown);
        words.SetActive(false);
    }
}
