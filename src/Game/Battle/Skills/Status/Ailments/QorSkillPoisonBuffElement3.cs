namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Brings more poison the more copies of the attacker the player owns.</summary>
public class QorSkillPoisonBuffElement3 : QorSkillPoisonBuffElement2
{
    public bool UsePlusNum;

    /// <summary>Added poison by the number of copies beyond the first; larger numbers use the last entry.</summary>
    public List<int> PoisonAddPlusList = [0, 100, 200, 300, 400, 500, 700, 1200, 1600, 2000, 2000];

    protected override int MoreBy(QorBattleController2? attacker) =>
        UsePlusNum && PoisonAddPlusList.Count > 0 && attacker.Alive() is { } owner && !owner.IsFriend()
            ? PoisonAddPlusList[Math.Min(QorBattleManager.Instance.GetNpcPlusNum(owner.charaJob), PoisonAddPlusList.Count - 1)] : 0;
}
