using Vantoria.Game.Battle.Families.ReedParliament;

namespace Vantoria.Game.Battle.Families.Lighthouses;

/// <summary>Prism: Makes many beams of one with the glass that is made for it.</summary>
public partial class QorMisakaMikotoPlayerBattleController : QorTWPlayerBattleController
{
    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        if (IsEquippingSpecialWeapon())
            adjustTapSkillCamera();
    }
}
