namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Has other skills with the weapon that is made for it.</summary>
public partial class QorTWPlayerBattleController : QorPlayerBattleController2
{
    /// <summary>An item; 0 for none.</summary>
    public int mySpecialWeapon;

    /// <summary>It always fights as if it held that weapon.</summary>
    public bool equipSpecialWeapon;

    /// <summary>By skill level.</summary>
    public string[] exTapSkillNames = new string[5], exNormalSkillNames = new string[5];

    int specialWeaponID;

    public override bool IsEquippingSpecialWeapon()
    {
        if (specialWeaponID <= 0 || equipSpecialWeapon)
            return specialWeaponID > 0;
        if (QorUserStatusManager.Instance == null)
            return false;
        return specialWeaponID == (Battle is { battleMode: QorBattleManager.BattleMode.Preview } preview ? preview.preViewEquipItemID : GetEquipWeaponItemId());
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsEquippingSpecialWeapon())
            GoDirectSkill(exNormalSkillNames.ElementAtOrDefault(index), true, false);
        else
            base.GoNormalSkill(index, isMain);
    }

    public override void GoTapSkill(int index)
    {
        if (IsEquippingSpecialWeapon())
            GoDirectSkill(exTapSkillNames.ElementAtOrDefault(index), true, false);
        else
            base.GoTapSkill(index);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        specialWeaponID = mySpecialWeapon;
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(exTapSkillNames.Concat(exNormalSkillNames).Where(name => !string.IsNullOrEmpty(name)));
    }
}
