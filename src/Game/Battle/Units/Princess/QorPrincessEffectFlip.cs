/*
 * Starts an endless routine that waits flipTime seconds before each turn and sets the rotation
 * about Y to 180 and 0 degrees by turns.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>Turns an effect to its other side and back.</summary>
public class QorPrincessEffectFlip : Component
{
    public float flipTime;

    protected override void StartStep() => StartRoutine(startFlip());

    IEnumerator startFlip()
    {
        for (var turned = true; ; turned = !turned)
        {
            yield return Wait.Seconds(flipTime);
            Transform.LocalEuler = new(0, turned ? 180 : 0, 0);
        }
    }
}
