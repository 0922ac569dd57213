namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Can leave a clip alone that plays already, and those who are down.</summary>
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
