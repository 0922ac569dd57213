/*
 * Checks how the program's words are parsed into options, and that mistakes end in a
 * FormatException.
 */
using Vantoria.Desktop;

namespace Vantoria.Program.Tests;

public class CommandLineTests
{
    [Fact]
    public void Options_are_understood()
    {
        var line = CommandLine.Parse(["--touch", "--server", "http://10.0.0.7:8620", "--profile", "Mira_2", "--launched-from", "host"]);

        // The server gains a closing slash. Its profile name drops the scheme and has dashes for
        // dots and colon.
        Assert.Equal((true, "http://10.0.0.7:8620/", "Mira_2", "host"), (line.IsTouch, line.Server, line.Profile, line.LaunchedFrom));
        Assert.Equal("10-0-0-7-8620", line.ServerProfile);
    }

    [Theory]
    [InlineData("--tuoch")]
    [InlineData("--server")]
    [InlineData("--server", "file:///etc")]
    [InlineData("--profile", "../other")]
    [InlineData("--weapons", "0,shears")]
    public void Mistakes_are_told(params string[] words) => Assert.Throws<FormatException>(() => CommandLine.Parse(words));
}
