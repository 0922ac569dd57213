namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>A switch for units with three skills.</summary>
public class QorBattleShotSkillSwitchGUI : SkillSwitch
{
    private protected override int SkillCount => 3;
}
