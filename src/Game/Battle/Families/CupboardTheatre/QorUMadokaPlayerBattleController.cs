using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Encore: Strikes at once. The flowers are in his hand only while he throws them; those that are made for him bring other skills.</summary>
public class QorUMadokaPlayerBattleController : Puppet
{
    public UMadokaTimeInfo normalSkillTimeInfo = new(), tapSkillTimeInfo = new();

    /// <summary>With his own flowers, by skill level.</summary>
    public string[] reliefNormalSkillNames = [], reliefTapSkillNames = [];

    public override void GoTapSkill(int index)
    {
        Throw(CheckSpecualWeapon() ? reliefTapSkillNames : tapSkillNames ?? [], index, isMain: true);
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Throw(CheckSpecualWeapon() ? reliefNormalSkillNames : [.. normalSkillNames], index, isMain);
        base.GoNormalSkill(index, isMain);
    }

    protected override IEnumerable<IEnumerator> Scenes()
    {
        yield return ShowFlowers(IsVadiroNormalSkill() ? normalSkillTimeInfo : tapSkillTimeInfo);
    }

    void Throw(string[] names, int index, bool isMain)
    {
        if ((uint)index < names.Length)
            goSkill(names[index], isMain, false);
    }

    IEnumerator ShowFlowers(UMadokaTimeInfo times)
    {
        yield return waitTime(times.weaponDispStartTime);
        SetWeapon(true);
        yield return waitTime(times.weaponDispTime);
        SetWeapon(false);
        yield return waitTime(times.endWaitTime);
    }

    /// <summary>Seconds until the flowers are seen, for which they are, and after that.</summary>
    public class UMadokaTimeInfo
    {
        public float weaponDispStartTime, weaponDispTime, endWaitTime;
    }
}
