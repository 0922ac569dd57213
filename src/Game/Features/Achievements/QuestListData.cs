namespace Vantoria.Game.Features.Achievements;

/// <summary>Whether the server has told which quests are cleared.</summary>
public partial class QuestListData;
