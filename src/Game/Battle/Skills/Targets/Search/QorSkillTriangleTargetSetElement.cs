namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Chooses a target ahead of its owner; units in the fan are preferred.</summary>
public class QorSkillTriangleTargetSetElement : FanElement
{
    /// <summary>Distance added to targets outside the fan: they sort after all inside it.</summary>
    const float Outside = 1000;

    public TargetSelectMode targetSelectMode;
    public TargetSearchMode targetSearchMode;
    public bool useCoinSearch = true;

    public enum TargetSelectMode
    {
        NearToFar = 0,
        Random = 1,
        RandomIgnoreOldSelect = 2,
        FarToNear = 3,
    }

    public enum TargetSearchMode
    {
        FirstTime = 0,
        EveryTime = 1,
    }

    protected override TargetOrder Order => OrderOf((int)targetSelectMode);

    protected override bool FindsCoins => useCoinSearch;

    public override void RunElement()
    {
        if (!IsLive)
            return;
        if (targetSearchMode == TargetSearchMode.EveryTime || !completeTargetSearch)
            searchTarget();
        runningCount++;
        if (choiceTarget(out _) is not 0 and var id)
            parentBattleController.Alive()?.SetEnemyTargetData(id);
    }

    protected override bool IsInFan(Vector3 point, float radius, ref float distance)
    {
        if (base.IsInFan(point, radius, ref distance))
            return true;
        // The closer to straight ahead, the sooner.
        var ahead = Vector3.Dot(Transform.Forward, Maths.Normal(point - Apex));
        distance = Outside + 1 - ahead;
        return ahead >= 0;
    }
}
