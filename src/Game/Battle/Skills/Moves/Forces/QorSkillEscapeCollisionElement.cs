namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Pushes its unit out of colliders that it overlaps.</summary>
public class QorSkillEscapeCollisionElement : QorSkillBaseElement2
{
    public override void RunElement()
    {
        if (IsLive && parentBattleController.Alive() is { } unit)
            QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
    }
}
