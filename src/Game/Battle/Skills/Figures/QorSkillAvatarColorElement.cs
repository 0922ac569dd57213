/*
 * Hands Shown and changeTime to the owner's unit on each run while the element is live; a derived
 * class overrides Shown for another colour.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Lets the owner's colours change.</summary>
public class QorSkillAvatarColorElement : QorSkillBaseElement2
{
    public Color changeColor = Color.White;

    /// <summary>Seconds.</summary>
    public float changeTime = 1;

    protected virtual Color Shown => changeColor;

    public override void RunElement()
    {
        if (IsLive)
            parentBattleController.Alive()?.SetModelColor(Shown, changeTime);
    }
}
