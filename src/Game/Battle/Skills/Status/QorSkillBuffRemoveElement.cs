namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Takes effects away from its unit, by chance.</summary>
public class QorSkillBuffRemoveElement : QorSkillBaseElement2
{
    public RemoveType removeType;
    public BuffType[] targetBuffTypes = [BuffType.None];

    /// <summary>Start on the unit and tell how it went.</summary>
    public string buffRemoveSKillName = "", failedBuffRemoveSkillName = "";

    /// <summary>Percent.</summary>
    public int removeRate = 100;

    public enum RemoveType
    {
        ChooseTargetBuff = 0,
        AllBadStatus = 1,
    }

    public override void GetAssetBundles(List<string> list) => list.AddRange([buffRemoveSKillName, failedBuffRemoveSkillName]);

    public override void RunElement()
    {
        if (IsLive)
            RemoveBuff(parentBattleController.Alive());
    }

    protected virtual void RemoveBuff(QorBattleController2? targetBC)
    {
        if (targetBC == null)
            return;
        var succeeds = !QorSkillBuffElement2.IsVoid(GetTopOwnerBattleController()) && Rand.Range(0, 100) < removeRate && TryRemoveBuff(targetBC);
        targetBC.GoDirectSkill(succeeds ? buffRemoveSKillName : failedBuffRemoveSkillName, false, false);
    }

    bool TryRemoveBuff(QorBattleController2 targetBC) => removeType switch
    {
        RemoveType.ChooseTargetBuff => targetBC.DeleteSkillBuff(targetBuffTypes, true),
        // One of a kind goes each time: a kind that the unit wears twice is in the list twice.
        RemoveType.AllBadStatus => QorSkillRecoveryBuffElement.TypesOf(targetBC, QorBuff2.IsBadBuff) is { Length: > 0 } bad
            && targetBC.DeleteSkillBuff(bad, true),
        _ => false,
    };
}
