/*
 * On a cancel, ends the skill through the base class and then puts its owner in order by a motion
 * and by small helper skills. CancelSkill changes the motion first and then starts the gravity,
 * offset and collision skills in that order, each through Start. GetAssetBundles names these
 * skills by the same settings, so a helper skill added to one method belongs in the other too.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Leaves the owner of a cancelled skill as it should stand: motion, weight, place and room.</summary>
public class QorSkillCancelElement : QorSkillCancelElement2
{
    public bool isChangeMotion;
    public string playAnimationName = "idle";
    public WrapMode wrapMode;

    /// <summary>Seconds until the motion is fully there.</summary>
    public float hokanTime = 0.1f;

    public GravitySetting gravitySetting;
    public bool isOffsetReset;
    public EscapeCollisionSetting escapeCollisionSetting;
    public string gravityOnSkill = "P_Player_Common:GravityOn";
    public string gravityOffSkill = "P_Player_Common:GravityOff";
    public string offsetResetSkill = "P_Player_Common:OffsetReset";
    public string escapeCollisionSkill = "P_Player_Common:EscapeCollision";

    public enum GravitySetting
    {
        None = 0,
        GravityOn = 1,
        GravityOff = 2,
    }

    public enum EscapeCollisionSetting
    {
        None = 0,
        EscapeCollision = 1,

        /// <summary>Like EscapeCollision, but skips dead units.</summary>
        EscapeCollisionIsRunning = 2,
    }

    /// <summary>
    /// Leaves the decision to battleState: with battleWinLose set, the fall of the last enemy
    /// cancels nothing until the state reaches WinWait or another one that IsDecided lists.
    /// </summary>
    protected override bool IsWon => false;

    public override void GetAssetBundles(List<string> list)
    {
        if (gravitySetting != GravitySetting.None)
            list.AddRange([gravityOnSkill, gravityOffSkill]);
        if (isOffsetReset)
            list.Add(offsetResetSkill);
        if (escapeCollisionSetting != EscapeCollisionSetting.None)
            list.Add(escapeCollisionSkill);
    }

    protected override void CancelSkill()
    {
        base.CancelSkill();
        // Stands after the base call, so the skill ends even if manager or unit is gone; only the
        // steps below are dropped.
        if (parentSkillManagerScr.Alive() is not { } manager || parentBattleController.Alive() is not { } unit)
            return;

        if (isChangeMotion && playAnimationName != "")
            manager.GetAvatar()?.SetSkillAnimation(playAnimationName, wrapMode, hokanTime, false);
        if (gravitySetting != GravitySetting.None)
            Start(manager, unit, gravitySetting == GravitySetting.GravityOn ? gravityOnSkill : gravityOffSkill);
        if (isOffsetReset)
            Start(manager, unit, offsetResetSkill);
        // EscapeCollision starts the skill even for a unit that no longer runs.
        if (escapeCollisionSetting == EscapeCollisionSetting.EscapeCollision
            || (escapeCollisionSetting == EscapeCollisionSetting.EscapeCollisionIsRunning && unit.IsRunning()))
        {
            Start(manager, unit, escapeCollisionSkill);
        }
    }

    /// <summary>
    /// Starts the skill at this element's place with attack power 0, but with the unit's own
    /// attribute, critical and hit values.
    /// </summary>
    void Start(QorSkillManager2 manager, QorBattleController2 unit, string skill) => manager.ExecParallelAssetPoolSkill(Transform.Position,
        Transform.Rotation, GetTopOwnerID(), manager.uniqueID, skill, 0, unit.GetAtkAttribute(), unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0);
}
