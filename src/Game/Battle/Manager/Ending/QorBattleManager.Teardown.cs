/*
 * Takes a battle down and leads on to a retry, the end or the map. DestroyBattle is the common
 * path: it notifies the party, then lets go of cameras, units, field and windows in that order.
 * Outside the preview the party's models are parked with the avatar manager instead of being
 * destroyed, while the other units go. Routines that follow a teardown must be started after it,
 * since it stops those that are running.
 */
namespace Vantoria.Game.Battle.Manager;

// Battles that are left, begun anew or continued.
public partial class QorBattleManager
{
    /// <summary>Ends the battle or the preview. Does nothing without one.</summary>
    /// <param name="stopCoroutine">False when the caller itself is a routine of the manager and must go on.</param>
    public void DestroyBattle(bool stopCoroutine = true)
    {
        Tutorial.endTutorial();
        StopCoroutineForAutoNPC();
        // Comes before the units and the field go, so that no running routine works on objects
        // that are being removed.
        if (stopCoroutine)
            StandStill();
        QorLayerCollisionMatrixManager.Instance.SetDefaultLayerCollisionMatrixDatas();
        FinalSpell.Forget();
        // Walks through playerUnits, so it must precede DestroyUnits, which destroys or parks
        // them.
        snedBattleDestroyToAllPlayer();
        Preview.HideCircle();
        LeaveCameras();
        DestroyUnits();
        ClearField();
        ClearWindows();

        PauseMenu.IsOpen = false;
        PauseMenu.FreeButton();
        ShowArrow(false);
        Field.TakeDown();
        nowStageID = 0;
        EventStageisSecond = false;
        QorPatchManager.Instance.Alive()?.ReleaseAssetBundleObject(Object);
        blowShow.Alive()?.Forget();
        Objects.AreBegunAhead = false;
        QorSceneManager.Instance.Alive()?.SetSkillPreViewUICamera(false);
        // A caller that goes on as a routine keeps the battle's frame settings and has to change
        // them itself.
        if (stopCoroutine)
            SetFrames(isBattle: false);
    }

    void LeaveCameras()
    {
        ResetReplacementShader();
        if (battleCameraScr.Alive() is { } camera)
        {
            // The camera is released and told of the end while it is still shown; only afterwards
            // are the cameras hidden and the reference dropped.
            camera.SetAllLimmit(true);
            camera.NotifyDestroyBattle();
        }
        ShowCameras(false);
        mainBattleCamera = null;
    }

    void DestroyUnits()
    {
        if (battleMode == BattleMode.Preview)
        {
            DestroyAll(playerUnits);
        }
        else
        {
            // The party's models are kept for the next battle.
            ParkParty();
        }
        PrincessOrders.Unload();
        foreach (var units in (List<QorBattleController2>[])[enemyUnits, supporterUnits, gimmickUnits, coinUnits, itemUnits, summonUnits, petUnits])
            DestroyAll(units);
        bchara.Alive()?.DestroyPetAvatar();
        WaveChange.Forget();
        clearVictoryGuestUnits();
    }

    /// <summary>
    /// Accepts a missing list and skips units that are already gone. The entries stay in the list,
    /// which is why clearVictoryGuestUnits empties its own afterwards.
    /// </summary>
    internal static void DestroyAll(List<QorBattleController2>? units)
    {
        foreach (var unit in units ?? [])
        {
            if (unit.Alive() != null)
                Destroy(unit.Object);
        }
    }

    void ClearField()
    {
        foreach (var left in Field.Things())
        {
            // Detached first, so that a thing handed back to the pool does not vanish together
            // with its former parent.
            left.Transform.Parent = null;
            if (QorObjectPoolManager.Instance.Alive() is { } pool)
                pool.Despawn(left);
            else
                Destroy(left);
        }
        QorSkillPoolManager.Instance.Alive()?.DeleteAllSkillAndParticle();
    }

    void ClearWindows()
    {
        battleRouletteGUI.Alive()?.AllDelIcon();
        battleHpManagerGUI.Alive()?.DelAllCharacterHp();
        battleDamageManagerGUI.Alive()?.DelAllDamage();
        // The lines below need this window. Clean-up for other windows belongs above, or it is
        // skipped when this one is missing.
        if (battleShotLineManagerGUI.Alive() is not { } lines)
            return;
        lines.DelAllShotLine();
        lines.DelAllWeakPoint();
        lines.ShowWindow(false);
    }

    internal void RetryBattle() => StartAlone(nameof(startRetryBattle1), startRetryBattle1);

    /// <summary>The old battle has been reported: it goes, and the same stage is planned anew.</summary>
    void retryBattle2()
    {
        // The units must hear of the retry before DestroyBattle parks them.
        snedBattleRetryToAllPlayer();
        DestroyBattle(true);
        Report.retries = 0;
        // Started after the teardown, which would otherwise stop it at once.
        StartRoutine(nameof(startRetryBattle2), startRetryBattle2());
    }

    public void EndBattle() => StartAlone(nameof(endProcess), endProcess);

    // Other routines of the battle must not run at the same time.
    void StartAlone(string name, Func<System.Collections.IEnumerator> steps)
    {
        // Stops first and starts second. The steps come as a function, so the new routine is not
        // even created until the old ones have been stopped.
        StandStill();
        StartRoutine(name, steps());
    }

    void goMapSelect()
    {
        DestroyBattle(true);
        Input.MultiTouch = false;
        // Must follow DestroyBattle for the same reason as in a retry: the teardown stops what
        // runs.
        StartRoutine(nameof(startGoMapSelect), startGoMapSelect());
    }

    /// <summary>The models stay for the next wave or battle.</summary>
    internal void ParkParty(bool withPrincess = true)
    {
        ParkMembers();
        if (withPrincess)
            ParkPrincess();
        // The friend's models are parked even when the princess is to stay.
        Park(["friend", "friendT"]);
    }

    void ParkMembers()
    {
        // Works on a copy, because ending skills and recycling may change the list.
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            if (unit.GetSkillManager() is { } skills)
            {
                // The skill is ended before the model is given back, so that the next battle does
                // not receive it in the middle of one.
                skills.EndSkill();
                skills.StopMovingAnimationFlagOnly();
            }
            // The mode follows the model: one of the Transform type stays in Transform mode, any
            // other returns to None.
            unit.SetNowMode(unit.GetAvatar() is QorTransformAvatar { transformAvatarType: TransformAvatarType.Transform }
                ? CharaMode.Transform : CharaMode.None);
            QorAvatarManager.Instance.Alive()?.RecycleAvatar(unit.GetAvatar());
        }
        // Parks by name as well, which also reaches models whose unit is gone or now wears its
        // other form, and those of the NPCs.
        Park(["player", "playerT", .. bchara.Alive()?.npc2ava.Keys.ToArray() ?? []]);
    }

    void ParkPrincess()
    {
        // The name is parked below even if no living princess is found here.
        if (princessUnit.Alive() is { } princess)
        {
            princess.GetSkillManager()?.EndSkill();
            princess.SetNowMode(CharaMode.None);
        }
        Park(["princess"]);
    }

    static void Park(List<string> avatars)
    {
        foreach (var name in avatars)
            QorAvatarManager.Instance.Alive()?.RecycleAvatar(name);
    }

    internal void clearVictoryGuestUnits()
    {
        // Destroyed before clearing, since the list is what leads to the units.
        DestroyAll(victoryGuestUnits);
        victoryGuestUnits.Clear();
    }

    void snedBattleDestroyToAllPlayer()
    {
        Field.TellParty(unit => unit.NotifyBattleDestroy());
        // Their models go on into the next battle.
        foreach (var entry in playerUnits)
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                continue;
            // Both forms are reset, as each may carry a revive component of its own.
            TakeLivesBack(unit);
            TakeLivesBack(OtherFormOf(unit));
        }
    }

    void snedBattleRetryToAllPlayer()
    {
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                continue;
            unit.NotifyBattleRetry();
            unit.SetMuteki(false);
            // Inactive objects don't get the notification.
            if (!unit.Object.Active)
                TakeLivesBack(unit);
            // Done whether or not the unit is active, because only the unit in the list was
            // notified above.
            TakeLivesBack(OtherFormOf(unit));
        }
    }

    /// <summary>Lives that a unit gained in the old battle are gone.</summary>
    static void TakeLivesBack(QorPlayerBattleController2? unit) => unit.Alive()?.Object.Get<QorReviveComponent>()?.ResetComponent();

    /// <summary>
    /// Works from either side: a transformed unit leads to its owner, and a unit without an owner,
    /// or being its own, leads to its transformed form. The result may be null, which TakeLivesBack
    /// accepts.
    /// </summary>
    static QorPlayerBattleController2? OtherFormOf(QorPlayerBattleController2 unit) =>
        unit.GetTransformOwnerPlayerBattleController() is { } owner && owner != unit ? owner : unit.GetTransformPlayerBattleController();
}
