/*
 * Checks how the battle manager lists its units and swaps one for another, and also how it picks
 * the stage music and whether a party may start at all. xUnit makes a new object of this class for
 * each test, so each has its own SmallBattle, which Dispose ends. Tests that need a party in play
 * call Start and then Until(State.Battle) before they touch playerUnits; the others work on the
 * manager or the tables directly. Unit makes units that belong to no list until a test adds them.
 */
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>The lists of units, and the units that replace others in them.</summary>
public sealed class BattleUnitTests : IDisposable
{
    readonly SmallBattle run = new();

    QorBattleManager Battle => run.Manager;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Units_are_listed_by_kind_and_enemies_add_to_the_wave()
    {
        // The objects are checked further down to hang below battleObjectsNode, so the field gets
        // its node before the first is added.
        Battle.Field.Node = new SceneObject("Objects").Transform;
        var wolf = Unit<QorEnemyBattleController2>("wolf");
        wolf.SetStatus(1, 120, 1, 1, 0, 0, 0);
        var rock = new SceneObject("rock");
        Battle.AddBattleObject(rock, UnitType.Gimmick);
        Battle.AddBattleObject(wolf.Object, UnitType.Enemy);
        // A null object is let pass: it neither throws nor counts, so three calls for enemies
        // leave two in the list.
        Battle.AddBattleObject(null, UnitType.Enemy);
        // Reads the hit points from the snapshot.
        Battle.TakenUp.IsLoading = true;
        // This one gets no SetStatus. The wave total stays at the 120 of the first wolf, while the
        // list of enemies still grows.
        var old = Unit<QorEnemyBattleController2>("old wolf");
        Battle.AddBattleObject(old.Object, UnitType.Enemy);

        // The rock was added as a gimmick but carries no battle controller. It is hung on the node
        // like the others, yet gimmickUnits stays at 0.
        Assert.Equal(((long)120, 2, 0), (run.Record.GetWaveData(0)!.totalHp, Battle.enemyUnits.Count, Battle.gimmickUnits.Count));
        Assert.All([rock, wolf.Object, old.Object], added => Assert.True(added.Transform.Parent == Battle.battleObjectsNode));
        Assert.Equal((UnitType.Enemy, CharaMode.Enter), (wolf.myUnitType, wolf.GetNowMode()));
    }

    /// <summary>
    /// The new form takes over the mode of the old one, with RouletteWait as the exception here: it
    /// becomes Standby. Dead stays Dead, so changing form does not revive.
    /// </summary>
    [Theory]
    [InlineData(CharaMode.TapSkill, CharaMode.TapSkill)]
    [InlineData(CharaMode.SecondSkill, CharaMode.SecondSkill)]
    [InlineData(CharaMode.RouletteWait, CharaMode.Standby)]
    [InlineData(CharaMode.Dead, CharaMode.Dead)]
    public void A_unit_goes_on_in_the_form_that_it_takes(CharaMode was, CharaMode becomes)
    {
        run.Start();
        run.Until(State.Battle);
        var before = (QorPlayerBattleController2)Battle.playerUnits[0];
        var after = (QorPlayerBattleController2)run.MakeMember("playerT");
        run.Run.Frames(1);
        before.SetNowMode(was);
        before.AddFeature(UnitFeature.InvalidInstantDeath);
        // The old form is made the shooter, so that the swap has to hand over nowShotPlayer as
        // well as the place in the list.
        Battle.Field.Shooter = before;
        Battle.SetupTransformPlayer(before, after, false, "", 0);

        // The new form stands at index 0, where the old one was, and npc_24 keeps its place behind
        // it.
        Assert.Equal(["playerT", "npc_24"], Battle.playerUnits.Select(unit => unit.Name));
        Assert.True(Battle.nowShotPlayer == after && after.CheckFeature(UnitFeature.InvalidInstantDeath));
        Assert.Equal((becomes, CharaMode.Transform, true, false),
            (after.GetNowMode(), before.GetNowMode(), after.Object.Active, before.Object.Active));

        // A unit outside the party has no place to give.
        Battle.SetupTransformPlayer(before, (QorPlayerBattleController2)run.MakeMember("playerX"), false, "", 0);
        // The first swap took this unit out of playerUnits, so the second finds no index for it,
        // and playerX must not get in.
        Assert.Equal("playerT", Battle.playerUnits[0].Name);
    }

    [Fact]
    public void The_friend_is_known_by_name_in_both_forms()
    {
        // Both names begin with "friend", and friend2 comes first. A search that took the first
        // such name would return the wrong unit.
        Battle.playerUnits.AddRange([Unit<QorPlayerBattleController2>("friend2"), Unit<QorPlayerBattleController2>("friendT")]);
        Assert.Equal("friendT", Battle.GetFriendBattleController()!.Name);
        // Null gives -1 instead of throwing, the same kind of answer as a list's IndexOf.
        Assert.Equal((1, -1), (Battle.SearchPlayerUnitIndex(Battle.playerUnits[1]), Battle.SearchPlayerUnitIndex(null)));
    }

    [Fact]
    public void Some_weapons_bring_their_own_music()
    {
        run.Start();
        run.Until(State.Battle);
        var (wave, hero) = (Battle.nowStageScr!, run.User.CharaInfo!);
        wave.bgmAssetName = "P_Field";
        hero.weaponItemId = 31;
        // Pairs of weapon and music, with $ between them. The entry of weapon 31 has a third part
        // and is not used, so the wave's own P_Field plays; the plain pair of weapon 32 gives
        // P_Horn.
        run.Rules.Text(800002085, "30:P_Harp$31:P_Drum:x$32:P_Horn");
        Assert.Equal("P_Field", Play());
        hero.weaponItemId = 32;
        Assert.Equal("P_Horn", Play());
        // A list of stages, again with $ between them. This stage is in it, so the wave's music
        // comes back although weapon 32 is still worn.
        run.Rules.Text(800002086, $"5${SmallBattle.StageId}");
        Assert.Equal("P_Field", Play());
        wave.bgmAssetName = "";
        Assert.Equal("P_Field", Play());

        // Starts the music anew each time, because changes to the weapon, the wave and the texts
        // are to show in the next Play.
        string? Play()
        {
            Battle.Music.Play(0);
            return Battle.Music.Playing;
        }
    }

    /// <summary>
    /// Each case spoils one thing in a party that is otherwise good; the first spoils nothing and
    /// proves that the tables below are enough.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("an empty place in the party", false)]
    [InlineData("a member without a level", false)]
    [InlineData("a weapon that was sold", false)]
    [InlineData("a level that there is not", false)]
    [InlineData("a helper of an unknown job", false)]
    public void Nobody_fights_with_what_there_is_not(string fault, bool isGood)
    {
        // Level 600 has a row of its own, so the refusal of a hero of level 600 can't come from a
        // missing row.
        run.Rules.Table("levelups", "id add_atk_1 add_atk_24 add_atk_25 add_atk_26 add_atk_27", "1 1 1 1 1 1", "10 1 1 1 1 1", "600 1 1 1 1 1");
        // Weapon 50 is a known item that is never owned here, so only the lack of ownership tells
        // it from 31.
        run.Rules.Table("itemdatas", "id rank", "31 1", "50 1");
        int[] party = [24, 25, 26, 27];
        foreach (var job in party)
            run.Rules.Own(job, level: 1);
        run.Rules.Own(31);
        var hero = run.User.CharaInfo!;
        (hero.partyNpcIds, hero.weaponItemId) = (party, 31);
        var helper = run.Record.friendInfo = new() { charaJob = 24, charaLevel = 10 };
        switch (fault)
        {
            case "an empty place in the party":
                party[3] = 0;
                break;
            case "a member without a level":
                // Owns 27 a second time; this level of 0 has to win over the 1 from the loop
                // above.
                run.Rules.Own(27, level: 0);
                break;
            case "a weapon that was sold":
                hero.weaponItemId = 50;
                break;
            case "a level that there is not":
                hero.charaLevel = 600;
                break;
            case "a helper of an unknown job":
                // The levelups table has columns for jobs 1 and 24 to 27, and none for 99.
                helper.charaJob = 99;
                break;
        }
        Assert.Equal(isGood, StartCheck.IsPartyValid());
    }

    T Unit<T>(string name) where T : QorBattleController2
    {
        var unit = run.Run.Make<T>();
        unit.Object.Name = name;
        return unit;
    }
}
