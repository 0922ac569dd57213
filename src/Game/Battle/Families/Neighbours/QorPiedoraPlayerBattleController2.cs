using System.Collections;

namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Pasty: A felled foe leaves an effect for the next companion.</summary>
public partial class QorPiedoraPlayerBattleController2 : QorPlayerBattleController2
{
    public StageItem killDropItem;

    /// <summary>Path of a thing of its own that does the same; empty for the usual one.</summary>
    public string killDropAssetName = "";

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
        abnames.AddRange([killDropEffectSkillAssetPath, killDropAssetName]);
    }

    IEnumerator createHeartItem(QorBattleController2 foe)
    {
        var pos = foe.GetTargetPoint() with { X = 0 };
        if (Battle?.SpawnStageItem(pos, killDropItem, killDropAssetName)?.Get<QorItemBattleController2>() is not { } pie)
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
