using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Flint Ash: Grows hotter with each of his blows, and flies on that heat when he has his own hammer.</summary>
public partial class Qor621PlayerBattleController : QorEvolvedPlayerBattleController
{
    public override void GoTapSkill(int index)
    {
        HeatUp();
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        HeatUp();
        base.GoNormalSkill(index, isMain);
    }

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

    /// <summary>His first skill of a wave kindles the heat.</summary>
    void HeatUp()
    {
        if (GetBuff(BuffType.AccumAttackUp) is not { } heat)
            return;
        heat.buffLevel++;
        NotifyChangeBuff();
    }
}
