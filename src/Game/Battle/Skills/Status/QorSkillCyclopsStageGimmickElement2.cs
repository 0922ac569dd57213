/*
 * Collects the sleeping gimmicks of one name and puts a random number of different ones into
 * standby.
 */
namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Wakes some of the stage's sleeping gimmicks.</summary>
public class QorSkillCyclopsStageGimmickElement2 : QorSkillBaseElement2
{
    public int randRangeMin = 1, randRangeMax = 3;

    /// <summary>Name of the gimmicks to look for.</summary>
    public string searchCharaName = "";

    public override void RunElement()
    {
        // A maximum below 1 or below the minimum turns the element off.
        if (!IsLive || randRangeMax < Math.Max(randRangeMin, 1) || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var sleeping = battle.gimmickUnits.OfType<QorGimmickBattleController2>()
            .Where(gimmick => gimmick != null && gimmick.nowMode == CharaMode.Sleep && gimmick.charaName == searchCharaName).ToList();
        if (sleeping.Count == 0)
            return;
        var most = Math.Min(sleeping.Count, randRangeMax);
        // The upper bound is exclusive, hence most + 1. With the range 1 to 3 and two sleepers,
        // most is 2 and one or two wake.
        for (var count = Rand.Range(Math.Min(randRangeMin, most), most + 1); count > 0; count--)
        {
            var index = Rand.Range(0, sleeping.Count);
            sleeping[index].SetStandbyMode(true);
            // Taken out of the list so that the same gimmick can't be drawn twice.
            sleeping.RemoveAt(index);
        }
    }
}
