/*
 * Applies the costume once per use, from EndElement or from destruction, whichever comes first;
 * complete turns the later call into nothing.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Changes the owner's costume when the skill is over, however it ends.</summary>
public class QorSkillAvatarCostumeEndElement : QorSkillBaseElement2
{
    public string changeCostumeName = "";

    bool complete;

    protected override void DestructionStep()
    {
        setCostume();
        base.DestructionStep();
    }

    public override void EndElement() => setCostume();

    public override void Recycle()
    {
        base.Recycle();
        // A recycled element would otherwise count as done and skip its next change.
        complete = false;
    }

    void setCostume()
    {
        if (complete || parentBattleController.Alive() is not { } unit)
            return;
        complete = true;
        unit.GetAvatar()?.ChangeCostume(changeCostumeName);
    }
}
