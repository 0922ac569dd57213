/*
 * Turns ids of jobs, weapons, dresses and accessories into names of presets and assets, and
 * creates the figures that use them. The creators choose a preset and end in CreatePresetAvatar,
 * which returns the figure already registered under the name, a new copy, or null when the preset
 * is missing. LoadAvatar then gets the body and three slots of things: Dress fills them for units,
 * while princesses use them for the dress model and two accessories.
 */
namespace Vantoria.Game.Figures;

// Which preset, body and things a unit, a princess or a weapon has.
public partial class QorAvatarManager
{
    const string PlayerPreset = "PresetPlayerEmpty";

    public QorAvatar? CreatePlayerEmptyAvatar(string? avaname, int job, int weaponItemId, int skillLv, bool activeStart) =>
        CreatePlayerOrNpcEmptyAvatar(false, avaname, PresetOf(job, weaponItemId), job, weaponItemId, skillLv, activeStart);

    public QorAvatar? CreateNpcEmptyAvatar(string? avaname, int job, int weaponItemId, int skillLv, bool activeStart) =>
        CreateNpcEmptyAvatar(avaname, PresetOf(job, weaponItemId), job, weaponItemId, skillLv, activeStart);

    public QorAvatar? CreateNpcEmptyAvatar(string? avaname, string? presetName, int job, int weaponItemId, int skillLv, bool activeStart) =>
        CreatePlayerOrNpcEmptyAvatar(true, avaname, presetName, job, weaponItemId, skillLv, activeStart);

    /// <summary>
    /// The job's own preset comes first, the common one only when that isn't installed. Job 7 looks
    /// for PresetPlayerEmpty7, unpadded, but with an element weapon of attribute 5 for
    /// PresetPlayerEmpty007005; if that is missing, the name without the attribute isn't tried.
    /// </summary>
    string PresetOf(int job, int weapon)
    {
        var own = Rules.CanEquipElementWeapons(job, weapon, out var attribute) ? $"{PlayerPreset}{job:D3}{attribute:D3}" : PlayerPreset + job;
        return CheckPreset(own) ? own : PlayerPreset;
    }

    /// <summary>Creates a figure at once; its body and equipment are loaded later.</summary>
    QorAvatar? CreatePlayerOrNpcEmptyAvatar(bool npc, string? avaname, string? presetName, int jobid, int weaponItemId, int skillLv, bool activeStart)
    {
        var ava = CreatePresetAvatar(avaname, presetName, activeStart);
        // Null only when the name is free and the preset isn't installed; a figure that has the
        // name already is reused and gets the new job and equipment below.
        if (ava == null)
        {
            Log.Warn("アバターの作成に失敗しました ->" + avaname);
            return null;
        }

        // A preset without this controller is still dressed, as Dress works from the arguments
        // alone.
        if (ava.GetBattleController() is QorPlayerBattleController2 unit)
        {
            unit.SetJob(jobid, 0);
            unit.SetSkillLevel(skillLv);
            if (unit.Object.Get<QorEvolvedPlayerSpecialWeaponData>() is { } special)
                special.m_EmptyAvatarWeaponId = weaponItemId;
        }

        Dress(ava, npc, jobid, weaponItemId);
        return ava;
    }

    /// <summary>Loads the body and the things of a member, or of the player in its trade.</summary>
    public void Dress(QorAvatar ava, bool npc, int jobid, int weaponItemId)
    {
        var isEvolved = Rules.IsEvolvedJob(jobid);
        // An id of 0 or below means no weapon, and its slot gets an empty string.
        var hasWeapon = weaponItemId > 0 && Rules.CheckLoadingWeaponModel(jobid);
        ava.LoadAvatar(GetBodyAssetName(jobid, isEvolved, weaponItemId, npc, false),
            [GetSkinEquipAssetname(jobid, npc, isEvolved, weaponItemId), hasWeapon ? GetWeaponEquipAssetName(weaponItemId) : "", ""]);
    }

    public QorAvatar? CreatePrincessEmptyAvatar(string? avaname, int princessItemId, int princessAcceId1, int princessAcceId2, bool activeStart) =>
        CreatePrincess(avaname, QorGenericFunction.PRESET_TYPE.EMPTY, princessItemId, princessAcceId1, princessAcceId2, activeStart);

    public QorAvatar? CreatePrincessCasinoAvatar(string? avaname, int princessItemId, int princessAcceId1, int princessAcceId2, bool activeStart) =>
        CreatePrincess(avaname, QorGenericFunction.PRESET_TYPE.CASINO, princessItemId, princessAcceId1, princessAcceId2, activeStart);

    QorAvatar? CreatePrincess(string? avaname, QorGenericFunction.PRESET_TYPE type, int dress, int accessory1, int accessory2, bool activeStart)
    {
        // Accessories need a dress that takes such goods; otherwise, or for an id below 1, the
        // slot is empty. Accessory 12 becomes P_PA12, without padding.
        var wearsGoods = Rules.CheckSetOsyareGoods(dress);
        return CreatePrincess(avaname, Rules.GetPrincessPresetName(dress, type), dress, Goods(accessory1), Goods(accessory2), activeStart);

        string Goods(int id) => wearsGoods && id >= 1 ? "P_PA" + id : "";
    }

    /// <summary>Creates the princess for her skill.</summary>
    public QorAvatar? CreatePrincessSkillAvatar(string? avaname, int princessItemId, bool activeStart, bool isPlayer)
    {
        // Keys of installed presets, which they must match letter for letter; units fall back on a
        // common preset, a princess doesn't.
        var preset = isPlayer ? "PrincessSkillPlayerPrreset" : "PrincessSkillFriendPrreset";
        if (Rules.HasDream(princessItemId))
            preset += "_r10";
        return CreatePrincess(avaname, preset, princessItemId, "", "", activeStart);
    }

    QorAvatar? CreatePrincess(string? avaname, string preset, int dress, string goods1, string goods2, bool activeStart)
    {
        var ava = CreatePresetAvatar(avaname, preset, activeStart);
        if (ava == null)
        {
            Log.Warn("姫アバターの作成に失敗しました ->" + avaname);
            return null;
        }
        ava.LoadAvatar(Rules.GetPrincessBodyAssetName(dress), [QorUserStatusManager.Instance.GetPrincessDressModelID(dress), goods1, goods2]);
        return ava;
    }

    /// <summary>
    /// Only an NPC that is no friend passes its weapon on; null leaves the last digit 0.
    /// </summary>
    public string GetBodyAssetName(int jobID, bool isEvolved, int weaponId, bool isNpc, bool isFriend) =>
        UnitAssetName(jobID, isEvolved, "0", isNpc && !isFriend ? weaponId : null);

    public string GetSkinEquipAssetname(int jobID, bool isNPC, bool isEvolved, int weaponId) =>
        UnitAssetName(jobID, isEvolved, isNPC ? "2" : "1", isNPC ? weaponId : null);

    /// <summary>Empty for the weapons of guests, which are a part of their clothes.</summary>
    public string GetWeaponEquipAssetName(int itemId) => IsPartOfClothes(itemId) ? "" : $"P_{itemId:D6}";

    static bool IsPartOfClothes(int weapon) => User.GetItemCategory(weapon) == (int)ItemCategory.COLLABO_CHARA_ONLY_WEAPON;

    /// <param name="part">The digit of the body or of a dress.</param>
    /// <param name="elementWeapon">Given where a weapon of light or darkness changes the look.</param>
    static string UnitAssetName(int job, bool isEvolved, string part, int? elementWeapon)
    {
        // Evolution is checked first, so it wins for jobs of 900 to 999 too. Both cases keep the
        // last two digits of the job and ignore the weapon: evolved job 112 with part 0 gives
        // P_161200000, job 950 with part 1 gives P_195010000.
        if (isEvolved)
            return $"P_16{job % 100:D2}{part}0000";
        if (job is >= 900 and <= 999)
            return $"P_19{job % 100:D2}{part}0000";
        // Counted from FirstNewAttribute: the attribute after it gives 1, itself 0, the same as no
        // element weapon. Job 7 with part 0 and element 1 becomes P_10700001.
        var element = elementWeapon is { } weapon && Rules.CanEquipElementWeapons(job, weapon, out var attribute)
            ? attribute - QorGenericFunction.FirstNewAttribute : 0;
        return $"P_1{job:D2}{part}000{element}";
    }

    /// <summary>Initial rotation of a unit in degrees; it depends on its weapon.</summary>
    public float GetInitialRotationFromWeaponCategoryTable(QorBattleController2? bc, float defaultValue)
    {
        // Only these two hold their weapons in another direction.
        if (bc == null || bc.charaJob is not (950 or 62))
            return defaultValue;
        // A missing table or a job without a row gives the default as well.
        var categories = QorDataTableManager.Instance.GetTableData("mst_npc_equip_allow_item_categories");
        return categories != null && categories.ContainsId(bc.charaJob) ? categories.GetIntFromId(bc.charaJob, "rotation") : defaultValue;
    }
}
