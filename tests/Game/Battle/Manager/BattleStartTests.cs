/*
 * Follows a battle from its plan through Init and Enter to the first choice of the player, and
 * checks what is decided on that way: units and places, the bundle of the stage, prices, frontier
 * ratings and the effects of clothes. Most tests write the rows they need into the rule tables,
 * call Start, and let Until run frames up to a state. The order matters, since values are read
 * when the battle starts or enters a state, so rules, user and record are set before that moment.
 */
using Vantoria.Game.Battle.Skills;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>From the plan of a battle to its first shot.</summary>
public sealed class BattleStartTests
{
    [Fact]
    public void A_planned_battle_loads_its_stage_and_comes_to_the_first_shot()
    {
        using var run = new SmallBattle();
        run.Start();
        // The caller sees the battle as started.
        Assert.Equal(State.Init, run.Manager.battleState);
        run.Until(State.Battle);

        var battle = run.Manager;
        Assert.Equal([State.Init, State.Enter, State.Battle], run.States);
        Assert.Equal((1, 1, 2), (battle.battleTurn, battle.nowAreaNo, battle.nowStageNo));
        Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
        Assert.Equal("princess", battle.princessUnit!.Name);
        var enemy = Assert.Single(battle.enemyUnits);
        // The total of the wave is worked out from the living enemy, so with a single one it must
        // equal that enemy's maximum.
        Assert.Equal((long)enemy.GetMaxHp(), run.Record.GetWaveData(0)!.totalHp);
        // The line behind the princess, one place for each member.
        Assert.Equal(1.7f, battle.playerUnits[0].Transform.Position.Z - battle.playerUnits[1].Transform.Position.Z, 3);
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void Clothes_that_tire_the_foes_bring_no_damage_to_a_trial()
    {
        using var run = new SmallBattle();
        run.Start();
        run.Until(State.Enter);
        // The effect is set between Enter and Battle, when the foe exists but the clothes have not
        // yet worked on it. Of 10000 parts 2000 are taken, so 1000 hit points become 800.
        run.Record.PlayerPrincessBuff.set(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS, 7, (int)QorPrincessEquipItem.MainEffectType.EnemyHPDown,
            2000, 0, 0);
        var foe = run.Manager.enemyUnits[0]!;
        foe.hpMaxPower = foe.hpPower = 1000;
        run.Until(State.Battle);
        run.Run.Seconds(1);

        Assert.Equal(800, foe.hpPower);
        // The 200 lost points are not the player's work, so a trial that counts damage must not
        // find them in its total.
        Assert.Equal(0, run.Record.GetTotalDamage());
    }

    [Fact]
    public void A_battle_repeats_itself_from_its_seed()
    {
        Assert.Equal(Play(7), Play(7));
        Assert.NotEqual(Play(7), Play(8));

        static string Play(int seed)
        {
            using var run = new SmallBattle(waves: 2);
            // The seed has to be given before Start, because the battle draws on it from its
            // beginning.
            QorBattleManager.SeedBattle(seed);
            run.Start();
            StringBuilder places = new();
            for (var i = 0; i < 600; i++)
            {
                // Places and modes are noted after every frame and not just at the end, so two
                // runs that part for a while and meet again still count as different.
                run.Run.Frames(1);
                foreach (var unit in (IEnumerable<QorBattleController2>)[.. run.Manager.playerUnits, .. run.Manager.enemyUnits])
                    places.Append(unit.Transform.Position).Append(unit.GetNowMode());
            }
            return places.Append(run.Manager.battleState).Append(run.Manager.Report.seed).ToString();
        }
    }

    [Fact]
    public void A_battle_that_waits_for_the_player_makes_no_garbage()
    {
        using var run = new SmallBattle();
        run.Start();
        run.Until(State.Battle);
        // The first seconds may allocate while things settle, so measuring begins after them. The
        // counter covers the current thread alone, which is enough as the frames run on it.
        run.Run.Seconds(5);
        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Run.Frames(1000);
        // A wait begins now and then; the smallest object in every frame would be 24000.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 5000);
    }

    [Theory]
    [InlineData(FrontierBattleType.Power, true)]
    [InlineData(FrontierBattleType.Bonus, false)]     // has a few tries, which the map counts
    public void Only_what_is_free_can_be_begun_anew_from_within(FrontierBattleType kind, bool isFree)
    {
        using var run = new SmallBattle();
        // The id is the number of the stage times 100 plus 1, the same form that the rating test
        // below writes as the stage followed by 01.
        run.Rules.Table("mst_frontier_stagedatas", "id stage_type", $"{SmallBattle.StageId * 100 + 1} {(int)kind}");
        run.State.SelectBattleType = BattleType.FrontierStage;
        var again = new SceneObject("Again").With<BoxCollider>();
        run.Run.Make<QorBattleOverGUI>(over => over.retryButtonCollider = again);
        run.Start();
        run.Until(State.Battle);
        Assert.Equal(isFree, again.Object.Active);
    }

    /// <summary>
    /// The skill of the entrance lasts 6 seconds, so an untouched entrance cannot be shorter. A
    /// touch must bring the battle in under 5, which is less than the skill alone would take.
    /// </summary>
    [Theory]
    [InlineData(false, 6, 20)]
    [InlineData(true, 0, 5)]     // a touch during the entrance
    public void A_boss_takes_its_time_to_come_in_unless_the_player_touches_the_screen(bool isTouched, float from, float to)
    {
        using var run = new SmallBattle(setEnemy: boss => (boss.bossEnemy, boss.enterSkillName) = (true, "P_Howl"));
        run.Assets.Pack("P_Howl", Author.Template("P_Howl", o => o.With<QorSkill2>(howl => (howl.intervalTime, howl.endTime) = (6, 6))));
        run.Start();
        run.Until(State.Enter);
        var start = Time.Now;
        // The entrance gets some frames to begin, so that the touch cuts short something already
        // running.
        run.Run.Frames(20);
        if (isTouched)
            run.Manager.Entrance.CutShort();
        run.Until(State.Battle);
        Assert.InRange(Time.Now - start, from, to);
    }

    /// <summary>
    /// The numbers at the end of the name decide, not the word before them. Stage3-5 gives area 3,
    /// written as 03, while Wave12-34 goes to group 34 under its own id. For stage 90001 the name
    /// 12-34 leads to area 12, but 12-70 to group 70.
    /// </summary>
    [Theory]
    [InlineData(304, "Stage3-5", "P_Area03:WaveStage3-5")]
    [InlineData(1234, "Wave12-34", "P_AreaGroup34:WaveStage12-34")]
    [InlineData(90001, "12-34", "P_Area12:WaveStage12-34")]      // special stages of the same numbers are in their area
    [InlineData(90001, "12-70", "P_AreaGroup70:WaveStage12-70")]
    public void A_stage_is_in_the_bundle_of_its_area_or_of_its_group(int stage, string name, string path)
    {
        using var run = new SmallBattle();
        run.Rules.Table("stagedatas", "id stage_prefab1", $"{stage} '{name}");
        Assert.Equal(path, StageLoader.PathOf(stage));

        // A planned enemy may bring a place of its own, independent of the group.
        run.Rules.Table("random_stage_datas", "id enemy_id1 enemy_id2 wave_stage_id1 wave_stage_id2", $"{stage} 5 {SmallBattle.EnemyId} '1-1 '9-9");
        Assert.EndsWith(":WaveStage9-9", StageLoader.PathOf(stage));
        // With no waves planned there is no enemy to look up, and the path falls back to the name
        // in the stage table.
        run.Record.waveDatas = [];
        Assert.Equal(path, StageLoader.PathOf(stage));
    }

    /// <summary>
    /// EventStage and DamageTrial cost the 300 once, 1000 - 300 = 700, although Start is called
    /// twice. The other two kinds ignore the price even though it is set.
    /// </summary>
    [Theory]
    [InlineData(BattleType.EventStage, 700)]
    [InlineData(BattleType.DamageTrial, 700)]
    [InlineData(BattleType.NormalBattle, 1000)]
    [InlineData(BattleType.FrontierOneTime, 1000)]
    public void An_event_stage_is_paid_once(BattleType type, long left)
    {
        using var run = new SmallBattle();
        (run.User.Gold, run.State.eventStagePrice, run.State.SelectBattleType) = (1000, 300, type);
        run.Start();
        run.Start();
        Assert.Equal(left, run.User.Gold);
    }

    /// <summary>
    /// Kind 1 takes the puzzle bonuses 11 to 16, kind 2 puts the power bonus 7 in the first place
    /// and sets the limits 50 and 90, and kind 3 takes the technique bonuses 21 to 26. Kind 5
    /// combines them: technique bonuses, limits, and the puzzle values for the pieces of the boss.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, "11,12,13,14,15,16", "0,0,0,0,0,0")]
    [InlineData(2, 50, 90, "7,0,0,0,0,0", "0,0,0,0,0,0")]
    [InlineData(3, 0, 0, "21,22,23,24,25,26", "0,0,0,0,0,0")]
    [InlineData(5, 50, 90, "21,22,23,24,25,26", "11,12,13,14,15,16")]
    public void The_frontier_rates_what_the_kind_of_its_stage_asks_for(int type, int from, int to, string bonuses, string bossPieces)
    {
        using var run = new SmallBattle();
        // Puzzle and technique columns alternate, so the cells below must run 11 21 12 22 and so
        // on. Sorting one without the other would mix the two lists.
        var columns = string.Concat(Enumerable.Range(1, 6).Select(i => $" puzzle_bonus_{i} tec_bonus_{i}"));
        run.Rules.Table("mst_frontier_stagedatas", "id stage_type base_val atk_min atk_max pow_bonus" + columns,
            $"{SmallBattle.StageId}01 {type} 3 50 90 7 11 21 12 22 13 23 14 24 15 25 16 26");
        run.State.SelectBattleType = BattleType.FrontierStage;
        run.Start();
        var battle = run.Record;
        Assert.Equal((3, from, to), (battle.FrontierStageSweetsBaseVal, battle.FrontierPowerStageLowerLimit, battle.FrontierPowerStageUpperLimit));
        // A missing list would be joined to an empty text and fail, because six zeros are expected
        // where a kind has no boss pieces.
        Assert.Equal((bonuses, bossPieces),
            (string.Join(',', battle.FrontierStageBonusList!), string.Join(',', battle.FrontierBossZuboBonusList ?? [])));
    }

    [Fact]
    public void Donuts_are_as_strong_as_both_princesses_make_them()
    {
        using var run = new SmallBattle();
        run.Rules.Table("mst_princess_datas", "id pow_type sub_pow_type sub_pow_param", "40 17 0 0", "41 17 0 0");
        run.Rules.Table("itemdatas", "id rank power_lv2 power_lv3", "40 1 5 6", "41 1 11 12");
        run.Rules.Own(40, level: 2);
        run.User.CharaInfo!.princessItemId = 40;
        run.Record.friendInfo = new() { charaLevel = 0, princessItemId = 41, princessItemLv = 3 };
        run.Start();
        run.Until(State.Battle);
        // The player's dress at level 2 gives 5 and the friend's at level 3 gives 12. Together
        // that is 17, which appears as a rate of 1.7.
        Assert.Equal(1.7f, run.Manager.GetDressDonutPoweUpRate());

        // The next friend wears nothing.
        run.Record.friendInfo = null;
        run.User.CharaInfo.princessItemId = 0;
        // Entering Init works the rate out again. Without that the 1.7 of the last battle would
        // carry over to one in which nobody wears such a dress.
        run.Manager.changeBattleState(State.Init);
        Assert.Equal(1, run.Manager.GetDressDonutPoweUpRate());
    }
}
