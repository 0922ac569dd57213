/*
 * Fades a plane in and out and, along with it, the stage's background and groups of units. DispOn,
 * ContinueTime and DispOff each run the same three steps (setAlpha, setBgColor and
 * setCharacterFade) with a switch for the direction and the FadeInfo for that direction. DispOn
 * also chooses the unit to spare, and the later calls reuse that choice. LateStep places the plane
 * through updateBG and then adds the camera's quake on top. Subclasses change the placing or the
 * fading by overriding these virtual steps.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Cameras;

/// <summary>A background for a great attack: a plane fades in over the stage, whose own background and units can fade out meanwhile.</summary>
public class QorBattleUltimateBG : PlaneBG
{
    /// <summary>The stage's own background fades out.</summary>
    public bool bgFade = true;

    /// <summary>The stage's own background takes this colour.</summary>
    public bool bgColorAnime;

    public Color bgColor = Color.White;
    public bool disableCameraParticle;
    public CharacterFadeMode characterFadeMode;
    public bool characterFadePlayer, characterFadeEnemy;
    public FadeInfo dispOnInfo = new(), dispOffInfo = new();

    /// <summary>The unit that does not fade; 0 for none.</summary>
    protected int fadeTargetCharacterId;

    /// <summary>
    /// Offset that the last UpdateQuake added to the position; LateStep must take it off again
    /// before anything else moves the plane.
    /// </summary>
    Vector3 quake;

    /// <summary>Units that don't fade with the others.</summary>
    public enum CharacterFadeMode
    {
        /// <summary>
        /// setCharacterFade then does nothing, whatever the flags for players and enemies say.
        /// </summary>
        None = 0,

        /// <summary>The target of the unit that attacks.</summary>
        OtherTarget = 1,

        /// <summary>The unit that attacks; pets, princess and helpers fade too.</summary>
        EverythingExceptMe = 2,
    }

    public enum GimmickFadeMode
    {
        /// <summary>
        /// SetGimmickFade then leaves the gimmicks alone.
        /// </summary>
        None = 0,
        Fade = 1,
        /// <summary>
        /// Only gimmick controllers marked isFadeTarget may fade; other controllers in the list are
        /// left out.
        /// </summary>
        FadeTargetOnly = 2,
    }

    // Runs after all units and the camera have moved.
    protected override void LateStep()
    {
        // Undoing comes first, so that updateBG starts from the unshaken place and the jolts don't
        // add up from frame to frame.
        Transform.Position -= quake;
        quake = Vector3.Zero;
        updateBG();
        if (targetCameraTransform != null && QorCameraQuakeManager.Instance is { } manager)
            UpdateQuake(manager);
    }

    protected virtual void UpdateQuake(QorCameraQuakeManager manager)
    {
        var jolt = manager.GetCameraQuake(targetCameraTransform!.Position);
        // The picture lies in Y and Z here, so the sideways jolt in X goes to Z and the plane's X
        // stays unchanged.
        quake = new(0, jolt.Y, jolt.X);
        Transform.Position += quake;
    }

    protected virtual void updateBG() => FollowCamera();

    public override void DispOn(float time, QorSkillManager2? sm, bool destroy)
    {
        base.DispOn(time, sm, destroy);
        setAlpha(true, 1, dispOnInfo);
        setBgColor(true, dispOnInfo);
        // Must be set before setCharacterFade reads it. It isn't cleared in DispOff, so the unit
        // that was spared going out is also spared coming back.
        fadeTargetCharacterId = linkBattleController == null ? 0 : characterFadeMode switch
        {
            CharacterFadeMode.EverythingExceptMe => linkBattleController.GetID(),
            CharacterFadeMode.OtherTarget => linkBattleController.GetEnemyTargetID(),
            _ => 0,
        };
        setCharacterFade(true, dispOnInfo);
    }

    public override void DispOff(bool destroy)
    {
        base.DispOff(destroy);
        setAlpha(false, 0, dispOffInfo);
        setBgColor(false, dispOffInfo);
        setCharacterFade(false, dispOffInfo);
    }

    /// <summary>
    /// Starts the fades towards the shown state again with dispOnInfo, but keeps the spared unit
    /// that DispOn chose.
    /// </summary>
    public override void ContinueTime(float addTime, QorSkillManager2? sm)
    {
        base.ContinueTime(addTime, sm);
        setAlpha(true, 1, dispOnInfo);
        setBgColor(true, dispOnInfo);
        setCharacterFade(true, dispOnInfo);
    }

    protected override void ChangePause()
    {
        foreach (var scroll in GetAllBelow<QorUVScroll>())
            scroll.SetPause(pause);
    }

    void setAlpha(bool sw, float alpha, FadeInfo info)
    {
        FadePlane(alpha, info.planeAlphaTime, info.planeAlphaDelayTime, info.planeAlphaEaseType);

        if (WaveStage is not { } stage)
            return;
        if (bgFade)
        {
            if (sw)
            {
                // The stage takes transparency, not alpha, so the value is turned round: an alpha
                // of 0.3 gives 0.7, and the default 0 gives 1, wholly transparent.
                stage.StartBgValueAnimation(Id, QorAvatarManager.BgShaderType.Transparent, Math.Clamp(1 - info.bgAlphaValue, 0, 1),
                    info.bgAlphaTime, Color.White, info.bgAlphaDelayTime, info.bgAlphaEaseType);
            }
            else
                stage.EndBgValueAnimation(Id, info.bgAlphaTime, info.bgAlphaDelayTime, info.bgAlphaEaseType);
            // Particles are switched by the same call that starts the fade and get no delay or
            // time from info.
            stage.SetBgParticle(!sw);
        }
        if (disableCameraParticle)
            stage.SetCameraParticleCameraVisible(!sw);
    }

    void setBgColor(bool sw, FadeInfo info)
    {
        // Without a stage only this step is skipped; the plane and the units still fade.
        if (!bgColorAnime || WaveStage is not { } stage)
            return;
        if (sw)
            stage.StartBgValueAnimation(Id, QorAvatarManager.BgShaderType.Ambient, 1, info.bgColorTime, bgColor,
                info.bgColorDelayTime, info.bgColorEaseType);
        else
            stage.EndBgValueAnimation(Id, info.bgColorTime, info.bgColorDelayTime, info.bgColorEaseType);
    }

    protected virtual void setCharacterFade(bool sw, FadeInfo colInfo)
    {
        if (characterFadeMode == CharacterFadeMode.None || QorBattleManager.Instance is not { } battle)
            return;
        if (characterFadePlayer)
            FadeUnits(battle.playerUnits, fadeTargetCharacterId);
        if (characterFadeEnemy)
            FadeUnits(battle.enemyUnits, fadeTargetCharacterId);
        if (characterFadeMode != CharacterFadeMode.EverythingExceptMe)
            return;
        // Passing 0 spares nobody in these groups, even if an ID matches that of the spared unit.
        FadeUnits(battle.petUnits, 0);
        FadeUnits(battle.supporterUnits, 0);
        FadeUnits(battle.summonUnits, 0);
        if (battle.princessUnit != null && battle.princessUnit.Object.Active)
            characterFade(sw, battle.princessUnit, colInfo);

        void FadeUnits<T>(List<T> units, int spared) where T : QorBattleController2
        {
            foreach (var unit in units)
            {
                // With 0 the ID isn't compared at all, so a unit whose own ID is 0 fades too.
                if (unit != null && unit.Object.Active && (spared == 0 || unit.GetID() != spared))
                    characterFade(sw, unit, colInfo);
            }
        }
    }

    /// <summary>
    /// Here the switch means that the background is shown, so on takes the unit to alpha 0 and off
    /// brings it back to 1.
    /// </summary>
    static void characterFade(bool sw, QorBattleController2 bc, FadeInfo info) => bc.SetAlphaAnimation(sw ? 0 : 1, info.charaAlphaTime, true);

    protected void SetGimmickFade(bool sw, FadeInfo info, GimmickFadeMode mode)
    {
        if (mode == GimmickFadeMode.None || QorBattleManager.Instance is not { } battle)
            return;
        foreach (var unit in battle.gimmickUnits)
        {
            if (unit != null && unit.Object.Active && (fadeTargetCharacterId == 0 || unit.GetID() != fadeTargetCharacterId) && Fades(unit, mode))
                characterFade(sw, unit, info);
        }
    }

    /// <summary>
    /// Lets a gimmick follow the rule of the group it is counted with. One marked AsPlayer stays
    /// visible while characterFadePlayer is off, and one marked AsEverything fades only under
    /// EverythingExceptMe. Any other option fades regardless of the character mode.
    /// </summary>
    bool Fades(QorBattleController2 unit, GimmickFadeMode mode)
    {
        if (unit is not QorGimmickBattleController2 gimmick)
            return mode == GimmickFadeMode.Fade;
        if (mode == GimmickFadeMode.FadeTargetOnly && !gimmick.isFadeTarget)
            return false;
        return gimmick.fadeTargetOption switch
        {
            QorGimmickBattleController2.FadeTargetOption.AsPlayer => characterFadeMode != CharacterFadeMode.None && characterFadePlayer,
            QorGimmickBattleController2.FadeTargetOption.AsEnemy => characterFadeMode != CharacterFadeMode.None && characterFadeEnemy,
            QorGimmickBattleController2.FadeTargetOption.AsEverything => characterFadeMode == CharacterFadeMode.EverythingExceptMe,
            _ => true,
        };
    }

    /// <summary>Stands still while the unit that shows it does.</summary>
    protected IEnumerator WaitInBattle(float seconds)
    {
        // Zero or less ends at once, without a frame's wait. With frames of 0.02 seconds, 0.05
        // takes three frames. Time also runs when there is no skill manager, since only a definite
        // hit stop holds it.
        while (seconds > 0)
        {
            yield return null;
            if (linkSkillManager.Alive()?.IsHitStop() != true)
                seconds -= Time.Frame;
        }
    }

    /// <summary>
    /// Null when the battle or its current wave stage is missing or gone, so callers test it before
    /// touching the stage.
    /// </summary>
    internal static QorWaveStage? WaveStage => QorBattleManager.Instance.Alive()?.nowWaveScr.Alive();

    /// <summary>How the plane, the stage and the units fade; all times in seconds.</summary>
    public class FadeInfo
    {
        public float planeAlphaDelayTime, planeAlphaTime = 1;
        public EaseType planeAlphaEaseType = EaseType.linear;

        public float bgAlphaDelayTime, bgAlphaTime = 1;
        public EaseType bgAlphaEaseType = EaseType.linear;

        /// <summary>Alpha of the stage's own background meanwhile.</summary>
        public float bgAlphaValue;

        public float bgColorDelayTime, bgColorTime = 1;
        public EaseType bgColorEaseType = EaseType.linear;

        public float charaAlphaTime = 1;
    }
}
