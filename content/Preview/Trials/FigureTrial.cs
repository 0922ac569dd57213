/*
 * Steps one avatar through its looks: each Next method raises a counter that is never reset, and
 * the remainder by the number of choices brings it round to the start.
 */
using Vantoria.Content.World;
using static Vantoria.Game.Figures.QorAvatar;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Dresses one companion out of the packed bundles, button by button.</summary>
internal sealed class FigureTrial : Component
{
    static readonly string[] clips = ["idle", "run", "kick", "walk"], dyes = ["init", "light", "dark"];

    int body, clothes, tool, mood, dye, clip;

    QorAvatar Figure => QorAvatarManager.Instance.CreateAvatar(nameof(FigureTrial), Transform.Position, Quaternion.Identity, true);

    public void NextBody() => Dress(body + 1, clothes, tool);

    public void NextClothes() => Dress(body, clothes + 1, tool);

    public void NextTool() => Dress(body, clothes, tool + 1);

    public void NextMood() => Figure.ChangeFace((LooksType)(++mood % 7), 0);

    public void NextDye() => Figure.ChangeCostume(dyes[++dye % dyes.Length]);

    public void Fade() => Figure.SetAlphaAnimation(Figure.GetNowModelColor().A > .5f ? .2f : 1, 1, false);

    /// <summary>
    /// Counts up before it reads, so the first press plays "run"; after "walk" 4 % 4 gives 0, and
    /// "idle" comes last.
    /// </summary>
    public void NextClip() => Figure.SetSkillAnimation(clips[++clip % clips.Length], WrapMode.Loop, .1f, false);

    /// <summary>
    /// Each number picks a unit's name on its own, so one figure can mix the parts of three units.
    /// </summary>
    void Dress(int newBody, int newClothes, int newTool)
    {
        (body, clothes, tool) = (newBody, newClothes, newTool);
        Party.Dress(Figure, Name(body), Name(clothes), Name(tool));

        static string Name(int number) => Units.All[number % Units.All.Length].Name.En;
    }
}
