using static Vantoria.Content.World.PartyGift;
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;
using SkillType = Vantoria.Game.Battle.Units.Effects.QorLeaderSkillData.WeaponSkillType;

namespace Vantoria.Content.World;

internal enum PartyGift
{
    Attack = 0,
    Health = 1,
    Both = 2,
}

/// <summary>Companions of whom a leader makes something; each of them in the party counts.</summary>
/// <param name="Group">Behind "for each": one of them. Of those who keep to themselves: all of them, at the head of the sentence.</param>
/// <param name="Kind">As the game numbers conditions: a kind of companions, a trait, or single ones.</param>
/// <param name="Values">The kind, the trait, or the numbers of the companions.</param>
internal sealed record Crew(Words Group, int Kind, int[] Values, Func<UnitDef, bool> Has)
{
    /// <summary>The others gain nothing by them.</summary>
    public bool KeepsToItself { get; init; }

    /// <summary>A few who belong together are worth more than one of many.</summary>
    public float Worth { get; init; } = 1;
}

/// <summary>
/// What the weapon of the leader does for his party, and the dress of the bell-warden. The crafts of a trade are shared by all its weapons, so that
/// nobody loses one by a better weapon; only the finest have them, and the first ones that a player holds.
/// </summary>
internal static class PartySkills
{
    const int Texts = 909_000_000, TextsOfOne = 2;

    /// <summary>From these stars on, counted from 0, a weapon has the party skill of its trade.</summary>
    const int FromRank = 3;

    /// <summary>Hundredths of a percent for each companion who counts, by a weapon of the first ranks and with each level.</summary>
    const int Usual = 500, EachRank = 100, EachLevel = 100, OfDress = 200, EachLevelOfDress = 40;

    /// <summary>Whoever raises both raises each of them less.</summary>
    const float OfBoth = .7f;

    static readonly Crew water = Of(Attribute.Water, 2, ("Water companions", "水の仲間")), flame = Of(Attribute.Flame, 1, ("Flame companions", "炎の仲間")),
        wood = Of(Attribute.Wood, 0, ("Wood companions", "木の仲間")), light = Of(Attribute.Light, 101, ("Light companions", "光の仲間")),
        dark = Of(Attribute.Dark, 102, ("Dark companions", "闇の仲間"));

    static readonly Crew terraces = new(("companion of the terraces", "棚庭の仲間"), 0, [3], unit => unit.Job is > 500 and < 600),
        grown = new(("awakened companion", "目覚めた仲間"), 0, [5], unit => unit.IsTaller),
        isles = new(("companion of the isles", "島の仲間"), 0, [6], unit => !unit.IsGuest);

    static readonly (Words Name, PartyGift Gift, Crew Crew, string[] Trades)[] trades =
    [
        (("River Crew", "川の仲間"), Attack, water, ["Tam", "Tam of the Crane", "Rill of the Fountains"]),
        (("Lamp Crew", "灯の仲間"), Attack, flame, ["Pell", "Pell Chandler"]),
        (("Hill Crew", "丘の仲間"), Health, wood, ["Odo", "Odo the Great"]),
        (("Spring Tide", "大潮"), Both, water, ["Pike", "Kestrel"]),

        (("Kite Weather", "凧日和"), Attack, With(Filter.Floating), ["Brisa", "Brisa Gale", "Swift"]),
        (("Sunday Lunch", "日曜のお昼"), Health, With(Filter.Recovery), ["Auntie Cosy", "Sorrel", "Sorrel Sage"]),
        (("Full Bag", "満杯のかばん"), Attack, With(Filter.MoreBullets), ["Quill", "Quill Express", "Tinker"]),
        (("Quiet, Please", "お静かに"), Attack, With(Filter.Paralysis), ["Tansy", "Sedge", "Linnet Aloud"]),
        (("Stand Behind Me", "うしろにどうぞ"), Health, With(Filter.Guard), ["Gorse", "Cobb", "Dunnock Ridge"]),
        (("En Garde", "いざ、勝負"), Attack, With(Filter.WeakPointTarget), ["Thistle", "Thimble"]),
        (("Bargain Day", "掘り出し物の日"), Both, With(Filter.TreasureBox), ["Larch", "Magpie", "Magpie Royal"]),
        (("Blue Hour", "青い時間"), Both, With(Filter.Darkness), ["Yarrow", "Vesper", "Juniper"]),
        (("Curtain Call", "カーテンコール"), Health, With(Filter.Resurrection), ["Garnet"]),
        (("Long Evenings", "長い夕べ"), Attack, With(Filter.Poison), ["Tallow"]),

        (("Bell and Drum", "鐘と太鼓"), Both, Friends("Barley", "Wren"), ["Barley", "Wren"]),
        (("Forge Day", "窯びらき"), Attack, Friends("Flint", "Ember", "Marl"), ["Flint", "Flint Ash", "Ember Sweep", "Marl Risen"]),
        (("Pond Life", "池の暮らし"), Attack, Friends("Moss", "Otter", "Rill"), ["Moss", "Otter"]),
        (("Hedgerow", "生け垣つづき"), Health, Friends("Bramble", "Bracken", "Thistle"), ["Bramble", "Bracken"]),
        (("Evening Concert", "夕べの音楽会"), Both, Friends("Reed", "Linnet", "Fennel"), ["Reed", "Fennel"]),
        (("Fairground", "縁日"), Attack, Friends("Tolly", "Tumble", "Copper"), ["Tolly", "Tumble", "Tumble Aloft", "Copper", "Copper Fortune"]),
        (("Sweet Tooth", "甘いもの好き"), Health, Friends("Figgy", "Pasty", "Sorrel"), ["Figgy", "Honeydew", "Crumb", "Nougat"]),
        (("Sewing Circle", "縫いものの会"), Both, Friends("Thimble", "Auntie Cosy"), ["Mother Bobbin"]),
    ];

    /// <summary>Weapons that the player has in the first hours, and learns by them what a leader is.</summary>
    static readonly string[] first = ["Tam", "Pell", "Odo", "Wren"];

    static readonly (int Dress, Words Name, PartyGift Gift, Crew Crew)[] dresses =
    [
        (980010, ("Honey for Everybody", "みんなに蜂蜜を"), Health, isles),
        (980011, ("Peal of the Isles", "島々の鐘声"), Both, isles),
        (980012, ("A Head Taller", "頭ひとつ分"), Attack, grown),
        (980013, ("Made to Measure", "おあつらえ"), Both, terraces),
        (980014, ("Night Shift", "夜番"), Health, With(Filter.Darkness)),
        (980015, ("Bring It All In", "取り入れの日"), Attack, wood),
    ];

    /// <summary>Each item with its skill, and whom it means.</summary>
    public static readonly (int Item, int Rank, Words Name, PartyGift Gift, Crew Crew)[] All =
    [
        .. trades.SelectMany(skill => skill.Trades.SelectMany(trade => OfTrade(Units.Named(trade), first.Contains(trade))
            .Select(weapon => (weapon.Id, weapon.Rank, skill.Name, skill.Gift, skill.Crew)))),
        // Weapons of light and darkness lead their own.
        .. ElementForm.All.Select(form => (form.Weapon.Id, form.Weapon.Rank, form.Attribute == Attribute.Light ? (Words)("High Noon", "真昼")
            : ("Chimney Smoke", "煙突の煙"), Attack, form.Attribute == Attribute.Light ? light : dark)),
        .. dresses.Select(skill => (skill.Dress, -1, skill.Name, skill.Gift, skill.Crew)),
    ];

    static readonly Dictionary<(PartyGift, bool), Words> infos = new()
    {
        [(Attack, true)] = ("{0}: attack +%p0% for each in the party.", "{0}：パーティーに1人いるごとに攻撃+%p0%。"),
        [(Health, true)] = ("{0}: HP +%p0% for each in the party.", "{0}：パーティーに1人いるごとにHP+%p0%。"),
        [(Both, true)] = ("{0}: attack +%p0% and HP +%p1% for each in the party.", "{0}：パーティーに1人いるごとに攻撃+%p0%、HP+%p1%。"),
        [(Attack, false)] = ("Party attack +%p0% for each {0} in it.", "{0}がパーティーに1人いるごとに、全員の攻撃+%p0%。"),
        [(Health, false)] = ("Party HP +%p0% for each {0} in it.", "{0}がパーティーに1人いるごとに、全員のHP+%p0%。"),
        [(Both, false)] = ("Party attack +%p0% and HP +%p1% for each {0} in it.", "{0}がパーティーに1人いるごとに、全員の攻撃+%p0%、HP+%p1%。"),
    };

    public static void Write(TableSet tables, TextBook texts)
    {
        const string source = "PartySkills.cs";
        const int levels = 6, secondAmounts = 8, conditionOfOne = 8, conditionOfBoth = 14, all = 2, companions = 1;
        var told = new Dictionary<Words, int>();
        foreach (var (i, (item, rank, name, gift, crew)) in All.Index())
        {
            if (!told.TryGetValue(name, out var text))
            {
                told[name] = text = Texts + TextsOfOne * told.Count;
                texts.Add(text, name, source);
                texts.Add(text + 1, Words.Around(infos[(gift, crew.KeepsToItself)], crew.Group), source);
            }
            var row = tables["leader_skill_datas"].Add(i + 1, source);
            (row["item_weapon_id"], row["name_text_id"], row["info_text_id"]) = (item, text, text + 1);
            row["type"] = (int)(gift switch
            {
                Attack => SkillType.ATK_UP_CATEGORY, Health => SkillType.HP_UP_CATEGORY, _ => SkillType.ATK_HP_UP_CATEGORY,
            }) + crew.Kind;
            row["data1"] = crew.KeepsToItself ? 0 : all;
            var amounts = Enumerable.Range(0, levels).Select(level => Amount(rank, level, gift, crew)).ToArray();
            row.Fill("data{0}", 2, amounts);
            if (gift == Both)
                row.Fill("data{0}", secondAmounts, amounts);
            var condition = gift == Both ? conditionOfBoth : conditionOfOne;
            row[$"data{condition}"] = companions;
            row.Fill("data{0}", condition + 1, crew.Values);
        }
    }

    /// <summary>Whole tenths of a percent, since players read them.</summary>
    static int Amount(int rank, int level, PartyGift gift, Crew crew)
    {
        var (first, each) = rank < 0 ? (OfDress, EachLevelOfDress) : (Usual + EachRank * Math.Max(rank - FromRank + 1, 0), EachLevel);
        return (int)MathF.Round((first + each * level) * crew.Worth * (gift == Both ? OfBoth : 1) / 10) * 10;
    }

    /// <summary>Only the player leads, so the tools of companions alone have none.</summary>
    static IEnumerable<ItemDef> OfTrade(UnitDef unit, bool isFirst) => unit.Weapons.Concat(Weapons.All)
        .Where(weapon => weapon.Category == unit.PlayersWeaponId / 10_000 && ElementForm.All.All(form => form.Weapon != weapon)
            && (weapon.Rank >= FromRank || isFirst));

    static Crew Of(Attribute attribute, int kind, Words group) => new(group, 0, [kind], unit => unit.Side == attribute) { KeepsToItself = true };

    static Crew With(Filter filter)
    {
        var talent = Array.Find(Talent.All, talent => talent.Filter == filter)!;
        return new(Words.Around(("companion with “{0}”", "「{0}」の仲間"), talent.Name), 1, [TraitRows.IdOf(talent)], unit => TraitRows.Has(unit, talent));
    }

    /// <summary>They count as well after they have outgrown themselves.</summary>
    static Crew Friends(params string[] names)
    {
        const float several = 4;
        UnitDef[] friends = Array.ConvertAll(names, Units.Named);
        Words list = names.Length == 2 ? ("of {0} and {1}", "{0}、{1}") : ("of {0}, {1} and {2}", "{0}、{1}、{2}");
        return new(Words.Around(list, Array.ConvertAll(friends, friend => friend.Name)), 2,
            [.. Units.All.Where(unit => friends.Contains(unit) || friends.Contains(unit.FormerSelf)).Select(unit => unit.Job)], friends.Contains)
            { Worth = several / names.Length };
    }
}
