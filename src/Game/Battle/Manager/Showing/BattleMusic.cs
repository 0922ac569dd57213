namespace Vantoria.Game.Battle.Manager;

/// <summary>The music of the waves. Some weapons bring their own.</summary>
internal sealed class BattleMusic(QorBattleManager battle)
{
    public const float FadeTime = 0.5f;

    const int OwnMusicStages = 800002086, WeaponMusic = 800002085;

    /// <summary>What plays for this wave, and goes on when the next one has the same.</summary>
    public string? Playing { get; private set; }

    /// <summary>Something else was heard since: the next wave begins its music anew.</summary>
    public void Forget() => Playing = null;

    public void Play(int wave)
    {
        if (battle.nowWaveScr.Alive()?.waveStages.ElementAtOrDefault(wave).Alive() is not { } stage || string.IsNullOrEmpty(stage.bgmAssetName))
            return;
        var music = GetWeaponMusic() ?? stage.bgmAssetName;
        if (music == Playing)
            return;
        QorSoundManager2.Instance?.PlayAssetBgm(music, stage.bgmVolume);
        Playing = music;
    }

    /// <summary>Music of the player's weapon; without one, of the first member with such a weapon.</summary>
    string? GetWeaponMusic()
    {
        if (User.CharaInfo is not { } hero || Tables.GetText(OwnMusicStages).Split('$').Any(id => Number(id) == Run.SelectStageID))
            return null;
        Dictionary<int, string> musicOf = [];
        foreach (var entry in Tables.GetText(WeaponMusic).Split('$'))
        {
            if (entry.Split(':') is [var weapon, var name])
                musicOf[Number(weapon)] = name;
        }
        if (musicOf.TryGetValue(hero.weaponItemId, out var own))
            return Named(own);

        var members = battle.AdjustFixedDeckStageNpcJobIds(hero.partyNpcIds) ?? [];
        for (var i = 0; i < Math.Min(members.Length, QorCharacterInfo.PartySize); i++)
        {
            var weapon = battle.AdjustFixedDeckStageNpcWeaponItemId(members[i], User.GetNPCWeaponInfo(members[i])?.Weapon ?? 0,
                battle.AdjustFixedDeckStageNpcLevel(0, i));
            if (musicOf.TryGetValue(weapon, out var music))
                return Named(music);
        }
        return null;

        static int Number(string text) => int.TryParse(text, out var number) ? number : 0;

        static string? Named(string name) => name == "" ? null : name;
    }
}
