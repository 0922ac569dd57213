using Vantoria.Content.Skills;
using Vantoria.Engine.Drawing;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Pictures of hits: by their weight, from a touch to the last hit of a wave, or by the attacker. One row for each.</summary>
internal static class BlowPictures
{
    const int Stage = 103, Width = 420, Height = 380;

    /// <summary>Frames of a fortieth of a second after the touch.</summary>
    static readonly int[] moments = [0, 1, 3, 5, 8, 12, 17, 25, 36, 46];

    /// <param name="Power">Share of the unit's attack.</param>
    /// <param name="IsFriend">The target is a member of the party.</param>
    sealed record Case(string Name, string Skill, float Power, bool IsWeak, int Critical, int Hp, bool IsFriend = false, BlowEnding? Ending = null);

    static readonly Case[] cases =
    [
        new("ordinary", CommonSkills.Struck, .8f, false, 0, 900), new("weak point", CommonSkills.StruckWeak, 1, true, 0, 900),
        new("critical", CommonSkills.Struck, 1.6f, false, 10000, 900), new("last of a foe", CommonSkills.Struck, 1.5f, false, 0, 30),
        new("last of a friend", CommonSkills.StruckHard, 3, false, 0, 30, IsFriend: true),
        new("last of a wave", CommonSkills.StruckHard, 3, false, 0, 30),
    ];

    public static int Run(string outFolder, string[] names)
    {
        using var ground = new BattleGround(outFolder, Stage, window: true);
        var battle = ground.Begin(Stage, 3);
        UntilReady(battle);
        var chosen = Array.FindAll(cases, one => names.Length == 0 || names.Contains(one.Name));
        if (names is ["endings", ..])
            chosen = [.. Enum.GetValues<BlowEnding>()
                .Select(ending => (Array.Find(cases, one => names.Contains(one.Name)) ?? cases[0]) with { Ending = ending })];
        var strip = new Strip(moments.Length, chosen.Length, Width, Height);
        var eye = new SceneObject("Eye").With<Eye>();
        foreach (var one in chosen)
            Play(battle, one, eye, strip);
        strip.Save(Path.Combine(outFolder, "look", "blows.png"));
        return 0;
    }

    /// <summary>Nothing is drawn meanwhile: it takes a tenth of the time.</summary>
    public static void UntilReady(QorBattleManager battle)
    {
        while (battle.battleState != QorBattleManager.BattleState.Battle || battle.nowShotPlayer.Alive()?.nowMode != CharaMode.Set)
            StepUnseen();
        for (var i = 0; i < 60; i++)
            StepUnseen();
    }

    public static void StepUnseen()
    {
        DrawPhase.IsBlind = true;
        Host.StepFrame();
        DrawPhase.IsBlind = false;
    }

    static void Play(QorBattleManager battle, Case one, Eye eye, Strip strip)
    {
        var unit = battle.nowShotPlayer!;
        var enemy = battle.enemyUnits.Where(enemy => enemy != null && !enemy.IsDead()).MinBy(enemy => enemy!.Transform.Position.Z)!;
        QorBattleController2 struck = enemy;
        if (one.IsFriend)
        {
            struck = battle.playerUnits.First(friend => friend != unit)!;
            struck.SetNowMode(CharaMode.Standby);
            struck.SetDisplay(true, true);
            struck.Transform.Position = unit.Transform.Position + new Vector3(0, 0, 3);
        }
        struck.hpPower = one.Hp;
        unit.blowEnding = one.Ending ?? unit.blowEnding;
        var home = unit.Transform.Position;
        unit.Transform.Position = struck.Transform.Position + new Vector3(0, .5f, -1.5f);
        unit.GetAvatar()!.SetSkillAnimation("jump", WrapMode.Loop, 0, false);
        for (var i = 0; i < 8; i++)
            StepUnseen();
        var touch = struck.Transform.Position + new Vector3(0, 1, -.5f);
        var screen = battle.battleCameraScr.GetCamera().WorldToScreen(struck.Transform.Position + new Vector3(0, 2, 0));
        var middle = new Vector2(screen.X, Screen.Height - screen.Y);
        for (var beat = moments[0]; beat <= moments[^1]; beat++)
        {
            if (beat == 0)
            {
                new Game.Battle.Skills.Hits.HitSkillCall(struck.GetID(), struck.mySkillManager!, touch, Quaternion.Identity,
                    unit.GetID(), unit.GetID(),
                    one.Skill, unit.GetAtkPower() * one.Power, AttributeType.None, PartsType.Body, one.IsWeak, one.IsWeak ? 1.5f : 1, one.Critical,
                    Chance.Sure, false).Start();
                unit.GetAvatar()!.SetSkillAnimation("bounce", WrapMode.Once, 0, false);
            }
            eye.IsOpen = moments.Contains(beat);
            if (eye.IsOpen)
            {
                Host.StepFrame();
                strip.Add(eye.Seen!, middle, Math.Max(beat, 0) / 40f);
            }
            else
            {
                StepUnseen();
            }
        }
        Console.WriteLine($"{one.Name}: {struck.hpPower} left of {struck.GetMaxHp()}, attack {unit.GetAtkPower()}");
        unit.Transform.Position = home;
        for (var i = 0; i < 40; i++)
            StepUnseen();
    }
}
