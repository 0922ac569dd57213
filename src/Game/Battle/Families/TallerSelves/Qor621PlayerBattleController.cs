using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Flint Ash: Flies on his own heat when he has his own hammer.</summary>
public partial class Qor621PlayerBattleController : QorEvolvedPlayerBattleController
{
    public override IEnumerator NotifyBattleInitialize()
    {
        TakeOff();
        return base.NotifyBattleInitialize();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        TakeOff();
    }

    void TakeOff()
    {
        if (!IsEquippedSpecialWeapon())
            return;
        useFlight = true;
        AddFeature(UnitFeature.Flying);
    }
}
