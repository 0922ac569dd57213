/*
 * Splits a track's target string once into type, member and part, and later binds that to a
 * concrete node below a player. Instances come only from Of, which clips and threads share; the
 * result of Bind belongs to one player.
 */
using System.Collections.Concurrent;

namespace Vantoria.Engine.Animation;

/// <summary>A node below a player and its animated property; shared by all clips that animate it.</summary>
sealed class TrackTarget
{
    /// <summary>
    /// One instance per path and target string, so ClipMixer can use it as a key by reference.
    /// </summary>
    static readonly ConcurrentDictionary<(string, string), TrackTarget> known = [];

    readonly string path, type, member;
    readonly int part;

    TrackTarget((string Path, string Target) of)
    {
        path = of.Path;
        IsRotation = of.Target == "euler";
        if (of.Target.StartsWith("enabled:"))
            (type, member, part) = ("enabled", of.Target["enabled:".Length..], 0);
        else
        {
            // For example, "material.tint.g" gives the type "material", the member "tint" and part
            // 1; without a third word the part is -1.
            var words = of.Target.Split('.');
            type = words[0];
            member = words.Length > 1 ? words[1] : "";
            part = words.Length > 2 ? PartOf(words[2]) : -1;
        }
    }

    /// <summary>Blended as a turn and not as three numbers.</summary>
    public bool IsRotation { get; }

    public static TrackTarget Of(Track track) => known.GetOrAdd((track.Path, track.Target), static key => new(key));

    /// <summary>Null when the node, its component or the field is not there.</summary>
    public AnimatedValue? Bind(Transform player)
    {
        var node = path == "" ? player : player.Find(path);
        if (node == null)
            return null;
        // A material accepts part -1 but not an unknown part name, which PartOf turns into
        // int.MaxValue. Types not listed here are looked up as components.
        return type switch
        {
            "position" => new AnimatedPosition(node),
            "euler" => new AnimatedRotation(node),
            "scale" => new AnimatedScale(node),
            "active" => new AnimatedActivity(node.Object),
            "enabled" => node.Object.Get(member) is { } component ? new AnimatedEnabling(component) : null,
            "material" => part < 4 && node.Object.Get<Drawing.Renderer>() is { } renderer ? new AnimatedMaterial(renderer, member, part) : null,
            _ => node.Object.Get(type) is { } component ? AnimatedField.Of(component, member, part) : null,
        };
    }

    static int PartOf(string name) => name.ToLowerInvariant() switch
    {
        "x" or "r" => 0,
        "y" or "g" => 1,
        "z" or "b" => 2,
        "w" or "a" => 3,
        _ => int.MaxValue,
    };
}
