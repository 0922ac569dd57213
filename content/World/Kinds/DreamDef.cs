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
        Condition.KickNum => Words.Around(("After {0} kicks.", "{0}回キックすると使える。"), Count),
        Condition.GetCoinNum => Words.Around(("After {0} coins from the stage.", "ステージでコインを{0}枚とると使える。"), Count),
        Condition.GetDonutNum => ("After the doughnut that lies before a boss.", "ボスの前のドーナツをとると使える。"),
        _ => throw new ArgumentException($"No dream counts {What}"),
    };
}
