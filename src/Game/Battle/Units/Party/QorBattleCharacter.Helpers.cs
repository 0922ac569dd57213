/*
 * Builds avatars under fixed names and then finds their battle units again by those names to set
 * them up. The princess is made in a plain call, while summoned units and pets come from
 * coroutines, because their asset bundles have to be awaited before a unit can be looked up. Pets
 * hang below one shared parent object, through which their bundles are released at the end.
 */
using System.Collections;
using static Vantoria.Game.Data.Player.QorPrincessDressSkillData;

namespace Vantoria.Game.Battle.Units.Party;

// Creates the princess, the units that she summons, and the pets.
public partial class QorBattleCharacter
{
    const string PetName = "player_pet", FriendPetName = "friend_pet";

    /// <summary>Parent of the pets. Their bundles are released with them.</summary>
    public SceneObject petAssetManageObject;

    public QorAvatar? CreatePrincessAvatar()
    {
        if (User.GetPlayerCharacterInfo() is not { } hero)
            return null;
        return CreatePrincessAppearanceAvatar(hero.princessItemId, hero.princessAcceItemId[0], hero.princessAcceItemId[1]);
    }

    public QorAvatar? CreatePrincessAppearanceAvatar(int princessItemId, int princessAcceId1, int princessAcceId2)
    {
        // Accessories count only with an outfit that passes this check. Otherwise both entries
        // become empty strings, so the list keeps its three places.
        var wearsGoods = Rules.CheckSetOsyareGoods(princessItemId);
        return createAvatar(PrincessName, Rules.GetPrincessPresetName(princessItemId, QorGenericFunction.PRESET_TYPE.NORMAL),
            Rules.GetPrincessBodyAssetName(princessItemId),
            [User.GetPrincessDressModelID(princessItemId), Goods(princessAcceId1), Goods(princessAcceId2)]);

        // With a fitting outfit, 12 gives "P_PA12" and 0 gives an empty string.
        string Goods(int id) => wearsGoods && id >= 1 ? "P_PA" + id : "";
    }

    public IEnumerator CreatePrincessOrderUnitAvatar(DressSkillType type, string avatarName, QorPrincessDressSkillData data) =>
        CreatePrincessOrderUnitAvatar(type, avatarName, data, true);

    /// <summary>Creates the avatar of a unit that a dress of the princess summons.</summary>
    public IEnumerator CreatePrincessOrderUnitAvatar(DressSkillType type, string avatarName, QorPrincessDressSkillData? data, bool isNPC)
    {
        // Ends without an error and without an avatar, so a caller can't take the end of the
        // routine as proof that the unit exists.
        if (string.IsNullOrEmpty(avatarName) || data == null || Avatars.Alive() == null)
            yield break;

        if (type == DressSkillType.Enemy)
        {
            yield return StartRoutine(Create(avatarName, data.EnemyPrefabName));
            // Each name but the player's own gets the friend's ball, so the ball is called by one
            // of two fixed names plus "Ball".
            var ball = avatarName == QorPrincessBattleController2.PlayerPrincessOrderUnitAvatarName
                ? avatarName : QorPrincessBattleController2.FriendPrincessOrderUnitAvatarName;
            yield return StartRoutine(Create(ball + "Ball", data.EnemyBallPrefabName));
        }
        else if (type == DressSkillType.NPC && data.NpcJobId > 0 && GetPresetFromJob(data.NpcJobId, false, false) is { Length: > 0 } preset)
        {
            createAvatar(avatarName, preset, Body(data.NpcJobId, data.EquipWeaponItemId, true, false),
                GetEquipAssetNames(data.NpcJobId, isNPC, data.EquipWeaponItemId));
        }

        // Also reached when neither branch has created anything; the lookup by name then decides
        // whether there is a unit to set.
        if (UnitOf(avatarName) is QorPlayerBattleController2 unit)
            unit.SetUnitType(UnitType.Player);

        IEnumerator Create(string name, string asset) =>
            Avatars.CreateAssetBundleAvatar(Object, name, asset, Vector3.Zero, Quaternion.Identity, false);
    }

    public IEnumerator CreatePetAvatar()
    {
        var pet = User.GetSupporterItemId();
        if (pet > 0)
        {
            yield return StartRoutine(Avatars.CreatePetEmptyAvatar(petAssetManageObject, PetName, pet, Vector3.Zero, Quaternion.Identity));
            // A pet without item info counts as level 1. In the calls below, true as third
            // argument asks for attack, false for hit points.
            var level = User.GetItemInfo(pet)?.itemLevel ?? 1;
            SettingPetAvatar(PetName, pet, level, Rules.GetSupporterPlusParam(pet, level, true, true),
                Rules.GetSupporterPlusParam(pet, level, false, true));
        }

        pet = Run.SelectFrinedSupporter;
        if (pet > 0)
        {
            yield return StartRoutine(Avatars.CreatePetEmptyAvatar(petAssetManageObject, FriendPetName, pet, Vector3.Zero, Quaternion.Identity));
            var level = Run.SelectFrinedSupporterLV;
            // A helper out of the tables has the player's own bonus; a real friend's is in the plan of the battle.
            var ownBonus = Run.SelectFriendCode == -1;
            // What the plan holds is added whoever the helper is; without a plan it adds 0.
            var plan = Run.BattleData.BattlePlanningHash;
            SettingPetAvatar(FriendPetName, pet, level, Rules.GetSupporterPlusParam(pet, level, true, ownBonus) + (plan?.Int("s_atk") ?? 0),
                Rules.GetSupporterPlusParam(pet, level, false, ownBonus) + (plan?.Int("s_hp") ?? 0));
        }
    }

    /// <summary>
    /// Works only after the pet's avatar has been created: if the name leads to no pet unit, the
    /// values are dropped silently.
    /// </summary>
    void SettingPetAvatar(string petName, int petID, int level, int atk, int hp)
    {
        if (UnitOf(petName) is QorPetBattleController pet)
            pet.SetPetParam(petID, level, atk, hp);
    }

    /// <summary>
    /// Takes down both avatars before the bundles below their common parent are released.
    /// </summary>
    public void DestroyPetAvatar()
    {
        Avatars.Alive()?.DestroyAvatar(PetName);
        Avatars.Alive()?.DestroyAvatar(FriendPetName);
        QorPatchManager.Instance.Alive()?.ReleaseAssetBundleObject(petAssetManageObject);
    }
}
