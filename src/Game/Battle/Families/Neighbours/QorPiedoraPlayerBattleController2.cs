using System.Collections;

namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Pasty: A felled foe leaves an effect for the next companion.</summary>
public partial class QorPiedoraPlayerBattleController2 : QorPlayerBattleController2
{
    public StageItem killDropItem;

    /// <summary>Seconds until it is seen and can be taken.</summary>
    public float killDropDelayTime;

    public string killDropEffectSkillAssetPath = "";

    public override void NotifyKill(int targetID, bool weak)
    {
        base.NotifyKill(targetID, weak);
        if (UnitOf(targetID) is QorEnemyBattleController2 foe)
            StartRoutine(createHeartItem(foe));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(killDropEffectSkillAssetPath);
    }

    IEnumerator createHeartItem(QorBattleController2 foe)
    {
        var pos = foe.GetTargetPoint() with { X = 0 };
        if (Battle?.SpawnStageItem(pos, killDropItem, "")?.Get<QorItemBattleController2>() is not { } pie)
            yield break;
        pie.giver = foe;
        pie.SetDisplay(false, true);
        pie.SetColliderHit(false);
        yield return Wait.Seconds(killDropDelayTime);
        if (pie == null || pie.isHit)
            yield break;
        pie.SetDisplay(true, true);
        pie.SetColliderHit(true);
        GetSkillManager()?.ExecParallelAssetPoolSkill(pos, Quaternion.Identity, GetTopOwnerID(), 0, killDropEffectSkillAssetPath, 0,
            AttributeType.None, 0, Chance.Sure, 0);
    }
}
