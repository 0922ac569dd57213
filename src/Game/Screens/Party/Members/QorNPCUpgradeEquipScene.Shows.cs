using System.Collections;

namespace Vantoria.Game.Screens.Party.Members;

// Great moments: something was learned, or somebody has grown taller.
public partial class QorNPCUpgradeEquipScene
{
    /// <summary>Tells what a companion has learned or got.</summary>
    public RaisedMessage raised;

    public GrowingShow Grown;

    /// <summary>He has taken the weapon of his taller self for the first time.</summary>
    bool growsTaller;

    /// <summary>He has climbed. What else that has brought is told when he stands again.</summary>
    IEnumerator Rejoice(Trainee member, int levels, int oldSkill, int oldWeapon)
    {
        var time = Hops.Hop(levels);
        var (skill, weapon) = (member.SkillLevelAt(member.Level), Rules.GetNPCWeapon(member.JobID, member.Level));
        if (skill == oldSkill && weapon == oldWeapon)
            yield break;
        Rest(time);
        yield return Wait.Seconds(time);
        raised.Show(member, weapon != oldWeapon ? weapon : 0, skill != oldSkill ? skill : 0);
    }

    IEnumerator StartDrawTransEffect()
    {
        growsTaller = false;
        yield return StartRoutine(Grown.Play(turn: () => TurnTo(SCENE_TYPE.LVUP), isReady: () => Figure.IsDressed));
        Figure.Rejoice();
    }
}
