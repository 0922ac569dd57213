/*
 * Prints to the console what the game's tables, source files and packed bundles tell about one
 * name. Run answers two special words with lists of skills or things; for other names it makes a
 * Who, which starts the host, and searches companions, then enemies and allies, then controller
 * classes. Both Tell methods combine table data with the source line found by FileWith, the
 * controller loaded by Read and the stages in which the unit appears. A controller is read from
 * its template, so no battle is begun for it.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Core.Enums;
using Vantoria.Game.Ui;

namespace Vantoria.Content.Preview;

/// <summary>Describes a companion or an enemy: class, abilities and stages. The class is read from the packed bundles.</summary>
internal sealed class Who
{
    const int Indent = 10;

    /// <summary>
    /// Allies are EnemyDefs too and come last: if an enemy and an ally share a name, Array.Find
    /// gives the enemy.
    /// </summary>
    static readonly EnemyDef[] foes = [.. Enemies.All, .. Allies.All];

    readonly string bundles, project;

    /// <summary>
    /// The project is taken to be the parent of outFolder, and sources are searched below it, so
    /// the output folder has to lie directly in the project.
    /// </summary>
    Who(string outFolder)
    {
        (bundles, project) = (Path.Combine(outFolder, PatchList.Folder), Path.Combine(outFolder, ".."));
        // Templates are read with the classes of the game, and with the pictures that it ships.
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        Host.Start(new() { DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
    }

    /// <param name="name">In English, or a class of units, for all units that it controls.</param>
    public static int Run(string outFolder, string name)
    {
        // Both special words are handled before a Who is made, because its constructor starts the
        // host: the skills need no host, and the things run in a game of their own.
        if (name == "skills")
            return ScreenText.Language is LanguageType.JPN or LanguageType.ENG ? TellSkills() : TellSkills(ScreenText.Language);
        if (name == "things")
            return TellThings(outFolder);
        var book = new Who(outFolder);
        // The order decides between equal names: a companion hides an enemy. Classes come last
        // because PlayedBy has to load the template of each unit.
        if (Array.Find(Units.All, unit => Is(unit.Name)) is { } companion)
            book.Tell(companion);
        else if (Array.Find(foes, foe => Is(foe.Name)) is { } enemy)
            book.Tell(enemy);
        else if (book.PlayedBy(name).ToArray() is { Length: > 0 } played)
            Console.WriteLine(string.Join(", ", played));
        else
        {
            Console.Error.WriteLine($"There is no companion or enemy {name}, and no class of units.");
            return 1;
        }
        return 0;

        // Case is ignored in English only; the Japanese name must match exactly.
        bool Is(Words words) => words.En.Equals(name, StringComparison.OrdinalIgnoreCase) || words.Ja == name;
    }

    /// <summary>Side by side, to read them as somebody who chooses: with the number of letters, and what each level is worth.</summary>
    static int TellSkills()
    {
        foreach (var who in Units.All.Concat(OtherTools.All.Select(tool => tool.Plays)))
        {
            var (note, levels) = (who.SkillNote, Skills.LevelWords.Of(who));
            Console.WriteLine($"{who.Name.En} ({note.En.Length}, {note.Ja.Length}): {note.En}\n    {note.Ja}\n    {levels.En}");
        }
        return 0;
    }

    /// <summary>In one language alone, to read them as somebody who knows no other.</summary>
    static int TellSkills(LanguageType language)
    {
        foreach (var who in Units.All.Concat(OtherTools.All.Select(tool => tool.Plays)))
            Console.WriteLine($"{who.Name.In(language)}: {who.SkillNote.In(language)}");
        return 0;
    }

    /// <summary>What players read about each thing below its name, and where it comes from.</summary>
    static int TellThings(string outFolder)
    {
        // No Who is made on this path, so the folder that its constructor would set is set here,
        // before the game begins.
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        ScreenText.Language = LanguageType.ENG;
        using var game = new RoadGame(outFolder, seed: 1, isRich: true);
        game.BeginRich();
        foreach (var thing in Items.All.Concat(Dresses.All.Select(dress => dress.Item)).Select(item => item.Id).Concat(Pets.All.Select(pet => pet.Id)))
        {
            Console.WriteLine($"{thing} {Tables.GetItemNameFromID(thing)} ({ThingFacts.KindOf(thing)}): {Joined(ThingFacts.Of(thing, null))}");
            Console.WriteLine($"    {Joined(ThingFacts.Origin(thing))}");
        }
        return 0;

        // Empty lines are dropped, so that no separator stands without text beside it.
        static string Joined(IEnumerable<string> lines) => string.Join(" | ", lines.Where(line => line != ""));
    }

    /// <summary>
    /// Compares the exact class without its namespace, ignoring case; a base class doesn't find
    /// units of derived ones. A unit that can't be read gives null, which is not equal to true and
    /// so drops out.
    /// </summary>
    IEnumerable<string> PlayedBy(string type) =>
        from one in Units.All.Select(unit => (unit.Name, Unit: Read(unit))).Concat(foes.Select(foe => (foe.Name, Unit: Read(foe))))
        where one.Unit.Alive()?.GetType().Name.Equals(type, StringComparison.OrdinalIgnoreCase) == true
        select one.Name.En;

    void Tell(UnitDef who)
    {
        // Rank counts from zero: rank 2 is printed as 3 stars.
        Console.WriteLine($"{who.Name.En} {who.Name.Ja}, {who.Trade.En}, number {who.Job}, {who.Attribute}, {who.Rank
            + 1} stars{(who.IsGuest ? ", a guest" : "")}");
        // The quotes and the comma belong to the searched text, so that a name which merely begins
        // with this one doesn't match.
        Line("line", FileWith($"(\"{who.Name.En}\", "));
        TellUnit(Read(who));
        Line("skill", $"{who.Skill.En} {who.Skill.Ja}");
        Line("", who.SkillNote.En);
        Line("", who.SkillNote.Ja);
        Line("traits", string.Join(", ", Talent.Of(who).Select(talent => talent.Name.En)));
        foreach (var gift in PartyTrait.Of(who))
            Line("party", $"{gift.Name.En}: {gift.Note.En}");
        foreach (var weapon in who.Weapons)
            Line("weapon", $"{weapon.Id} {weapon.Name.En} {weapon.Name.Ja}");
        foreach (var stage in Stages.Everywhere)
        {
            // Null for a stage without an event. The comparisons below are then false, and only an
            // offer of the stage itself or an enemy with this companion's voice can still give a
            // reason.
            var visit = Array.Find(Stages.Events, visitor => visitor.Stage == stage);
            string[] reasons =
            [
                .. stage.Offers == who.Name.En ? ["offers to come along"] : Array.Empty<string>(),
                .. visit?.Needs == who.Name.En ? ["must come along"] : Array.Empty<string>(),
                .. visit?.Lent?.Members.Contains(who.Name.En) == true ? ["is lent"] : Array.Empty<string>(),
                .. visit?.OldBoxes.Any(box => box.For == who.Name.En) == true ? ["finds old boxes"] : Array.Empty<string>(),
                .. foes.Where(foe => foe.Voice == who.Name.En).SelectMany(foe => Waves(stage, foe).Select(wave => $"as {foe.Name.En}, {wave}")),
            ];
            if (reasons.Length > 0)
                Line("met", $"{stage.Id} {stage.Name.En}: {string.Join("; ", reasons)}");
        }
    }

    void Tell(EnemyDef who)
    {
        Console.WriteLine(
            $"{who.Name.En} {who.Name.Ja}, number {who.Id}, {who.Attribute}, level {who.Level1}, {who.Hp1 * who.HpTimes} HP{(who.Boss ? ", a boss"
                : "")}{(who.Voice is { } voice ? $", with the voice of {voice}" : "")}");
        Line("line", FileWith($"(\"{who.Name.En}\", "));
        TellUnit(Read(who));
        foreach (var stage in Stages.Everywhere)
        {
            if (Waves(stage, who).ToArray() is { Length: > 0 } waves)
                Line("met", $"{stage.Id} {stage.Name.En}: {string.Join(", ", waves)}");
        }
    }

    /// <summary>
    /// The unit is null if its bundle file is missing, or if the template isn't found in it or has
    /// no battle controller; all these cases print the same words.
    /// </summary>
    void TellUnit(QorBattleController2? unit)
    {
        if (unit == null)
        {
            Line("class", "not packed");
            return;
        }
        var type = unit.GetType();
        // Relies on a class standing in a file of its own name. If there is none, the class is
        // printed without a path.
        Line("class",
            $"{type.Name} {Directory.EnumerateFiles(Path.Combine(project, "src", "Game"), type.Name + ".cs", SearchOption.AllDirectories)
                .Select(Short).FirstOrDefault()}");
        foreach (var part in unit.Object.GetAll<QorCharacterComponentBase>())
            Line("with", part.GetType().Name);
        // Leaves out the assets that all units have, and sounds.
        foreach (var bundle in unit.useAssetBundleNames.Distinct()
            .Where(asset => !asset.Contains("_Common") && !asset.StartsWith("P_SE_", StringComparison.Ordinal)).GroupBy(asset => asset.Split(':')[0]))
            Line("plays", $"{bundle.Key}: {string.Join(' ', bundle.Select(asset => asset.Split(':')[^1]))}");
    }

    /// <summary>
    /// A wave is named once, however many of its entries can bring this enemy; one possible choice
    /// is enough.
    /// </summary>
    static IEnumerable<string> Waves(StageDef stage, EnemyDef who)
    {
        // Index counts from zero, hence the + 1 below; the ally's wave is printed as it is stored.
        foreach (var (i, wave) in stage.Waves.Index())
        {
            if (wave.OfType<Pop>().Any(pop => pop.Choices.Any(choice => choice.Enemy == who)))
                yield return $"wave {i + 1}";
        }
        if (stage.Extra?.OfType<Pop>().Any(pop => pop.Choices.Any(choice => choice.Enemy == who)) == true)
            yield return "extra wave";
        if (stage.Ally is { } ally && ally.Who == who)
            yield return $"helps in wave {ally.Wave}";
    }

    QorBattleController2? Read(UnitDef who) => Read(UnitRoots.Presets, Fighters.PresetOf(who.Job));

    /// <summary>
    /// The model "A:B" means template B in bundle A; a plain "A" means the template that is named
    /// like its bundle.
    /// </summary>
    QorBattleController2? Read(EnemyDef who) =>
        who.Model.Split(':') is [var bundle, .. var rest] ? Read(bundle, rest.FirstOrDefault() ?? bundle) : null;

    /// <summary>
    /// The pattern with var always matches and only names the path. The file is checked before it
    /// is opened, so an absent bundle gives null instead of an exception.
    /// </summary>
    QorBattleController2? Read(string bundle, string name) =>
        Path.Combine(bundles, bundle + ".csv") is var path && File.Exists(path)
            ? Bundle.OpenFile(path).Load<Template>(name)?.Get<QorBattleController2>() : null;

    /// <summary>File and line with this text.</summary>
    string FileWith(string text)
    {
        // The first hit ends the search. FindIndex counts from zero and editors from one, hence
        // line + 1; without a hit the empty text leaves only the title.
        foreach (var file in Directory.EnumerateFiles(Path.Combine(project, "content", "World"), "*.cs", SearchOption.AllDirectories))
        {
            var line = Array.FindIndex(File.ReadAllLines(file), line => line.Contains("new(") && line.Contains(text));
            if (line >= 0)
                return $"{Short(file)}:{line + 1}";
        }
        return "";
    }

    string Short(string file) => Path.GetRelativePath(project, file);

    /// <summary>
    /// Two leading spaces and a title padded to eight letters let the text begin in column Indent.
    /// An empty title continues the entry above it, as the notes of a skill do.
    /// </summary>
    static void Line(string title, string text) => Console.WriteLine($"  {title.PadRight(Indent - 2)}{text}");
}
