namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>A unit that may change the action of an element in its skill.</summary>
public interface QorISkillElementMessageReceiver
{
    void NofitySkillElementMessage(QorSkillBaseElement2 elm);
}
