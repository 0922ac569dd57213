using System.Net;
using System.Net.Sockets;

namespace Vantoria.Program.Tests;

/// <summary>The program as it is shipped, from an empty folder, by mouse alone.</summary>
public class WholeGameTests
{
    const int UsualPort = 8620;

    [Fact]
    public void A_new_player_wins_the_first_stage_and_goes_on_in_a_killed_battle_of_the_second()
    {
        // Who wins a battle is left to chance. All else has to go well the first time.
        for (var tries = 3; tries > 0; tries--)
        {
            try
            {
                PlayedGame.Play(PlayToSecondStage);
                return;
            }
            catch (InvalidOperationException e) when (tries > 1 && e.InnerException is LostBattle)
            {
            }
        }
    }

    /// <summary>Some other program has the usual port, and the copy that serves both is closed while the second one downloads.</summary>
    [Fact]
    public void A_second_copy_plays_on_when_the_first_is_closed()
    {
        using var stranger = new TcpListener(IPAddress.Loopback, UsualPort);
        try
        {
            stranger.Start();
        }
        catch (SocketException)
        {
            // The item is owned already.
        }
        PlayedGame.Play(game =>
        {
            game.WaitFor("Plays on ");
            var closeFirst = game.OpenSecond();
            game.WaitFor("Plays on ");
            Assert.DoesNotContain($":{UsualPort}/", game.Log);
            Begin(game);
            closeFirst();
            PlayedGame.WaitFor(() =>
            {
                // Interrupted requests are sent again.
                if (game.Ask("TapYes") != "")
                    game.Touch("TapYes");
                return game.Ask("TapMask") != "";
            }, "map");

            // The first one knew nothing of the new player when it saved its settings.
            game.Kill();
            game.StartAgain();
            TapTitle(game, "Button1");
            PlayedGame.WaitFor(() => game.Ask("texts").Contains("Robin"), "record of the new player");
        });
    }

    /// <summary>The system's library would end the process in the middle of a picture.</summary>
    [Fact]
    public void A_game_whose_display_goes_saves_and_ends() => PlayedGame.Play(game =>
    {
        game.WaitFor("Plays on ");
        TapTitle(game, "TapAgree");
        game.LoseDisplay();
        Assert.Equal(0, game.WaitForEnd());
        Assert.Contains("The display has gone", game.Log);
        Assert.True(game.HasSaved);
    });

    static void PlayToSecondStage(PlayedGame game)
    {
        // With the title and two taps that skip the story these are the seven clicks that a new player needs: nothing else may ask.
        Begin(game);
        game.Touch("TapMask");
        game.Touch("101Button");
        EnterBattle(game);
        Play(game, battle => battle.StartsWith("WinGUI"));
        game.Touch("TapNextButton");
        // Experience, treasures and news, until the map offers the next stage.
        GoOn(game, until: "HelperRow(Clone)");

        EnterBattle(game);
        // A good kick may end the first wave in its first turn.
        Play(game, battle => battle.Split(' ') is ["Battle", var wave, var turn, ..] && (wave != "0" || int.Parse(turn) >= 2));
        // The last blow of a turn may land when the next one has begun.
        PlayedGame.WaitFor(() => game.Ask("shot") != "", "next aim");
        var foes = game.Ask("battle");
        game.Kill();
        game.StartAgain();
        TapTitle(game, "Button1");
        game.Touch("Button1");
        game.Touch("TapYes");
        PlayedGame.WaitFor(() => game.Ask("shot") != "", "battle to go on in");
        Assert.Equal(foes, game.Ask("battle"));
    }

    /// <summary>A new player, up to the moment when the world comes.</summary>
    static void Begin(PlayedGame game)
    {
        TapTitle(game, "TapAgree");
        game.Touch("TapAgree");
        game.Touch("Begin");
    }

    static void TapTitle(PlayedGame game, string next) => Click(game, 640, 670, () => game.Ask(next) != "");

    static void EnterBattle(PlayedGame game)
    {
        // The first battle needs no helper and begins with a story; there can be notices on the way.
        // On a busy machine a click that comes late closes the list of helpers again.
        Click(game, 640, 100, () => game.Ask("shot") != "", "TapOKButton", "Kick", "HelperRow(Clone)", "102Button");
    }

    /// <summary>Aims at the nearest enemy until the battle's state, wave, turn and enemies fulfil the condition.</summary>
    static void Play(PlayedGame game, Predicate<string> until) => PlayedGame.WaitFor(() =>
    {
        if (game.Ask("shot") is { Length: > 0 } shot)
            game.Drag(PlayedGame.Numbers(shot));
        // The lesson about taps.
        if (game.Ask("TapMask") is { Length: > 0 } page)
            game.Click(PlayedGame.Numbers(page));
        var battle = game.Ask("battle");
        if (battle.StartsWith("Battle"))
            game.Click(640, 300);
        if (until(battle))
            return true;
        if (battle.StartsWith("Lose"))
            throw new LostBattle();
        Assert.False(battle.StartsWith("WinGUI"), "The battle has ended");
        return false;
    }, "end of the battle", 600);

    /// <summary>Clicks the first of these buttons that is there.</summary>
    static void GoOn(PlayedGame game, string until) =>
        Click(game, 20, 700, () => game.Ask(until) != "", "Arrow_R", "getAllAction", "TapOKButton", "TapCancelButton", "102Button");

    /// <summary>One of these buttons, where there is one, or else the place.</summary>
    static void Click(PlayedGame game, int x, int y, Func<bool> until, params string[] buttons) => PlayedGame.WaitFor(() =>
    {
        if (until())
            return true;
        var button = buttons.Select(game.Ask).FirstOrDefault(place => place != "");
        game.Click(button == null ? [x, y] : PlayedGame.Numbers(button));
        Thread.Sleep(300);
        return false;
    }, "way on");

    sealed class LostBattle() : Exception("The battle is lost");
}
