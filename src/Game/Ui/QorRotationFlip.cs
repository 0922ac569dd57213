/*
 * Switches the object's local rotation back and forth between the one it was created with and
 * flipRotation, for as long as the routine runs.
 */
using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>Turns an effect round and back again. For template authors; no template uses it yet.</summary>
public class QorRotationFlip : Component
{
    /// <summary>Seconds.</summary>
    public float intervalTime = 0.5f;

    /// <summary>Degrees.</summary>
    public Vector3 flipRotation = new(0, 180, 0);

    Transform myTransform;
    Vector3 initRotation;

    /// <summary>
    /// Leaves the rotation as it is at that moment; StartStep sets the first one.
    /// </summary>
    public void Recycle() => StopRoutines();

    protected override void CreationStep()
    {
        myTransform = Transform;
        initRotation = myTransform.LocalEuler;
    }

    protected override void StartStep()
    {
        myTransform.LocalEuler = initRotation;
        StartRoutine(Flip());
    }

    IEnumerator Flip()
    {
        while (true)
        {
            yield return Wait.Seconds(intervalTime);
            // Set, not added: with an interval of 0.5 the object stands half a second each way, a
            // full cycle a second.
            myTransform.LocalEuler = flipRotation;
            yield return Wait.Seconds(intervalTime);
            myTransform.LocalEuler = initRotation;
        }
    }
}
