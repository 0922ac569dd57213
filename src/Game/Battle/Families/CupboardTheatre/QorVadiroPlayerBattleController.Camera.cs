/*
 * Points the battle camera at the unit, at all units, or at a box around chosen places. The three
 * requests get the camera from FreeCamera and do nothing when it returns null: without a battle,
 * in the five battle states that CheckCameraMove lists, or outside game mode unless the caller
 * accepts a preview. Only AdjustBattleCameraPosition offers that choice.
 */
namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// The camera during its attacks.
public partial class QorVadiroPlayerBattleController
{
    const float FarthestFollowed = 5, RoomAround = 3;

    /// <summary>Smaller boxes do not count.</summary>
    const float SmallestBox = 0.001f;

    /// <summary>The battle has no use for the camera now.</summary>
    public bool CheckCameraMove() => Battle?.battleState is not (QorBattleManager.BattleState.Win or QorBattleManager.BattleState.Lose
        or QorBattleManager.BattleState.NextWave or QorBattleManager.BattleState.SelectExWave or QorBattleManager.BattleState.SelectPayWave);

    /// <summary>Follows the unit.</summary>
    public void adjustCameraCharacter(float customMoveHokanTime, float customDistHokanTime) =>
        FreeCamera(inPreview: false)?.SetAutoCameraToCharacterLock(Object, FarthestFollowed, customMoveHokanTime, customDistHokanTime, false, 0);

    /// <summary>Shows all units.</summary>
    public void adjustCameraAllCharacter(float customHokanTime) =>
        FreeCamera(inPreview: false)?.SetAutoCameraToAllCharacter(customHokanTime, Transform, RoomAround);

    /// <summary>Shows a box about the unit and up to two places.</summary>
    /// <param name="mine">Else only the places count.</param>
    /// <param name="usePositionCamera">Obeyed also while the player moves the camera.</param>
    public void AdjustBattleCameraPosition(float hokanTime, bool mine, Vector3 pos1, float size1, Vector3 pos2, float size2, float cameraSize,
        bool usePositionCamera, bool freeY, bool limitOff, Qor2DCameraController.EndLimitMode endLimitMode, bool enablePreView)
    {
        if (FreeCamera(enablePreView) is not { } camera)
            return;
        var box = GetBounds();
        // Without mine, the first place that counts replaces the unit's bounds and the second is
        // joined to it; if neither counts, the unit's bounds remain after all.
        var isSet = mine;
        Add(pos1, size1);
        Add(pos2, size2);
        // Must follow both Add calls, as a cube that replaces the box would drop this margin.
        box.Extents += new Vector3(cameraSize / 2);

        if (!usePositionCamera)
        {
            Battle!.SetAllCharacterBoundingBox(box);
            camera.SetAutoCameraToAllCharacter(hokanTime, null, 0, freeY, limitOff, endLimitMode);
        }
        else if (!camera.CheckAutoCameraLock())
        {
            // The size is the larger of the padded box's half height and the camera's minimum: a
            // half height of 2 with a cameraSize of 4 gives 4, but a minimum of 5 wins.
            camera.setAutoCameraToPosition(box.Center, MathF.Max(box.Extents.Y, camera.cameraMinSize), hokanTime, false, false,
                freeY, limitOff, endLimitMode);
        }

        void Add(Vector3 place, float size)
        {
            if (size <= SmallestBox)
                return;
            Bounds cube = new(place, new(size / 2));
            if (isSet)
                box.Include(cube);
            else
                box = cube;
            isSet = true;
        }
    }

    Qor2DCameraController? FreeCamera(bool inPreview) =>
        Battle is { } battle && (inPreview || battle.battleMode == QorBattleManager.BattleMode.Game) && CheckCameraMove()
            ? battle.GetCameraScr().Alive() : null;
}
