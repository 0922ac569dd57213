namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Samara: Aims, whirls in, and whirls back along the same line.</summary>
public class QorBC403BattleController : QorPuchiPlayerBattleController
{
    public AimedStrike Aim = new();

    protected override AimedStrike Aimed => Aim;
}
