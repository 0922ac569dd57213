using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>
/// Pictures of each skill pattern from its beginning to its end: a row for each, ten pictures a second. With "beats" only the four phases of each,
/// with a picture before and after the hit, all on one sheet; with "struck" or "felled" the reactions of companions to a hit or a defeat, with
/// "tapped" their taps, with "own" the skills of their own weapons, with "tools" those of the second tools of their trades, and with "player" the
/// player in these trades with these tools. "grown" shows them as after a sweet, "left" from the other side of the foes.
/// </summary>
internal static class SkillPictures
{
    /// <summary>The Hush there are large and strong enough to be struck by a whole party.</summary>
    const int Stage = 307, Level = 1;

    const int Columns = 11, Every = 5, Seldom = 8, Width = 560, Height = 500;

    const int BeatWidth = 720, BeatHeight = 540;

    /// <summary>Distance from the target. Skills with a late start begin farther away.</summary>
    const float Distance = 2.6f;

    /// <summary>Attack power that is suitable for these enemies.</summary>
    const float Power = 420;

    /// <summary>Factor on the enemies' hit points, so that each skill finds living targets.</summary>
    const float Endurance = 20;

    /// <summary>The player and the helper stay the same.</summary>
    const int PartySize = 4;

    /// <param name="names">Of patterns or companions; none for all patterns.</param>
    public static int Run(string outFolder, string[] names)
    {
        var beats = names is ["beats", ..];
        var how = names is ["struck" or "felled" or "tapped" or "own" or "tools" or "player" or "grown" or "left", ..] ? names[0] : "";
        if (how != "")
            names = names[1..];
        if (beats)
            names = names.Length > 1 ? names[1..] : [.. Units.All.Where(unit => unit.Verb != SkillVerb.None).Select(unit => unit.Name.En)];
        var all = Enum.GetValues<SkillPattern>().Where(pattern => names.Length == 0 || names.Contains(pattern.ToString()))
            .Select(pattern => Units.All.First(unit => unit.Pattern == pattern))
            .Concat(Units.All.Where(unit => names.Contains(unit.Name.En)).OrderBy(unit => Array.IndexOf(names, unit.Name.En))).ToArray();
        // There is only one player in a battle.
        var isPlayer = how == "player";
        var sheet = isPlayer ? new Strip(Columns, all.Length, Width, Height) : new Strip(6, all.Length, BeatWidth, BeatHeight);
        foreach (var party in all.Chunk(isPlayer ? 1 : PartySize))
        {
            using var ground = new BattleGround(outFolder, Stage, window: true);
            var strip = beats || isPlayer ? sheet : new Strip(Columns, party.Length, Width, Height);
            Play(ground, party, strip, beats, how);
            if (strip != sheet)
                strip.Save(Path.Combine(outFolder, "look", $"skills {(how != "" ? how : $"{party[0].Pattern}")}.png"));
            Console.WriteLine(string.Join(", ", party.Select(unit => unit.Name.En)));
        }
        if (beats || isPlayer)
            sheet.Save(Path.Combine(outFolder, "look", $"skills{(isPlayer ? " player" : "")}.png"));
        return 0;
    }

    static void Play(BattleGround ground, UnitDef[] party, Strip strip, bool beats, string how)
    {
        UnitDef[] four = [.. Enumerable.Range(0, PartySize).Select(i => party[i % party.Length])];
        BattleGround.SetParty([.. four.Select(unit => unit.Job)]);
        if (how == "own")
            BattleGround.GiveOwnWeapons(four);
        else if (how == "tools")
            BattleGround.GiveOtherTools(four);
        else if (how == "player")
        {
            BattleGround.SetParty(Units.FirstParty);
            Objects.First<QorBattleTest3>()!.playerWeaponItemId = OtherTools.Of(party[0])?.Item.Id ?? party[0].PlayersWeaponId;
        }
        var battle = ground.Begin(Stage, Level);
        BlowPictures.UntilReady(battle);
        foreach (var foe in battle.enemyUnits)
            foe!.hpMaxPower *= Endurance;

        if (beats)
            // Waits until the announcements about the party are over.
            Pass(400);
        var eye = new SceneObject("Eye").With<Eye>();
        foreach (var who in party)
            Play(battle, who, eye, strip, beats, how);
    }

    static void Play(QorBattleManager battle, UnitDef who, Eye eye, Strip strip, bool beats, string how)
    {
        // Frames, and the beat that each of them is.
        var blow = (int)MathF.Round(CompanionMove.BlowOf(who.Pattern) * 40);
        (int Frame, int Beat)[] moments = beats ? [(3, 1), (8, 2), (blow - 2, 0), (blow + 3, 3), (blow + 10, 0), (58, 4)]
            : [.. Enumerable.Range(0, Columns).Select(i => (i * (how is "tapped" or "own" or "tools" or "player" or "felled" ? Seldom : Every), 0))];
        // Restores the targets for the next skill.
        foreach (var struck in battle.enemyUnits.Where(unit => unit != null && !unit.IsDead()))
            struck.hpPower = struck.GetMaxHp();
        var side = how == "left" ? -1 : 1;
        var enemy = battle.enemyUnits.Where(unit => unit != null && !unit.IsDead()).MinBy(unit => side * unit!.Transform.Position.Z)!;
        var unit = battle.playerUnits.First(unit => unit != null && (how == "player" ? unit.IsPlayer() : unit.GetJob() == who.Job))!;
        var home = unit.Transform.Position;
        unit.Transform.Position = enemy.Transform.Position - new Vector3(0, 0, side * Distance);
        unit.SetDir(new(0, 0, side));
        if (how == "grown")
            (unit as QorPlayerBattleController2).Alive()?.StartBodyScalingIn(PowerUpType.Donuts, true);
        var screen = battle.battleCameraScr.GetCamera().WorldToScreen(enemy.Transform.Position + new Vector3(0, 3, side * -.6f));
        (unit as QorPlayerBattleController2).Alive()?.SearchingTarget();
        if (how is "tapped" or "own" or "tools" or "player")
        {
            unit.SetNowMode(CharaMode.PreViewShot);
            unit.SetNowMode(CharaMode.TapSkill);
            ((QorPlayerBattleController2)unit).GoTapSkill(2);
        }
        else if (how is "struck" or "felled")
            unit.AddDamage(new(enemy, how == "struck" ? Power / 4 : 100 * unit.GetMaxHp(), default, PartsType.Body, unit.GetTargetPoint(), false, 1,
                null, Game.Battle.Units.Chance.Sure, false, false,
                false, default, false, 0));
        else
            unit.mySkillManager!.ExecMainAssetSkill(unit.GetID(), unit.GetID(), CompanionSkills.Names(who.Job, "Tap")[0],
                Power, default, 0, 10000, 0);
        for (var frame = 0; frame <= moments[^1].Frame; frame++)
        {
            var moment = Array.FindIndex(moments, moment => moment.Frame == frame);
            eye.IsOpen = moment >= 0;
            if (!eye.IsOpen)
            {
                BlowPictures.StepUnseen();
                continue;
            }
            Host.StepFrame();
            strip.Add(eye.Seen!, new(screen.X, Screen.Height - screen.Y), frame / 40f, moments[moment].Beat);
        }
        Pass(24);
        unit.Transform.Position = home;
    }

    static void Pass(int frames)
    {
        for (; frames > 0; frames--)
            BlowPictures.StepUnseen();
    }
}
