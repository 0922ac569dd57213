namespace Vantoria.Game.Battle.Units.Party;

// Which preset a job has. Each family of jobs has its list.
public partial class QorBattleCharacter
{
    const int FirstExJob = 200, FirstPuchiJob = 400;

    /// <summary>Presets by job, with separate ones for members that hold a weapon of light or darkness.</summary>
    public string[] presetJobAvatarNames, presetLightJobAvatarNames, presetDarkJobAvatarNames;

    /// <summary>Presets by job, from the family's first job.</summary>
    public string[]? presetExJobAvatarNames, presetPuchiCharaAvatarNames;

    public AvatarInfo[] presetEvolvedJobAvatarNames, presetGirlsMemberAvatarNames;

    public AvatarInfo[]? presetSSSHeroAvaterNames, presetDouwaAvaterNames;

    /// <summary>Preset of a job as one of the player's members, with the weapon that it has; a preview and a friend have none of these.</summary>
    public string? GetPresetFromJob(int job, bool isPreview, bool isFriend) =>
        FindPreset(job, isPreview || isFriend || job <= 0 ? null : User.GetNPCWeaponInfo(job)?.Weapon);

    public string? GetPresetFromJob(int job, int weaponId, int plusOne, bool isNpc, bool isPreview) => FindPreset(job, isNpc ? weaponId : null);

    string? FindPreset(int job, int? memberWeapon)
    {
        if (presetJobAvatarNames == null || presetEvolvedJobAvatarNames == null || presetGirlsMemberAvatarNames == null
            || presetLightJobAvatarNames == null)
        {
            Log.Warn("アバタープリセット名が設定されていません @ QorBattleCharacter");
            return null;
        }
        if (job < 0)
        {
            Log.Warn("GetPresetFromJob() ジョブがおかしい->" + job);
            return null;
        }

        if (job < presetJobAvatarNames.Length)
            return ElementPreset(job, memberWeapon) ?? presetJobAvatarNames[job];
        return At(presetExJobAvatarNames, job - FirstExJob) ?? At(presetPuchiCharaAvatarNames, job - FirstPuchiJob) ?? Of(job, FamilyOf(job));
    }

    string? ElementPreset(int job, int? weapon)
    {
        const int Light = 101, Dark = 102;
        if (weapon == null || !Rules.CanEquipElementWeapons(job, weapon.Value, out var attribute))
            return null;
        return attribute switch
        {
            Light => At(presetLightJobAvatarNames, job),
            Dark => At(presetDarkJobAvatarNames, job),
            _ => null,
        };
    }

    AvatarInfo[]? FamilyOf(int job) => Rules.IsDouwaJobID(job) ? presetDouwaAvaterNames
        : Rules.IsSSSHeroJobID(job) ? presetSSSHeroAvaterNames
        : Rules.IsEvolvedJob(job) ? presetEvolvedJobAvatarNames
        : presetGirlsMemberAvatarNames;

    static string? At(string[]? names, int index) => names != null && (uint)index < names.Length ? names[index] : null;

    static string? Of(int job, AvatarInfo[]? family)
    {
        foreach (var entry in family ?? [])
        {
            if (job != 0 && entry.JobID == job)
                return entry.avatarName;
        }
        return null;
    }

    /// <summary>The preset of one job.</summary>
    public struct AvatarInfo
    {
        public int JobID;
        public string avatarName;
    }
}
