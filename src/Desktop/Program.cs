using Vantoria.Desktop;

try
{
    var line = CommandLine.Parse(args);
    if (!line.IsHelp)
        return GameHost.Run(line);
    Console.WriteLine(CommandLine.Help);
    return 0;
}
catch (FormatException e)
{
    Console.Error.WriteLine($"{e.Message}. --help lists the options.");
    return 2;
}
