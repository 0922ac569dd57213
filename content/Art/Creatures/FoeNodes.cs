namespace Vantoria.Content.Art.Creatures;

/// <summary>Bones that a creature's class moves by itself.</summary>
internal static class FoeNodes
{
    public const string Climber = "Climber", Shell = "Shell";
}
