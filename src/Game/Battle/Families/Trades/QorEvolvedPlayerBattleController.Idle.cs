namespace Vantoria.Game.Battle.Families.Trades;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorEvolvedPlayerBattleController
{
    public bool IsUutsideSpecialWeapon() => IsEquippedSpecialWeapon();

    /// <summary>Finds the model's feet; false without any.</summary>
    bool SettingGroundNodes()
    {
        if (groundNodeNameArray is not { Length: > 0 } names)
            return false;
        groundNodeArray = Array.ConvertAll(names, name => GetAvatar()?.GetNode(name));
        return Array.Exists(groundNodeArray, node => node != null);
    }

    /// <summary>A foot touches ground, or the lower end of the unit does.</summary>
    public bool IsNodeLanded()
    {
        if (groundNodeArray is not { Length: > 0 } && !SettingGroundNodes())
            return false;
        foreach (var node in groundNodeArray!)
        {
            if (node != null && PhysicsWorld.CheckSphere(node.Position with { X = 0 }, groundSearchLength, landMask))
                return true;
        }
        return IsMyCapsuleColliderLanded(landMask);
    }

    bool IsMyCapsuleColliderLanded(int layerMask)
    {
        if (myCapsuleCollider.Alive() is not { } capsule || GetSkillManager() is not { } skills)
            return false;
        var scale = skills.GetModelScale();
        var radius = scale * capsule.Radius;
        var lowerEnd = capsule.Transform.Position - new Vector3(0, scale * capsule.Height / 2 - radius, 0);
        return PhysicsWorld.CheckSphere(lowerEnd, radius, layerMask);
    }
}
