namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Bobbin Upright: The table, on two legs.</summary>
public partial class QorBC662RoboPlayerBattleController : SewingPlayerBattleController
{
    /// <summary>Job of the companion who drives the robot.</summary>
    const int Seamstress = 662;

    /// <summary>The wave began without it.</summary>
    public void SetUpAtTransform() => GetGiantKillingSystem()?.CheckEnableWave(Battle?.enemyUnits);

    public override QorNpcBuff? GetSpecialBuffAbility() =>
        IsEquippedSpecialWeapon() && GetEquipWeaponItemId() is > 0 and var shears && Battle?.GetSpecialSkillDatatoWeapon(shears) != null
            ? new(QorNpcBuff.Types.SkillChange, Seamstress, shears) { charaName = GetCharacterName(), charaNpcFlag = charaNpcFlag }
            : null;
}
