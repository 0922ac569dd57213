namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Lets the owner's colours change.</summary>
public class QorSkillAvatarColorElement : QorSkillBaseElement2
{
    public Color changeColor = Color.White;

    /// <summary>Seconds.</summary>
    public float changeTime = 1;

    public override void RunElement() => setColor();

    void setColor()
    {
        if (!onceFlag && !recoveryFlag)
            parentBattleController.Alive()?.SetModelColor(changeColor, changeTime);
    }
}
