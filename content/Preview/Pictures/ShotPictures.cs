using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>One shot of a real battle, from the pull until all units stand again, as the player sees it.</summary>
internal static class ShotPictures
{
    const int Columns = 6, Width = 960, Height = 540;
    const float Endless = 1e6f;

    /// <param name="args">
    /// Stage, wave, share of a full pull and degrees, perhaps frames from the kick to a tap and between two pictures; "letgo" begins before the kick, "upright" turns the device;
    /// names of companions at the end are the party: the first one is thrown, or the player with its weapon if it is no guest. "own" gives them the weapons made
    /// for them, "grown" lets whoever is thrown have had a sweet, and the name of an enemy replaces all others.
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        var (stage, wave) = (int.Parse(args[0]), int.Parse(args[1]));
        var numbers = args[2..].TakeWhile(arg => float.TryParse(arg, out _)).Select(float.Parse).ToArray();
        var party = Units.All.Where(unit => args.Contains(unit.Name.En)).ToArray();
        var (pull, degrees) = (numbers[0], numbers[1]);
        var (tap, every) = ((int)numbers.ElementAtOrDefault(2), (int)Math.Max(numbers.ElementAtOrDefault(3), 1));
        var isUpright = args.Contains("upright");
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        if (party.Length > 0)
        {
            BattleGround.SetParty(Array.ConvertAll(party, unit => unit.Job));
            if (args.Contains("own"))
                BattleGround.GiveOwnWeapons(party);
            if (!party[0].IsGuest)
                Objects.First<QorBattleTest3>()!.playerWeaponItemId =
                    args.Contains("own") && party[0].OwnWeapon != null ? party[0].OwnWeaponId : party[0].Weapons.First().Id;
        }
        var test = Objects.First<QorBattleTest3>()!;
        (test.startWaveNo, test.onlyEnemyId) = (wave, Array.Find(Enemies.All, enemy => args.Contains(enemy.Name.En))?.Id ?? 0);
        var battle = ground.Begin(stage, BattleGround.LevelFor(stage));
        // The aim guide is free then.
        battle.debugNoTutorialCheck = true;
        BlowPictures.UntilReady(battle);
        if (party is [{ IsGuest: true } guest, ..])
        {
            battle.battleRouletteGUI!.RotateToCharacter(battle.playerUnits.First(unit => unit.charaJob == guest.Job).GetID());
            BlowPictures.UntilReady(battle);
        }

        var unit = battle.nowShotPlayer!;
        if (args.Contains("grown"))
            unit.StartBodyScalingIn(PowerUpType.Donuts, true);
        var eye = new SceneObject("Eye").With<Eye>();
        var strip = isUpright ? new Strip(Columns, 4, Height, Width) : new Strip(Columns, 4, Width, Height);
        Pull(battle, unit, pull, degrees);
        Look(0);
        Input.Release();
        while (!args.Contains("letgo") && unit.nowMode != CharaMode.Shot)
            BlowPictures.StepUnseen();
        for (var frame = 0; frame < (Columns * 4 - 1) * every; frame++)
        {
            if (tap > 0 && frame == tap)
                Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
            if (tap > 0 && frame == tap + 1)
                Input.Release();
            if (frame % every == 0)
                Look(frame / 40f);
            else
                BlowPictures.StepUnseen();
        }
        strip.Save(Path.Combine(outFolder, "look", $"shot {stage}-{wave}.png"));
        return 0;

        void Look(float seconds)
        {
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, new(Width / 2f, Height / 2f), seconds);
        }
    }

    /// <summary>The finger stays down.</summary>
    static void Pull(QorBattleManager battle, QorPlayerBattleController2 unit, float share, float degrees)
    {
        var camera = battle.battleCameraScr.GetCamera();
        var mark = unit.GetShotPosition();
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var way = new Vector3(0, sin, cos) * (share * battle.maxPullDistance);
        var finger = OnScreen(mark);
        Input.Press(finger);
        for (var i = 0; i < 60; i++)
        {
            Input.MoveTo(finger + OnScreen(mark - way * MathF.Min(i / 10f, 1)) - OnScreen(mark));
            BlowPictures.StepUnseen();
        }

        Vector2 OnScreen(Vector3 place) => new(camera.WorldToScreen(place).X, camera.WorldToScreen(place).Y);
    }

    /// <summary>The party before and in each pull, when all are kicked alike and nobody falls: who stands where, and whether the next one is seen.</summary>
    /// <param name="args">Stage, wave, share of a full pull and degrees; perhaps "upright", and "grown" as after a paid continue.</param>
    public static int Party(string outFolder, string[] args)
    {
        var (stage, wave, pull, degrees) = (int.Parse(args[0]), int.Parse(args[1]), float.Parse(args[2]), float.Parse(args[3]));
        var isUpright = args.Contains("upright");
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        var test = Objects.First<QorBattleTest3>()!;
        test.startWaveNo = wave;
        if (Array.Find(Dresses.All, dress => args.Contains($"{dress.Id}")) is { } dress)
            test.playerPrincessItemId = dress.Id;
        var battle = ground.Begin(stage, BattleGround.LevelFor(stage));
        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(4, 3, isUpright ? Height : Width, isUpright ? Width : Height);
        while (battle.battleState != QorBattleManager.BattleState.Lose)
        {
            if (battle.battleState != QorBattleManager.BattleState.Battle || battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set } unit
                || Time.Now < unit.modeStartTime + 1.5f)
            {
                BlowPictures.StepUnseen();
                continue;
            }
            foreach (var other in args.Contains("grown") ? battle.playerUnits.OfType<QorPlayerBattleController2>() : [])
            {
                if (!other.powerUpSweets)
                    other.StartBodyScalingIn(PowerUpType.Continue, true);
            }
            foreach (var other in battle.enemyUnits.Concat(battle.playerUnits))
                (other.hpMaxPower, other.hpPower, other.disableOutCheck) = (Endless, Endless, true);
            Look();
            Pull(battle, unit, pull, degrees);
            Look();
            Input.Release();
            BlowPictures.StepUnseen();
        }
        strip.Save(Path.Combine(outFolder, "look", $"party {stage}-{wave}{(isUpright ? " upright" : "")}.png"));
        return 0;

        void Look()
        {
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, default, -1);
        }
    }

    /// <summary>Pictures of a boss's entrance.</summary>
    public static int Enter(string outFolder, string[] args)
    {
        using var ground = new BattleGround(outFolder, 1, window: true);
        var (stage, wave) = (int.Parse(args[0]), int.Parse(args[1]));
        Objects.First<QorBattleTest3>()!.startWaveNo = wave;
        var battle = ground.Begin(stage, BattleGround.LevelFor(stage));
        while (!battle.enemyUnits.Exists(enemy => enemy != null && enemy.nowMode == CharaMode.Enter && enemy.mySkillManager!.nowSkillScr != null)
            && !battle.supporterUnits.Exists(local => local.mySkillManager!.nowSkillScr != null))
        {
            if (battle.battleState == QorBattleManager.BattleState.Battle)
            {
                Console.Error.WriteLine($"Nobody in wave {wave} of stage {stage} has an entrance of their own.");
                return 1;
            }
            BlowPictures.StepUnseen();
        }
        Watch(Path.Combine(outFolder, "look", $"enter {stage}.png"), 4);
        return 0;
    }

    /// <summary>Pictures of the party after the last enemy has fallen.</summary>
    /// <param name="args">The stage; perhaps "extra" for the offer of the extra boss, "rank5" for a rank of the stage, and the party's level.</param>
    public static int Win(string outFolder, string[] args)
    {
        var (stage, hasExtra) = (int.Parse(args[0]), args.Contains("extra"));
        if (hasExtra && Stages.Of(stage).Extra is not { Length: > 0 })
        {
            Console.WriteLine($"No extra boss comes to stage {stage}.");
            return 1;
        }
        var level = args.Skip(1).Select(word => int.TryParse(word, out var number) ? number : 0).DefaultIfEmpty().Max();
        var rank = Sparring.NumberOf(args, "rank");
        using var ground = new BattleGround(outFolder, 1, window: true);
        var test = Objects.First<QorBattleTest3>()!;
        (test.startWaveNo, test.exWaveTest) = (Stages.Of(stage).Waves.Length, hasExtra);
        var battle = ground.Begin(stage, level > 0 ? level : BattleGround.LevelFor(stage), rank: rank);
        while (battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            BlowPictures.StepUnseen();
        foreach (var enemy in battle.enemyUnits)
        {
            enemy.SetDeadMode();
            enemy.GoDeadSkill();
        }
        new Marksman(Sparring.Good, seed: 1).Shoot(battle, battle.nowShotPlayer!);
        while (battle.battleState != (hasExtra ? QorBattleManager.BattleState.SelectExWave : QorBattleManager.BattleState.Win))
            BlowPictures.StepUnseen();
        // The second card, where the player decides, is seen as well.
        if (hasExtra)
            battle.battleExBossGUI!.CallLater(nameof(QorBattleExBossGUI.TapNextButton), 4);
        Watch(Path.Combine(outFolder, "look", $"win {stage}.png"), 16);
        return 0;
    }

    /// <summary>Pictures after the fall of all companions, or with "flown" after their last flight.</summary>
    public static int Lose(string outFolder, string[] args)
    {
        using var ground = new BattleGround(outFolder, 1, window: true);
        var stage = int.Parse(args[0]);
        var battle = ground.Begin(stage, BattleGround.LevelFor(stage));
        BlowPictures.UntilReady(battle);
        var marksman = new Marksman(Sparring.Good, seed: 1);
        if (args.Contains("flown"))
        {
            foreach (var unit in battle.enemyUnits.Concat(battle.playerUnits))
                unit.hpMaxPower = unit.hpPower = Endless;
        }
        else
        {
            marksman.Shoot(battle, battle.nowShotPlayer!);
            while (battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Shot)
                BlowPictures.StepUnseen();
            foreach (var unit in battle.playerUnits)
            {
                unit.hpPower = 0;
                unit.SetDeadMode();
                unit.GoDeadSkill();
            }
        }
        while (battle.battleState != QorBattleManager.BattleState.Lose)
        {
            if (battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set)
                marksman.Shoot(battle, battle.nowShotPlayer!);
            BlowPictures.StepUnseen();
        }
        Watch(Path.Combine(outFolder, "look", $"lose {stage}.png"), 10);
        return 0;
    }

    /// <param name="step">Frames from picture to picture.</param>
    static void Watch(string path, int step)
    {
        var eye = new SceneObject("Eye").With<Eye>();
        var strip = new Strip(Columns, 4, Width, Height);
        for (var frame = 0; frame < Columns * 4 * step; frame++)
        {
            eye.IsOpen = frame % step == 0;
            if (!eye.IsOpen)
            {
                BlowPictures.StepUnseen();
                continue;
            }
            Host.StepFrame();
            strip.Add(eye.Seen!, new(Width / 2f, Height / 2f), frame / 40f);
        }
        strip.Save(path);
    }
}
