namespace Vantoria.Game.Battle.Manager;

// Units join the battle, with gauges, icons and whatever else the player sees of them.
public partial class QorBattleManager
{
    const float PrincessScale = 1.25f;

    /// <summary>Registers a unit with the battle.</summary>
    public void AddBattleObject(SceneObject? obj, UnitType unittype)
    {
        if (obj.Alive() is not { } added)
            return;
        added.Transform.Parent = battleObjectsNode;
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
        AddGauge(unit, type, unit.GetRare(), unit.level - AdjustFixedDeckStagePlayerLevel(User.GetLevel()));
    }

    void AddGauge(QorBattleController2 unit, QorBattleHpGUI.HpType type, int rare = 0, int levelDifference = 0) =>
        battleHpManagerGUI.Alive()?.AddCharacterHp(unit.GetID(), unit.GetCharacterName(), type, false, (QorBattleHpGUI.RareType)rare, levelDifference,
            unit.GetDefAttribute(), unit.BuffIconData, unit.GetNewAttributeHP());

    void AddWeakPoints(QorBattleController2 unit)
    {
        if (battleMode != BattleMode.Game || battleShotLineManagerGUI.Alive() is not { } lines
            || unit.GetAvatar()?.GetWeakPointList() is not { } points)
            return;
        foreach (var point in points)
        {
            if (point.Alive() is { pointType: PointType.WeakDamagePoint })
                lines.AddWeakPoint(unit, point.Transform);
        }
    }

    /// <summary>Places a model as a unit; null when there is no such model.</summary>
    QorAvatar? setAvatar(string avaName, Vector3 pos, UnitType unittype, bool addColliderHeight, int petId = 0, string petAvaName = "")
    {
        if (QorAvatarManager.Instance.GetAvatar(avaName, true) is not { } ava)
            return null;
        AddBattleObject(ava.Object, unittype);
        // The battle before may have ended in the moment of a hit.
        if (ava.GetSkillManager() is { } frozen && frozen.IsHitStop())
            frozen.EndHitStop();
        var node = ava.Transform;
        node.Position = pos;
        node.Rotation = Quaternion.Identity;
        node.LocalScale = Vector3.One;
        if (unittype == UnitType.Princess)
        {
            PlacePrincess(ava);
        }
        else if (unittype == UnitType.Player && ava.GetBattleController() is QorPlayerBattleController2 unit)
        {
            PlacePlayer(ava, unit, pos, addColliderHeight);
            if (petId > 0 && setAvatar(petAvaName, pos, UnitType.Pet, false)?.GetBattleController() is QorPetBattleController pet)
            {
                pet.ChangeMyMaster(unit);
                pet.Init();
            }
        }
        if (ava.Object.Get<RigidBody>() is { IsKinematic: false } body)
            body.Stop();
        return ava;
    }

    static void PlacePrincess(QorAvatar ava)
    {
        ava.SetRendererLayer((int)Layer.PrincessAndPet);
        ava.SetColliderLayer((int)Layer.PrincessAndPet);
        ShowAtOnce(ava);
        ava.SetScale(PrincessScale);
        ava.StopSkillAnimation(true);
    }

    void PlacePlayer(QorAvatar ava, QorPlayerBattleController2 unit, Vector3 pos, bool addColliderHeight)
    {
        // Whoever fell in the wave before was hidden with all that goes with it.
        unit.SetDisplay(true, false);
        ava.SetColliderLayer((int)Layer.NoHit);
        if (ava.Object.Get<RigidBody>() is { } body)
        {
            body.Interpolate = false;
            body.IsKinematic = false;
            body.UseGravity = true;
        }
        ava.SetScale(1);
        unit.SetNowMode(CharaMode.RouletteWait);
        unit.SetDirMode(DirMode.Right, true);
        if (addColliderHeight)
            AddColliderHeightPosition(unit);
        if (nowStageScr.Alive()?.playerComaAreaObject.Alive() is { } area)
        {
            unit.SetPlayerComaTransform(area.Transform);
            unit.SetShotPosition(area.Transform.Position);
        }
        unit.SetShotWaitPosition(pos);
        unit.GetSkillManager()?.SetSkillScale(1);

        GivePrincessBuffs(unit);
        ShowAtOnce(ava);
    }

    /// <summary>Gives a unit the bonuses of the princesses' clothes and of the pets.</summary>
    internal static void GivePrincessBuffs(QorBattleController2 unit)
    {
        var battle = BattleRecord;
        unit.SetBuff(battle.GetBuffValue(QorPrincessEquipItem.MainEffectType.HpUp),
            battle.GetBuffValue(QorPrincessEquipItem.MainEffectType.AttackUp), 0,
            battle.GetBuffValue(QorPrincessEquipItem.MainEffectType.ReflectDamageReduction)
                + battle.GetBuffValue(QorPrincessEquipItem.SubEffectType.ReflectDamageReduction));
    }

    static void ShowAtOnce(QorAvatar ava)
    {
        ava.SetAlphaAnimation(1, 0, false);
        ava.SetAlphaAnimation(1, 0, true);
    }
}
