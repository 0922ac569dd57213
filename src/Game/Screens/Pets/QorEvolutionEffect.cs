using System.Collections;

namespace Vantoria.Game.Screens.Pets;

/// <summary>
/// A pet and a material lean together, bounce apart, and come together again. Out of a burst of white felt shakes itself another pet.
/// </summary>
public class QorEvolutionEffect : Component
{
    const float OpenTime = 0.6f, LeanTime = 0.3f, ApartTime = 0.5f, TogetherTime = 0.25f, FlashTime = 0.3f, ShakeTime = 0.8f, RestTime = 0.6f;

    /// <summary>Half the way between both: at first, when they lean, and when they bounce.</summary>
    const float Start = 190, Close = 90, Apart = 230;

    /// <summary>Degrees by which the new one shakes itself, and how often.</summary>
    const float Shake = 24;
    const int Shakes = 4;

    public AlphaTween mask, flash;
    public ThingToy beforeSupporter, afterSupporter, material;
    public ParticleSystem burst;
    public string bounceSound = "", flashSound = "";

    bool isHurried;

    /// <summary>Called by a tap: skips the rest of the animation.</summary>
    internal void GoOn() => isHurried = true;

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Touch;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Touch;

    /// <param name="bsid">The pet; <paramref name="asid"/> is its next form and <paramref name="mid"/> the material.</param>
    internal IEnumerator StartEvolutionEffect(int bsid, int asid, int mid)
    {
        mask.Restart();
        beforeSupporter.Show(bsid);
        material.Show(mid);
        afterSupporter.Object.SetActive(false);
        yield return Move(Start, Start, OpenTime);
        yield return Move(Start, Close, LeanTime);
        Play(bounceSound);
        yield return Move(Close, Apart, ApartTime);
        yield return Move(Apart, 0, TogetherTime);

        Play(flashSound);
        flash.Restart();
        burst.Play();
        beforeSupporter.Object.SetActive(false);
        material.Object.SetActive(false);
        afterSupporter.Object.SetActive(true);
        afterSupporter.Show(asid);
        yield return Pause(FlashTime);
        for (var time = 0f; time < ShakeTime && !isHurried; time += Time.Frame)
        {
            var part = time / ShakeTime;
            afterSupporter.Transform.LocalEuler = new(0, Shake * (1 - part) * MathF.Sin(part * Shakes * MathF.Tau), 0);
            yield return null;
        }
        afterSupporter.Transform.LocalEuler = Vector3.Zero;
        yield return Pause(RestTime);
    }

    static void Play(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);

    void Touch(Vector2 place) => GoOn();

    IEnumerator Pause(float seconds)
    {
        for (var time = 0f; time < seconds && !isHurried; time += Time.Frame)
            yield return null;
    }

    IEnumerator Move(float from, float to, float seconds)
    {
        for (var time = 0f; time < seconds && !isHurried; time += Time.Frame)
        {
            Place(Maths.Lerp(from, to, time / seconds));
            yield return null;
        }
        Place(to);
    }

    void Place(float half)
    {
        beforeSupporter.Transform.LocalPosition = beforeSupporter.Transform.LocalPosition with { X = -half };
        material.Transform.LocalPosition = material.Transform.LocalPosition with { X = half };
    }
}
