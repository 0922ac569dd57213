namespace Vantoria.Desktop;

/// <summary>Options of the command line; options.txt tells players about them.</summary>
sealed record CommandLine
{
    public bool IsHelp { get; private init; }

    public bool HasDemo { get; private init; }

    public bool IsTouch { get; private init; }

    public bool HasOlderScreens { get; private init; }

    /// <summary>Address of the server, with a slash at its end; null for a server of one's own.</summary>
    public string? Server { get; private init; }

    /// <summary>Null for the usual one.</summary>
    public string? Profile { get; private init; }

    /// <summary>For the server that is named, as 192-168-0-5-8620: letters and battles have the same numbers on each.</summary>
    public string? ServerProfile =>
        Server == null ? null : string.Concat(new Uri(Server).Authority.Select(letter => char.IsLetterOrDigit(letter) ? letter : '-'));

    public string? LaunchedFrom { get; private init; }

    public string? FailOnce { get; private init; }

    /// <summary>A folder or an address; null: nothing leaves the machine.</summary>
    public Uri? Diagnostics { get; private init; }

    /// <summary>0 for the whole game.</summary>
    public int Battle { get; private init; }

    /// <summary>0: as the stage is.</summary>
    public int Level { get; private init; }

    public int Rank { get; private init; } = 1;

    /// <summary>0 for an ordinary battle.</summary>
    public int Kind { get; private init; }

    public int Wave { get; private init; } = 1;

    public bool HasExtraBoss { get; private init; }

    /// <summary>Numbers of the companions who come along; empty: those of a new player.</summary>
    public int[] Party { get; private init; } = [];

    /// <summary>What the captain has along in that battle; 0: as a new player.</summary>
    public int Weapon { get; private init; }

    public int Dress { get; private init; }

    public int Pet { get; private init; }

    /// <summary>Of the weapon's skills, the dress and the pet.</summary>
    public int GearLevel { get; private init; } = 1;

    /// <summary>In the order of the party; empty: the usual ones.</summary>
    public int[] Weapons { get; private init; } = [];

    /// <summary>What helps when files of the game are missing or damaged.</summary>
    public static string Remedy =>
        IsGiven ? "Unpack the game again: your records stay." : "Delete the folder out and start ./play: your records stay.";

    /// <summary>Speaks of the program as it was started.</summary>
    public static string Help
    {
        get
        {
            using var options = new StreamReader(typeof(CommandLine).Assembly.GetManifestResourceStream("options.txt")!);
            return IsGiven ? options.ReadToEnd().Replace("./play", ProgramName, StringComparison.Ordinal) : options.ReadToEnd();
        }
    }

    /// <summary>Whoever was given the program has no ./play, which leaves the start to the SDK.</summary>
    static bool IsGiven => !ProgramName.StartsWith("dotnet", StringComparison.Ordinal);

    static string ProgramName => Path.GetFileName(Environment.ProcessPath) ?? "";

    /// <summary>Throws a <see cref="FormatException"/> whose message is for the player.</summary>
    public static CommandLine Parse(IReadOnlyList<string> words)
    {
        var line = new CommandLine();
        for (var i = 0; i < words.Count; i++)
        {
            line = words[i] switch
            {
                "--help" or "-h" => line with { IsHelp = true },
                "--demo" => line with { HasDemo = true },
                "--older" => line with { HasOlderScreens = true },
                "--touch" => line with { IsTouch = true },
                "--server" => line with { Server = Address(Value()) },
                "--profile" => line with { Profile = ProfileName(Value()) },
                "--launched-from" => line with { LaunchedFrom = Value() },
                "--fail" => line with { FailOnce = Value() },
                "--diagnostics" => line with { Diagnostics = Store(Value()) },
                "--battle" => line with { Battle = Number() },
                "--level" => line with { Level = Number() },
                "--rank" => line with { Rank = Number() },
                "--kind" => line with { Kind = Number() },
                "--wave" => line with { Wave = Number() },
                "--extra" => line with { HasExtraBoss = true },
                "--party" => line with { Party = Numbers(Value()) },
                "--weapon" => line with { Weapon = Number() },
                "--dress" => line with { Dress = Number() },
                "--pet" => line with { Pet = Number() },
                "--gear-level" => line with { GearLevel = Number() },
                "--weapons" => line with { Weapons = Numbers(Value()) },
                var word => throw new FormatException($"There is no option {word}"),
            };

            int Number() => int.TryParse(Value(), out var number) && number > 0 ? number : throw new FormatException($"{words[i]} is no number");

            string Value() => ++i < words.Count ? words[i] : throw new FormatException($"{words[i - 1]} needs a value");
        }
        return line;
    }

    static int[] Numbers(string text) => [.. text.Split(',').Select(word => int.TryParse(word, out var number) && number >= 0 ? number
        : throw new FormatException($"{text} are no numbers; some look like 1,2,3,4"))];

    static string Address(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
            ? address.AbsoluteUri.TrimEnd('/') + "/"
            : throw new FormatException($"{text} is no address of a server; one looks like http://192.168.0.5:8620/");

    static Uri Store(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? address : new(Path.GetFullPath(text));

    // The name is used for a folder.
    static string ProfileName(string text) =>
        text.Length is > 0 and <= 40 && text.All(letter => char.IsLetterOrDigit(letter) || letter is '-' or '_')
            ? text
            : throw new FormatException("A profile's name has up to 40 letters, digits, - and _");
}
