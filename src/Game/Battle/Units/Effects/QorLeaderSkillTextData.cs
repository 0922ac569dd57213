namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>How a leader skill is described at a level of its weapon.</summary>
public class QorLeaderSkillTextData(int nameTextId, int infoTextId, List<float> infoParam)
{
    public int NameTextId => nameTextId;

    public int InfoTextId => infoTextId;

    /// <summary>The percentages for the marked places of the text.</summary>
    public List<float> InfoParam => infoParam;
}
