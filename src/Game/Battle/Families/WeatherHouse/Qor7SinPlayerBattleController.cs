namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>
/// A companion from the Weather House, who hangs in the air. The weapon that is made for them brings other skills and another look.
/// </summary>
public partial class Qor7SinPlayerBattleController : QorFlightPlayerBattleController
{
    /// <summary>Gives the party a bonus on the stages of the Weather House's old enemy.</summary>
    public bool is7DeadlySinMember = true;

    /// <summary>An item; 0 for none.</summary>
    public int specialWeaponID;

    /// <summary>The companion always fights as if the special weapon were in hand.</summary>
    public bool equipSpecialWeapon;

    /// <summary>With that weapon, by skill level.</summary>
    public string[] exNormalSkillNames = new string[5], exTapSkillNames = new string[5];

    /// <summary>It may be outside the stage during its strike.</summary>
    public bool noOutOnSkill;

    /// <summary>It puts this on again while it waits for its turn.</summary>
    public bool initCostumeAfterRouletteWait;
    public string initCostumeName = "init";

    public override bool IsEquippingSpecialWeapon() => HoldsOwnWeapon(specialWeaponID, equipSpecialWeapon);

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (!GoOwnSkill(exNormalSkillNames, index))
            base.GoNormalSkill(index, isMain);
    }

    public override void GoTapSkill(int index)
    {
        if (!GoOwnSkill(exTapSkillNames, index))
            base.GoTapSkill(index);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (noOutOnSkill)
            disableOutCheck = nowMode.IsStriking();
    }

    public override void StopSkill()
    {
        base.StopSkill();
        if (initCostumeAfterRouletteWait && nowMode.IsBeforeShot())
            GetAvatar()?.ChangeCostume(initCostumeName);
    }

    public override QorNpcBuff? GetSpecialBuffAbility() =>
        is7DeadlySinMember ? HelpsOn(BattleStageType.SevenSinRedDemon, QorNpcBuff.Types.SevenSinAttackToRedDemon) : null;
}
