namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>A switch for as many skills as it has signs.</summary>
public class QorBattleShotSkillSwitch2GUI : SkillSwitch
{
    private protected override int SkillCount => symbolObjects.Length;
}
