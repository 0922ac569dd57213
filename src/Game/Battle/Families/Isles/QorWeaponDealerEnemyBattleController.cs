/*
 * Picks one player unit for each normal skill, turns to it and plays the tool skill for its kind
 * and the skill level, then waits for that tool up to a limit.
 */
using RareType = Vantoria.Game.Battle.Hud.Life.QorBattleHpGUI.RareType;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Larch: Attacks evolved members first, and with another skill than the others.</summary>
public partial class QorWeaponDealerEnemyBattleController : QorRankUpEnemyBattleController
{
    public ToolsByFoe tools = new();

    /// <summary>Seconds after which the wait for a tool's model ends.</summary>
    public float skillRunLimit = 5;

    public override void GoNormalSkill(int index, bool isMain)
    {
        // The flag is compared first and false sorts before true, so an evolved unit at distance 9
        // comes before another at distance 2; distance decides only among equals.
        var target = QorBattleManager.Instance.playerUnits.Where(unit => unit != null && unit.IsBattle())
            .MinBy(unit => (!HasGrown(unit), Vector3.Distance(Transform.Position, unit.Transform.Position)));
        if (target == null)
            return;
        SetEnemyTargetData(target.GetID());
        FixedTargetLeftRightTransform(targetPos);
        // With the default limit, a tool whose endTime is 8 is waited for 5 seconds.
        if (goSkill(tools.For(HasGrown(target) ? RareType.Boss : RareType.None, skillLevel - 1), isMain, false).Alive()?.Get<QorSkill2>() is { } tool)
            Attack.Play(WaitTime(Math.Min(tool.endTime, skillRunLimit)));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(tools.All);
    }

    static bool HasGrown(QorBattleController2 unit) => Rules.IsEvolvedJob(unit.charaJob);
}
