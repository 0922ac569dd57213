/*
 * Builds the skill templates for three games of chance (drum reels, a wheel and cards) and sets up
 * the controllers and bodies that play them. Each game has two halves that meet only through
 * names: one method yields templates, another writes those names into a controller, so a name
 * changed in one half has to change in the other. For the reels, a knack spawns the machine, the
 * machine calls small event skills while it turns, and the result leads to a numbered prize skill.
 * The wheel and the cards instead take sets of skills built by CompanionSkills.Again. The tables
 * of kinds, prizes and coins are read by position, so their order carries meaning.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Hud;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Animation;
using Key = Vantoria.Content.Skills.SkillScore.Key;
using Machine = Vantoria.Game.Battle.Families.Trades.QorSlotBattleController2;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Reels and cards, which show a result that was drawn before the battle.</summary>
internal static class Luck
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Seconds in which the reels come, and leave.</summary>
    const float In = .22f, Out = .2f;

    /// <summary>Prizes by result, from 1 on: one falls on each foe. The last result wins nothing.</summary>
    static readonly string[] prizes = ["Copper prize", "", "Copper ball 0", "Copper ball 1", "Copper ball 2", "Copper ball 3", "Copper"];
    /// <summary>
    /// Read like the list above: the entry at index i belongs to result i + 1, so "Petal prize 1"
    /// at index 3 builds Prize4, Falls4 and Falls4Shown. An empty entry builds no template at all,
    /// hence no controller field may name that number. Here these are 2, 3 and 6; with the plain
    /// prizes it is only 2.
    /// </summary>
    static readonly string[] flowerPrizes = ["Petal prize 0", "", "", "Petal prize 1", "Petal prize 2", "", "Copper"];

    /// <summary>
    /// More than a loop count: the spacing in Drum centres exactly three drums, and the stop times
    /// there hold three entries each. Change them together.
    /// </summary>
    const int Drums = 3;

    /// <summary>In one prize, by skill level. Where only boxes and coins are won, there are fewer boxes in it.</summary>
    public static int[] ThingsWon => [2, 4, 6, 8, 10];

    /// <summary>
    /// Half of ThingsWon at each level. The first entry is level 1, and each read makes a new
    /// array, so a change to one result does not reach the next reader.
    /// </summary>
    public static int[] BoxesWon => [1, 2, 3, 4, 5];

    /// <summary>
    /// The number in the text comes from Drums, so the words follow the machine that is built.
    /// </summary>
    public static readonly Knack SpinsReels = new(Words.Around(("{0} reels decide the prize; a tap stops them.", "{0}つのリールで賞品が決まる。タップで止まる。"), Drums))
    {
        // Spawns the machine that Drum builds under the name "Reels". The two names have to agree.
        Adds = (skill, unit) => skill.At<QorSkillSpawnElement2>(.1f, reels => reels.spawnAssetNames = [Wards.Own(unit, "Reels")]),
    };

    /// <summary>
    /// Gives each result the name of its prize skill. PrizeOf only makes the name; the template
    /// itself must come from Reels or FlowerReels for the same unit.
    /// </summary>
    public static void Spins(QorGamblerPlayerBattleController2 unit, UnitDef who)
    {
        // One assignment turns both off. SpinsFlowers counts on this and turns the second on again
        // afterwards.
        unit.useFlight = unit.Girls.enabledGirlsSystem = false;
        unit.slotDropNum = ThingsWon;
        (unit.skillNameRoyalBox, unit.skillNameWeponFever, unit.skillNameDressFever) =
            (PrizeOf(who, GamblerSlotType.ROYAL_BOX), PrizeOf(who, GamblerSlotType.WEPON_FEVER), PrizeOf(who, GamblerSlotType.DRESS_FEVER));
        unit.skillNameAcceFever = PrizeOf(who, GamblerSlotType.ACCESORY_FEVER);
        unit.skillNameGoodsFever = PrizeOf(who, GamblerSlotType.GOODS_FEVER);
        (unit.skillNameGoldenTime, unit.skillNameOhMyGod) = (PrizeOf(who, GamblerSlotType.GOLDEN_TIME), PrizeOf(who, GamblerSlotType.OH_MY_GOD));
    }

    /// <summary>More results win nothing here, but the others win boxes.</summary>
    public static void SpinsFlowers(QorGamblerPlayerBattleController2 unit, UnitDef who)
    {
        // Has to come first: it turns the girls system off and fills skillNameOhMyGod, and both
        // lines below build on that.
        Spins(unit, who);
        unit.Girls.enabledGirlsSystem = true;
        // Both results borrow the name of a third one instead of their own, because flowerPrizes
        // leaves gaps where no prize template would be found.
        unit.skillNameWeponFever = unit.skillNameGoodsFever = unit.skillNameOhMyGod;
    }

    public static void WinsFlowers(SceneObject body) => body.With<QorGamblerGirlsPlayerBodyData>(wins =>
    {
        // BoxesWon is read once here, so the three box counts are given one and the same array. At
        // level 3 that means 3 boxes of a kind, against 6 crowns from the line below.
        wins.m_PlatinumBoxDropCountsBySkillLevel = wins.m_RedBoxDropCountsBySkillLevel = wins.m_WoodBoxDropCountsBySkillLevel = BoxesWon;
        wins.m_CrownDropCountsBySkillLevel = ThingsWon;
    });

    /// <summary>
    /// Goes with Spins; the flower list goes with SpinsFlowers. A unit with the wrong pair would
    /// name prizes that were never built.
    /// </summary>
    public static IEnumerable<Template> Reels(UnitDef unit) => Reels(unit, prizes);

    public static IEnumerable<Template> FlowerReels(UnitDef unit) => Reels(unit, flowerPrizes);

    /// <summary>All that follows a spin.</summary>
    static IEnumerable<Template> Reels(UnitDef unit, string[] prizes) =>
    [
        Drum(unit),
        Sounds("Stops", "P_SE_Coin_1"), Sounds("Wins", "P_SE_Star_2"), Sounds("Wonder", "P_SE_Gift_Ring"), Sounds("Loses", "P_SE_Debuff"),
        SkillKit.Skill("Rolls", 8, skill => skill.Every<QorSkillSlotSoundElement2>(.09f, 60, 0, reel =>
            (reel.audioName, reel.audioVolume, reel.playMode) = ("P_SE_Coin_1", .25f, QorSkillSlotSoundElement2.PlayMode.SE_SHORT_LOOP))),
        SkillKit.Skill("Pops", .5f, skill => skill.Shows(0, "Spark")),
        .. prizes.Index().Where(prize => prize.Item != "").SelectMany(prize => Prize(unit, prize.Index + 1, prize.Item)),
        SkillKit.Skill("Prize8", .7f, skill =>
        {
            // The losing result is written by hand, as both prize lists end at seven. An eighth
            // entry in either list would build a second Prize8.
            skill.Face(0, QorAvatar.LooksType.Hurt, .7f);
            skill.Shows(0, "Puff", Middle);
        }),
    ];

    /// <summary>
    /// The number in the name is the value of the enum member, so 3 gives "Prize3", which the list
    /// fills from index 2. Renumbering the enum would move every prize.
    /// </summary>
    static string PrizeOf(UnitDef unit, GamblerSlotType result) => Wards.Own(unit, "Prize" + (int)result);

    static Template Sounds(string name, string sound) => SkillKit.Skill(name, .35f, skill => skill.Sound(0, sound));

    /// <summary>Rains on the foes, wherever the throw has carried its owner while the reels turned.</summary>
    static Template[] Prize(UnitDef unit, int result, string thing) =>
    [
        SkillKit.Skill("Prize" + result, 1, skill =>
        {
            // Only the winner's pose and the throw happen in this skill. The damage is done by the
            // Falls skill that it brings forth.
            skill.Face(0, QorAvatar.LooksType.Joy, 1);
            skill.Motion(0, "attack2");
            skill.Every<QorSkillAreaTargetElement2>(.08f, 4, 0, sky =>
            {
                sky.areaLength = SkillKit.WholeField;
                // The chain for result 3 runs Prize3, Falls3, Falls3Shown. All links are built in
                // this one list and share the number, so none can be left out or renamed alone.
                sky.generateSkillAssetNames = [Wards.Own(unit, "Falls" + result)];
            });
        }, skill => (skill.hitEnemy, skill.intervalTime) = (true, .8f)),
        SkillKit.Skill("Falls" + result, .8f, skill =>
        {
            // Kept for .7 seconds, the same length that the score below plays.
            skill.Keeps(Wards.Own(unit, $"Falls{result}Shown"), .7f).offsetX = 7;
            // The blow falls at the moment when the score brings the thing down to height .8, so
            // that sight and damage meet. Both take the time from CompanionSkills.Falling.
            skill.Strikes(CompanionSkills.Falling, 1, .22f, CommonSkills.Scratched, CommonSkills.Scratched).GrowsWithOwner();
        }, skill => skill.hitEnemy = true),
        SkillKit.Effect($"Falls{result}Shown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // Keys are time, x, height, size and turn. The thing drops from 6 to .8, bounces to
            // 1.5 at .45, lands again at .58 and shrinks to nothing by .66, just before the score
            // ends. Falling has to stay below .45, or the keys are out of order.
            score.Piece("Thing", thing, .7f, [new(0, 0, 6, 1), new(CompanionSkills.Falling, 0, .8f, 1, 0, .8f), new(.45f, .2f, 1.5f, 1, 30),
                new(.58f, .4f, .8f, 1, 50),
                new(.66f, .4f, .8f, 0, 50)]);
            score.Play(.7f);
        }),
    ];

    /// <summary>Three drums in a box, before the eye.</summary>
    static Template Drum(UnitDef unit) => Author.Template("Reels", o =>
    {
        // Moved by script alone: gravity would pull the machine away from where it is shown.
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        // The machine holds the clip player and the box is what its clips move. Thus the
        // controller can place the one while the clips shift the other.
        var machine = o.Child("Machine");
        var box = machine.Child("Box");
        SkillScore.Model(box, unit.Name.En + " box", 1);
        for (var i = 0; i < Drums; i++)
        {
            // Drums 0, 1 and 2 sit at -.62, 0 and .62. Axles count from 0 but bones from 1, so
            // Axle0 holds Bone_reel1. Offset and turn lie on the axle, which leaves the bone at
            // rest in its own space.
            var reel = box.Child("Axle" + i).At(0, 0, (i - 1) * .62f).Turned(0, -90, 0).Child($"Bone_reel{i + 1}");
            SkillScore.Model(reel, unit.Name.En + " drum", 1);
        }
        machine.With<ClipPlayer>(player =>
        {
            player.PlayAtStart = false;
            // The clips join without a jump, since the first ends at height 0, the second starts
            // and ends there, and the third leaves from there. On its way in, the box drops from
            // 2.4, dips to -.12 at .154 seconds and settles at .22.
            player.Clips =
            [
                Moves("01_in", In, WrapMode.Once, new(0, 0, 2.4f, .6f), new(In * .7f, 0, -.12f, 1.06f), new(In, 0, 0)),
                Moves("02_idle", 1, WrapMode.Loop, new(0, 0, 0), new(.5f, 0, .04f), new(1, 0, 0)),
                Moves("03_out", Out, WrapMode.Once, new(0, 0, 0), new(Out, 0, 2.6f, .6f)),
            ];
        });
        o.With<Machine>(reels =>
        {
            (reels.disableOutCheck, reels.slotTargetObjTrans) = (true, machine.Transform);
            (reels.slotPosH, reels.slotPosV, reels.slotBaseRot) = (new(0, .3f, 9), new(0, .07f, 9), new(0, 90, 0));
            (reels.slotScaleH, reels.slotScaleV) = (.235f, .61f);
            // A spin takes as long as any other skill.
            (reels.slotIdleWaitStopTime, reels.slotIdleWaitStopTime2, reels.slotOutWaitTime, reels.slotOutWaitTime2) = (.6f, .5f, .2f, .3f);
            (reels.reelStopTimeW, reels.reelStopTimeQ, reels.slotLoopEffectTimeDelay) = ([0, .25f, .3f], [0, .12f, .12f], .07f);
            (reels.slotLoopEffectRandomRangeMin, reels.slotLoopEffectRandomRangeMax) = (new(-1, 1.5f), new(5, 4));
            // The position in this list is the number of the event, so quiet events need an empty
            // entry to hold their place. The last number is 67; a higher one in EventOf would need
            // a longer range here.
            reels.eventSkillNames = [.. Enumerable.Range(0, 68).Select(EventOf)];
        });

        // The order of the arms matters: 2 and 32 also lie in the ranges for "Wins" and must be
        // caught before them. So 2 gives "Wonder", 3 gives "Wins", 8 gives "Loses" and 9 gives an
        // empty name.
        string EventOf(int index) => index switch
        {
            >= 20 and <= 23 => Wards.Own(unit, "Stops"),
            24 or 25 => Wards.Own(unit, "Rolls"),
            2 or 32 => Wards.Own(unit, "Wonder"),
            8 or 38 => Wards.Own(unit, "Loses"),
            (>= 1 and <= 7) or (>= 11 and <= 17) or (>= 31 and <= 37) or (>= 41 and <= 47) => Wards.Own(unit, "Wins"),
            (>= 51 and <= 57) or (>= 61 and <= 67) => Wards.Own(unit, "Pops"),
            _ => "",
        };

        // Borrows the score's keys but reads only their time, height and size: x stays 0 whatever
        // a key says. One size curve serves all three axes, so the box keeps its shape. Keys
        // without a size take the default of Key.
        static Clip Moves(string name, float seconds, WrapMode wrap, params Key[] keys) => new()
        {
            Name = name, Length = seconds, Wrap = wrap,
            Tracks =
            [
                new()
                {
                    // Looked up below the object that carries the player, so it has to match the
                    // name of the child made above.
                    Path = "Box",
                    Target = "position",
                    Curves = [Curve.Constant(0), Curve.Of([.. keys.Select(key => (key.Time, key.Y))]), Curve.Constant(0)],
                },
                new() { Path = "Box", Target = "scale", Curves = [.. Enumerable.Repeat(Curve.Of([.. keys.Select(key => (key.Time, key.Size))]), 3)] },
            ],
        };
    });

    public static readonly Knack StopsHerWheel =
        new(("Your kick stops her wheel: the better the result, the harder she strikes and the more coins fall.", "キックで花車が止まる：結果がよいほど強く攻撃し、コインも増える。"));

    /// <summary>
    /// Coins that she pays for a jackpot, for all of it, for something and for nothing: she has no more of them than others find on their way.
    /// </summary>
    static readonly long[] wheelCoins = [600, 120, 45, 5];

    public static void TurnsHerWheel(SceneObject body) => body.With<QorGekiChitoseBodyData>(wheel =>
    {
        // A kind face, and now and then a bold one.
        wheel.useRouletteList = [new() { rouletteType = 0, useRate = 650 }, new() { rouletteType = 1, useRate = 350 }];
        wheel.jackPotRate = 60;
        wheel.jackPotLimit = 1;
        // Runs from jackpot down to nothing, as does the list below: 600 stands beside 8, and 5
        // beside 1. Unlike ThingsWon this hands over the static array itself, so it must not be
        // written to.
        wheel.m_CoinDropValue = wheelCoins;
        wheel.m_CoinDropNum = [8, 5, 3, 1];
    });

    /// <summary>
    /// The four names are those that Wheels passes to Turns; each stands for a set of skills, not
    /// for one.
    /// </summary>
    public static void HasWheel(QorGekiChitoseBattleController unit, UnitDef who)
    {
        unit.RouletteLapTime = 1.6f;
        unit.RouletteNormalSkillNames = who.SkillNames("Small");
        unit.RouletteGoodSkillNames = who.SkillNames("Good");
        unit.RouletteExcellentSkillNames = who.SkillNames("Whole");
        unit.JackPotSkillNames = who.SkillNames("JackPot");
    }

    /// <summary>
    /// Each better result is both stronger and larger, from .9 and 1 for "Small" up to 2.2 and 1.5
    /// for "JackPot".
    /// </summary>
    public static IEnumerable<Template> Wheels(UnitDef unit)
    {
        return [.. Turns("Small", .9f, 1), .. Turns("Good", 1.25f, 1.15f), .. Turns("Whole", 1.7f, 1.3f), .. Turns("JackPot", 2.2f, 1.5f)];

        IEnumerable<Template> Turns(string name, float strength, float larger) => CompanionSkills.Again(unit, name, strength, larger, move =>
        {
            move.Fill();
            // All four results need this notice, so it stands before the early return that keeps
            // ring and sparks for the jackpot.
            move.Skill.At<QorSkillTimeNotifyElement>(.75f);
            if (name != "JackPot")
                return;
            move.Skill.Sound(.1f, "P_SE_Gift_Ring");
            move.Skill.Every<QorSkillParticleElement2>(.1f, 5, .3f, luck => luck.particleName = BattleEffects.Bundle + ":Spark").From(2, .5f);
        });
    }

    /// <summary>
    /// The number of cards is taken from the Hud that shows them, and the boxes by level from
    /// BoxesWon, so the words keep up with both.
    /// </summary>
    public static readonly Knack DealsCards =
        new(Words.Around(("You turn one of {0} cards: better ones win boxes.", "{0}枚の札から1枚をめくる。よい札なら宝箱。"), Hud.Cards.Number))
        {
            Tells = Knack.Part.Whom, Levels = (("{0} boxes for a better card", "よい札で宝箱{0}個"), BoxesWon),
        };

    public static readonly Knack LaysAllDown = new(("Then strikes all foes nearby hard.", "そのあと近くの敵をすべて強く攻撃。"));

    /// <summary>
    /// The index is the kind number that CardNames takes, and it also sets the power in Cards:
    /// strength 1.7, 1.95, 2.2 and 2.45, size 1.2, 1.28, 1.36 and 1.44. A new order would shift
    /// strength and names at once.
    /// </summary>
    static readonly string[] kinds = ["Normal", "Gold", "Platinum", "Black"];

    /// <summary>
    /// Players and others get the same skills throughout. Every name given here has its template in
    /// Cards.
    /// </summary>
    public static void Deals(QorEvolvedGamblerPlayerBattleController unit, UnitDef who)
    {
        (unit.cardPrefabName, unit.waitFadeOut) = (Hud.Cards.Name, .4f);
        // The cards that bring more are rare: they would not make up for fewer good ones.
        (unit.shinBlackCardRate, unit.shinPlatinumCardRate, unit.shinGoldCardRate) =
            (unit.blackCardRate, unit.platinumCardRate, unit.goldCardRate);
        unit.skillBeforeName = unit.skillBeforeNPCName = Wards.Own(who, "Shuffles");
        unit.skillAfterName = Wards.Own(who, "Bows");
        unit.arrivalSkillName = Wards.Own(who, "Comes");
        unit.selectSkillName = Wards.Own(who, "Turned");
        (unit.countDownSkillEffectNames, unit.countDownPosition) = ([Wards.Own(who, "Waits")], new(0, 2.4f, 0));
        unit.normalCardSkillNames = unit.normalNpcCardSkillNames = CardNames(who, 0);
        unit.goldCardSkillNames = unit.goldNpcCardSkillNames = CardNames(who, 1);
        unit.platinumCardSkillNames = unit.platinumNpcCardSkillNames = CardNames(who, 2);
        unit.blackCardSkillNames = unit.blackNpcCardSkillNames = CardNames(who, 3);
        // Only the gold skills are previewed, with one setting for each name in that set.
        unit.previewSkillSettings = unit.previewNpcSkillSettings = [.. CardNames(who, 1)
            .Select(name => new QorEvolvedGamblerPlayerBattleController.MilionairePreviewSkillSetting { skillName = name })];
    }

    /// <summary>He plays once in a wave, with all that he has: a blow for each kind of card.</summary>
    public static IEnumerable<Template> Cards(UnitDef unit) =>
    [
        .. kinds.Index().SelectMany(kind => CompanionSkills.Again(unit, kind.Item, 1.7f + .25f * kind.Index, 1.2f + .08f * kind.Index, move =>
        {
            // Sight, sound, quake and blow of the finish all hang on this one time, on top of what
            // Fill has already put into the skill.
            const float last = .8f;
            move.Fill();
            // All that the others do in later turns.
            move.Skill.Shows(last, "Knock", Middle);
            move.Skill.Sound(last, "P_SE_Star_2");
            move.Skill.Quake(last, .3f);
            move.Skill.Strikes(last, 5 * move.Reach, 1.5f * move.Power, move.StruckHard, move.StruckWeak).From(Middle);
        })),
        SkillKit.Skill("Shuffles", .5f, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Sound(.1f, "P_SE_Page");
        }),
        SkillKit.Skill("Bows", .6f, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Joy, .6f);
            skill.Shows(.35f, "Puff", Middle);
            skill.Sound(.35f, "P_SE_Whoosh_1");
        }),
        Sounds("Comes", "P_SE_Page"), Sounds("Turned", "P_SE_Star_1"),
        SkillKit.Skill("Waits", 5, skill =>
        {
            // Spark and tick share one rhythm, a second apart and five in number, which fills the
            // skill's length of 5. Change the three together.
            skill.Every<QorSkillParticleElement2>(1, 5, 0, coin => coin.particleName = $"{BattleEffects.Bundle}:Spark");
            skill.Every<QorSkillSoundElement2>(1, 5, 0, tick => tick.audioName = "P_SE_Count");
        }),
    ];

    /// <summary>More do not win anything in one battle.</summary>
    public static void HasTwelveCards(SceneObject body) => body.With<QorVadiroPlayerBodyData>(data => data.idatas = [12]);

    /// <summary>
    /// Takes 0 to 3, the places in kinds; another number throws.
    /// </summary>
    static string[] CardNames(UnitDef unit, int kind) => unit.SkillNames(kinds[kind]);
}
