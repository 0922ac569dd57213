using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Celandine: Her scarf goes to the far end of the row, and she follows it there and back.</summary>
public class QorBC564GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public WarpDash Row = new()
    {
        warpEndWaitTime = 0.2f, attackMoveTime = 0.3f, returnWaitTime = 0.05f, startDistance = 10, endDistance = 10,
        attackEase = Engine.Tweens.EaseType.easeOutCubic,
    };

    public int attackTimes = 1;

    /// <summary>By skill level; both start on each way back.</summary>
    public string[] attack1stSkillNames = [], attack2ndSkillNames = [];

    /// <summary>Seconds until she follows: what she plays on her way would end what still runs ahead of her.</summary>
    public float scarfTime;

    /// <summary>Seconds from her vanishing to the end of these two.</summary>
    public float attackSkillDerayTime;

    protected override IEnumerator BesideSkill(int index) => StartSkillMove(index);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, Row.attackMoveSkillNames, [Row.warpReturnSkillName]);
    }

    static bool HasFoes => Battle?.CheckAliveEnemyCount() > 0;

    IEnumerator StartSkillMove(int index)
    {
        if (!Row.GetAttackLine(this))
            yield break;
        yield return Attack.WaitTime(scarfTime);
        yield return Row.GoWarpMove(this);
        QorSkill2? skill1st = null, skill2nd = null;
        for (var pass = 0; pass < attackTimes && (pass == 0 || HasFoes || QorBattleManager.IsTreasureShip); pass++)
        {
            yield return Row.Dash(this, index, isBack: false);
            (skill1st, skill2nd) = (ExecAssetPoolSkill(attack1stSkillNames.ElementAtOrDefault(index), false),
                ExecAssetPoolSkill(attack2ndSkillNames.ElementAtOrDefault(index), false));
            yield return Row.Dash(this, index, isBack: true);
        }
        for (var rest = attackSkillDerayTime - (Row.warpMoveTime + Row.warpEndWaitTime + Row.returnWaitTime + 2 * Row.attackMoveTime); rest > 0
            && HasFoes;
            rest -= IsInHitStop() ? 0 : Time.Frame)
        {
            yield return null;
        }
        skill1st.Alive()?.EndSkill();
        skill2nd.Alive()?.EndSkill();
        // Others may act while she goes home.
        Attack.IsAwaited = false;
        yield return Row.GoWarpReturn(this);
    }
}
