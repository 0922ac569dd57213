namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Frees its unit from what it stands in.</summary>
public class QorSkillEscapeCollisionElement : QorSkillBaseElement2
{
    public override void RunElement()
    {
        if (IsLive && parentBattleController.Alive() is { } unit)
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
    }
}
