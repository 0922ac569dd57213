/*
 * Checks how a stage is filled from the battle plan and how its waves and background are shown.
 * The loading tests follow one order: tables and plan first, then Enter, then Load, after which
 * the units are read from the battle's lists. The tests of drawing and tinting need no loading and
 * work on the entered QorWaveStage, where timed changes show only as the run moves on. The last
 * test uses a camera run and a background manager without any stage.
 */
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Game.Tests.Battle;

public class StageTests
{
    /// <summary>
    /// Enemy 7 shows how the tables combine: hp 200 x 5 from the magnification table = 1000, scale
    /// 150 becomes 1.5 and level 12 fills the "Lv.%d" text. The figures come from the columns that
    /// end in rank3.
    /// </summary>
    [Fact]
    public void Planned_enemies_come_to_their_places_as_the_stage_level_wants_them()
    {
        using var run = new StageRun();
        run.Rules.Table("enemys", "id enemy_name scale lv_rank3 hp_rank3 atk_rank3 def_rank3 parts_hp_01_rank3 attribute_type undead_flag rare",
            "7 P_Moth 150 12 200 30 4 50 2 1 3", "8 P_Moth 100 1 10 1 1 0 0 0 1");
        run.Rules.Table("longtype_hp_enemys", "id hp_magnification_rank3", "7 5");
        // The two texts are lists split at "$" and matched by position, so enemy 8 gets 77 hp
        // instead of the 10 in its table row. Enemy 7 isn't listed and keeps its own.
        run.Rules.Text(800001500, "8$9");
        run.Rules.Text(800001501, "77$99");
        (run.Plan.GetEnemyPopInfo(0, 3)!.enemyID, run.Plan.GetEnemyPopInfo(0, 4)!.enemyID) = (7, 8);
        var place = run.Enter(wave =>
        {
            wave.Child("First").At(4, 2, 6).With<QorPutEnemy2>(put => put.popID = 3);
            // The same one again: only the first place counts.
            wave.Child("Second").At(0, 0, 9).With<QorPutEnemy2>(put => put.popID = 3);
            wave.Child("Third").At(0, 5, 12).With<SphereCollider>(ball => ball.Radius = 2);
            wave.Transform.Find("Third")!.Object.With<QorPutEnemy2>(put => put.popID = 4);
            // No enemy is planned for place 5, so it has to stay empty without disturbing the
            // others.
            wave.Child("Nobody").With<QorPutEnemy2>(put => put.popID = 5);
        });

        run.Load(place.GetStageScr(0));

        // The names hold the wave, counted from one, and the popID. Two entries also prove that
        // the repeated place 3 made no second moth.
        Assert.Equal(["enemy_1_3", "enemy_1_4"], run.Battle.enemyUnits.Select(unit => unit.Name));
        var moth = (QorEnemyBattleController2)run.Battle.enemyUnits[0];
        Assert.Equal((3, 7, 12, 1000, 30, 4), (moth.popID, moth.popEnemyID, moth.level, (int)moth.hpPower, (int)moth.atkPower, (int)moth.defPower));
        Assert.Equal((AttributeType.Choki, UnitFeature.Enemy | UnitFeature.Undead, "Lv.12", 3),
            (moth.attributeType, moth.unitFeature, moth.GetCharacterName(), moth.GetRare()));
        // Units stand in the plane of the battle: the place has x 4, but the moth gets x 0 and
        // keeps y and z.
        Assert.Equal((new(0, 2, 6), 1.5f), (moth.Transform.Position, moth.Transform.LocalScale.X));
        Assert.Equal(-1, moth.Transform.Forward.Z, 0.001);
        var other = run.Battle.enemyUnits[1];
        Assert.Equal((77, 0), ((int)other.hpPower, (int)other.Transform.Position.X));
        // With a ball on its place, the enemy appears on the ball's surface, 2 from the middle.
        Assert.Equal(2, Vector3.Distance(new(0, 5, 12), other.Transform.Position), 0.001);
    }

    /// <summary>
    /// Enemy and place match the hunt's table row in both cases, so the level alone decides: 0
    /// makes no boss, 5 does.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(5, true)]
    public void Whoever_is_hunted_is_a_boss(int level, bool isBoss)
    {
        using var run = new StageRun();
        run.Rules.Table("enemys", "id enemy_name scale rare", "7 P_Moth 100 0");
        run.Rules.Table("mst_subjugation_enemys", "id enemyid_1 enemypos_1", "1234 7 3");
        run.Rules.State.Hunt = new(1234, level);
        run.Plan.GetEnemyPopInfo(0, 3)!.enemyID = 7;
        run.Load(run.Enter(wave => wave.Child("Place").With<QorPutEnemy2>(put => put.popID = 3)).GetStageScr(0));

        var moth = (QorEnemyBattleController2)run.Battle.enemyUnits.Single();
        Assert.Equal((isBoss, isBoss), (moth.bossEnemy, moth.IsBoss()));
    }

    /// <summary>
    /// One A coin and two B coins are spread over four places, so one place stays empty. The heart
    /// is left out at the Ultimate rank and when the stage is loaded again.
    /// </summary>
    [Theory]
    [InlineData(BattleRankType.Normal, false, 3, 1)]
    [InlineData(BattleRankType.Ultimate, false, 3, 0)]
    [InlineData(BattleRankType.Normal, true, 2, 0)]
    public void Coins_and_items_lie_where_nobody_has_taken_them(BattleRankType rank, bool again, int coins, int items)
    {
        using var run = new StageRun();
        run.Battle.BattleRules.Rank = rank;
        var wave = run.Plan.GetWaveData(0)!;
        (wave.stageCoinCountA, wave.stageCoinCountB) = (1, 2);
        // This is the record of an earlier visit: the A coin has been taken and one place never
        // had any, which leaves two B coins to put down.
        if (again)
            wave.coinList = [StageCoin.GetA, StageCoin.TypeB, StageCoin.None, StageCoin.TypeB];
        var place = run.Enter(stage =>
        {
            for (var i = 0; i < 4; i++)
                stage.Child("Coin").With<QorPutCoin2>();
            stage.Child("Item").With<QorPutItem2>(put => (put.putItemType, put.stageItemAssetPath) = (StageItem.HeartItem, "P_Common:Heart"));
        });

        run.Load(place.GetStageScr(0), again);

        Assert.Equal((coins, items), (run.Battle.coinUnits.Count, run.Battle.itemUnits.Count));
        var places = run.Battle.coinUnits.Cast<QorCoinBattleController2>().Select(coin => coin.coinIndex);
        // Each coin's index has to lead to an entry that still holds a coin, so that picking it up
        // marks the right one.
        Assert.All(places, i => Assert.True(wave.coinList![i] is StageCoin.TypeA or StageCoin.TypeB));
    }

    /// <summary>
    /// Enemy 9 is planned for place 10, which the stage lacks, while enemy 7 has its place. The
    /// three lists then name wave 1, counted from one, place 10 and enemy 9.
    /// </summary>
    [Fact]
    public void A_planned_enemy_without_a_place_is_reported()
    {
        using var run = new StageRun();
        (run.Plan.GetEnemyPopInfo(0, 1)!.enemyID, run.Plan.GetEnemyPopInfo(0, 10)!.enemyID) = (7, 9);
        var stage = run.Enter(wave => wave.Child("Put").With<QorPutEnemy2>(put => put.popID = 1)).GetStageScr(0);
        List<int> waves = [], pops = [], enemies = [];
        Assert.True(stage.CheckNotEnemyError(waves, pops, enemies));
        Assert.Equal([1, 10, 9], [.. waves, .. pops, .. enemies]);
    }

    /// <summary>
    /// Wave 1 is the present one. With ArtDraw its neighbours 0 and 2 keep their scenery but not
    /// their enemy places, and waves further off are hidden altogether. AllOff hides the neighbours
    /// too.
    /// </summary>
    [Theory]
    [InlineData(QorWaveStage.SideDrawType.ArtDraw, "art ALL art off off")]
    [InlineData(QorWaveStage.SideDrawType.AllOff, "off ALL off off off")]
    public void Beside_the_present_wave_only_scenery_is_drawn(QorWaveStage.SideDrawType sides, string shown)
    {
        using var run = new StageRun();
        Action<SceneObject> wave = o =>
        {
            o.Child("House").Child("Door").Off();
            o.Child("Put").With<QorPutEnemy2>().Object.Child("Sleeper").Off();
            o.Child("TopRank").With<QorStageObjectChanger>(part => part.visibleType = QorStageObjectChanger.VisibleType.UltimateOnly);
        };
        var place = run.Enter(wave, wave, wave, wave, wave);
        place.sideDrawType = sides;
        place.SetBattleRank(BattleRankType.Normal);
        // Wave 0 is shown in full first, so going on to wave 1 has to reduce it again and not
        // merely leave it alone.
        place.ActiveWave(0);
        place.ActiveWave(1);

        // "Put" stands for the enemy places and "House" for scenery; which of them is active tells
        // how much of a wave is drawn.
        Assert.Equal(shown, string.Join(' ', place.waveStages.Select(stage =>
            !stage.Object.Active ? "off"
                : stage.Transform.Find("Put")!.Object.Active ? "ALL" : stage.Transform.Find("House")!.Object.Active ? "art" : "?")));
        // What hides of itself waits for its moment.
        Assert.All(place.waveStages,
            stage => Assert.All(["TopRank", "House/Door", "Put/Sleeper"], part => Assert.False(stage.Transform.Find(part)!.Object.ActiveSelf)));
    }

    [Fact]
    public void A_tint_waits_until_the_fade_before_it_is_gone()
    {
        using var run = new StageRun();
        var place = run.Enter(wave =>
        {
            Paint(wave.Child("House"));
            Paint(wave.Child("Hill_bg"));
            Paint(wave.Child("Floor_NoFade"));
        });
        // The renderers come in the order in which the children were made, and the later checks
        // rely on it: house, hill, floor.
        var (parts, red) = (place.GetAllBelow<MeshRenderer>(), new Color(1, 0, 0));

        place.StartBgValueAnimation(1, QorAvatarManager.BgShaderType.Transparent, 1, 0.4f, Color.White, 0, EaseType.linear);
        run.Rules.Run.Seconds(0.2f);
        // Half of the 0.4 seconds has passed, so about half of the alpha is left.
        Assert.Equal(0.5f, parts[0].Material!.Color.A, 0.1);
        run.Rules.Run.Seconds(0.5f);
        // Once faded, the house is no longer drawn at all. The names ending in "_bg" and "_NoFade"
        // keep the other two out of the fade.
        Assert.Equal([false, true, true], parts.Select(part => part.Enabled));

        place.StartBgValueAnimation(2, QorAvatarManager.BgShaderType.Ambient, 1, 0.1f, red, 0, EaseType.linear);
        // The former fade has no effect any more.
        place.EndBgValueAnimation(1, 0, 0, EaseType.linear);
        run.Rules.Run.Seconds(0.15f);
        // The red tint takes only 0.1 seconds itself, so its absence after 0.15 shows that it is
        // waiting for the house to come back.
        Assert.NotEqual(red, Shader.GlobalColor("_BgCol"));
        run.Rules.Run.Seconds(0.3f);
        Assert.Equal([true, true, true], parts.Select(part => part.Enabled));
        Assert.Equal(red, Shader.GlobalColor("_BgCol"));

        // Taken back before any of it was to be seen: the next one must not wait for ever.
        place.EndBgValueAnimation(0, 0, EaseType.linear);
        run.Rules.Run.Frames(2);
        place.StartBgValueAnimation(3, QorAvatarManager.BgShaderType.Transparent, 1, 1, Color.White, 5, EaseType.linear);
        // This replaces animation 3 at once, before a frame has passed.
        place.StartBgValueAnimation(4, QorAvatarManager.BgShaderType.Ambient, 1, 0, new(0, 1, 0), 0, EaseType.linear);
        run.Rules.Run.Seconds(0.5f);
        Assert.Equal(new Color(0, 1, 0), Shader.GlobalColor("_BgCol"));

        // Every part gets a material of its own, so the alpha of one says nothing about the
        // others.
        static void Paint(SceneObject o) => o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [new(Shader.Find("Paper/Layer")!)]);
    }

    /// <summary>
    /// The hill follows half of the camera's way along z: 10 + 0.5 x 10 = 15. The camera's x of 50
    /// and y of 5 must not move it.
    /// </summary>
    [Fact]
    public void The_background_drifts_with_the_camera_and_looks_like_its_rank()
    {
        using var field = new CameraRun();
        Material plain = new(Shader.Find("Paper/Layer")!), night = new(Shader.Find("Paper/Layer")!);
        var template = Author.Template("Back", o =>
        {
            var hill = o.Child("Hill").At(0, 1, 10);
            hill.With<MeshRenderer>(renderer => renderer.SharedMaterials = [plain]);
            o.With<QorBGManager>(manager =>
            {
                (manager.BG, manager.BGMoveVal) = ([hill], [0.5f]);
                manager.changeMaterialInfos = [new() { materialTypeA = plain, ultimateTypeA = night }];
            });
        });
        template.Prepare();
        var back = Objects.Instantiate(template)!.Get<QorBGManager>()!;
        var hill = back.BG[0]!;
        field.Camera.Transform.Position = new(50, 5, 10);
        field.Frames(1);
        Assert.Equal(new(0, 1, 15), hill.Transform.Position);

        back.ChangeBGMaterial(QorBGManager.BGMaterialType.TypeA, BattleRankType.Technical);
        // Only an Ultimate material is given beside the plain one, so the Technical rank stays
        // with the plain one.
        Assert.Same(plain, hill.Get<MeshRenderer>()!.SharedMaterial);
        back.ChangeBGMaterial(QorBGManager.BGMaterialType.TypeA, BattleRankType.Ultimate);
        Assert.Same(night, hill.Get<MeshRenderer>()!.SharedMaterial);
    }
}
