/*
 * Creates an avatar from a preset, dresses it and enters it as a player's unit. It names the
 * avatar itself and gives it this object's position and rotation at creation, where the enemy and
 * pet tests leave the loading to Load.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Puts a companion into a test scene.</summary>
public class QorPlayerPutTest : PutTest
{
    public string avatarPresetName = "PresetSwordMan", avatarBodyAssetName = "P_10010000";
    public string[] playerEquipAssetNames = ["P_10110000", "P_10130100"];

    QorPlayerBattleController2? bc;

    public QorPlayerBattleController2? GetBC() => bc;

    protected override bool CanPut => avatarBodyAssetName != "" && avatarPresetName != "";

    protected override IEnumerator PutAvatar()
    {
        avatarName = Avatars.CreateAutoAvatarName();
        ava = Avatars.CreatePresetAvatar(avatarName, avatarPresetName, Transform.Position, Transform.Rotation, true);
        // Checked before body and equipment are loaded, so an unsuitable preset ends here with bc
        // still null.
        if (ava == null || ava.GetBattleController() is not QorPlayerBattleController2 unit)
        {
            Log.Warn("アバターがおかしい");
            yield break;
        }
        ava.LoadAvatar(avatarBodyAssetName, playerEquipAssetNames);
        bc = unit;
        Enter(unit, UnitType.Player);
        unit.SetDirMode(DirMode.TargetEnemy, false);
        ava.Transform.Parent = Transform;
    }
}
