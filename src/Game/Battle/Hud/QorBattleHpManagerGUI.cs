/*
 * Takes the battle's calls for the gauges over the units. Nearly all of them name the gauge by a
 * unit's id rather than by an object, so the same id has to be used from AddCharacterHp until
 * DelCharacterHp. ChangeCharacterHp is the exception to that, as it takes the old unit's id and
 * the new unit itself. The base class draws the window only while it is active and fits the way
 * the screen is held.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>Gauges over the heads of the units.</summary>
public partial class QorBattleHpManagerGUI : QorBattleGUIBase
{
    /// <param name="time">Seconds; 0 for a gauge that stays.</param>
    public void ShowId(int unitid, float time) => throw new NotImplementedException();

    public void Init() => throw new NotImplementedException();

    public void SetRevivalNumber(int unitid, int revivalCount, bool immediate) => throw new NotImplementedException();

    public void ShowAll(bool sw) => throw new NotImplementedException();

    public void AddCharacterHp(int unitid, string name, QorBattleHpGUI.HpType hptype, bool disp, QorBattleHpGUI.RareType rare, int levelDifference,
        AttributeType attrType, QorBuffIconData? buffIconData, int nAttr) => throw new NotImplementedException();

    /// <summary>The gauge goes from one unit to another.</summary>
    public void ChangeCharacterHp(int beforeUnitId, QorBattleController2 afterUnit) => throw new NotImplementedException();

    public void ShowRunningCharaccter() => throw new NotImplementedException();

    public void CloseId(int unitid) => throw new NotImplementedException();

    public void NotifyChangeBuff(int unitid, List<QorBuff2> buffs, bool isShow, BuffType[]? deleteBuffs, QorBuffIconData? iconData) =>
        throw new NotImplementedException();

    public void DelCharacterHp(int unitid) => throw new NotImplementedException();

    public void DelAllCharacterHp() => throw new NotImplementedException();

    public void FlashId(int unitid) => throw new NotImplementedException();

    /// <summary>
    /// The result may be null by its type, so a caller has to check it before using the gauge.
    /// </summary>
    public QorBattleHpGUI? GetBattleHpGUI(int instanceId) => throw new NotImplementedException();
}
