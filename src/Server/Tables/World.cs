using System.Collections.Concurrent;
using System.Globalization;
using Vantoria.Game.Data.SharedRules;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Tables;

/// <summary>The packed tables, which the client reads too: a price or a chance has one source.</summary>
internal sealed class World
{
    const int TenRingSetting = 800002036, GreatSuccessEvent = 800002020;

    // Lists of item categories.
    const int WeaponCategories = 800000935, UpgradeStones = 800000937, Recipes = 800000951, LuckyStones = 800000954, RareMaterials = 800000955;

    /// <summary>The highest job of somebody who was born on the isles, and the group in which guests are sorted.</summary>
    const int LastOfTheIsles = 499, SortOfGuests = 4;

    /// <summary>Where one of these lacks something, players would lose levels and presents, or could not set out.</summary>
    static readonly string[] vital = ["areadata", "itemdatas", "levelups", "stagedatas"];

    readonly string folder;
    DateTime packed;
    readonly ConcurrentDictionary<string, Lazy<Table>> tables = [];
    HashSet<int>? weaponCategories, materialCategories, luckyCategories, stoneCategories;

    public Protocol Protocol { get; }

    public Table Items => this["itemdatas"];
    public Table Levels => this["levelups"];
    public Table Stages => this["stagedatas"];

    /// <summary>Ten rings of a bell bring an eleventh.</summary>
    public bool TenRingsBringOneMore => Setting(TenRingSetting) == 1;

    /// <summary>Recipes succeed as much more often as they announce.</summary>
    public bool IsKitchenLucky => Setting(GreatSuccessEvent) == 1;

    /// <exception cref="InvalidDataException">The packed world is damaged.</exception>
    public World(string folder)
    {
        this.folder = folder;
        packed = Directory.GetLastWriteTimeUtc(folder);
        if (!File.Exists(ProtocolFile))
            throw new DirectoryNotFoundException($"No packed world in {folder}: run 'dotnet run --project content' first.");
        Protocol = Protocol.Read(ProtocolFile);
        if (Array.Find(vital, name => !Table.IsWhole(FileOf(name))) is { } damaged)
            throw new InvalidDataException($"{FileOf(damaged)} is damaged: pack the world again.");
    }

    string ProtocolFile => Path.Combine(folder, "protocol.json");

    string FileOf(string table) => Path.Combine(folder, table + ".csv");

    /// <summary>The world that has been packed in the place of this one; told once, and null otherwise.</summary>
    public World? Next()
    {
        // Packing puts another file in the place of each that changes, which the folder notes.
        var last = Directory.GetLastWriteTimeUtc(folder);
        if (last == packed || !File.Exists(ProtocolFile) || PackingSign.Read(Path.GetDirectoryName(Path.GetFullPath(folder))!) != null)
            return null;
        packed = last;
        return new(folder);
    }

    /// <summary>A table that wasn't packed is empty.</summary>
    public Table this[string name] => tables.GetOrAdd(name, static (name, folder) => new(() =>
    {
        var file = Path.Combine(folder, name + ".csv");
        return File.Exists(file) ? Table.Read(file) : Table.Empty;
    }), folder).Value;

    /// <summary>Reads all tables beside the server, so that the first requests of a player do not wait for them.</summary>
    public void ReadAhead() => Task.Run(() =>
    {
        foreach (var file in Directory.GetFiles(folder, "*.csv"))
            _ = this[Path.GetFileNameWithoutExtension(file)];
    });

    /// <summary>A tuning value; all languages hold the same.</summary>
    string SettingText(int id) => this["text_startup_data"][id].Text("mText_JPN");

    public int Setting(int id) =>
        int.TryParse(SettingText(id), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value) ? value : 0;

    /// <summary>Ends the names of columns that each language has for itself.</summary>
    public static string CodeOf(int language) => LanguageColumns.Of(language).Code;

    /// <summary>A name or message in the player's language.</summary>
    public string Text(int id, int language)
    {
        var table = id switch
        {
            >= 600000000 and <= 799999999 => "text_event_data",
            <= 9999 or >= 1000000000 => "text_item_data",
            _ => "textdata",
        };
        return this[table][id].Text(LanguageColumns.Of(language).Texts);
    }

    /// <summary>Whether a boss stage is open: some need a win at any one of several stages.</summary>
    public bool HasWayTo(Player player, int stage) => !this["boss_stage_datas"].Has(stage)
        || this["boss_stage_datas"][stage].List("stage_id_{0}").Any(way => player.Stages.GetValueOrDefault(way) is { Cleared: true });

    /// <summary>A row without an id for a stage of the isles.</summary>
    public Row PlanetOf(int stage) =>
        this["planet_datas"].Rows.FirstOrDefault(row => row.Int("bonus_stage_id") is > 0 and var bonus && bonus / 1000 == stage / 1000);

    /// <summary>Whether the player may land on a planet: the last stage of the one before is won, and the guardian between them beaten.</summary>
    public static bool HasReached(Player player, Row planet) =>
        new[] { "previous_boss_stage_id", "open_boss_stage_id" }.All(column =>
            planet.Int(column) is var boss && (boss == 0 || player.Stages.GetValueOrDefault(boss) is { Cleared: true }));

    public int CategoryOf(int item) => Items[item].Int("category");

    public int HighestLevelOfPet(int pet) => RankOf(pet) switch { 0 => 40, 1 => 80, _ => 99 };

    public int RankOf(int item) => Items[item].Int("rank");

    public int PowerOf(int item, int level) => Items[item].Int($"power_lv{level}");

    public int HighestRank(int stage)
    {
        var row = Stages[stage];
        return row.Int("open_flg_rank11") != 0 ? 15 : row.Int("open_flg_rank6") != 0 ? 10 : 5;
    }

    public bool IsWeapon(int item) => item > 0 && (weaponCategories ??= Numbers(WeaponCategories)).Contains(CategoryOf(item));

    /// <summary>False for a tool that neither the player nor a companion of his can carry. Those of grown-up trades bring their trade along.</summary>
    public bool HasUseFor(Player player, int item) => CategoryOf(item) switch
    {
        Kinds.GuestsWeapon =>
            this["mst_special_skill_datas"].Rows.Any(row => row.Int("item_weapon_id") == item && player.CountOf(row.Int("job_id")) > 0),
        var category when !IsWeapon(item) || Kinds.GrowsPlayer(category) && Kinds.JobOfEvolvingWeapon(category) == 0 => true,
        var category => player.CountOf(Kinds.NormalJob(category)) > 0,
    };

    /// <summary>Neither a guest nor somebody who has outgrown himself, nor out of a tale.</summary>
    public bool IsOfTheIsles(int job) => job <= LastOfTheIsles && this["mst_npc_equip_allow_item_categories"][job].Int("sort") != SortOfGuests;

    /// <summary>Whether an item raises the chance of a great success in the kitchen.</summary>
    public bool IsLuckyStone(int item) => (luckyCategories ??= Numbers(LuckyStones)).Contains(CategoryOf(item));

    /// <summary>Whether it is made for improving things, and can't be worn itself.</summary>
    public bool IsUpgradeStone(int item) => (stoneCategories ??= Numbers(UpgradeStones)).Contains(CategoryOf(item));

    /// <summary>Things of which every copy may go; of all others that can be worn one stays with the player.</summary>
    public bool MayGoWhole(int item) =>
        (materialCategories ??= Numbers(UpgradeStones, Recipes, LuckyStones, RareMaterials)).Contains(CategoryOf(item))
        || CategoryOf(item) is Kinds.PetStone or Kinds.SearchAid or Kinds.PetMaterial or Kinds.PlusOneBox or Kinds.PlanetSweets;

    HashSet<int> Numbers(params IEnumerable<int> settings) =>
        [.. settings.SelectMany(id => SettingText(id).Split('$', StringSplitOptions.RemoveEmptyEntries))
            .Select(part => int.Parse(part, CultureInfo.InvariantCulture))];
}
