namespace Vantoria.Game.Battle.Skills;

// Starts a skill whose bundle is loaded already, at once. Null when it could not be started; nothing is waited for.
public partial class QorSkillManager2
{
    public SceneObject? ExecMainAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecPoolSkill(skillpath, true, pos, rot, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID) { Part = damageTarget, Weak = weakDamage, WeakRate = weakRitu, Recovery = recovery });

    public SceneObject? ExecMainAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
        ExecPoolSkill(skillpath, true, pos, rot, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecMainAssetPoolSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
        ExecPoolSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecMainAssetPoolSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID,
        Transform? targetNode, Vector3 targetPos) =>
        ExecPoolSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID), targetNode, targetPos);

    /// <summary>The skill has the size of the unit's model.</summary>
    public SceneObject? ExecMainAssetPoolSkill_ModelScale(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID,
        Transform? targetNode, Vector3 targetPos) =>
        ExecPoolSkill(skillpath, true, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID), targetNode, targetPos, modelScale: true);

    public SceneObject? ExecMainAssetPoolSkill(string? skillpath, float atk, AttributeType atkAttribute) =>
        ExecPoolSkill(skillpath, true, new(atk, atkAttribute));

    public SceneObject? ExecMainAssetPoolSkill(string? skillpath) => ExecPoolSkill(skillpath, true, new());

    public SceneObject? ExecParallelAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, PartsType damageTarget, bool weakDamage, float weakRitu,
        int critical, int hitRitu, int targetID, bool recovery) =>
        ExecPoolSkill(skillpath, false, pos, rot, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID) { Part = damageTarget, Weak = weakDamage, WeakRate = weakRitu, Recovery = recovery });

    public SceneObject? ExecParallelAssetPoolSkill(Vector3 pos, Quaternion rot, int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
        ExecPoolSkill(skillpath, false, pos, rot, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecParallelAssetPoolSkill(int topid, int ownerid, string? skillpath, float atk, AttributeType atkAttribute, int critical, int hitRitu, int targetID) =>
        ExecPoolSkill(skillpath, false, new(topid, ownerid, atk, atkAttribute, critical, hitRitu, targetID));

    public SceneObject? ExecParallelAssetPoolSkill(string? skillpath, float atk, AttributeType atkAttribute) =>
        ExecPoolSkill(skillpath, false, new(atk, atkAttribute));

    public SceneObject? ExecParallelAssetPoolSkill(string? skillpath) => ExecPoolSkill(skillpath, false, new());

    /// <summary>With the strength of the manager's unit; also tells how long the skill lasts and keeps the unit.</summary>
    public SceneObject? ExecParallelAssetPoolSkill(string? skillpath, out float skillEndTime, out float skillIntervalTime) => throw new NotImplementedException();

    /// <summary>For screens: an effect that strikes nobody.</summary>
    public SceneObject? ExecGUISkill(string? skillpath, Vector3 pos, Quaternion rot) => throw new NotImplementedException();

    /// <summary>At a node, and with it when it traces.</summary>
    public SceneObject? ExecGUISkill(string? skillpath, Transform? linkNode, bool trace) => throw new NotImplementedException();

    SceneObject? ExecPoolSkill(string? path, bool main, in SkillAttack attack, Transform? targetNode = null, Vector3 targetPosition = default,
        bool modelScale = false) =>
        ExecPoolSkill(path, main, Transform.Position, Transform.Rotation, attack, targetNode, targetPosition, modelScale);

    SceneObject? ExecPoolSkill(string? path, bool main, Vector3 position, Quaternion rotation, in SkillAttack attack, Transform? targetNode = null,
        Vector3 targetPosition = default, bool modelScale = false) => throw new NotImplementedException();
}
