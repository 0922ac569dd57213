namespace Vantoria.Game.Battle.Skills;

/// <summary>Beside a main skill: who strikes back with it is not struck back.</summary>
public class QorSkill2Revenge : Component
{
    public bool isRevenge;

    public bool GetIsRevenge() => isRevenge;
}
