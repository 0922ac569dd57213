namespace Vantoria.Game.Battle.Units;

/// <summary>Builds the models of the party, the princess, the friend and the pets.</summary>
public partial class QorBattleCharacter : Component
{
    /// <summary>The preset for a job; null when there is none.</summary>
    public string? GetPresetFromJob(int job, bool isPreview, bool isFriend) => throw new NotImplementedException();
}
