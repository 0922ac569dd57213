using Vantoria.Content.Art.Creatures;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// What nobody sees in a wave, because the board with a companion's name is before it, or a foe with the bar over its head: some are as large as a house,
/// others sit high up. Everybody counts who may stand there, on any of the stages that use the place.
/// </summary>
internal sealed class Shade
{
    /// <summary>Height of a bar with its signs, and half its length.</summary>
    const float Bar = 1.3f, HalfBar = 1;

    /// <summary>Ears and sleeves reach beyond the shoulders. Companions who have changed sides are as tall and wide as this.</summary>
    const float Sleeves = 1.3f, Tall = 1.9f, Broad = .6f;

    /// <summary>Radius of a coin or an item, and what is free around it.</summary>
    const float Size = .5f, Room = 1;

    /// <summary>Where something hangs instead: in the picture, within reach, and clear of the signs at its edges.</summary>
    const float Left = -3.1f, Right = 7, Low = 2.3f, High = 5.9f, Step = .3f;

    /// <summary>So much nearer is a place on the party's side: whatever hangs behind a foe is harder to reach.</summary>
    const float Behind = 1.5f;

    /// <summary>The first one is the name board.</summary>
    readonly List<(Vector2 Low, Vector2 High)> hidden = [(new(-7, 5.4f), new(-.5f, 7))];

    public Shade(StageDef stage, int wave)
    {
        foreach (var (point, enemy) in FoesOf(stage, wave))
        {
            var (wide, height) = SizeOf(enemy);
            foreach (var later in (ReadOnlySpan<bool>)[false, true])
            {
                var feet = new Vector2(PlaceRules.EnemyAt(point), FieldLayout.Of(stage, wave, later).Perches.FirstOrDefault(perch => perch.Point == point).Y);
                hidden.Add((feet - new Vector2(wide, 0), feet + new Vector2(wide, height)));
                hidden.Add((feet + new Vector2(-HalfBar, height), feet + new Vector2(HalfBar, height + Bar)));
            }
        }
    }

    /// <summary>For the packer: everything that it depends on.</summary>
    public static string Describe(StageDef stage, int wave) => string.Join(' ', FoesOf(stage, wave).Select(foe => $"{foe.Point} {SizeOf(foe.Enemy)}"));

    /// <summary>The place itself if a coin or an item is seen there, or the nearest one where it is and where nothing else hangs.</summary>
    public (float Z, float Y) Clear(SceneObject wave, float z, float y)
    {
        if (!Hides(z, y))
            return (z, y);
        var (best, nearest) = ((z, y), float.MaxValue);
        for (var toZ = Left; toZ < Right; toZ += Step)
        {
            for (var toY = Low; toY < High; toY += Step)
            {
                var way = MathF.Abs(toZ - z) + MathF.Abs(toY - y) + (toZ > z ? Behind : 0);
                if (way < nearest && !Hides(toZ, toY, Size) && IsFree(wave, toZ, toY))
                    (best, nearest) = ((toZ, toY), way);
            }
        }
        return best;
    }

    bool Hides(float z, float y, float size = 0) =>
        hidden.Exists(part => z > part.Low.X - size && z < part.High.X + size && y > part.Low.Y - size && y < part.High.Y + size);

    static bool IsFree(SceneObject wave, float z, float y)
    {
        var hung = wave.GetAllBelow<QorPutCoin2>().Select(put => put.Transform).Concat(wave.GetAllBelow<QorPutItem2>().Select(put => put.Transform));
        return hung.All(other => Vector3.Distance(other.LocalPosition, new(0, y, z)) > Room)
            && wave.GetAllBelow<BoxCollider>().Where(box => !box.IsTrigger).All(box =>
            {
                var way = Vector3.Abs(wave.Transform.Position + new Vector3(0, y, z) - box.Transform.ToWorld(box.Center)) - box.Size / 2;
                return way.Y > Room / 2 || way.Z > Room / 2;
            });
    }

    static IEnumerable<(int Point, EnemyDef Enemy)> FoesOf(StageDef stage, int wave) =>
        (from other in Stages.Everywhere.Where(other => other.Place == stage.Place).Append(stage)
         from place in (wave <= other.Waves.Length ? other.Waves[wave - 1] : wave == other.Waves.Length + 1 ? other.Extra : null)?.Index() ?? []
         from choice in place.Item?.Choices ?? []
         select (place.Index + 1, choice.Enemy)).Distinct();

    static (float Wide, float Height) SizeOf(EnemyDef enemy)
    {
        var (wide, height) = enemy.Voice != null ? (Broad, Tall) : Hush.Of(enemy.Model) is var kind ? (kind.Wide * Sleeves, kind.Height) : default;
        return (wide * enemy.Scale / 100, height * enemy.Scale / 100);
    }
}
