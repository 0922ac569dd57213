namespace Vantoria.Game.Battle.Manager;

// How the party comes out of one wave and into the next.
public partial class QorBattleManager
{
    /// <summary>State of a member at the end of a wave.</summary>
    /// <param name="IsLeft">It stays behind for the rest of the battle, unless fallen members are revived.</param>
    readonly record struct WaveSurvivor(float Hp, bool IsGrown, bool IsLeft);

    /// <summary>Fallen members come back in the next wave.</summary>
    bool IsResurrectedPlayerNextWave() => IsAttributeBattle()
        ? m_ForcedAttributeBattleData.IsForcedAttributeResurrectionBattle()
        : IsNewAttributeBattle() || !IsNoneResurrectionBattle();

    WaveSurvivor TakeAlong(QorBattleController2 entry)
    {
        if (entry.Alive() is not QorPlayerBattleController2 unit)
            return new(0, false, true);
        var owner = unit.GetTransformOwnerPlayerBattleController() ?? unit;
        var isTransformed = owner != unit;
        var survivor = (unit.forceRestoreNextWave, unit.nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut) switch
        {
            (true, _) => new(unit.IsRunning() ? MathF.Max(unit.hpPower, 1) : unit.GetMaxHp(), unit.powerUpSweets, false),
            (_, true) => new(IsResurrectedPlayerNextWave() ? 1 : 0, false, true),
            // Its other form has another maximum; the share stays.
            _ => new WaveSurvivor(MathF.Max(isTransformed ? unit.GetHpPercent() * owner.GetMaxHp() : unit.hpPower, 1), unit.powerUpSweets, false),
        };
        if (!isTransformed)
            return survivor;
        if (!survivor.IsLeft && !unit.forceRestoreNextWave)
        {
            owner.CopySkillBuff(unit, false);
            unit.ResetAllSkillBuff(true);
        }
        if (unit.GetMyPet() is { } pet)
        {
            owner.CopyBattleParamaterTransform(unit);
            pet.ChangeMyMaster(owner);
        }
        return survivor;
    }

    /// <summary>What was begun in the wave may heal it while the camera is on its way.</summary>
    static WaveSurvivor WithLateHealing(WaveSurvivor before, QorBattleController2 unit) =>
        before.IsLeft || unit.Alive() is not QorPlayerBattleController2 member || member.GetTransformOwnerPlayerBattleController() is { } owner && owner != member
            ? before : before with { Hp = MathF.Max(before.Hp, member.hpPower) };

    /// <summary>Out for the rest of the battle.</summary>
    void LeaveBehind(QorPlayerBattleController2 unit)
    {
        unit.hpPower = 0;
        unit.SetNowMode(CharaMode.DeadOut);
        unit.GetSkillManager()?.EndSkill();
        unit.Object.SetActive(false);
        battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
    }

    /// <summary>Restores the party's state from the last wave. Fallen members take no place in the line.</summary>
    void LineUpSurvivors(List<WaveSurvivor> survivors)
    {
        var isRevived = IsResurrectedPlayerNextWave();
        // The members' models come without what one of them gives to all.
        UpdateDeckEffectHp();
        var start = nowStageScr!.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        var place = new Vector3(0, start.Y + PartyHeight, start.Z - playerComaStartZ);
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            var before = survivors.ElementAtOrDefault(i);
            if (before.IsLeft && !isRevived)
            {
                LeaveBehind(unit);
            }
            else
            {
                Stand(unit, before, place);
                place.Z -= playerComaIntervalZ;
            }
            unit.DeleteSkillBuff(deleteBuffs, false);
            if (unit.GetTransformPlayerBattleController() is { } other)
            {
                other.SetNowMode(CharaMode.Transform);
                CopyCharacterComponent(other, unit);
            }
            unit.StopSkill();
        }
        foreach (var pet in petUnits)
        {
            pet.Alive()?.GetAvatar()?.ResetFace();
            pet.Alive()?.GetAvatar()?.ResetCostume();
        }
    }

    void Stand(QorPlayerBattleController2 unit, WaveSurvivor before, Vector3 place)
    {
        if (before.IsGrown)
            unit.StartBodyScalingIn(PowerUpType.NextWave, true);
        unit.hpPower = before.Hp;
        battleHpManagerGUI.Alive()?.FlashId(unit.GetID());
        if (unit.GetAvatar() is { } avatar)
        {
            avatar.ResetFace();
            avatar.StartBlink();
            avatar.ResetCostume();
        }
        unit.Transform.Position = place;
        AddColliderHeightPosition(unit);
        if (nowStageScr!.playerComaAreaObject.Alive()?.Transform is { } area)
        {
            unit.SetPlayerComaTransform(area);
            unit.SetShotPosition(area.Position);
        }
        unit.SetShotWaitPosition(place);
        if (unit.GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
    }
}
