namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Tolly: Luck decides before the blow: when the bell on top will ring, another, heavier skill comes.</summary>
public partial class QorHammerPlayerBattleController2 : ArmedPlayerBattleController
{
    /// <summary>By skill level.</summary>
    public string[] criticalTapSkillName = [], criticalNormalSkillName = [];

    /// <summary>Both with the weapon that is made for him.</summary>
    public string[] ownCriticalSkillName = [];

    /// <summary>
    /// Chance of a critical hit in parts of 10000, drawn before the strike so that the skill can show it. A pet has its master's until he strikes again.
    /// </summary>
    [Lasts("critical_rate"), Passing(WithBattle = true)]
    int DecisionCriticalRate;

    [Passing]
    bool ChangeCriticalFlag;

    void CalcHammerCriticalPower()
    {
        ChangeCriticalFlag = Chance.Happens(base.GetAtkCriticalPower());
        DecisionCriticalRate = ChangeCriticalFlag ? CalcNormalCriticalPower() : 0;
    }

    int CalcNormalCriticalPower() => GetAtkCriticalPower(useAddCriticalPower: false);

    public override void SelectNormalSkill()
    {
        CalcHammerCriticalPower();
        base.SelectNormalSkill();
    }

    public override void GoTapSkill(int index)
    {
        CalcHammerCriticalPower();
        base.GoTapSkill(index);
    }

    /// <summary>Flight never hits critically, a skill at a contact has the usual chance, and other skills have the drawn one.</summary>
    public override int GetAtkCriticalPower() => nowMode switch
    {
        CharaMode.Shot => DecisionCriticalRate = 0,
        CharaMode.HitSkill => DecisionCriticalRate = CalcNormalCriticalPower(),
        _ => DecisionCriticalRate,
    };

    public override string GetTapSKillName(int index) => Rings(criticalTapSkillName, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => Rings(criticalNormalSkillName, index) ?? base.GetNormalSkillName(index);

    string? Rings(string[] usual, int index) =>
        ChangeCriticalFlag ? (Held != null ? ownCriticalSkillName : usual).ElementAtOrDefault(index) : null;
}
