namespace Vantoria.Content.World;

/// <summary>The bells of chance.</summary>
internal static class Draws
{
    public static readonly DrawDef[] All =
    [
        new(1, DrawType.Friend, ("The Friends' Bell", "友の鐘"), ("White tickets ring it. Everyday things and a friend now and then.", "白チケットで鳴らせます。日用の品、ときどき仲間。"), 5, 1,
            [.. MembersOfRank(0, 30), .. MembersOfRank(1, 10), (Items.SmallStone, 200), (Items.Stone, 100), (2510001, 200), (970001, 60), (970002, 60), (2010001, 50), (2020001, 50)]),
        new(2, DrawType.Premium, ("The Great Bell", "大きな鐘"), ("Red tickets ring it. A companion always answers.", "赤チケットで鳴らせます。かならず仲間が来ます。"), 5, 0,
            [.. MembersOfRank(1, 60), .. MembersOfRank(2, 25), .. MembersOfRank(3, 8)]),
        new(4, DrawType.Gold, ("The Golden Bell", "金の鐘"), ("Gold tickets ring it. Fine dresses and rare pets.", "金チケットで鳴らせます。よい衣装と珍しいペット。"), 1, 0,
            [(980007, 20), (980008, 20), (980009, 20), (980010, 8), (980011, 8), (980012, 2), (2500007, 20), (2500008, 20), (2500009, 8), (2500010, 8)]),
    ];

    static IEnumerable<(int Item, int Weight)> MembersOfRank(int rank, int weight) =>
        Units.All.Where(unit => unit.Rank == rank).Select(unit => (unit.Job, weight));
}
