namespace Vantoria.Content.World;

/// <summary>What is told on the way through the isles.</summary>
internal static class Stories
{
    /// <summary>Before the first battle.</summary>
    public const string Opening = "P_Story_Opening";

    /// <summary>Name of the story in the collection; the words of its pages follow.</summary>
    public const int OpeningTitle = 2095200;
}
