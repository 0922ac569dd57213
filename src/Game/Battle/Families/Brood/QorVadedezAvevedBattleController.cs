/*
 * Commands a hen whose chicks attack with her. A tap or normal turn goes through Strike, which
 * hands chicks.Strike a callback that leads to Start for units with a skill of that kind. Growth
 * by sweets is passed to the chicks, while lives are kept in m_ReviveController, which FrameStep
 * updates. A new battle or a retry resets both through BeginAnew; Resume writes both to the store,
 * and LateRecovery reads them back under the same keys.
 */
using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.Brood;

/// <summary>
/// Mother Brood: Its chicks fight beside it and repeat its skills. Sweets make a chick grow, and chicks that are left revive the hen.
/// </summary>
public partial class QorVadedezAvevedBattleController : QorFlightPlayerBattleController
{
    const string LivesKey = "revival_count", GrownKey = "power_up";

    public Chicks chicks = new();

    /// <summary>Lives in a battle, and the percent of the most hit points that each begins with.</summary>
    public int RevivalCount, RevivalValue;

    public QorReviveController m_ReviveController = new() { m_InvincibleTimeSeconds = QorReviveController.Grace };

    /// <summary>Share of its strength in each blow of a chick.</summary>
    public float m_LittleCharacterAtkRate = 1;

    /// <summary>The next sweet is enough for all of them.</summary>
    [Lasts]
    bool m_ContinuePowerUpLittleCharacters;

    /// <summary>
    /// Built anew at each use, leaving out chicks that are not made, no longer alive or of another
    /// controller type. Positions count only those that remain, so saved numbers fit as long as the
    /// same chicks exist at loading.
    /// </summary>
    IEnumerable<QorPlayerBattleController2> Brood =>
        chicks.m_LittleCharacters.Select(chick => chick.MyBattleController).OfType<QorPlayerBattleController2>();

    public override QorReviveController GetReviveController() => m_ReviveController;

    public override void GoTapSkill(int index)
    {
        Strike(unit => unit.tapSkillNames?.ElementAtOrDefault(index));
        adjustTapSkillCamera();
    }

    public override void GoNormalSkill(int index, bool isMain) => Strike(unit => unit.GetNormalSkillName(index));

    /// <summary>Skills that show a reaction play on the chicks, too.</summary>
    public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
    {
        var started = base.goSkill(skillname, isMain, isWait);
        // An attack gives the chicks their skills through Strike, so a reaction is passed on only
        // outside of one.
        if (!Attack.IsRunning && isMain && skillname is { Length: > 0 }
            && (skillname == winSkillName || skillname == loseSkillName || skillname == shotSkillName || skillname == deadSkillName))
        {
            foreach (var chick in Brood)
                chick.goSkill(skillname, isMain, isWait);
        }
        return started;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Out)
            m_ReviveController.SetZeroRevivalCount();
        if (nowMode.IsBeaten() || nowMode == CharaMode.Lose)
            StartBodyScalingOut(true);
    }

    /// <summary>Sweets make one of the chicks grow, not the hen.</summary>
    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        QorPlayerBattleController2[] small = IsRunning() ? [.. Brood.Where(chick => !chick.CheckPowerUpSweets())] : [];
        // With no battle running or no small chick left, the flag stays set for a later sweet.
        if (small.Length == 0)
            return;
        // With three chicks of which one has grown, small holds two and the draw gives 0 or 1;
        // with the flag set both grow at once.
        foreach (var chick in m_ContinuePowerUpLittleCharacters ? small : [small[Rand.Range(0, small.Length)]])
            chick.StartBodyScalingIn(powtype, true);
        m_ContinuePowerUpLittleCharacters = false;
    }

    /// <summary>
    /// The base is left out because growth is kept on the chicks; they shrink at once, whatever
    /// instant says.
    /// </summary>
    public override void StartBodyScalingOut(bool instant)
    {
        foreach (var chick in Brood)
            chick.StartBodyScalingOut(true);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.SetInt(key + LivesKey, m_ReviveController.CurrentRevivalCount);
        foreach (var (i, chick) in Brood.Index())
            store.SetBool(key + GrownKey + i, chick.CheckPowerUpSweets());
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        m_ReviveController.CurrentRevivalCount = store.GetInt(key + LivesKey);
        foreach (var (i, chick) in Brood.Index())
        {
            // Goes straight to the saved chick, since the hen's own StartBodyScalingIn would draw
            // one at random.
            if (store.GetBool(key + GrownKey + i))
                chick.StartBodyScalingIn(PowerUpType.Recovery, true);
        }
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleInitialize.Add(BeginAnew);
        OnBattleRetry.Add(BeginAnew);
        OnContinue.Add(isStronger =>
        {
            // Fills lives up without taking any: with RevivalCount 3, 1 left becomes 3 and 5 stays
            // 5.
            m_ReviveController.SetParameters(Math.Max(RevivalCount, m_ReviveController.CurrentRevivalCount), RevivalValue);
            m_ContinuePowerUpLittleCharacters = isStronger;
        });
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        m_ReviveController.UpdateProcess(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_ReviveController.GetAssetBundleNames());
    }

    void BeginAnew()
    {
        m_ReviveController.SetParameters(RevivalCount, RevivalValue);
        StartBodyScalingOut(true);
    }

    void Strike(Func<QorPlayerBattleController2, string?> skillOf)
    {
        Attack.End();
        // The callback gives null for a unit of another type or without a name for this skill, so
        // Start gets only names that aren't empty.
        Attack.Play(chicks.Strike(this, unit => unit is QorPlayerBattleController2 player && skillOf(player) is { Length: > 0 } name
            ? Start(player, name) : null));
    }

    QorSkill2? Start(QorPlayerBattleController2 unit, string name)
    {
        // With attack power 100 and a rate of 0.5 the hen strikes with 100, a chick with 50 and a
        // grown chick with 100.
        var power = GetAtkPower() * (unit == this ? 1 : m_LittleCharacterAtkRate * (unit.CheckPowerUpSweets() ? 2 : 1));
        var skill = unit.GetSkillManager()?.ExecMainAssetPoolSkill(unit.GetTopOwnerID(), unit.GetID(), name, power, GetAtkAttribute(),
            GetAtkCriticalPower(), GetAtkHitRitu(), 0).Alive()?.Get<QorSkill2>();
        // The turn is their mother's.
        if (skill != null)
            skill.BelongTo(Moment, power, isWeakened: false);
        return skill;
    }
}
