/*
 * Switches marks and tweens of the icon, working on the same state that Init fills. These calls
 * belong after Init, because it sets dispNew and dispLevel anew and chooses the mark of mastery
 * again. Show passes over a part that is missing.
 */
namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorItemIcon
{
    internal bool isSelect;

    public void DrawNew()
    {
        // The flag is shared with ShowNew and ShowMAX: once one has run, the others do nothing
        // until EraseNew or Init clears it.
        if (dispNew)
            return;
        dispNew = true;
        Show(newSprite, true);
    }

    /// <summary>New to its level, or at the end of all levels.</summary>
    public void ShowMAX()
    {
        if (dispNew)
            return;
        Announce();
        Show(dispLevel < Run.MaxItemLevel ? newSprite : endSprite, true);
    }

    public void CheckIconHammerSet(bool on) => Show(CheckIconHammer, on);

    public bool GetCheckIconHammer() => CheckIconHammer != null && CheckIconHammer.Enabled;

    public void setEnableUnion(bool on) => Show(EnableUnionSprite, on);

    public void SetExpUpIcon() => Show(ExpUpIcon, true);

    public void DisablediconSprite() => Show(iconSprite, false);

    public void EnabledMaxTween()
    {
        // Only a mark that is already visible gets its tween, so ShowMastery has to come first.
        if (maxSprite != null && maxSprite.Enabled)
            Show(maxTween, true);
        if (endSprite != null && endSprite.Enabled)
            Show(endTween, true);
    }

    public void DisabledMaxTween()
    {
        Show(maxTween, false);
        Show(endTween, false);
    }

    public void SetColor(float r, float g, float b, float a) => SetColor(new(r, g, b, a));

    /// <summary>
    /// Multiplies the present scale, so two calls with 0.5 leave a quarter.
    /// </summary>
    public void SetSubParamScale(float s) => SubIcon.Alive()?.Transform.LocalScale *= s;

    public void SetSubParamPosition(float x, float y, float z) => SetSubParamPosition(new(x, y, z));

    public void SetSubParamPosition(Vector3 position) => SubIcon.Alive()?.Transform.LocalPosition = position;

    /// <summary>
    /// With have_use_num_check false the count is drawn even at 0.
    /// </summary>
    public void Init(int id, bool anime, bool newicon, int level, int have, int use, bool point, bool have_use_num_check) =>
        InitBase(id, anime, newicon, level, have, use, point, have_use_num_check, false, false, []);

    public int GetRank() => Rank;

    public int GetSortID() => SortID;
}
