/*
 * Checks which clips the sound elements of skills make audible. Start runs a skill with one
 * element on a fresh unit, and Heard then reads the audio sources below the sound manager. Sources
 * of earlier starts in the same test are counted as well, so results can add up.
 */
namespace Vantoria.Game.Tests.Battle.Skills;

public sealed class SoundElementTests : IDisposable
{
    readonly SkillRun run = new();
    readonly QorSoundManager2 sounds;

    public SoundElementTests()
    {
        var source = Author.Template("Sound", o => o.With<AudioSource>());
        AudioClip[] clips = [.. ((string[])["hit", "P_Hit", "laugh", "song"]).Select(name => SoundTests.Clip(name, 4))];
        sounds = run.Run.Make<QorSoundManager2>(sounds => (sounds.audioAssetObj, sounds.maxFrameSeCount, sounds.presetAudios) =
            (source, 0, [.. clips]));
    }

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Names are sorted and listed once, however many sources play them. A "~" marks a source that
    /// plays without volume.
    /// </summary>
    string Heard => string.Join(' ',
        sounds.GetAllBelow<AudioSource>().Select(source => source.Clip!.Name + (source.Volume < .001f ? "~" : "")).Distinct().Order());

    void Start<T>(Action<T> set, string message = "") where T : QorSkillBaseElement2
    {
        var skill = run.Unit().Skills.ExecParallelSkill(SkillRun.Skill<QorSkill2>("Skill", skill => skill.endTime = -1, o => o.With(set)))!;
        // Sent before the first frame, so the skill has the message when its element runs.
        // OnceDisp leads to a source without volume, SetRecovery to none at all.
        if (message != "")
            skill.Send(message);
        run.Run.Frames(1);
    }

    [Theory]
    [InlineData("hit", "", "hit")]
    [InlineData("P_Hit", "", "P_Hit")]
    [InlineData("hit", "OnceDisp", "hit~")]
    [InlineData("hit", "SetRecovery", "")]
    public void A_skill_is_heard_except_where_nobody_may_hear_it(string name, string message, string expected)
    {
        Start<QorSkillSoundElement2>(element => (element.audioName, element.audioVolume) = (name, .8f), message);
        Assert.Equal(expected, Heard);
    }

    [Fact]
    public void One_of_several_sounds_is_heard_and_in_the_end_each()
    {
        // A start picks one of the names, and the empty one gives no sound. Twenty starts are made
        // so that both clips turn up.
        for (var i = 0; i < 20; i++)
            Start<QorSkillSoundElement3>(element => element.m_AudioExtensionNames = ["hit", "", "laugh"]);
        Assert.Equal("hit laugh", Heard);
    }

    [Fact]
    public void What_goes_from_member_to_member_climbs()
    {
        var battle = run.Run.Make<QorBattleManager>();
        StandingUnit[] party = [run.Unit(), run.Unit(), run.Unit()];
        // The members must stand in the battle's party before they start the skill. They share one
        // template, and each sounds the step of its turn while the earlier clips play on.
        battle.playerUnits.AddRange(party);
        var skill = SkillRun.Skill<QorSkill2>("Bonus", skill => skill.endTime = -1,
            o => o.With<PartySoundElement>(element => element.steps = ["hit", "P_Hit", "song"]));
        List<string> heard = [];
        foreach (var member in party)
        {
            member.Skills.ExecParallelSkill(skill);
            run.Run.Frames(1);
            heard.Add(Heard);
        }
        Assert.Equal(["hit", "hit P_Hit", "hit P_Hit song"], heard);
    }

    [Fact]
    public void Voices_and_effects_have_their_own_settings()
    {
        // Set while the template is built, so this is the template's element and not the copy that
        // runs.
        QorSkillSoundElement4 element = null!;
        Start<QorSkillSoundElement4>(made =>
        {
            element = made;
            (element.audioName, element.m_AudioExtensionNames) = ("hit", ["laugh", "laugh"]);
            element.m_SoundDatas =
                [new("old", 1, 1), new("laugh", .5f, 1) { m_SoundType = QorSkillSoundElement4.SoundData.SoundTypes.Voice }];
        }, "OnceDisp");
        // The settings are matched to the names in use: "old" is dropped, "laugh" keeps its entry
        // though it is named twice, and "hit" gets a new one at the end.
        Assert.Equal(["laugh", "hit"], element.m_SoundDatas.Select(data => data.m_AudioName));
        // A clip that is neither marked as effect nor as voice stays silent.
        Assert.Equal("laugh~", Heard);
    }

    [Fact]
    public void A_skill_can_end_the_music()
    {
        sounds.PlayAssetBgm("song", 1);
        run.Run.Until(sounds.CheckPlayBGM, 2);
        // A skill that is just shown must leave the music alone; the same element without the
        // message stops it.
        Start<QorSkillBgmElement>(element => element.bgmPlayMode = QorSkillBgmElement.BgmPlayMode.Stop, "OnceDisp");
        Assert.True(sounds.CheckPlayBGM());
        Start<QorSkillBgmElement>(element => element.bgmPlayMode = QorSkillBgmElement.BgmPlayMode.Stop);
        Assert.False(sounds.CheckPlayBGM());
    }
}
