/*
 * Starts the music of a wave's stage, or that of a weapon in its place. playBattleBgm asks
 * GetWeaponMusic first and falls back on the stage when it returns null. nowBattleBgmName
 * remembers what was started, so waves with the same music don't begin it anew.
 */
namespace Vantoria.Game.Battle.Manager;

// The music of the waves. Some weapons bring their own.
public partial class QorBattleManager
{
    internal const float MusicFadeTime = 0.5f;

    const int OwnMusicStages = 800002086, WeaponMusic = 800002085;

    internal string? nowBattleBgmName;

    internal void playBattleBgm(int waveIndex)
    {
        // A stage that names no music changes nothing, even if a weapon has its own.
        if (nowWaveScr.Alive()?.waveStages.ElementAtOrDefault(waveIndex).Alive() is not { } stage || string.IsNullOrEmpty(stage.bgmAssetName))
            return;
        var music = GetWeaponMusic() ?? stage.bgmAssetName;
        if (music == nowBattleBgmName)
            return;
        QorSoundManager2.Instance?.PlayAssetBgm(music, stage.bgmVolume);
        nowBattleBgmName = music;
    }

    /// <summary>Music of the player's weapon; without one, of the first member with such a weapon.</summary>
    string? GetWeaponMusic()
    {
        // Stages in this list, separated by '$', keep their own music whatever the weapons are.
        if (User.CharaInfo is not { } hero || Tables.GetText(OwnMusicStages).Split('$').Any(id => Number(id) == Run.SelectStageID))
            return null;
        Dictionary<int, string> musicOf = [];
        foreach (var entry in Tables.GetText(WeaponMusic).Split('$'))
        {
            // Entries look like "12:name"; others are skipped, and a later entry for the same
            // weapon replaces the earlier one.
            if (entry.Split(':') is [var weapon, var name])
                musicOf[Number(weapon)] = name;
        }
        // An entry with an empty name ends the search here: the stage's music plays and no member
        // is asked.
        if (musicOf.TryGetValue(hero.weaponItemId, out var own))
            return Named(own);

        var members = AdjustFixedDeckStageNpcJobIds(hero.partyNpcIds) ?? [];
        for (var i = 0; i < Math.Min(members.Length, QorCharacterInfo.PartySize); i++)
        {
            var weapon = AdjustFixedDeckStageNpcWeaponItemId(members[i], User.GetNPCWeaponInfo(members[i])?.Weapon ?? 0,
                AdjustFixedDeckStageNpcLevel(0, i));
            if (musicOf.TryGetValue(weapon, out var music))
                return Named(music);
        }
        return null;

        static int Number(string text) => int.TryParse(text, out var number) ? number : 0;

        static string? Named(string name) => name == "" ? null : name;
    }
}
