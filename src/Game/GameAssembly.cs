namespace Vantoria.Game;

/// <summary>Marks the assembly in which the engine looks up the game's components by name.</summary>
public static class GameAssembly;
