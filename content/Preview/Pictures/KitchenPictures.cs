namespace Vantoria.Content.Preview.Pictures;

/// <summary>Pictures of the kitchen of a player who owns all items: one after each step, or the animation of cooking.</summary>
internal static class KitchenPictures
{
    const int Columns = 2, FilmColumns = 4, FilmRows = 6;

    /// <summary>Seconds from one picture of the lid to the next.</summary>
    const float Every = .3f;

    const int FirstRecipe = 1010001, FirstThing = 970005;

    /// <param name="args">
    /// Steps: a number for the recipe or the ingredient at that index; "offer" for the question at the end; or the name of a button. Or the id of a
    /// recipe, optionally with "great". "upright" selects the aspect, and "poor" a new player.
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        var isUpright = args.Contains("upright");
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        var kitchen = LoftPictures.Open<QorMixedScene>(ground, SCENE.MIXED, args.Contains("poor"));

        string[] steps = [.. args.Where(arg => arg is not ("upright" or "poor" or "great"))];
        var eye = new SceneObject("Eye").With<Eye>();
        var recipe = steps.Select(step => int.TryParse(step, out var id) && id >= FirstRecipe ? id : 0).FirstOrDefault(id => id > 0);
        var strip = recipe > 0 ? new Strip(FilmColumns, FilmRows, width, height)
            : new Strip(Columns, (steps.Length + Columns) / Columns, width, height);
        Wait(80);
        if (recipe > 0)
            Film();
        else
        {
            Look(-1);
            foreach (var step in steps)
            {
                Take(kitchen, step);
                Wait(80);
                Look(-1);
            }
        }
        strip.Save(Path.Combine(outFolder, "look", recipe > 0 ? "lid.png" : isUpright ? "kitchen upright.png" : "kitchen.png"));
        return 0;

        void Film()
        {
            var movie = Objects.Instantiate(kitchen.qorMixedCheck.MixMoviePrefab, kitchen.WindowBase!.Transform)!.Get<QorMixedMovie>()!;
            (movie.Transform.LocalPosition, movie.isBigSuccess) = (new(0, 0, -1900), args.Contains("great"));
            var cooked = new QorMixedItemDataUnion();
            cooked.updateSelectMixedRecipeItemData(kitchen, recipe);
            movie.StartRoutine(movie.StartMixMove(cooked.rid, recipe, [.. cooked.material.Where(need => need.isActive()).Select(need => need.mid)],
                movie.isBigSuccess ? cooked.daiseikouDataList.getFirstTypeAndKoukaResultItem() : cooked.rid));
            for (var i = 0; i < FilmColumns * FilmRows; i++)
            {
                Wait((int)(Every * 40) - 1);
                Look(i * Every);
            }
        }

        void Look(float time)
        {
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, new(width / 2f, height / 2f), time);
        }
    }

    static void Wait(int frames)
    {
        for (var i = 0; i < frames; i++)
            BlowPictures.StepUnseen();
    }

    static void Take(QorMixedScene kitchen, string step)
    {
        if (int.TryParse(step, out var place) && !kitchen.qorMixedCheck.IsOpen)
            kitchen.Pages.Tapped!(kitchen.Pages.Front!.Shown[place].Recipe);
        else if (int.TryParse(step, out place))
            kitchen.qorMixedCheck.Ingredients.Tapped!(place);
        else if (step == "offer")
            kitchen.qorMixedCheck.EquipDialog.Ask(FirstThing, () => { });
        else if (step == "back")
            kitchen.TapBack();
        else if (Objects.All<ButtonMessage>().LastOrDefault(button => button.Object.Name == step) is { } button)
            button.Object.Send("OnClick");
        else
            Console.WriteLine($"There is no button {step}");
    }
}
