namespace Vantoria.Content.World.Kinds;

/// <summary>How the bell-warden talks in a dress: the number of her group of calls.</summary>
internal enum Tone
{
    Usual = 1,
    Grand = 2,
    Quiet = 3,
    Busy = 4,
}
