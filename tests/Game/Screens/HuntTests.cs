/*
 * Covers the hunt card and the treasure ships on the map. The constructor fixes the clock at ten
 * in the morning, fills the tables for foes and friends, and builds a card with all the labels it
 * writes to. For the foes, SelectThreeEnemy has to come before UpdateSubjugationInfo, which works
 * out their levels from the selected stage's LV. The ship test builds its own tables and icons,
 * lets the controller choose a new place and then watches the ship sail there.
 */
using Vantoria.Game.Screens.StageMap;
using Vantoria.Game.Screens.StagePopups;

namespace Vantoria.Game.Tests.Screens;

public sealed class HuntTests : IDisposable
{
    /// <summary>
    /// The foes' ids are this number with one digit added, 100210 to 100219, and the ids of the
    /// level rows have three digits added.
    /// </summary>
    const int Stage = 10021;

    readonly MapRun run = new();
    readonly QorSubjugationInfoPopUp card;

    public HuntTests()
    {
        // Each row holds for the levels from minlv to maxlv. The other columns are shares in
        // ten-thousandths: at level 50, down_1 8000 and up_1 9000 put the first foe between 40 and
        // 45.
        Rules.Table("mst_subjugation_enemylvs", "id minlv maxlv lose down_1 up_1 down_2 up_2 down_3 up_3",
            $"{Stage}001 25 99 2000 8000 9000 10000 11000 12000 15000", $"{Stage}002 100 999 1000 9000 9000 10000 10000 20000 20000");
        Rules.Table("mst_subjugation_enemys", "id attribute", [.. Enumerable.Range(0, 10).Select(foe => $"{Stage}{foe} 1")]);
        // A friend gives 10 points if he played within 10 minutes, 5 within 60, 2 within 180 and
        // none beyond that. The sums of points 10 to 50 lead to boosts of 110 to 150 percent.
        Rules.Table("mst_friend_boost", "id type 10min 60min 180min over pt_1 pt_2 pt_3 pt_4 pt_5 up_1 up_2 up_3 up_4 up_5",
            $"{Stage} 1 10 5 2 0 10 20 30 40 50 110 120 130 140 150");
        Clock.Fix(new(2024, 3, 29, 10, 0, 0));
        card = Rules.Run.Make<QorSubjugationInfoPopUp>(popUp =>
        {
            popUp.Map = run.Map;
            (popUp.Place, popUp.NowSubjugationLevel, popUp.NowSubjugationCount, popUp.InfoText, popUp.DateTimeLabel) =
                (Label(), Label(), Label(), Label(), Label());
            // There is one entry for each of the three foes that the card shows.
            popUp.SubjugationEnemyUIList = [.. Enumerable.Range(0, 3).Select(i => popUp.Object.Child("Foe" + i).With<SubjugationEnemyUI>(foe =>
                (foe.EnemyIcon, foe.ZokuseiIcon, foe.EnemyName, foe.Level) =
                    (foe.Object.Child("Icon").With<Sprite>(), foe.Object.Child("Attribute").With<Sprite>(), Label(), Label())))];
            (popUp.RewardListButton, popUp.AchievementListButton, popUp.FriendBoostInfoRoot) =
                (popUp.Object.Child("List"), popUp.Object.Child("Feats"), popUp.Object.Child("Boost"));
            popUp.FriendBoostInfo = popUp.FriendBoostInfoRoot.With<QorFriendBoostInfo>(boost => (boost.Ratio, boost.TotalPoint) = (Label(), Label()));

            Label Label() => popUp.Object.Child("Label").With<Label>();
        });
        run.Map.SelectSubjugationStageClass = new() { stageID = Stage, LV = 50, Count = 3 };
    }

    RulesRun Rules => run.Rules;

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_same_three_foes_turn_up_all_day_and_change_their_level_with_the_hour()
    {
        card.SelectThreeEnemy();
        card.UpdateSubjugationInfo();
        // Copied, because the card fills its own collections again later, and the comparison needs
        // the former values.
        var (foes, levels) = (card.EnemyID.ToArray(), card.CalcEnemyLevel.ToArray());
        Assert.Equal(3, foes.Distinct().Count(foe => foe / 10 == Stage));
        // The upper end is not reached: 50 × 0.8 to 50 × 0.9 gives 40 to 44, and the other two
        // foes follow in the same way with 50 to 54 and 60 to 74.
        Assert.InRange(levels[0], 40, 44);
        Assert.InRange(levels[1], 50, 54);
        Assert.InRange(levels[2], 60, 74);

        card.UpdateSubjugationInfo();
        Assert.Equal(levels, card.CalcEnemyLevel);
        // Later on the same day the choice of foes has to stay, while the levels are drawn anew.
        // Within the same hour, as above, the levels stay too.
        Clock.Fix(new(2024, 3, 29, 15, 0, 0));
        card.SelectThreeEnemy();
        card.UpdateSubjugationInfo();
        Assert.Equal(foes, card.EnemyID);
        Assert.NotEqual(levels, card.CalcEnemyLevel);
    }

    /// <summary>
    /// At 900 the third foe would reach 1800 and is held at 999, and a defeat takes a tenth off,
    /// leaving 810. At 25 a defeat would lead to 20, but the level does not fall below 25. No row
    /// covers 20, so the foes' levels are 0.
    /// </summary>
    [Theory]
    [InlineData(900, 900, 999, 810)]    // the last level is the highest
    [InlineData(25, 25, 30, 25)]        // the first level is the lowest
    [InlineData(20, 0, 0, 25)]          // no foe is known for the level
    public void Levels_stay_within_their_bounds(int level, int second, int third, int afterDefeat)
    {
        run.Map.SelectSubjugationStageClass!.LV = level;
        card.SelectThreeEnemy();
        card.UpdateSubjugationInfo();
        Assert.Equal(second, card.CalcEnemyLevel[1], 2d);
        // The wide tolerance allows for the random share: at level 25 the third foe lies between
        // 30 and 37.
        Assert.Equal(third, card.CalcEnemyLevel[2], 7d);
        Assert.Equal(afterDefeat, QorSubjugationInfoPopUp.LevelAfterDefeat(run.Map.SelectSubjugationStageClass, card.CalcEnemyLevel[1]));
    }

    [Theory]
    [InlineData(1, 9, 9, 1f)]
    [InlineData(1, 1, 10, 1.1f)]
    [InlineData(1, 10, 100, 1.5f)]
    public void Friends_who_played_lately_help(int longAgo, int lately, int points, float boost)
    {
        var times = Enumerable.Repeat("2024-03-29 01:00:00", longAgo).Concat(Enumerable.Repeat("2024-03-29 09:55:00", lately));
        // These three played 50, 120 and 150 minutes ago and give 5 + 2 + 2 = 9 points, just short
        // of the first boost. They replace the list made from the row's counts.
        if (points == 9)
            times = ["2024-03-29 09:10:00", "2024-03-29 08:00:00", "2024-03-29 07:30:00"];
        Rules.User.SetAllFriendData([.. times.Select(time => new QorFriendStatusClass.FriendStatusStr { LastTime = time })]);
        card.CheckFriendBonus();
        Assert.Equal((points, boost), (Rules.State.Hunt.FriendPoints, Rules.State.Hunt.FriendBonus));
    }

    [Fact]
    public void A_ship_sails_from_stage_to_stage_and_stays_when_there_is_no_other_place()
    {
        // Area 1 has seven stages to sail between, and area 2 only one, so the ship at 201 has
        // nowhere else to go.
        Rules.Table("areadata", "id stage_num", "1 7", "2 1");
        Rules.Table("stagedatas", "id event_stage_model_name", "170 'ship", "270 'ship");
        Rules.State.MaxAreaNum = 4;
        Rules.User.StageDataList = new() { ["101"] = new() { StageID = 101, Clear = 1 } };
        // Stage 10001 has the same event type as ship 170, but no ship is made ready for it.
        Rules.State.StageEventData =
            (JsonList)QorJsonDecoder.JsonDecode(
                """[{"stage_id":170,"event_type":3},{"stage_id":270,"event_type":5},{"stage_id":10001,"event_type":3}]""")!;
        var figures = Rules.Run.Make<QorAvatarManager>();
        foreach (var (ship, stage) in new[] { (170, 103), (270, 201) })
        {
            figures.CreateAvatar("map_treasure_ship" + ship, true);
            Rules.User.SetTreasureShipPosition(ship, stage);
        }
        // Each icon's X is its stage number, so distances can be read off as differences between
        // stages.
        for (var stage = 101; stage <= 107; stage++)
            run.Map.StageIconBaseScript.StageIconTable[stage.ToString()] = run.Map.StageIconBase.Child("Icon" + stage)
                .At(stage, 0).With<QorStageIcon>();
        // With a berth of zero, a ship comes to rest exactly on the X of its icon.
        var ships = Rules.Run.Make<QorTreasureShipController>(part => (part.Map, part.Berth) = (run.Map, default));

        ships.CreateTreasureShip();
        Assert.False(run.Map.WaitCreateTreasureShip);
        var target = Rules.User.GetTreasureShipPosition(170);
        Assert.Equal((270, 170), (run.Map.TreasureEventID[201], run.Map.TreasureEventID[target]));
        // Only the ship whose place has changed is due to move; 270 stays at 201.
        Assert.Equal([170], run.Map.MoveTreasureShip);
        Assert.NotEqual(103, target);

        var sailing = run.Map.TreasureShipList[170].Transform;
        ships.startMoveShip();
        Rules.Run.Seconds(0.5f);
        // The ship covers one unit a second: half a second after leaving 103 it is at 103.5 or
        // 102.5, depending on the side on which its target lies.
        Assert.Equal(103 + Math.Sign(target - 103) * .5f, sailing.LocalPosition.X, .1f);
        Rules.Run.Seconds(Math.Abs(target - 103) + 1);
        Assert.Equal((target, false), (sailing.LocalPosition.X, run.Map.IsTreasureShipMove));

        // After a battle the ships are the same, but the isles that hear of a tap are new.
        var former = run.Map.StageIconBaseScript;
        // The new object takes over the same icons, so that only the receiver of the taps differs.
        // Ships that already exist must be pointed to it, or their taps would still go to the
        // former one.
        run.Map.StageIconBaseScript = Rules.Run.Make<QorStageIconBase>(isles =>
            (isles.AreaTrans, isles.StageIconTable) = (former.AreaTrans, former.StageIconTable));
        ships.CreateTreasureShip();
        Assert.All(run.Map.TreasureShipList[170].GetAll<ButtonMessage>(), taps => Assert.Equal(run.Map.StageIconBaseScript.Object, taps.Target));
    }

    /// <summary>
    /// The pause gets shorter in whole seconds, from 4 with no ship down to 1 with 99.
    /// </summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(5, 3)]
    [InlineData(14, 2)]
    [InlineData(99, 1)]
    public void More_ships_beat_faster(int ships, int seconds) => Assert.Equal(seconds, QorTakaraTweenEvent.PauseFor(ships));
}
