namespace Vantoria.Game.Data.Player;

/// <summary>
/// What lies around the isles comes to a new player one thing after the other once the first bell has been rung: all of it at once would be a crowd
/// of signs, and none would be looked at. Whoever knew the map before, or goes on with his record on another device, has everything.
/// </summary>
internal static class Novelties
{
    /// <summary>In the order in which they come.</summary>
    public enum Thing
    {
        Letters = 0,
        Boxes = 1,
        Ships = 2,

        /// <summary>With their list, their flags and the bonuses of the day.</summary>
        VisitingIsles = 3,
    }

    /// <summary>Victories that a thing has for itself when it isn't used, and a lesson in any case.</summary>
    const int Patience = 2;

    const int All = (int)Thing.VisitingIsles + 1;

    /// <summary>The winner of the second bell has seen enough of the map.</summary>
    const int SecondBell = 207;

    /// <summary>Value of the mark with nothing there yet; a device without the mark hides nothing.</summary>
    const int Begun = 1;

    static int There =>
        SlotMark.Novelties.Value is >= Begun and var mark && User.GetStageClearData(SecondBell) is not { Clear: > 0 } ? mark - Begun : All;

    /// <summary>Something is still to come.</summary>
    public static bool IsNewcomer => There < All;

    /// <summary>Lessons keep a distance, too: whoever has grown quickly owes himself several.</summary>
    public static bool MayTeach => SlotMark.LessonRest.Value <= 0;

    public static bool IsThere(Thing thing) => (int)thing < There;

    /// <summary>The map leads a new player by the hand.</summary>
    public static void Begin()
    {
        if (SlotMark.Novelties.Value < Begun)
            SlotMark.Novelties.Value = Begun;
    }

    public static void NoteVictory()
    {
        SlotMark.LessonRest.Value = Math.Max(SlotMark.LessonRest.Value - 1, 0);
        if (IsNewcomer)
            SlotMark.NoveltyAge.Value++;
    }

    /// <summary>After a victory without a lesson, which would be new enough.</summary>
    public static void ShowNext()
    {
        if (IsNewcomer && (There == 0 || SlotMark.NoveltyAge.Value >= Patience || IsUsed((Thing)There - 1)))
            (SlotMark.Novelties.Value, SlotMark.NoveltyAge.Value) = (Begun + There + 1, 0);
    }

    public static void NoteLesson() => SlotMark.LessonRest.Value = Patience;

    static bool IsUsed(Thing thing) => thing switch
    {
        Thing.Letters => Run.NewNewsCount == 0,
        Thing.Boxes => Run.NewUserTreausreChallengeAchievementIDList.Exists(User.GetClearAchievementList),
        _ => false,
    };
}
