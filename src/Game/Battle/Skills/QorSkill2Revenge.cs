namespace Vantoria.Game.Battle.Skills;

/// <summary>Added beside a main skill: its attacks can't be countered.</summary>
public class QorSkill2Revenge : Component
{
    public bool isRevenge;

    public bool GetIsRevenge() => isRevenge;
}
