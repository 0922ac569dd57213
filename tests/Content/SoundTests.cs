/*
 * Checks the repertoire of music, voices and effects without playing a battle. Pieces are read for
 * faults, voice names are matched in both directions between those who speak and what is made, and
 * effects are rendered to compare their bytes and levels.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Sound;
using Vantoria.Content.World;
using Vantoria.Engine.Sound;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Content.Tests;

public class SoundTests
{
    [Fact]
    public void The_music_has_no_mistakes()
    {
        var faults = Repertoire.Pieces.SelectMany(piece => Reading.Faults(piece.Write()).Select(fault => $"{piece.Source}, {fault}"));
        Assert.True(!faults.Any(), string.Join("\n", faults));
    }

    [Fact]
    public void Every_voice_belongs_to_somebody_and_everybody_has_one()
    {
        var princess = File.ReadAllText(Path.Combine(ContentBuild.FindFolder(), "Tables/princess_voice_group_datas.csv"));
        // Starts with the voices of the Hush; the loop adds those of each companion, who needs at
        // least one take for each of four moments.
        HashSet<string> spoken = [.. Voices.OfTheHush];
        foreach (var companion in Units.All)
        {
            var body = new SceneObject(companion.Name.En);
            Fighters.AddCompanion(body, companion);
            var calls = body.Get<VoiceComponent>()!.voice;
            string[][] moments = [calls.thrown, calls.strikes, calls.hurt, calls.glad];
            Assert.DoesNotContain(moments, takes => takes.Length == 0);
            spoken.UnionWith(moments.SelectMany(takes => takes));
        }

        var made = Repertoire.All().Select(sounding => sounding.Name).Where(name => name.StartsWith("P_Voice_")).ToArray();
        // A name in use must be made, and a name made but not used here must at least occur in the
        // text of the princess table.
        Assert.Empty(spoken.Except(made));
        Assert.DoesNotContain(made.Except(spoken), name => !princess.Contains(name));
    }

    /// <summary>A battle plays some thirty of them at once over the music: none may clip, last or stand out.</summary>
    [Fact]
    public void Effects_are_repeatable_and_keep_their_levels()
    {
        foreach (var effect in Repertoire.All()
            .Where(sounding => sounding.Source is "Effects/Hits.cs" or "Effects/Throwing.cs" or "Effects/MedalHouse.cs"))
        {
            var sound = effect.Render();

            // ToClip has to arrive at the same bytes as packing this separate rendering, so any
            // chance in an effect that isn't seeded shows here.
            Assert.Equal(QoaFile.Pack(sound, Mixing.Rate, out _), effect.ToClip().File.Data);
            Assert.True(Levels.Peak(sound) < -1 && Levels.Punch(sound) is > -30 and < -16, $"{effect.Name}: {Levels.Report(sound, effect.Loops)}");
        }
    }
}
