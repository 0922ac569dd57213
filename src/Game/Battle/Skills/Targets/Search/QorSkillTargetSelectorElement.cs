/*
 * Searches for enemies around the owner and sets the chosen id as its target, or sets the present
 * target again while it still counts. RunElement picks the path by targetSelectMode. The search
 * must come before Choose, which draws from its result and which a subclass can override to prefer
 * other targets.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Chooses a new target for its owner, or updates the present one's position. Later elements of the skill use it.</summary>
public class QorSkillTargetSelectorElement : QorSkillBaseElement2
{
    public int customPriority;
    public TargetSelectMode targetSelectMode;
    public QorSkillTargetSelector m_SkillTargetSelector = new();
    public bool ignoreCoin;

    public enum TargetSelectMode
    {
        TargetSelect = 0,
        UpdatePositionIsBattle = 1,
    }

    public override int GetPriority() => customPriority;

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } owner)
            return;
        if (targetSelectMode == TargetSelectMode.UpdatePositionIsBattle)
            UpdatePosition(owner);
        else if (targetSelectMode == TargetSelectMode.TargetSelect && owner.mySkillManager.Alive() is { } skills)
        {
            // Coins come into play only when no enemy is found and ignoreCoin is off.
            m_SkillTargetSelector.SearchTarget(owner.Transform.Position, owner.GetHitLayerMask(false, true, false, false), skills.skillScaleSize,
                searchCoin: !ignoreCoin);
            owner.SetEnemyTargetData(Choose());
        }
    }

    /// <summary>Id of the chosen target; 0 when none was found.</summary>
    protected virtual int Choose() => m_SkillTargetSelector.ChoiceTarget();

    /// <summary>
    /// Sets the same id again if the target is in battle, or is a coin while coins may be searched;
    /// otherwise it leaves the owner's target data alone.
    /// </summary>
    void UpdatePosition(QorBattleController2 owner)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID()) is { } target && (target.IsBattle()
            || (!ignoreCoin && target.myUnitType == UnitType.Coin && QorBattleManager.Instance.Alive()?.CheckCoinSearch() == true)))
        {
            owner.SetEnemyTargetData(target.GetID());
        }
    }
}
