namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Shows effects in a skill preview that a battle would start by itself.</summary>
public class QorSkillPreviewEffectElement2 : QorSkillBaseElement2
{
    /// <summary>Plays only while the owner is under this effect.</summary>
    public BuffType targetBuff;

    public string skillAssetName = "";

    public override void GetAssetBundles(List<string> list) => list.Add(skillAssetName);

    public override void RunElement()
    {
        if (recoveryFlag || !IsSkillPreView() || parentSkill.Alive() is not { } skill || GetSkillManager() is not { } manager
            || manager.GetBattleController() is not { } owner || targetBuff != BuffType.None && owner.GetBuff(targetBuff) == null)
        {
            return;
        }
        manager.ExecParallelAssetPoolSkill(Transform.Position, Quaternion.Identity, GetTopOwnerID(), manager.uniqueID, skillAssetName,
            skill.atkPower, skill.atkAttributeType,
            PartsType.Body, false, 1, skill.atkCriticalPower, skill.atkHitRitu, 0, false);
    }
}
