/*
 * Brings name and strength of the hero's existing units up to date, and hands out the name tables
 * of the preset avatars. The hero can stand under two names, one for each form, so both are looked
 * up and a missing one is skipped. The getters pass on their arrays without copying them here, and
 * those with a nullable type need a check by the caller.
 */
namespace Vantoria.Game.Battle.Units.Party;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorBattleCharacter
{
    public void UpdatePlayerName()
    {
        UnitOf(HeroName)?.SetCharacterName(User.getUserName());
        UnitOf(HeroName + OtherForm)?.SetCharacterName(User.getUserName());
    }

    public void UpdatePlayerParam()
    {
        if (User.GetPlayerCharacterInfo() is not { } hero)
            return;
        // Comes before the strength is taken from the same hero, so that both forms receive the
        // updated values.
        User.SetPlayerDeckCharacterStatus(hero);
        var strength = Strength.Of(hero);
        foreach (var name in (ReadOnlySpan<string>)[HeroName, HeroName + OtherForm])
        {
            if (UnitOf(name) is { } unit)
                strength.GiveTo(unit);
        }
    }

    public string[] GetPresetJobAvatarNames() => presetJobAvatarNames;

    public string[] GetPresetLightJobAvatarNames() => presetLightJobAvatarNames;

    public string[] GetPresetDarktJobAvatarNames() => presetDarkJobAvatarNames;

    public string[]? GetPresetExJobAvatarNames() => presetExJobAvatarNames;

    public AvatarInfo[] GetPresetEvolvedJobAvatarNames() => presetEvolvedJobAvatarNames;

    public AvatarInfo[] GetPresetGirlsMemberAvatarNames() => presetGirlsMemberAvatarNames;

    public AvatarInfo[]? GetPresetSSSHeroAvatarNames() => presetSSSHeroAvaterNames;

    public AvatarInfo[]? GetPresetDouwaAvatarNames() => presetDouwaAvaterNames;

    public string[]? GetPresetPuchiCharaAvatarNames() => presetPuchiCharaAvatarNames;
}
