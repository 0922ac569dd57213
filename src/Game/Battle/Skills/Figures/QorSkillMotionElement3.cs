namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Like its base; can skip a clip that plays already, and units that are down.</summary>
public class QorSkillMotionElement3 : QorSkillMotionElement2
{
    public bool disableIfDead;
    public bool noRestart;

    protected override bool KeepsRunningClip => noRestart;

    public override void RunElement()
    {
        if (!disableIfDead || parentBattleController.Alive()?.IsRunning() == true)
            base.RunElement();
    }
}
