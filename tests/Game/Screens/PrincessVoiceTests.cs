/*
 * Loads the voices of one princess after another and checks which of them then hold a clip. Tables
 * lead from a princess to a voice group and from the group to clip names, Answer plays the patch
 * server, and Load runs each loading routine to its end before Heard lists the voices.
 */
namespace Vantoria.Game.Tests.Screens;

public sealed class PrincessVoiceTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_dress_brings_its_voices_and_takes_those_of_the_last_one_away()
    {
        WebRequest.Answer = Answer;
        world.Run.Make<QorPatchManager>(patches => (patches.SaleUrl, patches.loadingResourcePatchList) = ("http://patch/", false));
        // Princess 10 uses group 1, where shot_1 and shot_3 name Go and shot_2 names none; so
        // ShotVoice_0 and ShotVoice_2 get a clip and ShotVoice_1 gets none.
        world.Table("mst_princess_datas", "id voice_id", "10 1", "20 2", "30 9");
        world.Table("princess_voice_group_datas",
            "id kick_button battle_start shot_1 shot_2 shot_3 battle_win battle_lose battle_continue princess_skill",
            "1 no Start Go none Go Win none none Skill", "2 no none none none none Win none none none");
        var voices = world.Run.Make<QorPrincessVoiceManager>();
        voices.InitData();

        Load(voices.LoadKickVoice());
        Load(voices.LoadAllPrincessVoice(10));
        Assert.Equal("BattleStartVoice BattleWinVoice KickButtonVoice PrincessSkillVoice ShotVoice_0 ShotVoice_2", Heard());
        Load(voices.LoadAllPrincessVoice(20));
        Assert.Equal("BattleWinVoice KickButtonVoice", Heard());
        // This group has no row.
        Load(voices.LoadAllPrincessVoice(30));
        Assert.Equal("KickButtonVoice", Heard());
        Assert.Equal(1, voices.Transform.Count);

        string Heard() =>
            string.Join(' ', voices.id2src.Where(voice => voice.Value.Clip != null).Select(voice => voice.Key).Order(StringComparer.Ordinal));

        void Load(System.Collections.IEnumerator steps)
        {
            var loading = voices.StartRoutine(steps)!;
            world.Run.Until(() => loading.Done, 10);
            world.Run.Frames(1);
        }
    }

    /// <summary>
    /// The version list has to name a bundle for it to be known. Other addresses get a bundle whose
    /// name and clip name are both the file name in the address.
    /// </summary>
    static WebReply Answer(WebCall call)
    {
        string[] names = ["Start", "Go", "Win", "Skill", "P_BattleStart_voice_001"];
        var name = Path.GetFileNameWithoutExtension(new Uri(call.Address).AbsolutePath);
        if (name == "version_info")
            return new() { Body = Encoding.UTF8.GetBytes(string.Concat(names.Select(bundle => $"{bundle}.csv:1:N\n"))) };
        var writer = new BundleWriter(name);
        writer.Add(SoundTests.Clip(name, 0.1f));
        return new() { Body = writer.ToBytes() };
    }
}
