namespace Vantoria.Content.Preview.Pictures;

/// <summary>A pull at a bell's rope, from the stroke until everything that came has been seen.</summary>
internal static class DrawPictures
{
    const int Columns = 4;

    static readonly int[] usual = [1000002, 2500001, 2010001, 960001, 9, 2020001, 980012, 24, 2570001, 2500009, 31];

    /// <param name="args">Item ids; "upright", "known" for owned items, "list" for the list afterwards, "tap", "from" and "every" with
    /// seconds.</param>
    public static int Run(string outFolder, string[] args)
    {
        var isUpright = args.Contains("upright");
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        ground.UsePackedBundles();
        QorOptionSettings.Instance.SetOptionLaungage(ScreenText.Language);
        // Only used to load the tables.
        var world = new SceneObject("World").Add<QorNewItemGetTest>();
        while (!world.IsReady())
            BlowPictures.StepUnseen();
        var scenes = QorSceneManager.Instance;
        if (isUpright)
            scenes.ChangeScreenAcpectOther(QorSceneManager.SCREEN_ACPECT.VERTICAL);
        var loft = Objects.Instantiate(scenes.ScenePrefab[(int)SCENE.SLOT], scenes.Root!.Transform)!.Get<QorSlotScene2>()!;
        foreach (var anchor in loft.Object.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = scenes.UICamera;
        var board = new SceneObject("Board").Add<QorSlotFrameManager>();
        (board.Enabled, board.info, board.m_SlotType) = (false, new() { slotType = (int)QorSlotTypes.PremiumSlot }, (int)QorSlotTypes.PremiumSlot);
        (loft.FrameManager, loft.isSlotSkip, loft.isDispSlotResult) = (board, args.Contains("list"), args.Contains("list"));
        loft.Stage.Hang([2]);
        loft.ChangeScreenRotation(scenes.ScreenAcpect);
        loft.ChangeCollider(false);
        for (var i = 0; i < 60; i++)
            BlowPictures.StepUnseen();

        int[] ids = [.. args.Where((arg, i) => char.IsDigit(arg[0]) && args.ElementAtOrDefault(i - 1) is not ("tap" or "from" or "every"))
            .Select(int.Parse)];
        var pull = loft.SlotRun;
        pull.m_ResultSlotItemDatas = [.. (ids.Length > 0 ? ids
            : usual).Select((id, i) => new QorSlotRun.ResultSlotItemData(!args.Contains("known") && i % 3 == 1, id, i == 10))];
        pull.StartRoutine(pull.ShowRoll(isReroll: false));

        var (tap, from, every) = (After("tap", float.MaxValue), After("from", 0), After("every", .5f));
        var rows = isUpright ? 3 : 5;
        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(Columns, rows, width, height);
        for (float time = 0, next = from, taken = 0; taken < Columns * rows; time += 1 / 40f)
        {
            if (time >= tap)
            {
                pull.StopRotationEffect();
                tap = float.MaxValue;
            }
            eye.IsOpen = time >= next;
            if (!eye.IsOpen)
            {
                BlowPictures.StepUnseen();
                continue;
            }
            Host.StepFrame();
            strip.Add(eye.Seen!, new(width / 2f, height / 2f), time);
            (next, taken) = (next + every, taken + 1);
        }
        strip.Save(Path.Combine(outFolder, "look", isUpright ? "draw upright.png" : "draw.png"));
        return 0;

        float After(string name, float none) =>
            Array.IndexOf(args, name) is >= 0 and var at ? float.Parse(args[at + 1], System.Globalization.CultureInfo.InvariantCulture) : none;
    }
}
