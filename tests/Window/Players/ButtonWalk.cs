using Vantoria.Engine.Ui;

namespace Vantoria.Window.Tests.Players;

/// <summary>
/// Goes through a room and touches each control once. It stores for each control the touches that led to it, so that it can open closed windows
/// again.
/// </summary>
sealed class ButtonWalk(WalkedGame game, SCENE room, Func<string, bool> isExcused)
{
    /// <summary>Steps that lead back from anywhere.</summary>
    const int Patience = 30;

    /// <summary>Each touch area, and the area that opened it; none for areas that are there from the start.</summary>
    readonly Dictionary<string, string?> seen = [];

    readonly HashSet<string> touched = [];
    readonly List<string> done = [];
    string? last;

    static QorStageSelectManager Map => Objects.First<QorStageSelectManager>()!;

    static bool IsOpen => QorSceneManager.Instance is { AddScene: not null, isCreate: false };

    /// <summary>The touches so far, for the error message.</summary>
    public string Story => $"{room}: {string.Join(", ", done)}";

    /// <summary>Returns the controls that it could not touch.</summary>
    public IEnumerable<string> Play()
    {
        Open();
        while (Next() is { } area)
        {
            touched.Add(area);
            if (!Reach(area))
                yield return $"{room}: {area} was seen after {seen[area] ?? "the start"}, and cannot be reached again";
        }
        ReturnToMap();
    }

    /// <summary>Areas on the screen come first, and the way back last, to keep the walk short.</summary>
    string? Next() => Look().Keys.OrderBy(area => area.Contains("Back")).Concat(seen.Keys)
        .FirstOrDefault(area => !touched.Contains(area) && !isExcused(area));

    bool Reach(string area)
    {
        if (Touch(area))
            return true;
        ReturnToMap();
        Open();
        Stack<string> way = [];
        for (var step = area; step != null && way.Count < Patience; step = seen[step])
            way.Push(step);
        // Another button beside it may have switched it off.
        return way.All(Touch) || seen.Where(other => other.Value == seen[area] && other.Key != area && !isExcused(other.Key)).ToArray()
            .Any(other => Touch(other.Key) && Touch(area));
    }

    bool Touch(string area)
    {
        if (!Look().TryGetValue(area, out var place))
            return false;
        done.Add(area);
        game.TouchAt(place);
        last = area;
        Settle();
        Look();
        return true;
    }

    void Open()
    {
        last = null;
        done.Add("opened");
        // Resets the rooms' memory of the last page, since the same steps would lead elsewhere.
        QorDynamicStatusManager.Instance.oldSlotMainFrameIndex = 0;
        var player = QorUserStatusManager.Instance;
        foreach (var list in (ReadOnlySpan<string>)["W", "A", "", "PA"])
            Preferences.SetInt($"FavoriteButtonState{list}{player.SelectSlot}", 0);
        // Help that comes once would stand in the way only the first time.
        for (var i = 0; i < player.GetFilterSortAutoHelpFlg().Count; i++)
            player.SetFilterSortAutoHelpFlg(1, i);
        player.SetMemberFilterSortAutoHelpFlg();
        foreach (var lesson in (ReadOnlySpan<SlotMark>)[SlotMark.WeaponLesson, SlotMark.AccessoryLesson, SlotMark.DressLesson,
            SlotMark.HammerLesson, SlotMark.OrderLesson])
            lesson.Value = 1;
        Map.sController.StartRoutine(Map.sController.ChangeAddingScene(room));
        game.Until(() => IsOpen && QorSceneManager.Instance.AddScene!.SceneMove == false);
        // The help appears only the first time.
        game.ReadHelp();
        Settle();
        Look();
    }

    /// <summary>Uses the back key, and answers questions.</summary>
    void ReturnToMap()
    {
        for (var step = 0; !Eyes.IsOnMap(); step++)
        {
            if (step == Patience)
                throw new InvalidOperationException($"{room} does not lead back after {last}. It shows: {string.Join(" | ", Eyes.Texts())}");
            done.Add("back");
            Input.Type(Key.Escape);
            Settle();
            // The map takes its time to come back; there the key leads out of the game.
            for (var frame = 0; !IsOpen && !Eyes.IsOnMap() && frame < 100; frame++)
                game.Step();
            // A story hears no keys: two quick taps skip it.
            for (var tap = 0; tap < 2 && Objects.First<QorStoryController>() is { PlayFlag: true, initWaitFlag: false }; tap++)
                game.TouchAt(new(5, 5));
            // A feat was done on the way, and pays something new.
            if (Objects.First<QorNewItemGet>() != null)
                game.TouchAt(new(Screen.Width / 2f, 20));
            if (QorPopUpManager.Instance.CheckDrawPopUp() && Areas().LastOrDefault() is { Place: var place })
                game.TouchAt(place);
        }
    }

    /// <summary>All tweens have ended, and the server has answered.</summary>
    void Settle()
    {
        game.Run.Seconds(1);
        game.Until(() => !QorPopUpManager.Instance.LastCallStateNetwork);
        game.Run.Seconds(0.5f);
        // Behind a door the next room takes its time to come, on a busy machine above all.
        for (var frame = 0; frame < 300 && QorSceneManager.Instance.AddScene.Alive() is not { SceneMove: false } && !Eyes.IsOnMap(); frame++)
            game.Step();
    }

    Dictionary<string, Vector2> Look()
    {
        Dictionary<string, Vector2> places = [];
        // Doors lead to rooms that are walked through by themselves.
        if (!IsOpen || QorSceneManager.Instance.AddScene!.Scene != room)
            return places;
        foreach (var (area, place) in Areas())
        {
            places.TryAdd(area, place);
            seen.TryAdd(area, last);
        }
        return places;
    }

    static IEnumerable<(string Name, Vector2 Place)> Areas()
    {
        foreach (var (area, call) in Objects.All<ButtonMessage>().Select(button => (button.Object, button.FunctionName))
            .Concat(Objects.All<CheckBox>().Select(box => (box.Object, box.FunctionName))))
        {
            if (call != "" && Taps.IsReached(area, out var place))
                yield return (call, place);
        }
    }
}
