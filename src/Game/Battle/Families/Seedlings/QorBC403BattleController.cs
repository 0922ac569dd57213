namespace Vantoria.Game.Battle.Families.Seedlings;

/// <summary>Burr: Aims, whirls in, and whirls back along the same line.</summary>
public class QorBC403BattleController : QorPuchiPlayerBattleController
{
    public AimedStrike Aim = new();

    protected override AimedStrike Aimed => Aim;
}
