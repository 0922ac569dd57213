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

    /// <summary>It fades with its fallen master, and nothing of it stays behind.</summary>
    void UpdatePuruPuru()
    {
        if (GetSkillManager() is { } skills)
            DispEffect(IsRunning() && !skills.CheckSkillRun());
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        UpdatePuruPuru();
    }
}
