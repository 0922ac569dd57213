namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>The new form begins with another skill when it carries its own weapon.</summary>
public class QorSkillRuzidozTransformationElement2 : QorSkillAvatarTransformationElement2
{
    public string exTransformationAfterSkillName = "";

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(exTransformationAfterSkillName);
    }

    protected override void GoTransform()
    {
        if (parentBattleController.Alive() is QorNightRuzidozPlayerBattleController guest)
            TakeOtherForm(guest.IsEquippingSpecialWeapon() ? exTransformationAfterSkillName : transformationAfterSkillName);
    }
}
