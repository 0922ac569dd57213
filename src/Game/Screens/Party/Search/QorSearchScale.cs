using SEARCH_TIME_TYPE = Vantoria.Game.Data.Player.SearchSettingsData.SEARCH_TIME_TYPE;

namespace Vantoria.Game.Screens.Party.Search;

/// <summary>How long the pet stays away: three marks on a candle. Quick pets and some aids make it shorter.</summary>
public class QorSearchScale : Component
{
    const int FasterText = 2019022, HoursText = 2002084, MinutesText = 2002085;

    /// <summary>Type of an aid that shortens the search; the others bring more finds.</summary>
    const int Shortens = 1;

    const float Unlit = 0.3f;

    const string Pets = "supporter_data", Aids = "mst_search_items";

    /// <summary>Minutes, by <see cref="SEARCH_TIME_TYPE"/>.</summary>
    static readonly int[] ScaleTimeVal = [0, 60, 180, 540];

    public QorEmployeeSearch EmployeeSearch;

    /// <summary>Pieces of the candle, one for each possible time; those of the chosen time are bright.</summary>
    public Sprite[] Wax = [];
    public SceneObject[] Marks = [];
    public Label[] TimeLabels = [];

    /// <summary>Stands on the last piece that will burn. A finger can pull it to another one.</summary>
    public Transform Flame;

    ListDrag drag;
    bool isPulled;

    /// <summary>Design units that the finger has pulled the flame to the right, and from which piece on.</summary>
    float pulled;
    int pulledFrom;

    public void TapMark(SceneObject mark)
    {
        if (EmployeeSearch.CanTap)
            Choose(Array.IndexOf(Marks, mark));
    }

    public void UpdateSearchScale()
    {
        var settings = EmployeeSearch.SSD;
        var last = (int)settings.SearchTimeType - 1;
        for (var i = 0; i < Wax.Length; i++)
        {
            Wax[i].Alpha = i <= last ? 1 : Unlit;
            TimeLabels[i].Text = TimeText(settings, (SEARCH_TIME_TYPE)(i + 1));
        }
        Flame.LocalPosition = Flame.LocalPosition with { X = Marks[last].Transform.LocalPosition.X };
    }

    protected override void EnableStep() => QorInputManager.FollowFinger(Grasp, Pull, LetGo);

    protected override void DisableStep()
    {
        QorInputManager.LeaveFinger(Grasp, Pull, LetGo);
        isPulled = false;
    }

    void Grasp(Vector2 finger)
    {
        isPulled = UiInput.Pressed is { } pressed && pressed.Transform.IsBelow(Transform) && EmployeeSearch.CanTap;
        (pulled, pulledFrom) = (0, (int)EmployeeSearch.SSD.SearchTimeType - 1);
        drag.Press(finger);
    }

    void Pull(Vector2 finger)
    {
        if (!isPulled)
            return;
        pulled += drag.Move(finger).X;
        if (drag.Going != ListDrag.Direction.Across)
            return;
        var piece = Marks[1].Transform.LocalPosition.X - Marks[0].Transform.LocalPosition.X;
        Choose(Math.Clamp(pulledFrom + (int)MathF.Round(pulled / piece), 0, Marks.Length - 1));
    }

    void LetGo(Vector2 finger) => isPulled = false;

    void Choose(int piece)
    {
        var type = (SEARCH_TIME_TYPE)(piece + 1);
        if (type == EmployeeSearch.SSD.SearchTimeType)
            return;
        EmployeeSearch.SetSearchTimeType(type);
        UpdateSearchScale();
    }

    internal static string TimeText(SearchSettingsData settings, SEARCH_TIME_TYPE type)
    {
        var minutes = TimeCrunchCheck(settings, type, out var crunch);
        var time = GetRemainingTimeText(TimeSpan.FromMinutes(minutes));
        // A quick pet may save seconds only.
        return crunch && minutes >= 1 && minutes < ScaleTimeVal[(int)type] ? Tables.GetText(FasterText).Put("%d", time) : time;
    }

    /// <summary>How long the chosen search takes.</summary>
    internal static string PlainTime(SearchSettingsData settings) =>
        GetRemainingTimeText(TimeSpan.FromMinutes(TimeCrunchCheck(settings, settings.SearchTimeType, out _)));

    /// <summary>Minutes without a quick pet or an aid.</summary>
    internal static int LongestOf(SEARCH_TIME_TYPE type) => ScaleTimeVal[(int)type];

    /// <summary>Minutes of a search, rounded as the server does it.</summary>
    /// <param name="crunch">The pet is quick.</param>
    internal static int TimeCrunchCheck(SearchSettingsData settings, SEARCH_TIME_TYPE type, out bool crunch)
    {
        var minutes = ScaleTimeVal[(int)type];
        var speed = settings.SupporterID >= 1 ? Tables.GetIntFromLabel(Pets, Tables.GetSupporterDataID(settings.SupporterID), "speed") : 0;
        // Hundredths of a percent.
        var saved = speed < 1 ? 0 : (int)MathF.Ceiling(speed / 100f * (60 * minutes) / 100);
        crunch = saved > 0;
        if (saved >= 60)
            minutes -= saved / 60;
        return settings.AuxiliaryItem >= 1 && Tables.GetIntFromLabel(Aids, settings.AuxiliaryItem, "type") == Shortens
            ? Math.Max(minutes - Tables.GetIntFromLabel(Aids, settings.AuxiliaryItem, "val") / 60, 0)
            : minutes;
    }

    /// <summary>Text with hours and minutes, rounded up.</summary>
    public static string GetRemainingTimeText(TimeSpan span)
    {
        var minutes = (int)Math.Ceiling(span.TotalMinutes);
        return (minutes >= 60 ? $"{minutes / 60}{Tables.GetText(HoursText)}{minutes % 60:D2}" : $"{minutes}") + Tables.GetText(MinutesText);
    }
}
