namespace Vantoria.Content.World.Kinds;

/// <summary>The honeys of a planet: puzzles give the light one, power the amber one, technique the dark one.</summary>
internal readonly record struct Honeys(int Light, int Amber, int Dark);
