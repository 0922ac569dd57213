using Vantoria.Content.Sound;
using Vantoria.Engine.Sound;

namespace Vantoria.Content.Tests;

public class SoundTests
{
    [Fact]
    public void The_music_has_no_mistakes() =>
        Assert.Empty(Repertoire.Pieces.SelectMany(piece => Reading.Faults(piece.Write())));

    /// <summary>A battle plays some thirty of them at once over the music: none may clip, last or stand out.</summary>
    [Fact]
    public void Effects_are_repeatable_and_keep_their_levels()
    {
        foreach (var effect in Repertoire.All().Where(sounding => sounding.Source is "Effects/Hits.cs" or "Effects/Throwing.cs" or "Effects/MedalHouse.cs"))
        {
            var sound = effect.Render();

            Assert.Equal(QoaFile.Pack(sound, Mixing.Rate, out _), effect.ToClip().File.Data);
            Assert.True(Levels.Peak(sound) < -1 && Levels.Punch(sound) is > -30 and < -16, $"{effect.Name}: {Levels.Report(sound, effect.Loops)}");
        }
    }
}
