namespace Vantoria.Content.World.Kinds;

/// <summary>A made-up player: helper in battles, friend, name on the rankings.</summary>
internal sealed record PersonDef(string Name, string NameJa, int Level, int Job);
