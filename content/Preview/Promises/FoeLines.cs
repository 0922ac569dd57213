/*
 * Checks what the game says of its enemies by playing each line out in a battle and measuring the
 * result. `Play` finds the trial by the exact text of the line, hands it a `Scene`, and turns the
 * pair it returns, what was seen and whether the line is kept, into a `Promise`. A trial opens its
 * battle through the scene, as a `Meeting` with the enemy or as a `Field` on a stage where it
 * stands, and disposes it at the end. Lines of the same kind share a helper below the table, such
 * as `Blocks` or `Leaves`. `PlayAlly` needs no line: it lets a neighbour act for three turns and
 * compares the health of both sides.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.AllNightInn;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Enemies;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// The lines about enemies and neighbours, each played by what it says: the same line for another enemy needs nothing more here.
/// </summary>
internal static partial class FoeLines
{
    /// <summary>Nobody strikes so hard.</summary>
    const float Deadly = 100;

    /// <summary>A guard that is not renewed ends at the latest after so many turns.</summary>
    const int TurnsOfGuard = 2;

    /// <summary>Attributes count from it on.</summary>
    const int RankOfAttributes = 6;

    /// <summary>
    /// What a trial gets to work with. Whoever calls `Meet`, `MeetWhereTold` or `Join` owns the
    /// battle that comes back and has to dispose it.
    /// </summary>
    sealed record Scene(string OutFolder, EnemyDef Who, StageDef Home)
    {
        public Meeting Meet(int rank = 1, params string[] party) => new(OutFolder, Who, rank, party);

        /// <summary>At the first rank, or at the last if its line is not told there.</summary>
        public Meeting MeetWhereTold()
        {
            // A `hintText` above 0 means that the line is told at rank 1. Otherwise this meeting
            // is closed before the next one opens, since the caller gets, and disposes, just the
            // one returned.
            var meeting = Meet();
            if (meeting.Foe.hintText > 0)
                return meeting;
            meeting.Dispose();
            return Meet(Stages.AreaOf(Home).TopRank);
        }

        /// <summary>The first with it, on the first stage where it usually stands.</summary>
        public (StageDef Stage, int Wave) Usual => First(_ => true);

        /// <summary>In a battle there.</summary>
        /// <param name="others">It must not be alone with its own kind.</param>
        public Field Join(out QorBattleController2 foe, bool others = false)
        {
            // `First` takes the stage of the lowest level with a fitting wave. Waves count from 1:
            // `FindIndex` gives -1 where none fits, which becomes 0 and is dropped. If no stage is
            // left, `MinBy` throws, because the pair is a value type. Empty places in a wave are
            // null, and a place is judged by its first choice alone.
            var (stage, wave) = First(pops => !others || Array.Exists(pops, pop => pop != null && pop.Choices[0].Enemy != Who));
            var field = new Field(OutFolder, stage.Id, wave);
            foe = field.Battle.enemyUnits.OfType<QorEnemyBattleController2>().First(unit => unit.popEnemyID == Who.Id);
            return field;
        }

        (StageDef Stage, int Wave) First(Predicate<Pop?[]> suits) => Stages.Everywhere.Select(stage => (Stage: stage,
            Wave: 1 + Array.FindIndex(stage.Waves, pops => Array.Exists(pops, pop => pop?.Choices[0].Enemy == Who) && suits(pops))))
            .Where(place => place.Wave > 0).MinBy(place => place.Stage.Level);
    }

    /// <summary>
    /// The key is the wording itself, so a hint that changes by one character is no longer found
    /// here and `Play` reports it as not played. Change both together.
    /// </summary>
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> all = new()
    {
        ["Get the climber up before a snail does!"] = scene =>
        {
            using var field = scene.Join(out var snail);
            var pole = field.The<QorPuripuriPoleGimmickBattleController2>();
            // The climber's progress is kept as the pole's hit points: what one turn of the snail
            // takes from them is the length of its push.
            var before = pole.hpPower;
            Lean();
            var way = before - pole.hpPower;
            var party = field.Battle.playerUnits.ToArray();
            field.Land(snail.Transform.Position - new Vector3(0, 0, 2));
            var healthy = party.Sum(unit => unit!.hpPower);
            // Enough turns to reach the top, after the one already measured: with 1000 to go and
            // 300 a push, the quotient is 3.33 and the loop leans 4 more times.
            for (var turn = 0; turn < before / way; turn++)
                Lean();
            var lost = 1 - party.Sum(unit => unit!.hpPower) / healthy;
            return ($"a snail's turn pushes the climber by {way:0} of {before:0}; at the top the party loses {lost:0%}",
                way > 0 && lost is > 0 and < .3f);

            void Lean()
            {
                snail.SetNowMode(CharaMode.SecondSkill);
                ((QorEnemyBattleController2)snail).GoNormalSkill(0, true);
                field.Seconds(4);
            }
        },
        ["Blows do little while it hangs: cut its thread!"] = scene =>
        {
            using var field = scene.Join(out var tassel);
            tassel.hpPower *= 10;
            var hanging = ThrownFrom(field, tassel, -2, 0);
            // Read after the hanging blow and before the thread is cut, so that `fall` holds what
            // the drop takes and nothing of the blow.
            var before = tassel.hpPower;
            ((ThreadlingEnemyBattleController)tassel).toggles[0].SetGimmickDead();
            field.Seconds(2);
            var fall = before - tassel.hpPower;
            // Two conditions: hanging must more than halve a blow, and the drop must take more
            // than a blow on the ground. With 40 hanging, 100 on the ground and a fall of 300 the
            // line is kept.
            return Compare("hanging", hanging, "on the ground", ThrownFrom(field, tassel, -2, 0), (less, more) => less < more * .5f && fall > more);
        },
        ["Each string that goes makes it weaker!"] = scene =>
        {
            using var field = scene.Join(out var puppet);
            var held = ThrownFrom(field, puppet, -2, 0);
            ((ThreadlingEnemyBattleController)puppet).toggles[0].SetGimmickDead();
            // One string less has to show, but a little is enough: 80 before and 100 after pass,
            // 95 and 100 do not.
            return Compare("on all strings", held, "on one string less", ThrownFrom(field, puppet, -2, 0), (less, more) => less < more * .9f);
        },
        ["Strike it from behind: without yarn it is weak!"] = scene =>
        {
            using var field = scene.Join(out var bobbin);
            bobbin.hpPower *= 10;
            // This throw is not measured; the next one from the same side is. In the same way two
            // throws from behind go before the third, which is compared, so that it shows the foe
            // after they have done their work.
            ThrownFrom(field, bobbin, -2, 0);
            var wound = ThrownFrom(field, bobbin, -2, 0);
            ThrownFrom(field, bobbin, 2, 0);
            ThrownFrom(field, bobbin, 2, 0);
            return Compare("from the front", wound, "from behind", ThrownFrom(field, bobbin, 2, 0), (less, more) => less < more * .6f);
        },
        ["Loosen it from above, then behind, then in front!"] = scene =>
        {
            using var field = scene.Join(out var knot);
            // Measured before any loop is touched. The throws after it keep the order of the line,
            // 5 above, 3 behind, then in front, and the last of them is also the blow that is
            // compared.
            var tied = ThrownFrom(field, knot, -3, 0);
            ThrownFrom(field, knot, 0, 5);
            ThrownFrom(field, knot, 3, 0);
            return Compare("tied", tied, "with all loops open", ThrownFrom(field, knot, -3, 0), (less, more) => less < more * .6f);
        },
        ["Her hum comes back from the wall a turn later!"] = scene =>
        {
            using var meeting = scene.Meet();
            var her = meeting.Foe.Transform.Position;
            var (near, far) = (meeting.Companion, meeting.Field.Land(her - new Vector3(0, 0, 9)));
            near.Transform.Position = her - new Vector3(0, 0, 3);
            // The acts are played from left to right in the same meeting, the hum as act 0 and
            // then the echo as act 1.
            var (hum, echo) = (FarIsLater(0), FarIsLater(1));
            // The hum must reach the near one first or both at once, the echo the far one first.
            // If one of them is not struck, the difference is NaN, both comparisons are false and
            // the line is not kept.
            return ($"her hum reaches whoever stands far from her {hum:0.00} s after the one beside her, a turn later {echo:0.00} s", hum >= 0 && echo < 0);

            float FarIsLater(int act)
            {
                const float longest = 2.5f;
                var (nearHp, farHp, nearAt, farAt) = (near.hpPower, far.hpPower, 0f, 0f);
                meeting.Foe.SetNowMode(CharaMode.SecondSkill);
                meeting.Foe.GoNormalSkill(act, true);
                // Both are looked at after each step of the battle, so the times are as fine as
                // one step.
                for (var end = Time.Now + longest; Time.Now < end; BlowPictures.StepUnseen())
                {
                    // Zero stands for not struck yet, so the first loss sets the time and later
                    // ones leave it alone. Struck at 10.4 near and at 10.9 far, the result is 0.5.
                    nearAt = nearAt == 0 && near.hpPower < nearHp ? Time.Now : nearAt;
                    farAt = farAt == 0 && far.hpPower < farHp ? Time.Now : farAt;
                }
                return nearAt > 0 && farAt > 0 ? farAt - nearAt : float.NaN;
            }
        },
        ["Crumbs on your friends hurt it: bring them down!"] = scene => SoftensWith(scene, "Biscuit Tin", "crumbs"),
        ["Go on striking: only soft butter takes damage!"] = scene => Hits(scene, [.05f, .05f, .05f, .05f, .05f, .05f], taken => taken[0] == 0 && taken[^1] >= 1),
        ["The muff guards other foes: fell it first!"] = scene =>
        {
            // Without `others` the wave could hold nothing but muffs, and the search for another
            // foe on the next line would throw.
            using var field = scene.Join(out var muff, others: true);
            var other = field.Battle.enemyUnits.OfType<QorEnemyBattleController2>().First(unit => unit.popEnemyID != scene.Who.Id);
            // Attack beyond its defence by a tenth of its hit points: the same for both blows, and
            // small enough to leave it standing for the second.
            var attack = other.GetDefPower() + other.GetMaxHp() * .1f;
            // It guards them with all that it does, also when it is struck.
            field.Strike(muff, attack: muff.GetDefPower() + 10);
            field.Seconds(1);
            var guarded = Taken();
            field.Strike(muff, attack: 1e9f);
            field.Seconds(1);
            // What it last gave them wears off.
            for (var turn = 0; turn < TurnsOfGuard; turn++)
            {
                // A guard given before the muff fell would still soften the second blow and hide
                // the difference, so the turns it can last are ended by hand.
                other.GroupTurnEndAllSkillBuff();
                other.DecrementAllSkillBuff();
            }
            // `guarded` was taken while the muff stood. At most 70% of the later blow may have
            // come through: 60 against 100 passes, 75 does not.
            return Compare("guarded", guarded, "alone", Taken(), (less, more) => less < more * .7f);

            float Taken()
            {
                var before = other.hpPower;
                field.Strike(other, attack: attack);
                return before - other.hpPower;
            }
        },
        ["Strike the cat while it sleeps!"] = scene =>
        {
            using var meeting = scene.Meet();
            var cat = (QorCheshireCatEnemyBattleController)meeting.Foe;
            var awake = TakenWhen(QorCheshireCatEnemyBattleController.MotionState.Awake);
            return Compare("awake", awake, "asleep", TakenWhen(QorCheshireCatEnemyBattleController.MotionState.Sleeping),
                (none, all) => none == 0 && all >= 1);

            float TakenWhen(QorCheshireCatEnemyBattleController.MotionState state)
            {
                // Waits in battle time until the cat is in the wanted state, for 60 seconds at
                // most. If it does not get there, the blow is struck all the same and the
                // comparison has to tell.
                for (var end = Time.Now + 60; cat.currentState != state && Time.Now < end;)
                    meeting.Field.Seconds(.1f);
                // `Hit` gives back what the blow took as a share of its worth: 0 is nothing, 1 the
                // whole blow.
                return meeting.Hit(.1f);
            }
        },
        ["Fly into the drum: skills bounce off!"] = OnlyBodies,
        ["Fly into the thief: skills do nothing!"] = OnlyBodies,
        ["Fly into the last stitch to tear it!"] = scene =>
        {
            using var meeting = scene.Meet();
            var bySkills = meeting.Falls();
            // Read before the body strikes, since `IsDown` is asked again afterwards for the other
            // half of the line.
            var isUp = !meeting.IsDown;
            meeting.Hit(1, way: CharaMode.HitSkill);
            var isTorn = meeting.IsDown;
            return ($"after {bySkills} deadly skills it {(isUp ? "hangs on" : "is down")}, then a body {(isTorn ? "tears it" : "does nothing")}",
                isUp && isTorn);
        },
        ["Only the flies hurt the tent: light them in order!"] = scene =>
        {
            using var field = scene.Join(out var tent);
            var whole = tent.hpPower;
            // Three blows far beyond any defence, and the line still asks that they take exactly
            // nothing.
            field.Strike(tent, times: 3, attack: 1e9f);
            var struck = whole - tent.hpPower;
            var flies = field.Battle.gimmickUnits.OfType<QorOrderedObjectNumbersGimmickBattleController>().OrderBy(fly => fly.priorityNumber);
            // The query runs when it is read, so it is copied first: the strikes in the loop may
            // change the list of gimmicks it reads from. The order is that of `priorityNumber`.
            foreach (var fly in flies.ToArray())
            {
                field.Strike(fly, attack: 1e9f);
                field.Seconds(.5f);
            }
            field.Seconds(2);
            // A tent that is gone counts as 0, and so does one struck below 0; else the share of
            // the flies would come out larger than the whole.
            var left = tent.Alive() == null ? 0 : MathF.Max(tent.hpPower, 0);
            return ($"blows take {struck:0}, the flies {whole - struck - left:0} of {whole:0}", struck == 0 && left < whole);
        },
        ["Fell the king last: alone he takes more damage!"] = scene =>
        {
            using var field = scene.Join(out var king);
            // Has to be measured before the loop fells the others. The blow is worth a quarter of
            // his hit points above his defence, so that he is still there for the second.
            var among = Taken();
            foreach (var other in field.Battle.enemyUnits.Where(unit => unit != king).ToArray())
            {
                // Up to five blows for each of them, with a pause after each, as one that gets up
                // again needs more than one. The loop ends early once it is dead or gone.
                for (var i = 0; i < 5 && other.Alive()?.IsDead() == false; i++)
                {
                    field.Strike(other, attack: 1e9f);
                    field.Seconds(2);
                }
            }
            // The others must shield him from more than nine tenths: 5 among them and 60 alone
            // passes, 10 and 60 does not.
            return Compare("among others", among, "alone", Taken(), (less, more) => less < more / 10);

            float Taken()
            {
                var before = king.hpPower;
                field.Strike(king, attack: king.GetDefPower() + king.GetMaxHp() / 4);
                return before - king.hpPower;
            }
        },
        ["It gets up once more after it falls!"] = scene => GetsUp(scene, 1),
        ["It gets up again after it falls!"] = scene => GetsUp(scene, 1, isByRank: true),
        ["Flint gets up again after he falls!"] = scene => GetsUp(scene, 1, isByRank: true),
        ["Fennel gets up again several times!"] = scene => GetsUp(scene, 2, isByRank: true),
        ["The jam jar heals other foes: fell it first!"] = scene =>
        {
            using var field = scene.Join(out var healer);
            var other = field.Battle.enemyUnits.Find(unit => unit != healer)!;
            // At half health there is room to see healing. It is then put 2 beside the healer, and
            // has to gain more than a tenth of its hit points.
            other.hpPower = other.GetMaxHp() / 2;
            other.Transform.Position = healer.Transform.Position + new Vector3(0, 0, 2);
            healer.SetNowMode(CharaMode.SecondSkill);
            ((QorEnemyBattleController2)healer).GoNormalSkill(0, true);
            field.Seconds(2.5f);
            return ($"another one has {other.GetHpPercent():0%} instead of half", other.GetHpPercent() > .6f);
        },
        ["His moths heal him and raise his attack!"] = scene =>
        {
            using var meeting = scene.Meet();
            // The attack is kept from before the turn, because the raise is judged against it.
            var (foe, attack) = (meeting.Foe, meeting.Foe.GetAtkPower());
            foe.hpPower = foe.GetMaxHp() / 2;
            meeting.Act(0);
            // One percent of healing is asked for besides the raise, so that rounding at half
            // health does not pass for it.
            return ($"after its turn it has {foe.GetHpPercent():0%} instead of half, and {foe.GetAtkPower() / attack:0%} of its attack",
                foe.GetHpPercent() > .51f && foe.GetAtkPower() > attack);
        },
        ["One blow in 3 misses the soap!"] = scene => Slips(scene, 1 / 3f),
        ["His reeds stop blows until they break!"] = scene => Blocks(scene),
        ["Each hurdle around him stops one blow!"] = scene => Blocks(scene),
        ["Each quilt stops one blow!"] = scene => Blocks(scene),
        ["Each loop stops one blow!"] = scene => Blocks(scene),
        ["Each rope stops one blow!"] = scene => Blocks(scene),
        ["Its patches stop 2 blows!"] = scene => Blocks(scene, 2),
        ["Its umbrella stops 2 blows!"] = scene => Blocks(scene, 2),
        ["Its papers stop blows, and hurt you when torn!"] = Cuts,
        ["Its notes stop blows, and hurt you when torn!"] = Cuts,
        ["One blow in 5 misses the draught!"] = scene => Slips(scene, 1 / 5f),
        ["Any blow makes one dent, a critical hit more!"] = scene => CountsHits(scene, isDeeper: true),
        ["It answers each blow with letters that hurt!"] = scene => Answers(scene, before: true),
        ["Each blow is answered with a splash!"] = scene => Answers(scene, before: true),
        ["With its feathers up it strikes back!"] = scene => Answers(scene, before: false),
        ["While it listens, it strikes back!"] = scene => Answers(scene, before: false),
        ["One blow takes a third of its HP at most!"] = TakesAThird,
        ["Any blow takes one brick, weak or strong!"] = scene => CountsHits(scene),
        ["Any blow takes one crumb, weak or strong!"] = scene => CountsHits(scene),
        ["Water can't hurt wet paint!"] = scene => Attributes(scene, AttributeType.Par, rate => rate == 0),
        ["Water can't hurt it, but flame hurts it more!"] = scene =>
        {
            // Each rate comes from a meeting of its own, so the blows of one attribute do not wear
            // the foe down for the other. Both halves must hold.
            var water = Attributes(scene, AttributeType.Par, rate => rate == 0);
            var flames = Attributes(scene, AttributeType.Choki, rate => rate > 1.3f);
            return ($"{water.Seen}, {flames.Seen}", water.IsKept && flames.IsKept);
        },
        // At ranks with attributes flames are strong against it besides, which adds a fifth.
        ["Flame hurts tin 3 times as much!"] = scene => Attributes(scene, AttributeType.Choki, rate => rate is > 2.7f and < 4),
        ["Some sleeves strike unseen: tailors see them!"] = scene =>
        {
            // What can be seen depends on who is in the party, so the skins are counted in two
            // meetings that differ in one member.
            var (seen, unseen) = (Sleeves("Darn"), Sleeves("Tam"));
            return ($"{seen} skins are seen by Darn, {unseen} by Tam", seen > unseen);

            int Sleeves(string who)
            {
                using var meeting = scene.Meet(party: [who, "Brisa"]);
                return meeting.Foe.GetAllBelow<SkinnedMeshRenderer>().Count(skin => skin.Enabled && skin.Object.Active);
            }
        },
        ["Crack the shell first to hurt it!"] = scene => Hits(scene, [.7f, .7f, .2f, .2f], taken => taken[0] == 0 && taken[^1] >= 1),
        ["A key opens the chest. Knocks take longer!"] = scene =>
        {
            const float knock = .2f;
            var knocks = 0;
            using (var locked = scene.Meet())
                while (knocks < 20 && locked.Hit(knock) <= 0)
                    knocks++;
            using var meeting = scene.Meet(1, "Larch");
            // The companion's own turn must come before the knock; the same knock bounces off the
            // locked chest in the meeting above.
            Strike(meeting, meeting.Companion);
            var taken = meeting.Hit(knock);
            return ($"{knocks} knocks of a fifth each open it; after Larch's turn a blow takes {taken:0.0} of its worth", knocks > 3 && taken > 0);
        },
        ["Rare, and gone soon: strike it first!"] = scene =>
        {
            using var meeting = scene.Meet();
            var acts = 0;
            while (meeting.Foe.nowMode != CharaMode.Runaway && acts < 5)
                meeting.Act(acts++);
            return ($"it is gone after {acts} of its turns", meeting.Foe.nowMode == CharaMode.Runaway && acts is > 1 and < 4);
        },
        ["Its loop of yarn lowers attack!"] = scene => Leaves(scene, BuffType.AttackDown),
        ["Chalk dust blinds. Watch for the sign!"] = scene => Leaves(scene, BuffType.Darkness),
        ["The moth's soot blinds. Watch for the sign!"] = scene => Leaves(scene, BuffType.Darkness),
        ["Its smoke fells weak friends at once!"] = scene =>
        {
            using var meeting = scene.Meet();
            var companion = meeting.Companion;
            // A companion that a foe's signed act is to strike is put on standby and its collider
            // on the player's layer first. The trials of the breath and `Leaves` do the same two
            // steps.
            companion.SetNowMode(CharaMode.Standby);
            companion.GetAvatar()!.SetColliderLayer((int)Layer.Player);
            // The names of the signs run parallel to the acts, and an empty one means an act
            // without a sign, so this is the first act that gives warning.
            var smoke = Array.FindIndex(meeting.Foe.warningSkillNames, sign => sign != "");
            meeting.Act(smoke);
            // True if the smoke felled it at full health, which the line does not allow.
            var healthy = companion.IsDead();
            // With more than the blow itself takes.
            var blow = companion.GetMaxHp() - companion.hpPower;
            // If the blow took 200 of 1000, it now gets 300. The same blow alone would leave 100,
            // so if it falls, the smoke did more than its damage.
            companion.hpPower = blow + companion.GetMaxHp() * .1f;
            meeting.Act(smoke);
            return ($"healthy: {(healthy ? "felled" : "stands")}, weak: {(companion.IsDead() ? "felled" : "stands")}", !healthy && companion.IsDead());
        },
        ["Old Muffler's scarf blinds!"] = scene => Leaves(scene, BuffType.Darkness),
        ["Its breath can fell you. Watch for the sign!"] = scene =>
        {
            const int breaths = 12;
            var felled = 0;
            for (var breath = 0; breath < breaths; breath++)
            {
                using var meeting = scene.Meet();
                meeting.Companion.SetNowMode(CharaMode.Standby);
                meeting.Companion.GetAvatar()!.SetColliderLayer((int)Layer.Player);
                // Draws 0 random numbers before the first breath and 11 before the last. Meetings
                // that begin alike so meet the chance at another place in the sequence and need
                // not end alike.
                for (var i = 0; i < breath; i++)
                    _ = Rand.Range(0, 100);
                meeting.Act(Array.FindIndex(meeting.Foe.warningSkillNames, sign => sign != ""));
                felled += meeting.Companion.IsDead() ? 1 : 0;
            }
            // It is a matter of chance, so neither none nor all of the breaths may fell the
            // companion.
            return ($"{felled} of {breaths} breaths fell a healthy companion", felled is > 0 and < breaths);
        },
        ["Its juice poisons. Watch for the sign!"] = scene => Leaves(scene, BuffType.Poison),
        ["Its sparks leave burns. Watch for the sign!"] = scene => Leaves(scene, BuffType.Burn),
        ["The clay bell stuns. Watch for the sign!"] = scene => Leaves(scene, BuffType.Stun),
        ["Splashes lower defence. Watch for the sign!"] = scene => Leaves(scene, BuffType.DefenceDown),
        ["You and the helper can't hurt it: send others!"] = scene =>
        {
            using var meeting = scene.Meet();
            var before = meeting.Foe.hpPower;
            meeting.Hit(Deadly, by: meeting.Field.Battle.nowShotPlayer);
            // Compared in hit points and not as a share: a loss of 1 still counts as no harm,
            // although the blow is worth 100 times the foe's health.
            var taken = before - meeting.Foe.hpPower;
            meeting.Hit(Deadly);
            return ($"the player takes {taken:0} of {before:0}, a companion {(meeting.IsDown ? "all" : "not all")}", taken <= 1 && meeting.IsDown);
        },
        ["A weak attribute heals it. Send another!"] = scene =>
        {
            // Below this rank attributes do not count, and both blows would do the same.
            using var meeting = scene.Meet(RankOfAttributes);
            // At full health nothing could be healed, and the loss would not turn negative.
            meeting.Foe.hpPower = meeting.Foe.GetMaxHp() / 2;
            var weak = meeting.Hit(.2f, meeting.Foe.GetGoodAttribute());
            meeting.Field.Seconds(4);
            // Healing shows as a negative share, so the weak blow must come out below 0 and the
            // strong one above.
            return Compare("the weak one takes", weak, "the strong one", meeting.Hit(.2f, meeting.Foe.GetBadAttribute()),
                (less, more) => less < 0 && more > 0);
        },
        ["Poison heals it!"] = scene =>
        {
            // Each strength of poison gets a meeting of its own, and the poorest of the three
            // decides: 70%, 80% and 55% would break the line.
            float[] shares = [After(BuffType.Poison), After(BuffType.DeadlyPoison), After(BuffType.HighDeadlyPoison)];
            return ($"poisoned, more, and most, it has {string.Join(", ", shares.Select(share => $"{share:0%}"))} instead of half",
                shares.Min() > .6f);

            float After(BuffType poison)
            {
                using var meeting = scene.Meet();
                var (foe, battle) = (meeting.Foe, meeting.Field.Battle);
                foe.hpPower = foe.GetMaxHp() / 2;
                Conditions.Lay(foe, poison);
                // Laying the poison does not yet change the health. The routine of the turn's end
                // for enemies lets it act, and the seconds after it give it time to finish.
                battle.StartRoutine(battle.startAbsorptionDeBuffSkill(TurnEndBuffUnitType.Enemy));
                meeting.Field.Seconds(2);
                return foe.GetHpPercent();
            }
        },
        ["Blinding hardly helps against it!"] = scene =>
        {
            using var meeting = scene.Meet();
            var before = meeting.Foe.GetAtkHitPower();
            Conditions.Lay(meeting.Foe, BuffType.Darkness, .5f);
            // The chance to strike while blinded, against the one before: from 1 to 0.9 gives 90%
            // and passes, half of it would not.
            var share = meeting.Foe.GetAtkHitPower() / before;
            return ($"blinded, it strikes {share:0%} of the time", share > .8f);
        },
        ["Skills of cooks and stokers open the stove!"] = scene =>
        {
            var (cook, other) = (Until("Ember"), Until("Tam"));
            return ($"Ember's blow number {cook} hurts it, Tam's number {other}", cook < other);

            int Until(string who)
            {
                using var meeting = scene.Meet(party: ["Brisa", who]);
                var by = meeting.Field.Battle.playerUnits.First(unit => unit.GetJob() == Units.Named(who).Job);
                // Blows that take nothing are counted until one hurts, and 1 is added for that
                // one. `TakeWhile` stops there, so no further blow is struck. If none of the nine
                // hurts, the result is 10.
                return 1 + Enumerable.Range(0, 9).TakeWhile(_ => meeting.Hit(.05f, way: CharaMode.TapSkill, by: by) <= 0).Count();
            }
        },
    };

    public static Promise Play(string outFolder, EnemyDef who, StageDef home, string line)
    {
        // The tables are searched in this order and the first that knows the line plays it, so the
        // same wording in a later table would have no effect.
        if (Array.Find([all, quarry, burrow, tides, twilight, latecomers], lines => lines.ContainsKey(line)) is not { } told)
            return new(who.Name.En, line, "Nothing here plays this line", PromiseEnd.NotPlayed);
        var (seen, isKept) = told[line](new(outFolder, who, home));
        return Promise.Played(who.Name.En, line, seen, isKept);
    }

    /// <summary>Whatever its line is: a neighbour strikes the Hush, and nobody of the party.</summary>
    public static Promise PlayAlly(string outFolder, EnemyDef who)
    {
        // Throws if the neighbour stands on no stage.
        var stage = Stages.Everywhere.First(stage => stage.Ally?.Who == who);
        using var field = new Field(outFolder, stage.Id, stage.Ally!.Value.Wave);
        var battle = field.Battle;
        var (foes, party) = (Health(battle.enemyUnits), Health(battle.playerUnits));
        // The foes' health before the latest turn. After the loop it belongs to the third, so that
        // the neighbour must still do harm then and not just at the start.
        float last = 0;
        for (var turn = 0; turn < 3; turn++)
        {
            last = Health(battle.enemyUnits);
            var acts = battle.StartRoutine(battle.startSupporter2ndSkill());
            // Waits for the turn to end, but 15 seconds at most. If no routine was started there
            // is nothing to wait for.
            for (var end = Time.Now + 15; acts is { Done: false } && Time.Now < end;)
                field.Seconds(.1f);
            field.Seconds(1.5f);
        }
        var (fewer, less) = (foes - Health(battle.enemyUnits), party - Health(battle.playerUnits));
        // Where the neighbour has no line of its own, the text in brackets is reported in its
        // place.
        return Promise.Played(who.Name.En, WaveHints.LineOf(who.Model) ?? "(fights for the party)",
            $"three turns take {fewer / foes:0%} from the foes, and {less / party:0%} from the party",
            fewer > 0 && last > Health(battle.enemyUnits) && less <= 0);

        // Whoever is dead or gone counts as 0, and health below 0 does too, so that a blow too
        // hard for one foe does not lower the sum of the others.
        static float Health(IEnumerable<QorBattleController2?> units) => units.Sum(unit => MathF.Max(unit.Alive()?.hpPower ?? 0, 0));
    }

    /// <summary>What a blow takes of whoever is thrown at it from there, in a throw of its own.</summary>
    static float ThrownFrom(Field field, QorBattleController2 foe, float beside, float above)
    {
        // A new number for the turn makes this a throw of its own. The thrower is then placed
        // relative to the foe: `beside` runs along Z, below 0 in front and above 0 behind, and
        // `above` is the height.
        field.Battle.battleTurn++;
        field.Battle.nowShotPlayer!.Transform.Position = foe.Transform.Position + new Vector3(0, above, beside);
        var before = foe.hpPower;
        // 300 beyond the defence of the foe, so that results from foes of different defence stay
        // comparable.
        field.Strike(foe, attack: foe.GetDefPower() + 300);
        return before - foe.hpPower;
    }

    /// <param name="thing">A thing of the stage that covers the party with its treat.</param>
    static (string, bool) SoftensWith(Scene scene, string thing, string treat)
    {
        using var field = scene.Join(out var humbug);
        humbug.hpPower *= 10;
        var covers = field.Battle.gimmickUnits.First(unit => unit!.Object.Name.StartsWith(thing, StringComparison.Ordinal));
        // An unmeasured throw goes before the measured one here, and again after the treat is
        // spilled, so both numbers are second throws and differ in the treat alone.
        ThrownFrom(field, humbug, -2, 0);
        var hard = ThrownFrom(field, humbug, -2, 0);
        ((QorGimmickBattleController2)covers!).SetGimmickDead();
        field.Seconds(5);
        ThrownFrom(field, humbug, -2, 0);
        return Compare($"without {treat}", hard, $"with {treat}", ThrownFrom(field, humbug, -2, 0), (less, more) => less < more * .5f);
    }

    /// <summary>
    /// The text is rounded to two decimals, the verdict is not: 0.004 reads as 0 and still fails a
    /// test for exactly 0.
    /// </summary>
    static (string, bool) Compare(string first, float one, string second, float other, Func<float, float, bool> isSo) =>
        ($"{first} {one:0.##}, {second} {other:0.##}", isSo(one, other));

    /// <param name="worths">Of blows, as shares of its hit points.</param>
    static (string, bool) Hits(Scene scene, float[] worths, Func<float[], bool> isSo)
    {
        // One meeting for the whole row, so the blows add up and each meets the foe as the last
        // one left it. Six of .05 with the first taking nothing and the last its full worth tell
        // of a foe that softens.
        using var meeting = scene.Meet();
        float[] taken = [.. worths.Select(worth =>
        {
            var blow = meeting.Hit(worth);
            meeting.Field.Seconds(.3f);
            return blow;
        })];
        return ($"blows take {string.Join(' ', taken.Select(blow => $"{blow:0.0}"))} of their worth", isSo(taken));
    }

    /// <param name="count">Hits that it stops; 0 for one or more.</param>
    static (string, bool) Blocks(Scene scene, int count = 0)
    {
        using var meeting = scene.Meet();
        var blocked = 0;
        // A blow counts as stopped if it takes less than half of its worth. With `count` 2, two
        // such blows and a third that takes 1.0 keep the line. At 12 it gives up, and without a
        // `count` reaching 12 breaks the line.
        while (blocked < 12 && !meeting.IsDown && meeting.Hit(.05f) < .5f)
        {
            blocked++;
            meeting.Field.Seconds(.3f);
        }
        return ($"{blocked} blows stopped", count > 0 ? blocked == count : blocked is > 0 and < 12);
    }

    /// <summary>By blows as hard as a usual tap.</summary>
    static (string, bool) Cuts(Scene scene)
    {
        const float tap = 2.5f;
        using var meeting = scene.Meet();
        var companion = meeting.Companion;
        List<float> cuts = [];
        // `Hit` wants a share of the foe's health, so the tap is converted: 2.5 times an attack of
        // 40 against 2000 hit points is .05.
        while (cuts.Count < 12 && meeting.Hit(tap * companion.GetAtkPower() / meeting.Foe.GetMaxHp()) < .5f)
        {
            meeting.Field.Seconds(.3f);
            cuts.Add(1 - companion.hpPower / companion.GetMaxHp());
            // Healed after each blow, so that every cut is measured from full health and they do
            // not add up until the companion falls.
            companion.hpPower = companion.GetMaxHp();
        }
        // The count is tested first because `Max` throws on an empty list. The worst cut must lie
        // between 2% and 25%.
        return ($"{cuts.Count} blows stopped, each costs {string.Join(", ", cuts.Select(cut => $"{cut:0%}"))}",
            cuts.Count is > 0 and < 12 && cuts.Max() is > .02f and < .25f);
    }

    static (string, bool) OnlyBodies(Scene scene)
    {
        using var meeting = scene.Meet();
        var skill = meeting.Hit(.1f);
        // `Hit` strikes with a skill unless told otherwise; `HitSkill` makes it the body.
        return Compare("a skill takes", skill, "a body", meeting.Hit(.1f, way: CharaMode.HitSkill), (none, all) => none == 0 && all > 0);
    }

    /// <param name="isByRank">More often on higher ranks.</param>
    static (string, bool) GetsUp(Scene scene, int times, bool isByRank = false)
    {
        // Played at the rank where the line is told and at the highest of the area. Getting up
        // once means two deadly blows, hence `times + 1`. With `isByRank` any larger number will
        // do as well, at both ranks.
        int[] falls = [Falls(scene.MeetWhereTold()), Falls(scene.Meet(Stages.AreaOf(scene.Home).TopRank))];
        return ($"lies after {string.Join(" deadly blows, at the highest rank after ", falls)}",
            Array.TrueForAll(falls, count => count == times + 1 || isByRank && count > times));

        static int Falls(Meeting meeting)
        {
            // Takes over the meeting it is given and disposes it, so the caller must not use it
            // again.
            using (meeting)
                return meeting.Falls();
        }
    }

    static (string, bool) Slips(Scene scene, float chance)
    {
        const int blows = 120;
        using var meeting = scene.Meet();
        // Each blow is worth a thousandth, 120 of them about an eighth of the health, so the foe
        // outlasts them. For one in 3 the tolerance of .1 allows about 29 to 51 misses, for one in
        // 5 about 13 to 35.
        var missed = Enumerable.Range(0, blows).Count(_ => meeting.Hit(.001f, mayMiss: true) == 0);
        return ($"{missed} of {blows} miss", MathF.Abs(missed / (float)blows - chance) < .1f);
    }

    /// <param name="before">Also before its first turn.</param>
    static (string, bool) Answers(Scene scene, bool before)
    {
        using var meeting = scene.Meet();
        var first = meeting.IsAnswered();
        meeting.Act(0);
        var then = meeting.IsAnswered();
        // The answer after the turn is asked for in both cases; `before` just says whether it must
        // be there already or must still be missing.
        return ($"answers before its first turn: {first}, after it: {then}", first == before && then);
    }

    static (string, bool) TakesAThird(Scene scene)
    {
        using var meeting = scene.Meet();
        var whole = meeting.Foe.GetMaxHp();
        List<string> left = [];
        // Stops at six blows if the foe will not fall. To keep the line it must lie after exactly
        // three, as a blow of a third at most cannot do it in two.
        while (left.Count < 6 && !meeting.IsDown)
        {
            meeting.Hit(Deadly);
            left.Add(meeting.IsDown ? "0" : $"{meeting.Foe.hpPower / whole:0%}");
            meeting.Field.Seconds(1);
        }
        return ($"deadly blows leave {string.Join(", ", left)}", left.Count == 3);
    }

    /// <param name="isDeeper">A critical hit takes more than one, and any other hit one.</param>
    static (string, bool) CountsHits(Scene scene, bool isDeeper = false)
    {
        using var meeting = scene.Meet();
        // Measured in hit points, not in shares, since a dent, brick or crumb is one point. The
        // weak hit is worth 0 and still has to take one.
        var (weak, strong, critical) = (Taken(0), Taken(Deadly), Taken(Deadly, new(Chance.Sure, QorCriticalData.Type.SuperCritical, false)));
        // The last part reads as `(critical > 1) == isDeeper`: where critical hits are not to go
        // deeper, one that takes more than a point breaks the line.
        return ($"a weak hit takes {weak}, a strong one {strong}, the hardest critical one {critical}",
            (weak, strong) == (1, 1) && critical > 1 == isDeeper);

        float Taken(float share, QorCriticalData? critical = null)
        {
            var before = meeting.Foe.hpPower;
            meeting.Hit(share, critical: critical);
            return before - meeting.Foe.hpPower;
        }
    }

    /// <summary>The act with a sign leaves what it shows on whoever stands there, and the others leave nothing.</summary>
    static (string Seen, bool IsKept) Leaves(Scene scene, BuffType effect)
    {
        const int times = 8;
        using var meeting = scene.Meet();
        var (foe, companion) = (meeting.Foe, meeting.Companion);
        var seen = new Dictionary<int, int>();
        companion.SetNowMode(CharaMode.Standby);
        companion.GetAvatar()!.SetColliderLayer((int)Layer.Player);
        for (var act = 0; act < foe.normalSkillNames.Count; act++)
        {
            for (var time = 0; time < times; time++)
            {
                // Effects, health and place are set back before each try, so that a condition left
                // by an earlier act is not counted for this one.
                companion.AbsoluteResetAllSkillBuff();
                companion.hpPower = companion.GetMaxHp();
                companion.Transform.Position = foe.Transform.Position - new Vector3(0, 0, 1.6f);
                meeting.Act(act);
                // Counts the tries that left the effect. An act that left none gets no entry,
                // which the verdict below relies on.
                if (companion.GetBuff(effect) != null)
                    seen[act] = seen.GetValueOrDefault(act) + 1;
            }
        }
        // The verdict reads as `(sign == "") != seen`: an act with a sign must leave the effect at
        // least once in 8 tries, one without not at all. Once from an unsigned act is enough to
        // break the line.
        return (string.Join(", ", foe.warningSkillNames.Select((sign, act) => $"act {act + 1}{(sign == "" ? "" : " with a sign")}: {seen.GetValueOrDefault(act)} of {times}")),
            foe.warningSkillNames.Index().All(act => act.Item == "" != seen.ContainsKey(act.Index)));
    }

    static void Strike(Meeting meeting, QorBattleController2 companion)
    {
        companion.SetNowMode(CharaMode.SecondSkill);
        companion.GoNormalSkill();
        meeting.Field.Seconds(4);
    }

    static (string Seen, bool IsKept) Attributes(Scene scene, AttributeType attribute, Func<float, bool> isSo)
    {
        using var meeting = scene.Meet(RankOfAttributes);
        // The yardstick: a blow of the same worth without an attribute, against the same foe. If
        // it takes 1.0 and the other 3.2, the rate is 3.2.
        var plain = meeting.Hit(.05f);
        var rate = meeting.Hit(.05f, attribute) / plain;
        return ($"{attribute} takes {rate:0.0} times as much", isSo(rate));
    }
}
