using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Preview;
using Vantoria.Game.Battle.Hud;
using Vantoria.Game.Screens.Friends.Rankings;

namespace Vantoria.Bench;

/// <summary>A frame in which the longest list moves, while the two best and their princesses stand beside it.</summary>
sealed class ScrolledRankings() : RoomBenchmark("Rankings: 1,000 rows scroll beside two pairs of figures", mark: 16)
{
    const int Players = 1000;

    const float HalfRow = 40;

    QorRankingListController list = null!;
    float along;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        new SceneObject("Faces").With<QorCharaIconList>(faces => faces.atlasNameArray = IconSteps.Faces);
        RankingPictures.Arrange(Players);
        var room = Create<QorRankingScene2>(SCENE.RANKING);
        room.SceneInit();
        Until(() => !room.IsBusy);
        room.TapScoreRankingButton();
        list = room.RankingListController;
        Until(() => Array.TrueForAll(list.Podium, place => place.Player.IsThere && place.Princess.IsThere) && !room.IsBusy);
        // Letters are drawn when they are first needed, and kept.
        for (along = 0; along < list.Rows.Way; along += HalfRow)
            Round();
    }

    public override void Round()
    {
        // Down to the end and up again.
        along = (along + HalfRow) % (2 * list.Rows.Way);
        list.Rows.Scrolled = along < list.Rows.Way ? along : 2 * list.Rows.Way - along;
        Host.StepFrame();
    }

    static void Until(Func<bool> reached)
    {
        while (!reached())
            Host.StepFrame();
    }
}
