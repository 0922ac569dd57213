namespace Vantoria.Game.Battle.Units.Records;

/// <summary>Puts one skill in the place of another while a condition holds.</summary>
public class QorExSwitchSkill
{
    public EnemyAI skillSwitchType;
    public int skillSwitchParameter;
    public string? skillSwitchBefore, skillSwitchAfter;

    public void GetAssetBundleNames(Dictionary<string, int> name2cnt)
    {
        if (!string.IsNullOrEmpty(skillSwitchAfter))
            name2cnt.TryAdd(skillSwitchAfter, 1);
    }
}
