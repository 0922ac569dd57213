using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Something that befalls a companion, or comes by chance.</summary>
/// <param name="Play">Called once for each side on which the foes stand. Returns what was seen, and whether it is as the words say.</param>
internal sealed record Fate(Func<FateScene, (string Seen, bool IsTrue)> Play)
{
    const int Times = 16;

    public const int Endless = int.MaxValue;

    /// <summary>The words speak of the weapon that is made for the companion.</summary>
    public bool IsOfOwnWeapon { get; init; }

    public EnemyDef? Foe { get; init; }

    /// <summary>What the companion has at first is needed, or gone afterwards.</summary>
    public bool TakesNewBattle { get; init; }

    /// <summary>Whoever strikes it is struck.</summary>
    public static Fate Answers(Odds odds, bool isOfGreat = false) => new(scene => odds.Of(Count(scene, Times, () =>
    {
        if (isOfGreat)
            scene.Foe.rare = (byte)QorBattleHpGUI.RareType.Boss;
        FateScene.Strike(scene.Unit, scene.Foe);
        scene.UntilDone();
        return scene.Foe.hpPower < FateScene.Health;
    }), Times, "answered"));

    /// <summary>Whoever strikes a friend after its skill is struck.</summary>
    public static readonly Fate AnswersForFriends = new(scene =>
    {
        scene.Tap();
        foreach (var foe in scene.Foes)
            foe.hpPower = FateScene.Health;
        // A friend who dodges has not been struck, so nobody answers for him.
        for (var time = 1; FateScene.Strike(scene.Friends[0], scene.Foe) == 0 && time < Times; time++)
            scene.UntilDone();
        scene.UntilDone();
        return ($"the foe loses {FateScene.Health - scene.Foe.hpPower:0}", scene.Foe.hpPower < FateScene.Health);
    });

    /// <summary>The same, and a blow at itself finds nobody.</summary>
    public static readonly Fate AnswersForAll = new(scene =>
    {
        var (seen, isTrue) = AnswersForFriends.Play(scene);
        var taken = FateScene.Strike(scene.Unit, scene.Foe);
        scene.UntilDone();
        return ($"{seen}, it takes {taken:P0} itself", isTrue && taken == 0);
    });

    /// <summary>Whoever strikes it is hurt at the end of the turn, and more after each further blow.</summary>
    public static readonly Fate TiesAssailant = new(scene =>
    {
        var lost = Enumerable.Range(0, 3).Select(_ =>
        {
            FateScene.Strike(scene.Unit, scene.Foe);
            var before = scene.Foe.hpPower;
            scene.EndTurn();
            return before - scene.Foe.hpPower;
        }).ToList();
        return ($"the foe loses {string.Join(", ", lost.Select(one => $"{one:0}"))}", lost[0] > 0 && lost[1] > lost[0] && lost[2] > lost[1]);
    })
    { TakesNewBattle = true };

    /// <summary>Whoever it is, and whomever he strikes: some only answer the great, or for their friends.</summary>
    public static readonly Fate AnswersSomebody = new(scene =>
    {
        foreach (var fate in (Fate[])[Answers(Odds.Ever), Answers(Odds.Ever, isOfGreat: true), AnswersForFriends])
        {
            scene.Arrange();
            if (fate.Play(scene) is (var seen, true))
                return (seen, true);
        }
        return ("nobody is answered", false);
    })
    { TakesNewBattle = true };

    /// <summary>Blows that find nobody, or do next to nothing.</summary>
    public static Fate IsMissed(Odds odds) => new(scene => odds.Of(Count(scene, Times, () =>
    {
        var taken = FateScene.Strike(scene.Unit, scene.Foe);
        scene.UntilDone();
        return taken < .03f;
    }), Times, "missed"));

    /// <summary>Now and then while it waits, or while it acts.</summary>
    public static readonly Fate IsHardToHit = new(scene =>
    {
        if (IsMissed(Odds.Ever).Play(scene) is (var seen, true))
            return (seen, true);
        var (times, missed) = (0, 0);
        foreach (var skill in (Action<Action>[])[scene.Tap, scene.Turn])
        {
            scene.Arrange();
            var next = Time.Now;
            skill(() =>
            {
                if (Time.Now < next || !scene.Unit.IsSkillInterval())
                    return;
                next = Time.Now + .1f;
                times++;
                // A stronger one would interrupt the skill.
                if (scene.Unit.IsMuteki())
                    missed++;
            });
        }
        return ($"never missed while it waits, {missed} times of {times} while it acts", missed > 0);
    });

    /// <summary>The next blow after its skill does nothing, or less than half.</summary>
    public static Fate IsGuarded(bool isBefore = false) => new(scene =>
    {
        if (!isBefore)
            scene.Tap();
        var first = FateScene.Strike(scene.Unit, scene.Foe);
        return ($"the next blow does {first / .1f:0%}", first < .05f);
    })
    { TakesNewBattle = true };

    /// <summary>Something stands between a foe and anybody, at first or after the skill; or what would fell the companion does not.</summary>
    public static readonly Fate Shelters = new(scene =>
    {
        var least = 1f;
        for (var time = 0; time <= Times && least > .75f; time++)
        {
            if (time % 4 == 1)
                scene.Tap();
            foreach (var one in scene.Friends.Prepend(scene.Unit))
                least = MathF.Min(least, FateScene.Strike(one, scene.Foe) / .1f);
            scene.Friends.Append(scene.Unit).ToList().ForEach(one => one.hpPower = one.GetMaxHp());
        }
        if (least <= .75f)
            return ($"a blow does {least:0%}", true);
        scene.Tap();
        FateScene.Strike(scene.Unit, scene.Foe, 1000);
        return ($"a blow does {least:0%}, a deadly one {(scene.Unit.IsRunning() ? "does not fell" : "fells")}", scene.Unit.IsRunning());
    })
    { TakesNewBattle = true };

    /// <summary>Gets up after a blow, or with the end of the turn.</summary>
    public static Fate GetsUp(int least, int most) => GetsUp(_ => (least, most));

    /// <param name="lives">At least and at most, by the gifts.</param>
    public static Fate GetsUp(Func<int, (int Least, int Most)> lives) => new(scene =>
    {
        var (least, most) = lives(scene.Gifts);
        var times = 0;
        // Some get up as often as they are felled.
        for (var enough = most == Endless ? least : most + 1; times < enough; times++)
        {
            // Whoever gets up can't be harmed at first.
            for (var blows = 0; blows < 8 && scene.Unit.IsRunning() && scene.Unit.GetHpPercent() > 0 && !IsFelled(scene); blows++)
                FateScene.Wait(1);
            FateScene.Wait(2.5f);
            if (!scene.Unit.IsRunning())
                scene.EndTurn();
            if (!scene.Unit.IsRunning())
                break;
        }
        return ($"gets up {times} times", times >= least && times <= most);
    })
    { TakesNewBattle = true };

    /// <summary>Felled just before the turn ends, and foes nearby are struck as it gets up.</summary>
    public static readonly Fate RisesStriking = new(scene =>
    {
        FateScene.Strike(scene.Unit, scene.Foe, 1000);
        scene.EndTurn();
        var lost = scene.Foes.Sum(foe => FateScene.Health - foe.hpPower);
        return ($"{(scene.Unit.IsRunning() ? "gets up" : "stays down")}, and foes lose {lost:0}", scene.Unit.IsRunning() && lost > 0);
    })
    { TakesNewBattle = true };

    /// <returns>True also for whoever was up again at once.</returns>
    static bool IsFelled(FateScene scene)
    {
        var lives = scene.Unit.GetReviveController()?.CurrentRevivalCount ?? 0;
        var taken = FateScene.Strike(scene.Unit, scene.Foe, 1000);
        return taken > 0 || !scene.Unit.IsRunning() || lives != (scene.Unit.GetReviveController()?.CurrentRevivalCount ?? 0);
    }

    /// <summary>Foes who return blows do not hurt it, though nothing else protects it.</summary>
    public static Fate IsNeverReturned() => new(scene =>
    {
        var given = 0f;
        var lost = ((Action<Action>[])[scene.Tap, scene.Turn]).Select(skill =>
        {
            scene.Arrange();
            (scene.Unit.defPower, scene.Unit.hpMaxPower, scene.Unit.hpPower) = (0, FateScene.Health, FateScene.Health);
            skill(() => scene.Foes.ForEach(foe => foe.BeginToReflect()));
            given += scene.Foes.Sum(foe => FateScene.Health - foe.hpPower);
            return FateScene.Health - scene.Unit.hpPower;
        }).ToList();
        return given <= 0 ? ("it struck nobody who could return it", false)
            : ($"of {given:0} {lost[0]:0} come back after a kick, {lost[1]:0} in a later turn", lost[0] == 0 && lost[1] == 0);
    })
    { TakesNewBattle = true };

    /// <summary>Foes who have more than enough strength, and lose a life at once.</summary>
    /// <param name="blows">Strength of the foes, in blows of the companion; none for an endless one.</param>
    /// <param name="left">Share of it that they have left.</param>
    public static Fate Fells(Odds odds, float blows = 0, float left = 1) => new(scene =>
    {
        var (struck, felled) = (0, 0);
        for (var time = 0; time < 5 * Times; time++)
        {
            Rand.Seed(time);
            scene.Arrange();
            foreach (var foe in scene.Foes)
            {
                if (blows > 0)
                    foe.hpMaxPower = scene.Unit.GetAtkPower() * blows;
                foe.hpPower = foe.hpMaxPower * left;
            }
            var before = scene.Foe.hpPower;
            scene.Tap();
            struck += scene.Foes.Count(foe => foe.hpPower < before || scene.HasFallen(foe));
            felled += scene.Foes.Count(scene.HasFallen);
        }
        return odds.Of(felled, Math.Max(struck, 1), "fell");
    })
    { Foe = Enemies.Sockling };

    /// <summary>A foe with hardly any strength left is not there any more.</summary>
    public static readonly Fate IsShownOut = new(scene =>
    {
        (scene.Foe.hpMaxPower, scene.Foe.hpPower) = (100 * FateScene.Health, FateScene.Health);
        scene.Tap();
        // It walks out while the next one may act already.
        scene.UntilDone();
        return ($"the foe {(scene.Foe.IsRunning() ? "stays" : "is gone")}", !scene.Foe.IsRunning());
    })
    { TakesNewBattle = true };

    /// <summary>Another skill comes in place of the usual one.</summary>
    public static Fate Plays(string skill, Odds odds, bool isBump = false) => new(scene => odds.Of(Count(scene, 2 * Times, () =>
    {
        var isPlayed = false;
        if (isBump)
            scene.Strikes(Look);
        else
            scene.Tap(Look);
        return isPlayed;

        void Look() => isPlayed |= scene.Unit.GetSkillManager()?.GetRunningSkill()?.Object.Name.Contains(skill, StringComparison.Ordinal) == true;
    }), 2 * Times, skill));

    /// <summary>Whoever fells it falls, too.</summary>
    public static Fate DragsDown(Odds odds) => new(scene =>
    {
        var fallen = 0;
        for (var time = 0; time < Times; time++)
        {
            if (time > 0)
                scene.BeginAnew();
            Rand.Seed(time);
            scene.Foe.hpPower = scene.Foe.hpMaxPower = scene.Unit.GetAtkPower() * 6;
            FateScene.Strike(scene.Unit, scene.Foe, 1000);
            if (scene.Unit.IsRunning())
            {
                // With gifts he stays on his feet once.
                FateScene.Wait(2);
                FateScene.Strike(scene.Unit, scene.Foe, 1000);
            }
            FateScene.Wait(3);
            fallen += scene.HasFallen(scene.Foe) ? 1 : 0;
        }
        return odds.Of(fallen, Times, "slayer fell");
    })
    { TakesNewBattle = true, Foe = Enemies.Sockling };

    /// <summary>The revenge of foes of the dark does nothing, that of others does.</summary>
    public static readonly Fate FearsNoDark = new(scene =>
    {
        var taken = ((NewAttributeType[])[NewAttributeType.Yami, NewAttributeType.Hikari]).Select(side =>
        {
            scene.Foe.SetNewAttribute((int)side);
            return FateScene.Strike(scene.Unit, scene.Foe, kind: BuffType.Revenge);
        }).ToList();
        return ($"revenge of the dark takes {taken[0]:0%}, of the light {taken[1]:0%}", taken[0] == 0 && taken[1] > 0);
    })
    { TakesNewBattle = true };

    /// <summary>After its skill a friend is large.</summary>
    public static Fate MakesGrow(Odds odds) => new(scene =>
    {
        var grown = 0;
        for (var time = 0; time < 4 * Times; time++)
        {
            Rand.Seed(time);
            scene.Arrange();
            scene.Friends.ForEach(friend => friend.SetPowerUpSweets(false));
            scene.Tap();
            grown += scene.Friends.Exists(friend => friend.powerUpSweets) ? 1 : 0;
        }
        return odds.Of(grown, 4 * Times, "a friend grew");
    });

    /// <summary>A heart that lies so far from it is taken.</summary>
    public static Fate Gathers(float far) => new(scene =>
    {
        scene.Unit.hpPower *= .5f;
        var heart = scene.Battle.SpawnStageItem(scene.Unit.Transform.Position + new Vector3(0, .5f, scene.IsFromRight ? -far : far), StageItem.HeartItem,
            scene.Battle.GetStageItemAssetPath(StageItem.HeartItem));
        var isThere = heart != null;
        FateScene.Wait(.3f);
        scene.Tap();
        var isTaken = heart.Alive()?.Get<QorItemBattleController2>() is not { isHit: false };
        return (isTaken ? "taken" : "left", isThere && isTaken);
    });

    /// <summary>Coins that were in no foe.</summary>
    public static readonly Fate MakesCoins = new(scene =>
    {
        var before = Run.BattleData.GetDropItemSystemGoldSum();
        scene.Tap();
        var found = Run.BattleData.GetDropItemSystemGoldSum() - before;
        return ($"{found} in coins", found > 0);
    })
    { TakesNewBattle = true };

    /// <summary>Beyond what all companions gain by their gifts.</summary>
    public static readonly Fate GrowsWithGifts = new(scene =>
    {
        var own = scene.Gifts;
        var taken = ((int[])[0, 10]).Select(gifts =>
        {
            scene.BeginAnew(gifts);
            var strength = scene.Unit.GetAtkPower();
            scene.Tap();
            return scene.Foes.Sum(foe => FateScene.Health - foe.hpPower) / strength;
        }).ToList();
        scene.BeginAnew(own);
        return ($"{taken[0]:0.00} times its strength without gifts, {taken[1]:0.00} times with ten", taken[1] > 1.08f * taken[0]);
    })
    { TakesNewBattle = true };

    /// <summary>Is worth more with this gift than with one less.</summary>
    public static Fate OpensWith(int gift, Func<FateScene, float> worth) => new(scene =>
    {
        var own = scene.Gifts;
        var (before, after) = (Worth(gift - 1), Worth(gift));
        scene.BeginAnew(own);
        return ($"worth {before:0.00} before gift {gift}, {after:0.00} with it", after > 1.05f * before);

        float Worth(int gifts)
        {
            scene.BeginAnew(gifts);
            return worth(scene);
        }
    })
    { TakesNewBattle = true };

    /// <summary>How much harder it strikes with one share of its hit points than with another.</summary>
    public static float Harder(FateScene scene, float with, float than)
    {
        return PowerWith(with) / PowerWith(than);

        float PowerWith(float share)
        {
            scene.Unit.hpPower = scene.Unit.GetMaxHp() * share;
            return scene.Unit.GetAtkPower();
        }
    }

    /// <summary>What it leaves on foes hurts them at the end of so many turns.</summary>
    public static Fate HurtsFor(int turns) => new(scene =>
    {
        scene.Tap();
        scene.Foes.ForEach(Conditions.Harden);
        var lost = Enumerable.Range(0, turns + 1).Select(_ =>
        {
            var before = scene.Foes.Sum(foe => foe.hpPower);
            scene.EndTurn();
            return before - scene.Foes.Sum(foe => foe.hpPower);
        }).ToList();
        return ($"foes lose {string.Join(", ", lost.Select(one => $"{one:0}"))}", lost.FindIndex(one => !Conditions.IsFelt(one / scene.Foes.Count)) == turns);
    })
    { TakesNewBattle = true };

    /// <summary>Foes have a life less when the turn ends, beside those that the blow has taken.</summary>
    public static readonly Fate UndoesLives = new(scene =>
    {
        scene.Foes.ForEach(foe => Conditions.Live(foe, FateScene.Lives));
        scene.Tap();
        var before = scene.Foes.Sum(Conditions.LivesOf);
        scene.EndTurn();
        var after = scene.Foes.Sum(Conditions.LivesOf);
        return ($"foes have {before} lives after the blow, and {after} after the turn", after < before);
    })
    { TakesNewBattle = true, Foe = Enemies.HushedBruin };

    /// <summary>A friend who has fallen stands again.</summary>
    public static readonly Fate Wakes = new(scene =>
    {
        // As far as he lands from them. Foes nearby would be taught a lesson instead.
        scene.Arrange(distance: 3.5f);
        var friend = scene.Friends[0];
        FateScene.Strike(friend, scene.Foe, 1000);
        FateScene.Wait(3);
        var isDown = !friend.IsRunning();
        scene.Tap();
        FateScene.Wait(3);
        return ($"a friend {(isDown ? "falls" : "does not fall")} and {(friend.IsRunning() ? "stands again" : "stays down")}",
            isDown && friend.IsRunning());
    })
    { TakesNewBattle = true };

    /// <summary>The farthest friend gets up once after its skill.</summary>
    public static readonly Fate GivesALife = new(scene =>
    {
        scene.Tap();
        FateScene.Wait(2);
        // The last in the row may have stood beyond the stage's edge, and been brought back.
        var friend = scene.Friends.MaxBy(friend => Math.Abs(friend.Transform.Position.Z - scene.Unit.Transform.Position.Z))!;
        FateScene.Strike(friend, scene.Foe, 1000);
        FateScene.Wait(4);
        return ($"the farthest friend {(friend.IsRunning() ? "stands again" : "stays down")}", friend.IsRunning());
    })
    { TakesNewBattle = true };

    /// <summary>Foes also lose something when a friend's skill is over.</summary>
    public static readonly Fate JoinsIn = new(scene =>
    {
        var taken = scene.TakenAfterFriend();
        return ($"after a friend's skill foes lose {taken:0} more", taken > 0);
    })
    { TakesNewBattle = true };

    /// <summary>What it has brought along is still there in the last wave.</summary>
    public static readonly Fate LastsToTheEnd = new(scene =>
    {
        var (first, waves) = (Brought(), 1);
        for (; scene.Battle.nowWaveIndex < Run.BattleData.GetWaveCountNotEx() - 1 && scene.NextWave(); waves++)
            ;
        return ($"{first} at first, {Brought()} in the last of {waves} waves", waves > 1 && first != "" && first == Brought());

        string Brought() => string.Join(' ', scene.Unit.buffStatus.Select(effect => effect.buffType).Order());
    })
    { TakesNewBattle = true };

    /// <summary>Foes lose more by its second skill than by its first.</summary>
    /// <param name="blows">That strike it between the two.</param>
    public static Fate HarderNextTime(int blows = 0) => new(scene =>
    {
        var first = scene.TakenBy(ShotRouletteResult.Normal);
        for (var blow = 0; blow < blows; blow++)
        {
            FateScene.Strike(scene.Unit, scene.Foe, .01f);
            scene.UntilDone();
        }
        var next = scene.TakenBy(ShotRouletteResult.Normal);
        return ($"foes lose {first:0}, and then {next:0}", next > 1.05f * first);
    })
    { TakesNewBattle = true };

    /// <summary>Another skill for ordinary foes, for great ones and for those who guard something.</summary>
    public static readonly Fate DependsOnFoe = new(scene =>
    {
        QorBattleHpGUI.RareType[] kinds = [QorBattleHpGUI.RareType.None, QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.TreasureBox];
        var played = kinds.Select(kind =>
        {
            scene.Arrange();
            scene.Foes.ForEach(foe => foe.rare = (byte)kind);
            return SkillsOf(scene);
        }).Distinct().ToList();
        return (string.Join(", ", played), played.Count == 3);
    });

    /// <summary>Never twice in a row the same skills.</summary>
    public static readonly Fate DiffersEachTime = new(scene =>
    {
        var played = Enumerable.Range(0, Times / 2).Select(_ =>
        {
            scene.Arrange();
            return SkillsOf(scene);
        }).ToList();
        return (string.Join(", ", played), played.Zip(played.Skip(1), (one, next) => one != next).All(differs => differs));
    });

    /// <returns>All that a tap plays on it.</returns>
    static string SkillsOf(FateScene scene)
    {
        HashSet<string> skills = [];
        scene.Tap(() => skills.UnionWith(Objects.All<QorSkill2>().Where(skill => skill.GetSkillManager() == scene.Unit.GetSkillManager())
            .Select(skill => skill.Name)));
        return string.Join(' ', skills.Order());
    }

    /// <summary>By the player's choice, or by lot.</summary>
    public static readonly Fate Varies = new(scene =>
    {
        List<float> taken = [];
        for (var time = 0; time < Times; time++)
        {
            if (!scene.Unit.IsRunning())
                scene.BeginAnew();
            taken.Add(scene.TakenBy((ShotRouletteResult)(time % 3), seed: time));
        }
        return ($"foes lose {taken.Min():0} to {taken.Max():0}", taken.Max() > 1.08f * taken.Min());
    })
    { TakesNewBattle = true };

    /// <summary>Whoever comes out after the dial has stood at its best strikes more, and at last everybody.</summary>
    public static readonly Fate Floods = new(scene =>
    {
        var taken = ((ShotRouletteResult[])[ShotRouletteResult.Normal, ShotRouletteResult.Excellent]).Select(result =>
        {
            scene.BeginAnew(scene.Gifts, Units.Named("Noon"));
            scene.TakenBy(result);
            scene.TakeOver(Units.Named("Umber"));
            scene.Arrange();
            // One stands at the other end.
            scene.Foes[scene.IsFromRight ? 0 : ^1].Transform.Position += new Vector3(0, 0, scene.IsFromRight ? -3 : 3);
            for (var turn = 0; turn < 4; turn++)
                scene.Turn();
            return (Sum: scene.Foes.Sum(foe => FateScene.Health - foe.hpPower), Struck: scene.Foes.Count(foe => foe.hpPower < FateScene.Health));
        }).ToList();
        return ($"usually {taken[0].Struck} foes lose {taken[0].Sum:0}, at best {taken[1].Struck} lose {taken[1].Sum:0}",
            taken[1].Struck == scene.Foes.Count && taken[1].Sum > taken[0].Sum);
    })
    { TakesNewBattle = true, IsOfOwnWeapon = true };

    /// <summary>Friends are better after its skill.</summary>
    public static readonly Fate DoesGood = new(scene =>
    {
        scene.Friends.ForEach(friend => friend.hpPower = .5f * friend.GetMaxHp());
        scene.Tap();
        FateScene.Wait(1);
        var least = scene.Friends.Min(friend => friend.GetHpPercent());
        return ($"friends have {least:0%} instead of half", least > .52f);
    })
    { TakesNewBattle = true, IsOfOwnWeapon = true };

    /// <summary>Gone after one blow, and there again in the next wave.</summary>
    public static Fate IsUsedUp(bool isBump) => new(scene =>
    {
        if (isBump)
            scene.Bump();
        else
            scene.Tap();
        FateScene.Wait(2);
        var (taken, isGone) = (scene.Foes.Sum(foe => FateScene.Health - foe.hpPower), !scene.Unit.IsRunning());
        var isBack = scene.NextWave() && scene.Unit.IsRunning();
        return ($"foes lose {taken:0}, {(isGone ? "gone" : "still there")}, {(isBack ? "back" : "not back")} in the next wave", taken > 0 && isGone && isBack);
    })
    { TakesNewBattle = true };

    /// <summary>Thrown out of the stage, it is there again.</summary>
    public static readonly Fate ComesBack = new(scene =>
    {
        scene.Unit.Transform.Position = new(0, 60, 0);
        scene.Unit.SetOutMode(false);
        FateScene.Wait(3);
        var isBack = scene.Unit.IsRunning() && scene.Battle.ContainsScreen(scene.Unit.Transform.Position);
        return (isBack ? "is back" : "stays away", isBack);
    })
    { TakesNewBattle = true };

    /// <summary>The better the dial stood, the more foes lose.</summary>
    public static Fate GrowsWithDial(params ShotRouletteResult[] results) => new(scene =>
    {
        var taken = results.Select(result => scene.TakenBy(result)).ToList();
        return ($"foes lose {string.Join(", ", taken.Select(one => $"{one:0}"))}", taken.Zip(taken.Skip(1), (less, more) => more > 1.08f * less).All(isMore => isMore));
    });

    /// <summary>One choice does something else than the other.</summary>
    public static readonly Fate DependsOnChoice = new(scene =>
    {
        var played = Enum.GetValues<ShotRouletteResult>().Select(result =>
        {
            HashSet<string> skills = [];
            scene.TakenBy(result, () => skills.Add(scene.Unit.GetSkillManager()?.GetRunningSkill()?.Object.Name ?? ""));
            return string.Join(' ', skills.Order());
        }).Distinct().ToList();
        return ($"{played.Count} kinds", played.Count > 1);
    });

    /// <summary>Not softer on any attribute, however the dial stands.</summary>
    public static readonly Fate NoAttributeResists = new(scene =>
    {
        List<string> seen = [];
        var isTrue = true;
        foreach (var result in Enum.GetValues<ShotRouletteResult>())
        {
            var plain = scene.TakenBy(result);
            foreach (var attribute in (AttributeType[])[AttributeType.Goo, AttributeType.Choki, AttributeType.Par])
            {
                var rate = scene.TakenBy(result, against: attribute) / plain;
                isTrue &= rate > .92f;
                seen.Add($"{result} on {(World.Attribute)attribute} {rate:0.00}");
            }
        }
        return (string.Join(", ", seen), isTrue);
    });

    static int Count(FateScene scene, int times, Func<bool> happens)
    {
        var count = 0;
        for (var time = 0; time < times; time++)
        {
            Rand.Seed(time);
            scene.Arrange();
            if (happens())
                count++;
        }
        return count;
    }
}
