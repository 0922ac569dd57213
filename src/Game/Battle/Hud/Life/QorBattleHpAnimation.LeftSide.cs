/*
 * Fills and stacks the counters left of a unit's bar. InitLeftSide sorts them by priority and
 * hides them when the bar gets a unit; the Show and Set methods then switch single counters and
 * their numbers, and LayOutLeftSide, run in each frame, closes the gaps between those that are
 * shown. PlaceLeftSide sets the distance of the whole column, which depends on the widths of bar
 * and name and on the attribute icon. The shell cover over the bar follows the clash count through
 * shownShell.
 */
namespace Vantoria.Game.Battle.Hud.Life;

// The column of counters left of the bar.
public partial class QorBattleHpAnimation
{
    const float LeftSideVerticalSpace = 25;

    /// <summary>Distance from the end of the bar or of the name, also past the attribute.</summary>
    const float LeftSideDistance = 16, PastAttribute = 36;

    /// <summary>Shares of a whole shell in a second.</summary>
    const float ShellSpeed = 1.5f;

    const string SPRITE_NAME_AT_FIELD = "ic_eva_at", SPRITE_NAME_LUCKY = "ic_lucky_system";

    static readonly Color red = new(1, 0, 0), yellow = new(1, 0.92156863f, 0.015686275f);
    static readonly Color32 white32 = new(255, 255, 255, 255), orange32 = new(255, 165, 0, 255);

    public Transform? leftSideIconRoot;
    public LeftSideObject?[]? leftSideIconObjects;

    /// <summary>
    /// The macaroon counter rests at 100 while hidden, which is the percentage of a factor of 1, so
    /// a new showing counts from there and not from 0.
    /// </summary>
    public HpCounter revival = new(), ATField = new(), giantKilling = new(), adversity = new(), guts = new(), ohineri = new(),
        reinhardWeaponDurability = new(), newShield = new(), macaroon = new() { hiddenNumber = 100 }, maxpower = new(), softCount = new(),
        clashCount = new(), heroconnect = new(), indomitableSpirit = new(), paladinShield = new();

    public Sprite? spriteRevival, spriteATField, spriteGuts;

    /// <summary>Lies over the hit points of a unit with a shell, as long as that lasts.</summary>
    public Transform? shellCover;

    public SceneObject? giantKillingIcon, giantKillingWeakIcon;

    /// <summary>
    /// Share of the shell that is drawn now, 1 for a whole one. It may stay above the real share
    /// for a while, as pieces fall off with limited speed.
    /// </summary>
    float shownShell = 1;

    public void SetRevivalNumber(int revivalCount, bool immediate)
    {
        if (immediate)
            revival.number.Alive()?.SetNumber(Math.Max(revivalCount, 0), true);
        else
            revival.number.Alive()?.SetNumberAnime1(Math.Max(revivalCount, 0), revival.speed, true);
    }

    public void SetRevivalObject(bool enable, QorReviveController.SpriteRevivalTypes spriteRevivalType, bool isIron)
    {
        revival.Show(enable);
        if (enable)
            spriteRevival.Alive()?.SpriteName = isIron && spriteRevivalType == QorReviveController.SpriteRevivalTypes.Common
                ? "effect_iron_life" : "effect_life";
    }

    public void SetATFieldCount(int count) => ATField.Set(count);

    public void ShowATFieldCounter(bool enable)
    {
        ATField.Show(enable);
        if (enable)
            spriteATField.Alive()?.SpriteName = SPRITE_NAME_AT_FIELD;
    }

    public void SetGutsCount(int count, QorGutsSystemComponent.ICON_TYPE type) => guts.Set(count);

    public void ShowGutsCounter(bool enable, QorGutsSystemComponent.ICON_TYPE type)
    {
        // A unit whose type is NONE gets no counter, even if the caller enables it.
        guts.Show(enable && type != QorGutsSystemComponent.ICON_TYPE.NONE);
        if (type == QorGutsSystemComponent.ICON_TYPE.LUCKY)
            spriteGuts.Alive()?.SpriteName = SPRITE_NAME_LUCKY;
    }

    public void ShowGiantKillingIcon(bool enable, int percent, bool isWeakEnemy)
    {
        // The two icons exclude each other, but they share one number.
        giantKillingIcon.Alive()?.SetActive(enable && !isWeakEnemy);
        giantKillingWeakIcon.Alive()?.SetActive(enable && isWeakEnemy);
        giantKilling.Follow(enable, percent);
    }

    public void ShowAdversityIcon(bool enable, float rate) => adversity.FollowRate(enable, rate);

    public void ShowOhineriIcon(bool enable, float rate) => ohineri.FollowRate(enable, rate);

    public void ShowIndomitableSpiritIcon(bool enable, float rate) => indomitableSpirit.FollowRate(enable, rate);

    public void ShowMaxpowerIcon(bool enable, float rate) => maxpower.FollowRate(enable, rate);

    public void ShowHeroConnectIcon(bool enable, float rate) => heroconnect.FollowRate(enable, rate);

    public void ShowMacaroonIcon(bool enable, float rate) => macaroon.FollowRate(enable, rate);

    public void ShowReinhardWeaponDurabilityIcon(bool enable, int durability, bool immediate) =>
        reinhardWeaponDurability.Follow(enable, durability, immediate);

    public void ShowNewShieldCounter(bool enable) => newShield.Show(enable);

    public void SetNewShieldCount(int count) => newShield.Set(count);

    public void ShowPaladinShieldCounter(bool enable) => paladinShield.Show(enable);

    public void SetPaladinShieldCount(int count)
    {
        // The number is white up to 9 and orange from 10 on.
        paladinShield.number.Alive()?.SetNumberAnime1(Math.Max(count, 0), paladinShield.speed, count < 10 ? white32 : orange32, true);
    }

    public void ShowSoftCountIcon(bool enable) => softCount.Show(enable);

    public void SetSoftCount(int count) => softCount.Set(count);

    public void ShowClashCountIcon(bool enable)
    {
        clashCount.Show(enable);
        // What is left of a cracked shell still falls off before the player's eyes.
        shellCover.Alive()?.Object.SetActive(enable || shownShell > 0);
    }

    public void SetClashCount(int count)
    {
        clashCount.Set(count);
        // White above 50, yellow from 26 to 50, red from 25 down.
        clashCount.number.Alive()?.label.Alive()?.Color = count > 50 ? Color.White : count > 25 ? yellow : red;
        // The drawn share falls by at most 1.5 in a second, and just in calls of this method, so
        // it has to be called in each frame for the shell to shrink. With count 40, a whole shell
        // and a frame of 0.1 seconds the result is 0.85, not yet 0.4. A count above the drawn
        // share shows at once.
        shownShell = Math.Max(count / 100f, shownShell - ShellSpeed * Time.Frame);
        SetWidth(shellCover, shownShell * (hpSlider.Alive()?.FullSize.X ?? 0));
    }

    /// <summary>Hides the counters of the unit that had the bar before.</summary>
    internal void InitLeftSide()
    {
        PlaceLeftSide();
        shownShell = 1;
        shellCover.Alive()?.Object.SetActive(false);
        if (leftSideIconObjects == null)
            return;
        // LayOutLeftSide stacks in the order of the array from the bottom up, so this sorting
        // decides who stands lowest.
        Array.Sort(leftSideIconObjects, LeftSideObject.Compare);
        foreach (var counter in leftSideIconObjects)
            counter?.Init();
    }

    /// <summary>Close to the bar, or the signs would seem to be those of whoever stands beside.</summary>
    void PlaceLeftSide()
    {
        if (leftSideIconRoot == null)
            return;
        // The left end of the bar is 0 and the name is centred on the bar, so a longer name sticks
        // out by half the difference. Bar 100 and name 140 give -20, less 16, or less 36 beside an
        // attribute icon; a name shorter than the bar gives 0 before that.
        var x = Math.Min(0, 0.5f * ((hpSlider.Alive()?.FullSize.X ?? 0) - nameLabelWidth))
            - (attributeIconSprite.Alive()?.Enabled == true ? PastAttribute : LeftSideDistance);
        leftSideIconRoot.LocalPosition = leftSideIconRoot.LocalPosition with { X = x };
    }

    void LayOutLeftSide()
    {
        var y = 0f;
        foreach (var counter in leftSideIconObjects ?? [])
        {
            // Hidden counters take no height: the third one shown stands at 50, however many
            // hidden ones lie between.
            if (counter?.rootObject.Alive() is not { ActiveSelf: true } root)
                continue;
            if (root.Transform.LocalPosition.Y != y)
                root.Transform.LocalPosition = root.Transform.LocalPosition with { Y = y };
            y += LeftSideVerticalSpace;
        }
    }
}
