namespace Vantoria.Game.Battle.Manager;

/// <summary>How the party comes out of one wave and into the next.</summary>
internal sealed class WaveSurvivors
{
    readonly QorBattleManager battle;

    /// <summary>The party of the former wave, and how each of them was at its end.</summary>
    readonly QorBattleController2[] party;

    /// <inheritdoc cref="party"/>
    readonly WaveSurvivor[] states;

    /// <summary>At the end of the wave, before its units are forgotten.</summary>
    public WaveSurvivors(QorBattleManager battle)
    {
        this.battle = battle;
        party = [.. battle.playerUnits];
        states = Array.ConvertAll(party, TakeAlong);
    }

    /// <summary>State of a member at the end of a wave.</summary>
    /// <param name="IsLeft">It stays behind for the rest of the battle, unless fallen members are revived.</param>
    readonly record struct WaveSurvivor(float Hp, bool IsGrown, bool IsLeft);

    WaveSurvivor TakeAlong(QorBattleController2 entry)
    {
        if (entry.Alive() is not QorPlayerBattleController2 unit)
            return new(0, false, true);
        var owner = unit.GetTransformOwnerPlayerBattleController() ?? unit;
        var isTransformed = owner != unit;
        var survivor = (unit.forceRestoreNextWave, unit.nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut) switch
        {
            (true, _) => new(unit.IsRunning() ? MathF.Max(unit.hpPower, 1) : unit.GetMaxHp(), unit.powerUpSweets, false),
            (_, true) => new(battle.BattleRules.BringsFallenBack ? 1 : 0, false, true),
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

    /// <summary>
    /// What was begun in the wave may heal them while the camera is on its way. Their units then begin the next one with all their hit points, so this is
    /// the last moment to ask them.
    /// </summary>
    public void NoteLateHealing()
    {
        for (var i = 0; i < party.Length; i++)
        {
            if (!states[i].IsLeft && party[i].Alive() is QorPlayerBattleController2 member
                && (member.GetTransformOwnerPlayerBattleController() is not { } owner || owner == member))
            {
                states[i] = states[i] with { Hp = MathF.Max(states[i].Hp, member.hpPower) };
            }
        }
    }

    /// <summary>Restores the party's state from the last wave. Fallen members take no place in the line.</summary>
    public void LineUp()
    {
        var isRevived = battle.BattleRules.BringsFallenBack;
        // The members' models come without what one of them gives to all.
        battle.PartyEffects.GiveHitPoints();
        var start = battle.nowStageScr!.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        var place = new Vector3(0, start.Y + PartyLine.Height, start.Z - battle.playerComaStartZ);
        for (var i = 0; i < battle.playerUnits.Count; i++)
        {
            if (battle.playerUnits[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            var before = states.ElementAtOrDefault(i);
            if (before.IsLeft && !isRevived)
            {
                battle.WaveChange.LeaveBehind(unit);
            }
            else
            {
                Stand(unit, before, place);
                place.Z -= battle.playerComaIntervalZ;
            }
            unit.DeleteSkillBuff(EffectGroups.OfOneWave, false);
            if (unit.GetTransformPlayerBattleController() is { } other)
            {
                other.SetNowMode(CharaMode.Transform);
                FormChange.HandOnLives(other, unit);
            }
            unit.StopSkill();
        }
        foreach (var pet in battle.petUnits)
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
        battle.battleHpManagerGUI.Alive()?.FlashId(unit.GetID());
        if (unit.GetAvatar() is { } avatar)
        {
            avatar.ResetFace();
            avatar.StartBlink();
            avatar.ResetCostume();
        }
        unit.Transform.Position = place;
        battle.AddColliderHeightPosition(unit);
        if (battle.nowStageScr!.playerComaAreaObject.Alive()?.Transform is { } area)
        {
            unit.SetPlayerComaTransform(area);
            unit.SetShotPosition(area.Position);
        }
        unit.SetShotWaitPosition(place);
        if (unit.GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
    }
}
