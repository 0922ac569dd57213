namespace Vantoria.Content.World;

/// <summary>One help: its title and its pages.</summary>
/// <param name="Id">Screens open their help by this number.</param>
/// <param name="Listed">Shown under "how to play".</param>
internal sealed record HelpDef(int Id, Words Title, bool Listed, Words[] Pages);
