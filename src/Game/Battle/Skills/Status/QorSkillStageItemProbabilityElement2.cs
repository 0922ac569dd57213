/*
 * Puts a roll of chance and a sound in front of the base class's RunElement, which does the
 * enlarging.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Sweets that only sometimes make a member of the party large.</summary>
public class QorSkillStageItemProbabilityElement2 : QorSkillStageItemElement2
{
    /// <summary>Probability in ten-thousandths.</summary>
    public float probability;

    public string audioName = "";
    public float audioVolume = 1, audioPitch = 1;

    /// <summary>Supporters take the item, too.</summary>
    public bool hitSupporter;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(audioName);
    }

    public override void RunElement()
    {
        // A probability of half Chance.Sure lets about half the runs through; at Chance.Sure or
        // above, no roll can exceed it.
        if (!IsLive || (!hitSupporter && parentBattleController.Alive()?.myUnitType == UnitType.Supporter)
            || Rand.Range(0f, Chance.Sure) > probability)
            return;
        // The prefix, in either case, picks the asset player over the preset one; an empty name
        // stays silent.
        if (audioName.StartsWith("P_", StringComparison.OrdinalIgnoreCase))
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(audioName, audioVolume, audioPitch);
        else if (audioName != "")
            QorSoundManager2.Instance.Alive()?.PlayPresetSe(audioName, audioVolume, audioPitch);
        base.RunElement();
    }
}
