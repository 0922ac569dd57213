/*
 * Runs an enemy that attacks together with its chicks and owns a revive controller. SetStatus
 * hands the revival numbers to that controller and hatches the chicks. GoNormalSkill plays the
 * routine from chicks.Strike, which gets UseAttackSkill as the callback that starts a skill for a
 * given unit. FrameStep drives the controller, while Resume and LateRecovery carry its current
 * count through the battle store under one shared key.
 */
using Vantoria.Game.Battle.Families.Brood;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Brooding Hush: Sends its chicks to its target one after another, and can revive.</summary>
public partial class QorVadedezAvevedEnemyBattleController : QorEnemyBattleController2
{
    const string LivesKey = "revival_count";

    public Chicks chicks = new();

    public int RevivalCount;

    /// <summary>Percent of the most hit points.</summary>
    public int RevivalValue;

    public QorReviveController m_ReviveController = new();

    /// <summary>Share of its attack power for each hit of its attack, by itself or a chick.</summary>
    public float m_CharacterAtkRate;

    public override QorReviveController GetReviveController() => m_ReviveController;

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        m_ReviveController.SetParameters(RevivalCount, RevivalValue);
        chicks.Hatch(this);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Attack.End();
        Attack.Play(chicks.Strike(this, unit => UseAttackSkill(unit, index)));
    }

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        foreach (var chick in chicks.m_LittleCharacters)
            chick.MyBattleController?.GoDeadSkill();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetInt(key + LivesKey, m_ReviveController.CurrentRevivalCount);
    }

    /// <summary>
    /// Without a store the count stays as SetParameters or the base left it.
    /// </summary>
    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (QorBattleResume.Instance.Alive() is { } store)
            m_ReviveController.CurrentRevivalCount = store.GetInt(key + LivesKey);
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

    /// <summary>
    /// Names, attribute and critical power come from the given unit, but attack power from this
    /// enemy: 200 with a rate of 0.5 makes 100. Left names are used only if the unit has some and
    /// this enemy doesn't face right. An index past the list, an empty name or a missing skill
    /// manager gives null.
    /// </summary>
    QorSkill2? UseAttackSkill(QorBattleController2 unit, int index)
    {
        var names = unit.leftNormalSkillNames.Count > 0 && !CheckRightDirection() ? unit.leftNormalSkillNames : unit.normalSkillNames;
        return names.ElementAtOrDefault(index) is { Length: > 0 } name && unit.GetSkillManager() is { } skills
            ? skills.ExecMainAssetPoolSkill(unit.GetTopOwnerID(), unit.GetID(), name, GetAtkPower() * m_CharacterAtkRate, unit.GetAtkAttribute(),
                unit.GetAtkCriticalPower(), GetAtkHitRitu(), 0).Alive()?.Get<QorSkill2>() : null;
    }
}
