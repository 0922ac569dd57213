using System.Collections;

namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>The faces of all characters.</summary>
public class QorCharaIconList : LoadedIconAtlases
{
    const string ICON_PREFIX = "chr_icon_", SUFFIX_HERO = "h", ICON_PRINCESS = "chr_icon_00p", ICON_QUESTION = "chr_icon_00q";

    static QorCharaIconList? instance;

    /// <summary>Asked for before they were loaded.</summary>
    readonly List<(Sprite Sprite, string Name)> waiting = [];

    public static QorCharaIconList Instance => Objects.Only(ref instance);

    protected override void StartStep() => Init();

    /// <summary>The next screen may have asked this one, which was still there, and has faces of its own.</summary>
    protected override void DestructionStep()
    {
        instance = null;
        if (Instance.Alive() is not { } next)
            return;
        foreach (var (sprite, name) in waiting)
            next.Show(sprite, name);
    }

    public override string CreateIconName(int iconId) => ICON_PREFIX + iconId;

    /// <param name="isHero">The player's own.</param>
    public string GetIconTexture(int jobId, bool isHero) => CreateIconName(jobId) + (isHero ? SUFFIX_HERO : "");

    /// <summary>Icon name of a member whose weapon gives it light or dark.</summary>
    public string GetIconElementTexture(int jobId, bool isElement, int attribute) => CreateIconName(jobId) + (isElement, attribute) switch
    {
        (true, (int)NewAttributeType.Hikari) => "l",
        (true, (int)NewAttributeType.Yami) => "d",
        _ => "",
    };

    public string GetPrincessIcon() => ICON_PRINCESS;

    public string GetQuestionIcon() => ICON_QUESTION;

    /// <summary>Shows an icon, as soon as the atlas is loaded.</summary>
    public void Show(Sprite sprite, string name)
    {
        Init();
        if (LoadingFlag)
            waiting.Add((sprite, name));
        else
            ApplySplite(sprite, FindTexture(name));
    }

    /// <summary>Finds an existing icon name: falls back to the job's plain icon, and then to the question mark.</summary>
    public string FindTexture(string name)
    {
        if (iconStorageDic.ContainsKey(name))
            return name;
        var plain = name.TrimEnd('h', 'l', 'd');
        return iconStorageDic.ContainsKey(plain) ? plain : ICON_QUESTION;
    }

    private protected override IEnumerator LoadIconAsset()
    {
        var loading = base.LoadIconAsset();
        while (loading.MoveNext())
            yield return loading.Current;
        foreach (var (sprite, name) in waiting)
            ApplySplite(sprite.Alive(), FindTexture(name));
        waiting.Clear();
    }
}
