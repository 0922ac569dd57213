/*
 * Sets the unit's attribute from changeMode, then starts the skill that belongs to the result and
 * refreshes the unit's gauge. It does nothing outside attribute battles. The order matters, since
 * both the skill and the gauge depend on the attribute already being changed.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Gives its unit another of the older attributes, in battles in which they count.</summary>
public class QorSkillAttributeChangeElement : QorSkillBaseElement2
{
    const float GaugeTime = 3;

    public ChangeMode changeMode;

    /// <summary>Starts on the unit and shows the new attribute.</summary>
    public string changeGooSkillName = "", changeChokiSkillName = "", changeParSkillName = "", changeOtherSkillName = "";

    /// <summary>A strong attribute beats the present one.</summary>
    public enum ChangeMode
    {
        Goo = 0,
        Choki = 1,
        Par = 2,
        ToStrong = 3,
        ToWeak = 4,
        Random = 5,
        ToNone = 6,
        ToMulti = 7,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([changeGooSkillName, changeChokiSkillName, changeParSkillName, changeOtherSkillName]);
    }

    public override void RunElement()
    {
        base.RunElement();
        if (!IsLive || parentBattleController.Alive() is not { } unit || QorBattleManager.Instance.Alive() is not { } battle
            || !battle.IsAttributeBattle())
            return;

        // The right side is worked out from the present attribute before it is replaced. ToStrong
        // takes the attribute that is bad for the unit, ToWeak the one that is good for it, and an
        // unknown mode keeps what it has.
        unit.attributeType = changeMode switch
        {
            ChangeMode.Goo => AttributeType.Goo,
            ChangeMode.Choki => AttributeType.Choki,
            ChangeMode.Par => AttributeType.Par,
            ChangeMode.ToStrong => unit.GetBadAttribute(),
            ChangeMode.ToWeak => unit.GetGoodAttribute(),
            ChangeMode.Random => QorSkillDamageElement2.AnyBut(unit.attributeType),
            ChangeMode.ToNone => AttributeType.None,
            ChangeMode.ToMulti => AttributeType.Multi,
            _ => unit.attributeType,
        };
        // Chosen by the new attribute and not by the mode: when Random yields Choki,
        // changeChokiSkillName starts. None and Multi share changeOtherSkillName.
        unit.GoDirectSkill(unit.attributeType switch
        {
            AttributeType.Goo => changeGooSkillName,
            AttributeType.Choki => changeChokiSkillName,
            AttributeType.Par => changeParSkillName,
            _ => changeOtherSkillName,
        }, false, false);
        if (battle.GetBattleHpGUI(unit.GetID()) is { } gauge)
        {
            // Initialised again from the unit before it is shown, so that it doesn't appear with
            // the former attribute.
            gauge.ReInit(unit);
            gauge.Show(true, GaugeTime);
        }
    }
}
