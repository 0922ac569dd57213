/*
 * Dresses the bar and its icon for the unit's attribute and switches the signs that stand at the
 * bar. SetAttribute chooses pictures from one of two atlases and then places the left column anew,
 * because the icon needs room there. The signs for broken attributes depend on that icon being on,
 * and they remember their last turns and whether they have popped up, so they can be set again in
 * each frame. The picture for an alien's weakness is fetched from an asset bundle when it is first
 * needed.
 */
namespace Vantoria.Game.Battle.Hud.Life;

// Signs at the bar itself: the attribute, broken attributes, and the unit's state.
public partial class QorBattleHpAnimation
{
    const string SPRITE_NAME_ATTACK_UP = "ic_attack_up", SPRITE_NAME_DEF_UP = "ic_defense_up";
    const string AlienIcons = "P_SSSCharaBuffIcon:SSSCharaBuffIconAtlas";

    /// <summary>The three attributes; light and dark.</summary>
    public Atlas? atlas01, atlas02;

    public Sprite? attributeIconSprite;
    public AttributeBreakSign attributeBreak = new(), newAttributeBreak = new();
    public SceneObject? undeadObject, reflectObject, reduceCriticalObject, reducePercentDamageObject, HitSkillOnlyObject, douwaUnitFeatureIconObject;
    public SceneObject? changeStateObject;
    public Sprite? changeStateSprite;
    public SceneObject? sssAlienBuffIconObj;
    public Sprite? sssAlienBuffIconSprite;

    /// <summary>
    /// Null until a fetch has succeeded, which is what lets showSSSAlienBuffIcon try again; once
    /// set, nothing is fetched any more.
    /// </summary>
    Atlas? sssAlienBuffIconAtals;

    /// <summary>A sign that pops up when it comes, with the turns left.</summary>
    public class AttributeBreakSign
    {
        public SceneObject? root;
        public Sprite? sprite;
        public ScaleTween? pop;
        public Label? count;

        /// <summary>
        /// -1 stands for no count yet, so that a first count of 0 still differs and is written.
        /// </summary>
        internal int turns = -1;
        internal bool popped;
    }

    public void SetAttribute(AttributeType attr, int nAttr)
    {
        // Numbers of the bar's and the icon's picture. They differ for Multi alone, which has bar
        // 5 but icon 4; icon 0 means that none is shown. The newer attributes come in nAttr and
        // count just where attr is None.
        var (bar, icon) = attr switch
        {
            AttributeType.None when nAttr is (int)NewAttributeType.Hikari or (int)NewAttributeType.Yami => (nAttr, nAttr),
            AttributeType.Goo or AttributeType.Choki or AttributeType.Par => ((int)attr, (int)attr),
            AttributeType.Multi => (5, 4),
            _ => (0, 0),
        };
        var isNew = IsNewAttribute(bar);
        Dress(hpSlicedSprite, isNew, isNew ? $"zga_bar_{bar}" : $"zga_bar_0{bar}");
        Dress(hpBackSlicedSprite, isNew, isNew ? "zga_base_100" : "zga_base");
        if (attributeIconSprite == null)
            return;
        attributeIconSprite.Enabled = icon != 0;
        if (icon != 0)
            Dress(attributeIconSprite, isNew, isNew ? $"zicon_s_{icon}" : $"zicon_s_0{icon}");
        // Has to follow the change of Enabled above, which decides whether the column keeps 16 or
        // 36 away.
        PlaceLeftSide();
    }

    public void SetAttributeBreakIcon(bool enable, int count) => Show(attributeBreak, enable, count);

    public void SetNewAttributeBreakIcon(bool enable, int count) => Show(newAttributeBreak, enable, count);

    public void SetUndead(bool enable) => undeadObject.Alive()?.SetActive(enable);

    public void SetDamageReflect(bool enable) => reflectObject.Alive()?.SetActive(enable);

    public void SetReduceCritical(bool enable) => reduceCriticalObject.Alive()?.SetActive(enable);

    public void SetReducePercentDamage(bool enable) => reducePercentDamageObject.Alive()?.SetActive(enable);

    public void ShowHitSkillOnlyIcon(bool enable) => HitSkillOnlyObject.Alive()?.SetActive(enable);

    public void ShowDouwaUnitFeatureIcon(bool enable) => douwaUnitFeatureIconObject.Alive()?.SetActive(enable);

    public void SetChangeState(bool enable, ChangeStateType type)
    {
        var sign = type switch
        {
            ChangeStateType.AttackUp or ChangeStateType.AttackUpAll => SPRITE_NAME_ATTACK_UP,
            ChangeStateType.DefUp or ChangeStateType.DefUpAll => SPRITE_NAME_DEF_UP,
            _ => "",
        };
        // A change without a picture of its own hides the sign even when enabled.
        changeStateObject.Alive()?.SetActive(enable && sign != "");
        if (enable && sign != "")
            changeStateSprite.Alive()?.SpriteName = sign;
    }

    /// <summary>Shows the unit's weakness. Where a bundle has its own pictures, the first replaces the prepared one.</summary>
    public void showSSSAlienBuffIcon(bool enable, BuffType buff)
    {
        // FetchAlienIcon relies on this check that the sprite is there.
        if (enable && sssAlienBuffIconAtals == null && sssAlienBuffIconSprite != null)
            FetchAlienIcon(buff);
        sssAlienBuffIconObj.Alive()?.SetActive(enable);
    }

    static bool IsNewAttribute(int id) => id > QorGenericFunction.FirstNewAttribute;

    void Dress(Sprite? sprite, bool isNew, string name)
    {
        if (sprite == null)
            return;
        // Without the second atlas the first serves for new attributes too; if the chosen one is
        // gone, the sprite keeps its atlas and just gets the name.
        if ((isNew && atlas02 != null ? atlas02 : atlas01).Alive() is { } atlas)
            sprite.Atlas = atlas;
        sprite.SpriteName = name;
    }

    void HideSigns()
    {
        // The roots are switched off directly, because Show does nothing while the attribute icon
        // is off.
        attributeBreak.root.Alive()?.SetActive(false);
        newAttributeBreak.root.Alive()?.SetActive(false);
        SetUndead(false);
        changeStateObject.Alive()?.SetActive(false);
    }

    void Show(AttributeBreakSign sign, bool enable, int count)
    {
        if (attributeIconSprite == null || !attributeIconSprite.Enabled || sign.sprite == null)
            return;
        sign.root.Alive()?.SetActive(enable);
        if (!enable)
        {
            if (sign.pop != null)
                sign.pop.Enabled = false;
            // Forgetting the count and the pop makes the next showing write its number and pop up
            // again.
            sign.count.Alive()?.Text = "";
            (sign.popped, sign.turns) = (false, -1);
            return;
        }
        // Asked in each frame, and a text is made only when it changes.
        if (sign.turns != count)
        {
            sign.turns = count;
            sign.count.Alive()?.Text = count.ToString();
        }
        // Restarted on the first showing alone; a restart in each frame would hold the pop at its
        // beginning.
        if (!sign.popped)
            sign.pop.Alive()?.Restart();
        sign.popped = true;
    }

    void FetchAlienIcon(BuffType buff)
    {
        // As long as the bundle can't be used, the prepared picture stays and the atlas remains
        // null, so a later call asks again.
        if (QorPatchManager.Instance.Alive() is not { } patches || patches.CheckAssetBundleObject(AlienIcons) != QorPatchManager.ResultCode.Success
            || patches.GetAssetBundleObject(Object, AlienIcons) is not { } asset)
        {
            return;
        }
        // The bundle holds either an object with settings, which gives the picture's name for the
        // buff along with the atlas, or a bare atlas, in which the sprite's present name is looked
        // up.
        if (asset is SceneObject o && o.Get<QorSSSAlienBuffIconSetting>() is { } settings)
        {
            sssAlienBuffIconSprite!.SpriteName = settings.GetIconSpritename(buff);
            sssAlienBuffIconAtals = o.Get<Sprite>()?.Atlas;
        }
        else
        {
            sssAlienBuffIconAtals = asset as Atlas;
        }
        if (sssAlienBuffIconAtals != null)
            sssAlienBuffIconSprite!.Atlas = sssAlienBuffIconAtals;
    }
}
