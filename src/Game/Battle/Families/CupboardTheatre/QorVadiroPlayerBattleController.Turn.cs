/*
 * Ties the folding and the attacks of the unit to the battle's modes, notifications and frames. A
 * change of mode folds or unfolds it through TransformSoulGem and may cancel or discard the
 * running attack; retry, continue and destruction reset both. The frame steps fetch the renderers
 * once the dress has them, count down changeSoulGemInvalidTime, and after that make body and box
 * agree with isSoulGem.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// Changes of mode, the steps of each frame, and notifications of the battle.
public partial class QorVadiroPlayerBattleController
{
    public override void battleChangeMode(CharaMode oldmode)
    {
        switch (nowMode)
        {
            case CharaMode.None:
                // Lets the next TransformSoulGem run even when it asks for the state that the unit
                // is already in.
                isSoulGemInit = false;
                DiscardVadiroAttack();
                break;
            case CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait:
                Fold();
                break;
            // Unfolding clears standbySoulGem, so after a hit or a tap the next standby takes the
            // case below, unless the field is set again.
            case CharaMode.Standby when standbySoulGem:
                Fold();
                break;
            case CharaMode.HitSkill or CharaMode.TapSkill or CharaMode.Standby:
                TransformSoulGem(false);
                break;
            case CharaMode.Dead:
                TransformSoulGem(false);
                DiscardVadiroAttack();
                break;
            case CharaMode.Out or CharaMode.DeadOut or CharaMode.LoseAWave:
                DiscardVadiroAttack();
                break;
            case CharaMode.Win or CharaMode.Lose or CharaMode.Transform:
                TransformSoulGem(false);
                CancelVadiroAttack();
                break;
            case CharaMode.RouletteWait:
                resetVadiroData();
                Fold();
                break;
        }
        base.battleChangeMode(oldmode);

        void Fold()
        {
            TransformSoulGem(true);
            attackCancel = attackDiscard = false;
        }
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        if (changeSoulGemInvalidTime > 0)
            HoldIdle();
    }

    public override void NotifyBlock(NotifyBlockType notifyBlockType, Vector3 missPosition)
    {
        base.NotifyBlock(notifyBlockType, missPosition);
        GoBlockSkill();
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        // Runs at the call itself, before the returned enumerator takes its first step, since this
        // method does not yield.
        FindBodyData();
        return base.NotifyBattleInitialize();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        resetVadiroData();
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        resetVadiroData();
    }

    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        resetVadiroData();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        FindBodyData();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        if (!IsPreview)
            return;
        var scene = Battle!.preViewStartSkillNo;
        if (vadiroSkillPreviewDatas.Find(data => data.PreviewLoopIndex == scene) is { } shown)
            (standbySoulGem, useChangeFromGemSkill) = (shown.StandbySoulGem, shown.UseChangeFromGemSkill);
    }

    protected override void StartStep()
    {
        base.StartStep();
        if (!IsPreview || !enableSoulGem)
            return;
        meshLoaded = meshLoaded || SetMyMeshs();
        if (!standbySoulGem)
            return;
        // Set here without the routine, so the box shows in this step; a later
        // TransformSoulGem(true) finds nothing to do.
        isSoulGemInit = isSoulGem = true;
        ShowFolded();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (enableSoulGem && !meshLoaded)
            meshLoaded = SetMyMeshs();
        // Stands still during a hit stop. The last step may go below zero: 0.25 with frames of 0.1
        // gives 0.15, 0.05, -0.05.
        if (changeSoulGemInvalidTime > 0 && !IsInHitStop())
            changeSoulGemInvalidTime -= Time.Frame;
    }

    protected override void LateStep()
    {
        base.LateStep();
        // Waits for the countdown because isSoulGem turns false before the routine swaps the
        // skins. The countdown of 0.25 outlasts the default delay of 0.21 after a hit; with a
        // longer delay this line would make the swap first.
        if (changeSoulGemInvalidTime <= 0 && !IsInHitStop())
            ChangeBodyToGem(isSoulGem, false);
        // A unit that fades in is shown with all skins.
        Show(meshWeapon, isArmed);
    }

    static bool IsPreview => Battle?.battleMode == QorBattleManager.BattleMode.Preview;

    /// <summary>Looked for once, also when there is none.</summary>
    void FindBodyData()
    {
        if (vadiroPlayerBodyDataFlag || vadiroPlayrBodyData != null)
            return;
        // Set before the lookup, so a call without an avatar also uses up the one attempt, and
        // WithBodyData then adds 0.
        vadiroPlayerBodyDataFlag = true;
        vadiroPlayrBodyData = GetAvatar()?.GetAvatarBody()?.Object.Get<QorVadiroPlayerBodyData>();
    }
}
