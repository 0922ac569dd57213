namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Eyelet: While she strikes, nothing comes back at her.</summary>
public class QorRizaBattleController : QorHagarenBattleController
{
    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode.IsStriking() != oldmode.IsStriking())
            SetInvalidReflectDamage(nowMode.IsStriking());
    }
}
