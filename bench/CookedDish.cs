/*
 * Times a frame of the workshop while the show of a mixed item plays. Prepare opens the workshop
 * in a window, fills in one recipe and lets two seconds pass. Round only steps a frame. TidyUp
 * runs outside the measurement and starts the show anew when none is playing.
 */
using Vantoria.Content.Preview;

namespace Vantoria.Bench;

/// <summary>The kettle comes, four ingredients jump in, and the lid flies, again and again.</summary>
sealed class CookedDish() : Benchmark("Workshop: a frame while the lid flies", mark: 16)
{
    const int Storm = 1010010;

    readonly Matrix4x4[] plain = new Matrix4x4[20_000];
    readonly QorMixedItemDataUnion recipe = new();
    BattleGround ground = null!;
    QorMixedScene kitchen = null!;
    QorMixedMovie? show;

    public override bool IsOneThread => true;

    public override long GarbageMark => 2048;

    public override void Prepare()
    {
        PrepareWindow();
        ground = new(PackedWorld.Folder, 1, window: true, isPlayed: true);
        kitchen = LoftPictures.Open<QorMixedScene>(ground, SCENE.MIXED, isPoor: false);
        recipe.updateSelectMixedRecipeItemData(kitchen, Storm);
        // So high that waiting for the next frame doesn't count as work.
        App.TargetFrameRate = 100_000;
        for (var end = Time.Now + 2; Time.Now < end;)
            Host.StepFrame();
    }

    public override void Round() => Host.StepFrame();

    public override void TidyUp()
    {
        // A show that is still running is left alone; a missing or finished one is replaced below.
        if (show.Alive() is { isAnimation: true })
            return;
        Objects.DestroyNow(show.Alive()?.Object);
        show = Objects.Instantiate(kitchen.qorMixedCheck.MixMoviePrefab, kitchen.WindowBase!.Transform)!.Get<QorMixedMovie>()!;
        // Only the active materials of the recipe are handed to the show.
        show.StartRoutine(show.StartMixMove(recipe.rid, Storm,
            [.. recipe.material.Where(need => need.isActive()).Select(need => need.mid)], recipe.rid));
        Host.StepFrame();
    }

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void End() => ground.Dispose();
}
