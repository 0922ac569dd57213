using RareType = Vantoria.Game.Battle.Hud.Life.QorBattleHpGUI.RareType;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Larch: Looks for the greatest foe and pulls the right tool for it out of his pack.</summary>
public partial class QorWeaponDealerPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>Most wanted first.</summary>
    static readonly RareType[] targetPriority =
        [
            RareType.MVPBoss, RareType.RaidBoss, RareType.ExBoss, RareType.Boss, RareType.ZakoBoss, RareType.None, RareType.Rare,
            RareType.TreasureBox, RareType.Undead,
        ];

    static readonly RareType[] evolvedTargetPriority = [.. targetPriority[..^2], RareType.Undead, RareType.TreasureBox];

    /// <summary>For a tap and for later turns, and the same with the weapon that is made for him.</summary>
    public ToolsByFoe tapTools = new(), tools = new(), evolvedTapTools = new(), evolvedTools = new();

    /// <summary>Seconds after which the wait for a tool ends; the second with his own weapon.</summary>
    public float skillRunLimit = 5, skillRunLimitExEquip = 10;

    /// <summary>Layers that take a blow each, by skill level. He has them with his own weapon, and they are whole again before each shot.</summary>
    public int[] startShieldCounts = [];

    /// <summary>The heaviest blow that leaves a layer whole.</summary>
    public float shieldPower = 10000;

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        GoBulletSkill(index, IsEquippedSpecialWeapon() ? evolvedTapTools : tapTools);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        GoBulletSkill(index, IsEquippedSpecialWeapon() ? evolvedTools : tools);
    }

    public override GiantKillingSystem? GetGiantKillingSystem() => IsEquippedSpecialWeapon() ? base.GetGiantKillingSystem() : null;

    /// <summary>Finds the largest foe; among equals the nearest, or with the weapon made for him the farthest.</summary>
    public override bool searchTargetPoint(bool far, UnitType ttype, out Vector3 outpos, out float outr, out float outdist, out int outtargetid)
    {
        if (FindGreatest() is not { } target)
            return base.searchTargetPoint(far, ttype, out outpos, out outr, out outdist, out outtargetid);
        target.GetTargetPointAndRadius(out outpos, out outr);
        (outdist, outtargetid) = (Vector3.Distance(Transform.Position, outpos), target.GetID());
        return true;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode.IsInLine() && IsEquippedSpecialWeapon())
            ResetShieldBuff();
    }

    protected override void StartStep()
    {
        base.StartStep();
        // No shell softens the blow of his own weapon.
        ReduceCriticalData.Alive()?.ignoreReduceCritical = IsEquippedSpecialWeapon();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([.. tapTools.All, .. tools.All, .. evolvedTapTools.All, .. evolvedTools.All]);
    }

    void GoBulletSkill(int index, ToolsByFoe pack)
    {
        var kind = RareType.None;
        if (FindGreatest() is { } target)
        {
            kind = (RareType)target.rare;
            SetEnemyTargetData(target.GetID());
            FixedTargetLeftRightTransform(targetPos);
        }
        if (goSkill(pack.For(kind, index), false, false).Alive()?.Get<QorSkill2>() is { } tool)
            Attack.Play(WaitTime(Math.Min(tool.endTime, IsEquippedSpecialWeapon() ? skillRunLimitExEquip : skillRunLimit)));
    }

    QorBattleController2? FindGreatest()
    {
        var isOwn = IsEquippedSpecialWeapon();
        QorBattleController2? best = null;
        (int Rank, float Distance) reached = default;
        foreach (var unit in Battle?.enemyUnits ?? [])
        {
            if (unit == null || !unit.IsRunning())
                continue;
            var distance = Vector3.Distance(Transform.Position, unit.Transform.Position);
            var wanted = (Array.IndexOf(isOwn ? evolvedTargetPriority : targetPriority, (RareType)unit.rare), isOwn ? -distance : distance);
            if (best == null || wanted.CompareTo(reached) < 0)
                (best, reached) = (unit, wanted);
        }
        return best;
    }

    void ResetShieldBuff()
    {
        for (var layers = GetBuff(BuffType.SweetsShield)?.repeatCount ?? 0; layers < startShieldCounts.ElementAtOrDefault(skillLevel - 1); layers++)
        {
            SetSkillBuff(BuffType.SweetsShield, QorBuff2.RestTurnTypes.Default, 1, shieldPower, skillLevel, "", "", "", "", "",
                "", 0, AttributeType.None,
                NewAttributeType.None);
        }
    }
}
