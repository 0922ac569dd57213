namespace Vantoria.Game.Data.Running;

/// <summary>Counts defeats at a stage since the last win there. After some a helper joins the party, and the first continue is free.</summary>
public static class DefeatsInRow
{
    const int UntilHelp = 3;

    public static void Lose(int stage)
    {
        SlotMark.Defeats.Value = Of(stage) + 1;
        SlotMark.LostStage.Value = stage;
    }

    public static void Win(int stage)
    {
        if (SlotMark.LostStage.Value == stage)
            SlotMark.Defeats.Delete();
    }

    /// <summary>Job of the helper who joins after several defeats: the grown-up who can be won next.</summary>
    /// <returns>0 while no helper is needed.</returns>
    public static int HelperAt(int stage)
    {
        if (Run.SelectBattleType != BattleType.NormalBattle || Of(stage) < UntilHelp || Run.Mejpsh?.Tables().ToArray() is not { Length: > 0 } offers)
            return 0;
        return (Array.Find(offers, offer => offer.Int("sid") >= stage) ?? offers[^1]).Int("jid");
    }

    static int Of(int stage) => SlotMark.LostStage.Value == stage ? SlotMark.Defeats.Value : 0;
}
