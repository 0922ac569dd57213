namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>The whole party starts at something, each with the same skill.</summary>
public class QorSkillSurpriseUnitElement2 : QorSkillBaseElement2
{
    public string surpriseSkillName = "";

    /// <summary>The unit that caused the skill is startled, too.</summary>
    public bool surpriseOwner;

    public override void GetAssetBundles(List<string> list) => list.Add(surpriseSkillName);

    public override void RunElement()
    {
        if (IsLive)
            SurpriseUnits();
    }

    void SurpriseUnits()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var owner = GetTopOwnerID();
        foreach (var unit in battle.playerUnits)
        {
            if (unit != null && !unit.IsDead() && (surpriseOwner || unit.GetID() != owner))
                unit.GoDirectSkill(surpriseSkillName, false, false);
        }
    }
}
