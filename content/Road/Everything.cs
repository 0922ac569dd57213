using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Road;

/// <summary>
/// Every companion, stage and screen by machine, the screens with a record that owns all there is and with one that owns next to nothing: which have
/// errors, and which have expensive frames.
/// </summary>
internal static class Everything
{
    /// <summary>Limits for one frame: milliseconds of the processor and bytes.</summary>
    const double MostTime = 4;
    const long MostBytes = 16 * 1024;

    /// <summary>Other processes may delay single frames, so each part is played several times and the minimum of each frame counts.</summary>
    const int Rounds = 3, RoundsAtRest = 12;

    /// <summary>Of each group, so many are listed although they keep the limits.</summary>
    const int Dearest = 3;

    sealed record Trial(string Name, double Time, long Bytes, string Note = "")
    {
        public bool IsDear => Time > MostTime || Bytes > MostBytes;

        /// <summary>The same once more.</summary>
        public Trial Beside(Trial other) => this with { Time = Math.Min(Time, other.Time), Bytes = Math.Min(Bytes, other.Bytes) };
    }

    /// <param name="only">"companions", "skills", "stages", "rich" or "poor"; none for all. "seen" draws the screens, "upright" too, in place of
    /// measuring them; names pick some companions, ids some stages, and names as CASINO_SLOT some screens to draw.</param>
    public static int Run(string outFolder, string[] only)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        if (only.Contains("seen"))
            return TakePictures(outFolder, only);
        var (screen, faults) = (Console.Out, new SortedSet<string>(StringComparer.Ordinal));
        // The game's log would interrupt the lists.
        Console.SetOut(TextWriter.Null);
        var isClean = true;
        try
        {
            foreach (var (name, trials) in ((string, Func<IEnumerable<Trial>>)[])
            [
                ("companions", () => Chosen(only).Select(unit => Fight(outFolder, unit.Name.En, 303, unit.Job, faults))),
                ("skills", () => Chosen(only).Select(unit => Skills(outFolder, unit, faults))),
                ("stages", () => ChosenStages(only).Select(stage => Fight(outFolder, $"{stage.Id} {stage.Name.En}", stage.Id, 0, faults))),
                ("rich", () => Rooms(outFolder, isRich: true, faults)),
                ("poor", () => Rooms(outFolder, isRich: false, faults)),
            ])
            {
                if (only.Length == 0 || only.Contains(name))
                    isClean &= Tell(screen, name, [.. trials().Select((trial, i) => Count(name, i + 1, trial))]);
            }
        }
        finally
        {
            Console.SetOut(screen);
        }
        foreach (var fault in faults)
            screen.WriteLine(fault);
        return isClean && faults.Count == 0 ? 0 : 1;
    }

    /// <summary>The named companions, or all.</summary>
    static UnitDef[] Chosen(string[] names) =>
        Array.FindAll(Units.All, unit => names.Contains(unit.Name.En)) is { Length: > 0 } chosen ? chosen : Units.All;

    static IEnumerable<StageDef> ChosenStages(string[] ids) =>
        Stages.Everywhere.Where(stage => ids.Contains($"{stage.Id}")).ToArray() is { Length: > 0 } chosen ? chosen : Stages.Everywhere;

    /// <summary>Beside the lists, which come at the end of each group: how far it is.</summary>
    static Trial Count(string group, int number, Trial trial)
    {
        Console.Error.WriteLine($"{group} {number}: {trial.Name}");
        return trial;
    }

    static bool Tell(TextWriter screen, string name, Trial[] trials)
    {
        screen.WriteLine($"{name}: {trials.Length}, {trials.Count(trial => trial.IsDear)} of them expensive");
        foreach (var trial in trials.OrderByDescending(trial => trial.Time).Take(Dearest)
            .Union(trials.OrderByDescending(trial => trial.Bytes).Take(Dearest)).Union(trials.Where(trial => trial.IsDear)))
            screen.WriteLine($"  {(trial.IsDear ? '!' : ' ')} {trial.Name,-36} {trial.Time,6:0.0} ms {trial.Bytes,10:N0} bytes  {trial.Note}");
        screen.Flush();
        return !trials.Any(trial => trial.IsDear);
    }

    /// <summary>The most expensive frame. All rounds are identical, frame by frame, so the minimum over the rounds is the game's own time.</summary>
    static Trial DearestFrame(string name, Func<List<Trial>> play)
    {
        var frames = play();
        for (var round = 1; round < Rounds && frames.Exists(frame => frame.IsDear); round++)
        {
            foreach (var (i, frame) in play().Take(frames.Count).Index())
                frames[i] = frames[i].Beside(frame);
        }
        return frames.MaxBy(frame => Math.Max(frame.Time / MostTime, (double)frame.Bytes / MostBytes)) is { } dearest
            ? dearest with { Time = frames.Max(frame => frame.Time), Bytes = frames.Max(frame => frame.Bytes) } : new(name, 0, 0);
    }

    static Trial Fight(string outFolder, string name, int stage, int job, SortedSet<string> faults)
    {
        return DearestFrame(name, Once);

        List<Trial> Once()
        {
            var cost = new BoutCost(job);
            var result = new Bout(outFolder, stage, 0, Sparring.Good, 1) { Party = [job], Cost = cost }.Play();
            faults.UnionWith(result.Faults.Select(fault => $"{name}: {fault}"));
            if (!result.IsOver)
                faults.Add($"{name}: the battle never ends");
            return cost.Frames.ConvertAll(frame => new Trial(name, frame.Time, frame.Bytes, frame.Skill));
        }
    }

    /// <summary>Everything that a companion can do, each skill by itself; the dearest one is named.</summary>
    static Trial Skills(string outFolder, UnitDef unit, SortedSet<string> faults)
    {
        return DearestFrame(unit.Name.En, Once);

        List<Trial> Once()
        {
            var (played, skill) = (new List<Trial>(), "");
            Log.Written += Hear;
            try
            {
                TrialHall.PlayAll(outFolder, unit, name => skill = name, () =>
                {
                    var before = GC.GetAllocatedBytesForCurrentThread();
                    var begin = ThreadClock.Milliseconds;
                    Host.StepFrame();
                    played.Add(new(unit.Name.En, ThreadClock.Milliseconds - begin, GC.GetAllocatedBytesForCurrentThread() - before, skill));
                });
            }
            catch (Exception e) when (e is InvalidOperationException or NullReferenceException or ArgumentException or TimeoutException)
            {
                faults.Add($"{unit.Name.En}, {skill}: {e.Message}");
            }
            finally
            {
                Log.Written -= Hear;
            }
            return played;

            void Hear(string text, string trace, LogKind kind)
            {
                if (skill != "" && kind is LogKind.Error or LogKind.Exception or LogKind.Assert)
                    faults.Add($"{unit.Name.En}, {skill}: {text}");
            }
        }
    }

    /// <summary>The same screens as they look with such records.</summary>
    static int TakePictures(string outFolder, string[] only)
    {
        if (Array.Find(only, word => word is not ("seen" or "rich" or "poor" or "upright") && !Enum.TryParse<SCENE>(word, out _)) is { } unknown)
            throw new KeyNotFoundException($"There is no screen {unknown}, only {string.Join(", ", Enum.GetNames<SCENE>())}");
        var isUpright = only.Contains("upright");
        var folder = Path.Combine(outFolder, "look");
        Directory.CreateDirectory(folder);
        foreach (var isRich in (bool[])[true, false])
        {
            if (only.Contains(isRich ? "poor" : "rich"))
                continue;
            using var game = new RoadGame(outFolder, 1, isRich, film: new(1280, 720));
            Begin(game, isRich);
            if (isUpright)
                RoadGame.TurnUpright();
            SCENE[] chosen = [.. RoomsOverMap.Where(room => only.Contains(room.ToString()))];
            foreach (var room in chosen.Length > 0 ? chosen : [.. RoomsOverMap])
            {
                game.Open(room);
                game.TakePicture(Path.Combine(folder,
                    $"{(isRich ? "rich" : "poor")} {room}{(isUpright ? " upright" : "")}{(ScreenText.Language == LanguageType.JPN ? ""
                        : " " + Tongue.Of(ScreenText.Language).Code)}.png"));
                game.ReturnToMap();
            }
        }
        return 0;
    }

    static IEnumerable<SCENE> RoomsOverMap =>
        Enum.GetValues<SCENE>().Where(scene => scene >= SCENE.RANKING && QorSceneManager.Instance.CanShow(scene));

    static void Begin(RoadGame game, bool isRich)
    {
        if (isRich)
            game.BeginRich();
        else
            game.Begin("Robin");
    }

    /// <summary>Each screen that opens over the map, at rest.</summary>
    static IEnumerable<Trial> Rooms(string outFolder, bool isRich, SortedSet<string> faults)
    {
        using var game = new RoadGame(outFolder, 1, isRich);
        Begin(game, isRich);
        yield return Rest(game, "the map");
        foreach (var room in RoomsOverMap)
        {
            Trial trial;
            try
            {
                game.Open(room);
                trial = Rest(game, $"{room}");
                game.ReturnToMap();
            }
            catch (Exception e) when (e is InvalidOperationException or TimeoutException)
            {
                faults.Add($"{room}: {e.Message}");
                yield break;
            }
            yield return trial;
        }
        faults.UnionWith(game.Errors);
    }

    static Trial Rest(RoadGame game, string name)
    {
        var trial = Once();
        for (var round = 1; round < RoundsAtRest; round++)
            trial = trial.Beside(Once());
        return trial;

        Trial Once()
        {
            const int frames = 15;
            var (most, bytes) = (0d, 0L);
            for (var frame = 0; frame < frames; frame++)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                var begin = ThreadClock.Milliseconds;
                game.Step();
                most = Math.Max(most, ThreadClock.Milliseconds - begin);
                bytes = Math.Max(bytes, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            return new(name, most, bytes);
        }
    }
}
