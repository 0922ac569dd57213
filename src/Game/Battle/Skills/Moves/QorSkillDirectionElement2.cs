namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Tells its unit how to choose where it looks.</summary>
public class QorSkillDirectionElement2 : QorSkillBaseElement2
{
    public DirMode changeDirMode;

    /// <summary>Turns at once, without interpolation.</summary>
    public bool changeInstant;

    public override void RunElement()
    {
        if (!recoveryFlag)
            parentBattleController.Alive()?.SetDirMode(changeDirMode, changeInstant);
    }
}
