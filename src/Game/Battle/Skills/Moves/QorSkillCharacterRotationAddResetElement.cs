/*
 * Sets the model back to StartQuaternion, the local rotation stored by FindEnds, when the element
 * stops or ends.
 */
namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Can leave the model as it stood before.</summary>
public class QorSkillCharacterRotationAddResetElement : QorSkillCharacterRotationElement
{
    public bool enableRotationReset;

    public override void StopElement()
    {
        base.StopElement();
        Reset();
    }

    public override void EndElement()
    {
        base.EndElement();
        Reset();
    }

    void Reset()
    {
        // Without HasRun, an element stopped before its first run would apply a rotation never
        // stored.
        if (enableRotationReset && HasRun)
            parentSkillManagerScr.Alive()?.Transform.LocalRotation = StartQuaternion;
    }
}
