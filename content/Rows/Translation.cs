using System.Text;
using Vantoria.Content.World;

namespace Vantoria.Content.Rows;

/// <summary>
/// The texts of the world in a language in which it isn't written, from a file such as Texts/ko.csv: English, Japanese, the translation, and where
/// the text stands. Texts without a translation are shown in English.
/// </summary>
internal sealed class Translation
{
    const string Unused = "no text any more";

    static readonly string folder = Path.Combine(ContentBuild.FindFolder(), "Texts");

    /// <summary>Texts that the world has asked for, with their places. Steps ask beside each other, so their order says nothing.</summary>
    static readonly Dictionary<Words, SortedSet<string>> asked = [];

    static readonly Dictionary<LanguageType, Translation> all = Words.Languages[2..].ToDictionary(language => language,
        language => new Translation(Tongue.Of(language)));

    readonly Tongue tongue;
    readonly List<(int Line, Words Words, string Text, string Place)> rows = [];
    readonly Dictionary<Words, string> texts = [];

    Translation(Tongue tongue)
    {
        this.tongue = tongue;
        if (!File.Exists(FilePath))
            return;
        foreach (var (line, cells) in CsvFile.Read(File.ReadAllText(FilePath)).Skip(1))
        {
            if (cells.Length != 4)
                throw new FormatException($"{FileName}, line {line}: {cells.Length} cells in place of 4; texts with commas need double quotes");
            rows.Add((line, (cells[0], cells[1]), cells[2], cells[3]));
            texts[(cells[0], cells[1])] = cells[2];
        }
    }

    static IEnumerable<Translation> All => all.Values;

    public static IEnumerable<string> Files => All.Select(translation => translation.FileName);

    string FileName => $"Texts/{tongue.Code}.csv";

    string FilePath => Path.Combine(folder, tongue.Code + ".csv");

    public static Translation Of(LanguageType language) => all[language];

    /// <summary>
    /// What is the same in English and Japanese is a number, a sign or a name that stays, unless another language has a word for it, as for "OK".
    /// </summary>
    public static bool Knows(Words words) => words.En != words.Ja || All.Any(translation => translation.texts.ContainsKey(words));

    public string Find(Words words, string place)
    {
        if (Knows(words))
            lock (asked)
            {
                if (!asked.TryGetValue(words, out var places))
                    asked[words] = places = new(StringComparer.Ordinal);
                places.Add(place);
            }
        return texts.GetValueOrDefault(words) is { Length: > 0 } text ? text : words.En;
    }

    /// <summary>Translations that lose a number, a colour or a line, or have letters that only the faces for players' names have, or none.</summary>
    public static IEnumerable<Problem> Check()
    {
        var faces = Directory.GetFiles(Path.Combine(folder, "..", "Fonts"), "*Bold.ttf").Select(font => Face.Of(File.ReadAllBytes(font))).ToArray();
        // Few letters, each in many texts.
        var known = new Dictionary<char, bool>();
        return All.SelectMany(translation => translation.rows.Where(row => row.Text != "").SelectMany(row => translation.Check(row, CanDraw)));

        bool CanDraw(char letter)
        {
            if (!known.TryGetValue(letter, out var can))
                known[letter] = can = letter < ' ' || Array.Exists(faces, face => face.Find(letter) != null);
            return can;
        }
    }

    IEnumerable<Problem> Check((int Line, Words Words, string Text, string Place) row, Func<char, bool> canDraw)
    {
        if (!WorldCheck.HasSamePlaceholders(row.Words.En, row.Text))
            yield return Found($"placeholders differ from the English text: '{row.Words.En}', '{row.Text}'");
        var missing = row.Text.Where(letter => !canDraw(letter)).ToArray();
        if (missing.Length > 0)
            yield return Found($"the fonts lack '{new string(missing)}' of '{row.Text}'");

        Problem Found(string message) => new($"{FileName}, line {row.Line}", row.Words.En, tongue.Code, message);
    }

    /// <summary>Tells which of the asked texts have no translation. Those that only templates have are asked for when these are made.</summary>
    public static void Tell()
    {
        const int most = 20, longest = 60;
        var missing = asked.Select(text => (Words: text.Key, Place: text.Value.Min,
            Languages: string.Join(", ", All.Where(translation => translation.texts.GetValueOrDefault(text.Key, "") == "")
                .Select(translation => translation.tongue.Code)))).Where(text => text.Languages != "").ToList();
        if (missing.Count == 0)
            return;
        Console.WriteLine($"Shown in English, because they have no translation ({missing.Count}; \"-- words\" brings them into the files of Texts):");
        foreach (var (words, place, languages) in missing.Take(most))
            Console.WriteLine(
                $"  {place}: \"{(words.En.Length > longest ? words.En[..longest] + "…" : words.En).Replace('\n', ' ')}\" ({languages})");
        if (missing.Count > most)
            Console.WriteLine("  …");
    }

    /// <summary>
    /// Writes the files anew: rows stay where they are, new texts come behind the last one of their place, and translations that belong to no text
    /// at the end.
    /// </summary>
    public static void Renew()
    {
        foreach (var translation in All)
        {
            var kept = new List<Entry>();
            var left = new List<Entry>();
            var written = new HashSet<Words>();
            foreach (var (_, words, text, known) in translation.rows)
            {
                if (asked.TryGetValue(words, out var places))
                {
                    if (written.Add(words))
                        kept.Add(new(words, text, places.Contains(known) ? known : places.Min!));
                }
                else if (text != "")
                    left.Add(new(words, text, Unused));
            }
            foreach (var (words, place) in asked.Where(text => !written.Contains(text.Key)).Select(text => (text.Key, text.Value.Min!))
                .OrderBy(text => text.Item2, StringComparer.Ordinal).ThenBy(text => text.Key.En, StringComparer.Ordinal))
            {
                // A text whose Japanese has changed keeps its translation. Another one with the same English doesn't get it: it may mean something else.
                var former = left.FindIndex(row => row.Words.En == words.En);
                var row = new Entry(words, former < 0 ? "" : left[former].Text, place);
                if (former >= 0)
                    left.RemoveAt(former);
                var last = kept.FindLastIndex(other => other.Place == place);
                kept.Insert(last < 0 ? kept.Count : last + 1, row);
            }

            var csv = new StringBuilder($"en,ja,{translation.tongue.Code},note\n");
            foreach (var row in kept.Concat(left))
                Append(csv, row);
            File.WriteAllText(translation.FilePath, csv.ToString());
            Console.WriteLine($"{translation.FileName}: {kept.Count} texts, {kept.Count(row => row.Text == "")} without a translation; "
                + $"translations that belong to no text: {left.Count}.");
        }

        static void Append(StringBuilder csv, Entry row)
        {
            foreach (var cell in (ReadOnlySpan<string>)[row.Words.En, row.Words.Ja, row.Text])
            {
                CsvFile.AppendCell(csv, cell);
                csv.Append(',');
            }
            CsvFile.AppendCell(csv, row.Place);
            csv.Append('\n');
        }
    }

    sealed record Entry(Words Words, string Text, string Place);
}
