namespace Vantoria.Game.Ui;

/// <summary>One key of a sort order: negative when x goes first.</summary>
public delegate int OFD<in T>(T x, T y);
