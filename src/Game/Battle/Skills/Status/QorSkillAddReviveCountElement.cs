/*
 * Raises the revival count of its unit, then shows the gauge and starts a skill on the unit. A
 * unit without a revive controller first gets a revive component, which is taken off again if the
 * unit still offers no controller. ShowGauge is shared with the element that takes revivals away.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Lets the unit stand up more often, also one that could not at all.</summary>
public class QorSkillAddReviveCountElement : QorSkillBaseElement2
{
    /// <summary>Seconds for which the gauge shows the new number.</summary>
    const float GaugeTime = 3;

    public QorReviveController.SpriteRevivalTypes iconType;
    public int addCount;
    public string addReviveSkillName = "";
    public bool isOverwriteIcon = true;

    QorReviveController.SpriteRevivalTypes Icon =>
        iconType == QorReviveController.SpriteRevivalTypes.None ? QorReviveController.SpriteRevivalTypes.Common : iconType;

    public override void GetAssetBundles(List<string> list) => list.Add(addReviveSkillName);

    public override void RunElement()
    {
        // AddReviveCount returns true only after finding a living unit, which is why the
        // controller can't be null here.
        if (!recoveryFlag && !onceFlag && AddReviveCount())
            parentBattleController!.GoDirectSkill(addReviveSkillName, false, false);
    }

    bool AddReviveCount()
    {
        if (parentBattleController.Alive() is not { } unit || !unit.IsRunning() || QorSkillBuffElement2.IsVoid(GetTopOwnerBattleController()))
            return false;
        var controller = unit.GetReviveController();
        // A new controller gets its icon from Init, an existing one changes its icon only if
        // isOverwriteIcon is set.
        if (controller == null)
            controller = MakeRevivable(unit);
        else if (isOverwriteIcon)
            controller.m_SpriteRevivalType = Icon;
        // Without a controller nothing is counted, and neither the gauge nor the skill follows.
        if (controller == null)
            return false;
        controller.CurrentRevivalCount += addCount;
        ShowGauge(unit);
        return true;
    }

    internal static void ShowGauge(QorBattleController2 unit) =>
        QorBattleManager.Instance.Alive()?.GetBattleHpGUI(unit.GetID()).Alive()?.Show(true, GaugeTime);

    QorReviveController? MakeRevivable(QorBattleController2 unit)
    {
        var component = unit.Object.Add<QorReviveComponent>();
        // The unit is asked again because the component was added just before; its answer decides
        // whether the component stays.
        if (unit.GetReviveController() == null)
        {
            // This kind of unit never revives.
            Destroy(component);
            return null;
        }
        component.Init(iconType);
        return unit.GetReviveController();
    }
}
