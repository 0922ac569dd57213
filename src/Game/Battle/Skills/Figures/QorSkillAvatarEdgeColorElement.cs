/*
 * On a live run, hands the outline colours and the time to the owner's unit, which does the
 * colouring.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Colours the owner's outline, or lets it pulse between two colours.</summary>
public class QorSkillAvatarEdgeColorElement : QorSkillBaseElement2
{
    public Color changeColorA = new(0, 0, 0), changeColorB = new(1, 0, 0);

    /// <summary>Seconds.</summary>
    public float changeTime = 1;

    public bool pingpong;

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit)
            return;
        // Without pingpong only changeColorA counts, and changeColorB is ignored.
        if (pingpong)
            unit.SetEdgeModelColorPingPong(changeColorA, changeColorB, changeTime);
        else
            unit.SetEdgeModelColor(changeColorA, changeTime);
    }
}
