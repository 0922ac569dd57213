/*
 * Saves a summon's state to the store of an interrupted battle and restores it. Resume writes
 * values under a key prefix and Recovery reads them under the same names, so a name has to change
 * in both. The parent and the unit it hangs on are found again by name, through FindParent and
 * Hang. LateRecovery has to follow Recovery, since it may cut the link to the parent that
 * FindParent has set.
 */
namespace Vantoria.Game.Battle.Units.Party;

// The summoned unit's values in a snapshot of the battle.
public partial class QorSummonBattleController2
{
    public override void Resume(string key)
    {
        base.Resume(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.SetString(key + "assetPath", myAssetPath);
        store.SetInt(key + "layer", Object.Layer);
        store.SetFloat(key + "atkPower", atkPower);
        // The store holds a plain number, so 0 stands for "no moment"; Recovery turns 0 or less
        // back into null.
        store.SetFloat(key + "sentIn", sentIn ?? 0);
        store.SetInt(key + "attribute", (int)attributeType);
        store.SetBool(key + "fixPositionFlag", fixPositionFlag);
        store.SetBool(key + "disableCollisionFlag", disableCollisionFlag);
        store.SetFloat(key + "scl", Transform.LocalScale.X);
        // An attachment is saved only while both the node and its owner can be found; otherwise
        // neither name is written.
        if (attachTransform.Alive() is { } node && attachObjectId != 0 && SkillPool?.GetBattleController(attachObjectId) is { } owner)
        {
            store.SetString(key + "attachObjectName", owner.Name);
            store.SetString(key + "attachNodeName", node.Name);
        }
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        Object.Layer = store.GetInt(key + "layer");
        atkPower = store.GetFloat(key + "atkPower");
        sentIn = store.GetFloat(key + "sentIn") is > 0 and var moment ? moment : null;
        attributeType = (AttributeType)store.GetInt(key + "attribute");
        // Freeze sets both flags again and also makes the body kinematic, which restoring the
        // flags alone would not do.
        if (store.GetBool(key + "fixPositionFlag"))
            Freeze(store.GetBool(key + "disableCollisionFlag"));
        FindParent();
        // Keeps the scale between 0.5 and 10: a stored 0.2 becomes 0.5.
        GetAvatar()?.SetScale(Math.Clamp(store.GetFloat(key + "scl"), 0.5f, 10));
        Hang(store.GetString(key + "attachObjectName"), store.GetString(key + "attachNodeName"));
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (isParent)
            SetParentBattleController(null);
        // With it the one that has replaced others grows.
        GoOverwriteEnterSkill();
    }

    void FindParent()
    {
        if (parentUnitName == "" || QorAvatarManager.Instance.Alive()?.GetAvatar(parentUnitName, false) is not { } avatar
            || avatar.GetBattleController() is not { } parent)
        {
            return;
        }
        SetParentBattleController(parent);
        // TopOwner is looked up by this ID, so it has to point to the parent found here.
        GetSkillManager()?.SetTopOwnerID(parent.GetID());
        if (parentCopyWeapon)
            copyWeapon(avatar);
    }

    void Hang(string? unitName, string? nodeName)
    {
        if (!string.IsNullOrEmpty(unitName) && !string.IsNullOrEmpty(nodeName) && SkillPool?.GetSkillManager(unitName) is { } owner
            && owner.GetID() != 0 && owner.GetAvatar()?.GetNode(nodeName) is { } node)
        {
            AttachNode(node, owner.GetID());
        }
    }

    /// <summary>Copies the model of the owner's weapon.</summary>
    void copyWeapon(QorAvatar ownerAva)
    {
        var own = GetAvatar()?.GetAvatarBody()?.myRenderers.FirstOrDefault();
        var weapon = ownerAva.GetNormalEquipObject()?.GetBelow<Renderer>();
        // Checks everything before the first assignment, so that material and mesh change together
        // or not at all.
        if (own == null || weapon == null || own.Object.Get<MeshHolder>() is not { } ownMesh || weapon.Object.Get<MeshHolder>() is not { } mesh)
            return;
        own.Material = weapon.Material;
        ownMesh.Mesh = mesh.Mesh;
    }
}
