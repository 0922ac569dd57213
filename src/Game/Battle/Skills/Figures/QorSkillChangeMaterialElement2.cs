namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Gives the owner's model another material for good.</summary>
public class QorSkillChangeMaterialElement2 : QorSkillBaseElement2
{
    public Material? changeMaterial;

    /// <summary>Everywhere, not only on one part.</summary>
    public bool changeAll;
    public int rendererIndex;

    public override void RunElement()
    {
        if (changeMaterial == null || parentSkillManagerScr.Alive() is not { } manager)
            return;
        if (changeAll)
            manager.ChangeMaterial(changeMaterial);
        else
            manager.ChangeMaterial(changeMaterial, rendererIndex);
    }
}
