namespace Vantoria.Content.World;

/// <summary>What is told on the way through the isles.</summary>
internal static class Stories
{
    /// <summary>Before the first battle.</summary>
    public const string Opening = "P_Story_Opening";

    /// <summary>After the first isle's last one.</summary>
    public const string FirstBell = "P_Story_FirstBell";

    /// <summary>Names of the stories in the collection; the words of their pages follow.</summary>
    public const int OpeningTitle = 2095200, FirstBellTitle = 2095220;
}
