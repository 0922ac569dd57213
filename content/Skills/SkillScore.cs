using Vantoria.Content.Art.Toys;
using Vantoria.Engine.Animation;

namespace Vantoria.Content.Skills;

/// <summary>Moves the pieces of a show by one clip: the fewer clips, the less a started skill costs.</summary>
internal sealed class SkillScore(SceneObject o, BattleEffects.Dye dye)
{
    readonly List<Track> tracks = [];

    /// <summary>Of the last piece.</summary>
    float end;

    /// <summary>Position of a piece at a time, relative to its owner's feet.</summary>
    /// <param name="Z">Distance ahead.</param>
    /// <param name="Turn">Degrees; increasing values roll ahead.</param>
    /// <param name="Squash">Below 1 the piece is flat and wide.</param>
    public readonly record struct Key(float Time, float Z, float Y, float Size = 1, float Turn = 0, float Squash = 1);

    /// <param name="thing">Its model; empty for a piece that only carries others.</param>
    /// <param name="straight">Linear interpolation.</param>
    /// <param name="x">Offset towards the camera.</param>
    public SceneObject Piece(string name, string thing, float radius, ReadOnlySpan<Key> keys, bool straight = false, float x = 0)
    {
        var way = o.Child(name);
        if (thing != "")
            Model(way, thing, radius);
        Key[] all = [.. keys];
        // A curve sorts its keys: the piece would end at another than the last one, and hang in the air.
        for (var i = 1; i < all.Length; i++)
        {
            if (all[i].Time < all[i - 1].Time)
                throw new ArgumentException($"{name} of {thing} is at {all[i].Time} s after {all[i - 1].Time} s", nameof(keys));
        }
        // The rest of the show may last longer: whoever looks far sees what has flown off hang in the air.
        if (all[^1] is { Size: > 0 } last)
            all = [.. all, last with { Time = last.Time + .02f, Size = 0 }];
        end = MathF.Max(end, all[^1].Time);
        tracks.Add(new() { Path = name, Target = "position", Curves = [Curve.Constant(x), Over(key => key.Y), Over(key => key.Z)] });
        if (all.Any(key => key.Size != 1 || key.Squash != 1))
        {
            var wide = Over(key => key.Size / key.Squash);
            tracks.Add(new() { Path = name, Target = "scale", Curves = [wide, Over(key => key.Size * key.Squash), wide] });
        }
        if (all.Any(key => key.Turn != 0))
            tracks.Add(new() { Path = name, Target = "euler", Curves = [Over(key => key.Turn), Curve.Constant(0), Curve.Constant(0)] });
        return way;

        Curve Over(Func<Key, float> value) => straight ? Straight(all, value) : Curve.Of([.. all.Select(key => (key.Time, value(key)))]);
    }

    public static SceneObject Model(SceneObject on, string thing, float radius)
    {
        var model = on.Child("Model").Scaled(radius, radius, radius);
        model.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of(thing));
        model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        return model;
    }

    public void Track(string path, string target, params Curve[] curves) => tracks.Add(new() { Path = path, Target = target, Curves = curves });

    /// <summary>The way that a piece has come, from a time on.</summary>
    public void Ribbon(SceneObject piece, float from, float width, float seconds = .3f)
    {
        piece.Child("Ribbon").With<TrailRenderer>(thread =>
        {
            thread.Time = seconds;
            thread.MinimumDistance = .1f;
            thread.StartWidth = width;
            thread.EndWidth = width * .35f;
            (thread.StartColor, thread.EndColor, thread.SharedMaterial) = (new((dye.Light.R + 1) / 2, (dye.Light.G + 1) / 2,
                (dye.Light.B + 1) / 2), dye.Deep with { A = 0 }, BattleEffects.Thread);
        });
        Track(piece.Name + "/Ribbon", "active", Curve.Of((0, 0), (from, 0), (from + .01f, 1)));
    }

    public void Play(float seconds) => o.With<ClipPlayer>(player => player.Clips =
        [player.Default = new() { Name = o.Name, Length = MathF.Max(seconds, end), Wrap = WrapMode.ClampForever, Tracks = [.. tracks] }]);

    /// <summary>Linear interpolation.</summary>
    static Curve Straight(Key[] keys, Func<Key, float> value)
    {
        var all = new CurveKey[keys.Length];
        for (var i = 0; i < all.Length; i++)
            all[i] = new(keys[i].Time, value(keys[i]), Slope(i - 1), Slope(i));
        return new(all);

        float Slope(int i) => i < 0 || i > keys.Length - 2 ? 0 : (value(keys[i + 1]) - value(keys[i])) / (keys[i + 1].Time - keys[i].Time);
    }
}
