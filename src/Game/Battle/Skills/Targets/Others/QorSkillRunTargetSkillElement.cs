namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Starts a skill on the target, wherever it is, with the strength of the running one.</summary>
public class QorSkillRunTargetSkillElement : StrikingElement
{
    public TargetSelectMode targetSelectMode;

    /// <summary>Filters: features that a target must have, and features that exclude it.</summary>
    public UnitFeature hitTargetFeature, ignoreHitTargetFeature;

    public string runSkillName = "";

    public enum TargetSelectMode
    {
        /// <summary>The owner's.</summary>
        CurrentTargetEnemy = 0,
        ParentSkillTarget = 1,
    }

    protected override float ScatterLength => 0;

    public override void GetAssetBundles(List<string> list) => list.Add(runSkillName);

    public override void RunElement()
    {
        if (!IsLive)
            return;
        var id = targetSelectMode == TargetSelectMode.ParentSkillTarget ? parentSkill!.skillTargetId
            : parentBattleController.Alive()?.GetEnemyTargetID() ?? 0;
        ResetHitList();
        hit(id, null, default);
    }

    protected override bool MayStrike(QorBattleController2 unit) => base.MayStrike(unit)
        && (hitTargetFeature == UnitFeature.None || unit.CheckFeature(hitTargetFeature))
        && (ignoreHitTargetFeature == UnitFeature.None || !unit.CheckFeature(ignoreHitTargetFeature));

    protected override string GetRunSkillName(bool weakpoint) => runSkillName;
}
