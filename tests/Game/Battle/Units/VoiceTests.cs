/*
 * Checks when units speak and which take they choose. The constructor gives the sound manager a
 * template source and five clips of 0.8 seconds, and Speaker makes units whose voice names those
 * clips. The tests change modes or deal damage, let time pass and read from Heard which clips are
 * playing.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class VoiceTests : IDisposable
{
    readonly UnitRun run = new();
    readonly QorSoundManager2 sounds;

    public VoiceTests()
    {
        var source = Author.Template("Sound", o => o.With<AudioSource>());
        AudioClip[] clips = [.. ((string[])["go1", "go2", "skill", "ouch", "hooray"]).Select(name => SoundTests.Clip(name, .8f))];
        sounds = run.Rules.Run.Make<QorSoundManager2>(sounds => (sounds.audioAssetObj, sounds.presetAudios) = (source, [.. clips]));
    }

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Names all sources that play at this moment, so it is empty in silence and holds several
    /// names if voices overlap. Comparing it with one name also proves that nobody else speaks.
    /// </summary>
    string Heard => string.Join(' ', sounds.GetAllBelow<AudioSource>().Where(source => source.Playing).Select(source => source.Clip!.Name));

    [Fact]
    public void One_speaks_at_a_time_and_a_blow_is_worth_a_short_wait()
    {
        QorBattleController2 thrown = Speaker(), friend = Speaker();
        thrown.SetNowMode(CharaMode.Shot);
        run.Rules.Run.Seconds(.1f);
        Assert.StartsWith("go", Heard);

        // Still in the shout: the friend keeps it to himself, the blow waits for its end.
        friend.AddDamage(new(null, 5, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, false, false, false,
            AttackFeature.None, false, 0));
        // Half a second in, the shout of 0.8 seconds still runs. The skill line waits for its end
        // and is heard after the next 0.4 seconds, while the friend's "ouch" is dropped.
        run.Rules.Run.Seconds(.4f);
        thrown.SetNowMode(CharaMode.HitSkill);
        run.Rules.Run.Frames(2);
        Assert.Matches("^go.$", Heard);
        run.Rules.Run.Seconds(.4f);
        Assert.Equal("skill", Heard);
    }

    [Fact]
    public void No_take_is_heard_twice_in_a_row()
    {
        var unit = Speaker();
        var last = "";
        for (var i = 0; i < 8; i++)
        {
            unit.SetNowMode(CharaMode.Shot);
            run.Rules.Run.Seconds(.1f);
            // Arguments are evaluated from left to right, so the old value is compared with the
            // new one before last keeps it.
            Assert.NotEqual(last, last = Heard);
            Assert.NotEqual("", last);
            unit.SetNowMode(CharaMode.Standby);
            // One second is longer than a clip, so the next shout meets silence.
            run.Rules.Run.Seconds(1);
        }
    }

    QorBattleController2 Speaker()
    {
        var unit = run.Unit(UnitType.Player);
        unit.Object.Add<VoiceComponent>();
        var voice = unit.Object.Get<VoiceComponent>()!.voice;
        (voice.thrown, voice.strikes, voice.hurt, voice.glad) = (["go1", "go2"], ["skill"], ["ouch"], ["hooray"]);
        return unit;
    }
}
