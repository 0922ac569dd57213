using static Vantoria.Game.Ui.Sorting.QorMemberSortMain;

namespace Vantoria.Content.World.Tables;

/// <summary>The traits of all companions: their growth, and the enemies against which they are good.</summary>
internal static class TraitRows
{
    const int NameTexts = 2410000, NoteTexts = 2410500;

    /// <summary>First row of companions; the rows of weapons are below it.</summary>
    public const int Companions = 10_000_000;

    /// <summary>First row of companions with their own weapon.</summary>
    const int WithOwnWeapon = 20_000_000;

    const int MostTraits = 6, PerCompanion = 10_000, PerWeapon = 100;

    /// <summary>
    /// Further copies: each is worth a tenth, so that ten of them double a companion's strength, and the last one makes him a master.
    /// </summary>
    const int HalfAsStrong = 5, TwiceAsStrong = 10, Complete = 11;

    /// <summary>Percent of attack and HP.</summary>
    const int ForEachCopy = 10;

    /// <summary>Percent that a master gains by each of his weapons that the player owns.</summary>
    const int ForEachWeapon = 2;

    /// <summary>Additional value of a coin with a guest who has all his copies, by his skill level.</summary>
    static readonly int[] souvenirs = [2, 3, 4, 5, 6];

    /// <summary>Colours of the line under a name, as the game numbers them.</summary>
    const int Yellow = 2, Blue = 3, Green = 4, Red = 5, NoLine = 6;

    static readonly (Growth Growth, Words Name, Words Note)[] growths =
    [
        (Growth.Even, ("All-rounder", "なんでもこなす"), ("Attack and HP grow evenly.", "攻撃もHPも同じように伸びる。")),
        (Growth.Strong, ("Strong arm", "力じまん"), ("More attack than others, less HP.", "攻撃は高め、HPは低め。")),
        (Growth.Tough, ("Thick skin", "がんじょう"), ("More HP than others, less attack.", "HPは高め、攻撃は低め。")),
        (Growth.Swift, ("Quick learner", "のみこみが早い"), ("Grows most at low levels.", "低いレベルでよく伸びる。")),
        (Growth.Slow, ("Late bloomer", "大器晩成"), ("Grows most at high levels.", "高いレベルでよく伸びる。")),
    ];

    static readonly (Attribute Attribute, int Color, Words Name, Words Note)[] attributes =
    [
        (Attribute.Wood, Green, ("Green wood", "木"), ("Strong against flame, weak against water.", "炎に強く、水に弱い。")),
        (Attribute.Flame, Red, ("Open flame", "炎"), ("Strong against water, weak against wood.", "水に強く、木に弱い。")),
        (Attribute.Water, Blue, ("Running water", "水"), ("Strong against wood, weak against flame.", "木に強く、炎に弱い。")),
        (Attribute.Light, Yellow, ("Sunlight", "光"), ("Strong against wood, flame and water, and against the dark.", "木・炎・水に強く、闇とは互いに強い。")),
        (Attribute.Dark, Blue, ("Chimney dark", "闇"), ("Strong against wood, flame and water, and against light.", "木・炎・水に強く、光とは互いに強い。")),
    ];

    static readonly (int Id, int Color, Words Name, Words Note)[] earned =
    [
        (Half, Red, ("Much loved", "だいじにされて"), LovedBy(HalfAsStrong)),
        (Twice, Red, ("Dearly loved", "みんなに愛されて"), LovedBy(TwiceAsStrong)),
        (Master, Yellow, ("Master hand", "その道の名人"),
            ($"Attack and HP +{ForEachWeapon}% for each weapon of the trade that you own.", $"同じ職の武器をひとつ持つごとに、攻撃とHP+{ForEachWeapon}%。")),
        (Friend, Yellow, ("Old friend", "なじみの客"), Words.Around(("Coins +{0} to {1}%, by skill level.", "コインの価値+{0}～{1}%。技のレベルで増える。"), ShareOfCoin(souvenirs[0]), ShareOfCoin(souvenirs[^1]))),
        (ShotUp, Green, ("Shot up", "ぐんとのびた"), ("The skill is stronger, and reaches farther.", "技が強くなり、遠くまでとどく。")),
        (GrownUp, Green, ("As good as grown", "もう一人前"), ("The skill is as strong as it gets.", "技がいちばん強くなった。")),
    ];

    const int Half = 21, Twice = 22, Master = 23, Friend = 24, ShotUp = 25, GrownUp = 26, FirstTalent = 30, FirstLater = 100, FirstOfParty = 300;

    /// <summary>Copies beyond the first with which a seedling plays its greater skill, and with which that does not grow any more.</summary>
    public const int Sprouts = 5, FullyGrown = 9;

    public static void Write(TableSet tables, TextBook texts)
    {
        const string source = "TraitRows.cs";
        foreach (var (i, (_, name, note)) in growths.Index())
            Trait(1 + i, Yellow, name, note);
        foreach (var (attribute, color, name, note) in attributes)
            Trait(IdOf(attribute), color, name, note);
        foreach (var (id, color, name, note) in earned)
            Trait(id, color, name, note);
        foreach (var (i, talent) in Talent.All.Index())
            Trait(FirstTalent + i, Blue, talent.Name, talent.Note);
        foreach (var (i, gift) in PartyTrait.All.Index())
            Trait(FirstOfParty + i, Yellow, gift.Name, gift.Note);
        foreach (var later in LaterTrait.All)
        {
            Trait(IdOf(later, isOpen: true), Green, later.Name, later.Note);
            Trait(IdOf(later, isOpen: false), NoLine, ($"Opens at plus {later.Copies}", $"プラス{later.Copies}で開放"), later.Note);
        }

        foreach (var unit in Units.All)
        {
            // His growth type, the first trait, is replaced when he has more copies.
            (int Copies, int Trait)[] loved = [(0, GrowthOf(unit)), (HalfAsStrong, Half), (TwiceAsStrong, Twice)];
            if (!unit.IsTaller)
                loved = [.. loved, (Complete, unit.IsGuest ? Friend : Master)];
            // Only members have copies: the player in that trade and friends never see what opens later.
            var later = LaterTrait.Of(unit);
            ListAll(Companions + unit.Job, unit.Job * PerCompanion, Talent.Of(unit));
            // Other weapons take some of his strengths, and bring others.
            ListAll(WithOwnWeapon + unit.Job, Talent.ChangesWithOwnWeapon(unit) ? unit.OwnWeaponId * PerWeapon : 0, Talent.WithOwnWeapon(unit));
            if (OtherTools.Of(unit) is { } tool)
                ListAll(tool.Item.Id, tool.Item.Id * PerWeapon, Talent.Of(tool));
            LaterTrait.WriteGains(unit, tables);
            if (unit.IsTaller)
                continue;
            if (unit.IsGuest)
                tables["mst_extra_coin_buff"].Add(unit.Job * 100 + Complete, unit.Name.En).Fill("skill_lv{0}", 1, souvenirs);
            else
            {
                var gain = tables["characteristic_effect_datas"].Add(unit.Job * 1000 + Complete * 10, unit.Name.En);
                (gain["type_1"], gain["rate_1"]) = ((int)CharacteristicEffect.ATK, ForEachWeapon);
                (gain["type_2"], gain["rate_2"]) = ((int)CharacteristicEffect.HP, ForEachWeapon);
            }
            if (unit.IsSeedling)
                Open([(Sprouts, ShotUp), .. FindsOf(unit), (FullyGrown, GrownUp)]);
            // Only companions with all copies have these forms. What the party gains by him stays; his strengths are those of the other skill.
            foreach (var form in ElementForm.Of(unit))
                List("characteristic_list_datas", form.Weapon.Id, [Master, .. GiftsOf(unit), .. TraitsOf(form.Like, Talent.Of(form.Like)).Skip(1)]);

            void Open(params (int Copies, int Trait)[] all)
            {
                var row = tables["characteristic_release_datas"].Add(unit.Job * PerCompanion, unit.Name.En);
                row.Fill("abi_{0}", 1, all.Select(trait => trait.Trait));
                row.Fill("plus_{0}", 1, all.Select(trait => trait.Copies));
            }

            // With further copies in places that stay the same, so that one sees which trait another one changes. His colour is seen beside them, too.
            void ListAll(int row, int firstWithCopies, IEnumerable<Talent> talents)
            {
                int[] traits = [.. TraitsOf(unit, talents)];
                List("characteristic_list_datas", row, traits);
                if (firstWithCopies == 0)
                    return;
                foreach (var copies in loved.Select(trait => trait.Copies).Concat(later.Select(trait => trait.Copies)).Where(copies => copies > 0 || later.Length > 0))
                    List("characteristic_change_datas", firstWithCopies + copies,
                    [
                        loved.Last(trait => trait.Copies <= copies).Trait, .. traits[1..].Take(MostTraits - 1 - later.Length),
                        .. later.Select(trait => IdOf(trait, copies >= trait.Copies)),
                    ]);
            }

            void List(string table, int id, int[] abilities) => tables[table].Add(id, unit.Name.En).Fill("abi_{0}", 1, abilities);
        }
        void Trait(int id, int color, Words name, Words note)
        {
            texts.Add(NameTexts + id, name, source);
            texts.Add(NoteTexts + id, note, source);
            var row = tables["characteristic_details_datas"].Add(id, source);
            (row["name_text"], row["info_text"], row["type"]) = (NameTexts + id, NoteTexts + id, color);
        }
    }

    /// <summary>In percent, rounded as on the cards of things.</summary>
    public static int ShareOfCoin(int worth) => (int)MathF.Round(worth * 100f / QorBattleData2.PlainCoin, MidpointRounding.AwayFromZero);

    static Words LovedBy(int copies) =>
        ($"Attack and HP +{copies * ForEachCopy}%, thanks to your gifts.", $"贈り物のおかげで、攻撃とHP+{copies * ForEachCopy}%。");

    /// <summary>The row of a strength, for whatever asks for companions who have it.</summary>
    public static int IdOf(Talent talent) => FirstTalent + Array.IndexOf(Talent.All, talent);

    public static bool Has(UnitDef unit, Talent talent) => TraitsOf(unit, Talent.Of(unit)).Contains(IdOf(talent));

    /// <summary>A seedling finds more of what foes drop only with some copies.</summary>
    static IEnumerable<(int Copies, int Trait)> FindsOf(UnitDef unit) => Finds.All.Where(find => find.Who == unit.Name.En && find.Copies > 0)
        .Select(find => (find.Copies, IdOf(Array.Find(Talent.All, talent => talent.Filter == MemberFilterType.TreasureBox)!)))
        .OrderBy(find => find.Copies).Take(1);

    /// <summary>Narrow lists show the first two or three, so what all gain by him comes early. Gifts change the first.</summary>
    static IEnumerable<int> TraitsOf(UnitDef unit, IEnumerable<Talent> talents) =>
    [
        GrowthOf(unit),
        .. GiftsOf(unit),
        .. talents.Take(MostTraits - 2 - PartyTrait.Of(unit).Count()).Select(IdOf),
        .. unit.Attribute != Attribute.None ? (int[])[IdOf(unit.Side)] : [],
    ];

    static int GrowthOf(UnitDef unit) => 1 + Array.FindIndex(growths, trait => trait.Growth == unit.Growth);

    static IEnumerable<int> GiftsOf(UnitDef unit) => PartyTrait.Of(unit).Select(gift => FirstOfParty + Array.IndexOf(PartyTrait.All, gift));

    static int IdOf(LaterTrait trait, bool isOpen) => FirstLater + 2 * Array.IndexOf(LaterTrait.All, trait) + (isOpen ? 0 : 1);

    static int IdOf(Attribute attribute) => 11 + Array.FindIndex(attributes, trait => trait.Attribute == attribute);
}
