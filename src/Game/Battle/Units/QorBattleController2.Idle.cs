/*
 * Offers small queries and setters over state that the rest of the class keeps, such as the gaze
 * target, the buffs and the battle turn. Two members do more: GoLevelUpSkill plays a skill and
 * times the reset of the face by it, and TestUpdateOutCheck runs the stage check without waiting
 * for its interval.
 */
namespace Vantoria.Game.Battle.Units;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorBattleController2
{
    /// <summary>The attack is strong against this unit.</summary>
    public bool HasGoodNewAttribute(QorNewAttributeData? newAttributeData) => newAttributeData switch
    {
        null or { IsNewAttributeToStrong: true } => false,
        { IsNewAttributeToWeak: true } => true,
        { IsNewAttributeMulti: true } => false,
        _ => IsStrongAgainst(newAttributeData.NewAttributeType, newAttributeType),
    };

    public Vector3 GetDirection() => direction;

    public void SetDirTarget(Vector3 target) => Gaze.Target = target;

    public Vector3 GetDirTarget() => Gaze.Target;

    public bool IsInFairyBarrier() => enterFairyBarrier != null;

    public bool GetBuffLevel(BuffType buffType, out int level)
    {
        // A missing buff gives level 0, so the return value, not the level, tells whether the buff
        // is there.
        var buff = GetBuff(buffType);
        level = buff?.buffLevel ?? 0;
        return buff is not null;
    }

    public void DebugDispSkillBuff() { }

    public virtual void GoLevelUpSkill(Vector3 targetPosition)
    {
        // The count is checked here because the first event skill is taken by index below.
        if (GetSkillManager() is not { } skills || eventSkillNames.Count == 0)
            return;
        var o = skills.ExecMainAssetPoolSkill(targetPosition, skills.Transform.Rotation, 0, 0, eventSkillNames[0], 0, AttributeType.None, 0, 0, 0);
        // Without a running skill there is no end time, so a face routine that is already waiting
        // is left alone.
        if (o.Alive()?.Get<QorSkill2>() is not { } skill)
            return;
        // An earlier wait is stopped first, or it would reset the face in the middle of this
        // skill.
        StopRoutine(nameof(WaitAndResetFace));
        StartRoutine(nameof(WaitAndResetFace), WaitAndResetFace(skill.endTime));
    }

    public bool CheckEnemyTarget() => isTargetPos;

    /// <summary>Checks at once.</summary>
    public void TestUpdateOutCheck()
    {
        // UpdateOutCheck returns while this time lies ahead. Zero lifts only that wait: the battle
        // state or the unit's mode can still rule the check out.
        nextOutCheckTime = 0;
        UpdateOutCheck();
    }

    public virtual void NotifyChangeNPCBuff() { }

    public float ReduceReflectDamageValue => mReduceReflectDamageValue;

    public SceneObject mySceneObject => Object;

    public Transform myTransform => Transform;

    public SceneObject GetSceneObject() => Object;

    public Transform GetTransform() => Transform;

    public int GetBattleTurn() => battleTurn;

    public void SetBattleTurn(int turn) => battleTurn = turn;

    public int GetAttackOrder() => atkOrder;

    public void ResetFeature() => unitFeature = UnitFeature.None;
}
