namespace Vantoria.Game.Battle.Manager;

// What the player's finger does to the battle, and small services of the turns.
public partial class QorBattleManager
{

    /// <summary>How far the princess steps back from a unit that is larger by its own size.</summary>
    const float PrincessGap = 0.7f;

    /// <summary>Skills that mark a unit which the stage's gimmicks have found.</summary>
    static readonly Dictionary<BattleStageType, List<string>> markSkills = new()
    {
        [BattleStageType.TenMillion] = ["Pansy_Sensor_01_NoDamage", "Pansy_Sensor_02_NoDamage"],
        [BattleStageType.Lupin] = ["Lupin_Sensor_NoDamage", "Lupin_Robot_NoDamage"],
    };

    /// <summary>A touch cuts the scenes short that tell it to.</summary>
    internal void inputTouchDownEvent(Vector2 pos)
    {
        switch (battleState)
        {
            case BattleState.Enter when Hit2DGUI(pos) is null:
                enterCancel = true;
                break;
            case BattleState.Win when winLoseEventSkipPermission:
                winLoseEventSkipPermission = false;
                winLoseEventEndFlag = true;
                break;
            case BattleState.LoseToWorld when winLoseEventSkipPermission:
                winLoseEventSkipPermission = false;
                StopRoutine(nameof(startLoseToWorldState));
                EndBattle();
                break;
            case BattleState.NextWave when m_AnimatingStage != null && m_AnimatingStage.IsAnimationForNextWave():
                m_AnimatingStage.CancelAnimationForNextWave();
                break;
        }
    }

    /// <summary>The widget under a point of the screen.</summary>
    public Collider? Hit2DGUI(Vector2 pos)
    {
        if (Camera.Main is not { Running: true } camera)
            return null;
        var from = camera.ScreenToWorld(new(pos, camera.Near));
        return PhysicsWorld.RayCast(from, camera.Transform.Forward, out var hit, mask: 1 << (int)Layer.UI2D) ? hit.Collider : null;
    }

    /// <summary>Makes the unit that was chosen on the roulette the one to be shot.</summary>
    public void setPlayerID(int id)
    {
        if (FindWaiting(id) is not { } chosen)
            return;
        if (nowShotPlayer.Alive() is { } before)
        {
            before.SetNowMode(CharaMode.RouletteWait);
            before.SetShotWaitPosition(chosen.GetShotWaitPosition());
            before.MoveShotWaitPosition(MarchTime);
            Step(chosen);
        }
        else
        {
            Step(chosen);
            forwardMarchPlayer();
        }
        if (princessUnit.Alive() is not { } princess || nowStageScr.Alive()?.PrincessAreaObject.Alive() is not { } area)
            return;
        var place = area.Transform.Position;
        place.Z -= (chosen.Transform.LocalScale.X - 1) * PrincessGap;
        princess.basePosition = place;
        princess.SetTargetPosition(place);

        void Step(QorPlayerBattleController2 unit)
        {
            nowShotPlayer = unit;
            unit.SetNowMode(CharaMode.Set);
            unit.MoveShotSetPosition(MarchTime);
        }
    }

    // Asked in every frame in which the roulette is open.
    QorPlayerBattleController2? FindWaiting(int id)
    {
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.RouletteWait } player && player.GetID() == id)
                return player;
        }
        return null;
    }

    /// <summary>The turn lasts at least so much longer.</summary>
    public void SetTurnEndMinimumtime(float addTime) => turnEndMinimumTime = MathF.Max(turnEndMinimumTime, Time.Now + addTime);

    /// <summary>Uses a ticket for the aiming guide when the player wants it and it isn't free.</summary>
    internal void setCostNavigatingTickets()
    {
        if (useNavigatingTicket < 1 && !IsNavigationFree && QorUserStatusManager.Instance.NavigatingTicketNum >= 1
            && Run.UseNavigationTicket)
        {
            useNavigatingTicket = 1;
        }
    }

    internal bool CheckShotNavigation() => useNavigatingTicket > 0 || IsNavigationFree;

    /// <summary>On the first stages, after a continue and in tests.</summary>
    bool IsNavigationFree => debugNoTutorialCheck || totalContinueCount > 0 || nowAreaNo == 1 && nowStageLv == 1;

    internal void RemoveMarkSkills(QorSkillManager2? manager)
    {
        if (manager.Alive() is not null && nowWaveScr.Alive() is { } wave && markSkills.TryGetValue(wave.battleStageType, out var skills))
            QorSkillPoolManager.Instance.Alive()?.RemoveSkillsBySkillManager(manager, skills);
    }

    internal void RemoveMarkSkillsAllPlayer()
    {
        foreach (var unit in playerUnits)
            RemoveMarkSkills(unit.Alive()?.mySkillManager);
    }

    internal void GoEnterSkillByGimmicks()
    {
        foreach (var unit in gimmickUnits.ToArray())
            unit.Alive()?.GoEnterSkill();
    }

    /// <summary>Below 0 the camera takes its usual time.</summary>
    internal float GetCameraWaveMoveHokanTimeAndResetForNextWave()
    {
        if (m_AnimatingStage.Alive() is not { IsCanceled: true } stage)
            return -1;
        m_AnimatingStage = null;
        return stage.OverrideCameraWaveMoveHokanTime;
    }

    /// <summary>For building a stage: shows how it ends.</summary>
    public void startStageAnimationForNextWaveFromEditor()
    {
        if (nowStageScr != null)
            StartRoutine(startStageAnimationForNextWave(nowStageScr));
    }
}
