namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Ivy: Looks for the gap, shoots, and is thrown back by her own bow.</summary>
public class QorBC517GirlsPlayerBattleController : AimingGirlsPlayerBattleController
{
    public AimedStrike Aim = new();

    protected override AimedStrike Aimed => Aim;
}
