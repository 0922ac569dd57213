using System.Collections;

namespace Vantoria.Game.Screens.Upgrade.Pool;

/// <summary>A bead of light that leaves one place, curves, and drops into another.</summary>
public class LightBead : Component
{
    const float FlightTime = 0.6f;

    public Transform From, To;
    public SceneObject Light;

    /// <summary>Height of the flight above both ends.</summary>
    public float Height;

    public string leaveSound = "", dropSound = "";

    internal IEnumerator Fly()
    {
        Light.SetActive(true);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(leaveSound, 1, 1);
        for (var time = 0f; time < FlightTime; time += Time.Frame)
        {
            var part = time / FlightTime;
            Light.Transform.LocalPosition = Maths.Lerp(From.LocalPosition, To.LocalPosition, part * part)
                + new Vector3(0, Height * MathF.Sin(part * MathF.PI), Light.Transform.LocalPosition.Z);
            yield return null;
        }
        Light.SetActive(false);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(dropSound, 1, 1);
    }
}
