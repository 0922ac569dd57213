namespace Vantoria.Content.Managers;

/// <summary>Older screens, under the numbers of those that took their place. Whoever writes one adds it here.</summary>
internal static class OlderScreenList
{
    public static Dictionary<QorSceneManager.SCENE, Template> All() => new()
    {
    };
}
