using System.Collections;

namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Tinker: Small things that he has wound up follow him, two more with each skill level.</summary>
public partial class QorCyborgBattleController2 : QorPlayerBattleController2
{
    /// <summary>By skill level.</summary>
    static readonly int[] FUNNEL_NUM = [1, 3, 5, 7, 9];

    int CurrentFunnelNum => getFunnelNumByLevel(skillLevel);

    internal static int getFunnelNumByLevel(int skillLv) => FUNNEL_NUM.ElementAtOrDefault(skillLv - 1);

    void SetFunnel() => SetFunnel(CurrentFunnelNum);

    /// <summary>Shows as many pieces as another skill level has, on screens that present one.</summary>
    void SetFunnel(int num) => GetAvatar()?.GetNowEquip()?.ShowPieces(num);

    public override void SetSkillLevel(int level)
    {
        base.SetSkillLevel(level);
        SetFunnel();
    }

    public override void NotifyChangeEquip()
    {
        base.NotifyChangeEquip();
        SetFunnel();
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        SetFunnel();
        return base.NotifyBattleInitialize();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        SetFunnel();
    }

    public override void RestartNPCLevelUp()
    {
        base.RestartNPCLevelUp();
        SetFunnel();
    }
}
