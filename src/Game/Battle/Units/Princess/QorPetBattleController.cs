using System.Collections;

namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>The small one beside a member of the party. Nothing harms it; it goes with its master and comes back with him.</summary>
public partial class QorPetBattleController : QorBattleController2
{
    const float FadeOutTime = 1, FadeInTime = 0.2f;

    /// <summary>Chooses its skill.</summary>
    internal int skillLevel = 1;

    internal QorPlayerBattleController2? masterBattleController => GetParentBattleController() as QorPlayerBattleController2;

    protected override void CreationStep()
    {
        base.CreationStep();
        (isSpeedLimit, disableOutCheck) = (false, true);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        // Nothing slows it, and it never leaves the battle.
        (isSpeedLimit, disableOutCheck) = (false, true);
        if (!dontFollow)
            FollowMaster();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        if (QorBattleManager.Instance.Alive()?.petResurrectionSkill is { Length: > 0 } greeting)
            abnames.Add(greeting);
    }

    public override void ResetData()
    {
        base.ResetData();
        Init();
    }

    /// <summary>Ready for a battle, beside its master if it has one already.</summary>
    public void Init()
    {
        ForgetGround();
        normalSkillIndex = skillLevel - 1;
        SetNowMode(CharaMode.Standby);
        SetDirMode(DirMode.MoveLeftRight, true);
        SetDefaultPos();
        SetMuteki(true);
    }

    /// <param name="petID">Item id of the pet.</param>
    /// <param name="atk">Bonus from its master's side.</param>
    public void SetPetParam(int petID, int pLevel, int atk, int hp)
    {
        if (petID < 0 || pLevel < 1)
            return;
        (charaJob, level) = (petID, pLevel);
        var rules = QorGenericFunction.Instance;
        hpMaxPower = hpPower = hp + rules.GetSupporterLvParam(petID, pLevel, false);
        atkPower = atk + rules.GetSupporterLvParam(petID, pLevel, true);
        skillLevel = rules.GetSupporterSkillLevel(petID, pLevel);
    }

    /// <summary>Sets the unit that the pet follows: another master, or the other form of the same one.</summary>
    public void ChangeMyMaster(QorPlayerBattleController2 master)
    {
        if (masterBattleController is { } before && before != master)
            before.SetMyPet(null);
        SetParentBattleController(master);
        master.SetMyPet(this);
    }

    /// <summary>Runs only while its master is out on the field.</summary>
    public override void GoNormalSkill()
    {
        if (masterBattleController?.IsField() == true)
            GoNormalSkill(normalSkillIndex, true);
    }

    public override float GetUltimateAttackPower(AttributeType attr, QorBattleController2? targetBc, AttributeType targetAttr) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData?.ultimateInfo
            .GetAttributeAttackPower(true, attr, targetAttr, targetBc.Alive()?.GetBuff(BuffType.AttributeBreak) != null) ?? 1;

    public virtual void NotifyMasterDied()
    {
        if (IsRunning())
            Go();
    }

    /// <summary>Tells the pet of its master's death, also when the pet is only about to appear.</summary>
    public void ForcedMasterDied() => StartRoutine(IEnumForcedMasterDied());

    /// <summary>A stored battle is taken up in which its master lies in its other form.</summary>
    public virtual void NotifyMasterDiedSpecialTrasformResume() => Go();

    public virtual void NotifyMasterAlive()
    {
        if (!IsRunning())
            ForcedMasterAlive();
    }

    void ForcedMasterAlive()
    {
        if (masterBattleController?.nowMode == CharaMode.Resurrection)
        {
            GoDirectSkill(QorBattleManager.Instance.Alive()?.petResurrectionSkill);
            return;
        }
        SetNowMode(CharaMode.Standby);
        SetAlphaAnimation(1, FadeInTime, false);
    }

    IEnumerator IEnumForcedMasterDied()
    {
        while (!IsRunning())
            yield return null;
        Go();
    }

    void Go()
    {
        if (masterBattleController is { } master)
            SetNowMode(master.nowMode);
        SetAlphaAnimation(0, FadeOutTime, false);
        GoDeadSkill();
    }
}
