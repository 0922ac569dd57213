/*
 * Covers four small services that have little in common: rank limits and the placing of ranks,
 * layer collisions, achievements, and the launch from a partner. They are reached through static
 * instances or made in the world's run, and some of their state is static too, so tests that
 * change it put it back at the end.
 */
using Vantoria.Game.Screens.StageMap;

namespace Vantoria.Game.Tests.Screens;

public sealed class SmallServiceTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Some_stages_keep_their_higher_ranks_closed()
    {
        world.Text(800001502, "101$205$0");
        world.Text(800001503, "3$4$2");
        QorStageAdjuster.Instance.initialize();
        // The two texts are matched by position: stage 101 goes up to rank 3 and 205 up to rank 4.
        // The limit itself is still open, and a stage that is not listed gets int.MaxValue.
        Assert.Equal((false, true, 4, int.MaxValue), (QorStageAdjuster.Instance.isRankLimited(101, 3),
            QorStageAdjuster.Instance.isRankLimited(101, 4),
            QorStageAdjuster.Instance.getLimitRank(205), QorStageAdjuster.Instance.getLimitRank(999)));

        // Two limits for three stages do not match, so no limit holds, and the earlier one for 101
        // is gone as well.
        world.Text(800001503, "3$4");
        QorStageAdjuster.Instance.initialize();
        Assert.False(QorStageAdjuster.Instance.isRankLimited(101, 4));
    }

    [Theory]
    [InlineData("11111 11111", "-340 -170 0 170 340 -340 -170 0 170 340")]
    [InlineData("10111", "-255 -85 85 255")]
    public void Ranks_stand_in_centred_rows(string shown, string places)
    {
        var ranks = shown.Replace(" ", "").Select(c => world.Run.Make<QorLevelBase>(rank => rank.Object.SetActive(c == '1'))).ToArray();
        QorStageAdjuster.Instance.adjustPositionLevelBases(ref ranks);
        // Ranks stand 170 apart, five to a row, and a row of n starts at -(n - 1) × 85: five start
        // at -340, four at -255. A hidden rank takes no place, so "10111" is laid out as four.
        Assert.Equal(places, string.Join(' ', ranks.Where(rank => rank.Object.Active).Select(rank => rank.Transform.LocalPosition.X)));
    }

    [Fact]
    public void Layers_that_a_stage_changed_meet_again_as_before()
    {
        var (layers, before) = (QorLayerCollisionMatrixManager.Instance, PhysicsWorld.LayersIgnored(13, 31));
        layers.ChangeLayerCollisionMatrixData(Layer.LensFlare, Layer.Player, !before);
        // The same pair in the other order. It has to count as one entry whose first value is
        // remembered; a second entry would record the changed state as the one to restore.
        layers.ChangeLayerCollisionMatrixData(Layer.Player, Layer.LensFlare, before);
        layers.ChangeLayerCollisionMatrixData(Layer.LensFlare, Layer.Player, !before);
        Assert.NotEqual(before, PhysicsWorld.LayersIgnored(13, 31));
        layers.ChangeLayerCollisionMatrixDatasForStage(BattleStageType.Normal);
        Assert.Equal(before, PhysicsWorld.LayersIgnored(13, 31));

        layers.ChangeLayerCollisionMatrixDatasForStage(BattleStageType.Lupin);
        // This stage makes both pairs collide by itself, whatever their state was before.
        Assert.False(PhysicsWorld.LayersIgnored(13, 31) || PhysicsWorld.LayersIgnored(13, 19));
        // The collision matrix is static, so the defaults return before another test reads it.
        layers.SetDefaultLayerCollisionMatrixDatas();
    }

    [Fact]
    public void An_achievement_is_unlocked_once_and_only_for_who_is_signed_in()
    {
        var platform = new CountingServices();
        Device.GameServices = platform;
        var services = world.Run.Make<QorGooglePlayGameServiceManager>();
        // Nobody is signed in yet, so this call must not reach the platform; it is missing from
        // the list below.
        services.UnlockAchievement("first");
        services.ShowLeaderBoard();
        services.AttemptSilentLoginGooglePlus();
        platform.fails = true;
        services.UnlockAchievement("first");
        platform.fails = false;
        services.UnlockAchievement("first");
        services.UnlockAchievement("first");
        services.UnlockAchievement("second");
        // The first entry is the attempt that failed, the second its repetition. Once that
        // succeeded, the next "first" was held back, because only successes are stored in the
        // preferences.
        Assert.Equal(["first", "first", "second"], platform.unlocked);
        Assert.Equal("first\nsecond", Preferences.GetString("UnlockedAchievements"));
        Device.GameServices = new();
    }

    [Fact]
    public void A_partner_is_thanked_once_nothing_else_is_open()
    {
        world.Run.Make<QorPopUpManager>();
        var partners = world.Run.Make<QorCollaborationManager>();
        Preferences.SetInt("partner", 1);
        // The first check uses up the stored launch, so the same scheme is not answered twice.
        Assert.Equal((true, false), (partners.CheckLaunchFromCustomUrlScheme("partner"), partners.CheckLaunchFromCustomUrlScheme("partner")));

        (world.State.UrlSchemePresentStat, world.State.UrlSchemePresentCollabId) = (1, 7);
        partners.FinPostCollaborarionLaunch(ErrorCode.s_OK);
        // With no popup open, the thanks are given at once and both values fall back to -1, which
        // means that nothing is waiting.
        Assert.Equal((-1, -1), (world.State.UrlSchemePresentStat, world.State.UrlSchemePresentCollabId));
    }

    sealed class CountingServices : GameServices
    {
        public readonly List<string> unlocked = [];
        public bool fails;

        public override void Unlock(string id, Action<bool> done)
        {
            // Notes the attempt before its outcome is known, so failed ones are listed too.
            unlocked.Add(id);
            done(!fails);
        }
    }
}
