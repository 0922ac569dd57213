/*
 * Checks the music that an accessory brings along: which of its tracks are chosen, and how they
 * follow each other. The constructor needs its order, since the clips and the table must be there
 * before InitData reads the rows.
 */
namespace Vantoria.Game.Tests.Screens;

public sealed class SpecialMusicTests : IDisposable
{
    readonly RulesRun world = new();
    readonly QorSpecialItemBGMManager music;

    public SpecialMusicTests()
    {
        world.Run.Make<QorSoundManager2>(sounds => (sounds.audioAssetObj, sounds.presetAudios) =
            (Author.Template("Sound", o => o.With<AudioSource>()), [SoundTests.Clip("c", 3), SoundTests.Clip("d", 3), SoundTests.Clip("map", 3)]));
        music = world.Run.Make<QorSpecialItemBGMManager>();
        // The clock stands in the spring of 2024.
        world.Table("special_item_bgm_datas", "id end_date_1 end_date_2 end_date_3 end_date_4 end_date_5 bgm_1 bgm_2 bgm_3 bgm_4 bgm_5",
            "7 '202401010000 none '209901010000 '209901010000 '20990101000 a b c d e", "8 '202401010000 none none none none a b c d e");
        music.InitData();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Only_tracks_that_last_are_played_and_only_while_the_accessory_is_worn()
    {
        music.StartScpecialItemBGM("map", false, [1, 7]);
        // Accessory 7 keeps c and d. The date of a has passed, b has none, and the date of e is
        // one digit short and does not count.
        Assert.Equal((7, "c d"), (music.EquipSpecialItemID, string.Join(' ', music.bgmIDList)));

        music.bgmIDList.Clear();
        // Wearing the same accessory in another slot does not build the list again, so the emptied
        // list stays empty until the call with true.
        music.StartScpecialItemBGM("map", false, [7, 1]);
        Assert.Empty(music.bgmIDList);
        music.StartScpecialItemBGM("map", true, [7, 1]);
        Assert.Equal(2, music.bgmIDList.Count);

        music.StartScpecialItemBGM("map", false, [8, 0]);
        Assert.Empty(music.bgmIDList);
        music.StartScpecialItemBGM("map", false, []);
        // Taking everything off leaves -1 and remembers 8 as the one worn before.
        Assert.Equal((-1, 8), (music.EquipSpecialItemID, music.OldEquipSpecialItemID));
    }

    [Fact]
    public void One_track_follows_the_other_until_a_screen_has_music_of_its_own()
    {
        var begun = new List<int>();
        QorSpecialItemBGMManager.startBGMEvent += () => begun.Add(music.GetNowBGMIndex());
        music.StartScpecialItemBGM("map", false, [7, 0]);
        world.Run.Until(() => begun.Count == 3, 30);
        // With two tracks, 1 - begun[0] is the other index, so the test holds whichever one
        // starts.
        Assert.Equal([begun[0], 1 - begun[0], begun[0]], begun);

        music.ReStartBGM();
        world.Run.Until(() => begun.Count == 4, 10);
        Assert.Equal(begun[2], begun[3]);

        music.StopAllBGMCoroutine();
        world.Run.Seconds(10);
        Assert.Equal(4, begun.Count);
    }
}
