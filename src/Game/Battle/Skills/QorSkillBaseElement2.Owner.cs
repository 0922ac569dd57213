namespace Vantoria.Game.Battle.Skills;

// Access to the unit that owns the skill and to the one that caused it.
public partial class QorSkillBaseElement2
{
    public SceneObject GetObject() => Object;

    public Transform GetTransform() => Transform;

    public QorSkillManager2? GetSkillManager() => parentSkillManagerScr.Alive();

    public QorSkillManager2? GetTopSkillManager() => parentSkill.Alive()?.GetTopSkillManager();

    public QorBattleController2? GetBattleController() => parentBattleController.Alive();

    /// <summary>Object id of the unit at the top of the chain that caused the skill.</summary>
    public int GetTopOwnerID() => parentSkill.Alive()?.topOwnerID ?? 0;

    public QorBattleController2? GetTopOwnerBattleController() => QorSkillPoolManager.Instance.Alive()?.GetBattleController(GetTopOwnerID());

    /// <summary>A fixed piece of the stage, and whoever holds on to its place, is moved by its own skills, not by the blows of others.</summary>
    protected bool StandsFast =>
        GetSkillManager()?.GetBattleController() is { } unit && unit is QorGimmickBattleController2 { isFix: true } or QorEnemyBattleController2 { HoldsOn: true }
            && unit.GetTopOwnerID() != GetTopOwnerID();

    /// <summary>The skill is shown outside of any battle.</summary>
    public bool IsSkillPreView() => QorBattleManager.Instance is { battleMode: QorBattleManager.BattleMode.Preview };

    /// <summary>Lets a spawned unit carry the weapon of its owner.</summary>
    public void CopyOwnerWeaponModel(QorBattleController2? bc)
    {
        var owner = parentSkillManagerScr != null ? parentSkillManagerScr.GetAvatar() : GetTopOwnerBattleController()?.myAvatar;
        var weapon = owner.Alive()?.GetNormalEquipObject();
        var copy = bc.Alive()?.myAvatar.Alive()?.GetAvatarBody()?.myRenderers.FirstOrDefault();
        if (copy != null && copy.Get<MeshHolder>() is { } copyMesh && weapon.Alive()?.Get<Renderer>() is { } look
            && look.Get<MeshHolder>() is { } mesh)
            (copy.Material, copyMesh.SharedMesh) = (look.Material, mesh.SharedMesh);
        if (bc is QorSummonBattleController2 summon)
            summon.parentCopyWeapon = true;
    }
}
