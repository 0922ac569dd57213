/*
 * Plays battles to see whether the order of a dress does what its text says. Play sends dresses
 * with a dream to Dreams and the others with a skill to Calls. Both start through Begin, give the
 * order through Order and move the battle on frame by frame with Wait and Until. Calls summons a
 * helper in a new battle for each case and judges the CallSeen that Call brings back, while Dreams
 * uses one battle for both levels and compares the party before and after.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Hud.SkillWindows;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;
using Whose = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Plays what the bell-warden can order in each of her fine dresses, at its first level and at its highest.</summary>
internal static class DressPromises
{
    const int Stage = 307, Levels = 5;

    /// <summary>No foe falls at one blow, and no friend is well already.</summary>
    const float Health = 1_000_000, Tired = .2f;

    /// <summary>Seconds until a window has folded or a call has been heard, and until the one who came is gone again.</summary>
    const float Window = 1, Longest = 20;

    /// <summary>
    /// An empty list of names selects the dresses that have a skill; otherwise the English name has
    /// to match exactly.
    /// </summary>
    public static IEnumerable<Promise> Play(string outFolder, string[] names) =>
        from dress in Dresses.All
        where dress.Skill != null && (names.Length == 0 || names.Contains(dress.Name.En))
        from promise in dress.HasDream ? Dreams(outFolder, dress) : Calls(outFolder, dress)
        select promise;

    static IEnumerable<Promise> Calls(string outFolder, DressDef dress)
    {
        // The verdict starts as true and is narrowed by each battle, so one failure breaks the
        // promise for the whole dress.
        var (who, isKept, seen, words) = (Units.Of(dress.Helper), true, new List<string>(), "");
        // Levels count from 0. A hushed helper is played touched and tapped at both levels, which
        // makes four battles; another helper is played in two.
        foreach (var level in (int[])[0, Levels])
        {
            // A ball of wool opens at a touch, or earlier at a tap.
            foreach (var isTapped in dress.IsHelperHushed ? (bool[])[true, false] : [true])
            {
                using var ground = new BattleGround(outFolder, Stage);
                var battle = Begin(ground, dress, level);
                var order = battle.princessUnit!.m_PlayerPrincessDressSkillData;
                words = $"{Tables.GetText(order.SkillTextId)}: {Tables.GetText(order.SkillExplainId)}";
                var call = Call(battle, who, isTapped);
                isKept &= call.IsKept(dress);
                seen.Add($"level {level}{(isTapped ? "" : ", touched")}: {call}");
            }
        }
        yield return Promise.Played(dress.Name.En, words, string.Join("; ", seen), isKept);
        if (who.Knacks.Contains(Skills.Crafts.Attic.IsLetOut))
            yield return IsLetOut(outFolder, who);
    }

    /// <param name="Kicks">After which she can call again.</param>
    sealed record CallSeen(bool Comes, bool IsInWool, bool IsOut, float Hurt, int Struck, float Taken, bool IsGone, int Kicks)
    {
        /// <summary>
        /// The helper must have come in wool exactly if the dress says so, and must have been seen
        /// out of it. For one who comes without wool, the first frame of the flight already fulfils
        /// the latter.
        /// </summary>
        public bool IsKept(DressDef dress) =>
            Comes && Hurt == 0 && Struck > 0 && IsGone && Kicks > 0 && IsInWool == dress.IsHelperHushed && IsOut;

        public override string ToString() => $"{(Comes ? IsInWool ? "comes in wool" : "comes" : "does not come")}{(IsOut ? "" : ", stays in it")}, "
            + $"{(Hurt > 0 ? $"loses {Hurt:0%}" : "is unhurt")}, takes {Taken:0} from {Struck} foes, {(IsGone ? "is gone" : "stays")}, again after {Kicks} kicks";
    }

    static CallSeen Call(QorBattleManager battle, UnitDef who, bool isTapped)
    {
        // If the window stays shut or nobody called gets ready in time, the result has Comes as
        // false, which IsKept rejects.
        if (!Order(battle) || !Until(() => battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Set } ready && ready.IsCalled()))
            return new(false, false, false, 0, 0, 0, false, 0);
        var called = battle.nowShotPlayer!;
        var (isInWool, comes, isOut, isStruck, hurt) = (called.IsPrincessOrderUnitBall(), called.GetJob() == who.Job, false, false, 0f);
        foreach (var foe in battle.enemyUnits)
            foe.hpMaxPower = foe.hpPower = Health;
        var hand = new Marksman(Sparring.Good, 1) { IsBeginner = !isTapped };
        // Taken after the health was raised, and matched by position with the same list later to
        // get what each foe lost.
        var before = battle.enemyUnits.ConvertAll(foe => foe.hpPower);
        // The same turn goes on: a member is chosen next.
        Until(() =>
        {
            // This is how the wait is meant to end: the called one is no longer the thrower. The
            // result of Until is not used, since isGone below decides whether she has left.
            if (battle.nowShotPlayer.Alive() is not { } flies || !flies.IsCalled())
                return true;
            hand.Play(battle);
            isOut |= !flies.IsPrincessOrderUnitBall();
            // Once, early in the flight: a blow would interrupt its skill.
            if (!isStruck && flies.nowMode == CharaMode.Shot)
                (isStruck, hurt) = (true, FateScene.Strike(flies, battle.enemyUnits[0]));
            return false;
        });
        var taken = battle.enemyUnits.Zip(before, (foe, had) => had - foe.hpPower).ToList();
        // Being replaced as thrower is not enough: the next choice must open, and no called unit
        // may be left in the party.
        var isGone = Until(() => battle.Choice.IsOpen) && battle.playerUnits.TrueForAll(unit => !unit.IsCalled());
        return new(comes, isInWool, isOut, hurt, taken.Count(one => one > 0), taken.Sum(), isGone, Run.BattleData.PlayerPrincessKickNum);
    }

    /// <summary>Both of its levels, as often as their conditions say.</summary>
    static IEnumerable<Promise> Dreams(string outFolder, DressDef dress)
    {
        using var ground = new BattleGround(outFolder, Stage);
        var battle = Begin(ground, dress, Levels);
        var (dream, buttons) = (battle.princessUnit!.m_PlayerPrincessDressSkillData, battle.battlePrincessSkillGUI!);
        foreach (var isGreat in (bool[])[false, true])
        {
            // Both levels are ordered in the same wave, so the mark of the first use has to be
            // cleared before the second.
            Run.BattleData.PrincessDreamUsedNowWave = false;
            // Stops one short of the condition to prove that the button is not active yet; the
            // next count completes it. With a condition of 3, that is 2 counts, a look, then 1
            // more.
            Count(dream.ConditionType1, dream.ConditionNum1 - 1);
            var isEarly = buttons.GetPdActiveLv(Whose.Player) > 0;
            Count(dream.ConditionType1, 1);
            if (isGreat)
                Count(dream.ConditionType2, dream.ConditionNum2);
            foreach (var unit in battle.playerUnits)
            {
                // Removes what the lesser level laid on the party, so that the greater one is
                // measured from a plain start.
                unit.AbsoluteResetAllSkillBuff();
                unit.hpPower = unit.GetMaxHp() * Tired;
            }
            var before = battle.playerUnits.ConvertAll(Worth);
            var isHeard = Order(battle);
            Wait(4);
            var (least, after) = (battle.playerUnits.Min(unit => unit.GetHpPercent()), battle.playerUnits.ConvertAll(Worth));
            // The least gain in strength and the greatest share of damage count, so one friend
            // left out is enough to fail.
            var (stronger, hurt) = (after.Zip(before, (now, then) => now.Strength / then.Strength).Min(), after.Zip(before, (now, then) => now.Hurt / then.Hurt).Max());
            var condition = Tables.GetText(dream.ConditionText1) + (isGreat ? $" {Tables.GetText(dream.ConditionText2)}" : "");
            var effect = Tables.GetText(isGreat ? dream.EffectText2 : dream.EffectText1);
            // Healing adds to the 20% left: "heals 50%" must end near 70%, "heals 100%" at full,
            // and a text without either must leave 20%.
            var healed = Tells("heals 50%") ? Tired + .5f : Tells("heals 100%") ? 1 : Tired;
            // Comparisons bind tighter than ==, so an effect must show exactly if the text names
            // it: blows under 0.9 of before only with "less damage", strength over 1.05 only with
            // "attack up". A doubled attack has its own range.
            yield return Promise.Played(dress.Name.En, $"{Tables.GetText(dream.EffectTitleText)}: {condition} {effect}",
                $"{(isEarly ? "came too early, " : "")}{(isHeard ? "" : "was not heard, ")}from {Tired:0%} to {least:0%} of all HP, strength {stronger:0.00}, blows {hurt:0.00}",
                isHeard && !isEarly && MathF.Abs(least - healed) < .05f && hurt < .9f == Tells("less damage")
                    && (Tells("attack doubled") ? stronger is > 1.9f and < 2.2f : stronger > 1.05f == Tells("attack up")));

            bool Tells(string words) => effect.Contains(words, StringComparison.Ordinal);
        }

        void Count(QorPrincessDressSkillData.Rare10DressConditionsType what, int times)
        {
            for (var time = 0; time < times; time++)
                buttons.AddRare10CountPlayerFriend(what);
        }

        (float Strength, float Hurt) Worth(QorBattleController2 unit)
        {
            var had = unit.hpPower;
            // The power is the unit's defence plus half its health, so the blow is measured
            // against its own size; chance, blocking and reflection are kept out of it.
            unit.AddDamage(new(battle.enemyUnits[0], unit.GetDefPower() + had / 2, AttributeType.None, PartsType.Body, unit.Transform.Position, false, 1, null, Chance.Sure,
                reflectDamage: false, useBlock: false, invalidReflect: true, AttackFeature.None, false, 0));
            var hurt = (had - unit.hpPower) / had;
            // Health is put back, because the measurement must not count as damage or spoil the
            // healing that is checked.
            unit.hpPower = had;
            return (unit.GetAtkPower(), hurt);
        }
    }

    /// <summary>Nobody else becomes as large by a power-up.</summary>
    static Promise IsLetOut(string outFolder, UnitDef who)
    {
        var presets = Bundle.OpenFile(Path.Combine(outFolder, PatchList.Folder, UnitRoots.Presets + ".csv"));
        var sizes = Units.All.Select(unit => (unit, Size: presets.Load<Template>(Fighters.PresetOf(unit.Job))!.Get<QorPlayerBattleController2>()!
            .GetPowerUpScale())).OrderByDescending(one => one.Size).ToList();
        // The second must be strictly smaller, so a tie for the largest breaks the promise.
        return Promise.Played(who.Name.En, Skills.Crafts.Attic.IsLetOut.Note!.Value.En,
            string.Join(", ", sizes.Take(3).Select(one => $"{one.unit.Name.En} {one.Size:0.0}")), sizes[0].unit == who && sizes[1].Size < sizes[0].Size);
    }

    static QorBattleManager Begin(BattleGround ground, DressDef dress, int level)
    {
        var test = Objects.First<QorBattleTest3>()!;
        (test.playerPrincessItemId, test.playerPrincessItemLevel) = (dress.Id, level);
        // Dreams searches the effect texts for English words, so another language would make its
        // checks miss them.
        QorOptionSettings.Instance!.SetOptionLaungage(LanguageType.ENG);
        var battle = ground.Begin(Stage, BattleGround.LevelFor(Stage), hasHelper: false);
        BlowPictures.UntilReady(battle);
        return battle;
    }

    /// <summary>By the button and its window, as a player does it.</summary>
    static bool Order(QorBattleManager battle)
    {
        var window = battle.battlePrincessSkillGUIWindow!;
        battle.battlePrincessSkillGUI!.TapSkillButton1();
        // The window needs time to unfold before it can be asked whether it is open. True from
        // here means that the order was confirmed, not that it had an effect.
        Wait(Window);
        if (!window.IsPrincessSkillWindowOpen())
            return false;
        window.TapOkButton();
        return true;
    }

    static void Wait(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
            BlowPictures.StepUnseen();
    }

    static bool Until(Func<bool> isSo)
    {
        // The condition is tested before each step and once per frame, so it may also act, as the
        // one in Call does by playing and striking. It can succeed without any step.
        for (var late = Time.Now + Longest; !isSo(); BlowPictures.StepUnseen())
        {
            if (Time.Now > late)
                return false;
        }
        return true;
    }
}
