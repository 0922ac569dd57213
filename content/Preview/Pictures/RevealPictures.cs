using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Things as they are revealed, from the headline to their joy.</summary>
internal static class RevealPictures
{
    const int Columns = 4, Rows = 5;

    /// <summary>Seconds from one picture to the next.</summary>
    const float Step = .25f;

    /// <param name="args">
    /// Item ids; "upright", "known" for owned companions, "skill" to show the skills of new ones, "improved" for an upgraded item, "box" and its
    /// kind, "tap" and the seconds between two taps, "every" and the seconds between two pictures.
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        var isUpright = args.Contains("upright");
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        ground.UsePackedBundles();
        QorOptionSettings.Instance.SetOptionLaungage(ScreenText.Language);
        var test = new SceneObject("Reveal").With<QorNewItemGetTest>(test =>
        {
            // Out of the packed screen: only there it has its pictures.
            test.ItemGetPrefab = (Template)QorSceneManager.Instance.ScenePrefab[(int)QorSceneManager.SCENE.BATTLE_RESULT]!
                .GetBelow<QorResultTreasureIconController>(inactive: true)!.newItemGetPrefab!;
            test.getItemID = [.. args.Where((arg, i) => char.IsDigit(arg[0]) && args.ElementAtOrDefault(i - 1) is not ("box" or "tap" or "every"))
                .Select(int.Parse)];
            (test.DebugDoubleCount, test.newFlag) = (args.Contains("known"), !args.Contains("known"));
            (test.boxLook, test.useSkillPreview) = ((int)After("box", -1), args.Contains("skill"));
        });
        while (!test.IsReady())
            BlowPictures.StepUnseen();
        if (isUpright)
            QorSceneManager.Instance.ChangeScreenAcpectOther(QorSceneManager.SCREEN_ACPECT.VERTICAL);
        if (args.Contains("improved"))
            Objects.Instantiate(TemplatePictures.Packed(ContentBuild.FindFolder(), UpgradeShow.Template).Single(),
                QorSceneManager.Instance.Root.Transform)!
                .Get<QorUpgradePerform>()!.Init(test.getItemID[0], 4, 3, true, 0);
        else
            test.Test();

        var (pause, every) = (After("tap", float.MaxValue), After("every", Step));
        var tap = pause;
        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(Columns, Rows, width, height);
        for (float time = 0, next = 0, taken = 0; taken < Columns * Rows; time += 1 / 40f)
        {
            if (time >= tap)
            {
                // Touches are only handled when a camera draws.
                Input.Press(new(5, 5));
                Host.StepFrame();
                Input.Release();
                Host.StepFrame();
                tap += pause;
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
        strip.Save(Path.Combine(outFolder, "look", "reveal.png"));
        return 0;

        float After(string name, float none) =>
            Array.IndexOf(args, name) is >= 0 and var at ? float.Parse(args[at + 1], System.Globalization.CultureInfo.InvariantCulture) : none;
    }
}
