using Vantoria.Content.Skills;
using Condition = Vantoria.Game.Data.Player.QorPrincessDressSkillData.Rare10DressConditionsType;

namespace Vantoria.Content.World.Kinds;

/// <summary>What a finest dress does for the whole party, in two levels, each after something that is counted in the battle.</summary>
/// <param name="Gifts">Things that it leaves among the treasures, four at most.</param>
internal sealed record DreamDef(DreamLevel First, DreamLevel Second, int[] Gifts);

/// <param name="Skill">Played in front of the warden's camera.</param>
internal sealed record DreamLevel(Condition What, int Count, string Skill)
{
    public Words Words => DressCall.Told(Skill);

    public Words Asks => What switch
    {
        Condition.KickNum => ($"Kick {Count} times.", $"{Count}回キックする。"),
        Condition.GetCoinNum => ($"Collect {Count} coins from the stage.", $"ステージのコインを{Count}枚とる。"),
        Condition.GetDonutNum => ("Take the doughnut before a boss.", "ボスの前で、ドーナツをとる。"),
        _ => throw new ArgumentException($"No dream counts {What}"),
    };
}
