/*
 * Switches a unit between a normal and a union form, kept in paladinState. A tap runs the
 * inherited tap skill, enters the union at once and adds shield rings after a delay. While the
 * union lasts, attack, step, run, win, damage and dead skills come from the union set.
 * InitUnionState is the one place that changes the form, and start, wave setup, retry, continue,
 * teardown and preview go back to normal through it. The tree model is not switched there;
 * LateStep lets it follow the form.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Bracken: Puts the whole tree on when he is tapped, and bark grows around him. Without it he is as others are.</summary>
public partial class QorPaladinPlayerBattleController : WalledPlayerBattleController
{
    const float Grown = 2;

    /// <summary>By skill level, while he is in the tree.</summary>
    public string[] unionAttackSkillNames = [];

    public string unionFrontStepSkill = "", unionBackStepSkill = "", unionDamageSkillName = "", unionWinSkillName = "", unionDeadSkillName = "",
        unionRunningSkillName = "";

    /// <summary>Of the tree; he is as wide as that only while he wears it.</summary>
    public Collider[] unionColliders = [];

    /// <summary>Node of his body with the tree's model.</summary>
    public string unionNodeName = "";

    public float scaleUpRate = 1;

    /// <summary>The heaviest blow that leaves the bark whole; so with the weapon that is made for him.</summary>
    public int ATLimitDamage, ShinATLimitDamage;

    /// <summary>Rings of bark for each tap.</summary>
    public int ATAddCount, ShinATAddCount;

    /// <summary>Seconds in which they grow.</summary>
    public float WaitAddTime, ShinWaitAddTime;

    [Passing(WithWave = true)]
    PaladinState paladinState;

    /// <summary>
    /// Found anew at each change of equipment, and null when the avatar or the node is missing.
    /// </summary>
    SceneObject? tree;

    public enum PaladinState
    {
        Normal = 0,
        Union = 1,
    }

    protected override float Bears => IsEquippedSpecialWeapon() ? ShinATLimitDamage : ATLimitDamage;

    public bool IsUnionMode() => paladinState == PaladinState.Union;

    void InitUnionState(bool isUnion)
    {
        paladinState = isUnion ? PaladinState.Union : PaladinState.Normal;
        // Entries that are null or already destroyed are skipped, which matters because this also
        // runs at teardown.
        foreach (var collider in unionColliders)
            collider.Alive()?.Enabled = isUnion;
    }

    /// <summary>No bark has grown yet.</summary>
    public override void InitShield()
    {
        base.InitShield();
        // Comes after the inherited reset so that zero is the count that stands.
        ATFieldSys.SetATField(0);
    }

    public override void UpdateBuffCount(QorBattleHpGUI gui)
    {
        if (gui.hpAnimation.Alive() is not { } bar)
            return;
        bar.SetPaladinShieldCount(ATFieldSys.FieldCount);
        // Asked for in both forms and at any count, zero included.
        bar.ShowPaladinShieldCounter(true);
    }

    public override void GoTapSkill(int index)
    {
        base.GoTapSkill(index);
        InitUnionState(true);
        StartRoutine(AddShield());
    }

    /// <summary>
    /// In the union a weapon's name goes first, then the list; with two names in it, index 2 gives
    /// null and not an exception.
    /// </summary>
    public override string? GetNormalSkillName(int index) => !IsUnionMode() ? base.GetNormalSkillName(index)
        : NameOf(weapon => weapon.GetExpantionSkillName(0, index)) ?? unionAttackSkillNames.ElementAtOrDefault(index);

    public override void GoForwardStepSkill() => Go(unionFrontStepSkill, base.GoForwardStepSkill);

    public override void GoBackStepSkill() => Go(unionBackStepSkill, base.GoBackStepSkill);

    public override void GoRunningSkill() => Go(unionRunningSkillName, base.GoRunningSkill);

    public override void GoWinSkill() => Go(unionWinSkillName, base.GoWinSkill);

    public override void GoDeadSkill() => Go(unionDeadSkillName, base.GoDeadSkill);

    public override void GoBattleRecoveryDeadSkill() => Go(unionDeadSkillName, base.GoBattleRecoveryDeadSkill);

    public override string? getNormalDamageSkillName() =>
        IsUnionMode() && unionDamageSkillName != "" ? unionDamageSkillName : base.getNormalDamageSkillName();

    public override IEnumerator NotifyBattleInitialize()
    {
        // This is no iterator, so the flag is set when the method is called, before the inherited
        // routine takes its first step.
        if (IsEquippedSpecialWeapon())
            ReduceCriticalData.Alive()?.ignoreReduceCritical = true;
        return base.NotifyBattleInitialize();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        InitUnionState(false);
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        InitUnionState(false);
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        InitUnionState(false);
    }

    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        InitUnionState(false);
    }

    /// <summary>Each showing begins before he puts the tree on, and before any bark has grown.</summary>
    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        InitUnionState(false);
        InitShield();
    }

    public override void NotifyChangeEquip()
    {
        base.NotifyChangeEquip();
        tree = GetAvatar()?.GetNode(unionNodeName)?.Object;
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        // Writes the form; Recovery reads it under the same suffix, so both have to change
        // together.
        QorBattleResume.Instance.Alive()?.SetBool(key + "_isUnion", IsUnionMode());
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        // Without a store the comparison is null == true, which is false, so the unit comes back
        // in normal form.
        InitUnionState(QorBattleResume.Instance.Alive()?.GetBool(key + "_isUnion") == true);
    }

    /// <summary>
    /// With a scaleUpRate of 1 this gives 2, while the growth below is handed the bare rate.
    /// </summary>
    public override float GetPowerUpScale() => scaleUpRate * Grown;

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant) => Grow(powtype, instant, scaleUpRate);

    protected override void StartStep()
    {
        base.StartStep();
        InitUnionState(false);
    }

    protected override void LateStep()
    {
        base.LateStep();
        // The tree fades together with him.
        var isSeen = IsUnionMode() && GetAvatar()?.GetNowModelColor().A >= 0.01f;
        // Switched only on a change. Without an avatar the comparison with null is false, so the
        // tree is hidden, as it is at an alpha of 0.005.
        if (tree != null && tree.Active != isSeen)
            tree.SetActive(isSeen);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([unionFrontStepSkill, unionBackStepSkill]);
    }

    IEnumerator AddShield()
    {
        // Read once before the wait, so that delay and count belong to the same weapon even if it
        // changes meanwhile.
        var isOwn = IsEquippedSpecialWeapon();
        yield return WaitForSeconds(isOwn ? ShinWaitAddTime : WaitAddTime);
        // The state may have changed during the wait; no rings are added then.
        if (IsRunning())
            ATFieldSys.AddATField(isOwn ? ShinATAddCount : ATAddCount);
    }

    void Go(string inTheTree, Action alone)
    {
        // An empty name means that the union has no version of its own: with unionWinSkillName
        // left empty, the inherited win skill runs.
        if (IsUnionMode() && inTheTree != "")
            goSkill(inTheTree, true, false);
        else
            alone();
    }
}
