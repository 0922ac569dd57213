namespace Vantoria.Program.Tests;

public class FirstScreenTests
{
    [Fact]
    public void The_game_opens_and_taps_lead_on() => PlayedGame.Play(game =>
    {
        game.WaitFor("Shows Logo");
        var (width, height) = game.WindowSize();
        PlayedGame.WaitFor(() => game.MeanColor() is { G: > 120, B: > 100 }, "felt sky");

        game.Key("F11", until: () => game.WindowSize().Width > width, "whole screen");
        // The window has the keys back some time after it has grown.
        Thread.Sleep(1500);
        game.Key("F11", until: () => game.WindowSize() == (width, height), "window of the old size");

        game.WaitFor("Shows Caution");
        // The notice would leave by itself, the title would not.
        PlayedGame.WaitFor(() =>
        {
            game.Click(width / 2, height - 50);
            Thread.Sleep(1000);
            return game.Ask("TapAgree") != "";
        }, "terms");

        game.Close();
        Assert.Equal(0, game.WaitForEnd());
    });

    [Fact]
    public void A_minimised_game_stands_still() => PlayedGame.Play(game =>
    {
        game.WaitFor("Shows Logo");
        game.Minimise();
        // On a busy machine that takes a while, and the next screen may come before it.
        Thread.Sleep(2000);
        var shown = Shown();
        Thread.Sleep(7000);
        Assert.Equal(shown, Shown());

        game.Restore();
        game.WaitFor("Shows Caution");

        game.Minimise();
        Thread.Sleep(300);
        game.HangUp();
        Assert.Equal(0, game.WaitForEnd());

        int Shown() => game.Log.Split("Shows ").Length;
    });
}
