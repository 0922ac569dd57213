using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

// When the way to it is free, the stitches of its wrapping burst one after the other, and the felt falls off.
public partial class QorPlanetIcon
{
    const int Stitches = 3;

    const float StitchTime = 0.5f, FallTime = 1.3f;

    /// <summary>Degrees that the felt trembles, and how fast.</summary>
    const float Tremble = 7, TrembleSpeed = 46;

    /// <summary>In widths of the planet and seconds: how fast the felt flies apart, and how it falls.</summary>
    const float Flight = 0.9f, Gravity = 2.6f;

    /// <summary>Degrees in a second.</summary>
    const float RagSpin = 210;

    /// <summary>Pieces into which the felt falls, at their positions. Only a guarded planet is unwrapped visibly.</summary>
    public SceneObject[] Rags = [];

    /// <param name="burst">Is told how far it is, from 0 to 1.</param>
    internal IEnumerator Unwrap(Action<float> burst)
    {
        var felt = lockStarObject.Transform;
        var rest = felt.LocalEuler;
        for (var stitch = 1; stitch <= Stitches; stitch++)
        {
            for (var time = 0f; time < StitchTime; time += Time.Frame)
            {
                felt.LocalEuler = rest with { Z = rest.Z + MathF.Sin(time * TrembleSpeed) * Tremble * (1 - time / StitchTime) * stitch / Stitches };
                yield return null;
            }
            burst((float)stitch / Stitches);
        }
        felt.LocalEuler = rest;
        Wrap(false);
        if (openPerformanceSkillName != "")
            skillManager.Alive()?.ExecMainAssetSkill(openPerformanceSkillName);
        yield return FallOff();
    }

    IEnumerator FallOff()
    {
        var places = Array.ConvertAll(Rags, rag => rag.Transform.LocalPosition);
        foreach (var rag in Rags)
            rag.SetActive(true);
        for (var time = 0f; time < FallTime; time += Time.Frame)
        {
            for (var i = 0; i < Rags.Length; i++)
            {
                var rag = Rags[i].Transform;
                rag.LocalPosition = places[i] + Maths.Normal(places[i]) * (Flight * time) - Vector3.UnitY * (Gravity * time * time / 2);
                rag.LocalEuler += new Vector3(RagSpin, 0, i % 2 == 0 ? RagSpin : -RagSpin) * Time.Frame;
                rag.LocalScale = new(Math.Min(1, 2 * (1 - time / FallTime)));
            }
            yield return null;
        }
        foreach (var rag in Rags)
            rag.SetActive(false);
    }
}
