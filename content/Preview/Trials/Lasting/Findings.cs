namespace Vantoria.Content.Preview.Trials.Lasting;

/// <summary>Prints each change once, as soon as it is found.</summary>
/// <param name="kinds">Kinds of moments that are played.</param>
internal sealed class Findings(TextWriter screen, string[] kinds)
{
    /// <summary>Without a kind: in all moments.</summary>
    readonly HashSet<(string Kind, Portrait.Trait What)> usual = [];

    readonly HashSet<(string Kind, string Who, Portrait.Trait What)> told = [];

    public int Count { get; private set; }

    /// <summary>What changes now changes for everybody, and is not told. Figures that the player sees are told in any case.</summary>
    public bool IsLearning { get; set; }

    public bool Wants(string kind) => kinds.Contains(kind);

    /// <param name="except">Who may change, with his pet.</param>
    /// <param name="begun">See <see cref="Portrait.ChangesSince"/>.</param>
    /// <param name="haveFallen">All have, and used up their lives.</param>
    public void Compare(string kind, string when, Portrait before, Portrait after, string? except = null, Portrait? begun = null,
        bool haveFallen = false)
    {
        if (!IsLearning && !Wants(kind))
            return;
        foreach (var (who, what, old, now) in after.ChangesSince(before, begun, haveFallen, LastingTrial.IsInOneTurn(kind)))
        {
            if (IsLearning && what.Field != null)
                usual.Add((kind, what));
            else if (!IsLearning && who != except && who != LedBattle.PetOf(except ?? "") && !(haveFallen && what.GoesWithFall)
                && !(kind == LastingTrial.Wave && what.GoesWithWave) && !(kind is LastingTrial.Retry or LastingTrial.Next && what.GoesWithBattle)
                && !usual.Contains(("", what)) && !usual.Contains((kind, what))
                && told.Add((kind, who, what)))
            {
                Add(who, $"{what} {Portrait.Words(old)} -> {Portrait.Words(now)} {when}");
            }
        }
    }

    public void Add(string who, string what)
    {
        Count++;
        screen.WriteLine($"{who}: {what}");
    }
}
