namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>Wobbles until it has something to do.</summary>
public partial class QorNicolaPetBattleController : QorPetBattleController
{
    public SceneObject? PuruPuruEffectNode;

    bool effectDisp = true;

    void DispEffect(bool sw)
    {
        if (sw == effectDisp)
            return;
        effectDisp = sw;
        PuruPuruEffectNode.Alive()?.SetActive(sw);
    }

    void UpdatePuruPuru()
    {
        if (GetSkillManager() is { } skills)
            DispEffect(!skills.CheckSkillRun());
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        UpdatePuruPuru();
    }
}
