/*
 * Works out where Spawn puts the child. FindPlace takes a start from FindStart, lets Adjust move
 * or replace it according to positionAdjustMode, and then adds the offset, the random area and the
 * random turn. Both helpers read parentSkill without a check, so it must be set. Spawn uses the
 * rotation for objects; a skill gets the element's own rotation instead.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

// Position and rotation of the child.
public partial class QorSkillSpawnElement2
{
    /// <summary>Enough for a blow that pushes them back.</summary>
    const float RoomBehindEnemies = 1.5f;

    (Vector3 Position, Quaternion Rotation) FindPlace(QorSkillManager2? maker, out Vector3? ground)
    {
        // X is cleared before Adjust, so a mode that replaces the whole position, or an offset
        // with an X part, can still move the child out of that plane.
        var (position, rotation) = FindStart(maker);
        if (spawnXZero)
            position.X = 0;
        position = Adjust(position, out ground);
        var isLocal = positionAdjustMode == PositionAdjustMode.Default_LocalPositionOffset;
        // The local mode turns the offset with the element; the others add it along the world's
        // axes.
        position += isLocal ? Transform.DirectionToWorld(positionOffset) : positionOffset;
        if (isAreaSpawn)
            position += calcSpawnArea();
        return (position, rotation * RandomTurn(Math.Abs(rotationRandomAngle)));
    }

    (Vector3 Position, Quaternion Rotation) FindStart(QorSkillManager2? maker)
    {
        var skill = parentSkill!.Transform;
        // A name that isn't found leads to the element's own place at the end, not to the place
        // relative to the owner.
        if (!string.IsNullOrEmpty(spawnNodeName))
        {
            if (parentBattleController.Alive()?.myAvatar.Alive()?.GetNode(spawnNodeName) is { } node)
                return (node.Position, spawnXZero ? Maths.Look(Flat(node.Forward), Flat(node.Up)) : node.Rotation);
        }
        else if (!inWorldSpace && parentSkillManagerScr.Alive()?.Transform is { } owner)
        {
            return (SeenFrom(owner, skill.LocalScale), owner.Rotation * Transform.LocalRotation);
        }
        // With the flag, a local position of (0, 0, 2) at skill scale 1.5 counts as (0, 0, 3)
        // within the skill; without a live maker the scale is 1.
        var place = isUseSkillScaleObjPosition ? skill.ToWorld((maker.Alive()?.skillScaleSize ?? 1) * Transform.LocalPosition) : Transform.Position;
        return (place, Transform.Rotation);
    }

    static Vector3 Flat(Vector3 direction) => Maths.Normal(direction with { X = 0 });

    Vector3 Adjust(Vector3 position, out Vector3? ground)
    {
        // Stays null unless a landing is found. HandOver later puts a unit back on this bare
        // point, without the offset and random area added in FindPlace.
        ground = null;
        switch (positionAdjustMode)
        {
            case PositionAdjustMode.FitParentFoot:
                position.Y += HeightAboveFeet();
                break;
            // When the search fails, no other case matches and the position stays as it came in.
            case PositionAdjustMode.Ground when GetGroundSpawnPosition(out var landing):
                ground = position = landing;
                break;
            case PositionAdjustMode.TargetLink or PositionAdjustMode.TargetLinkOverwrite when parentSkill!.GetSkillTargetNode() is { } target:
                position = target.Position;
                break;
            case PositionAdjustMode.Princess:
                position.Y = GetPrincessPosition().Y;
                break;
            case PositionAdjustMode.TargetPointBottomLowerPrincess:
                position.Y = GetPrincessPosition().Y;
                if (parentBattleController.Alive() is { } owner
                    && QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID()) is { } enemy)
                {
                    enemy.GetTargetPointAndRadius(out var point, out var radius);
                    // With the princess at height 2, a target point at 1 and radius 0.5 give 0.5;
                    // a target point at 3 leaves 2.
                    if (position.Y > point.Y)
                        position.Y = point.Y - radius;
                }
                break;
            case PositionAdjustMode.PrincessXYZ:
                position = GetPrincessPosition();
                break;
            case PositionAdjustMode.BehindEnemies:
                position.Y = GetPrincessPosition().Y;
                // Bounds centred at 10 with extent 3 give at least 14.5: a Z of 12 is moved there,
                // a Z of 20 stays.
                if (QorBattleManager.Instance.Alive() is { } battle)
                    position.Z = MathF.Max(position.Z, battle.allEnemyBounds.Center.Z + battle.allEnemyBounds.Extents.Z + RoomBehindEnemies);
                break;
        }
        return position;
    }

    /// <summary>A greater skill starts higher, as its owner's height would be at that scale.</summary>
    float HeightAboveFeet()
    {
        var scale = parentSkill!.Transform.LocalScale;
        if (Maths.Near(scale, Vector3.One) || parentBattleController.Alive() is not { } owner)
            return 0;
        var ownerScale = owner.Transform.LocalScale.X;
        // With a parentHeight of 0.7, skill scale 1.5 and owner scale 1 this adds 0.35; a skill
        // smaller than its owner gets a negative value and starts lower.
        return parentHeight * (scale.X - ownerScale);
    }

    bool GetGroundSpawnPosition(out Vector3 pos)
    {
        pos = default;
        if (parentSkillManagerScr.Alive() is not { } manager || QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        // An owner that isn't a player counts as having no height.
        var height = parentBattleController.Alive() is QorPlayerBattleController2 player ? player.colliderHeight : 0;
        return battle.CalcLandingPosition(manager.skillScaleSize, manager.skillScaleSize, manager.Transform, height, searchPositionOffset,
            ZLengthBase1st, ZLengthBase2nd, hitOther, heightBase, out pos, doRetrySearch, false, SteepestLanding, true);
    }

    /// <summary>
    /// Without a princess this is the origin, so the modes that take her height use 0.
    /// </summary>
    static Vector3 GetPrincessPosition() => QorBattleManager.Instance.Alive()?.princessUnit.Alive()?.Transform.Position ?? Vector3.Zero;

    Vector3 calcSpawnArea() => SomewhereInBox(elanbeAreaSpawnX);
}
