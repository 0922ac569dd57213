namespace Vantoria.Bench;

/// <summary>A player whose list of read letters is full opens another one, and then marks all others as read.</summary>
sealed class ReadLetters() : RunBenchmark("Letters: 10,000 marks of read letters are kept", mark: 5)
{
    const int Marks = 10_000, New = 100;

    int next = Marks;
    List<int> plain = [];

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorCryptPlayerPrefs>();
        Run.Make<QorUserStatusManager>().SelectSlot = 0;
        User.SetReadInfoID(Enumerable.Range(1, Marks));
        plain = [.. Enumerable.Range(1, Marks)];
    }

    public override void Round()
    {
        User.SetReadInfoID(++next);
        User.SetReadInfoID(Enumerable.Range(next + 1, New));
        next += New;
        if (User.GetReadInfoID().Count != Marks || !User.GetReadInfoID(next))
            throw new InvalidOperationException("marks are lost");
    }

    public override void PlainRound() => plain[0] = string.Join('|', plain).Length;
}
