using System.Diagnostics;
using Vantoria.Engine.Drawing;
using Vantoria.Window.Tests.Players;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Bench;

/// <summary>
/// Sits in the started program and plays the first stages of a new record, one after the other, touching whatever leads on as soon as it reacts. Tells
/// how long each stretch takes from the last blow of a battle to the first aim of the next, and what that time consists of.
/// </summary>
static class NextBattle
{
    public const string Variable = "VANTORIA_PLAYS_ON", Steady = "steady";

    const int Stages = 5;

    /// <summary>Seconds without a way on after which it is told what is seen instead.</summary>
    const float Patience = 20;

    /// <summary>Moments that end the stretches.</summary>
    const string LastBlow = "last blow", Windows = "windows", Map = "map", Aim = "first aim";

    static readonly string[] waysOn =
        [
            "TapAgree", "TapYes", "Button1", "NameChangeOK", "TapMask", "TapNextButton", "getAllAction", "TapNOButton", "TapOKButton", "TapSkipListOkButton",
            "TapCloseButton", "LevelBase1", "HelperRow(Clone)", "Kick",
        ];

    static readonly bool isSteady = Environment.GetEnvironmentVariable(Variable) == Steady;

    static readonly IEnumerator<bool> shots = Shoot().GetEnumerator();

    /// <summary>From each battle to the next.</summary>
    static readonly List<float> ways = [];

    static readonly Stopwatch clock = Stopwatch.StartNew();

    static string last = "";
    static float way, wentOn;
    static int won;

    /// <summary>Seconds since the last moment: in which something was seen, in which the picture changed, and behind the cover.</summary>
    static float shown, fading, covered;

    public static void Begin() => Host.On(FramePhase.End, Play);

    static void Play()
    {
        if (isSteady)
            KeepSteady();
        Count();
        var isInBattle = QorSceneManager.Instance?.DrawScene is QorBattleScene;
        if (isInBattle && QorBattleManager.Instance is var battle)
        {
            if (battle.battleState == BattleState.Win && Tell(LastBlow) && won++ == 0)
                SkipLessons();
            else if (last != LastBlow && battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Pull } && Tell(Aim))
                EndWay();
            if (battle.battleState == BattleState.Battle && !HastyFinger.IsDown && shots.MoveNext() && shots.Current)
                return;
        }
        if (!HastyFinger.IsFree() || HastyFinger.CutShort())
            return;
        if (HastyFinger.FindStart(out var start))
            HastyFinger.Touch(start);
        else if (GoOn())
            wentOn = Time.RealNow;
        else if (isInBattle || QorSceneManager.Instance?.DrawScene is QorBattleResultScene)
            HastyFinger.TouchAnywhere();
        else if (won > 0 && Time.RealNow > wentOn + Patience)
            GiveUp();
    }

    static void GiveUp()
    {
        var screen = QorSceneManager.Instance.DrawScene.Alive();
        Console.WriteLine($"{MapWatch.Mark}No way on from {screen} {(screen as MapBase).Alive()?.InFront}: {string.Join(", ", Eyes.Buttons())}");
        Console.WriteLine($"{MapWatch.Mark}It says {string.Join(" | ", Eyes.Texts()).ReplaceLineEndings(" ")}");
        App.Quit();
    }

    /// <summary>Each frame lasts as long as the next. The server would not believe a battle that took longer than its own clock has gone on.</summary>
    static void KeepSteady()
    {
        Graphics.IsWaiting = Host.Options.IsFilmed = true;
        if (Time.RealNow - clock.Elapsed.TotalSeconds is > 0 and var ahead)
            Thread.Sleep(TimeSpan.FromSeconds(ahead));
    }

    static void Count()
    {
        var fades = QorFadeSingleton.Instance;
        ref var part = ref fades == null ? ref shown : ref fades.isFade ? ref fading : ref fades.CheckFadeOut() ? ref covered : ref shown;
        part += Time.RealFrame;
    }

    /// <returns>False when it was told before.</returns>
    static bool Tell(string moment)
    {
        if (moment == last)
            return false;
        last = moment;
        var passed = shown + fading + covered;
        Console.WriteLine(FormattableString.Invariant(
            $"{MapWatch.Mark}To the {moment,-9} {passed,5:0.00} s: shown {shown:0.00}, fading {fading:0.00}, covered {covered:0.00}"));
        way = moment == LastBlow ? 0 : way + passed;
        shown = fading = covered = 0;
        return true;
    }

    /// <summary>They would lead away from the map.</summary>
    static void SkipLessons()
    {
        for (var lesson = TutorialsType2.StartTutorial; lesson <= TutorialsType2.FinishTutorial; lesson++)
            User.SetTutorialsList(lesson);
        // Comes with a level that some reach before the last of these battles, and has no other answer than yes.
        User.SetTutorialsList(TutorialsType2.ItemMixed);
        QorNetWorkManager.Instance.SaveUserTutorial(_ => { });
    }

    static void EndWay()
    {
        if (won == 0)
            return;
        ways.Add(way);
        Console.WriteLine(FormattableString.Invariant($"{MapWatch.Mark}Battle {won} to {won + 1}: {way:0.0} s"));
        if (won < Stages)
            return;
        Console.WriteLine(FormattableString.Invariant($"{MapWatch.Mark}In the median {ways.Order().ElementAt(Stages / 2):0.0} s"));
        App.Quit();
    }

    static bool GoOn()
    {
        if (Objects.First<QorLoginScene>() is { isNameInput: true, NameInput: { } name })
            name.Text = "Hasty";
        foreach (var way in (string[])[.. waysOn, $"{QorUserData.FirstStage + won}Button"])
        {
            if (!Taps.FindButton(way, out var place))
                continue;
            if (way == "TapNextButton")
                Tell(Windows);
            else if (way == $"{QorUserData.FirstStage + won}Button" && won > 0)
                Tell(Map);
            HastyFinger.Touch(place, way);
            return true;
        }
        return false;
    }

    /// <summary>Throws whoever is ready at the nearest enemy, who falls at a touch. True while the finger is busy with it.</summary>
    static IEnumerable<bool> Shoot()
    {
        while (true)
        {
            yield return false;
            foreach (var foe in QorBattleManager.Instance.enemyUnits)
                foe.Alive()?.hpPower = MathF.Min(foe.hpPower, 1);
            if (Eyes.FindShot(out var from, out var to, rest: 0))
            {
                Input.Press(from);
                for (var part = 0f; part <= 1; part += 0.1f)
                {
                    yield return true;
                    Input.MoveTo(Maths.Lerp(from, to, part));
                }
            }
            else if (QorBattleManager.Instance.nowShotPlayer.Alive() is { nowMode: CharaMode.Shot } flying
                && Time.Now > flying.Flight.TapsFrom + 0.2f)
                Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
            else
                continue;
            yield return true;
            Input.Release();
            yield return true;
        }
    }
}
