using System.Collections;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>
/// Skate: One long line past her foe, a turn, and a scratch from behind. With the runner that is made for her nothing comes back at her meanwhile.
/// </summary>
public class QorFateLancerPlayerBattleController : ThereAndBack
{
    /// <summary>Seconds before the end of her line in which she turns.</summary>
    public float m_RollUpTimeDashEnd = .45f;

    /// <summary>With her own runner: by skill level, and when she is home.</summary>
    public string[] m_GaeBolgSkillNames = new string[5];
    public string m_BackWeaponSkillName = "";

    protected override IEnumerator Strike(int index, bool isTap)
    {
        if (!FindsFoe())
            yield break;
        TakeOff();
        if (!isTap)
        {
            Start(m_DashSkillName);
            yield return Attack.WaitTime(m_WaitTimeAfterDashSkill);
        }
        yield return Attack.WaitTime(Dash() - m_RollUpTimeDashEnd);
        FixedTargetLeftRightTransform(Attack.Hook.Position);
        var hasOwn = IsEquippingSpecialWeapon();
        if (hasOwn)
            SetInvalidReflectDamage(true);
        Start(hasOwn ? ByLevel(m_GaeBolgSkillNames, index) : GetNormalSkillName(index));
        yield return Home.Leave(this);
        if (hasOwn)
            goSkill(m_BackWeaponSkillName, false, false);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => SetInvalidReflectDamage(false);
    }
}
