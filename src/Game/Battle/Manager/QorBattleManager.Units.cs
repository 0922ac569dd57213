/*
 * Brings units into the battle through AddBattleObject, which hangs the object under the battle's
 * node, sets its type, registers it with Field and then adds what its type needs. Enemies get the
 * most: their hit points are counted for the wave, and helpers add a gauge and weak points. Window
 * objects that are gone are passed over, so a unit can join without them.
 */
namespace Vantoria.Game.Battle.Manager;

// Units join the battle, with gauges, icons and whatever else the player sees of them.
public partial class QorBattleManager
{
    /// <summary>Registers a unit with the battle.</summary>
    public void AddBattleObject(SceneObject? obj, UnitType unittype)
    {
        if (obj.Alive() is not { } added)
            return;
        added.Transform.Parent = battleObjectsNode;
        // An object without a battle controller stays under the battle's node but is not
        // registered.
        if (added.Get<QorBattleController2>() is not { } unit)
            return;

        unit.SetUnitType(unittype);
        if (unit.GetAvatar() is { } ava)
        {
            ava.ResetData();
            ava.StopSkillAnimation(true);
        }
        Field.Add(unit, unittype);
        switch (unittype)
        {
            case UnitType.Player:
                battleRouletteGUI.Alive()?.AddIcon(unit);
                AddGauge(unit, QorBattleHpGUI.HpType.Player);
                break;
            case UnitType.Enemy:
                unit.SetNowModeWithParts(CharaMode.Enter);
                // The snapshot has the sums of a battle that is taken up again.
                if (!resumeRecoveryFlag)
                    BattleRecord.AddTotalHp(nowWaveIndex, (long)unit.hpPower, (long)unit.GetMaxHp());
                AddEnemyGauge(unit);
                AddWeakPoints(unit);
                break;
            case UnitType.Gimmick:
                unit.AddFeature(UnitFeature.Gimmick);
                break;
            case UnitType.Supporter:
                unit.SetNowModeWithParts(CharaMode.Enter);
                // Supporters and enemies can opt out of a gauge; players get theirs regardless of
                // this flag.
                if (!unit.disableNameGUI)
                    AddGauge(unit, IsThief(unit) ? QorBattleHpGUI.HpType.ThirdForce : QorBattleHpGUI.HpType.Player);
                break;
            case UnitType.VictoryGuest:
                unit.SetNowModeWithParts(CharaMode.Enter);
                break;
        }
    }

    void AddEnemyGauge(QorBattleController2 unit)
    {
        if (unit.disableNameGUI)
            return;
        var type = unit is QorEnemyBattleController2 { bossEnemy: true } boss ? boss.GetHpType() : QorBattleHpGUI.HpType.Enemy;
        // The last value is the enemy's level minus the adjusted player level: 30 against 25 gives
        // 5, and a weaker enemy gives a negative number.
        AddGauge(unit, type, unit.GetRare(), unit.level - AdjustFixedDeckStagePlayerLevel(User.GetLevel()));
    }

    void AddGauge(QorBattleController2 unit, QorBattleHpGUI.HpType type, int rare = 0, int levelDifference = 0) =>
        battleHpManagerGUI.Alive()?.AddCharacterHp(unit.GetID(), unit.GetCharacterName(), type, false, (QorBattleHpGUI.RareType)rare, levelDifference,
            unit.GetDefAttribute(), unit.BuffIconData, unit.GetNewAttributeHP());

    void AddWeakPoints(QorBattleController2 unit)
    {
        // Weak points are marked only in Game mode, and only if both the line manager and the
        // avatar's list exist.
        if (battleMode != BattleMode.Game || battleShotLineManagerGUI.Alive() is not { } lines
            || unit.GetAvatar()?.GetWeakPointList() is not { } points)
            return;
        foreach (var point in points)
        {
            // Skips entries that are gone and points of other types.
            if (point.Alive() is { pointType: PointType.WeakDamagePoint })
                lines.AddWeakPoint(unit, point.Transform);
        }
    }
}
