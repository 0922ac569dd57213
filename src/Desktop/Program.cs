using Vantoria.Desktop;

try
{
    var line = CommandLine.Parse(args);
    if (!line.IsHelp)
        return GameHost.Run(line);
    using var help = typeof(CommandLine).Assembly.GetManifestResourceStream("options.txt")!;
    help.CopyTo(Console.OpenStandardOutput());
    return 0;
}
catch (FormatException e)
{
    Console.Error.WriteLine($"{e.Message}. --help lists the options.");
    return 2;
}
