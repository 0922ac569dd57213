namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>A unit that has a say in what an element of its skill does.</summary>
public interface QorISkillElementMessageReceiver
{
    void NofitySkillElementMessage(QorSkillBaseElement2 elm);
}
