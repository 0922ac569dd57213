using Vantoria.Content.World;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Calls of the companions. Each has two notes, a mouth and a temper of his own; the moods are the same for all.</summary>
internal static class Voices
{
    static readonly Speaker oriane = new("Oriane", "G4", "D5", 1.02f, "ae");

    /// <summary>She takes another tone with some of her dresses.</summary>
    static readonly Speaker[] dressed =
    [
        new("OrianeGrand", "A4", "E5", 1, "ae", Quick: .9f),
        new("OrianeQuiet", "E4", "B4", .98f, "eu", Breath: .45f, Quick: .85f),
        new("OrianeBusy", "B4", "E5", 1.06f, "ie", Quick: 1.25f),
    ];

    static readonly Speaker[] speakers =
    [
        oriane,
        new("Tam", "B4", "E5", 1.22f, "ai", Quick: 1.15f),
        new("Brisa", "A4", "E5", 1.05f, "ea", Breath: 0.2f),
        new("Odo", "G2", "D3", 0.80f, "oa", Quick: 0.8f),
        new("Pell", "A3", "D4", 0.92f, "eu", Breath: 0.5f, Quick: 0.85f),
        new("Sorrel", "E4", "B4", 0.95f, "ao"),
        new("Hazel", "B4", "G5", 1.08f, "ia", Quick: 1.2f),
        new("Dunnock", "D4", "E4", 1.15f, "ue", Breath: 0.3f),
        new("Rill", "G4", "B4", 1.04f, "ui", Breath: 0.3f, Quick: 0.95f),
        new("Barley", "D3", "A3", 0.86f, "oa"),
        new("Wren", "A4", "E5", 1.24f, "ie", Quick: 1.25f),
        new("Marl", "E3", "B3", 0.90f, "ao", Breath: 0.2f),
        new("Juniper", "D4", "A4", 0.94f, "uo", Breath: 0.45f, Quick: 0.8f),
        new("Moss", "A4", "B4", 1.20f, "ou", Quick: 1.1f),
        new("Thistle", "E4", "G4", 1.03f, "ei", Quick: 1.2f),
        new("Larch", "E4", "D5", 1.16f, "oi"),
        new("Bramble", "D2", "A2", 0.70f, "uo", Breath: 0.25f, Quick: 0.65f),
        new("Kestrel", "G4", "E5", 1.06f, "ia", Breath: 0.2f, Quick: 1.1f),
        new("Tallow", "G3", "A3", 0.90f, "uu", Breath: 0.7f, Quick: 0.75f),
        new("Tinker", "D4", "B4", 1.0f, "io", Quick: 1.3f),
        new("Pip", "D5", "G5", 1.32f, "ii", Quick: 1.35f),
    ];

    /// <summary>Takes of the Hush, who mumble when they strike.</summary>
    public static readonly string[] OfTheHush = [.. Enumerable.Range(1, Mumbles).Select(take => $"{Hush}_{take}")];

    const string Hush = "P_Voice_Hush";
    const int Mumbles = 3;

    /// <summary>
    /// Beginning of the names of a companion's calls. There are more companions than voices: who has none borrows one, always the same.
    /// </summary>
    /// <param name="name">Whoever has grown or changed its element sounds as before: "Bleached Odo" and "Odo the Great" like Odo.</param>
    public static string Of(string name)
    {
        var words = name.Split(' ');
        name = Array.Find(words, word => Array.Exists(Units.All, unit => unit.Name.En == word)) ?? words[^1];
        var own = Array.Find(speakers, speaker => speaker.Name == name) ?? speakers[1 + name.Sum(letter => letter) % (speakers.Length - 1)];
        return "P_Voice_" + own.Name;
    }

    /// <param name="path">Where the voice goes: "l" and "h" are its two notes, "d" lies below them, "u" above.</param>
    static float[] Say(Speaker who, float seconds, string path, string vowels, float later = 0)
    {
        float low = Hertz(who.Low), high = Hertz(who.High);
        var notes = path.Select(c => c switch { 'l' => low, 'h' => high, 'u' => high * 1.12f, _ => low * 0.8f });
        return Voice.Say(who, seconds / who.Quick, [.. notes], vowels).Later(later / who.Quick);
    }

    static IEnumerable<Effect> Calls(Speaker who)
    {
        char a = who.Vowels[0], b = who.Vowels[1];
        var name = "P_Voice_" + who.Name;
        return
        [
            new($"{name}_Go_1", -19, 1, () => Say(who, 0.30f, "lhh", $"{a}{b}{b}")),
            new($"{name}_Go_2", -19, 1, () => Mix(Say(who, 0.13f, "ll", $"{b}{b}"), Say(who, 0.24f, "luh", $"{a}{a}{b}", later: 0.14f))),
            new($"{name}_Hurt", -21, 0.7f, () => Say(who, 0.20f, "hd", $"{b}u")),
            new($"{name}_Win", -19, 1.5f, () => Mix(
                Say(who, 0.16f, "lh", $"u{a}"),
                Say(who, 0.16f, "lh", $"u{a}", later: 0.19f),
                Say(who, 0.34f, "huhl", $"{a}{b}{b}{a}", later: 0.38f))),
            new($"{name}_Skill", -18, 1.2f, () => Say(who, 0.55f, "dlhhu", $"u{a}{a}{b}{b}")),
        ];
    }

    /// <summary>The Hush mumble behind a scarf, a peel or a lid. They never ring.</summary>
    static float[] Mumble(int take)
    {
        var muffled = new Speaker("Hush", "E3", "G3", 0.8f, "uo", Breath: 0.35f);
        return Say(muffled, 0.34f + take * 0.05f, take == 1 ? "hud" : "hld", take == 0 ? "ouu" : "uou").Below(650);
    }

    public static IEnumerable<Effect> All() =>
    [
        .. speakers.Concat(dressed).SelectMany(Calls),
        .. Effect.Takes(Mumbles, Hush, -21, 0.6f, Mumble),

        // The warden's calls that the game asks for by number: off we go, a new dress, two samples for the sound options.
        new("P_BattleStart_voice_001", -19, 1.2f, () => Mix(Say(oriane, 0.14f, "ll", "aa"), Say(oriane, 0.36f, "lhuh", "aaea", later: 0.17f))),
        new("P_Skill_voice_015", -18, 1.4f, () => Mix(Say(oriane, 0.2f, "lh", "oa"), Say(oriane, 0.5f, "hluh", "oaei", later: 0.22f))),
        new("P_Sample_voice_001", -19, 1, () => Say(oriane, 0.42f, "lhlh", "uaea")),
        new("P_Sample_voice_002", -19, 1.2f, () => Mix(Say(oriane, 0.18f, "hl", "ie"), Say(oriane, 0.3f, "lhh", "aee", later: 0.2f))),
    ];
}
