/*
 * Turns the arguments into options, then runs the game or shows the help; exit codes are
 * GameHost's own, 0, or 2 after a FormatException.
 */
using Vantoria.Desktop;

Graphics.Title = "Vantoria";
try
{
    var line = CommandLine.Parse(args);
    if (!line.IsHelp)
        return GameHost.Run(line);
    SystemBox.BorrowTerminal();
    Console.Write(CommandLine.Help);
    SystemBox.Show(CommandLine.Help);
    return 0;
}
catch (FormatException e)
{
    var fault = $"{e.Message}. --help lists the options.";
    SystemBox.BorrowTerminal();
    Console.Error.WriteLine(fault);
    SystemBox.ShowFault(fault);
    return 2;
}
