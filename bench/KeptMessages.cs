/*
 * Writes 10,000 messages to the game's log in one round. PlainRound prints them to the console and
 * keeps the last hundred in a queue.
 */
namespace Vantoria.Bench;

/// <summary>A fault in a loop can fill a second with messages; the game must go on.</summary>
sealed class KeptMessages() : RunBenchmark("Log: 10,000 messages in a second", 20)
{
    const int Count = 10_000;

    /// <summary>
    /// Made beforehand, so that building the texts does not count as garbage of the log. The mark
    /// of 1 MiB leaves about 104 bytes for each message.
    /// </summary>
    readonly string[] messages = [.. Enumerable.Range(0, Count).Select(i => $"Message {i} of a fault that comes again and again")];

    public override long GarbageMark => 1 << 20;

    public override void Prepare()
    {
        base.Prepare();
        TdConsole.Instance.Initialize();
    }

    public override void Round()
    {
        foreach (var message in messages)
            Log.Write(message);
    }

    public override void PlainRound()
    {
        var kept = new Queue<string>();
        foreach (var message in messages)
        {
            Console.WriteLine(message);
            kept.Enqueue(message);
            if (kept.Count > 100)
                kept.Dequeue();
        }
    }
}
