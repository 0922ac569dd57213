/*
 * Builds the world from a content folder in one pass through Load, which the private constructor
 * makes the way to an instance. The schema is read first, then the texts, then come the rows
 * defined in code, the csv files merged over them, and at last translation and checks. These steps
 * share one set of tables and one text book, so their order decides what a later step sees. Faults
 * in the content are gathered in Problems and the world is still returned, but a missing file or
 * folder throws.
 */
namespace Vantoria.Content.World;

/// <summary>The whole world as tables: definitions first, hand-written rows over them.</summary>
internal sealed class WorldData
{
    /// <summary>
    /// The tables need the schema, and the text book is built on the same tables, so this order
    /// must stay.
    /// </summary>
    WorldData(string folder, Schema schema)
    {
        Folder = folder;
        Schema = schema;
        Tables = new TableSet(schema);
        Texts = new TextBook(Tables);
    }

    /// <summary>
    /// Kept because MergeTables reads from it again after the definitions are written.
    /// </summary>
    public string Folder { get; }

    public Schema Schema { get; }

    public TableSet Tables { get; }

    public TextBook Texts { get; }

    /// <summary>Mistakes found while reading and by the check.</summary>
    public List<Problem> Problems { get; } = [];

    /// <summary>Reads the content folder.</summary>
    public static WorldData Load(string folder)
    {
        // The schema is read with the job of the player and of each unit, so these must be known
        // before any table exists.
        int[] jobs = [UnitRows.Player, .. Units.All.Select(unit => unit.Job)];
        var world = new WorldData(folder, Schema.Read(File.ReadAllText(Path.Combine(folder, "schema.csv")), jobs));

        world.Texts.ReadTexts("Texts/texts.csv", File.ReadAllText(Path.Combine(folder, "Texts", "texts.csv")));
        world.Texts.ReadValues("Texts/values.csv", File.ReadAllText(Path.Combine(folder, "Texts", "values.csv")));

        UnitRows.Write(world.Tables, world.Texts);
        ToolRows.Write(world.Tables, world.Texts);
        PartySkills.Write(world.Tables, world.Texts);
        ItemRows.Write(world.Tables, world.Texts);
        GoodsMusic.Write(world.Tables, world.Texts);
        Recipes.Write(world.Tables, world.Texts);
        EnemyRows.Write(world.Tables, world.Texts);
        StageRows.Write(world.Tables, world.Texts);
        PlanetRows.Write(world.Tables, world.Texts);
        HuntRows.Write(world.Tables, world.Texts);
        ShipRows.Write(world.Tables, world.Texts);
        ScoreBonuses.Write(world.Tables);
        FeatRows.Write(world.Tables, world.Texts);
        Quests.Write(world.Tables, world.Texts);
        ReelRows.Write(world.Tables, world.Texts);
        Contests.Write(world.Tables, world.Texts);
        DrawRows.Write(world.Tables, world.Texts);
        HelpRows.Write(world.Tables);
        TraitRows.Write(world.Tables, world.Texts);
        GiftRows.Write(world.Tables);
        DayGifts.Write(world.Tables);
        Finds.Write(world.Tables);
        TipRows.Write(world.Tables, world.Texts);
        WaveHints.Write(world.Texts);
        Skills.Ailing.Write(world.Texts);

        // Comes after the definitions so that hand-written rows lie over them, and before the
        // writers below, which thus find both.
        world.MergeTables();
        Uses.Write(world.Tables, world.Texts);
        FilterRows.Write(world.Tables, world.Problems);
        // The rich account owns the hand-written items as well.
        AccountRows.Write(world.Tables);
        HelperRows.Write(world.Tables);
        // Waits for the merge, since it fills rows from the columns text_en and text_ja.
        world.Translate("text_");
        // Runs after the last writer, so that it judges the rows as they will be used. Its
        // findings join those of the merge.
        world.Problems.AddRange(WorldCheck.Run(world.Tables, world.Texts));
        world.Problems.AddRange(Translation.Check());
        return world;
    }

    /// <summary>Hand-written rows have English and Japanese.</summary>
    void Translate(string family)
    {
        // A table is chosen by its columns: for the family "text_" it needs text_en. An empty
        // field is passed on as "".
        foreach (var table in Tables.All.Where(table => table.Schema.PositionOf(family + "en") > 0))
            foreach (var row in table.Rows)
                new Words(row[family + "en"].Text ?? "", row[family + "ja"].Text ?? "").Fill(row, family);
    }

    /// <summary>The rows that are written by hand.</summary>
    void MergeTables()
    {
        // The order by path is the same on every system, so files for the same table in different
        // subfolders are merged in a fixed sequence.
        foreach (var path in Directory.GetFiles(Path.Combine(Folder, "Tables"), "*.csv", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // The name of the file alone chooses the table, whatever subfolder it lies in; the
            // relative path tells in a problem where the row came from.
            var (table, place) = (Path.GetFileNameWithoutExtension(path), Path.GetRelativePath(Folder, path));
            if (Tables.Has(table))
                Tables[table].Merge(place, File.ReadAllText(path), Problems);
            else
                Problems.Add(new Problem(place, "-", "-", "schema.csv has no such table"));
        }
    }
}
