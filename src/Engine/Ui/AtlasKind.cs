/*
 * Reads an atlas from JSON and writes it back. The file holds each sprite as its outer rectangle
 * and four border widths, while a sprite in memory has an outer and an inner rectangle; Read and
 * Write convert between the two and must stay each other's inverse.
 */
using System.Text.Json;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui;

/// <summary>An atlas is a list of places in its picture.</summary>
sealed class AtlasKind() : AssetKind<Atlas>("atlas", ".atlas.json")
{
    static readonly JsonSerializerOptions form = new(JsonSerializerDefaults.Web);

    protected override Atlas Read(AssetSource from)
    {
        var read = JsonSerializer.Deserialize<Description>(from.Data, form) ?? throw new InvalidDataException("The atlas is empty");
        var atlas = new Atlas { PixelSize = read.Pixel, Texture = from.Find<Texture>(read.Picture)! };
        foreach (var (name, place) in read.Sprites ?? [])
        {
            // The numbers 10, 20, 30, 40 with borders 4, 5, 6, 7 give an inner rectangle at 14, 25
            // of size 20 by 28.
            if (place is not [var x, var y, var width, var height, var left, var top, var right, var bottom])
                throw new InvalidDataException($"The sprite {name} needs 8 numbers");
            atlas.SpriteList.Add(new()
            {
                Name = name,
                Outer = new(x, y, width, height),
                Inner = new(x + left, y + top, width - left - right, height - top - bottom),
            });
        }
        return atlas;
    }

    protected override void Write(Atlas asset, AssetTarget to)
    {
        // Sorting by name makes the output independent of the order in SpriteList. Two sprites of
        // one name make ToDictionary throw.
        var sprites = asset.SpriteList.OrderBy(s => s.Name, StringComparer.Ordinal).ToDictionary(s => s.Name, s => (float[])
        [
            s.Outer.X, s.Outer.Y, s.Outer.Width, s.Outer.Height,
            s.Inner.X - s.Outer.X, s.Inner.Y - s.Outer.Y, s.Outer.XMax - s.Inner.XMax, s.Outer.YMax - s.Inner.YMax,
        ]);
        to.Data = JsonSerializer.SerializeToUtf8Bytes(new Description(to.PathOf(asset.Texture), asset.PixelSize, sprites), form);
    }

    /// <param name="Sprites">Each with x, y, width and height, then the left, top, right and bottom border, all in pixels.</param>
    sealed record Description(string Picture, float Pixel, Dictionary<string, float[]>? Sprites);
}
