using Vantoria.Content.World.Families;

namespace Vantoria.Content.World;

/// <summary>
/// With all copies a companion may carry a weapon of light or darkness, which changes him into another form: his looks, skills and strength are those
/// of
/// <paramref name="Like"/>.
/// </summary>
/// <param name="Like">The companion whose look and class he has.</param>
internal sealed record ElementForm(UnitDef Who, UnitDef Like, ItemDef Weapon)
{
    /// <summary>Further copies that it takes.</summary>
    public const int Copies = 11;

    /// <summary>Light is the first of the new attributes.</summary>
    const int BeforeLight = (int)Attribute.Light - 1;

    const int FirstNumber = 20;

    public static readonly ElementForm[] All = [.. SunAndSoot.Family.Members.Select(like =>
    {
        var who = Units.Named(like.Name.En.Split(' ')[1]);
        return new ElementForm(who, like, Weapons.All.First(weapon => weapon.Id == who.Job * 10_000 + FirstNumber + (int)like.Side - BeforeLight));
    })];

    public Attribute Attribute => Like.Side;

    /// <summary>The last digit of its models.</summary>
    public int Digit => (int)Attribute - BeforeLight;

    public static IEnumerable<ElementForm> Of(UnitDef unit) => All.Where(form => form.Who == unit);
}
