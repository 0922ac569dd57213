/*
 * Points the battle camera at this unit, at its targets or at whole groups, depending on a camera
 * mode. AdjustBattleCamera handles the two modes that concern the unit alone; for the others Frame
 * works out a box around the units to show and the node to follow. That box is stored in the
 * battle before the camera is told to move. Boxes come from each unit's target point and radius,
 * widened by the requested size.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>Moves the camera to a unit and its targets.</summary>
public partial class QorBattleController2
{
    /// <summary>Finds one of the unit's own cameras.</summary>
    public Camera? SearchCamera(string cname) => Named(myCameras, cname) ?? Named(GetSkillCameraComponent()?.Getskill3DCamera() ?? [], cname);

    /// <summary>
    /// Without focus info the camera stays as it is. Previews are switched off here, so this
    /// overload moves the camera only while the battle is in Game mode.
    /// </summary>
    public void AdjustBattleCamera(QorBattleCameraFocusInfo? focusInfo, List<int>? focusIds)
    {
        if (focusInfo != null)
        {
            AdjustBattleCamera(focusInfo.cameraMode, focusInfo.cameraHokanTime, focusInfo.cameraSize, focusIds, false, false,
                Qor2DCameraController.EndLimitMode.None, false);
        }
    }

    /// <param name="enablePreView">Also moves the camera of a skill's preview.</param>
    public void AdjustBattleCamera(QorBattleCameraFocusInfo.CameraMode cameraMode, float hokanTime, float cameraSize, List<int>? focusIds,
        bool freeY, bool limitOff, Qor2DCameraController.EndLimitMode endLimitMode, bool enablePreView)
    {
        // The mode test binds tighter than the or: a missing battle or camera ends the call even
        // for a preview, while enablePreView lifts only the demand for Game mode.
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.GetCameraScr().Alive() is not { } camera
            || battle.battleMode != QorBattleManager.BattleMode.Game && !enablePreView)
        {
            return;
        }
        switch (cameraMode)
        {
            case QorBattleCameraFocusInfo.CameraMode.CharacterPosition:
                var point = GetTargetPoint() with { X = 0 };
                // A size up to 1 is not passed on, so only the position is given. A larger size
                // goes along with it, but then a locked camera is left alone.
                if (cameraSize <= 1)
                    camera.SetAutoCameraToPosition(point, hokanTime, freeY, limitOff, endLimitMode);
                else if (!camera.CheckAutoCameraLock())
                    camera.setAutoCameraToPosition(point, cameraSize, hokanTime, false, false, freeY, limitOff, endLimitMode);
                break;

            case QorBattleCameraFocusInfo.CameraMode.CharacterLock:
                camera.SetAutoCameraToCharacterLock(Object, 0, hokanTime, hokanTime, false, cameraSize, freeY, limitOff, endLimitMode);
                break;

            default:
                // Null comes only from the modes that show the target by itself, when there is no
                // such unit. The camera then keeps its present view.
                if (Frame(battle, cameraMode, cameraSize, focusIds) is not var (box, follow))
                    break;
                // The camera call below gets no box as an argument, so the battle must hold the
                // new one first.
                battle.SetAllCharacterBoundingBox(box);
                camera.SetAutoCameraToAllCharacter(hokanTime, follow, 0, freeY, limitOff, endLimitMode,
                    cameraMode != QorBattleCameraFocusInfo.CameraMode.TargetEnableForcus);
                break;
        }
    }

    /// <summary>
    /// An id without a unit leaves the box unchanged, so lists of ids may contain units that are
    /// gone.
    /// </summary>
    void EncapsulateCharacterId(ref Bounds bounds, int id, float addsize)
    {
        if (UnitOf(id) is { } unit)
            bounds.Include(unit.GetBoundsExtent(addsize));
    }

    /// <summary>Includes the unit only when it fights and does not lie behind the plane.</summary>
    void EncapsulateCharacterDirection(ref Bounds bounds, QorBattleController2? tbc, float addsize, Vector3 basePos, Vector3 baseNormal)
    {
        if (tbc.Alive() is { } unit && unit.IsBattle() && Vector3.Dot(baseNormal, unit.GetTargetPoint() - basePos) >= 0)
            bounds.Include(unit.GetBoundsExtent(addsize));
    }

    /// <summary>
    /// Replaces the box instead of widening it, so whatever it held before is no longer in view.
    /// When it returns false, the box is untouched.
    /// </summary>
    bool GetCharacterBounds(ref Bounds bounds, int id, float addsize)
    {
        if (UnitOf(id) is not { } unit)
            return false;
        bounds = unit.GetBoundsExtent(addsize);
        return true;
    }

    public Bounds GetBounds() => GetBoundsExtent(0);

    public Bounds GetBounds(float size) => new(GetTargetPoint(), new(size / 2));

    /// <summary>
    /// The radius and the addition are summed and then halved by GetBounds: a radius of 2 with an
    /// addSize of 4 gives 6, and the box is built with 3 on each axis.
    /// </summary>
    Bounds GetBoundsExtent(float addSize) => GetBounds(GetTargetRadius() + addSize);

    static Camera? Named(IReadOnlyList<Camera> cameras, string name)
    {
        foreach (var camera in cameras)
        {
            if (camera.Alive()?.Name == name)
                return camera;
        }
        return null;
    }

    /// <summary>
    /// Half of size is added to each extent: an extent of 5 with a size of 4 becomes 7.
    /// </summary>
    static Bounds Enlarged(Bounds box, float size) => box with { Extents = box.Extents + new Vector3(size / 2) };

    static Bounds Joined(Bounds box, Bounds other)
    {
        box.Include(other);
        return box;
    }

    /// <summary>The box to show and the node that the camera follows; null when there is nothing to look at.</summary>
    (Bounds Box, Transform? Follow)? Frame(QorBattleManager battle, QorBattleCameraFocusInfo.CameraMode mode, float size, List<int>? focusIds)
    {
        // Starts with the unit's own box, already widened by size. Modes that add single units
        // extend it; those that join it with a group's box enlarge the result by size once more.
        var box = GetBoundsExtent(size);
        switch (mode)
        {
            case QorBattleCameraFocusInfo.CameraMode.AllAndCharacter:
                battle.calcAllEnemyBoundingBox();
                return (Enlarged(Joined(battle.allEnemyBounds, battle.allPlayerBounds), size), Transform);

            case QorBattleCameraFocusInfo.CameraMode.CharacterAndSelectList:
                foreach (var id in focusIds ?? [])
                    EncapsulateCharacterId(ref box, id, size);
                break;

            case QorBattleCameraFocusInfo.CameraMode.AllEnemy:
                // The group's box is a field of the battle, so it is calculated anew before it is
                // read.
                battle.calcAllEnemyBoundingBox();
                return (Enlarged(battle.allEnemyBounds, size), null);

            case QorBattleCameraFocusInfo.CameraMode.AllEnemyAndCharacter:
                battle.calcAllEnemyBoundingBox();
                return (Enlarged(Joined(box, battle.allEnemyBounds), size), Transform);

            // The guard does the calculation as well as the test. If it yields false, no other
            // case matches and the unit alone is shown; the same holds for AllSupporter.
            case QorBattleCameraFocusInfo.CameraMode.AllSupporterAndCharacter when battle.calcAllSupporterBoundingBox():
                return (Enlarged(Joined(box, battle.allSupporterBounds), size), Transform);

            case QorBattleCameraFocusInfo.CameraMode.AllSupporter when battle.calcAllSupporterBoundingBox():
                return (Enlarged(battle.allSupporterBounds, size), null);

            case QorBattleCameraFocusInfo.CameraMode.CharacterAndTarget:
                // Without a target the box still holds the unit, so the camera moves anyway,
                // unlike in the Target mode.
                EncapsulateCharacterId(ref box, GetEnemyTargetID(), size);
                break;

            case QorBattleCameraFocusInfo.CameraMode.CharacterAndFrontAllCharacter:
                AddUnitsAhead(ref box, battle.playerUnits, size);
                AddUnitsAhead(ref box, battle.enemyUnits, size);
                break;

            case QorBattleCameraFocusInfo.CameraMode.CharacterAndFrontAllPlayers:
                AddUnitsAhead(ref box, battle.playerUnits, size);
                break;

            case QorBattleCameraFocusInfo.CameraMode.CharacterAndFrontAllEnemys:
                AddUnitsAhead(ref box, battle.enemyUnits, size);
                break;

            case QorBattleCameraFocusInfo.CameraMode.Target:
                return GetCharacterBounds(ref box, GetEnemyTargetID(), size) ? (box, Transform) : null;

            case QorBattleCameraFocusInfo.CameraMode.TargetEnableForcus:
                // Shows the same box as Target, but follows the target's node, and this unit's
                // only if that is missing.
                return GetCharacterBounds(ref box, GetEnemyTargetID(), size) ? (box, GetEnemeyTargetTransform() ?? Transform) : null;

            case QorBattleCameraFocusInfo.CameraMode.AllPlayer:
                battle.calcAllPlayerBoundingBox();
                return (Enlarged(battle.allPlayerBounds, size), null);

            case QorBattleCameraFocusInfo.CameraMode.AllPlayerAndCharacter:
                battle.calcAllPlayerBoundingBox();
                return (Enlarged(Joined(box, battle.allPlayerBounds), size), Transform);
        }
        return (box, Transform);
    }

    void AddUnitsAhead(ref Bounds box, List<QorBattleController2> units, float size)
    {
        // Facing is flattened to the plane without X, and the dividing plane runs through the
        // unit's position. For a unit at Z 0 that faces towards positive Z, a target point at Z -1
        // gives -1 and is left out, while one at Z 0 gives 0 and is included.
        var ahead = Maths.Normal(Transform.Forward with { X = 0 });
        foreach (var unit in units)
            EncapsulateCharacterDirection(ref box, unit, size, Transform.Position, ahead);
    }
}
