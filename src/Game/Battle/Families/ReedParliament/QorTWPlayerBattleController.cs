namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Has other skills with the weapon that is made for it.</summary>
public partial class QorTWPlayerBattleController : QorPlayerBattleController2
{
    /// <summary>An item; 0 for none.</summary>
    public int mySpecialWeapon;

    /// <summary>The companion always fights as if the special weapon were in hand.</summary>
    public bool equipSpecialWeapon;

    /// <summary>By skill level.</summary>
    public string[] exTapSkillNames = new string[5], exNormalSkillNames = new string[5];

    public override bool IsEquippingSpecialWeapon() => HoldsOwnWeapon(mySpecialWeapon, equipSpecialWeapon);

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
}
