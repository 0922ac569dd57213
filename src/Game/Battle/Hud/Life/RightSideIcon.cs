/*
 * Shows one effect of a unit as a sign with an animated number and, where it has a label for one,
 * a suffix behind the number. Init hands over the number's limit, takes the label's scale and
 * leaves the sign hidden; it has to run before Update, which needs that scale to place the suffix.
 * Update shows the sign, adds up the number from the given effect and its relatives in the list,
 * passes it to the number animation, and then sees to the sprite and the suffix.
 */
namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>The sign of one effect in the row right of a unit's bar.</summary>
public class RightSideIcon
{
    const int ShownAtMost = 100;

    static readonly Color32 white = new(255, 255, 255, 255), yellow = new(255, 255, 0, 255), orange = new(255, 165, 0, 255);

    /// <summary>Several effects that weaken alike share a sign.</summary>
    static readonly BuffType[][] families =
    [
        [BuffType.DefenceDown, BuffType.DefenceDownOneTurn, BuffType.PursuitZeroDefence, BuffType.DefenceDownUnlimitOneTurn],
        [BuffType.AttackDown, BuffType.AttackDownOneTurn, BuffType.AttackDownUnlimitOneTurn],
    ];

    public BuffType m_BuffType;

    /// <summary>The sign with its number.</summary>
    public SceneObject? m_IconObject;

    public QorNumberAnimationGUI? m_NumberAnimationGUI;

    /// <summary>Taken from the number's label.</summary>
    public float m_NumberFontSize = 28;

    /// <summary>Seconds of a count.</summary>
    public float m_NumberAnimationSpeed = 0.5f;

    public NumberDisplayType m_NumberDisplayType;

    /// <summary>A percent sign behind the number.</summary>
    public Label? m_NumberSuffixLabel;

    public Sprite? m_IconSprite;
    public long m_ConstantNumber;

    /// <summary>Meaning of the icon's number.</summary>
    public enum NumberDisplayType
    {
        None = 0,
        Value = 1,
        ValueToPercent = 2,
        Repeat = 3,
        Level = 4,
        RestTurn = 5,
        /// <summary>
        /// m_ConstantNumber is in percent already: with 100 there and a strength of 0.25 the sign
        /// tells 125.
        /// </summary>
        ConstantValueToPercent = 6,
    }

    public BuffType BuffType => m_BuffType;

    public Sprite? IconSprite { get => m_IconSprite; set => m_IconSprite = value; }

    public void Init()
    {
        if (m_NumberAnimationGUI != null)
        {
            m_NumberAnimationGUI.SetNumber(0, true);
            // A limit below 1 is not passed on, so the number animation keeps whatever limit it
            // has.
            if (Limit() is >= 1 and var limit)
                m_NumberAnimationGUI.SetLimitNumber(limit);
            if (m_NumberAnimationGUI.label != null)
                m_NumberFontSize = m_NumberAnimationGUI.label.Transform.LocalScale.X;
        }
        Hide(false);
    }

    /// <summary>
    /// Without a reset the number stays as it was while the sign is hidden.
    /// </summary>
    public void Hide(bool reset)
    {
        m_IconObject.Alive()?.SetActive(false);
        if (reset)
            m_NumberAnimationGUI.Alive()?.SetNumber(0, true);
    }

    public void Update(QorBuff2 buff, List<QorBuff2> buffs, QorBattleController2? bc)
    {
        m_IconObject.Alive()?.SetActive(true);
        if (m_NumberAnimationGUI != null)
        {
            var value = GetBuffValue(buff) + GetOverlapBuffValue(buffs, buff);
            // The cap goes by the effect, not by the sign's own type: 70 and 50 percent from one
            // family make 120 and are shown as 100.
            if (FamilyOf(buff.buffType) != null)
                value = Math.Min(value, ShownAtMost);
            if (m_BuffType == BuffType.BehemothShield)
                m_NumberAnimationGUI.SetNumberAnime1(value, m_NumberAnimationSpeed, CheckLabelColor(bc, buff), true);
            else
                m_NumberAnimationGUI.SetNumberAnime1(value, m_NumberAnimationSpeed, true);
        }
        if (m_NumberSuffixLabel == null)
            return;
        // Has to come after the sign is switched on above, as it may switch it off again.
        ChangeSprite(buff);
        var suffix = m_NumberSuffixLabel.Transform;
        suffix.LocalPosition = suffix.LocalPosition with { X = AfterNumber() };
    }

    public bool IsActive() => m_IconObject != null && m_IconObject.Active;

    public void SetLocalPosition(Vector3 pos) => m_IconObject.Alive()?.Transform.LocalPosition = pos;

    public long GetBuffValue(QorBuff2 buff) => m_NumberDisplayType switch
    {
        NumberDisplayType.Value => (long)buff.buffValue,
        NumberDisplayType.ValueToPercent => Percent(buff),
        NumberDisplayType.Repeat => buff.repeatCount,
        NumberDisplayType.Level => buff.buffLevel,
        NumberDisplayType.RestTurn => buff.restTurn,
        NumberDisplayType.ConstantValueToPercent => m_ConstantNumber + Percent(buff),
        _ => 0,
    };

    /// <summary>What the effects that are shown together with this one add: their strength, or the turns by which the last of them outlasts it.</summary>
    long GetOverlapBuffValue(List<QorBuff2> buffs, QorBuff2 buff)
    {
        var (own, added) = (GetBuffValue(buff), 0L);
        foreach (var type in FamilyOf(buff.buffType) ?? [])
        {
            // The effect's own type is left out because Update has counted its value already.
            if (type == buff.buffType || Find(buffs, type) is not { } other)
                continue;
            var value = GetBuffValue(other);
            // Turns run side by side and do not add up. With 2 turns of its own and others of 5
            // and 3, this gives 3, and Update shows 2 + 3 = 5; a shorter one gives a negative
            // difference and changes nothing.
            added = m_NumberDisplayType == NumberDisplayType.RestTurn ? Math.Max(added, value - own) : added + value;
        }
        return added;
    }

    /// <summary>A shield that has grown as far as it can is told by its colour.</summary>
    Color32 CheckLabelColor(QorBattleController2? bc, QorBuff2 buff)
    {
        if (buff.buffType != BuffType.BehemothShield || bc == null || bc.myUnitType == UnitType.Enemy)
            return white;
        // Tested first, so from ten repeats on the colour is orange whatever the unit's own shield
        // is.
        if (buff.repeatCount > 9)
            return orange;
        // An own value of 0 has to be ruled out, or each count from 0 up would reach it and turn
        // yellow.
        return bc.GetOwnBehemothShield() is not 0 and var own && buff.repeatCount >= own ? yellow : white;
    }

    /// <summary>
    /// Only ReduceAttribute changes its sprite. One with neither an attribute nor one of the two
    /// new attributes below has no picture, so its whole sign is hidden.
    /// </summary>
    void ChangeSprite(QorBuff2 buff)
    {
        if (m_IconSprite == null || buff.buffType != BuffType.ReduceAttribute)
            return;
        if (buff.buffAttribute != AttributeType.None)
            m_IconSprite.SpriteName = "";
        else if (buff.buffNewAttribute == NewAttributeType.Yami)
            m_IconSprite.SpriteName = "ic_reduce_attribute_2";
        else if (buff.buffNewAttribute == NewAttributeType.Hikari)
            m_IconSprite.SpriteName = "ic_reduce_attribute_1";
        else
            m_IconObject.Alive()?.SetActive(false);
    }

    /// <summary>
    /// The first match in the list's order counts; further effects of the same type are passed
    /// over.
    /// </summary>
    internal static QorBuff2? Find(List<QorBuff2> buffs, BuffType type)
    {
        foreach (var buff in buffs)
        {
            if (buff.buffType == type)
                return buff;
        }
        return null;
    }

    static BuffType[]? FamilyOf(BuffType type)
    {
        foreach (var family in families)
        {
            if (Array.IndexOf(family, type) >= 0)
                return family;
        }
        return null;
    }

    /// <summary>
    /// Turns a fraction into whole percent; halves go to the even number, so 0.125 gives 12 and
    /// 0.375 gives 38.
    /// </summary>
    static long Percent(QorBuff2 buff) => (long)MathF.Round(buff.buffValue * 100);

    long Limit() => m_BuffType switch
    {
        BuffType.ReduceAttribute => 100,
        BuffType.PursuitUpDamage => 400,
        BuffType.PursuitZeroDefence => 50,
        BuffType.WeaknessDamageUp => QorBuff2.GetMaxLimitValue(m_BuffType) * 100,
        _ => QorBuff2.GetMaxLimitValue(m_BuffType),
    };

    /// <summary>
    /// Adds up from the icon's middle: a gap of 3, half the icon's width, then the number's printed
    /// width. An icon 40 wide puts the number's start at 23.
    /// </summary>
    float AfterNumber()
    {
        var x = 3f;
        if (m_IconSprite != null)
            x += m_IconSprite.Transform.LocalScale.X * m_IconSprite.RelativeSize.X * 0.5f;
        if (m_NumberAnimationGUI == null || m_NumberAnimationGUI.label == null)
            return x;
        var target = m_NumberAnimationGUI.GetNowNumber();
        // The thousands separator.
        var extra = target >= 1000 ? 1 : 0;
        // The text is measured without a separator, hence the extra unit from 1000 on.
        return x + (m_NumberAnimationGUI.label.Font.Alive() ?? Font.BuiltIn).PrintedSize(target.ToString()).X * m_NumberFontSize + extra;
    }
}
